// Featherfall Peaks: who lets the Snowkin go home, who changes the weather, who steps into the circles.

#include <algorithm>

#include "battle/map/JungleItem.h"
#include "battle/map/Map.h"
#include "battle/map/MapConstants.h"
#include "battle/map/Path.h"
#include "battle/runtime/BattleDataManager.h"
#include "battle/runtime/MapRuntime.h"
#include "battle/runtime/Weather.h"
#include "battle/runtime/levels/PassingItem.h"
#include "battle/skills/BuffBase.h"
#include "battles/BattlePlayer.h"
#include "battles/Goals.h"
#include "battles/Orders.h"
#include "services/math2d.h"
#include "tables/StableGameProperties.h"

namespace {
// The Snowkin run home along the north shore: no tower, however high it grows, may reach them.
bool isSafe(const Map& map, const ObjectBase& slot) {
    constexpr double widest = 215;
    const auto& north = static_cast<const Path&>(*map.getObject("path:2")).points_;
    const auto& south = static_cast<const Path&>(*map.getObject("path:1")).points_;
    return std::ranges::none_of(north, [&](Vec2 point) {
        const bool isShared =
            std::ranges::any_of(south, [&](Vec2 other) { return math2d::dist(point, other) < 30; });
        return !isShared && math2d::pointInEllipse(slot.position() + Vec2{0, 20}, point, widest);
    });
}

void buildInTheSouth(BattlePlayer& battle) {
    std::size_t number = 0;
    for (const ObjectBase* slot : ObjectSet(battle.map().getObjectsByClassId("towerlocation"))) {
        if (!isSafe(battle.map(), *slot)) continue;
        constexpr const char* lines[] = {"160101", "160201", "160301"};
        battle.build(slot->id_, lines[number++ % 3]);
        while (battle.upgrade(slot->id_)) {
        }
    }
}

// Whatever weather suits the fewest of the sprites on the road. Then the button has to rest.
void pressTheButton(BattlePlayer& battle, double& nextPress) {
    constexpr const char* sprites[] = {"100207", "100209", "100208", "100210", "100211"};  // by weather
    const ObjectSet& monsters = battle.map().simpleMonsters;
    const auto count = [&](const char* id) { return std::ranges::count(monsters, id, &ObjectBase::mainID_); };
    const double now = battle.runtime().time_;
    if (now < nextPress || count("100416") == 0 || count(sprites[BattleDataManager::getWeather()]) == 0)
        return;
    const auto* least = std::ranges::min_element(sprites, {}, count);
    if (battle.orders().changeWeather(static_cast<int>(least - sprites)))
        nextPress = now + StableGameProperties().MACHINE_COOLDOWN_TIME / MILLISECOND;
}

// Each hero runs to the nearest circle that no other has chosen.
void stepIntoCircles(BattlePlayer& battle) {
    std::vector<JungleItem*> circles = itemsOf(battle.map(), DAYE_TYPE_SIX);
    std::erase_if(circles, [](const JungleItem* circle) { return !circle->isVisible(); });
    for (ObjectBase* hero : std::vector(battle.map().getHero())) {
        if (circles.empty()) return;
        const auto blessing = BuffProperties.get(circles.front()->area.addBuff);
        if (BuffBase::hasTimeBuff(*hero, blessing->occupied)) continue;
        const auto nearest = std::ranges::min_element(circles, {}, [&](const JungleItem* circle) {
            return math2d::dist(hero->position(), circle->position());
        });
        battle.orders().send(*hero, (*nearest)->position());
        circles.erase(nearest);
    }
}
}  // namespace

Goal snowGoal(int level) {
    // "none" is no tower: only `act` builds.
    if (level == 7) return {.towers = {"none"}, .act = buildInTheSouth, .needsHeroes = true};
    if (level == 8)
        return {
            .act = [nextPress = 0.0](BattlePlayer& battle) mutable { pressTheButton(battle, nextPress); }};
    return {.act = stepIntoCircles};
}
