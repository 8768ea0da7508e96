#include "battleui/counters/ObjectDetailPanel.h"

#include <cmath>

#include "battle/map/Map.h"
#include "battle/map/ObjectBase.h"
#include "battle/map/TowerObject.h"
#include "battle/runtime/MapRuntime.h"
#include "engine/nodes/Actions.h"
#include "engine/nodes/BitmapText.h"
#include "engine/nodes/Label.h"
#include "engine/nodes/Sprite.h"
#include "services/Settings.h"
#include "tables/TowerProperties.h"

namespace {
constexpr Colour green{141, 242, 90}, sand{255, 233, 168};
constexpr double slide = 0.2, width = 550, height = 94, nameWidth = 118, figureHeight = 28;

struct Stat {
    const char* icon;
    double Attributes::*value;  // null: a tower's attack rate, which is told in a word
    bool isPlain = false;       // its changes are not told
};
using Stats = std::array<Stat, 3>;
constexpr Stat life{"hp", &Attributes::maxHp, true}, attack{"attack", &Attributes::attack},
    armour{"armor", &Attributes::armor};
constexpr Stats ofHeroes = {life, attack, armour}, ofMonsters = {life, armour, {"speed", &Attributes::speed}},
                ofTowers = {attack, {"cooldown", nullptr}, {"fireRangeIcon", &Attributes::fireRange}};

std::string signedNumber(double change) {
    const int whole = static_cast<int>(std::ceil(change));
    return whole == 0 ? "" : (whole > 0 ? "+" : "") + std::to_string(whole);
}

// Broken at the space nearest to its middle.
std::string inTwoParts(std::string name) {
    const std::size_t middle = name.size() / 2, before = name.rfind(' ', middle),
                      after = name.find(' ', middle);
    const std::size_t best =
        after == name.npos || (before != name.npos && middle - before < after - middle) ? before : after;
    if (best != name.npos) name[best] = '\n';
    return name;
}
}  // namespace

ObjectDetailPanel::ObjectDetailPanel() {
    name = "ObjectDetailPanel";
    setScale(battleScale());
    setVisible(false);
    add(std::make_shared<Sprite>("ui/fight/objectDetail/objectDetailBg.png")).setPosition({0, height / 2});
    name_ = &add(std::make_shared<Label>(
        "", TextStyle{.size = 34, .colour = sand, .outline = 3, .font = GLOBAL_FONTNAME}));
    name_->setAnchor({0, 0.5});
    name_->setPosition({-250, 40});
    const auto addText = [this](auto text) {
        Node& added = add(text);
        added.setAnchor({0, 0.5});
        return text.get();
    };
    for (Slot& slot : slots_) {
        const double x = -112 + 136.0 * (&slot - slots_.data());
        slot = {&add(std::make_shared<Sprite>()), addText(figures("")), addText(figures("")),
                addText(std::make_shared<Label>(
                    "", TextStyle{.size = 26, .outline = 3, .font = GLOBAL_FONTNAME}))};
        slot.icon->setPosition({x, 42});
        slot.change->setColour(green);
        for (Node* text : {static_cast<Node*>(slot.base), static_cast<Node*>(slot.word)})
            text->setPosition({x + 22, 41});
    }
}

void ObjectDetailPanel::show(const ObjectBase& unit) {
    shown_ = unit.id_;
    kind_ = unit.mainID_;
    name_->setText(unit.fighter_->name);
    constexpr double readable = 0.62, half = 0.75;
    const bool isLong = name_->size().width * readable > nameWidth;
    if (isLong) name_->setText(inTwoParts(unit.fighter_->name));
    fitWidth(*name_, nameWidth, isLong ? half : 1);
    const Stats& stats = unit.has(BehaviorKind::Tower)     ? ofTowers
                         : unit.has(BehaviorKind::Monster) ? ofMonsters
                                                           : ofHeroes;
    for (std::size_t i = 0; i < stats.size(); ++i) {
        const Stat& stat = stats[i];
        const Slot& slot = slots_[i];
        slot.icon->setPicture("ui/fight/" + std::string(stat.icon) + ".png");
        slot.word->setVisible(!stat.value);
        slot.base->setVisible(stat.value);
        slot.change->setVisible(stat.value);
        if (!stat.value) {
            constexpr double wordWidth = 88;
            slot.word->setText(static_cast<const TowerObject&>(unit).row().speedText);
            fitWidth(*slot.word, wordWidth);
            continue;
        }
        const double base = unit.originalPro_.*stat.value;
        slot.base->setText(std::to_string(static_cast<int>(std::ceil(base))));
        slot.change->setText(stat.isPlain ? "" : signedNumber(unit.attributes.*stat.value - base));
        fit(slot);
    }
    if (!isVisible()) setPosition({position().x, -height * battleScale()});
    isUp_ = true;
    setVisible(true);
    slideTo(0);
}

// A large number and its change share the room before the next icon, or before the frame.
void ObjectDetailPanel::fit(const Slot& slot) const {
    const double room = &slot == &slots_.back() ? 82 : 104;
    const Size base = slot.base->size();
    const double scale =
        std::min(figureHeight / base.height, room / (base.width + slot.change->size().width));
    for (Node* number : {slot.base, slot.change}) number->setScale(scale);
    slot.change->setPosition(slot.base->position() + Vec2{base.width * scale, 0});
}

void ObjectDetailPanel::hide() {
    if (!isUp_) return;
    isUp_ = false;
    slideTo(-height * battleScale());
}

Rect ObjectDetailPanel::place() const {
    const double unit = battleScale();
    return {position().x - width / 2 * unit, 0, width * unit, height * unit};
}

void ObjectDetailPanel::slideTo(double y) {
    showTime = 0;
    stopActions();
    run(sequence(moveTo(slide, {position().x, y}), call([this] { setVisible(isUp_); })));
}

void ObjectDetailPanel::tick(double seconds) {
    constexpr double readable = 2.5;
    showTime += seconds;
    if (isUp_ && showTime > readable) hide();
    const ObjectBase* unit = isUp_ ? rt->map_.getObject(shown_) : nullptr;
    if (unit && unit->mainID_ != kind_) show(*unit);  // a tower has grown
}
