#include "battleui/towers/SoldierTowerPanel.h"

#include <algorithm>

#include "battle/behaviors/HeroBehavior.h"
#include "battle/map/Map.h"
#include "battle/map/MapCamera.h"
#include "battle/map/TowerObject.h"
#include "battle/runtime/BattleDataManager.h"
#include "battle/runtime/MapRuntime.h"
#include "battleui/BattleUI.h"
#include "battleui/Fingers.h"
#include "battleui/towers/RangeEllipse.h"
#include "battleui/towers/RingButton.h"
#include "engine/nodes/Actions.h"
#include "engine/nodes/Sprite.h"
#include "services/AudioMgr.h"
#include "services/animation/EffectAniCache.h"
#include "services/math2d.h"
#include "tables/TowerProperties.h"
#include "tables/WordLanguage.h"

using namespace BattleDataManager;

namespace {
// Pictures belong to the places, whomever an altar sends from there.
constexpr struct {
    Vec2 place;
    const char* picture;
} seats[] = {{{-100, 0}, "170204"}, {{0, 100}, "170301"}, {{100, 0}, "170106"}};
constexpr Vec2 middle{45, 45};
}  // namespace

SoldierTowerPanel::SoldierTowerPanel(BattleUI& battleUI)
    : CommandRing("ui/fight/tower/soldierTowerCircle.png"), battleUI_(battleUI) {
    name = "SoldierTowerPanel";
    range_ = &addRange("ui/fight/tower/fireRange.png");
    for (const int summon : {1, 2, 3}) addSummon(summon);
    addPlunder();
}

void SoldierTowerPanel::addSummon(int summon) {
    const auto& seat = seats[summon - 1];
    const std::string picture = "ui/fight/soldierTower/" + std::string(seat.picture) + ".png";
    RingButton& button = addButton("summon" + std::to_string(summon), picture, 0.95);
    button.setPosition(seat.place);
    button.onClick([this, summon](Node&) { onClickSoldierBtn(summon); });
    constexpr double higher = 5;
    const auto [shine, offsetY, offsetX] = EffectAniCache::getEffectAniCache("eff_summon_aperture", true);
    button.add(shine).setPosition(middle + Vec2{offsetX, offsetY + higher});
    summons_[summon - 1] = {&button, shine.get()};
}

void SoldierTowerPanel::addPlunder() {
    plunder_ = &addButton("plunder", "ui/fight/soldierTower/plunder.png", 0.9);
    plunder_->setPosition({0, -100});
    plunder_->onClick([this](Node&) { onClickPlunderBtn(); });
    ready_ = &plunder_->add(std::make_shared<Sprite>("ui/fight/heroControl/heroSelect2.png"), -1);
    ready_->setPosition(middle);
    ready_->setScale(0.7);
    ready_->run(forever(rotateBy(1, 360)));
}

TowerObject* SoldierTowerPanel::altar() const {
    return static_cast<TowerObject*>(rt->map_.getObject(altarId_));
}

void SoldierTowerPanel::show(TowerObject& altar, bool isTaught) {
    AudioMgr::playSound("Arataki");
    altarId_ = altar.id_;
    for (std::size_t i = 0; i < summons_.size(); ++i) {
        summons_[i].button->setPrice(altar.row().soldiers.at(i).gold);
        summons_[i].button->setLocked(!getCanCallSoldier());
    }
    plunder_->setLocked(!getCanPlunder());
    range_->setRange(altar.row().plunderRange);
    isTaught_ = isTaught;
    choose(0);
    constexpr double higher = 15;
    showsOnTheLeft_ =
        heroColumn + altar.row().plunderRange * rt->map_.getCamera().actualScale() / battleScale();
    open(altar.centre() + Vec2{0, higher});
}

void SoldierTowerPanel::update() {
    TowerObject* open = altar();
    if (!open) return hide();
    for (const int summon : {1, 2, 3}) {
        summons_[summon - 1].button->setGold(getGoldCount());
        summons_[summon - 1].aliveEff->setVisible(lives(*open, summon));
    }
    plunder_->setReady(open->canPlunder());
    plunder_->setGain(open->canPlunder() ? std::optional(rt->plunderGold(*open)) : std::nullopt);
    ready_->setVisible(open->canPlunder());
}

