#pragma once
// What nodes do over time: node.run(sequence(moveTo(0.5, {100, 0}), fadeOut(0.2), removeSelf())).
// Times are seconds. An action belongs to one node; making a new one is cheap.

#include <functional>
#include <memory>
#include <optional>
#include <vector>

#include "engine/data/Geometry.h"
#include "engine/nodes/Ease.h"

class Node;

class Action {
 public:
    virtual ~Action() = default;
    // Called before the first step, again whenever a repetition begins anew.
    virtual void start(Node&) {}
    // Goes on by some seconds. When it ends it gives the seconds it did not need, else nothing.
    virtual std::optional<double> step(Node& node, double seconds) = 0;
};
using ActionPtr = std::shared_ptr<Action>;

// Calls `along` each frame with the share of the way that is covered, from 0 to 1; the last call gets 1.
ActionPtr change(double seconds, std::function<void(Node&, double)> along, Ease ease = ease::linear);

ActionPtr moveTo(double seconds, Vec2 position, Ease ease = ease::linear);
ActionPtr moveBy(double seconds, Vec2 way, Ease ease = ease::linear);
ActionPtr scaleTo(double seconds, Vec2 scale, Ease ease = ease::linear);
ActionPtr scaleTo(double seconds, double scale, Ease ease = ease::linear);
ActionPtr rotateBy(double seconds, double degrees, Ease ease = ease::linear);
ActionPtr wobble(double degrees);  // to both sides, and back to how it stood
ActionPtr fadeTo(double seconds, double opacity, Ease ease = ease::linear);
ActionPtr fadeIn(double seconds);
ActionPtr fadeOut(double seconds);
// Hops to a point `way` further, `jumps` times as high as `height`.
ActionPtr jumpBy(double seconds, Vec2 way, double height, int jumps);

ActionPtr delay(double seconds);
ActionPtr call(std::function<void()> callback);
ActionPtr show();
ActionPtr hide();
ActionPtr removeSelf();

ActionPtr sequence(std::vector<ActionPtr> actions);
ActionPtr together(std::vector<ActionPtr> actions);
ActionPtr repeat(int times, ActionPtr action);
ActionPtr forever(ActionPtr action);

template <class... More>
ActionPtr sequence(ActionPtr first, More... more) {
    return sequence(std::vector<ActionPtr>{std::move(first), std::move(more)...});
}
template <class... More>
ActionPtr together(ActionPtr first, More... more) {
    return together(std::vector<ActionPtr>{std::move(first), std::move(more)...});
}

// Runs another action faster or slower; the factor may change while it runs.
class Speed : public Action {
 public:
    Speed(double factor, ActionPtr inner) : factor(factor), inner_(std::move(inner)) {}
    void start(Node& node) override { inner_->start(node); }
    std::optional<double> step(Node& node, double seconds) override;

    double factor;

 private:
    ActionPtr inner_;
};
