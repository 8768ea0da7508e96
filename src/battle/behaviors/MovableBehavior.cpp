#include "battle/behaviors/MovableBehavior.h"

#include <algorithm>

#include "battle/behaviors/HeroBehavior.h"
#include "battle/behaviors/MonsterBehavior.h"
#include "battle/map/Map.h"
#include "battle/map/MapConstants.h"
#include "battle/map/ObjectBase.h"
#include "battle/map/Path.h"
#include "battle/map/RangeObject.h"
#include "battle/runtime/MapRuntime.h"
#include "battle/runtime/NormalMapEventHandler.h"
#include "engine/data/Log.h"
#include "services/math2d.h"

namespace {
double lengthFrom(const Path& path, int index) {
    double length = 0;
    for (; index < path.getPointsCount(); ++index)
        length += math2d::dist(path.getPoint(index), path.getPoint(index + 1));
    return length;
}
}  // namespace

void MovableBehavior::bind() {
    bindingPathId_ = object.state_["bindingPathId"].text();
    pointIndex_ = object.state_["bindingPointIndex"].integer();
}

// A unit that a level places on a path stands on its point.
void MovableBehavior::validate() {
    if (bindingPathId_.empty() || path_) return;
    auto* path = dynamic_cast<Path*>(object.map_.getObject(bindingPathId_));
    if (path && pointIndex_ >= 1 && pointIndex_ <= path->getPointsCount())
        return bindPath(*path, pointIndex_);
    logError(object.id_ + " has no " + bindingPathId_ + " to walk on");
    bindingPathId_.clear();
    pointIndex_ = 0;
}

void MovableBehavior::vardump(Value& state) const {
    if (bindingPathId_.empty() || pointIndex_ == 0) return;
    state.set("bindingPathId", bindingPathId_);
    state.set("bindingPointIndex", pointIndex_);
    state.set("bindingMovingForward", true);
}

void MovableBehavior::bindPath(Path& path, int pointIndex) {
    if (path_ && path_ != &path) unbindPath();
    path_ = &path;
    bindingPathId_ = path.id_;
    pointIndex_ = pointIndex;
    isStraight_ = false;
    const Vec2 start = path.getPoint(pointIndex);
    object.setPosition(start.x, start.y);
    restOfPath_ = lengthFrom(path, pointIndex);
    setNextPosition();
}

void MovableBehavior::unbindPath() {
    next_.reset();
    forgetMove();
    isStraight_ = false;
    if (!path_) return;
    object.map_.checkUnbindPath(path_->id_);
    path_ = nullptr;
    pointIndex_ = 0;
}

void MovableBehavior::goBack(int points) {
    needJump = false;
    if (!path_) return;
    const int former = std::max(1, pointIndex_ - points);
    // On the way back it goes into a tunnel where it came out, and comes out where it went in.
    for (int index = pointIndex_; index >= former; --index)
        for (const int end : {OUT_RANGE, ENTER_RANGE})
            for (const RangeObject* area : object.map_.getRanges(end)) {
                const Vec2 from = path_->getPoint(index), to = path_->getPoint(index + 1);
                if (isIn(*area, math2d::pointAtLineToPoint(area->position(), from, to)))
                    object.mapRuntime_->handler_->hide(object, end == OUT_RANGE);
            }
    object.mapRuntime_->relocate(object, path_->getPoint(former));
    bindPath(*path_, former);
}

void MovableBehavior::jumpAhead(const RangeObject& door) {
    jumpDelayTime = door.area.delayTime / MILLISECOND;
    needJump = true;
    // Whoever begins on the doorstep goes through at once.
    if (path_ && isIn(door, path_->getPoint(pointIndex_)) && !isIn(door, *next_)) setNextPosition();
}

bool MovableBehavior::isIn(const RangeObject& area, Vec2 place) const {
    const Vec2 body = place + object.centre() - object.position();
    return math2d::pointInEllipse(area.centre(), body, area.radius_, object.radius_);
}

bool MovableBehavior::isMoving() const {
    using enum ObjectState;
    return object.curState == MOVE || object.curState == TRACK || object.curState == MOVE_TO_PATROL;
}

// --- One way after the other

void MovableBehavior::headFor(Vec2 point) {
    next_ = point;
    const Vec2 way = point - object.position();
    length_ = way.length();
    direction_ = length_ > 0 ? way * (1 / length_) : Vec2();
    walked_ = 0;
}

// The segment that begins at the point just reached. False at the end of the path.
bool MovableBehavior::setNextPosition() {
    if (needJump) jump();
    if (pointIndex_ >= path_->getPointsCount()) {
        completeMove();
        return false;
    }
    headFor(path_->getPoint(pointIndex_ + 1));
    checkFlip();
    return true;
}

