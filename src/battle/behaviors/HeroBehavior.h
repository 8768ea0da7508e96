#pragma once
// What makes a unit a hero, or one of the soldiers that fight beside them: it learns from every fight and
// grows with its level, dances when nobody comes, and recovers. Soldiers leave when their time is up.
//
// Heroes come back after their death (see Tomb.h), soldiers never.

#include <memory>
#include <optional>

#include "battle/behaviors/BehaviorBase.h"
#include "engine/data/Geometry.h"

class LifeLine;
class MapRuntime;
struct HeroRow;

class HeroBehavior : public BehaviorBase {
 public:
    static constexpr BehaviorKind kind = BehaviorKind::Hero;
    explicit HeroBehavior(ObjectBase& owner);
    ~HeroBehavior() override;

    const HeroRow* row = nullptr;  // null for a soldier

    // --- Growing. Each battle begins at level 1.
    int level_ = 1;
    double exp_ = 0;  // since the last level
    // For a kill, or an attack of its own. One level at a time; what is left over is lost.
    void heroAddExp(double count);
    // Takes the values of its level, healthier by as much as the level gives.
    void heroDataInit();

    // --- Death
    bool isDead_ = false;
    int heroDeadCount_ = 0;  // in this battle
    double reviveTime_ = 0;  // s from this death to its return

    // Seconds since it last moved, fought, was hit or danced. After a while it dances, and from then on it
    // heals.
    double danceTime_ = 0, restorHPTime_ = 0;
    bool isOutFight_ = false;
    void backInFight();

    // So far beside its place it is to be seen, where others stand, too.
    Vec2 room;

    // Where a hero stood that is away on an errand.
    std::optional<Vec2> leftFrom;

    // --- Soldiers
    double liveTime_ = 0, oriLiveTime_ = 0;  // s that are left, and all of them
    int _towerIndex = 0;                     // the altar or tower that summoned it
    bool _isReplaceDie = false;              // makes room for others, and sets nothing free
    void initMonsterSkillAndBuff(MapRuntime& runtime);

    // Takes its next turn. True: it is to strike or shoot now; else it has cast, or let the turn pass.
    bool getAttackMode();

    void reset() override;
    void tick(double dt) override;
    void createView(const MapLayers& layers) override;
    void updateView() override;
    void fastUpdateView() override;
    void removeView() override;
    void setVisible(bool visible) override;
    void vardump(Value& state) const override;

 private:
    void heroUpLevel();
    void tickLife(double dt);
    void tickHealth(double dt);
    void tickRest(double dt);
    void dance();
    void heal(double amount);
    void die();

    double danceAfter_ = 0;
    double addHpTime_ = 0;
    int attackCount_ = 0;
    std::unique_ptr<LifeLine> timeLine_;
};
