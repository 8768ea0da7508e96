/*
 * Keeps the tree of nodes, works out where each one lies and draws them. Coming and going pass
 * through adopt and remove, which call enter and exit down the subtree; remove also hands the node
 * to the stage, so that it outlives the running frame. Setters just mark the place or the order as
 * stale, and toParent and sortChildren catch up when asked. Drawing runs from the root down, each
 * node giving its children a transform and a tint.
 */
#include "engine/nodes/Node.h"

#include <algorithm>
#include <numbers>

#include "engine/data/Log.h"
#include "engine/drawing/Canvas.h"
#include "engine/nodes/NodeWork.h"
#include "engine/nodes/Stage.h"

Node::Node() = default;

Node::~Node() {
    for (auto& child : children_) child->parent_ = nullptr;
}

void Node::adopt(std::shared_ptr<Node> child, int zOrder) {
    child->remove();
    child->parent_ = this;
    child->zOrder_ = zOrder;
    // Stays sorted if the newcomer belongs at the end: after z orders 0 and 2, another 2 keeps the
    // flag and a 1 clears it.
    sorted_ = sorted_ && (children_.empty() || children_.back()->zOrder_ <= zOrder);
    Node& added = *child;
    children_.push_back(std::move(child));
    if (running_) added.enter();
}

void Node::remove() {
    if (!parent_) return;
    auto& siblings = parent_->children_;
    const auto place =
        std::find_if(siblings.begin(), siblings.end(), [&](auto& child) { return child.get() == this; });
    // Taken out before the erase, which might otherwise destroy this node in the middle of its own
    // method.
    std::shared_ptr<Node> self = std::move(*place);
    siblings.erase(place);
    parent_ = nullptr;
    if (running_) exit();
    stage().keepUntilFrameEnds(std::move(self));
}

void Node::removeChildren() {
    while (!children_.empty()) children_.back()->remove();
}

void Node::enter() {
    // Set first: a child added in onEnter then enters at once through adopt, and the loop below
    // skips it as already running.
    running_ = true;
    if (work_) work_->join(*this);
    guarded([this] { onEnter(); });
    // On the way, children may leave the tree, and so may this node.
    for (const auto& child : std::vector(children_))
        if (running_ && child->parent_ == this && !child->running_) child->enter();
}

void Node::exit() {
    running_ = false;
    for (const auto& child : std::vector(children_))
        if (child->running_) child->exit();
    guarded([this] { onExit(); });
}

void Node::setZOrder(int zOrder) {
    if (zOrder == zOrder_) return;
    zOrder_ = zOrder;
    if (parent_) parent_->sorted_ = false;
}

void Node::sortChildren() {
    if (sorted_) return;
    std::stable_sort(children_.begin(), children_.end(),
                     [](auto& a, auto& b) { return a->zOrder_ < b->zOrder_; });
    sorted_ = true;
}

Node* Node::find(std::string_view wanted) const {
    std::vector<const Node*> level{this};
    while (!level.empty()) {
        std::vector<const Node*> next;
        for (const Node* node : level)
            for (const auto& child : node->children_) {
                if (child->name == wanted) return child.get();
                next.push_back(child.get());
            }
        level = std::move(next);
    }
    return nullptr;
}

// Applies scale, skew and rotation in this order, then the move that brings the anchor to
// position_. Degrees turn clockwise with y pointing up: a size of 100 by 50 held by its middle at
// (200, 100) gets the offset (150, 75) unturned and (175, 150) at 90 degrees.
const Transform& Node::toParent() const {
    if (!moved_) return toParent_;
    moved_ = false;
    double a = mirrored_ ? -scale_.x : scale_.x, b = 0, c = 0, d = scale_.y;
    if (skew_.x != 0 || skew_.y != 0) {
        constexpr double radians = std::numbers::pi / 180;
        b = a * std::tan(-skew_.y * radians);
        c = d * std::tan(skew_.x * radians);
    }
    if (rotation_ != 0) {
        const double angle = -rotation_ * std::numbers::pi / 180, cos = std::cos(angle),
                     sin = std::sin(angle);
        const double oldA = a, oldC = c;
        a = cos * oldA - sin * b;
        b = sin * oldA + cos * b;
        c = cos * oldC - sin * d;
        d = sin * oldC + cos * d;
    }
    const double ax = anchor_.x * size_.width, ay = anchor_.y * size_.height;
    toParent_ = {a, b, c, d, position_.x - a * ax - c * ay, position_.y - b * ax - d * ay};
    return toParent_;
}

Transform Node::toStage() const {
    Transform whole = toParent();
    for (const Node* node = parent_; node; node = node->parent_) whole = node->toParent() * whole;
    return whole;
}

Rect Node::placeOnStage() const {
    const Transform toStage = this->toStage();
    const Vec2 middle = toStage.apply(size_.middle());
    // The upright box around the turned one: 100 by 50 at 90 degrees gives 50 by 100.
    const double width = std::abs(toStage.a) * size_.width + std::abs(toStage.c) * size_.height,
                 height = std::abs(toStage.b) * size_.width + std::abs(toStage.d) * size_.height;
    return {middle.x - width / 2, middle.y - height / 2, width, height};
}

bool Node::covers(Vec2 stagePoint) const {
    return Rect{0, 0, size_.width, size_.height}.contains(fromStage(stagePoint));
}

void Node::visit(Canvas& canvas, const Transform& parent, const Tint& inherited) {
    if (!visible_) return;
    const Transform place = parent * toParent();
    const float own = static_cast<float>(opacity_ / 255);
    const Tint tint = inherited * Tint{colour_.r / 255.f, colour_.g / 255.f, colour_.b / 255.f, own};
    // Without children, neither beforeChildren nor afterChildren is called.
    if (children_.empty()) {
        canvas.place = place, canvas.tint = tint;
        draw(canvas);
        return;
    }
    sortChildren();
    Tint passedOn = cascadesColour ? tint : inherited;
    passedOn.a = cascadesOpacity ? tint.a : inherited.a;
    canvas.place = place;
    beforeChildren(canvas);
    // Read back because beforeChildren may have changed it; the children and the node's own
    // drawing use the changed one.
    const Transform shown = canvas.place;
    std::size_t i = 0;
    for (; i < children_.size() && children_[i]->zOrder_ < 0; ++i)
        children_[i]->visit(canvas, shown, passedOn);
    // The children behind have left their own place and tint on the canvas.
    canvas.place = shown, canvas.tint = tint;
    draw(canvas);
    for (; i < children_.size(); ++i) children_[i]->visit(canvas, shown, passedOn);
    canvas.place = place;
    afterChildren(canvas);
}
