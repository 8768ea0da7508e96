/*
 * Gives the goals of the lava levels: heroes fetch essences in level 10 and stand at the crossing
 * in level 11, and level 12 only changes how towers and gold are handled. The functions keep
 * nothing between two looks, so each look judges a hero by his buffs and state alone.
 */
#include <algorithm>

#include "battle/map/JungleItem.h"
#include "battle/map/Map.h"
#include "battle/map/Path.h"
#include "battle/runtime/MapRuntime.h"
#include "battle/runtime/levels/PassingItem.h"
#include "battle/skills/BuffBase.h"
#include "battles/BattlePlayer.h"
#include "battles/Goals.h"
#include "battles/Orders.h"
#include "services/math2d.h"

namespace {
bool carriesEssence(const ObjectBase& hero, const JungleItem& essence) {
    const auto burden = BuffProperties.get(essence.area.addBuff);
    return burden && BuffBase::hasTimeBuff(hero, burden->occupied);
}

// Whoever carries an essence takes it home. Of the others the nearest goes for the next one.
void fetchEssences(BattlePlayer& battle) {
    // The map must hold an essence and a home, shown or not, as front() is taken of both lists.
    const std::vector<JungleItem*> essences = itemsOf(battle.map(), DAYE_TYPE_SEVEN);
    const Vec2 home = itemsOf(battle.map(), DAYE_TYPE_SEVEN_TWO).front()->position();
    const auto shown =
        std::ranges::find_if(essences, [](JungleItem* essence) { return essence->isVisible(); });
    ObjectBase* nearest = nullptr;
    // Reads *shown, so it may be called only once an essence is known to be visible.
    const auto way = [&](const ObjectBase& hero) {
        return math2d::dist(hero.position(), (*shown)->position());
    };
    for (ObjectBase* hero : std::vector(battle.map().getHero())) {
        if (carriesEssence(*hero, *essences.front())) {
            // A carrier who is already walking is not ordered again at each look.
            if (hero->curState != ObjectState::MOVE) battle.orders().send(*hero, home);
        } else if (shown != essences.end() && (!nearest || way(*hero) < way(*nearest))) {
            nearest = hero;
        }
    }
    // Null when all heroes carry something or no essence is shown.
    if (nearest) battle.orders().send(*nearest, (*shown)->position());
}

// Where all roads meet: a guard there reaches everybody.
std::optional<Vec2> crossing(const Map& map) {
    const auto& first = static_cast<const Path&>(*map.getObject("path:1")).points_;
    const auto& second = static_cast<const Path&>(*map.getObject("path:2")).points_;
    // Distance from a point to the nearest point of the second path. If the first path's points
    // give 40, 5 and 60, the one with 5 is the crossing.
    const auto away = [&](Vec2 point) {
        const auto to = [&](Vec2 other) { return math2d::dist(point, other); };
        return to(*std::ranges::min_element(second, {}, to));
    };
    return *std::ranges::min_element(first, {}, away);
}
}  // namespace

Goal lavaGoal(int level) {
    if (level == 10) return {.act = fetchEssences};
    if (level == 11)
        return {.post = [](BattlePlayer& battle) { return crossing(battle.map()); },
                .fightsWithoutTowers = true};
    // Kills do not count while a key waits.
    return {.fightsWithoutTowers = true, .buildsFirst = true};
}
