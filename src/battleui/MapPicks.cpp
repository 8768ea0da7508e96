// What lies under the finger, and what a tap on it opens.

#include <algorithm>
#include <cmath>

#include "battle/behaviors/HeroBehavior.h"
#include "battle/behaviors/MovableBehavior.h"
#include "battle/behaviors/TowerLocationBehavior.h"
#include "battle/map/Map.h"
#include "battle/map/MapConstants.h"
#include "battle/map/RangeObject.h"
#include "battle/map/TowerObject.h"
#include "battle/runtime/FirstPlays.h"
#include "battle/runtime/LevelRules.h"
#include "battle/runtime/MapRuntime.h"
#include "battle/skills/BuffBase.h"
#include "battleui/BattleUI.h"
#include "battleui/Fingers.h"
#include "battleui/counters/ObjectDetailPanel.h"
#include "battleui/guides/BattleGuides.h"
#include "battleui/heroes/HeroControlPanel.h"
#include "battleui/heroes/SkillRangePanel.h"
#include "battleui/towers/SoldierTowerPanel.h"
#include "battleui/towers/TowerControlPanel.h"
#include "battleui/towers/TowerSelectPanel.h"
#include "battleui/towers/TowerSkillPanel.h"
#include "engine/nodes/Actions.h"
#include "services/math2d.h"
#include "tables/StableGameProperties.h"
#include "tables/TowerProperties.h"

using math2d::dist;

namespace {
// Towers are taller than wide, narrower above, and grow with each level.
bool isSeenAt(const MapRuntime::BuiltTower& built, Vec2 at) {
    constexpr double below = 20, height = 90, growth = 8;
    const double top = height + growth * static_cast<const TowerObject*>(built.tower)->row().level;
    const Vec2 fromFoot = at - built.slot->position();
    const double half = fromFoot.y < 0.7 * top ? 32 : 20;
    return std::abs(fromFoot.x) <= half && fromFoot.y >= -below && fromFoot.y <= top;
}

// Whether the middle of an empty slot lies so close.
bool isInFreeSlot(const Map& map, Vec2 at, double within) {
    return std::ranges::any_of(map.getObjectsByClassId("towerlocation"), [&](const ObjectBase* slot) {
        const double off = dist(slot->centre(), at);
        return !slot->get<TowerLocationBehavior>()->tower && off < within && off <= slot->radius_;
    });
}
}  // namespace

// The nearest; but who stands in front hides part of the others, and who runs past is not meant. All are
// taller than wide, and reach further while they dance, if no tower is seen there.
std::optional<int> BattleUI::heroAt(Vec2 at, double secondsAgo) const {
    constexpr double margin = 5, dance = 20, flat = 0.75, running = 60;
    const auto& heroes = rt->map_.getHero();
    const bool isOnTower =
        std::ranges::any_of(rt->towers_, [&](const auto& built) { return isSeenAt(built, at); });
    std::optional<int> picked;
    double least = 0;
    for (int i = 0; i < static_cast<int>(heroes.size()); ++i) {
        const ObjectBase& hero = *heroes[i];
        const auto& walk = *hero.get<MovableBehavior>();
        const Vec2 since = walk.isMoving() ? hero.position() - walk.getFuturePosition(-secondsAgo) : Vec2{};
        const Vec2 way = at - hero.seenCentre() + since;
        const double off = std::hypot(way.x, way.y * flat);
        const bool dances = hero.curState == ObjectState::DANCE && !isOnTower;
        const double reach = hero.radius_ + (dances ? dance : margin);
        if (hero.get<HeroBehavior>()->isDead_ || off > reach) continue;
        const double rank = off + hero.y_ + hero.aside_.y + (walk.isMoving() ? running : 0);
        if (!picked || rank < least) picked = i, least = rank;
    }
    return picked;
}

// Heroes run: one means him who was there when the finger went down. But a hat or a cannon may reach into a
// slot or an altar, and whoever taps in the middle of that means it.
void BattleUI::touchHero(Vec2 at) {
    passedHero_ = heroAt(at, reaction);
    touchedHero_ = heroAt(at);
    if (!touchedHero_) return;
    const double toHero = dist(rt->map_.getHero()[*touchedHero_]->seenCentre(), at);
    const auto isMeant = [&](const ObjectBase* place) {
        const double off = dist(place->centre(), at);
        return off < toHero && off <= place->radius_;
    };
    if (std::ranges::any_of(rt->soldierTowers_, isMeant) || isInFreeSlot(rt->map_, at, toHero))
        touchedHero_.reset();
}

bool BattleUI::pickHero(std::optional<int> hero) {
    if (!hero || rt->map_.getHero()[*hero]->get<HeroBehavior>()->isDead_) return false;
    moveHeroIndex_ = hero;
    addSelectionRing(*moveHeroIndex_);
    heroControlPanel->cancelSeletAll();
    heroControlPanel->setSelected(true, *moveHeroIndex_);
    objectDetailPanel->show(*rt->map_.getHero()[*hero]);
    return true;
}

