#include "battleui/ClearView.h"

#include <algorithm>
#include <cmath>

#include "battle/behaviors/MovableBehavior.h"
#include "battle/map/Map.h"
#include "battle/map/MapCamera.h"
#include "battle/map/MapConstants.h"
#include "battle/map/ObjectBase.h"
#include "battle/map/Path.h"
#include "battle/map/RangeObject.h"
#include "battle/runtime/BattleDataManager.h"
#include "battleui/BattlePanel.h"
#include "battleui/Fingers.h"
#include "engine/nodes/Node.h"
#include "engine/nodes/Stage.h"
#include "tables/WaveModule.h"

namespace {
double glow() { return 8 * battleScale(); }

// What turns is round, and covers no more than while it stands upright.
Rect uprightPlace(const Node& node) {
    const Transform shown = node.toStage();
    const Vec2 middle = shown.apply(node.size().middle());
    const double width = node.size().width * std::hypot(shown.a, shown.b),
                 height = node.size().height * std::hypot(shown.c, shown.d);
    return {middle.x - width / 2, middle.y - height / 2, width, height};
}

// Without `edge`, a glow around most of them.
void addPictures(const Node& node, double edge, std::vector<Rect>& places) {
    if (!node.isVisible()) return;
    const Rect place = uprightPlace(node);
    if (std::min(place.width, place.height) > 2 * edge)
        places.push_back({place.x + edge, place.y + edge, place.width - 2 * edge, place.height - 2 * edge});
    for (const auto& child : node.children()) addPictures(*child, edge, places);
}

bool isAnyOver(const std::vector<Rect>& covers, const Rect& place) {
    return std::ranges::any_of(covers, [&](const Rect& cover) { return !cover.cutTo(place).isEmpty(); });
}

// What one sees of it from above, on the map.
Rect bodyOf(const ObjectBase& object) {
    constexpr double slant = 0.62;
    const Vec2 centre = object.centre();
    const double radius = object.radius_;
    return {centre.x - radius, centre.y - slant * radius, 2 * radius, (1 + slant) * radius};
}

Rect onScreen(const Rect& place, Vec2 offset, double scale) {
    return {place.x * scale + offset.x, place.y * scale + offset.y, place.width * scale,
            place.height * scale};
}

// What is to be seen when a battle opens, and what lies over it: also those who come first.
class FirstView {
 public:
    FirstView(const Map& map, const std::vector<Node*>& controls, const Node& column)
        : scale_(map.getCamera().actualScale()) {
        for (const Node* control : controls) addPictures(*control, glow(), covers_);
        addPictures(column, glow(), columnCovers_);
        for (const char* kind : {"towerlocation", "towerobject"})
            for (const ObjectBase* object : map.getObjectsByClassId(kind)) places_.push_back(bodyOf(*object));
        constexpr double bar = 20;  // of hit points, over the head
        for (const ObjectBase* hero : map.getHero()) {
            heroes_.push_back(bodyOf(*hero));
            heroes_.back().height += bar;
        }
        if (const Wave* first = BattleDataManager::getRoundMonsterData(1))
            for (const WaveGroup& group : first->groups)
                if (const ObjectBase* path = map.getObject("path:" + std::to_string(group.pathId)))
                    addFirstSteps(static_cast<const Path&>(*path).points_, map.getSize());
    }

    // What cannot be seen while the map lies there, in pixels that it may be moved to see it.
    double missing(Vec2 offset) const {
        const Size screen = stage().size();
        double sum = 0;
        for (const Rect& place : places_) {
            const Rect seen = onScreen(place, offset, scale_);
            const double x = seen.centre().x, finger = fingertip * battleScale();
            sum += missing(seen, x < finger || x > screen.width - finger ? someWay : 0);
        }
        for (const Rect& hero : heroes_) {
            const Rect seen = onScreen(hero, offset, scale_);
            const bool isWhole = seen.x >= 0 && seen.y >= 0 && seen.x + seen.width <= screen.width &&
                                 seen.y + seen.height <= screen.height;
            sum += missing(seen, isWhole ? 0 : anyWay);
        }
        return sum + farWay * hiddenSteps(offset);
    }

    // The share of the first monsters' first steps.
    double hiddenSteps(Vec2 offset) const {
        double hidden = 0;
        for (const Rect& step : firstSteps_) hidden += hiddenShare(onScreen(step, offset, scale_));
        return firstSteps_.empty() ? 0 : hidden / static_cast<double>(firstSteps_.size());
    }

 private:
    static constexpr double anyWay = 1e4, farWay = 600, someWay = 100;

