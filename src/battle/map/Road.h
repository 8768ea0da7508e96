#pragma once
// Where heroes can walk and soldiers can be placed: the middles of square tiles, which together cover a drawn
// road. One road is open from the start, others may open with a wave.

#include <optional>

#include "battle/map/ObjectBase.h"

class Road : public ObjectBase {
 public:
    Road(std::string id, Value state, Map& map);

    bool getIsDefault() const { return isDefault_; }
    void setIsDefault(bool isDefault) { isDefault_ = _isWalkable = isDefault; }
    // Not saved: the default road begins a battle open.
    bool isWalkable() const { return _isWalkable; }
    void setWalkable(bool walkable) { _isWalkable = walkable; }

    const std::vector<Vec2>& getPoints() const { return points_; }
    Vec2 getPoint(int index) const { return points_.at(index - 1); }
    int getPointsCount() const { return static_cast<int>(points_.size()); }
    void appendPoint(double x, double y);
    void removePoint(int index);
    // The point that lies exactly there.
    std::optional<int> checkPointAtPoint(double x, double y) const;

    // In the editor.
    const Colour color;

    Value vardump() const override;
    std::string dump(const std::string& label) const override;

 private:
    std::vector<Vec2> points_;
    bool isDefault_, _isWalkable;
};
