#pragma once
// A hero's skill at the bottom of the battle, with the hero's flag. While the skill rests it is grey, and a
// dark cover sinks over it; when it is ready it glitters.

#include <string>

#include "engine/widgets/Widget.h"

class Bar;
class Sprite;
struct SkillRow;

class HeroSkillButton : public Widget {
 public:
    explicit HeroSkillButton(const SkillRow& skill);

    const std::string skillID;
    // The share of its rest that is left, 0 when it is ready.
    void setRest(double share);
    // It waits for its place on the map.
    void setSelected(bool selected) const;

    // Charges of a bond, 0 to 5; the dots appear with the first call.
    void setCharges(int charges);

 private:
    Sprite* frame_;
    Sprite* icon_;
    Bar* progress_;
    Sprite* mask_;
    Sprite* cdOnEff_;
    Sprite* selected_;
    std::vector<Sprite*> insideImgs_;
};
