#include "screens/books/InformateUI.h"

#include <algorithm>
#include <span>

#include "engine/nodes/Sprite.h"
#include "engine/widgets/Button.h"
#include "engine/widgets/ScrollView.h"
#include "services/AudioMgr.h"
#include "services/GlobalData.h"
#include "services/animation/EffectAniCache.h"
#include "services/utils.h"
#include "services/viewMgr.h"
#include "tables/GroupProperties.h"

using std::string;

namespace {
// The upper left cell, and how far the next are. Left of it stands the head of the row; the heads of the
// columns lie in a strip of their own, which does not scroll.
constexpr Vec2 firstCell{187, 865}, firstRowHead{76, 861};
constexpr double columnWidth = 113.1, rowHeight = 105;

std::vector<string> bondPictures() {
    std::vector<string> names;
    for (const auto& [id, bond] : GroupProperties.all())
        for (const auto& [hero, gift] : bond.gifts)
            for (const char* ending : {".png", "off.png"})
                names.push_back("ui/Icons/groupIcon/" + gift.icon + ending);
    return names;
}

const GroupRow* bondBetween(const string& one, const string& other) {
    if (one == other) return nullptr;
    for (const auto& [id, bond] : GroupProperties.all())
        if (bond.gifts.contains(one) && bond.gifts.contains(other)) return &bond;
    return nullptr;
}
}  // namespace

InformateUI::InformateUI() {
    name = "InformateUI";
    layout_ = Layout::create("InformateStudio", [](auto&, Node&, auto&) {
        return [](Node&) {
            AudioMgr::playSound(AudioMgr::allUIEffect::Menu);
            viewMgr::hide(viewMgr::def.INFORMATE_UI);
        };
    });
    add(layout_.root());
    layout_.get<Node>("panal").setOpacity(0);
    utils::appear(*this, layout_.get<Node>("panal"), "InformateStudio", bondPictures());
    layout_.get<Sprite>("title").setPicture(utils::getName("ui/informate/title", "png"));

    for (const string& hero : GlobalData::getHeroInFight())
        if (!hero.empty()) rows_.push_back(hero);
    seated_ = rows_.size();
    for (const string& hero : GlobalData::getHeroOrder())
        if (std::ranges::find(rows_, hero) == rows_.end()) rows_.push_back(hero);
    drawHeads();
    frushData();
}

bool InformateUI::isSeated(const string& hero) const {
    const auto lineUp = std::span(rows_).first(seated_);
    return std::ranges::find(lineUp, hero) != lineUp.end();
}

void InformateUI::drawHeads() {
    Node &strip = layout_.get<Node>("topFrame"), &grid = layout_.get<ScrollView>("scrollView").content();
    const auto draw = [](Node& onto, const string& picture, Vec2 at, double scale) {
        Node& drawn = onto.add(std::make_shared<Sprite>(picture));
        drawn.setPosition(at);
        drawn.setScale(scale);
    };
    const double stripBegins = strip.position().x - strip.size().width / 2;
    double x = layout_.get<Node>("scrollView").position().x + firstCell.x - stripBegins;
    for (const string& hero : GlobalData::getHeroOrder()) {
        draw(strip, "ui/Icons/heroIcon/" + hero + (isSeated(hero) ? ".png" : "hui.png"),
             {x, strip.size().height / 2}, 0.8);
        x += columnWidth;
    }
    for (std::size_t row = 0; row < rows_.size(); ++row) {
        const Vec2 at = firstRowHead - Vec2{0, rowHeight * static_cast<double>(row)};
        draw(grid, "ui/informate/IconFrame.png", at - Vec2{1, 0}, 1);
        draw(grid, "ui/Icons/heroIcon/" + rows_[row] + ".png", at, 0.85);
        if (row < seated_) draw(grid, "ui/informate/light.png", at, 0.9);
    }
}

void InformateUI::frushData() {
    Node& grid = layout_.get<ScrollView>("scrollView").content();
    for (std::size_t column = 0; column < rows_.size(); ++column)
        for (std::size_t row = 0; row < rows_.size(); ++row) {
            const string &hero = GlobalData::getHeroOrder()[column], &other = rows_[row];
            const Vec2 at = firstCell + Vec2{columnWidth * static_cast<double>(column),
                                             -rowHeight * static_cast<double>(row)};
            if (const GroupRow* bond = bondBetween(hero, other))
                drawBond(bond->mainID, hero, isSeated(hero) && isSeated(other), at);
            else
                grid.add(std::make_shared<Sprite>("ui/informate/buttomFrame.png")).setPosition(at);
        }
}

void InformateUI::drawBond(const string& bond, const string& hero, bool isActive, Vec2 at) {
    const string icon = "ui/Icons/groupIcon/" + GroupProperties.find(bond)->gifts.at(hero).icon;
    Button& cell =
        layout_.get<ScrollView>("scrollView")
            .content()
            .add(std::make_shared<Button>(Button::Faces{.normal = icon + (isActive ? ".png" : "off.png")}));
    cell.name = "bond_" + bond + "_" + hero;
    cell.setPosition(at);
    cell.onClick([=](Node&) { viewMgr::show(viewMgr::def.TIPS_UI, bond, hero); });
    if (isActive)
        cell.add(EffectAniCache::getEffectAniCache("ui_relation", true).sprite)
            .setPosition(cell.size().middle());
}
