#pragma once
// An older arrow. It hurts nobody by itself: what it would do is settled when it is made, and its owner hears
// whether it has hit, missed or come to nothing. It comes down a little beside its target.

#include <functional>
#include <map>
#include <optional>
#include <string>

#include "battle/bullets/CurvedBulletBase.h"

namespace spare {
struct Damage {
    double value = 0;
    bool isCri = false, isMiss = false;
};

enum class BulletState {
    INIT,
    CHARGE_START,
    CHARGING,
    FLY_START,
    FLYING,
    HIT,
    MISS,
    CANCEL,
    COMPLETE,
    DISPOSE
};

class Bullet : public CurvedBulletBase {
 public:
    using Call = std::function<void(Bullet&)>;
    struct Params {
        MapRuntime& runtime;
        ObjectBase& a;                        // who shoots
        ObjectBase* b = nullptr;              // at whom
        std::optional<double> flyDuration{};  // s; without one it depends on the way
        std::function<std::optional<Damage>(Bullet&)> damageFunction{};
        Call onHit{}, onMiss{}, onCancel{}, onDispose{};
    };
    explicit Bullet(Params params);
    ~Bullet() override;

    // Makes one that the battle ticks and keeps until it is over.
    static Bullet& fire(Params params);
    // One for every enemy near a point.
    static std::vector<Bullet*> aoe(Params params, Vec2 point, double range);

    BulletState state = BulletState::INIT;
    std::optional<Damage> damage;
    // "bullet" flies; others, such as "hit", are made when they are asked for and go with the bullet. Nothing
    // for "charge" and "cancel", and on a map that nobody sees.
    Sprite* getSprite(const std::string& key);
    void dispose();

 private:
    void fireBegan() override;
    void tickBullet(double dt) override;
    void land() override;
    bool isHit() const;
    void enter(BulletState next, const Call& tell);
    void removeSprites();

    Params params_;
    std::map<std::string, std::shared_ptr<Sprite>> sprites_;
};
}  // namespace spare
