#pragma once
// An older page for a killed boss. It only tells of the award: whoever opens it has credited it.

#include "engine/nodes/Node.h"

namespace spare {
class BossAchieveUI : public Node {
 public:
    BossAchieveUI();
};
}  // namespace spare
