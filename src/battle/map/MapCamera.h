#pragma once
// How the map lies on the screen: its scale, and where its lower left corner is. In play the map always
// covers the screen; a drag moves it between its edges.

#include "engine/data/Geometry.h"

class Map;

class MapCamera {
 public:
    explicit MapCamera(Map& map);

    void resetOffsetLimit();
    // Screen pixels by which the map may be pulled away from each edge.
    void setMargin(double top, double right, double bottom, double left);
    // Never below the scale at which the map covers the screen. Also moves to where the level begins.
    void setScale(double scale);
    // The scale that was asked for.
    double getScale() const { return scale_; }
    void setOffset(double x, double y);
    void moveOffset(double dx, double dy);
    // Moves the map for a while. Each frame of `comeBack` takes it a part of the way back to where it lay,
    // unless it has been moved otherwise.
    void lean(Vec2 way);
    void comeBack(double seconds);
    // While the map editor drags objects.
    void enableIgnoredMove(bool ignored) { enableIgnoredMove_ = ignored; }
    void moveToRightDown();

    Vec2 offset() const { return offset_; }
    double actualScale() const { return actualScale_; }
    Vec2 convertToMapPosition(double x, double y) const;
    Vec2 convertToWorldPosition(double x, double y) const;

 private:
    void place();
    void moveToStart();

    Map& map_;
    double scale_ = 1, actualScale_ = 1, minScale_;
    Vec2 offset_;
    Vec2 leant_;  // so far from where it lay
    struct {
        double minX = 0, maxX = 0, minY = 0, maxY = 0;
    } offsetLimit_;
    struct {
        double top = 0, right = 0, bottom = 0, left = 0;
    } margin_;
    bool enableIgnoredMove_ = false;
};
