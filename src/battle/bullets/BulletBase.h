#pragma once
// Whatever strikes somebody: a blow, an arrow, a shell, a burst. How hard it strikes is settled when it is
// made, since its shooter may be dead when it arrives. The runtime ticks it until it is over.
//
// A new kind derives from this (or from CurvedBulletBase), and has a line in BulletFactory.cpp. It starts in
// fireBegan, flies in tickBullet, strikes through calcDamage or dealSkillAttack, sets over_ and removes its
// view. BulletBase.cpp holds the way of every bullet, BulletDamage.cpp what a strike does.

#include <optional>
#include <vector>

#include "battle/bullets/Shot.h"

class Node;
class Sprite;

class BulletBase {
 public:
    explicit BulletBase(Shot shot);
    virtual ~BulletBase();
    BulletBase(const BulletBase&) = delete;
    BulletBase& operator=(const BulletBase&) = delete;

    void tick(double dt);
    bool isOver() const { return over_; }
    // A new one for the player to beat, where it lands.
    bool bringsMonster() const;
    // Null for what nobody sees.
    Node* getView() const;
    // Off the map: when it has ended, or play stops.
    void removeView();

 protected:
    // Its delay is over, and it can be seen. Kinds that strike at once replace this.
    virtual void fireBegan();
    virtual void tickBullet(double /*dt*/) {}

    bool isSkill() const { return skillConfig != nullptr; }
    // Where it leaves its shooter.
    Vec2 calFirePoint() const;
    // Where it aims: the target's hit point, after it has walked on for so long.
    Vec2 aimPoint(double seconds = 0) const;
    static Vec2 aimPoint(const ObjectBase& unit, double seconds);
    // Where something is that flies so far in so many seconds, after `t` of them; `g` pulls its way down.
    static Vec2 flight(Vec2 from, Vec2 to, double seconds, double t, double g);
    // Seconds of flight, with what the last frame of the wait was too long.
    double flown() const { return time_ - delay_; }
    // Settles attack_ and isCri anew.
    void calcSrcAttack(double moreCritical = 0);

    // --- Strikes
    double calcReduceDamage(const ObjectBase& target, double amount) const;
    // What the target is to lose; nothing when it dodges, which skills never allow. Shows the hit, and lets
    // thorns answer a blow or shot.
    std::optional<double> calcDamage(ObjectBase& target);
    // Takes it. A tower that is named as the attacker earns its gold.
    void hurt(ObjectBase* attacker, ObjectBase& target, double amount);
    // Both, in its shooter's name.
    void strike(ObjectBase& target);
    // The first few of them.
    std::vector<ObjectBase*> enemiesNear(Vec2 place, double radius, int most) const;
    // A skill does all that it can to those whom it is meant for, anything else strikes enemies.
    std::vector<ObjectBase*> meantNear(Vec2 place, double radius, int most) const;
    void strikeAsMeant(ObjectBase& unit);
    // A burst. Tells whether anybody was there.
    bool strikeNear(Vec2 place, double radius, int most);
    // The same for something that passes, and strikes everybody once.
    void strikePassed(double radius, std::vector<const ObjectBase*>& struck);
    static constexpr int everybody = 99;
    // Shooters that live on blood heal with every hit that lands.
    void suckHp();
    // All that its skill does to one target: damage or healing, states, gold, summons. Of these a bare place
    // gets summons only.
    void dealSkillAttack(ObjectBase* target);

    // --- What is seen. Nothing is made when the map has no view.
    void createView();
    void moveTo(Vec2 place);
    // The same, and turns its picture that way.
    void flyTo(Vec2 place);
    // Lays its picture from one place to another, like a rope: lightning, a beam.
    void stretch(Vec2 from, Vec2 to);
    // The layer of the bullets; null without a view of the map.
    Node* layer() const;

    MapRuntime& runtime_;
    ObjectBase* const source_;
    ObjectBase* const target_;
    const Vec2 point_;
    BulletRow weaponConfig;
    const std::shared_ptr<const SkillRow> skillConfig;
    const int skillType;
    const int trajectory_;
    const int campId_;  // whose side it is on

    double attack_ = 0;
    bool isCri = false;
    double delay_;     // s until it starts; then 0, or below 0 by what the last frame was too long
    double time_ = 0;  // s since it started
    bool isBegan_ = false, over_ = false;
    Vec2 start_, position_;
    std::shared_ptr<Sprite> sprite_;

 private:
    void throwBack(ObjectBase& target);
    double skillAmount(ObjectBase& target);
    void dealBulletCallUnit();

    const Path* path_;
    const int pointIndex_;
};
