// What a touch on the map does; see Fingers.h.

#include "battle/behaviors/HeroBehavior.h"
#include "battle/map/Map.h"
#include "battle/map/MapCamera.h"
#include "battle/map/MapConstants.h"
#include "battle/map/RangeObject.h"
#include "battle/map/TowerObject.h"
#include "battle/runtime/MapRuntime.h"
#include "battle/skills/SkillFactory.h"
#include "battleui/BattleUI.h"
#include "battleui/Fingers.h"
#include "battleui/counters/ObjectDetailPanel.h"
#include "battleui/guides/BattleGuides.h"
#include "battleui/heroes/HeroControlPanel.h"
#include "battleui/heroes/HeroSkillBtnPanel.h"
#include "battleui/heroes/SkillRangePanel.h"
#include "battleui/towers/SoldierTowerPanel.h"
#include "battleui/towers/TowerControlPanel.h"
#include "battleui/towers/TowerSelectPanel.h"
#include "battleui/towers/TowerSkillPanel.h"
#include "engine/nodes/Actions.h"
#include "engine/nodes/Sprite.h"
#include "services/Flourish.h"
#include "services/math2d.h"
#include "tables/SkillProperties.h"
#include "tables/TowerProperties.h"
#include "tables/WordLanguage.h"

// --- The finger goes down, moves, and is lifted

void BattleUI::onDown2(Vec2 at) {
    click = true;
    const Vec2 seen = at + slidLately();
    aim_ = guides_->meant(seen) - at;
    at = at + aim_;
    touchHero(onMap(at));
    marker_->stopActions();
    hideMarkers();
    if (const auto skill = SkillFactory::manualSkill(rt->selectedSkillId)) {
        constexpr double drawnFor = 350;
        const double scale = skill->manualRange / drawnFor * rt->map_.getCamera().actualScale();
        skillRange->setScale(Vec2{scale, scale * math2d::rangeHeight});
        skillRange->setPosition(at);
        skillRange->setVisible(true);
    } else if (soldierIndex > 0 || selectedHero()) {
        marker_->setVisible(true);
        showMarker(at);
    }
}

bool BattleUI::onMove2(Vec2 at, Vec2 start) {
    constexpr double tapReach = 30;
    if ((at - start).length() > tapReach) click = false, aim_ = {};
    at = at + aim_;
    skillRange->setPosition(at);
    if (marker_->isVisible()) showMarker(at);
    return !skillRange->isVisible() && !marker_->isVisible();
}

void BattleUI::onUp2(Vec2 at) {
    // What the other hand has taken up since this finger went down waits for the next one.
    const Sprite* sign = rt->selectedSkillId.empty() ? marker_ : skillRange;
    if (isHandFull() && !sign->isVisible()) return hideMarkers();
    at = at + aim_;
    if (marker_->isVisible()) at = placeMeant(at);
    // Also when whoever was to go there has fallen meanwhile.
    skillRange->setVisible(false);
    marker_->run(sequence(delay(0.3), hide()));
    const Vec2 place = onMap(at);
    constexpr double lookingThere = 8;
    if (!click) resting_ = -lookingThere;  // whoever has pulled the map
    if (rt->selectedSkillId.empty()) heroSkillBtnPanel->tappedElsewhere();
    const bool isSecondTap = click && std::ranges::any_of(rings(), &CommandRing::hasJustCome);
    if (placeSoldiers(place) || isSecondTap || checkandHidePanels() || castSkill(place) || moveHero(place) ||
        !click)
        return;
    if (!pickHero(touchedHero_) && !pickTower(place) && !pickSoldierTower(place) && !pickRange(place) &&
        !pickItem(place) && !pickHero(passedHero_) && !pickMonster(place))
        objectDetailPanel->hide();
}

// When the map slides by itself, fingers still go to where things were seen before.
void BattleUI::countSlide(double seconds, Vec2 way) {
    for (Slide& slide : slides_) slide.age += seconds;
    std::erase_if(slides_, [](const Slide& slide) { return slide.age > reaction; });
    if (way != Vec2()) slides_.push_back({0, way});
}

Vec2 BattleUI::slidLately() const {
    Vec2 sum;
    for (const Slide& slide : slides_) sum = sum + slide.way;
    return sum;
}

Vec2 BattleUI::onMap(Vec2 screen) const {
    return rt->map_.getCamera().convertToMapPosition(screen.x, screen.y);
}

// --- Markers under the finger

void BattleUI::showMarker(Vec2 at) {
    at = placeMeant(at);
    marker_->setPicture(canStandAt(at) || errandAt(onMap(at)) ? "ui/fight/heroMove.png"
                                                              : "ui/fight/heroCantMove.png");
    marker_->setPosition(at);
    marker_->setScale(battleScale());
}

// A finger is wide: just beside the road it means the road.
Vec2 BattleUI::placeMeant(Vec2 at) const {
    constexpr double finger = 32, step = 8;
    constexpr int directions = 16;
    if (canStandAt(at) || isOnAltar(at) || errandAt(onMap(at))) return at;
    for (double far = step; far <= finger; far += step)
        for (int i = 0; i < directions; ++i) {
            const double way = math2d::degrees2radians(i * 360.0 / directions);
            const Vec2 place = math2d::pointAtCircle(at, way, far * battleScale());
            if (canStandAt(place)) return place;
        }
    return at;
}

// Whoever taps it again while soldiers wait for their place does not mean the road beside it.
bool BattleUI::isOnAltar(Vec2 screen) const {
    const TowerObject* altar = soldierIndex > 0 ? soldierTowerPanel->altar() : nullptr;
    const Vec2 place = onMap(screen);
    return altar && math2d::dist(altar->centre(), place) <= altar->radius_;
}

