#pragma once
// Fighting: whom a unit sees, whom it chooses, and how it strikes or shoots. It never hurts anybody itself:
// every attack makes bullets, and a blow is a bullet that arrives at once.
//
// FireBehavior.cpp holds what is decided each frame and the attacks, FireTargets.cpp the choice of targets.

#include <string>
#include <vector>

#include "battle/behaviors/BehaviorBase.h"
#include "battle/map/ObjectState.h"

class FireBehavior : public BehaviorBase {
 public:
    static constexpr BehaviorKind kind = BehaviorKind::Fire;
    using BehaviorBase::BehaviorBase;

    using Units = std::vector<ObjectBase*>;
    Units lookList;    // in its sight, in the order in which they came
    Units threatList;  // those with whom it is at odds: each stands in the other's list
    int numAttackers = 0;
    ObjectBase* target = nullptr;
    // Whom it reaches, for one frame: the collision engine says so anew each time.
    Units bList;
    // A tower's targets, until the engine says otherwise.
    Units canFireObjects;

    void enterVision(ObjectBase& seen);
    void noLook(ObjectBase& seen);
    bool isLooking(const ObjectBase& other) const;
    void threaten(ObjectBase& other);
    void nothreaten(ObjectBase& other);
    bool isThreatening(const ObjectBase& other) const;
    // The target of a monster that shoots: the one it has, or else the nearest. Null for none.
    ObjectBase* find();
    void nofind() { target = nullptr; }
    void onDead();

    // Strikes the target; shoots at these.
    void attack();
    void farAttack(Units targets);
    // What is left of the pauses between attacks, in ms: of towers, between blows, between shots. Any attack
    // begins all of them anew.
    double fireCooldown_ = 0, fireCooldown1_ = 0, fireCooldown2_ = 0;
    void restartCooldowns();

    bool fireEnabled_ = true;
    // A tower shoots at something behind it and shows its back.
    bool _isPlayBackAni = false;

    void reset() override;
    void tick(double dt) override;

 private:
    struct Attack {
        ObjectState state;
        const char* animation;
        const char* idle;  // afterwards
        bool isBlow;
    };
    void begin(const Attack& attack, Units targets);
    void face(const ObjectBase& other);
    void strike(const Units& targets, bool isBlow);
    void fire(const Units& targets, bool isNearAttack);
    void finish(const char* idle);

    bool isBusy() const;
    void coolDown(double dt);
    void monsterStep(double dt);
    void heroStep(double dt);
    void closeWith(ObjectBase& opponent);
    void towerStep(double dt);
    void watchTower(double dt);
    void walkOn();
    ObjectBase* chooseNearest();
    ObjectBase* pickShot() const;

    double _farAttStateTime = 0;
    const char* _towerIdleName = "Idle_01";
};
