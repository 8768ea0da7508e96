#include "battleui/guides/BattleGuides.h"

#include <algorithm>
#include <array>

#include "battle/behaviors/TowerLocationBehavior.h"
#include "battle/map/Map.h"
#include "battle/map/MapCamera.h"
#include "battle/map/TowerObject.h"
#include "battle/runtime/BattleDataManager.h"
#include "battle/runtime/FirstPlays.h"
#include "battle/runtime/MapRuntime.h"
#include "battleui/BattleUI.h"
#include "battleui/counters/RoundStartBtnPanel.h"
#include "battleui/guides/GameTips.h"
#include "battleui/guides/TipsBtnPanel.h"
#include "battleui/heroes/HeroSkillBtnPanel.h"
#include "engine/data/Value.h"
#include "engine/widgets/Widget.h"
#include "services/EventNames.h"
#include "services/GlobalData.h"
#include "services/math2d.h"
#include "tables/TowerProperties.h"

using FirstPlays::isFirstPlayOf;

namespace {
constexpr int aboveEverybody = 100000;
}  // namespace

BattleGuides::BattleGuides(BattleUI& battleUI) : battleUI_(battleUI) {
    name = "BattleGuides";
    listen(EventNames::SHOW_PLUNDER_GUIDE_TIPS, [this](const Value&) { onShowPlunderGuideTips(); });
}

// --- Pages

void BattleGuides::setRuntime(MapRuntime& runtime) {
    BattlePanel::setRuntime(runtime);
    beginLevel();
}

void BattleGuides::onRestart() {
    show({});
    shown_.clear();
    helpComesIn_.reset();
    knowsTowers_ = false;
    idle_ = chance_ = ignored_ = heroSignTime_ = 0;
    ignoredInWave_.clear();
    knowsHeroes_ = isLed_ = false;
    letGo_.clear();
    beginLevel();
}

void BattleGuides::beginLevel() {
    const int level = rt->gameLv;
    const bool isModeThree = rt->gameMode == GAME_MODE_THREE;
    if (isModeThree) battleUI_.tipsBtnPanel->addOneBtn(TipsType_ModeThree);
    isReading_ = isModeThree || (isFirstPlayOf(level) && GameTips::hasGuide(level));
    if (!isReading_) return;
    const auto closed = [this] { isReading_ = false; };
    battleUI_.addPage(std::make_shared<GameTips>(battleUI_, GameTips::Guide{.closed = closed}));
}

void BattleGuides::tip(TipsType tip) {
    if (known_.contains(tip) || !shown_.insert(tip).second) return;
    const auto page = std::make_shared<GameTips>(battleUI_, tip);
    battleUI_.addPage(page);
    battleUI_.passLateTap(*page);
}

void BattleGuides::guideWhenRoundStart(int round) {
    constexpr int heroesWalk = 1, heroesCast = 3;
    if (round == heroesWalk) tip(TipsType_HeroMove);
    if (round == heroesCast) battleUI_.heroSkillBtnPanel->fourRoundStart();
}

// Once there is somebody to take gold from.
void BattleGuides::onShowPlunderGuideTips() {
    if (GlobalData::getPlunderCount() > 0 || battleUI_.isBusy()) return;
    const auto isNear = [this](const ObjectBase* monster) {
        return std::ranges::any_of(rt->soldierTowers_, [&](const ObjectBase* altar) {
            const double range = static_cast<const TowerObject*>(altar)->row().plunderRange;
            return math2d::pointInEllipse(altar->centre(), monster->centre(), range);
        });
    };
    if (std::ranges::any_of(rt->map_.simpleMonsters, isNear)) tip(TipsType_JiTanPlunder);
}

// Not again in a battle that begins anew.
void BattleGuides::onShowSummonGuideTips() {
    if (battleUI_.isBusy()) return;
    tip(TipsType_JiTanSummon);
    known_.insert(TipsType_JiTanSummon);
}

// --- Signs

void BattleGuides::startRound(int round) {
    ignoredInWave_.clear();
    reach_.clear();  // a road may have opened
    constexpr int firstHelp = 2;
    if (round != firstHelp || rt->gameMode != GAME_MODE_ONE) return;
    if (rt->gameLv == 6) helpComesIn_ = 0;
    if (isFirstPlayOf(5)) helpComesIn_ = 5;
}

std::string BattleGuides::slotOpened(const ObjectBase& slot) {
    idle_ = 0;
    isLed_ = true;
    if (hint_ && hint_->target == slot.id_) {
        ignoredInWave_.clear();
        return hint_->tower;
    }
    if (isFirstPlayOf(1) && rt->towers_.empty()) return firstTower;
    isLed_ = false;
    if (!slot.get<TowerLocationBehavior>()->tower) knowsTowers_ = true;
    return "";
}

