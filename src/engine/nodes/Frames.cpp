#include "engine/nodes/Frames.h"

#include <algorithm>
#include <cstdlib>

#include "engine/nodes/Actions.h"
#include "engine/nodes/Sprite.h"

namespace {
class PlayFrames : public Action {
 public:
    explicit PlayFrames(std::shared_ptr<const Frames> frames) : frames_(std::move(frames)) {}
    void start(Node& node) override {
        passed_ = 0;
        show(node);
    }
    std::optional<double> step(Node& node, double seconds) override {
        passed_ += seconds;
        const double length = frames_->interval * static_cast<double>(frames_->pictures.size());
        if (passed_ >= length) return show(node), passed_ - length;
        show(node);
        return {};
    }

 private:
    void show(Node& node) const {
        auto* sprite = dynamic_cast<Sprite*>(&node);
        if (!sprite || frames_->pictures.empty()) return;
        const double place = frames_->interval > 0 ? passed_ / frames_->interval : 0;
        const std::size_t last = frames_->pictures.size() - 1;
        sprite->setPicture(frames_->pictures[std::min(last, static_cast<std::size_t>(place))]);
    }

    std::shared_ptr<const Frames> frames_;
    double passed_ = 0;
};
}  // namespace

ActionPtr playFrames(std::shared_ptr<const Frames> frames) {
    return std::make_shared<PlayFrames>(std::move(frames));
}

Frames numberedFrames(const std::string& pattern, int begin, int count, double interval) {
    const std::size_t start = pattern.find('%'), end = pattern.find('d', start);
    if (start == std::string::npos || end == std::string::npos) return {{pattern}, interval};
    const std::size_t width = std::strtoul(pattern.c_str() + start + 1, nullptr, 10);
    Frames frames{{}, interval};
    for (int i = 0; i < std::max(count, 1); ++i) {
        std::string digits = std::to_string(begin + i);
        if (digits.size() < width && width < 10) digits.insert(0, width - digits.size(), '0');
        frames.pictures.push_back(pattern.substr(0, start) + digits + pattern.substr(end + 1));
    }
    return frames;
}