// The tower that one sees there, the front one of several; or else the nearest tower or empty slot. A roof
// may reach over a slot, and whoever taps in the middle of that means it.
bool BattleUI::pickTower(Vec2 at) {
    constexpr double middle = 25;
    const MapRuntime::BuiltTower *tower = nullptr, *seen = nullptr;
    for (const auto& built : rt->towers_) {
        const double distance = dist(built.centre, at);
        if (distance <= built.tapRadius && (!tower || distance < dist(tower->centre, at))) tower = &built;
        if (isSeenAt(built, at) && (!seen || built.slot->y_ < seen->slot->y_)) seen = &built;
    }
    if (isInFreeSlot(rt->map_, at, middle)) seen = nullptr;
    if (seen) tower = seen;
    ObjectBase* slot = nullptr;
    double best = 1e9;
    if (tower) {
        if (breakSpell(static_cast<TowerObject&>(*tower->tower))) return true;
        objectDetailPanel->show(*tower->tower);
        slot = tower->slot, best = seen ? 0 : dist(tower->centre, at);
    }
    for (ObjectBase* other : rt->map_.getObjectsByClassId("towerlocation")) {
        const double distance = dist(other->position(), at);
        if (distance > other->radius_ || distance >= best) continue;
        auto& place = *other->get<TowerLocationBehavior>();
        if (rt->rules().chooseSlot(place))
            slot = other, best = distance;
        else if (place.isLock)
            place.rattle();
    }
    if (slot) selectStandRange(*slot->get<TowerLocationBehavior>());
    return slot;
}

// Some spells hold a tower until it has been tapped often enough. Fingers that hammer on it do not stop at
// once.
bool BattleUI::breakSpell(TowerObject& tower) {
    constexpr double stopping = 0.9;
    if (tower.freedAt && rt->time_ - *tower.freedAt < stopping) {
        tower.freedAt = rt->time_;
        return true;
    }
    const std::pair<const char*, int> spells[] = {
        {"220907", StableGameProperties().BING_LONG_TOWER_CLICK_COUNT},
        {"220912", StableGameProperties().WEATHER_TOWER_CLICK_COUNT}};
    if (!tower.buffs_) return false;
    for (const auto& [slot, buff] : tower.buffs_->timeBuff_)
        for (const auto& [spell, needed] : spells) {
            if (buff->row.mainID != spell) continue;
            if (++buff->taps >= needed) {
                tower.freedAt = rt->time_;
                BuffBase::clearOneTimeBuff(tower, slot);
            } else if (buff->view) {
                buff->view->run(wobble(8));
            }
            return true;
        }
    return false;
}

void BattleUI::selectStandRange(TowerLocationBehavior& slot) {
    constexpr int firstFinalForm = 4;
    const std::string taught = guides_->slotOpened(slot.object);
    if (!slot.tower)
        towerSelectPanel->show(slot, taught);
    else if (static_cast<const TowerObject*>(slot.tower)->row().level < firstFinalForm)
        towerControlPanel->show(slot, !taught.empty());
    else
        towerSkillPanel->show(slot);
}

// Altars are taught on level 3; before, those of the first levels stay closed.
bool BattleUI::pickSoldierTower(Vec2 at) {
    constexpr double margin = 20;
    if (FirstPlays::isBeginnersBattle()) return false;
    const auto found = std::ranges::find_if(rt->soldierTowers_, [&](const ObjectBase* altar) {
        return dist(altar->centre(), at) <= altar->radius_ + margin;
    });
    if (found == rt->soldierTowers_.end()) return false;
    soldierTowerPanel->show(static_cast<TowerObject&>(**found), guides_->altarOpened());
    return true;
}

// Errands for the heroes, and mechanisms.
RangeObject* BattleUI::rangeAt(Vec2 at, double beside) const {
    const auto& ranges = rt->canTouchRanges;
    const auto found = std::find_if(ranges.rbegin(), ranges.rend(), [&](const RangeObject* range) {
        return range->_canTouch && dist(range->position(), at) <= range->radius_ + beside;
    });
    return found == ranges.rend() ? nullptr : *found;
}

// Carts roll in: fingers also go to where one was seen a moment ago.
bool BattleUI::pickRange(Vec2 at) {
    constexpr double rolled = 20;
    RangeObject* range = rangeAt(at, rolled);
    if (!range) return false;
    if (range->getRangeType() == TASK_RANGE)
        rt->heroDoTask(*range);
    else
        skillRangePanel->show(*range);
    return true;
}

// Jungle items know themselves whether a tap is for them. They think of their foot; one taps their fruit,
// too, and not exactly. Some count their taps, so each is asked once.
bool BattleUI::pickItem(Vec2 at) {
    constexpr double thumb = 15;
    return std::ranges::any_of(ObjectSet(rt->map_.dayeItems_), [&](ObjectBase* object) {
        const Vec2 place = object->position();
        const Vec2 beside = (dist(place, at) < dist(place, at - fruit) ? at : at - fruit) - place;
        const Vec2 foot = place + beside * (1 - thumb / std::max(thumb, beside.length()));
        return static_cast<RangeObject*>(object)->onClick(foot);
    });
}

// Whose body the finger covers most: one taps what one sees, and small ones stand before large ones.
bool BattleUI::pickMonster(Vec2 at) {
    constexpr double margin = 10;
    const ObjectBase* picked = nullptr;
    double least = 1;  // of the way from its middle to its edge
    for (const ObjectSet* units : {&rt->map_.simpleMonsters, &rt->map_.bossMonsters})
        for (const ObjectBase* unit : *units) {
            const double off = dist(unit->seenCentre(), at) / (unit->radius_ + margin);
            if (!unit->isDestroyed() && off <= least) picked = unit, least = off;
        }
    if (picked) objectDetailPanel->show(*picked);
    return picked;
}
