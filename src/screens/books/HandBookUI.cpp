#include "screens/books/HandBookUI.h"

#include <algorithm>
#include <cmath>

#include "engine/nodes/Actions.h"
#include "engine/nodes/Label.h"
#include "engine/nodes/Sprite.h"
#include "engine/widgets/Button.h"
#include "engine/widgets/ScrollView.h"
#include "services/AudioMgr.h"
#include "services/EventNames.h"
#include "services/Flourish.h"
#include "services/GlobalData.h"
#include "services/NotifyCenter.h"
#include "services/Texts.h"
#include "services/utils.h"
#include "services/viewMgr.h"
#include "tables/Lists.h"
#include "tables/MonsterProperties.h"
#include "tables/TowerProperties.h"
#include "tables/WordLanguage.h"

using std::string;

namespace {
const string pictures = "ui/hall/encyclopedia/";
constexpr double listWidth = 620, listHeight = 460, rowHeight = 100;

std::vector<string> cards() {
    std::vector<string> names;
    for (const string& id : MonsterOrder.getAll())
        for (const char* folder : {"ui/Icons/monsterIcon/", "ui/Icons/monsterIcon/big/"})
            names.push_back(folder + id + ".jpg");
    return names;
}

// A picture with words on it.
string worded(const string& name) {
    return pictures + name + (GlobalData::getLanguage() == Language::EN ? "_EN.png" : ".png");
}

string whole(double number) { return std::to_string(std::lround(number)); }
}  // namespace

HandBookUI::HandBookUI() {
    name = "HandBookUI";
    GlobalData::unlockOneMonster("0");
    NotifyCenter::notify(EventNames::REFRUSH_WORLDHALL);
    layout_ = Layout::create("EncyclopediaStudio", [this](auto&, Node&, auto&) {
        return [this](Node& clicked) { onClick(clicked.name); };
    });
    add(layout_.root());
    utils::appear(*this, layout_.get<Node>("Panel_5"), "EncyclopediaStudio", cards());
    pictureAt_ = layout_.get<Node>("monsterImg").position();
    tableView_ = &layout_.root()->add(std::make_shared<ScrollView>());
    tableView_->setSize({listWidth, listHeight});
    tableView_->setPosition({-537, -240});
    for (const auto& [control, picture] :
         {std::pair{"title_123", "title"}, {"jt", "jt"}, {"mft", "mft"}, {"zzgs", "zzgs"}})
        layout_.get<Sprite>(control).setPicture(worded(picture));
    layout_.get<Button>("heroSkill")
        .setFaces({.normal = worded("btn_skill_off"), .pressed = worded("btn_skill")});
    showMonsters();
}

// --- The list

void HandBookUI::turnTo(bool towers, int rows) {
    layout_.get<Button>("btn_Monster")
        .setFaces(
            {.normal = worded(towers ? "btn_monster_off" : "btn_monster"), .pressed = worded("btn_monster")});
    layout_.get<Button>("btn_def").setFaces(
        {.normal = worded(towers ? "btn_def" : "btn_def_off"), .pressed = worded("btn_def")});
    for (const char* control : {"jt", "zzgs", "mft", "line", "Panel_3"})
        layout_.get<Node>(control).setVisible(towers);
    layout_.get<Node>("Panel_2").setVisible(!towers);
    icons_.clear();
    tableView_->content().removeChildren();
    tableView_->setContentSize({listWidth, std::max(listHeight, rows * rowHeight)});
    // All towers fit in; the light around the last of them reaches over the edge.
    tableView_->setScrollable(!towers);
    tableView_->setClipping(!towers);
    selectImage_ = &tableView_->content().add(std::make_shared<Sprite>(pictures + "light.png"), -1);
}

Button& HandBookUI::addIcon(Vec2 at, double scale, const string& frame, const string& face, bool locked) {
    const double top = tableView_->content().size().height;
    Button& icon =
        tableView_->content().add(std::make_shared<Button>(Button::Faces{.normal = pictures + frame}));
    icon.setPosition({at.x, top - at.y});
    icon.setScale(scale);
    auto& image = icon.add(std::make_shared<Sprite>(face), -1);
    image.name = "image";
    image.setPosition(icon.size().middle());
    image.setScale(1 / scale);
    icons_.push_back({&icon, scale});
    if (!locked) return icon;
    image.setGrey(true);
    image.setColour({150, 140, 165});
    Node& lock = icon.add(std::make_shared<Sprite>("ui/common/lock.png"));
    lock.name = "lock";
    lock.setPosition(icon.size().middle());
    lock.setScale(0.6);
    return icon;
}

