#pragma once
// A round button of the rings that open around towers, slots and altars: a picture, and below it what it
// costs. A check mark in the picture's place means "tap again to do it"; what the level does not allow is
// grey and has a small lock.

#include <optional>

#include "engine/widgets/Widget.h"

class BitmapText;
class Sprite;

class RingButton : public Widget {
 public:
    explicit RingButton(const std::string& picture);

    void setPicture(const std::string& picture);
    void setPrice(int gold);
    int price() const { return price_; }
    // What a sale or a plunder brings stands above the button, without a coin.
    void setGain(std::optional<int> gold);

    void setChosen(bool chosen);
    bool isChosen() const { return chosen_; }
    void setLocked(bool locked);
    bool isLocked() const { return locked_; }
    // Grey while the player has less than the price.
    void setGold(int gold);
    bool isAffordable() const { return affordable_; }
    // The same for what is paid with something else.
    void setReady(bool ready);

    // Smaller and round while another one is chosen and the map below is needed.
    void stepBack(bool back);

    // Says why nothing happens: the sound of a refusal, and a word that floats above the button.
    void refuse(const std::string& why);
    void refuseForGold();

 protected:
    void lookChanged() override;

 private:
    void show();

    Sprite* face_;
    Sprite* picture_;
    Sprite* check_;
    Sprite* lock_ = nullptr;
    Node* plate_;
    BitmapText* priceText_;
    BitmapText* gainText_ = nullptr;
    int price_ = 0;
    bool chosen_ = false, locked_ = false, affordable_ = true;
};
