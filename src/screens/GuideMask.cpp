#include "screens/GuideMask.h"

#include "engine/Canvas.h"
#include "engine/Image.h"
#include "engine/Sprite.h"
#include "engine/Touch.h"
#include "services/animation/EffectAniCache.h"

GuideMask::GuideMask(const Node& page, const Node& target, Size hole) : hole_(hole) {
    setPosition(page.fromStage(target.toStage().apply({target.size().width / 2, target.size().height / 2})));
    const auto frame = std::make_shared<Image>();
    frame->setFixedSize({hole.width + 10, hole.height + 10});
    frame->setPicture("ui/common/lightBox.png", {20, 20, 24, 24});
    add(frame);
    add(EffectAniCache::getFingerInHall());
    TouchHandler handler;
    handler.began = [target = std::weak_ptr(target.weak_from_this())](const Touch& touch) {
        const auto still = target.lock();
        return !still || !still->covers(touch.at);
    };
    onTouch(std::move(handler));
}

void GuideMask::draw(Canvas& canvas) {
    constexpr double far = 5000;  // beyond every edge of the screen
    constexpr float dark = 180 / 255.f;
    const double x = hole_.width / 2, y = hole_.height / 2;
    for (const Rect& side : {Rect{-far, y, 2 * far, far}, Rect{-far, -far, 2 * far, far - y},
                             Rect{-far, -y, far - x, 2 * y}, Rect{x, -y, far - x, 2 * y}})
        canvas.rectangle(side, black, dark);
}
