#pragma once
// An arrow, or whatever else is thrown at one target: it hits only if the target is there when it comes down.
// The final arrow towers add poison, damage that grows with each hit, and arrows that burst into flames.

#include "battle/bullets/CurvedBulletBase.h"

struct TowerTalentRow;

class ArrowBullet : public CurvedBulletBase {
 public:
    explicit ArrowBullet(Shot shot);

 private:
    void land() override;
    bool checkHit() const;
    void hit();
    double stackSoulDamage(const TowerTalentRow& talent);
    void scaleFlyTime();
    void showStuckArrow();
    void showDodgedHit();
    void showBrokenArrow();
};
