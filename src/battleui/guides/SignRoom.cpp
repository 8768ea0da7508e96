/*
 * Judges whether a place on the map can be tapped and has room for a sign. Places come in map
 * coordinates, and seenAt turns them into screen coordinates with the camera as it stands, so an
 * answer holds only until the camera moves. canShow joins the tap and the sign tests, and
 * canBeBrought repeats them with the camera moved.
 */
#include "battleui/guides/SignRoom.h"

#include <algorithm>

#include "battle/map/Map.h"
#include "battle/map/MapCamera.h"
#include "battle/map/ObjectBase.h"
#include "battle/runtime/MapRuntime.h"
#include "battleui/BattlePanel.h"
#include "battleui/BattleUI.h"
#include "engine/nodes/Stage.h"
#include "services/math2d.h"

Vec2 SignRoom::seenAt(Vec2 place) const {
    return battleUI_.rt->map_.getCamera().convertToWorldPosition(place.x, place.y);
}

bool SignRoom::canBeTapped(Vec2 place) const {
    constexpr double nearby = 30;
    const auto isInTheWay = [place](const ObjectBase* hero) {
        return math2d::dist(hero->centre(), place) < hero->radius_ + nearby;
    };
    constexpr double margin = 30;
    const Vec2 seen = seenAt(place);
    const Size screen = stage().size();
    const Rect inside{margin, margin, screen.width - 2 * margin, screen.height - 2 * margin};
    return inside.contains(seen) && !battleUI_.isCovered(seen) &&
           std::ranges::none_of(battleUI_.rt->map_.getHero(), isInTheWay);
}

bool SignRoom::isClear(Vec2 place) const {
    const Vec2 seen = seenAt(place);
    const Size screen = stage().size();
    const double unit = battleScale();
    // At a unit of 1 this leaves 130 free on the left, 80 on the right, 50 below and 160 above.
    const Rect room{130 * unit, 50 * unit, screen.width - 210 * unit, screen.height - 210 * unit};
    return room.contains(seen) && !battleUI_.isCovered(seen);
}

Vec2 SignRoom::wayIntoView(Vec2 slot) const {
    constexpr double left = 180, right = 230, top = 200, bottom = 130;
    const Vec2 seen = seenAt(slot);
    const Size screen = stage().size();
    const double unit = battleScale();
    // Nothing to move if the slot is inside already. On a screen 1000 wide with a unit of 1, a
    // slot at x = 900 is held to 770, so the way is -130. std::clamp needs a screen of at least
    // 410 by 330 units.
    return Vec2{std::clamp(seen.x, left * unit, screen.width - right * unit),
                std::clamp(seen.y, bottom * unit, screen.height - top * unit)} -
           seen;
}

// It is tried out: maps end somewhere.
bool SignRoom::canBeBrought(Vec2 slot) const {
    MapCamera& camera = battleUI_.rt->map_.getCamera();
    const Vec2 before = camera.offset();
    camera.lean(wayIntoView(slot));
    const bool isSeen = canShow(slot);
    // Goes back by what the camera really moved, which may be less than was asked at the edge of a
    // map.
    camera.lean(before - camera.offset());
    return isSeen;
}

// Its words may step aside.
bool SignRoom::fitsSign(Vec2 tip, bool hangs) const {
    constexpr Size words{190, 44};  // with some air, for a chosen portrait shines
    constexpr double arrow = 35, asides[] = {0, -62, 62};
    const Vec2 seen = seenAt(tip);
    const Size screen = stage().size();
    const double scale = battleUI_.rt->map_.getCamera().actualScale();
    // With a tip at x = 60 and a scale of 1, the centred words would begin at -35; moved aside by
    // 62 they begin at 27 and fit.
    return std::ranges::any_of(asides, [&](double aside) {
        const Rect box{seen.x + (aside - words.width / 2) * scale,
                       seen.y + (hangs ? -arrow - words.height : arrow) * scale, words.width * scale,
                       words.height * scale};
        return box.x >= 0 && box.y >= 0 && box.x + box.width <= screen.width &&
               box.y + box.height <= screen.height && !battleUI_.isHidden(box);
    });
}

bool SignRoom::fitsSignAt(Vec2 slot, double above) const {
    return fitsSign(slot + Vec2{0, above}) || fitsSign(slot - Vec2{0, belowSlot}, true);
}

bool SignRoom::canShow(Vec2 slot) const { return canBeTapped(slot) && fitsSignAt(slot, overSlot); }
