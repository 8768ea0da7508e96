/*
 * Leads an item through its states: idle, ready for a tap, tapped, and idle again. roundStart()
 * opens the draws in the item's waves, tick() repeats them until one wakes it, and onClick() pays
 * out and lays it down, after which a later wave can wake it again. Items that a level's rule
 * brings out use appear() and disappear() instead, which leave that state alone.
 */
#include "battle/map/JungleItem.h"

#include <algorithm>

#include "battle/map/Map.h"
#include "battle/map/ObjectEffect.h"
#include "battle/runtime/BattleDataManager.h"
#include "engine/data/Environment.h"
#include "engine/nodes/Node.h"
#include "services/math2d.h"

namespace {
// Only a rule of the level brings them out.
bool isBrought(int dayeType) {
    return dayeType == DAYE_TYPE_SIX || dayeType == DAYE_TYPE_SEVEN || dayeType == DAYE_TYPE_EIGHT;
}
bool wakesByChance(int dayeType) { return dayeType >= DAYE_TYPE_THREE && dayeType <= DAYE_TYPE_FIVE; }
}  // namespace

JungleItem::JungleItem(std::string id, Value state, Map& map)
    : RangeObject(std::move(id), std::move(state), map) {}

std::shared_ptr<Node> JungleItem::makeView() {
    auto view = RangeObject::makeView();
    view->setVisible(isVisible());
    playAni("Idle", true);
    return view;
}

void JungleItem::setDebugViewEnabled(bool enabled) {
    RangeObject::setDebugViewEnabled(enabled);
    // Items that are otherwise hidden until their rule shows them can be seen this way.
    if (isBrought(area.dayeType)) setVisible(enabled);
}

void JungleItem::roundStart(int round) {
    // The other kinds do not draw, and one that is already awake goes on waiting for its tap.
    if (!wakesByChance(area.dayeType) || isAwake() || std::ranges::count(area.checkWave, round) == 0) return;
    // Only wake() takes this back, so an item without luck goes on drawing after its wave.
    _needCheck = true;
    _checkTime = 0;
}

void JungleItem::tick(double dt) {
    RangeObject::tick(dt);
    if (!_needCheck || isAwake()) return;
    _checkTime += dt;
    if (_checkTime < area.checkCD) return;
    _checkTime = 0;
    // One draw for each checkCD: with a random of 30, the numbers 1 to 29 wake it.
    if (environment().random.between(1, 100) < area.random) wake();
}

// Who has to wake up first cannot be tapped before.
void JungleItem::wake() {
    _needCheck = false;
    // DAYE_TYPE_FIVE gets this state when its birth has been played; the others can be tapped from
    // now on.
    if (area.dayeType != DAYE_TYPE_FIVE) _dayeCurState = DAYE_STATE_CAN_CLICK;
    // This kind has no birth to play and goes straight to its waiting animation.
    if (area.dayeType == DAYE_TYPE_FOUR) return playAni("CanClick", true);
    playAni("Born", false, false, {}, [this] {
        _dayeCurState = DAYE_STATE_CAN_CLICK;
        playAni("CanClick", true);
    });
}

bool JungleItem::onClick(Vec2 at) {
    // False leaves the item as it was, and DAYE_TYPE_ONE refuses each tap.
    if (!isAwake() || area.dayeType == DAYE_TYPE_ONE || math2d::dist(position(), at) > radius_) return false;
    // From here isAwake() is false, so a second tap during the last animation brings no more gold
    // or skills.
    _dayeCurState = DAYE_STATE_AFTER_CLICK;
    if (area.addGold > 0) {
        constexpr double above = 20;
        if (Node* layer = map_.getBatchLayer())
            showEffectAt(*layer, "Add_gold", position() + Vec2{0, offsetY_ + above}, HP_BAR_ZORDER);
        BattleDataManager::addGold(area.addGold);
    }
    for (const std::string& skill : area.skillId) cast(skill);
    lieDown();
    return true;
}

void JungleItem::lieDown() {
    playAni("AfterClick", false, false, {}, [this] {
        _dayeCurState = DAYE_STATE_IDLE;
        playAni("Idle", true);
    });
}

void JungleItem::appear() {
    setVisible(true);
    // Both animations play without touching _dayeCurState, so appearing does not by itself make it
    // ready for a tap.
    playAni("Born", false, true, {}, [this] { playAni("CanClick", true); });
}

void JungleItem::disappear(std::function<void()> gone) {
    // It stays visible until the animation is over, and the caller hears of it after it is hidden.
    playAni("AfterClick", false, true, {}, [this, gone = std::move(gone)] {
        setVisible(false);
        if (gone) gone();
    });
}

// A magic circle shines through whoever stands on it, an essence too: heroes have to find them below a crowd.
int JungleItem::depth() const {
    const bool isLookedFor = area.dayeType == DAYE_TYPE_SIX || area.dayeType == DAYE_TYPE_SEVEN;
    return isLookedFor ? MAX_OBJECT_ZORDER : RangeObject::depth();
}
