#pragma once
// A first sketch of the hero home: only its frame. Nothing can be done here yet.

#include "engine/nodes/Node.h"

namespace spare {
class HeroHomeTest : public Node {
 public:
    HeroHomeTest();
};
}  // namespace spare
