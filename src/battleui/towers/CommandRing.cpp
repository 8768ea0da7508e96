#include "battleui/towers/CommandRing.h"

#include <limits>

#include "battle/map/Map.h"
#include "battle/map/MapCamera.h"
#include "battle/runtime/MapRuntime.h"
#include "battleui/Fingers.h"
#include "battleui/heroes/HeroSeats.h"
#include "battleui/towers/RangeEllipse.h"
#include "battleui/towers/RingButton.h"
#include "engine/data/Environment.h"
#include "engine/nodes/Sprite.h"
#include "engine/nodes/Stage.h"
#include "services/Flourish.h"
#include "services/animation/EffectAniCache.h"
#include "services/viewMgr.h"

static constexpr double air = 4;  // between a button and whatever it keeps clear of

CommandRing::CommandRing(const std::string& circlePicture) {
    setVisible(false);
    setScale(battleScale());
    ground_ = &add(std::make_shared<Node>());
    // In front of texts beside the ring, so that words can float up from the buttons.
    buttons_ = &add(std::make_shared<Node>(), 2);
    buttons_->add(std::make_shared<Sprite>(circlePicture), -1);
    preview_ = &ground_->add(std::make_shared<Sprite>(), 1);
}

void CommandRing::open(Vec2 mapPlace) {
    place_ = mapPlace;
    openFor_ = 0;
    isHide = false;
    setVisible(true);
    popIn(*buttons_);
    showPreview("");
    tick(0);
}

void CommandRing::hide() {
    if (isHide) return;
    isHide = true;
    ground_->setVisible(false);
    if (box_) box_->hide();
    popOut(*buttons_, 1, [this] { setVisible(false); });
    closed();
}

void CommandRing::tick(double seconds) {
    if (!isVisible()) return;
    reveal(seconds);
    follow();
    stepAside();
    if (box_ && box_->isVisible()) {
        box_->follow(buttons_->position().x);
        box_->tick(seconds);
    }
    if (isOpen()) update();
}

// In the upper corners it also keeps clear of the counters there. While the map moves for it, a quick tap
// would meet another button than the one that was meant.
void CommandRing::reveal(double seconds) {
    constexpr double corner = 420, counters = 95, time = 0.4, haste = 14;
    openFor_ += seconds;
    if (!isOpen() || openFor_ > time) return;
    const double unit = battleScale();
    const Size screen = stage().size() * (1 / unit);
    const Vec2 at = position() * (1 / unit);
    const bool isInCorner = at.x < corner || at.x > screen.width - corner;
    const double top = screen.height - reach_ - (isInCorner ? counters : 0);
    const double left = std::min(showsOnTheLeft_, screen.width / 2);
    const Vec2 best{std::clamp(at.x, left, screen.width - reach_), std::clamp(at.y, reach_, top)};
    if (openFor_ == 0 && (best - at).length() > fingertip) viewMgr::holdTaps(*this);
    const Vec2 way = (best - at) * (unit * std::min(1.0, seconds * haste));
    rt->map_.getCamera().lean(way);
}

void CommandRing::follow() {
    const MapCamera& camera = rt->map_.getCamera();
    setPosition(camera.convertToWorldPosition(place_.x, place_.y));
    ground_->setScale(camera.actualScale() / battleScale());
    if (isOpen()) ground_->setVisible(true);
}

bool CommandRing::isOver(const Rect& place) const {
    if (!isVisible()) return false;
    const bool isTold = box_ && box_->isVisible();
    return !reach().cutTo(place).isEmpty() || (isTold && !box_->place().cutTo(place).isEmpty());
}

// Where a button lies on the screen, also while it still pops up.
Rect CommandRing::placeOf(const RingButton& button) const {
    const double unit = battleScale();
    const Size size = button.size() * (button.scale().x * unit);
    const Vec2 corner = position() + (buttons_->position() + button.position()) * unit - size.middle();
    return {corner.x, corner.y, size.width, size.height};
}

Rect CommandRing::reach() const {
    constexpr double far = std::numeric_limits<double>::max();
    Vec2 low{far, far}, high{-far, -far};
    for (const RingButton* button : all_) {
        if (!button->isVisible()) continue;
        const Rect place = placeOf(*button);
        low = {std::min(low.x, place.x), std::min(low.y, place.y)};
        high = {std::max(high.x, place.x + place.width), std::max(high.y, place.y + place.height)};
    }
    return {low.x, low.y, high.x - low.x, high.y - low.y};
}

// How far the buttons have to go to the right, so that none is cut off or covers a hero.
double CommandRing::missingOnTheLeft() const {
    const double unit = battleScale(), heroesEnd = stage().size().height / 2 + HeroSeats::lowest() * unit;
    double missing = 0;
    for (const RingButton* button : all_) {
        if (!button->isVisible()) continue;
        const Rect place = placeOf(*button);
        const double edge = place.y + place.height > heroesEnd ? heroColumn * unit : 0;
        missing = std::max(missing, edge + air * unit - place.x);
    }
    return missing;
}

// Not for ever: a ring whose place is dragged out of sight goes with it.
void CommandRing::stepAside() {
    constexpr double most = 70;
    buttons_->setPosition({});
    const double unit = battleScale(), edge = air * unit;
    const Rect wish = reach();
    const Size screen = stage().size();
    const double right = missingOnTheLeft(), left = std::min(0.0, screen.width - edge - wish.x - wish.width),
                 up = std::max(0.0, edge - wish.y),
                 down = std::min(0.0, screen.height - edge - wish.y - wish.height);
    const auto way = [&](double forth, double back) {
        return std::clamp((forth > 0 ? forth : back) / unit, -most, most);
    };
    buttons_->setPosition({way(right, left), way(up, down)});
}

RingButton& CommandRing::addButton(const std::string& id, const std::string& picture, double scaleOnDesktop) {
    RingButton& button = buttons_->add(std::make_shared<RingButton>(picture));
    button.name = id;
    if (environment().isDesktop()) button.setScale(scaleOnDesktop);
    all_.push_back(&button);
    return button;
}

RangeEllipse& CommandRing::addRange(const std::string& quarterPicture) {
    RangeEllipse& range = ground_->add(std::make_shared<RangeEllipse>(quarterPicture));
    range.setVisible(false);
    return range;
}

Node& CommandRing::newFinger(Node& parent) {
    const auto finger = EffectAniCache::getEffectAniCache("Finger", true).sprite;
    finger->name = "finger";
    finger_ = finger;
    return parent.add(finger, 5);
}

void CommandRing::pointAt(RingButton* button) {
    if (const auto old = finger_.lock()) old->remove();
    if (!button || button->isLocked()) return;
    Node& finger = newFinger(*button);
    finger.setRotation(-90);  // from above: the price stays readable
    finger.setPosition(button->size().middle());
}

void CommandRing::pointAt(Vec2 mapPlace) {
    pointAt(nullptr);
    newFinger(*ground_).setPosition(mapPlace - place_);
}

bool CommandRing::isClear(Vec2 mapPlace) const {
    constexpr double finger = 30;
    const Vec2 at = (mapPlace - place_) * ground_->scale().x - buttons_->position();
    return std::ranges::none_of(all_, [at](const RingButton* button) {
        const double reach = button->size().width / 2 * button->scale().x + finger;
        return button->isVisible() && (at - button->position()).length() < reach;
    });
}

void CommandRing::showPreview(const std::string& picture, Vec2 fromPlace) {
    preview_->setVisible(!picture.empty());
    if (picture.empty()) return;
    preview_->setPicture(picture);
    preview_->setPosition(fromPlace);
}
