// What the hero home tells about the chosen hero: who they are, and fourteen attributes in figures.

#include <algorithm>
#include <cstdio>

#include "battle/map/MapConstants.h"
#include "engine/nodes/Label.h"
#include "engine/nodes/Sprite.h"
#include "engine/widgets/Button.h"
#include "screens/heroes/HeroHomePanelTest.h"
#include "services/AudioMgr.h"
#include "services/GlobalData.h"
#include "services/Settings.h"
#include "services/utils.h"
#include "tables/WordLanguage.h"

using std::string;

namespace {
const string pictures = "ui/hall/heroHome/";

// How the stored figure is written. Percent is kept in hundredths of a percent, Seconds in
// milliseconds, and Factor in ten-thousandths.
enum class As { Number, Percent, Seconds, Factor };
// One row of the attribute page. The page is drawn from this table alone, so a new attribute needs
// a row here and controls of matching names in the layout.
struct Line {
    const char* word;
    const char* value;  // the control that shows it, named like the attribute
    int panel;          // the number in its controls' names
    double Attributes::*attribute;
    // In stored units, like the value: a dodge of 1600 against 3200 fills half the bar.
    double full;  // its bar is full at this
    As as = As::Number;
    // Otherwise the row is hidden when isMissing() finds nothing worth telling.
    bool isAlwaysShown = false;
    // Such a value is read from the growth row; the others come from the hero's own row.
    bool grows = false;  // stands in HeroGrowth
};
// From the top.
constexpr Line lines[] = {
    {"Health", "Hp", 1, &Attributes::maxHp, 300, As::Number, true, true},
    {"Defensive", "armor", 4, &Attributes::armor, 25, As::Number, true, true},
    {"Attack", "attack", 3, &Attributes::attack, 70, As::Number, true, true},
    {"SRange", "fireRange", 2, &Attributes::fireRange, 300},
    {"LRange", "fireVision", 5, &Attributes::fireVision, 300},
    {"MRate", "cooldown1", 6, &Attributes::cooldown1, 2000, As::Seconds},
    {"RRate", "cooldown2", 7, &Attributes::cooldown2, 2000, As::Seconds},
    {"Speed", "speed", 8, &Attributes::speed, 150, As::Number, true},
    {"CPower", "criticalPower", 9, &Attributes::criticalPower, 30000, As::Percent, true},
    {"DRate", "dodge", 10, &Attributes::dodge, 3200, As::Percent, true},
    {"LDrain", "suckHp", 11, &Attributes::suckHp, 10},
    {"TEffect", "treatmentEffect", 12, &Attributes::treatmentEffect, 10000, As::Factor},
    {"CRate", "critical", 13, &Attributes::critical, 3000, As::Percent, false, true},
    {"Resistance", "resistControl", 14, &Attributes::resistControl, 10},
};

// A factor of 1, which changes nothing: it counts as missing, and the bar measures only what goes
// beyond it.
constexpr double usualTreatment = 10000;

// Whoever fights hand to hand has no ranged reach.
bool isMissing(const Line& line, double value) {
    // The value that means "none" differs by row: 10000 for a factor, MELEE_VISION for fireVision,
    // 0 for the rest. A plain 0 counts as missing in all of them.
    const double none = line.as == As::Factor                       ? usualTreatment
                        : line.attribute == &Attributes::fireVision ? MELEE_VISION
                                                                    : 0;
    return value == 0 || value == none;
}

// Turns a stored value into text: 1500 as Seconds gives "1.50" and the word for the rate, 3000 as
// Percent gives "30%", 12500 as Factor gives "1.25".
string figure(double value, As as) {
    char text[32];
    if (as == As::Seconds) {
        std::snprintf(text, sizeof text, "%.2f", value / 1000);
        return text + WordLanguage("Rate");
    }
    const double unit = as == As::Percent ? 100 : as == As::Factor ? 10000 : 1;
    // %g drops trailing zeros, so whole numbers appear without a decimal point.
    std::snprintf(text, sizeof text, "%.14g", value / unit);
    return as == As::Percent ? text + string("%") : text;
}
}  // namespace