void HandBookUI::showMonsters() {
    constexpr int columns = 5;
    const std::vector<string> ids = MonsterOrder.getAll();
    const int count = static_cast<int>(ids.size());
    turnTo(false, (count + columns - 1) / columns);
    for (int i = 0; i < count; ++i) {
        const string& id = ids[i];
        const bool isBoss = id.starts_with("10050"), isLocked = !GlobalData::getOneMonsterHasBeSee(id);
        const Vec2 at{105 + 115.0 * (i % columns), 55 + rowHeight * (i / columns)};
        Button& icon = addIcon(at, 1, isBoss ? "monsterBtnH.png" : "monsterBtn.png",
                               "ui/Icons/monsterIcon/" + id + ".jpg", isLocked);
        icon.name = "monster_" + id;
        icon.onClick([=, this](Node& self) {
            if (isLocked) {
                Node& page = *layout_.root();
                const Vec2 finger = page.fromStage(self.toStage().apply(self.size().middle()));
                return refuse(page, WordLanguage("NotMet"), finger + Vec2{0, 40});
            }
            AudioMgr::playSound(AudioMgr::allUIEffect::Choice);
            chooseIcon(i + 1);
        });
    }
    chooseIcon(1);
}

// A column for each line of towers; its two final forms stand side by side below it.
void HandBookUI::showTowers() {
    constexpr int lines = 3, growing = 9;
    const std::vector<string> ids = TowerOrder.getAll();
    turnTo(true, lines + 1);
    for (int i = 0; i < static_cast<int>(ids.size()); ++i) {
        const bool isFinal = i >= growing;
        const int column = isFinal ? (i - growing) / 2 : i % lines, row = i / lines;
        const double aside = !isFinal ? 0 : (i - growing) % 2 ? 47 : -47;
        const Vec2 at{150 + 190.0 * column + aside, isFinal ? 410 : 80 + 111.0 * row};
        Button& icon =
            addIcon(at, isFinal ? 1 : 1.1, "monsterBtn.png", "ui/Icons/towerIcon/" + ids[i] + ".png", false);
        icon.name = "tower_" + ids[i];
        icon.onClick([=, this](Node&) {
            AudioMgr::playSound(AudioMgr::allUIEffect::Choice);
            chooseTower(i + 1);
        });
    }
    chooseTower(1);
}

// --- The card

void HandBookUI::choose(int index, const string& picture, const string& title, const string& text) {
    const auto [icon, scale] = icons_[static_cast<std::size_t>(index) - 1];
    selectImage_->setPosition(icon->position());
    for (Node* hopping : {static_cast<Node*>(icon), selectImage_}) {
        hopping->stopActions();
        hopping->run(sequence(scaleTo(0.05, 0.9 * scale), scaleTo(0.08, 1.05 * scale), scaleTo(0.07, scale)));
    }
    auto& image = layout_.get<Sprite>("monsterImg");
    image.setPicture(picture);
    image.stopActions();
    image.setPosition(pictureAt_ - Vec2{20, 0});
    image.setOpacity(0);
    image.run(together(moveTo(0.15, pictureAt_, ease::out), fadeIn(0.15)));
    writeText(layout_.get<Label>("heroNameTxt"), title);
    auto& about = layout_.get<Label>("monsterInfoText");
    writeText(about, inTwoLines(text, about.style()));
}

void HandBookUI::chooseIcon(int index) {
    const MonsterRow& monster = *MonsterProperties.find(*MonsterOrder.get(index));
    choose(index, "ui/Icons/monsterIcon/big/" + monster.mainID + ".jpg", monster.name, monster.text);
    for (const auto& [control, value] : {std::pair<const char*, double>{"hp_text", monster.maxHp},
                                         {"attack_text", monster.attack},
                                         {"armor_text", monster.armor},
                                         {"speed_text", monster.speed},
                                         {"killHp_text", monster.passValue}})
        writeText(layout_.get<Label>(control), whole(value));
}

void HandBookUI::chooseTower(int index) {
    const TowerRow& tower = *TowerProperties.find(*TowerOrder.get(index));
    choose(index, "ui/Icons/towerIcon/big/" + tower.mainID + ".jpg", tower.name, tower.text);
    layout_.get<Label>("attack_text_2").setText(whole(tower.attack));
    layout_.get<Label>("armor_text_4").setText(whole(tower.fireRange));
    layout_.get<Label>("speed_text_6").setText(tower.speedText);
}

void HandBookUI::onClick(const string& control) {
    if (control == "btn_Monster") showMonsters();
    if (control == "btn_def") showTowers();
    if (control == "heroSkill") viewMgr::show(viewMgr::def.INFORMATE_UI);
    if (control != "close_btn") return;
    AudioMgr::playSound(AudioMgr::allUIEffect::Menu);
    viewMgr::hide(viewMgr::def.HANDBOOK_UI);
}
