#pragma once
// What makes a unit a monster or a boss: its values, its energy, the rests of bosses, and which of its
// attacks is a skill.

#include <memory>
#include <optional>
#include <vector>

#include "battle/behaviors/BehaviorBase.h"
#include "engine/data/Geometry.h"

class MapRuntime;
class Node;
struct MonsterRow;

class MonsterBehavior : public BehaviorBase {
 public:
    static constexpr BehaviorKind kind = BehaviorKind::Monster;
    using BehaviorBase::BehaviorBase;

    const MonsterRow* row = nullptr;
    // How it fights: one of MONSTER_AI_MODE_...
    int AImode_ = 0;
    int deadGold_ = 0;  // for whoever kills it

    void initMonsterSkillAndBuff(MapRuntime& runtime);
    // Takes its next turn. True: it is to strike or shoot now; else it has cast, or let the turn pass.
    bool getAttackMode();

    // What towers stack on it: the extra damage of soul arrows, and the hits of soul bullets. Each is lost
    // some time after the last hit, with the marks that show it.
    struct Stack {
        double amount = 0;
        double age = 0;  // seconds since the last hit
        std::vector<std::shared_ptr<Node>> marks;
    };
    Stack _soulAttack, _soulAttackCount;

    // Due to rest: it neither walks nor fights until it does.
    bool _needRest = false;
    // Where a boss stood who is away by magic, until he is back.
    std::optional<Vec2> _beforeFlyPos;

    void reset() override;
    void tick(double dt) override;
    void vardump(Value& state) const override;

 private:
    void tickRest(double dt);
    void startRest();
    static void tickStack(Stack& stack, double dt, double lasts);
    void endRest();
    bool digs() const;

    double _bossNormalLiveCD = 0, _bossRestTime = 0;
};
