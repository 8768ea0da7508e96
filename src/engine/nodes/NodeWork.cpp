/*
 * Gives nodes their work and drives it from one list of workers. A node joins when it gets work on
 * stage or enters with it, and keeps its place while off stage, where walks pass it over. workAll
 * makes the frame calls of all workers first and then steps their actions; raise walks the same
 * list to find listeners. Handlers may add, stop or remove things meanwhile, so lists are walked
 * by index, calls are copied before they run and stopped actions are merely flagged at first.
 */
#include "engine/nodes/NodeWork.h"

#include <algorithm>
#include <iterator>

#include "engine/data/Events.h"
#include "engine/data/Log.h"
#include "engine/nodes/Node.h"

namespace {
// Every node that has work, in the order they got it. While the list is walked, places are emptied, not
// erased.
struct Workers {
    std::vector<Node*> nodes;
    // Above 0 while a walk runs, also a nested one, as when a frame call raises an event; places
    // must not shift then.
    int walks = 0;

    // Nodes that come meanwhile have to wait for the next walk, or take part at once.
    template <class Visit>
    void walk(Visit visit, bool withNewcomers = false) {
        ++walks;
        for (std::size_t i = 0, count = nodes.size(); i < (withNewcomers ? nodes.size() : count); ++i) {
            if (!nodes[i] || !nodes[i]->isRunning()) continue;
            const auto alive = nodes[i]->weak_from_this().lock();
            guarded([&] { visit(*nodes[i]); });
        }
        --walks;
    }
};
Workers& workers() {
    static Workers& all = *new Workers;  // outlives every node, whenever the last one dies
    return all;
}
}  // namespace

void NodeWork::join(Node& node) {
    if (place >= 0) return;
    place = static_cast<int>(workers().nodes.size());
    workers().nodes.push_back(&node);
}

NodeWork::~NodeWork() {
    if (place >= 0) workers().nodes[static_cast<std::size_t>(place)] = nullptr;
}

void Node::workAll(double seconds) {
    Workers& all = workers();
    // A battle that is played in such a call has to be the same as one that is stepped before them all.
    all.walk([&](Node& node) { node.callFrames(seconds); }, true);
    all.walk([&](Node& node) { node.stepActions(seconds); });
    // Within another walk the clean-up is left to a later call. Otherwise the empty places go and
    // the rest are renumbered, since ~NodeWork clears by `place`: of [A, null, B], B moves from 2
    // to 1.
    if (all.walks > 0) return;
    std::erase(all.nodes, nullptr);
    for (std::size_t i = 0; i < all.nodes.size(); ++i) all.nodes[i]->work_->place = static_cast<int>(i);
}

void raise(const std::string& event, const Value& data) {
    // Listeners are collected first and called after the walk, frontmost first. The shared
    // pointers keep them alive, and hear does nothing for those that have left the stage by then.
    std::vector<std::pair<std::vector<int>, std::shared_ptr<Node>>> listeners;
    workers().walk([&](Node& node) {
        const auto isMeant = [&](auto& ear) { return ear.event == event; };
        if (std::ranges::any_of(node.work_->ears, isMeant))
            listeners.emplace_back(node.drawingPlace(), node.shared_from_this());
    });
    std::ranges::stable_sort(listeners, std::greater(), [](auto& listener) { return listener.first; });
    for (const auto& [place, node] : listeners) node->hear(event, data);
}

// The trailing 0 stands for the node itself and sorts it between its children: a node at {1, 0}
// has children behind it like {1, -1, 0} and in front like {1, 2, 0}. Three siblings with z orders
// -1, 0 and 5 get the numbers -3, 2 and 3.
std::vector<int> Node::drawingPlace() {
    std::vector<int> place = {0};
    for (Node* node = this; node->parent_; node = node->parent_) {
        node->parent_->sortChildren();
        const auto& siblings = node->parent_->children_;
        const auto own = std::ranges::find(siblings, node, &std::shared_ptr<Node>::get) - siblings.begin();
        place.push_back(static_cast<int>(node->zOrder_ < 0 ? own - std::ssize(siblings) : own + 1));
    }
    std::ranges::reverse(place);
    return place;
}