// A tap may come a little after the sign that asked for it.
bool BattleGuides::isHeroLed() const {
    constexpr double late = 1;
    return heroSignTime_ > 0 && rt->time_ - heroSignTime_ < late;
}

void BattleGuides::heroSent() {
    knows(TipsType_HeroMove);
    if (!isHeroLed()) knowsHeroes_ = true;
}

bool BattleGuides::altarOpened() {
    idle_ = 0;
    helpComesIn_.reset();
    isLed_ = hint_ && hint_->box == TipsBox::CallSummon;
    return isLed_;
}

void BattleGuides::tick(double seconds) {
    if (!rt->paused_) countTime(seconds);
    holdsMap_ = isBrought_ || (holdsMap_ && battleUI_.isBusy());
    // One thing at a time. A ring in which nothing happens is forgotten.
    if (rt->paused_ || (battleUI_.isRingOpen() && idle_ < (isLed_ ? 2 * patience : patience))) {
        if (const auto sign = box_.lock()) sign->setVisible(false);
        return;
    }
    const std::optional<Hint> next = rt->over_ || isReading_ ? std::nullopt : nextHint();
    const bool isNew = next != hint_ || hasLeftWithTheMap();
    ignored_ = isNew ? 0 : ignored_ + seconds;
    if (isNew || (next && box_.expired())) show(next);
    const auto sign = box_.lock();
    if (!sign) return;
    sign->setVisible(true);
    keepInSight(*sign, seconds);
    if (hint_->box == TipsBox::ChooseHero || hint_->box == TipsBox::SendHeroHere) heroSignTime_ = rt->time_;
    if (hint_->box == TipsBox::CallSummon && ignored_ > longEnough) helpComesIn_.reset();
    // Who looks for a place has followed the one before.
    if (battleUI_.isHandFull())
        ignoredInWave_.clear();
    else if (BattleDataManager::getIsRoundStarted())
        ignoredInWave_[hint_->box] += seconds;
}

void BattleGuides::countTime(double seconds) {
    if (helpComesIn_) *helpComesIn_ -= seconds;
    idle_ += seconds;
    const bool isChance =
        (isTeaching() || isShowingBoss()) && battleUI_.heroSkillBtnPanel->readySkill() && crowd();
    chance_ = isChance ? chance_ + seconds : 0;
}

// The map comes to a slot's sign, which stands or hangs where there is room by then; a crowd's sign goes with
// the crowd; and words step aside from what hides them and from what one could not tap below them.
void BattleGuides::keepInSight(TipsBoxPanel& sign, double seconds) {
    if (isBrought_) bring(seconds);
    if (hint_->box == TipsBox::CastSkillHere || !hint_->tower.empty())
        placeOver(*rt->map_.getObject(hint_->target));
    // Fingers miss a slot's middle, so its edges stay free as far as there is room.
    const bool isSeen = std::ranges::any_of(std::array{1.0, 0.75, 0.5, 0.0},
                                            [&](double share) { return leavesFree(sign, share); }) ||
                        sign.stepAside([this](const Rect& words) { return battleUI_.isHidden(words); });
    // Heroes walk about, and the wave's button comes and goes.
    constexpr TipsBox mayWait[] = {TipsBox::ChooseHero, TipsBox::SendHeroHere, TipsBox::ClickToStart};
    if (std::ranges::count(mayWait, hint_->box) > 0) sign.setVisible(isSeen);
}

bool BattleGuides::leavesFree(TipsBoxPanel& sign, double share) const {
    return sign.stepAside([&](const Rect& words) { return isInTheWay(words, share); });
}

bool BattleGuides::isInTheWay(const Rect& words, double share) const {
    const Vec2 low = battleUI_.onMap({words.x, words.y}),
               high = battleUI_.onMap({words.x + words.width, words.y + words.height});
    const auto isOver = [&](Vec2 place, double reach) {
        const Vec2 nearest{std::clamp(place.x, low.x, high.x), std::clamp(place.y, low.y, high.y)};
        return math2d::dist(place, nearest) <= reach;
    };
    const auto isOverObject = [&](const ObjectBase* object) {
        return object->id_ != hint_->target && isOver(object->position(), share * object->radius_);
    };
    const auto isOverFruit = [&](const ObjectBase* item) {
        return isOver(item->position() + BattleUI::fruit, 0);
    };
    const bool liesOnPanel = hint_->box == TipsBox::ClickSkillBtn;
    return (!liesOnPanel && battleUI_.isHidden(words)) ||
           std::ranges::any_of(rt->map_.getObjectsByClassId("towerlocation"), isOverObject) ||
           std::ranges::any_of(rt->map_.dayeItems_, isOverFruit) ||
           std::ranges::any_of(rt->soldierTowers_, isOverObject);
}

