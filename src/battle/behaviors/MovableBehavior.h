#pragma once
// Walking: monsters along the level's paths, heroes along ways made for them, or straight to a target and
// back to their post. A unit walks while its state is MOVE, TRACK or MOVE_TO_PATROL, which other parts of the
// battle set.

#include <functional>
#include <optional>
#include <string>

#include "battle/behaviors/BehaviorBase.h"
#include "engine/data/Geometry.h"

class Path;
class RangeObject;

class MovableBehavior : public BehaviorBase {
 public:
    static constexpr BehaviorKind kind = BehaviorKind::Movable;
    using BehaviorBase::BehaviorBase;

    // The path that the unit walks or has walked; empty on a straight way.
    std::string bindingPathId_;
    // Puts the unit on that point of the path; points count from 1.
    void bindPath(Path& path, int pointIndex = 1);
    // It stops there for good. A path that was made for it alone leaves the map.
    void unbindPath();
    // The point of the path where the present segment starts.
    int getCurrentPointIndex() const { return pointIndex_; }
    // How far it still is to the end of its way.
    double distanceToEnd() const { return restOfPath_ - walked_; }

    // Puts it so many points of its path back, from where it goes the same way again.
    void goBack(int points);

    bool isMoving() const;
    // Along the roads, as the player orders. False when no way leads there: then nothing has changed.
    bool moveByRoad(Vec2 to);
    void moveTo(Vec2 to);
    // Straight to the side of the target on which the unit stands already.
    void track(const ObjectBase& target);
    // After a fight: looks where it goes.
    void checkFlip();
    // Where it will be after some seconds, if nothing stops it.
    Vec2 getFuturePosition(double seconds) const;
    // The first good place on that unit's way where this one can be so many seconds before it.
    std::optional<Vec2> meetingWith(const ObjectBase& other, double early,
                                    const std::function<bool(Vec2)>& isGood) const;

    // When it reaches its next point, it is put on the one after that and stays away for the door's time.
    void jumpAhead(const RangeObject& door);
    // A fight has come between: the same way may be ordered again.
    void forgetMove() { lastMoveTo_.reset(); }

    void bind() override;
    void validate() override;
    void tick(double dt) override;
    void vardump(Value& state) const override;

 private:
    bool setNextPosition();
    void headFor(Vec2 point);
    void reachPoint();
    void keepAside();
    void completeMove();
    void jump();
    bool isAway(double dt);
    // Whether it is in the area when it stands there.
    bool isIn(const RangeObject& area, Vec2 place) const;

    Path* path_ = nullptr;
    int pointIndex_ = 0;  // 0: on no path
    // The segment: from where it began, this way, so far, to `next_`. Nothing while there is nowhere to go.
    std::optional<Vec2> next_;
    Vec2 direction_;
    double length_ = 0, walked_ = 0;
    double restOfPath_ = 0;  // from the beginning of the segment

    std::optional<Vec2> lastMoveTo_;
    bool isStraight_ = false;
    bool needJump = false, isJumping_ = false;
    double jumpDelayTime = 0;
};
