// Level 12: all slots are locked. A number of kills brings a key, which opens the slot that the player taps;
// kills count for the next one only when it is used.

#include "battle/behaviors/TowerLocationBehavior.h"
#include "battle/map/Map.h"
#include "battle/map/ObjectBase.h"
#include "battle/runtime/MapRuntime.h"
#include "battle/runtime/levels/Levels.h"
#include "tables/StableGameProperties.h"

namespace {
class LockedSlots : public RulesOfLevel {
 public:
    using RulesOfLevel::RulesOfLevel;

    LevelGoal goal() const override {
        return {.board = LevelGoal::Board::Keys,
                .count = twelveKillCount,
                .wanted = killsForKey(),
                .word = "KillMonsterCount"};
    }
    void restart() override {
        twelveKillCount = twelveKeyCount = 0;
        hasKeyNotUse = false;
    }

    void monsterKilled(ObjectBase& /*monster*/) override {
        if (hasKeyNotUse || killsForKey() == 0) return;
        hasKeyNotUse = ++twelveKillCount >= killsForKey();
        if (hasKeyNotUse) showKeys(true);
    }

    bool chooseSlot(TowerLocationBehavior& slot) override {
        if (!slot.isLock) return true;
        if (!hasKeyNotUse) return false;
        hasKeyNotUse = false;
        ++twelveKeyCount;
        showKeys(false);
        slot.unLock();
        return true;
    }

 private:
    // 0 after the last.
    int killsForKey() const {
        const std::vector<int>& keys = StableGameProperties().KILL_MONSTER_COUNT;
        return twelveKeyCount < static_cast<int>(keys.size()) ? keys[twelveKeyCount] : 0;
    }

    void showKeys(bool areShown) const {
        for (ObjectBase* object : rt.map_.getObjectsByClassId("towerlocation"))
            if (auto& slot = *object->get<TowerLocationBehavior>(); slot.isLock)
                areShown ? slot.showKey() : slot.hideKey();
    }

    int twelveKillCount = 0, twelveKeyCount = 0;  // kills, and keys used
    bool hasKeyNotUse = false;
};
}  // namespace

std::unique_ptr<LevelRules> makeLockedSlots(MapRuntime& runtime) {
    return std::make_unique<LockedSlots>(runtime);
}
