/*
 * Fills the page from the order of heroes: buttons on the left, two panels on the right, stars and
 * marks for whoever is chosen. The constructor makes list and panels first and then calls
 * updateData(), which needs both. selectedIndex counts from 1, so one is taken off for heros and
 * heroSelectedImgs; 0 means that nobody has been chosen yet. A new star takes two clicks, told
 * apart by needConfirm, and choosing a hero starts again with the first.
 */
#include "spare/HeroHomePage.h"

#include <algorithm>

#include "engine/drawing/Picture.h"
#include "engine/nodes/Label.h"
#include "engine/nodes/Sprite.h"
#include "engine/widgets/Button.h"
#include "engine/widgets/ScrollView.h"
#include "services/GlobalData.h"
#include "services/HeroStars.h"
#include "services/Settings.h"
#include "services/Texts.h"
#include "spare/HeroPanels.h"
#include "spare/Layouts.h"
#include "tables/WordLanguage.h"

using std::string;

namespace spare {
namespace {
constexpr int price = 3;
constexpr double cellHeight = 187.5;
const string reached = "ui/hall/heroHome/opened.png", wanted = "ui/hall/heroHome/upLv1.png";

string skillMark(int skill, int mark) {
    return "opened" + std::to_string(skill) + "_" + std::to_string(mark);
}
}  // namespace

HeroHomePage::HeroHomePage() {
    name = "HeroHomePage";
    setSize({2048, 1536});
    setAnchor({0.5, 0.5});
    setScale(GLOBAL_HALL_UI_SCALE);
    layout_ = openLayout("HeroHomePage", [this](const string& control) { onClick(control); });
    add(layout_.root());
    expectPicture(wanted, layout_[skillMark(1, 1)]->size());
    writeWords(layout_, {"HeroLevelUp", "Outline", "Attributes"});
    writeText(layout_.get<Label>("starNumLabel"), std::to_string(GlobalData::getTotalStar()));
    initLeft();
    initRight();
    // Begins with the third hero, so the order must have at least three.
    updateData(3);
}

void HeroHomePage::initLeft() {
    auto& list = layout_.get<ScrollView>("heroList");
    const Size size = list.content().size();
    for (const string& id : GlobalData::getHeroOrder()) {
        // A copy, because the attribute panel changes the row it is given; the table stays as it
        // is.
        heros.push_back(*HeroProperties.get(id));
        const int index = static_cast<int>(heros.size());
        Button& cell = list.content().add(
            std::make_shared<Button>(Button::Faces{.normal = "ui/hall/chooseModel/leftHeroBg.png"}));
        cell.name = "hero" + std::to_string(index);
        // Counted down from the upper edge: in a content 1500 high the first cell has its middle
        // at 1406.25, the second at 1218.75.
        cell.setPosition({size.width / 2, size.height - cellHeight * (index - 0.5)});
        cell.setScale(cellHeight / cell.size().height);
        cell.onClick([this, index](Node&) { updateData(index); });
        heroSelectedImgs.push_back(
            &cell.add(std::make_shared<Sprite>("ui/hall/chooseModel/leftHeroSeclect.png")));
        heroSelectedImgs.back()->setVisible(false);
        cell.add(std::make_shared<Sprite>("ui/Icons/heroIcon/" + id + ".png"));
        for (const auto& part : cell.children()) part->setPosition(cell.size().middle());
    }
}

void HeroHomePage::initRight() {
    Node& right = *layout_["right"];
    // The panels belong to the node tree; the pointers only reach them. Both must be set before
    // showTab().
    heroOutlinePanel = &right.add(std::make_shared<HeroOutlinePanel>(right.size()));
    heroAttributePanel = &right.add(std::make_shared<HeroAttributePanel>(right.size()));
    showTab(false);
}

// Hides the button of the page that is open, so that only the other page can be asked for.
void HeroHomePage::showTab(bool attributes) {
    layout_["attributesBtn"]->setVisible(!attributes);
    layout_["outlineBtn"]->setVisible(attributes);
    heroAttributePanel->setVisible(attributes);
    heroOutlinePanel->setVisible(!attributes);
}

void HeroHomePage::onClick(const string& control) {
    if (control == "upStarBtn") onClickUpStarBtn();
    if (control == "attributesBtn") showTab(true);
    if (control == "outlineBtn") showTab(false);
    if (control == "close") remove();
}

void HeroHomePage::updateData(int btnIndex) {
    // A first click made for another hero must not count as the first for this one.
    needConfirm = false;
    writeCaption();
    // Nothing to unmark on the first call, when selectedIndex is still 0.
    if (selectedIndex > 0) heroSelectedImgs[selectedIndex - 1]->setVisible(false);
    selectedIndex = btnIndex;
    heroSelectedImgs[selectedIndex - 1]->setVisible(true);
    HeroRow& hero = heros[selectedIndex - 1];
    heroOutlinePanel->updateData(hero);
    heroAttributePanel->updateData(hero);
    writeText(layout_.get<Label>("heroNameLab"), hero.name);
    showStars(GlobalData::getHeroStar(hero.mainID));
}

void HeroHomePage::writeCaption() {
    writeText(layout_.get<Label>("upStarLabel"), WordLanguage(needConfirm ? "Confirm" : "UpStar"));
}

// The second skill comes with the second star, the third with the third.
void HeroHomePage::showStars(int star) {
    // Also undoes a preview: every mark gets the reached picture back, and those beyond the star
    // are hidden. Star 3 brings mark 3 of skill 1, mark 2 of skill 2 and mark 1 of skill 3.
    for (int i = 1; i <= HeroStars::most; ++i) {
        layout_["heroStar" + std::to_string(i)]->setVisible(i <= star);
        for (int skill = 1; skill <= std::min(i, 3); ++skill) {
            auto& mark = layout_.get<Sprite>(skillMark(skill, i + 1 - skill));
            mark.setPicture(reached);
            mark.setVisible(i <= star);
        }
    }
}

void HeroHomePage::markNext(int star, const string& picture) {
    // The same marks that showStars() has for star + 1: from star 1 these are mark 2 of skill 1
    // and mark 1 of skill 2.
    for (int skill = 1; skill <= std::min(star + 1, 3); ++skill) {
        auto& mark = layout_.get<Sprite>(skillMark(skill, star + 2 - skill));
        mark.setPicture(picture);
        mark.setVisible(true);
    }
}

void HeroHomePage::onClickUpStarBtn() {
    const string& hero = heros[selectedIndex - 1].mainID;
    const int star = GlobalData::getHeroStar(hero);
    // With the highest star there is no next mark to show.
    if (star >= HeroStars::most) return;
    if (needConfirm) {
        // Needs its name: it has to live to the end of the block to span both changes, and an
        // unnamed one would be gone before the first.
        const GlobalData::SavedTogether step;
        GlobalData::reduceTotalStar(price);
        GlobalData::setHeroStar(hero, star + 1);
    }
    // Uses the star read before the change, so both clicks reach the same marks. needConfirm turns
    // over only afterwards: the first click shows the wanted picture and then the caption
    // "Confirm", the second the reached picture and then "UpStar".
    markNext(star, needConfirm ? reached : wanted);
    needConfirm = !needConfirm;
    writeCaption();
}
}  // namespace spare
