#pragma once
// The snowball of levels 7 to 9: once awake it rolls down the mountain and freezes the towers on its way. The
// player may break it before, with a few taps.

#include "battle/map/JungleItem.h"

class Snowball : public JungleItem {
 public:
    Snowball(std::string id, Value state, Map& map);

    void tick(double dt) override;
    bool onClick(Vec2 at) override;
    int depth() const override;

 private:
    void roll(double dt);
    void freezeTowers();
    bool reaches(const ObjectBase& tower) const;
    // Back to where it lay.
    void lieDown() override;

    const Vec2 start_;
    int xueQiuClickCount = 0;
    std::vector<int> frozen_;  // towers that it has struck on this way, by index
};
