/*
 * Seats up to three heroes and keeps the line-up and its bonds in GlobalData. A click on a seat or
 * a hero changes selectedHeros and calls showLineUp, which redraws every seat and slot from that
 * array and ends in declGroups for the bonds. The constructor loads the layout and queues five
 * steps, which Container calls one a frame once the page is on stage: three parts of the layout,
 * the right half, and the first line-up.
 */
#include "spare/ChooseModePanel.h"

#include <algorithm>

#include "engine/nodes/Sprite.h"
#include "engine/nodes/Stage.h"
#include "engine/nodes/Touch.h"
#include "services/GlobalData.h"
#include "services/Settings.h"
#include "services/viewMgr.h"
#include "spare/ChooseModeRightPanel.h"
#include "spare/GroupDetailPanel.h"
#include "spare/Layouts.h"
#include "tables/GroupProperties.h"

using std::string;

namespace spare {
namespace {
string portraitOf(const string& hero) { return "ui/Icons/heroIcon/" + hero + ".png"; }

// On each side of the triangle of seats two icons: each tells what one hero has from the other.
struct BondIcon {
    std::size_t seat, other;
};
// The order must fit groupOpenImg1 to groupOpenImg6 in the layout: the first icon belongs to seat
// 0 and looks at seat 1, the sixth belongs to seat 2 and looks at seat 0.
constexpr BondIcon bondIcons[] = {{0, 1}, {0, 2}, {1, 0}, {1, 2}, {2, 1}, {2, 0}};
}  // namespace

ChooseModePanel::ChooseModePanel(int mapId) : mapId_(mapId) {
    name = "ChooseModePanel";
    setSize(stage().size());
    onTouch({.began = [](const Touch&) { return true; }});
    // Has to name at least three heroes, since the first three are seated when no line-up is
    // stored.
    const std::vector<string>& order = GlobalData::getHeroOrder();
    if (GlobalData::hasHeroInFight())
        selectedHeros = GlobalData::getHeroInFight();
    else
        selectedHeros = {order[0], order[1], order[2]};

    layout_ = openLayout("ChooseModePanel", [this](const string& control) { onClick(control); });
    Node& root = add(layout_.root());
    root.setPosition(size().middle());
    root.setScale(GLOBAL_HALL_UI_SCALE);
    writeWords(layout_, {"ModelLevel", "Group", "Detail"});
    for (std::size_t i = 0; i < order.size(); ++i) {
        Node& slot = *layout_["slot" + std::to_string(i + 1)];
        slot.add(std::make_shared<Sprite>(portraitOf(order[i])), 1).setPosition(slot.size().middle());
    }
    // The steps run frames later, so each holds its own copy of the pointer to a lasting literal.
    // The page may be held as `this`, because the queue is part of it.
    for (const char* part : {"up", "middle", "bottom"})
        addFuncList([this, part] { layout_[part]->setVisible(true); });
    addFuncList([this] { createRightView(); });
    addFuncList([this] { showLineUp(); });
}

void ChooseModePanel::createRightView() {
    layout_.root()->add(std::make_shared<ChooseModeRightPanel>(mapId_)).setPosition({1640, 690});
}

void ChooseModePanel::onClick(const string& control) {
    // Reads the digits after a prefix of four letters: "seat2" gives 2 and "slot8" gives 8. Other
    // names give a number that is not used, but they too must have at least four characters.
    const auto number = static_cast<std::size_t>(std::atoi(control.c_str() + 4));
    if (control.starts_with("seat")) onClickHeroSelectedBtn(number - 1);
    if (control.starts_with("slot")) onClickBottomHeroBtn(GlobalData::getHeroOrder()[number - 1]);
    if (control == "help") viewMgr::show(viewMgr::def.INFORMATE_UI);
    if (control == "DetailBtn") add(std::make_shared<GroupDetailPanel>());
    if (control == "close") remove();
}

void ChooseModePanel::onClickHeroSelectedBtn(std::size_t seat) {
    if (selectedHeros[seat].empty()) return;
    selectedHeros[seat].clear();
    showLineUp();
}

// Sits down in the first free seat, or gets up again.
void ChooseModePanel::onClickBottomHeroBtn(const string& hero) {
    auto seat = std::ranges::find(selectedHeros, hero);
    const bool isSeated = seat != selectedHeros.end();
    // Seats do not move up: from {A, B, C}, a tap on B leaves {A, "", C}, and a tap on D then
    // gives {A, D, C}.
    if (!isSeated) seat = std::ranges::find(selectedHeros, "");
    // All three seats are taken by others, so the tap is ignored.
    if (seat == selectedHeros.end()) return;
    *seat = isSeated ? "" : hero;
    showLineUp();
}

void ChooseModePanel::showLineUp() {
    for (std::size_t i = 0; i < selectedHeros.size(); ++i) {
        const string number = std::to_string(i + 1), &hero = selectedHeros[i];
        auto& portrait = layout_.get<Sprite>("upHeroImg" + number);
        // An empty seat keeps its old picture, since it is hidden below.
        if (!hero.empty()) portrait.setPicture(portraitOf(hero));
        for (Node* shown : {static_cast<Node*>(&portrait), layout_["upHeroOut" + number]})
            shown->setVisible(!hero.empty());
    }
    // Slots count from 1 in hero order, just as the constructor filled them.
    int slot = 0;
    for (const string& hero : GlobalData::getHeroOrder())
        layout_["bottomHeroOut" + std::to_string(++slot)]->setVisible(
            std::ranges::count(selectedHeros, hero) > 0);
    declGroups();
}

void ChooseModePanel::declGroups() {
    const auto icon = [&](std::size_t i) -> Sprite& {
        return layout_.get<Sprite>("groupOpenImg" + std::to_string(i + 1));
    };
    // Everything is hidden first, because a hero who got up may have taken a bond with him.
    for (std::size_t i = 0; i < std::size(bondIcons); ++i) icon(i).setVisible(false);
    std::vector<string> active;
    for (const GroupRow* bond : bondsOf(selectedHeros)) {
        active.push_back(bond->mainID);
        for (std::size_t i = 0; i < std::size(bondIcons); ++i) {
            // An icon lights up when the bond has gifts for both heroes of its pair, and shows the
            // gift of the one in `seat`. A bond of seats 0 and 2 lights the second and the sixth
            // icon. Where two bonds join the same pair, the later one's picture stays.
            const auto gift = bond->gifts.find(selectedHeros[bondIcons[i].seat]);
            if (gift == bond->gifts.end() || !bond->gifts.contains(selectedHeros[bondIcons[i].other]))
                continue;
            icon(i).setPicture("ui/Icons/groupIcon/" + gift->second.icon + ".png");
            icon(i).setVisible(true);
        }
    }
    // Stored with each redraw, so closing the page loses nothing, and the right half can begin the
    // battle without knowing the heroes.
    GlobalData::setActiveGroup(std::move(active));
    GlobalData::setHeroInFight(selectedHeros);
}
}  // namespace spare
