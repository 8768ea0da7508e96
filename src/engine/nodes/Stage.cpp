/*
 * Runs one scene: step does a frame's work, draw paints, and input goes to the nodes from the
 * topmost down. Handlers are called through tell, which sets busy_ and so puts off a change of
 * scene until the outermost call has ended. A touch is offered to nodes when it begins; those that
 * claim it are remembered by finger and hear its moves and its end. As a handler may remove nodes,
 * change the scene or claim a touch, the loops work on copies and check that a node is still
 * running.
 */
#include "engine/nodes/Stage.h"

#include <algorithm>
#include <utility>

#include "engine/data/Background.h"
#include "engine/data/Fresh.h"
#include "engine/data/Log.h"
#include "engine/drawing/Canvas.h"

namespace {
Stage& current() {
    static Stage& only = *new Stage;
    return only;
}
const Fresh fresh([] { current() = Stage(); });

// Topmost first: the reverse of the drawing order.
void gather(Node& node, std::vector<std::shared_ptr<Node>>& found, const Vec2* touch) {
    // Leaves out the whole subtree, not just the node.
    if (!node.isVisible() || node.isPaused() || (touch && node.hides(*touch))) return;
    node.sortChildren();
    const auto& children = node.children();
    std::size_t i = children.size();
    for (; i > 0 && children[i - 1]->zOrder() >= 0; --i) gather(*children[i - 1], found, touch);
    found.push_back(node.shared_from_this());
    for (; i > 0; --i) gather(*children[i - 1], found, touch);
}

std::vector<std::shared_ptr<Node>> fromTopDown(Node* scene, const Vec2* touch = nullptr) {
    std::vector<std::shared_ptr<Node>> found;
    if (scene) gather(*scene, found, touch);
    return found;
}

// A node counts as within itself; a null one is within nothing.
bool isWithin(const Node* node, const Node& parent) {
    while (node && node != &parent) node = node->parent();
    return node;
}
}  // namespace

Stage& stage() { return current(); }

void Stage::show(std::shared_ptr<Node> scene) {
    next_ = std::move(scene);
    if (!busy_) changeScene();
}

void Stage::changeScene() {
    while (next_) {  // a scene may send the next one on stage while it enters
        if (scene_ && scene_->running_) scene_->exit();
        // Fingers that are still down are forgotten; their later moves and ends find nothing held
        // and do nothing.
        touches_.clear();
        mouse.reset();
        const auto old = std::move(scene_);
        scene_ = std::move(next_);
        next_ = nullptr;
        const auto entering = scene_;  // kept alive: it may already bring the next
        entering->enter();
    }
    // Destroying a node may remove others.
    while (!leaving_.empty()) std::exchange(leaving_, {}).clear();
}

void Stage::step(double seconds) {
    busy_ = true;
    finishBackground();
    Node::workAll(seconds);
    busy_ = false;
    // Called without a next scene too, as it also frees what left the tree.
    changeScene();
}

void Stage::tell(const std::function<void()>& handler) {
    const bool wasBusy = std::exchange(busy_, true);
    guarded(handler);
    busy_ = wasBusy;
    if (next_ && !busy_) changeScene();
}

void Stage::draw(Canvas& canvas) {
    if (scene_) scene_->visit(canvas, {}, {});
}

// The pointer leads into touches_ and goes stale when that list changes, so callers copy what they
// need before handlers run.
Stage::Held* Stage::held(int finger) {
    const auto found =
        std::find_if(touches_.begin(), touches_.end(), [&](auto& r) { return r.touch.finger == finger; });
    return found == touches_.end() ? nullptr : &*found;
}

void Stage::touchBegan(int finger, Vec2 at) {
    if (held(finger)) touchCancelled(finger);
    Held began{{at, at, at, finger}, {}};
    // The topmost node that claims the touch and swallows it. From then on a node is asked just if
    // its handler watches and the taker lies within it.
    const Node* taker = nullptr;
    const auto watches = [&](const Node& node, const TouchHandler& handler) {
        return handler.watches && isWithin(taker, node);
    };
    for (const auto& node : fromTopDown(scene_.get(), &at)) {
        const TouchHandler* found = node->touchHandler();
        if (!found || !node->isRunning() || (taker && !watches(*node, *found))) continue;
        const TouchHandler handler = *found;  // `began` may change it
        bool claimed = false;
        tell([&] { claimed = handler.began(began.touch); });
        if (!claimed) continue;
        began.claims.push_back({node, handler});
        if (!taker && handler.swallows) taker = node.get();
    }
    // Entered after all `began` calls, so a claim made within one of them does not find this touch
    // yet.
    touches_.push_back(std::move(began));
}

void Stage::touchMoved(int finger, Vec2 at) {
    Held* found = held(finger);
    if (!found) return;
    found->touch.previous = found->touch.at;
    found->touch.at = at;
    const Touch touch = found->touch;
    for (const Claim& claim : std::vector(found->claims)) {
        const auto node = claim.node.lock();
        // An earlier handler may have claimed the touch for itself.
        const Held* still = held(finger);
        const bool holds = still && std::any_of(still->claims.begin(), still->claims.end(),
                                                [&](const Claim& c) { return c.node.lock() == node; });
        if (node && node->isRunning() && holds && claim.handler.moved)
            tell([&] { claim.handler.moved(touch); });
    }
}

// The touch leaves the list before the handlers run, so one that begins or cancels the same finger
// meets no old entry. `previous` becomes the last known point: last at (10, 10) and lifted at (12,
// 10), it is (10, 10).
void Stage::finish(int finger, Vec2 at, std::function<void(const Touch&)> TouchHandler::*call) {
    Held* found = held(finger);
    if (!found) return;
    Held ended = std::move(*found);
    touches_.erase(touches_.begin() + (found - touches_.data()));
    ended.touch.previous = std::exchange(ended.touch.at, at);
    for (const Claim& claim : ended.claims) {
        const auto node = claim.node.lock();
        if (node && node->isRunning() && claim.handler.*call)
            tell([&] { (claim.handler.*call)(ended.touch); });
    }
}

void Stage::touchEnded(int finger, Vec2 at) { finish(finger, at, &TouchHandler::ended); }

void Stage::touchCancelled(int finger) {
    if (const Held* found = held(finger)) finish(finger, found->touch.at, &TouchHandler::cancelled);
}

void Stage::claim(int finger, const Node& node) {
    Held* found = held(finger);
    if (!found) return;
    const Touch touch = found->touch;
    // Collected first and told afterwards, since their handlers may change touches_ and leave
    // `found` stale.
    std::vector<Claim> others;
    std::erase_if(found->claims, [&](const Claim& claim) {
        if (claim.node.lock().get() == &node) return false;
        others.push_back(claim);
        return true;
    });
    for (const Claim& claim : others)
        if (claim.node.lock() && claim.handler.cancelled) tell([&] { claim.handler.cancelled(touch); });
}

void Stage::keyPressed(Key key) {
    for (const auto& node : fromTopDown(scene_.get())) {
        const auto* handler = node->keyHandler();
        bool taken = false;
        // Copied, as the handler may replace itself. If it changes the scene at once, the
        // remaining nodes are no longer running and are passed over.
        if (handler && node->isRunning()) tell([&, copy = *handler] { taken = copy(key); });
        if (taken) return;
    }
}