    void addFirstSteps(const std::vector<Vec2>& points, Size map) {
        constexpr int count = 7;
        constexpr Size body{40, 70};
        int steps = 0;
        for (const Vec2 point : points)
            if (Rect{0, 0, map.width, map.height}.contains(point) && steps++ < count)
                firstSteps_.push_back({point.x - body.width / 2, point.y, body.width, body.height});
    }

    double hiddenShare(const Rect& body) const {
        const Size screen = stage().size();
        const auto share = [&body](const Rect& part) {
            const Rect common = body.cutTo(part);
            return common.width * common.height / (body.width * body.height);
        };
        double hidden = 1 - share({0, 0, screen.width, screen.height});
        for (const Rect& cover : covers_) hidden += share(cover);
        return std::min(1.0, hidden);
    }

    double missing(const Rect& seen, double cutOff) const {
        if (isAnyOver(covers_, seen)) return anyWay;
        return std::max(cutOff, isAnyOver(columnCovers_, seen) ? someWay : 0);
    }

    const double scale_;
    std::vector<Rect> covers_, columnCovers_, places_, heroes_, firstSteps_;
};
}  // namespace

void ClearView::open(Map& map, const std::vector<Node*>& controls, const Node& column) {
    MapCamera& camera = map.getCamera();
    const Size screen = stage().size(), whole = map.getSize() * camera.actualScale();
    const Vec2 corner = camera.offset(), farthest{screen.width - whole.width, screen.height - whole.height};
    const FirstView view{map, controls, column};
    const auto cost = [&](Vec2 offset) { return (offset - corner).length() + view.missing(offset); };
    constexpr int across = 20, up = 8;
    Vec2 best = corner;
    double least = cost(corner);
    for (int x = 0; x <= across; ++x)
        for (int y = 0; y <= up; ++y) {
            const Vec2 offset{farthest.x * x / across, farthest.y * y / up};
            if (const double now = cost(offset); now < least) least = now, best = offset;
        }
    camera.setOffset(best.x, best.y);
}

bool ClearView::liesOverPlaces(const Node& control, const Map& map) {
    std::vector<Rect> covers;
    addPictures(control, glow(), covers);
    const MapCamera& camera = map.getCamera();
    const auto isUnder = [&](const ObjectBase* object) {
        return isAnyOver(covers, onScreen(bodyOf(*object), camera.offset(), camera.actualScale()));
    };
    return std::ranges::any_of(map.dayeItems_, isUnder) ||
           std::ranges::any_of(map.getObjectsByClassId("towerlocation"), isUnder) ||
           std::ranges::any_of(map.getObjectsByClassId("towerobject"), isUnder) ||
           std::ranges::any_of(map.getRanges(END_RANGE), isUnder);
}

bool ClearView::hides(const std::vector<Node*>& controls, const Rect& place) {
    std::vector<Rect> covers;
    for (const Node* control : controls) addPictures(*control, glow(), covers);
    return isAnyOver(covers, place);
}

void ClearView::showWhoMatters(const std::vector<Node*>& controls, const Map& map, double seconds) {
    constexpr double solid = 255, speed = 700;        // opacity a second
    constexpr double whoMatters = 110, others = 170;  // what is above others must still be read
    constexpr double lastSteps = 450;                 // on high screens the map ends far outside
    const MapCamera& camera = map.getCamera();
    std::vector<std::pair<Rect, double>> bodies;
    const auto add = [&](const ObjectBase& unit, double opacity) {
        bodies.emplace_back(onScreen(bodyOf(unit), camera.offset(), camera.actualScale()), opacity);
    };
    for (const ObjectBase* monster : map.simpleMonsters)
        if (const auto* way = monster->get<MovableBehavior>())
            add(*monster, way->distanceToEnd() < lastSteps ? whoMatters : others);
    for (const ObjectBase* boss : map.bossMonsters) add(*boss, whoMatters);
    for (const ObjectBase* hero : map.getHero()) add(*hero, others);
    for (const ObjectBase* soldier : map.soldiers) add(*soldier, others);
    std::vector<Rect> places;
    for (Node* control : controls) {
        places.clear();
        if (!bodies.empty()) addPictures(*control, 0, places);
        double wanted = solid;
        for (const auto& [body, opacity] : bodies)
            if (isAnyOver(places, body)) wanted = std::min(wanted, opacity);
        const double way = wanted - control->opacity();
        control->setOpacity(control->opacity() + std::clamp(way, -speed * seconds, speed * seconds));
    }
}