// Sets what is the same for all heroes, once; what differs is left to showInfo() and
// showAttributes().
void HeroHomePanelTest::setUpPages() {
    for (const auto& [tab, info] : {std::pair{"info_btn", true}, {"attr_Btn", false}})
        layout_.get<Button>(tab).onClick([this, info](Node&) {
            AudioMgr::playSound(AudioMgr::allUIEffect::Choice);
            showPage(info);
        });
    layout_.get<Label>("info_2").setText(WordLanguage("heroInfo"));
    for (const Line& line : lines)
        layout_.get<Label>("text_" + std::to_string(line.panel)).setText(WordLanguage(line.word));
    // The layout's own pictures stay for other languages; what follows swaps in those with English
    // words.
    if (GlobalData::getLanguage() != Language::EN) return;
    for (const string tab : {"info", "attr"}) {
        const string selected = pictures + tab + "ImgSelected_EN.png";
        layout_.get<Sprite>(tab + "ImgSelected").setPicture(selected);
        layout_.get<Button>(tab == "info" ? "info_btn" : "attr_Btn")
            .setFaces({pictures + tab + "Img_EN.png", selected});
    }
    for (const auto& [control, picture] : {std::pair{"life", "life"},
                                           {"move_21", "move"},
                                           {"farAttack_23", "farAttack"},
                                           {"nearAttack_22", "nearAttack"},
                                           {"armor_20", "armor"}})
        layout_.get<Sprite>(control).setPicture(pictures + picture + "_EN.png");
}

// Tab marks and panels change together, so exactly one page is open after each call.
void HeroHomePanelTest::showPage(bool info) {
    layout_.get<Node>("infoImgSelected").setVisible(info);
    layout_.get<Node>("right_Info_Panel").setVisible(info);
    layout_.get<Node>("attrImgSelected").setVisible(!info);
    layout_.get<Node>("right_Attri_Panel").setVisible(!info);
}

void HeroHomePanelTest::showInfo() {
    layout_.get<Sprite>("heroNameImg")
        .setPicture(utils::getName(pictures + "heroName/" + hero_->mainID, "png"));
    layout_.get<Sprite>("fivePointImg").setPicture(pictures + "fivePoint/" + hero_->mainID + ".png");
    const string& text = hero_->text;
    // The text holds two paragraphs parted by '$': "Archer$Born far away" puts "Archer" in info_1
    // and the rest in info_3. Without a '$' the whole text goes to info_1, and info_3 is emptied
    // so that it doesn't keep the words of the hero before.
    const std::size_t end = text.find('$');
    // Chinese paragraphs begin two characters in.
    const char* indent = GlobalData::getLanguage() == Language::CN ? "　　" : "";
    layout_.get<Label>("info_1").setText(indent + text.substr(0, end));
    layout_.get<Label>("info_3").setText(end == string::npos ? "" : text.substr(end + 1));
}

void HeroHomePanelTest::showAttributes() {
    // The second argument is fixed at 1, so these figures stay the same when the hero gains stars.
    // Each hero needs this growth row, as the result is used unchecked.
    const HeroGrowthRow& growth = *heroGrowth(hero_->mainID, 1);
    int place = 0;
    for (const Line& line : lines) {
        const Attributes& from = line.grows ? static_cast<const Attributes&>(growth) : *hero_;
        const double value = from.*line.attribute;
        const bool shown = line.isAlwaysShown || !isMissing(line, value);
        Label& text = layout_.get<Label>(line.value);
        Node& cap = layout_.get<Node>("line_" + std::to_string(line.panel) + "_1");
        // Text and cap are found by the names in the table, but the bar by its place from the top:
        // armor, second in the table, has line_4_1 and line_2_2. Hidden rows count too, and moving
        // a row in the table gives it another bar.
        Node& bar = layout_.get<Node>("line_" + std::to_string(++place) + "_2");
        for (Node* node : {static_cast<Node*>(&text), &cap, &bar}) node->setVisible(shown);
        text.setText(figure(value, line.as));
        // A treatment of 12500 fills (12500 - 10000) / 10000, a quarter of the bar; an armor of 5
        // out of 25 fills a fifth.
        bar.setScale(Vec2{(line.as == As::Factor ? value - usualTreatment : value) / line.full, 1});
    }
}
