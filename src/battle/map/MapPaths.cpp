// Roads, and ways along them.

#include <algorithm>
#include <cmath>

#include "battle/map/Map.h"
#include "battle/map/MapConstants.h"
#include "battle/map/NewAStar.h"
#include "battle/map/Path.h"
#include "battle/map/Road.h"
#include "services/math2d.h"

// Where none is marked, the first road with tiles is the one that is open. A new one has a point off the map.
void Map::openFirstRoad() {
    Road* first = nullptr;
    for (ObjectBase* object : getObjectsByClassId("road")) {
        auto* road = static_cast<Road*>(object);
        if (road->getIsDefault()) return;
        if (!first && road->getPointsCount() > 0 && road->getPoint(1).x >= 0) first = road;
    }
    if (first) first->setIsDefault(true);
}

void Map::initGrid() {
    newGrid_ = std::make_unique<NewAStar>(size_);
    openFirstRoad();
    for (const ObjectBase* object : getObjectsByClassId("road"))
        if (const auto& road = static_cast<const Road&>(*object); road.getIsDefault()) addAstarLoad(road);
}

void Map::addAstarLoad(const Road& road) { newGrid_->setWalkableGrid(road.getPoints()); }

double Map::reachedFrom(Vec2 place, const std::vector<std::string>& paths, double farthest) const {
    constexpr double step = 10, range = 160;
    double reached = 0;
    for (const std::string& id : paths) {
        const auto& points = static_cast<const Path&>(*getObject(id)).points_;
        double gone = 0;
        for (std::size_t i = 1; i < points.size() && gone < farthest; ++i) {
            const Vec2 way = points[i] - points[i - 1];
            gone += way.length();
            for (double at = 0; at < way.length(); at += step)
                if (math2d::pointInEllipse(place, points[i - 1] + way * (at / way.length()), range))
                    reached += step;
        }
    }
    return reached;
}

bool Map::isWalkable(double x, double y) const {
    constexpr double reach = MAP_TILE_SIZE / 2.0;
    for (const ObjectBase* object : getObjectsByClassId("road")) {
        const auto& road = static_cast<const Road&>(*object);
        if (!road.isWalkable()) continue;
        for (const Vec2 point : road.getPoints())
            if (std::abs(x - point.x) <= reach && std::abs(y - point.y) <= reach) return true;
    }
    return false;
}

Path* Map::newAstarPath(double x1, double y1, double x2, double y2) {
    const Vec2 start{x1, y1}, end{x2, y2};
    std::vector<Vec2> way = newGrid_->selectRoad(start, end);
    if (way.empty()) return nullptr;
    auto& path = static_cast<Path&>(*newObject("apath", Value::Record()));
    // Who stands on the way begins where he stands; who stands beside it goes there first.
    const auto isOn = [](Vec2 point, Vec2 tile) { return (point - tile).length() < MAP_TILE_SIZE; };
    path.appendPoint(x1, y1);
    for (std::size_t i = 0; i < way.size(); ++i) {
        const bool isEnd = (i == 0 && isOn(start, way[i])) || (i + 1 == way.size() && isOn(end, way[i]));
        if (!isEnd) path.appendPoint(way[i].x, way[i].y);
    }
    path.appendPoint(x2, y2);
    return &path;
}

bool Map::checkUnbindPath(std::string_view pathId) {
    auto* path = static_cast<Path*>(getObject(pathId));
    if (!path || path->isDefault()) return false;
    removeObject(*path);
    const auto owner = std::ranges::find(owned_, path, [](const auto& owned) { return owned.get(); });
    former_.push_back(std::move(*owner));
    owned_.erase(owner);
    return true;
}
