#pragma once
// The two pages beside a hero in the older hero home: fourteen values, and who he is.

#include <array>

#include "engine/nodes/Layout.h"

class Label;
struct HeroRow;

namespace spare {
class HeroAttributePanel : public Node {
 public:
    explicit HeroAttributePanel(Size size);
    // What the hero has on the first level of a battle stays in his row.
    void updateData(HeroRow& hero);

 private:
    std::array<Label*, 14> outlineLabel;
};

class HeroOutlinePanel : public Node {
 public:
    explicit HeroOutlinePanel(Size size);
    void updateData(const HeroRow& hero);

 private:
    Label* descLabel;
};
}  // namespace spare
