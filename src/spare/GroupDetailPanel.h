#pragma once
// What the bonds of the line-up do for each of their heroes, one below the other. Any touch closes it.

#include "engine/nodes/Node.h"

namespace spare {
class GroupDetailPanel : public Node {
 public:
    GroupDetailPanel();
};
}  // namespace spare
