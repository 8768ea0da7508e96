#pragma once
// A line that units walk, from its first point to its last: drawn in the level for the monsters, or made for
// one hero on his way.

#include <optional>

#include "battle/map/ObjectBase.h"

class Path : public ObjectBase {
 public:
    Path(std::string id, Value state, Map& map);

    std::vector<Vec2> points_;
    // Paths of class "apath" serve one use and are never saved.
    const bool default_;
    bool isDefault() const { return default_; }

    // Points count from 1.
    Vec2 getPoint(int index) const { return points_.at(index - 1); }
    int getPointsCount() const { return static_cast<int>(points_.size()); }
    // With fewer than two points nobody can walk it.
    bool leadsSomewhere() const { return getPointsCount() > 1; }
    void appendPoint(double x, double y);
    void insertPointAfterIndex(int index, double x, double y);
    void movePoint(int index, double x, double y);
    void removePoint(int index);
    void removeAllPoint() { points_.clear(); }
    // The nearest point, or segment (from that point to the next), within reach.
    std::optional<int> checkPointAtPoint(double x, double y, double checkDist) const;
    std::optional<int> checkPointAtSegment(double x, double y, double checkDist) const;

    // How far to the right of the line one is seen who walks it, so much of the way from that point to the
    // next.
    double asideAt(int index, double share) const;

    void preparePlay() override;

    Value vardump() const override;
    std::string dump(const std::string& label) const override;

 private:
    void check(const char* operation, int index, int lowest) const;
    double middleOfRoad(Vec2 point, Vec2 way) const;

    std::vector<double> asides_;  // at each point, from when a battle is prepared
};