// Who has a skill or a hero in his hand looks for a place for it, and for nothing else.
Vec2 BattleGuides::meant(Vec2 tap) const {
    const auto box = box_.lock();
    if (!box || !box->isVisible() || !box->isOnWords(tap)) return tap;
    const bool isForPlace = hint_->box == TipsBox::CastSkillHere || hint_->box == TipsBox::SendHeroHere;
    if (battleUI_.isHandFull() != isForPlace) return tap;
    if (!isForPlace && battleUI_.heroAt(battleUI_.onMap(tap))) return tap;
    const ObjectBase* target = rt->map_.getObject(hint_->target);
    const Vec2 place = target ? target->centre() : hint_->place;
    return rt->map_.getCamera().convertToWorldPosition(place.x, place.y);
}

void BattleGuides::show(const std::optional<Hint>& hint) {
    if (const auto old = box_.lock()) old->remove();
    box_.reset();
    hint_ = hint;
    isBrought_ = false;
    if (!hint) return;
    Node* const call = battleUI_.roundStartBtnPanel->bornPointNode;
    Widget* button = nullptr;
    if (hint->box == TipsBox::ClickToStart && call) button = dynamic_cast<Widget*>(call->find("roundStart"));
    if (hint->box == TipsBox::ClickSkillBtn) button = battleUI_.heroSkillBtnPanel->readySkill();
    const auto box = std::make_shared<TipsBoxPanel>(hint->box, button);
    box_ = box;
    if (hint->box == TipsBox::ClickToStart) {
        if (call) pointAtCall(box, *call);
    } else if (hint->box == TipsBox::ClickSkillBtn) {
        button->add(box).setPosition({button->size().width / 2, button->size().height});
    } else if (hint->box == TipsBox::SendHeroHere) {
        rt->map_.getBatchLayer()->add(box, aboveEverybody).setPosition(hint->place);
    } else if (const ObjectBase* target = rt->map_.getObject(hint->target)) {
        rt->map_.getBatchLayer()->add(box, aboveEverybody);
        placeOver(*target);
        isBrought_ =
            !hint->tower.empty() && hint->box != TipsBox::Upgrade && !room_.canShow(target->position());
    }
}

// When a ring closes and the map comes back, a slot that was in sight may no longer be.
bool BattleGuides::hasLeftWithTheMap() const {
    if (!hint_ || hint_->tower.empty() || hint_->box == TipsBox::Upgrade || isBrought_) return false;
    return !room_.fitsSignAt(rt->map_.getObject(hint_->target)->position(), SignRoom::overSlot);
}

// The map makes way for a sign at a slot that it hides, but not for long, nor against the player: whoever is
// busy would tap where something else has come to lie.
void BattleGuides::bring(double seconds) {
    constexpr double lookingRound = 5, arriving = 0.6, tooLong = 10, haste = 14;
    const Vec2 place = rt->map_.getObject(hint_->target)->position();
    const bool mayMove = battleUI_.restsFor() >= lookingRound && !battleUI_.isBusy();
    if (ignored_ < arriving && !mayMove) ignored_ = 0;
    box_.lock()->setVisible(ignored_ >= arriving);
    if (ignored_ == 0) return;
    if (ignored_ < arriving)
        rt->map_.getCamera().lean(room_.wayIntoView(place) * std::min(1.0, seconds * haste));
    else if (ignored_ > tooLong || !room_.isClear(place))
        letGo_.insert(hint_->target);
}

void BattleGuides::placeOver(const ObjectBase& target) const {
    const bool isTall = hint_->box == TipsBox::CallSummon || hint_->box == TipsBox::Upgrade;
    const double above = isTall                              ? SignRoom::overRoof
                         : hint_->box == TipsBox::ChooseHero ? SignRoom::overHead
                                                             : SignRoom::overSlot;
    const bool hangs = !hint_->tower.empty() && !room_.fitsSign(target.position() + Vec2{0, above});
    box_.lock()->hang(hangs);
    box_.lock()->setPosition(target.position() + Vec2{0, hangs ? -SignRoom::belowSlot : above});
}

// Upright, however the button is turned; below it where counters or slots lie above.
void BattleGuides::pointAtCall(const std::shared_ptr<TipsBoxPanel>& box, Node& holder) const {
    constexpr double fromHolder = 80, away = 42;
    const Vec2 middle = holder.toStage().apply({0, fromHolder});
    holder.add(box).setRotation(-battleUI_.roundStartBtnPanel->rotationNum);
    for (const double share : {1.0, 0.5, 0.0})
        for (const bool hangs : {false, true}) {
            box->hang(hangs);
            box->setPosition(holder.fromStage(middle + Vec2{0, (hangs ? -away : away) * battleScale()}));
            if (leavesFree(*box, share)) return;
        }
}
