/*
 * Finds a place on the road for a hero. errandFor first looks for a monster near its end that he
 * can meet beside a tower, and otherwise for a post that clearly more towers cover. Both ways
 * count towers with towersAt and ask the SignRoom whether a sign can be shown at the place.
 */
#include "battleui/guides/HeroErrands.h"

#include <algorithm>

#include "battle/behaviors/MovableBehavior.h"
#include "battle/map/Map.h"
#include "battle/map/MapConstants.h"
#include "battle/map/Path.h"
#include "battle/map/TowerObject.h"
#include "battle/runtime/MapRuntime.h"
#include "battleui/guides/SignRoom.h"
#include "services/math2d.h"

static constexpr double apart = 120;

std::optional<Vec2> HeroErrands::errandFor(const ObjectBase& hero) const {
    constexpr int worthTheWay = 2;
    const auto place = meeting(hero);
    // A hero whom one tower helps is sent only to a post with at least three.
    return place ? place : post(towersAt(hero.position()) + worthTheWay);
}

// With the first of those who are about to get through, where a tower helps.
std::optional<Vec2> HeroErrands::meeting(const ObjectBase& hero) const {
    constexpr double lastSteps = 900, early = 2;
    const auto isGood = [this](Vec2 place) {
        return towersAt(place) > 0 && room_.isClear(place) && room_.fitsSign(place);
    };
    std::optional<Vec2> best;
    double least = lastSteps;
    for (const ObjectSet* kind : {&rt_.map_.bossMonsters, &rt_.map_.simpleMonsters})
        for (const ObjectBase* monster : *kind) {
            const double left = monster->get<MovableBehavior>()->distanceToEnd();
            // least starts at 900 and shrinks only when a meeting is found, so a monster that
            // cannot be met does not shut out one farther from the end.
            if (monster->walkLayer() != MONSTER_WALK_LAYER_EARTH || left >= least) continue;
            const auto place = hero.get<MovableBehavior>()->meetingWith(*monster, early, isGood);
            if (place) best = place, least = left;
        }
    const bool isThere = best && math2d::dist(hero.position(), *best) < apart;
    // Less than 120 from the meeting he counts as there already; errandFor then goes on to look
    // for a post.
    return isThere ? std::nullopt : best;
}

// Heroes hold the road best where towers help them, and not all at the same place. Nobody is sent where he
// stands already.
std::optional<Vec2> HeroErrands::post(std::ptrdiff_t towersNeeded) const {
    const auto isTaken = [&](Vec2 place) {
        return std::ranges::any_of(rt_.map_.getHero(), [&](const ObjectBase* other) {
            return math2d::dist({other->patrolX_, other->patrolY_}, place) < apart;
        });
    };
    std::optional<Vec2> best;
    // One less than needed, so that the strict comparison below lets exactly that many pass: with
    // 0 needed, a place without towers will do. Of equal places the first found stays.
    auto most = towersNeeded - 1;
    for (const std::string& id : rt_.map_.getPathIds())
        for (const Vec2 place : static_cast<const Path&>(*rt_.map_.getObject(id)).points_) {
            const auto towers = towersAt(place);
            if (towers > most && rt_.map_.isWalkable(place.x, place.y) && !isTaken(place) &&
                room_.isClear(place) && room_.fitsSign(place))
                best = place, most = towers;
        }
    return best;
}

std::ptrdiff_t HeroErrands::towersAt(Vec2 place) const {
    return std::ranges::count_if(rt_.towers_, [place](const auto& built) {
        return math2d::pointInEllipse(built.centre, place, built.tower->attributes.fireRange);
    });
}
