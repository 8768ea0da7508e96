#include "screens/books/TipsUI.h"

#include <algorithm>
#include <sstream>

#include "engine/data/Log.h"
#include "engine/nodes/Label.h"
#include "engine/nodes/MarkedText.h"
#include "engine/nodes/Sprite.h"
#include "engine/widgets/Image.h"
#include "services/AudioMgr.h"
#include "services/GlobalData.h"
#include "services/Settings.h"
#include "services/Texts.h"
#include "services/utils.h"
#include "services/viewMgr.h"
#include "tables/GroupProperties.h"
#include "tables/SkillProperties.h"
#include "tables/WordLanguage.h"

using std::string;

namespace {
constexpr Colour lightGreen{188, 231, 53}, green{12, 214, 17}, amber{255, 200, 92}, pale{205, 203, 210};

TextStyle styleOf(double size, double width, Colour colour = white) {
    return {.size = size, .colour = colour, .outline = 2, .width = width, .font = GLOBAL_FONTNAME};
}

std::shared_ptr<MarkedText> marked(const string& text, const TextStyle& style, Colour highlight) {
    return std::make_shared<MarkedText>(atPauses(text, style), style, highlight);
}

// "90" and "1.5".
string seconds(double milliseconds) {
    std::ostringstream text;
    text << milliseconds / 1000;
    return text.str();
}
}  // namespace

TipsUI::TipsUI(const string& id, const string& heroId) {
    name = "TipsUI";
    AudioMgr::playSound(AudioMgr::allUIEffect::Function);
    layout_ = Layout::create("TipsStudio", [](auto&, Node&, auto&) {
        return [](Node&) {
            viewMgr::hide(viewMgr::def.TIPS_UI);
            AudioMgr::playSound(AudioMgr::allUIEffect::Menu);
        };
    });
    add(layout_.root());
    utils::appear(*this, layout_.get<Node>("Image_1"), "TipsStudio");
    const GroupRow* bond = GroupProperties.find(id);
    const SkillRow* skill = findHeroSkill(id);
    layout_.get<Node>("Panel_yoke").setVisible(bond);
    layout_.get<Node>("Panel_Content").setVisible(!bond);
    if (bond)
        yokeShow(*bond, heroId);
    else if (skill)
        skillShow(*skill);
    else
        broken("no skill or bond " + id);
}

void TipsUI::title(const string& name, const string& kind) {
    auto& title = layout_.get<Label>("skillName");
    if (GlobalData::getLanguage() == Language::EN) {
        TextStyle style = title.style();
        style.size = 22;
        title.setStyle(style);
    }
    writeText(title, name, 2);
    constexpr double betweenOrnaments = 164;
    title.setScale(std::min(1.0, betweenOrnaments / title.size().width));
    writeText(layout_.get<Label>("skillWay"), kind, 2);
}

// --- A skill

void TipsUI::skillShow(const SkillRow& skill) {
    const string& weather = skill.weatherAddition;
    title(skill.name, skill.typeText);
    layout_.root()
        ->add(marked(skill.skillText, styleOf(24, 500), lightGreen))
        .setPosition({0, weather.empty() ? 25.0 : 44.0});
    showCooldown(skill);
    Node &strip = layout_.get<Node>("weather_frame"), &line = layout_.get<Node>("weather");
    line.setVisible(false);
    strip.setVisible(!weather.empty());
    if (!weather.empty())
        strip.add(marked(weather, styleOf(20, 0, amber), lightGreen))
            .setPosition(line.position() + Vec2{40, 3});
}

// Passive skills have none: they are always there.
void TipsUI::showCooldown(const SkillRow& skill) {
    const bool isTimed = !PassiveSkillProperties.find(skill.mainID);
    const std::pair<const char*, string> words[] = {
        {"time_1", WordLanguage("cooling")},
        {"time", isTimed ? seconds(skill.skillCD) : WordLanguage("forever")},
        {"time_2", isTimed ? WordLanguage("second") : ""}};
    constexpr double gap = 12, middle = 138;
    double width = -gap;
    for (const auto& [control, word] : words) {
        auto& label = layout_.get<Label>(control);
        writeText(label, word, 2);
        if (!word.empty()) width += label.size().width + gap;
    }
    double x = middle - width / 2;
    for (const auto& [control, word] : words) {
        Node& label = layout_.get<Node>(control);
        label.setPosition({x + label.size().width / 2, label.position().y});
        x += label.size().width + gap;
    }
}

// --- A bond

void TipsUI::yokeShow(const GroupRow& bond, const string& heroId) {
    const GlobalData::LineUp seated = GlobalData::getHeroInFight();
    const bool isActive = std::ranges::all_of(
        bond.activateHero, [&](const string& hero) { return std::ranges::count(seated, hero) > 0; });
    title(bond.groupName, WordLanguage(isActive ? "active" : "noActive"));
    if (!isActive) {
        layout_.get<Sprite>("flag_1").setGrey(true);
        for (const char* control : {"skillName", "skillWay"}) {
            auto& label = layout_.get<Label>(control);
            TextStyle style = label.style();
            style.colour = pale;
            label.setStyle(style);
        }
    }
    auto heroes = bond.activateHero;
    if (heroes[1] == heroId) std::swap(heroes[0], heroes[1]);
    for (std::size_t i = 0; i < heroes.size(); ++i) {
        const string row = std::to_string(i + 1);
        layout_.get<Image>("icon_" + row).setPicture("ui/Icons/heroIcon/" + heroes[i] + ".png");
        layout_.get<Image>("name_" + row).setPicture("ui/common/name_" + heroes[i] + ".png");
        Node& place = layout_.get<Node>("skilldes_" + row);
        place.setVisible(false);
        place.parent()
            ->add(marked(bond.gifts.at(heroes[i]).name, styleOf(20, 350), green))
            .setPosition(place.position());
    }
}
