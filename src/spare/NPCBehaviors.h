#pragma once
// People of a level who fight on a side of their own: bosses, and soldiers of the heroes. A unit gets one of
// them once BehaviorFactory lists its row.

#include "battle/behaviors/BehaviorFactory.h"
#include "battle/behaviors/PropBehavior.h"

namespace spare {
struct Side {
    const char* name;
    int campId, maskId;
    bool isAutoCast, isAutoTrack, isAIEnabled, isRevive;  // what it does by itself
};

class SideBehavior : public NPCBehavior {
 public:
    SideBehavior(ObjectBase& owner, const Side& its) : NPCBehavior(owner), side(its) {}
    const Side& side;

    void bind() override;
    // Its view fades; with `skipAnim` it is gone at once.
    using NPCBehavior::showDestroyedStatus;
    void showDestroyedStatus(bool skipAnim);
    void showBornStatus();
};

struct BossBehavior : SideBehavior {
    explicit BossBehavior(ObjectBase& owner);
};
struct SoldierBehavior : SideBehavior {
    explicit SoldierBehavior(ObjectBase& owner);
};
extern const BehaviorRow bossRow, soldierRow;
}  // namespace spare