void MovableBehavior::jump() {
    needJump = false;
    if (pointIndex_ >= path_->getPointsCount()) return;
    const Vec2 to = path_->getPoint(++pointIndex_);
    restOfPath_ -= math2d::dist(object.position(), to);
    object.mapRuntime_->relocate(object, to);
    isJumping_ = jumpDelayTime > 0;
    if (!isJumping_) return;
    object.isHide = true;
    object.setVisible(false);
}

bool MovableBehavior::isAway(double dt) {
    if (!isJumping_) return false;
    jumpDelayTime -= dt;
    if (jumpDelayTime > 0) return true;
    isJumping_ = object.isHide = false;
    object.setVisible(true);
    return false;
}

void MovableBehavior::tick(double dt) {
    if (isAway(dt) || !isMoving() || !next_) return;
    if (const auto* monster = object.get<MonsterBehavior>(); monster && monster->_needRest) return;
    const double step = object.attributes.speed * dt;
    walked_ += step;
    if (walked_ >= length_) {
        reachPoint();
    } else {
        object.x_ += direction_.x * step;
        object.y_ += direction_.y * step;
    }
    keepAside();
}

// Heroes find their room by themselves (ElbowRoom.cpp).
void MovableBehavior::keepAside() {
    if (path_ && path_->isDefault() && length_ > 0)
        object.aside_.x = path_->asideAt(pointIndex_, walked_ / length_);
}

void MovableBehavior::reachPoint() {
    const double leftover = walked_ - length_;
    object.setPosition(next_->x, next_->y);
    if (isStraight_) return completeMove();
    restOfPath_ -= length_;
    ++pointIndex_;
    if (!setNextPosition()) return;
    object.x_ += direction_.x * leftover;
    object.y_ += direction_.y * leftover;
    walked_ = leftover;
}

void MovableBehavior::completeMove() {
    object.setState(ObjectState::IDLE);
    object.playAni("Idle", true);
    if (auto* hero = object.get<HeroBehavior>()) hero->backInFight();
    unbindPath();
}

// --- Orders

bool MovableBehavior::moveByRoad(Vec2 to) {
    Path* way = object.map_.newAstarPath(object.x_, object.y_, to.x, to.y);
    if (!way) return false;
    bindPath(*way);
    lastMoveTo_ = to;
    return true;
}

void MovableBehavior::moveTo(Vec2 to) {
    if (isStraight_ && lastMoveTo_ == to) return;
    unbindPath();
    isStraight_ = true;
    lastMoveTo_ = to;
    headFor(to);
    restOfPath_ = length_;
    object.setFlipSprite(to.x < object.x_);
}

void MovableBehavior::track(const ObjectBase& target) {
    const double apart = target.radius_ + object.radius_;
    const bool comesFromRight = object.x_ + object.offsetX_ > target.x_ + target.offsetX_;
    // Nobody steps out of the picture.
    const bool isRight =
        target.x_ < apart || (comesFromRight && target.x_ + apart < object.map_.getSize().width);
    moveTo({target.x_ + (isRight ? apart : -apart), target.y_});
    // Who stands there already does not look away for a moment.
    constexpr double there = 2;
    if (length_ < there) object.setFlipSprite(target.x_ < object.x_);
}

void MovableBehavior::checkFlip() {
    if (next_ && next_->x != object.x_) object.setFlipSprite(next_->x < object.x_);
}

Vec2 MovableBehavior::getFuturePosition(double seconds) const {
    if (!next_ || !isMoving()) return object.position();
    double way = walked_ + object.attributes.speed * seconds;
    if (way < length_) return object.position() + direction_ * (way - walked_);
    if (isStraight_) return *next_;
    way -= length_;
    for (int index = pointIndex_ + 1; index < path_->getPointsCount(); ++index) {
        const Vec2 from = path_->getPoint(index), segment = path_->getPoint(index + 1) - from;
        if (way < segment.length()) return from + segment * (way / segment.length());
        way -= segment.length();
    }
    return path_->getPoint(path_->getPointsCount());
}

std::optional<Vec2> MovableBehavior::meetingWith(const ObjectBase& other, double early,
                                                 const std::function<bool(Vec2)>& isGood) const {
    constexpr double longest = 12;
    for (double time = early; time < longest; time += 0.5) {
        const Vec2 place = other.get<MovableBehavior>()->getFuturePosition(time);
        const double reach = object.attributes.speed * (time - early);
        if ((place - object.position()).length() < reach && isGood(place)) return place;
    }
    return {};
}