// Also whoever was chosen can be sent there.
RangeObject* BattleUI::errandAt(Vec2 at) const {
    RangeObject* range = rangeAt(at);
    return soldierIndex == 0 && range && range->getRangeType() == TASK_RANGE ? range : nullptr;
}

// Summoned soldiers must also stand within the reach of their altar.
bool BattleUI::canStandAt(Vec2 screen) const {
    const Vec2 place = onMap(screen);
    if (!rt->map_.isWalkable(place.x, place.y)) return false;
    if (soldierIndex == 0) return true;
    const TowerObject* altar = soldierTowerPanel->altar();
    return altar && math2d::pointInEllipse(altar->centre(), place, altar->row().plunderRange);
}

void BattleUI::hideMarkers() {
    skillRange->setVisible(false);
    marker_->setVisible(false);
}

// --- What waits for a place

bool BattleUI::placeSoldiers(Vec2 at) {
    if (soldierIndex == 0 || !marker_->isVisible()) return false;
    const Vec2 screen = rt->map_.getCamera().convertToWorldPosition(at.x, at.y);
    hideMarkers();
    if (!canStandAt(screen)) {
        constexpr double aboveFinger = 40;
        refuse(*this, WordLanguage("SummonPlace"), screen + Vec2{0, aboveFinger * battleScale()});
        return true;
    }
    rt->callTowerSoldier(*soldierTowerPanel->altar(), soldierIndex, at);
    guides_->knows(TipsType_JiTanSummon);
    soldierIndex = 0;
    soldierTowerPanel->hide();
    return true;
}

bool BattleUI::castSkill(Vec2 at) {
    const std::string skill = std::exchange(rt->selectedSkillId, "");
    if (skill.empty()) return false;
    if (heroSkillBtnPanel->needSkillGuide) heroSkillBtnPanel->skillGuideOver();
    SkillFactory::castManual(*rt, skill, at);
    return true;
}

bool BattleUI::moveHero(Vec2 at) {
    const auto hero = selectedHero();
    if (!hero) return false;
    if (rt->map_.isWalkable(at.x, at.y)) {
        rt->moveSingleHeroTo(*rt->map_.getHero().at(*hero), at);
        guides_->heroSent();
    } else if (RangeObject* errand = errandAt(at)) {
        rt->heroDoTask(*errand);
    }
    heroSelectCancel();
    objectDetailPanel->hide();
    return true;
}

// An open ring takes the tap that closes it; mechanisms let it through.
bool BattleUI::checkandHidePanels() {
    const auto close = [](auto* ring) {
        const bool wasOpen = ring->isVisible();
        if (wasOpen) ring->hide();
        return wasOpen;
    };
    if (close(towerSelectPanel) || close(towerControlPanel) || close(towerSkillPanel)) return true;
    close(skillRangePanel);
    return close(soldierTowerPanel);
}

// A skill that waits for its place and a chosen hero or an open ring exclude each other.
void BattleUI::checkWhenSelectSkill() {
    if (rt->selectedSkillId.empty()) return;
    heroSelectCancel();
    checkandHidePanels();
}

// --- Chosen heroes

std::optional<int> BattleUI::selectedHero() const {
    return moveHeroBtnIndex_ ? moveHeroBtnIndex_ : moveHeroIndex_;
}

bool BattleUI::isHandFull() const {
    return !rt->selectedSkillId.empty() || soldierIndex > 0 || selectedHero();
}

bool BattleUI::isBusy() const {
    constexpr double betweenTaps = 2, inARing = 10;
    return isHandFull() || resting_ < (isRingOpen() ? inARing : betweenTaps);
}

void BattleUI::addSelectionRing(int hero) {
    if (const auto old = selectHeroImage.lock()) old->remove();
    Node* view = rt->map_.getHero().at(hero)->getView();
    if (!view) return;
    const auto ring = std::make_shared<Sprite>("ui/fight/heroSelected.png");
    ring->run(forever(sequence(scaleTo(0.5, 1.1), scaleTo(0.5, 0.9))));
    view->add(ring, -1).setPosition({view->size().width / 2, 3});
    selectHeroImage = ring;
}

void BattleUI::assembleHeroSelected(int hero) {
    skillSelectCancel();
    checkandHidePanels();  // else an open ring would take the tap that sends him
    if (moveHeroIndex_ == hero) return;
    moveHeroIndex_.reset();
    moveHeroBtnIndex_ = hero;
    addSelectionRing(hero);
}

void BattleUI::heroAssembleCancel() {
    if (moveHeroBtnIndex_)
        if (const auto ring = selectHeroImage.lock()) ring->remove();
    moveHeroBtnIndex_.reset();
    heroControlPanel->cancelSeletAll();
}

void BattleUI::heroSelectCancel() {
    if (moveHeroIndex_) {
        heroControlPanel->setSelected(false, *moveHeroIndex_);
        if (const auto ring = selectHeroImage.lock()) ring->remove();
        moveHeroIndex_.reset();
    }
    if (moveHeroBtnIndex_) heroAssembleCancel();
}

void BattleUI::skillSelectCancel() { heroSkillBtnPanel->selectCancel(); }

// Whoever falls, a choice made with a button ends.
void BattleUI::heroDestroyed(const std::string& hero) {
    if (moveHeroIndex_ && rt->map_.getHero().at(*moveHeroIndex_)->mainID_ == hero) heroSelectCancel();
    if (moveHeroBtnIndex_) heroAssembleCancel();
}
