#include "services/Flourish.h"

#include <algorithm>

#include "engine/nodes/Label.h"
#include "engine/nodes/Sprite.h"
#include "engine/nodes/Stage.h"
#include "engine/widgets/Widget.h"
#include "services/AudioMgr.h"
#include "services/Settings.h"

void popIn(Node& node, double scale) {
    node.stopActions();
    node.setScale(scale / 2);
    node.run(scaleTo(0.21, scale, ease::backOut));
}

void popOut(Node& node, double scale, std::function<void()> done) {
    node.stopActions();
    node.run(sequence(scaleTo(popOutTime, scale / 2), call(std::move(done))));
}

void hearOnceSeen(Widget& control) {
    constexpr double untilSeen = 0.7;
    control.setTouchable(false);
    control.after(untilSeen, [&control] { control.setTouchable(true); });
}

void bump(Node& node, double scale) {
    node.stopActions();
    node.setScale(scale);
    node.run(sequence(scaleTo(0.08, 1.35 * scale, ease::out), scaleTo(0.18, scale, ease::inOut)));
}

ActionPtr breathe(double seconds, double most, double least) {
    return forever(sequence(scaleTo(seconds, most, ease::inOut), scaleTo(seconds, least, ease::inOut)));
}

Node& pointAt(Node& control) {
    if (Node* old = control.find("finger_1")) old->remove();
    Node& hand = control.add(std::make_shared<Sprite>("ui/hall/wordMap/handTips.png"), 11);
    hand.name = "finger_1";
    hand.setScale(0.8);
    hand.setPosition({control.size().width - 10, control.size().height - 20});
    hand.run(forever(sequence(jumpBy(0.8, {}, 15, 2), delay(0.25))));
    return hand;
}

Node& floatText(Node& parent, const std::string& text, Vec2 at, Colour colour) {
    const TextStyle look{.size = 28, .colour = colour, .outline = 3, .font = GLOBAL_FONTNAME};
    constexpr double rise = 24;
    if (Node* said = parent.find(text)) said->remove();
    Node& word = parent.add(std::make_shared<Label>(text, look), 10);
    word.name = text;
    const Transform toStage = parent.toStage();
    const Vec2 seen = toStage.apply(at);
    const double above = (rise + word.size().height / 2) * toStage.d,
                 half = word.size().width / 2 * toStage.d;
    const Size screen = stage().size();
    const Vec2 whole{std::clamp(seen.x, half, std::max(half, screen.width - half)),
                     std::min(seen.y, screen.height - above)};
    word.setPosition(at + (whole - seen) * (1 / toStage.d));
    word.run(moveBy(0.7, {0, rise}, ease::out));
    word.run(sequence(delay(1.2), fadeOut(0.3), removeSelf()));
    return word;
}

void refuse(Node& parent, const std::string& why, Vec2 at, Colour colour) {
    AudioMgr::playSound(AudioMgr::allUIEffect::Error);
    floatText(parent, why, at, colour);
}

void refuse(Node& control, const std::string& why) {
    constexpr double overFinger = 40;
    refuse(control, why, control.size().middle() + Vec2{0, overFinger});
}
