#pragma once
// The first page of every start: a health notice that stays for two seconds and cannot be skipped.

#include <functional>

#include "engine/Node.h"

class AdviceScene : public Node {
 public:
    // `next` makes the scene that follows.
    explicit AdviceScene(std::function<std::shared_ptr<Node>()> next);

 private:
    std::function<std::shared_ptr<Node>()> next_;
};
