#pragma once
// One hero at the edge of the battle: portrait, hit points on the left, experience on the right, level. While
// the hero is dead the portrait is grey and gets its colour back as the return comes nearer.

#include <string>
#include <vector>

#include "engine/widgets/Widget.h"

class Bar;
class BitmapText;
class ObjectBase;
class Sprite;
class Tomb;

class HeroButton : public Widget {
 public:
    explicit HeroButton(const ObjectBase& hero);

    // `tomb` is null while the hero lives, and until the stone stands.
    void show(const ObjectBase& hero, const Tomb* tomb);
    // The bonds in which the hero takes part.
    void addBond(const std::string& icon);

    void setSelected(bool selected);
    bool isSelected() const;

 private:
    Sprite& addPart(const std::string& picture, Vec2 fromMiddle = {}, int zOrder = 0);
    Bar& addBar(const std::string& picture, Vec2 fromMiddle);

    Sprite* halo_;
    Sprite* rays_;
    Bar* hp_;
    Bar* exp_;
    Bar* grey_;
    Node* relive_;
    Sprite* flag_;
    BitmapText* level_;
    int bonds_ = 0;
};
