#pragma once
// Things that fall from the sky, one after the other: a barrel of powder, a rain of arrows, thunder. Each
// strikes whoever is near when it lands; nobody is waited for and nobody followed.

#include <vector>

#include "battle/bullets/BulletBase.h"

class DropBullet : public BulletBase {
 public:
    explicit DropBullet(Shot shot);

 private:
    struct Drop {
        Vec2 to;
        double begin;  // s of the bullet's own time
        std::shared_ptr<Sprite> view;
        bool hasLanded = false;
    };
    void tickBullet(double dt) override;
    void add(Vec2 to);
    Vec2 nextPlace();
    void choosePlaces();
    void fall(Drop& drop);
    void land(const Drop& drop);

    Vec2 from_, speed_;  // where each begins, seen from its end, and how it falls
    std::vector<Drop> drops_;
    std::vector<Vec2> rmbDropPos;  // of the item that strikes all over the map
};
