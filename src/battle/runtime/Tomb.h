#pragma once
// A fallen hero's stone: it stands where the hero fell, counts the seconds of battle time, and brings the
// hero back as experienced as before. Each death of a battle takes longer than the last, up to a limit.

#include <memory>
#include <optional>
#include <string>

#include "engine/data/Geometry.h"

class MapRuntime;
class Node;
class ObjectBase;

class Tomb {
 public:
    // `isSkillRevive`: a skill has called the hero back at once. `reviveSkillCD`: s until that skill may do
    // so again, or 0.
    Tomb(ObjectBase& hero, MapRuntime& runtime, bool isSkillRevive, double reviveSkillCD);
    ~Tomb();
    Tomb(const Tomb&) = delete;
    Tomb& operator=(const Tomb&) = delete;

    void tick(double dt);
    // The hero is back.
    bool isOver() const { return isOver_; }

    const std::string mainID;  // whose it is
    // s that are left, and all of them. Who wants the hero back at once sets the first to 0.
    double reviveTime, allReviveTime;

    // While the heroes are on an errand their fallen wait with them, off the map.
    void leave();
    void comeBack();

 private:
    void revive();
    void changePosition(Vec2 to);

    MapRuntime& mapRuntime_;
    ObjectBase* object_;  // the dead, until the first tick
    Vec2 place_, post_;
    std::optional<Vec2> leftFrom_;
    const int level_, heroDeadCount_;
    const double exp_, reviveSkillCD_;
    std::shared_ptr<Node> sprite_;
    bool isOver_ = false;
};
