#include "battle/map/MapCamera.h"

#include <algorithm>
#include <array>

#include "battle/map/Map.h"
#include "engine/nodes/Node.h"
#include "engine/nodes/Stage.h"
#include "services/GlobalData.h"
#include "services/Settings.h"

namespace {
// Where each level begins, as shares of the way from the left to the right and from the lower to the upper
// end of the map: the first monsters or the heroes are there.
struct Start {
    double right, up;
};
constexpr Start MapPos_Left{0, 0.5}, MapPos_Right{1, 0.5}, MapPos_Left_Down{0, 0}, MapPos_Left_Up{0, 1},
    MapPos_Right_Down{1, 0}, MapPos_Right_Up{1, 1};
constexpr std::array<Start, 15> starts = {
    MapPos_Right_Down, MapPos_Left_Down,  MapPos_Right_Down, MapPos_Right_Down, MapPos_Left,
    MapPos_Right,      MapPos_Right_Down, MapPos_Left_Down,  MapPos_Right_Down, MapPos_Left_Up,
    MapPos_Right_Down, MapPos_Right_Down, MapPos_Right_Up,   MapPos_Left_Down,  MapPos_Right_Up};
}  // namespace

MapCamera::MapCamera(Map& map) : map_(map) {
    const Size screen = stage().size(), size = map.getSize();
    minScale_ = std::max(screen.width / size.width, screen.height / size.height);
    if (minScale_ > 1) GLOBAL_FIGHT_UI_SCALE = minScale_;
}

void MapCamera::resetOffsetLimit() {
    const Size screen = stage().size(), size = map_.getSize() * actualScale_;
    offsetLimit_ = {screen.width - margin_.right - size.width, margin_.left,
                    screen.height - margin_.top - size.height, margin_.bottom};
}

void MapCamera::setMargin(double top, double right, double bottom, double left) {
    margin_ = {top, right, bottom, left};
    resetOffsetLimit();
}

void MapCamera::setScale(double scale) {
    scale_ = scale;
    actualScale_ = std::max(scale, minScale_);
    resetOffsetLimit();
    setOffset(offset_.x, offset_.y);
    moveToStart();
}

void MapCamera::moveToStart() {
    const int level = GlobalData::getGameLv();
    if (level < 1 || level > static_cast<int>(starts.size())) return;
    const auto [right, up] = starts[level - 1];
    setOffset(offsetLimit_.maxX + right * (offsetLimit_.minX - offsetLimit_.maxX),
              offsetLimit_.maxY + up * (offsetLimit_.minY - offsetLimit_.maxY));
}

// With margins wider than what is left of the map, its lower left corner counts.
void MapCamera::setOffset(double x, double y) {
    offset_ = {std::min(std::max(x, offsetLimit_.minX), offsetLimit_.maxX),
               std::min(std::max(y, offsetLimit_.minY), offsetLimit_.maxY)};
    leant_ = {};
    place();
}

void MapCamera::place() {
    for (Node* layer :
         {map_.getBackgroundLayer(), map_.getBatchLayer(), map_.getMarksLayer(), map_.getDebugLayer()}) {
        if (!layer) continue;
        layer->setPosition(offset_);
        layer->setScale(actualScale_);
    }
}

void MapCamera::moveOffset(double dx, double dy) {
    if (!enableIgnoredMove_) setOffset(offset_.x + dx, offset_.y + dy);
}

void MapCamera::lean(Vec2 way) {
    const Vec2 before = offset_, leant = leant_;
    moveOffset(way.x, way.y);
    leant_ = leant + offset_ - before;
}

void MapCamera::comeBack(double seconds) {
    constexpr double haste = 10, there = 0.5;
    if (leant_ == Vec2()) return;
    if (leant_.length() < there)
        setOffset(offset_.x - leant_.x, offset_.y - leant_.y);
    else
        lean(leant_ * -std::min(1.0, seconds * haste));
}

void MapCamera::moveToRightDown() { setOffset(offsetLimit_.minX, offsetLimit_.maxY); }

Vec2 MapCamera::convertToMapPosition(double x, double y) const {
    return (Vec2{x, y} - offset_) * (1 / actualScale_);
}
Vec2 MapCamera::convertToWorldPosition(double x, double y) const {
    return Vec2{x, y} * actualScale_ + offset_;
}
