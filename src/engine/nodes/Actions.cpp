#include "engine/nodes/Actions.h"

#include <cmath>

#include "engine/nodes/Node.h"

namespace {
class Change : public Action {
 public:
    Change(double seconds, std::function<void(Node&, double)> along, Ease ease)
        : length_(seconds), along_(std::move(along)), ease_(ease) {}
    void start(Node&) override { passed_ = 0; }
    std::optional<double> step(Node& node, double seconds) override {
        passed_ += seconds;
        const bool done = passed_ >= length_;
        along_(node, done ? 1 : ease_(passed_ / length_));
        return done ? std::optional(passed_ - length_) : std::nullopt;
    }

 private:
    double length_, passed_ = 0;
    std::function<void(Node&, double)> along_;
    Ease ease_;
};

// A change of one property, whose beginning is whatever the node shows when it starts.
template <class Part>
class Travel : public Change {
 public:
    using Read = Part (Node::*)() const;
    using Write = void (Node::*)(Part);
    Travel(double seconds, Read read, Write write, Part to, Ease ease, bool relative)
        : Change(
              seconds,
              [this, write](Node& node, double share) { (node.*write)(from_ + (to_ - from_) * share); },
              ease),
          read_(read),
          given_(to),
          relative_(relative) {}
    void start(Node& node) override {
        Change::start(node);
        from_ = (node.*read_)();
        to_ = relative_ ? from_ + given_ : given_;
    }

 private:
    Read read_;
    Part given_, from_{}, to_{};
    bool relative_;
};

class Call : public Action {
 public:
    explicit Call(std::function<void(Node&)> callback) : callback_(std::move(callback)) {}
    std::optional<double> step(Node& node, double seconds) override {
        const auto copy = callback_;  // it may end this action
        copy(node);
        return seconds;
    }

 private:
    std::function<void(Node&)> callback_;
};

class Sequence : public Action {
 public:
    explicit Sequence(std::vector<ActionPtr> actions) : actions_(std::move(actions)) {}
    void start(Node& node) override {
        current_ = 0;
        if (!actions_.empty()) actions_[0]->start(node);
    }
    std::optional<double> step(Node& node, double seconds) override {
        while (current_ < actions_.size()) {
            const auto left = actions_[current_]->step(node, seconds);
            if (!left) return {};
            seconds = *left;
            if (++current_ < actions_.size()) actions_[current_]->start(node);
            if (!node.mayGoOn()) return {};
        }
        return seconds;
    }

 private:
    std::vector<ActionPtr> actions_;
    std::size_t current_ = 0;
};

class Together : public Action {
 public:
    explicit Together(std::vector<ActionPtr> actions) : actions_(std::move(actions)) {}
    void start(Node& node) override {
        done_.assign(actions_.size(), false);
        for (auto& action : actions_) action->start(node);
    }
    std::optional<double> step(Node& node, double seconds) override {
        double left = seconds;
        bool all = true;
        for (std::size_t i = 0; i < actions_.size(); ++i) {
            if (done_[i]) continue;
            const auto rest = actions_[i]->step(node, seconds);
            done_[i] = rest.has_value();
            all = all && rest;
            left = std::min(left, rest.value_or(0));
        }
        return all ? std::optional(left) : std::nullopt;
    }

 private:
    std::vector<ActionPtr> actions_;
    std::vector<bool> done_;
};

class Repeat : public Action {
 public:
    // Below 0 times: without end.
    Repeat(int times, ActionPtr action) : times_(times), action_(std::move(action)) {}
    void start(Node& node) override {
        left_ = times_;
        action_->start(node);
    }
    std::optional<double> step(Node& node, double seconds) override {
        while (left_ != 0) {
            const auto rest = action_->step(node, seconds);
            if (!rest) return {};
            if (left_ > 0) --left_;
            if (left_ != 0) action_->start(node);
            // An endless repetition of instant actions goes round once a frame.
            if (left_ < 0 && *rest >= seconds) return {};
            seconds = *rest;
        }
        return seconds;
    }

 private:
    int times_, left_ = 0;
    ActionPtr action_;
};
}  // namespace

std::optional<double> Speed::step(Node& node, double seconds) {
    const auto left = inner_->step(node, seconds * factor);
    return left && factor > 0 ? std::optional(*left / factor) : left;
}

ActionPtr change(double seconds, std::function<void(Node&, double)> along, Ease ease) {
    return std::make_shared<Change>(seconds, std::move(along), ease);
}
ActionPtr moveTo(double seconds, Vec2 position, Ease ease) {
    return std::make_shared<Travel<Vec2>>(seconds, &Node::position, &Node::setPosition, position, ease,
                                          false);
}
ActionPtr moveBy(double seconds, Vec2 way, Ease ease) {
    return std::make_shared<Travel<Vec2>>(seconds, &Node::position, &Node::setPosition, way, ease, true);
}
ActionPtr scaleTo(double seconds, double scale, Ease ease) {
    return scaleTo(seconds, Vec2{scale, scale}, ease);
}
ActionPtr scaleTo(double seconds, Vec2 scale, Ease ease) {
    constexpr void (Node::*write)(Vec2) = &Node::setScale;
    return std::make_shared<Travel<Vec2>>(seconds, &Node::scale, write, scale, ease, false);
}
ActionPtr rotateBy(double seconds, double degrees, Ease ease) {
    return std::make_shared<Travel<double>>(seconds, &Node::rotation, &Node::setRotation, degrees, ease,
                                            true);
}
ActionPtr wobble(double degrees) {
    constexpr double time = 0.05;
    return sequence(rotateBy(time, degrees), rotateBy(2 * time, -2 * degrees),
                    rotateBy(2 * time, 2 * degrees), rotateBy(time, -degrees));
}
ActionPtr fadeTo(double seconds, double opacity, Ease ease) {
    return std::make_shared<Travel<double>>(seconds, &Node::opacity, &Node::setOpacity, opacity, ease, false);
}
ActionPtr fadeIn(double seconds) { return fadeTo(seconds, 255); }
ActionPtr fadeOut(double seconds) { return fadeTo(seconds, 0); }

ActionPtr jumpBy(double seconds, Vec2 way, double height, int jumps) {
    auto from = std::make_shared<std::optional<Vec2>>();
    return change(seconds, [=](Node& node, double share) {
        if (!*from) *from = node.position();
        const double hop = share * jumps - std::floor(share * jumps);
        node.setPosition(**from + way * share + Vec2{0, height * 4 * hop * (1 - hop)});
        if (share >= 1) from->reset();
    });
}

ActionPtr delay(double seconds) {
    return change(seconds, [](Node&, double) {});
}
ActionPtr call(std::function<void()> callback) {
    return std::make_shared<Call>([callback = std::move(callback)](Node&) { callback(); });
}
ActionPtr show() {
    return std::make_shared<Call>([](Node& node) { node.setVisible(true); });
}
ActionPtr hide() {
    return std::make_shared<Call>([](Node& node) { node.setVisible(false); });
}
ActionPtr removeSelf() {
    return std::make_shared<Call>([](Node& node) { node.remove(); });
}
ActionPtr sequence(std::vector<ActionPtr> actions) { return std::make_shared<Sequence>(std::move(actions)); }
ActionPtr together(std::vector<ActionPtr> actions) { return std::make_shared<Together>(std::move(actions)); }
ActionPtr repeat(int times, ActionPtr action) {
    return std::make_shared<Repeat>(std::max(0, times), std::move(action));
}
ActionPtr forever(ActionPtr action) { return std::make_shared<Repeat>(-1, std::move(action)); }
