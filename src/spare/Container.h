#pragma once
// Does one thing a frame from when it comes on stage, in the order in which they were added: a page that
// builds itself without a long frame. Taken off in the middle, it goes on when it comes back.

#include <functional>
#include <vector>

#include "engine/nodes/Node.h"

namespace spare {
class Container : public Node {
 public:
    Container();
    void addFuncList(std::function<void()> callback) { mShowFuncs.push_back(std::move(callback)); }

 protected:
    void onEnter() override { isShowing_ = true; }
    void onExit() override { isShowing_ = false; }

 private:
    void showTick();

    std::vector<std::function<void()>> mShowFuncs;
    std::size_t mShowIndex = 0;  // how many have been called
    bool isShowing_ = false;
};
}  // namespace spare