NodeWork& Node::work() {
    if (!work_) work_ = std::make_unique<NodeWork>();
    if (running_) work_->join(*this);
    return *work_;
}

void Node::hear(const std::string& event, const Value& data) {
    for (std::size_t i = 0; i < work_->ears.size() && running_; ++i) {
        if (work_->ears[i].event != event) continue;
        // A copy, since the handler may call listen and move the list; ears added that way are
        // still reached in this loop.
        const auto heard = work_->ears[i].heard;
        guarded([&] { heard(data); });
    }
}

void Node::callFrames(double seconds) {
    auto& calls = work_->frameCalls;
    for (std::size_t i = 0, count = calls.size(); i < count && running_ && !paused_; ++i) {
        const auto call = calls[i];  // it may add others and so move the list
        guarded([&] { call(seconds); });
    }
}

void Node::stepActions(double seconds) {
    // A step may add actions and so move the vector: what is stepped is moved out first.
    std::vector<NodeWork::Running> now = std::move(work_->actions);
    work_->actions.clear();
    // Lets stop and hasActions reach the actions that were moved out.
    work_->stepping = &now;
    for (auto& running : now) {
        if (!running_ || paused_ || running.stopped) continue;
        work_->atTurn = &running;
        if (!running.started) running.action->start(*this), running.started = true;
        bool done = true;  // an action that fails ends there
        guarded([&] { done = running.action->step(*this, seconds).has_value(); });
        running.stopped = running.stopped || done;
    }
    work_->atTurn = nullptr;
    work_->stepping = nullptr;
    std::erase_if(now, [](auto& running) { return running.stopped; });
    // Actions added during the step go behind the older ones and take their first step in a later
    // call.
    now.insert(now.end(), std::make_move_iterator(work_->actions.begin()),
               std::make_move_iterator(work_->actions.end()));
    work_->actions = std::move(now);
}

bool Node::mayGoOn() const { return running_ && !(work_ && work_->atTurn && work_->atTurn->stopped); }

void Node::run(std::shared_ptr<Action> action, int actionTag) {
    work().actions.push_back({std::move(action), actionTag});
}

void Node::stopActions() {
    if (work_) work_->stop([](auto&) { return true; });
}

void Node::stopActions(int actionTag) {
    if (work_) work_->stop([&](auto& running) { return running.tag == actionTag; });
}

bool Node::hasActions() const {
    const auto any = [](const std::vector<NodeWork::Running>& actions) {
        return std::any_of(actions.begin(), actions.end(), [](auto& running) { return !running.stopped; });
    };
    return work_ && (any(work_->actions) || (work_->stepping && any(*work_->stepping)));
}

void Node::onFrame(std::function<void(double)> call) { work().frameCalls.push_back(std::move(call)); }

// Being an action with tag 0, it halts with pause and is dropped by stopActions() and by
// stopActions(0).
void Node::after(double seconds, std::function<void()> callback) {
    run(sequence(delay(seconds), call(std::move(callback))));
}

// Reaches the children there are now; one added later is not paused by it. Events are still heard,
// as hear does not look at paused_.
void Node::pause() {
    paused_ = true;
    for (auto& child : children_) child->pause();
}

// Also continues children that were paused on their own.
void Node::resume() {
    paused_ = false;
    for (auto& child : children_) child->resume();
}

void Node::onTouch(TouchHandler handler) { work().touch = std::move(handler); }
const TouchHandler* Node::touchHandler() const {
    return work_ && work_->touch.began ? &work_->touch : nullptr;
}
void Node::onKey(std::function<bool(Key)> handler) { work().key = std::move(handler); }
const std::function<bool(Key)>* Node::keyHandler() const {
    return work_ && work_->key ? &work_->key : nullptr;
}

void Node::listen(const std::string& event, std::function<void(const Value&)> heard) {
    work().ears.push_back({event, std::move(heard)});
}
