#include "battleui/towers/RingButton.h"

#include <utility>

#include "battleui/BattlePanel.h"
#include "engine/nodes/BitmapText.h"
#include "engine/nodes/Sprite.h"
#include "services/Flourish.h"
#include "tables/WordLanguage.h"

namespace {
constexpr Vec2 middle{45, 45};
constexpr Colour tooDear{155, 155, 155}, gain{255, 232, 60}, underFinger{200, 175, 150};
}  // namespace

RingButton::RingButton(const std::string& picture) {
    setAnchor({0.5, 0.5});
    face_ = &add(std::make_shared<Sprite>("ui/fight/tower/towerBtnBg.png"));
    setSize(face_->size());
    face_->setPosition(middle);
    picture_ = &add(std::make_shared<Sprite>(picture));
    check_ = &add(std::make_shared<Sprite>("ui/fight/tower/build.png"));
    for (Sprite* part : {picture_, check_}) part->setPosition(middle + Vec2{0, 7});
    plate_ = &add(std::make_shared<Sprite>("ui/fight/tower/towerMoney.png"));
    plate_->setPosition(middle - Vec2{0, 31});
    priceText_ = &plate_->add(figures("", 21));
    priceText_->setPosition(plate_->size().middle() + Vec2{11, -0.4});
    plate_->setVisible(false);
    show();
}

void RingButton::lookChanged() { face_->setColour(isPressed() ? underFinger : white); }

void RingButton::setPicture(const std::string& picture) { picture_->setPicture(picture); }

void RingButton::setPrice(int gold) {
    price_ = gold;
    priceText_->setText(std::to_string(gold));
    show();
}

void RingButton::setGain(std::optional<int> gold) {
    if (!gainText_) {
        gainText_ = &add(figures("", 25));
        gainText_->setPosition(middle + Vec2{0, 54});
        gainText_->setColour(gain);
        picture_->setPosition(middle);
    }
    gainText_->setText(gold ? std::to_string(*gold) : "");
}

void RingButton::setChosen(bool chosen) {
    chosen_ = chosen;
    show();
}

void RingButton::setLocked(bool locked) {
    locked_ = locked;
    if (locked && !lock_) {
        lock_ = &add(std::make_shared<Sprite>("ui/fight/lock.png"));
        lock_->setPosition(middle + Vec2{24, -22});
        lock_->setScale(0.5);
    }
    show();
}

void RingButton::setGold(int gold) { setReady(price_ <= gold); }

void RingButton::setReady(bool ready) {
    affordable_ = ready;
    show();
}

void RingButton::stepBack(bool back) {
    constexpr double smaller = 0.7;
    if (std::exchange(isRound, back) != back) setScale(scale() * (back ? smaller : 1 / smaller));
}

void RingButton::show() {
    picture_->setVisible(!chosen_ || locked_);
    check_->setVisible(chosen_ && !locked_);
    plate_->setVisible(price_ > 0 && !locked_);
    if (lock_) lock_->setVisible(locked_);
    picture_->setGrey(!affordable_ || locked_);
    check_->setGrey(!affordable_);
    priceText_->setColour(affordable_ ? white : tooDear);
}

void RingButton::refuse(const std::string& why) { ::refuse(*this, why); }

void RingButton::refuseForGold() { refuse(WordLanguage("NoGold")); }
