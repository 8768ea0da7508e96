/*
 * Turns two kinds of boss news into a head icon and a bar. Both end in _setData, which drops news
 * that changes nothing and leaves the drawing to _renderHp; that either jumps to the new share or
 * moves bar and glow there within a second, and _hpActionComplete settles what stays visible. The
 * handlers are registered once, in the constructor, but do nothing before createView has made the
 * bar, nor after removeView has dropped it.
 */
#include "spare/BossFightView.h"

#include "battle/behaviors/DestroyedBehavior.h"
#include "battle/map/ObjectBase.h"
#include "engine/nodes/Actions.h"
#include "engine/nodes/Stage.h"
#include "spare/LayoutParser.h"

namespace spare {
namespace {
// The bar is 395 wide and reaches from 70 to 465; its middle lies at 47.5, 5 less than half the
// height.
constexpr double width = 500, height = 105, barLeft = 70, barWidth = width - barLeft - 35,
                 middle = height / 2 - 5;
constexpr int running = 1;  // marks the way of bar and glow, which may play an animation besides
}  // namespace

// The boss must have a DestroyedBehavior. An empty resId falls back on the boss's mainID_, so that
// the head always has a name to look for.
Value newsOf(const ObjectBase& boss) {
    const auto& body = *boss.get<DestroyedBehavior>();
    const std::string& look = boss.state_["resId"].text();
    return Value::Record{
        {"hp", body.getHp()}, {"maxHp", body.getMaxHp()}, {"resId", look.empty() ? boss.mainID_ : look}};
}

BossFightView::BossFightView() {
    name = "BossFightView";
    setSize({width, height});
    setVisible(false);
    listen(FIGHT_BOSS_SHOW, [this](const Value& boss) { _bossShowEventHandle(boss); });
    listen(FIGHT_BOSS_HP_CHANGE_EVENT, [this](const Value& boss) { _changeEventHandle(boss); });
    listen(BattleRoundBegin, [this](const Value&) { setVisible(false); });
}

// May be called again: the parts are made only while there is no bar, and later calls just place
// the view and add it to the parent. With a parent, the view must already be owned by a
// shared_ptr.
void BossFightView::createView(Node* parent) {
    if (!shown_.bar) {
        using namespace LayoutParser;
        createSprite({.parent = this,
                      .src = "Battle.boss_hp_bg",
                      .scale9Grid = Rect{120, 0, 5, height},
                      .width = width,
                      .height = height,
                      .x = width / 2,
                      .y = height / 2})
            .setColour({60, 50, 70});
        // Anchored at its left edge, so that scaling it in x shortens it from the right only.
        shown_.bar = &createSprite({.parent = this,
                                    .src = "Battle.boss_hp_thumb",
                                    .scale9Grid = Rect{10, 0, 20, 34},
                                    .width = barWidth,
                                    .height = 34,
                                    .x = barLeft,
                                    .y = middle,
                                    .anchor = "0,0.5"});
        shown_.bar->setColour({200, 30, 40});
        shown_.glow = &createAnim(
            {.parent = this, .src = "anim/BossBloodDown2", .x = 295, .y = middle, .anchor = "0,0.5"});
        shown_.blood = &createAnim(
            {.parent = this, .src = "anim/BossBloodDown", .x = 295, .y = middle, .anchor = "0,0.5"});
        setVisible(false);
    }
    setPosition({340, stage().size().height - 45 - height / 2});
    if (parent) parent->add(shared_from_this());
}

// The pointers in shown_ lead to the children just removed, so they have to be cleared with them;
// the empty bar also tells createView to build anew.
void BossFightView::removeView() {
    removeChildren();
    shown_ = {};
}

// Whoever was shown before is forgotten: two bosses may have the same hit points.
void BossFightView::_bossShowEventHandle(const Value& boss) {
    if (!shown_.bar || !boss.isRecord()) return;
    _initBossHead(boss["resId"].text());
    setVisible(true);
    shown_.hp = shown_.percent = -1;
    _setData(boss, false);
}

void BossFightView::_changeEventHandle(const Value& boss) {
    if (shown_.bar && boss.isRecord()) _setData(boss, true);
}

void BossFightView::_initBossHead(const std::string& resourceId) {
    if (resourceId == shown_.resourceId) return;
    shown_.resourceId = resourceId;
    if (shown_.head) shown_.head->remove();
    constexpr double drawn = 96, seen = 61;
    // The picture is laid out 96 wide and scaled by 61/96, about 0.64, so that it is seen 61 wide.
    shown_.head = &LayoutParser::createSprite({.parent = this,
                                               .src = "/Icon." + resourceId + "_circular",
                                               .width = drawn,
                                               .height = drawn,
                                               .x = 48,
                                               .y = 42.5,
                                               .scale = seen / drawn});
}

void BossFightView::_setData(const Value& boss, bool isUseAnim) {
    const double hp = boss["hp"].number(), most = boss["maxHp"].number();
    if (hp == shown_.hp) return;
    shown_.hp = hp;
    // 300 of 1200 points give 0.25; a boss without maximum points counts as empty instead of
    // dividing by zero.
    const double percent = most > 0 ? hp / most : 0;
    if (percent == shown_.percent) return;
    shown_.percent = percent;
    _renderHp(isUseAnim);
}

void BossFightView::_renderHp(bool isUseAnim) {
    // At a share of 0.25 the end of the bar lies at 70 + 395 * 0.25 = 168.75.
    const Vec2 end{barLeft + barWidth * shown_.percent, middle}, scale{shown_.percent, 1};
    // A second blow may come while the bar still runs. Without stopping, two moves would pull at
    // it, and the older one's closing call would hide the glow too early.
    shown_.bar->stopActions(running);
    shown_.glow->stopActions(running);
    shown_.blood->setPosition(end);
    if (!isUseAnim) {
        shown_.bar->setScale(scale);
        shown_.glow->setPosition(end);
        return _hpActionComplete();
    }
    shown_.glow->setVisible(true);
    shown_.glow->run(moveTo(1, end), running);
    shown_.bar->run(sequence(scaleTo(1, scale), call([this] { _hpActionComplete(); })), running);
    // At zero the blood goes at once, the whole view only when the bar has run down. After that
    // only FIGHT_BOSS_SHOW makes it visible again, not a change of points.
    if (shown_.percent <= 0) shown_.blood->setVisible(false);
}

void BossFightView::_hpActionComplete() {
    shown_.glow->setVisible(false);
    shown_.blood->setVisible(shown_.percent > 0 && shown_.percent < 1);
    if (shown_.percent <= 0) setVisible(false);
}
}  // namespace spare
