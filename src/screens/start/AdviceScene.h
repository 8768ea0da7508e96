#pragma once
// The first page of every start: a health notice that stays for two seconds and cannot be skipped.

#include "engine/nodes/Node.h"

class AdviceScene : public Node {
 public:
    AdviceScene();
};