bool SoldierTowerPanel::lives(const TowerObject& altar, int summon) const {
    const std::string& id = altar.row().soldiers.at(summon - 1).soldier;
    return std::ranges::any_of(rt->map_.soldiers, [&](const ObjectBase* soldier) {
        return soldier->mainID_ == id && soldier->get<HeroBehavior>()->_towerIndex == altar.index_;
    });
}

void SoldierTowerPanel::closed() {
    isTaught_ = false;
    choose(0);
}

// Where the chosen ones are to stand, the buttons must not lie.
void SoldierTowerPanel::clearRoad(int chosen) {
    for (const int each : {1, 2, 3}) summons_[each - 1].button->stepBack(chosen > 0 && each != chosen);
    plunder_->stepBack(chosen > 0);
}

// First whom to call, then where to.
void SoldierTowerPanel::teach(int chosen) {
    pointAt(nullptr);
    if (!isTaught_) return;
    if (chosen > 0) {
        if (const auto place = placeOnTheRoad()) pointAt(*place);
        return;
    }
    RingButton* best = nullptr;
    for (const Summon& summon : summons_)
        if (summon.button->price() <= getGoldCount() && (!best || summon.button->price() > best->price()))
            best = summon.button;
    pointAt(best);
}

bool SoldierTowerPanel::isSeen(Vec2 mapPlace) const {
    const double finger = fingertip * battleScale();
    const Vec2 at = rt->map_.getCamera().convertToWorldPosition(mapPlace.x, mapPlace.y);
    return !battleUI_.isHidden({at.x - finger, at.y - finger, 2 * finger, 2 * finger});
}

// The nearest to the altar with road around it, for fingers are not exact, and with nothing over it.
std::optional<Vec2> SoldierTowerPanel::placeOnTheRoad() const {
    static constexpr Vec2 around[] = {{8, 0}, {-8, 0}, {0, 8}, {0, -8}};
    const auto isRoad = [this](Vec2 place) {
        return std::ranges::all_of(
            around, [&](Vec2 beside) { return rt->map_.isWalkable(place.x + beside.x, place.y + beside.y); });
    };
    constexpr int step = 10;
    constexpr double besideStones = 35;
    const Vec2 middle = altar()->centre();
    const double nearest = altar()->radius_ + besideStones;
    const double range = altar()->row().plunderRange - step;
    std::optional<Vec2> best;
    for (double y = -range; y <= range; y += step)
        for (double x = -range; x <= range; x += step) {
            const Vec2 place = middle + Vec2{x, y};
            const double away = math2d::dist(place, middle);
            if (away < nearest || (best && away >= math2d::dist(*best, middle))) continue;
            if (math2d::pointInEllipse(middle, place, range) && isRoad(place) && isClear(place) &&
                isSeen(place))
                best = place;
        }
    return best;
}

// Here the tick does not ask for a second tap, as at towers, but for a place: one is marked on the road.
void SoldierTowerPanel::choose(int summon) {
    clearRoad(summon);
    battleUI_.soldierIndex = summon;
    range_->setVisible(summon > 0);
    const auto place = summon > 0 ? placeOnTheRoad() : std::nullopt;
    showPreview(place ? "ui/fight/heroMove.png" : "", place.value_or(Vec2{}) - this->place());
    for (const int each : {1, 2, 3}) summons_[each - 1].button->setChosen(each == summon);
    teach(summon);
}

void SoldierTowerPanel::onClickSoldierBtn(int summon) {
    if (!isOpen()) return;
    RingButton& button = *summons_[summon - 1].button;
    if (button.isLocked()) return button.refuse(WordLanguage("Limited"));
    if (button.isChosen()) return choose(0);
    if (!button.isAffordable()) return button.refuseForGold();
    choose(summon);
}

void SoldierTowerPanel::onClickPlunderBtn() {
    TowerObject* open = altar();
    if (!isOpen() || !open) return;
    if (plunder_->isLocked()) return plunder_->refuse(WordLanguage("Limited"));
    if (!open->canPlunder()) return plunder_->refuse(WordLanguage("ItemSkillInCD"));
    rt->plunder(*open);
    hide();
}
