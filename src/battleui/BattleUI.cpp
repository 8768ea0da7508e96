#include "battleui/BattleUI.h"

#include <algorithm>

#include "battle/map/Map.h"
#include "battle/map/MapCamera.h"
#include "battle/map/MapConstants.h"
#include "battle/map/ObjectBase.h"
#include "battle/runtime/BattleDataManager.h"
#include "battle/runtime/MapRuntime.h"
#include "battleui/ClearView.h"
#include "battleui/Fingers.h"
#include "battleui/counters/BossTimeLayer.h"
#include "battleui/counters/FlyBtnPanel.h"
#include "battleui/counters/GoalPanel.h"
#include "battleui/counters/InfoPanel.h"
#include "battleui/counters/ObjectDetailPanel.h"
#include "battleui/counters/RMBSkillBtnPanel.h"
#include "battleui/counters/RoundStartBtnPanel.h"
#include "battleui/guides/BattleGuides.h"
#include "battleui/guides/TipsBtnPanel.h"
#include "battleui/heroes/HeroControlPanel.h"
#include "battleui/heroes/HeroSkillBtnPanel.h"
#include "battleui/heroes/SkillRangePanel.h"
#include "battleui/heroes/SkillTips.h"
#include "battleui/pages/BossKillPanel.h"
#include "battleui/pages/GameWinPanel.h"
#include "battleui/towers/SoldierTowerPanel.h"
#include "battleui/towers/TowerControlPanel.h"
#include "battleui/towers/TowerSelectPanel.h"
#include "battleui/towers/TowerSkillPanel.h"
#include "engine/data/Environment.h"
#include "engine/data/Events.h"
#include "engine/nodes/BitmapText.h"
#include "engine/nodes/Sprite.h"
#include "engine/nodes/Stage.h"
#include "engine/nodes/Touch.h"
#include "engine/widgets/Button.h"
#include "services/AudioMgr.h"
#include "services/EventNames.h"
#include "services/GlobalData.h"
#include "services/GuideMask.h"
#include "services/Recruits.h"
#include "services/Settings.h"
#include "services/umengSdk.h"
#include "services/utils.h"
#include "services/viewMgr.h"

namespace {
constexpr int behindPanels = -1;

Widget* widgetAt(const Node& parent, Vec2 place) {
    for (const auto& child : parent.children()) {
        if (!child->isVisible() || child->hides(place)) continue;
        auto* widget = dynamic_cast<Widget*>(child.get());
        if (widget && widget->isTouchable() && widget->covers(place)) return widget;
        if (Widget* found = widgetAt(*child, place)) return found;
    }
    return nullptr;
}

void report(umengSdk::LevelState state) {
    umengSdk::setLevelStart(utils::getSDKLevelID().value_or(""), state);
}
}  // namespace

// In the order in which they cover each other.
BattleUI::BattleUI() {
    name = "BattleUI";
    const Size screen = stage().size();
    setSize(screen);
    const double s = battleScale(), f = GLOBAL_FIGHT_UI_SCALE;
    const auto place = [this](auto panel, Vec2 at = {}) {
        auto& added = add(std::move(panel));
        added.setPosition(at);
        panels_.push_back(&added);
        return &added;
    };
    skillRange = &add(std::make_shared<Sprite>("ui/fight/manualSkillRange.png"), behindPanels);
    marker_ = &add(std::make_shared<Sprite>(), behindPanels);
    marker_->name = "marker";
    hideMarkers();

    const Vec2 counters{145 * s, screen.height - 52 * s};
    goalPanel_ = place(std::make_shared<GoalPanel>(), counters);
    infoPanel = place(std::make_shared<InfoPanel>(), counters);
    addPauseButton();
    addDiamondCount();
    heroControlPanel = place(std::make_shared<HeroControlPanel>(*this), {20 * f, screen.height / 2});
    // Beside the hero skills. Narrow screens have no room to spare.
    constexpr double halfStrip = 278;
    const double strip = std::min((f != 1 ? 839 : 929) * s, screen.width - halfStrip * s);
    objectDetailPanel = place(std::make_shared<ObjectDetailPanel>(), {strip, -83 * s});
    heroSkillBtnPanel = place(std::make_shared<HeroSkillBtnPanel>(*this), {160 * f, 0});
    const double beyondEdge = (environment().isDesktop() ? 8 : 10) * s;
    rmbSkillBtnPanel =
        place(std::make_shared<RMBSkillBtnPanel>(*this), {screen.width + beyondEdge, screen.height / 2});
    tipsBtnPanel = place(std::make_shared<TipsBtnPanel>(*this), {300 * s, screen.height - 60 * s});
    // Under the rings: a slot may lie beside it.
    roundStartBtnPanel = place(std::make_shared<RoundStartBtnPanel>());
    place(std::make_shared<BossTimeLayer>(*rmbSkillBtnPanel));
    towerSelectPanel = place(std::make_shared<TowerSelectPanel>());
    towerControlPanel = place(std::make_shared<TowerControlPanel>());
    soldierTowerPanel = place(std::make_shared<SoldierTowerPanel>(*this));
    towerSkillPanel = place(std::make_shared<TowerSkillPanel>());
    skillRangePanel = place(std::make_shared<SkillRangePanel>());
    flyBtnPanel = place(std::make_shared<FlyBtnPanel>());
    guides_ = place(std::make_shared<BattleGuides>(*this));
    // Over all panels, to hear every touch; it takes none.
    add(std::make_shared<Node>()).onTouch({.began = [this](const Touch&) {
        resting_ = 0;
        return false;
    }});
    letTapsThrough();
    listenToBattle();
    updateWeather();
}

// Whoever has a skill, a hero or soldiers in his hand means the map below what could wait. Portraits, skills
// and items give way only where these soldiers can stand: else one thinks better of it with them.
void BattleUI::letTapsThrough() {
    roundStartBtnPanel->isOverHero = [this](Vec2 at) { return rt && heroAt(onMap(at)); };
    infoPanel->letsThrough = roundStartBtnPanel->letsThrough =
        tipsBtnPanel->letsThrough = [this](Vec2) { return isHandFull(); };
    heroControlPanel->letsThrough = heroSkillBtnPanel->letsThrough = rmbSkillBtnPanel->letsThrough =
        [this](Vec2 at) { return soldierIndex > 0 && canStandAt(placeMeant(at)); };
}

void BattleUI::addPauseButton() {
    const Size screen = stage().size();
    const double s = battleScale();
    pauseBtn = &add(std::make_shared<Button>(
        Button::Faces{.normal = "ui/fight/pause.png", .pressed = "ui/fight/pause_pressed.png"}));
    pauseBtn->name = "pause";
    pauseBtn->setScale(s);
    pauseBtn->setPosition({screen.width - 60 * s, screen.height - 41 * s});
    pauseBtn->onClick([this](Node&) { showPauseMenu(); });
    onKey([this](Key key) { return key == Key::Escape && onEscape(); });
}

void BattleUI::addDiamondCount() {
    const Size screen = stage().size();
    const double s = battleScale();
    diamonds_ = &add(std::make_shared<Sprite>("ui/hall/wordMap/diamond.png"));
    diamonds_->name = "diamonds";
    diamonds_->setScale(s);
    diamonds_->setPosition({screen.width - 205 * s, screen.height - 35 * s});
    diamondCountLabel = &diamonds_->add(figures(std::to_string(GlobalData::getDiamondCount())));
    diamondCountLabel->setPosition(diamonds_->size().middle() + Vec2{15, -3});
}

void BattleUI::showPauseMenu() {
    AudioMgr::playSound(AudioMgr::allUIEffect::Function);
    viewMgr::show(viewMgr::def.SETTING_UI, rt);
}

// Opens and closes the menu. Over a result page it does nothing.
bool BattleUI::onEscape() {
    if (!rt || rt->over_) return true;
    if (!viewMgr::hide(viewMgr::def.SETTING_UI)) showPauseMenu();
    return true;
}

void BattleUI::listenToBattle() {
    using namespace EventNames;
    listen(playerAway, [this](const Value&) {
        if (rt && rt->starting_ && !rt->over_ && !rt->paused_) showPauseMenu();
    });
    listen(UI_UPDATE_HP, [this](const Value&) { infoPanel->updateHp(); });
    listen(UI_UPDATE_GOLD, [this](const Value&) { infoPanel->updateGold(); });
    listen(UI_UPDATE_WEATHER, [this](const Value&) { updateWeather(); });
    listen(UI_UPDATE_CUR_ROUND, [this](const Value&) { infoPanel->updateCurRound(); });
    listen(UI_SHOW_ROUND_START_BTN,
           [this](const Value& wave) { roundStartBtnPanel->showRoundStartBtn(wave); });
    listen(UI_HIDE_ROUND_START_BTN, [this](const Value&) { roundStartBtnPanel->hideRoundStartBtn(); });
    listen(RT_RESTART, [this](const Value&) { onRtRestart(); });
    listen(UI_UPDATE_MANUL_SKILL_PAGE, [this](const Value&) { onShowHeroSkill(); });
    for (const char* pickUp :
         {UI_CREATE_RETURN_GOLD_BTN, UI_CREATE_ADD_HERO_MAX_HP_BTN, UI_CREATE_CHANGE_WEATHER_BTN})
        listen(pickUp, [this](const Value& kind) { flyBtnPanel->createFlyBtn(kind.integer()); });
    listen(UI_UPDATE_XING_HUA_COUNT, [this](const Value&) { heroSkillBtnPanel->updateXingHuaCount(); });
    for (const char* change : {UI_UPDATE_DIAMOND_COUNT, REFRUSH_WORLDHALL})
        listen(change, [this](const Value&) { onUpdateDiamondCount(); });
}

void BattleUI::setRuntime(MapRuntime& runtime) {
    rt = &runtime;
    for (BattlePanel* panel : panels_) panel->setRuntime(runtime);
    report(umengSdk::begun);
    for (const ObjectBase* hero : runtime.map_.getHero()) Recruits::useTrial(hero->mainID_);
}

void BattleUI::tick(double seconds) {
    if (!rt) return;
    if (!rt->paused_) resting_ += seconds;
    const Vec2 before = rt->map_.getCamera().offset();
    makeWayForRings();
    roundStartBtnPanel->details = objectDetailPanel->place();
    roundStartBtnPanel->areDetailsShown = objectDetailPanel->isVisible();
    roundStartBtnPanel->goalBoard = goalPanel_->place();
    constexpr double solid = 255, faint = 110;
    roundStartBtnPanel->setOpacity(isHandFull() ? faint : solid);
    if (isHandFull()) tipsBtnPanel->setOpacity(faint);
    checkWhenSelectSkill();
    for (BattlePanel* panel : panels_) panel->tick(seconds);
    if (!isRingOpen() && !guides_->holdsMap()) rt->map_.getCamera().comeBack(seconds);
    countSlide(seconds, rt->map_.getCamera().offset() - before);
    ClearView::showWhoMatters(allOverMap(), rt->map_, seconds);
}

bool BattleUI::isCovered(Vec2 place) const {
    const double finger = fingertip * battleScale();
    const Vec2 beside[] = {{}, {finger, 0}, {-finger, 0}, {0, finger}, {0, -finger}};
    return std::ranges::any_of(beside,
                               [&](Vec2 offset) { return widgetAt(*this, place + offset) != nullptr; });
}

std::array<CommandRing*, 4> BattleUI::rings() const {
    return {towerSelectPanel, towerControlPanel, towerSkillPanel, soldierTowerPanel};
}

bool BattleUI::isRingOpen() const { return std::ranges::any_of(rings(), &Node::isVisible); }

// Nobody can read the strip of values through a ring that opens over it, nor tell its buttons from the items.
void BattleUI::makeWayForRings() {
    const auto isUnderRing = [this](const Rect& place) {
        return std::ranges::any_of(rings(), [&](const CommandRing* ring) { return ring->isOver(place); });
    };
    if (isUnderRing(objectDetailPanel->place())) objectDetailPanel->hide();
    const Rect items = rmbSkillBtnPanel->place();
    rmbSkillBtnPanel->makeWay(isUnderRing(items) || skillRangePanel->isOver(items));
}

// Those that always lie there; what opens for a while may cover what it likes.
std::vector<Node*> BattleUI::controlsOverMap() const {
    std::vector<Node*> controls{infoPanel->board, goalPanel_, diamonds_, pauseBtn};
    for (const Node* column : {static_cast<Node*>(heroControlPanel), static_cast<Node*>(heroSkillBtnPanel)})
        for (const auto& button : column->children()) controls.push_back(button.get());
    return controls;
}

std::vector<Node*> BattleUI::allOverMap() const {
    std::vector<Node*> controls = controlsOverMap();
    controls.push_back(rmbSkillBtnPanel);
    controls.push_back(tipsBtnPanel);
    for (const auto& call : roundStartBtnPanel->children())
        if (Node* button = call->find("roundStart")) controls.push_back(button);
    return controls;
}

bool BattleUI::isHidden(const Rect& place) const { return ClearView::hides(allOverMap(), place); }

// The heroes have learned their skills, and all buttons are there.
void BattleUI::onShowHeroSkill() {
    constexpr int firstLevelWithItems = 3;
    if (!std::exchange(hasSkillButtons_, true)) heroSkillBtnPanel->show();
    rmbSkillBtnPanel->show();
    if (GlobalData::getGameLv() >= firstLevelWithItems) rmbSkillBtnPanel->onShowBtnClicked();
    bool isInTheWay = false;
    rmbSkillBtnPanel->asItWillLie([&] {
        ClearView::open(rt->map_, controlsOverMap(), *rmbSkillBtnPanel);
        isInTheWay = ClearView::liesOverPlaces(*rmbSkillBtnPanel, rt->map_);
    });
    if (isInTheWay) rmbSkillBtnPanel->fold();
}

void BattleUI::updateWeather() {
    const int weather = BattleDataManager::getWeather();
    infoPanel->changeWeather();
    weather_.show(weather);
    if (rt) showSkillTips(*this, *rt, weather, goalPanel_->place());
}

void BattleUI::onUpdateDiamondCount() {
    diamondCountLabel->setText(std::to_string(GlobalData::getDiamondCount()));
    rmbSkillBtnPanel->updateItemCount();
}

void BattleUI::seeOneNewEnemy(const std::string& monster) {
    tipsBtnPanel->addOneBtn(TipsType_NewEnemy, monster);
}

void BattleUI::startRound(int round) { guides_->startRound(round); }
void BattleUI::guideWhenRoundStart(int round) { guides_->guideWhenRoundStart(round); }
void BattleUI::onShowSummonGuideTips() { guides_->onShowSummonGuideTips(); }

void BattleUI::guideItemSkill(int item) { rmbSkillBtnPanel->guideRmbSkill(item); }

void BattleUI::setLesson(bool isOn) {
    pauseBtn->setTouchable(!isOn);
    heroControlPanel->setTouchable(!isOn);
    rmbSkillBtnPanel->setTouchable(!isOn);
}

void BattleUI::addPage(std::shared_ptr<ModalPage> page) {
    constexpr int overPanels = 20;
    add(std::move(page), overPanels);
}

GuideMask& BattleUI::addMask(std::function<void()> refused) {
    constexpr int overPages = 30;
    return add(std::make_shared<GuideMask>(std::move(refused)), overPages);
}

void BattleUI::passLateTap(Node& lesson, std::function<void()> putOff) {
    constexpr int overAll = 100;
    struct Late {
        int waits = 0;  // none: everybody has seen the lesson
        bool isForMap = false;
    };
    const auto late = std::make_shared<Late>();
    const auto wait = [&lesson, late] {
        ++late->waits;
        lesson.after(timeToStop, [late] { --late->waits; });
    };
    wait();
    const auto begins = [this, late](const Touch& touch) {
        if (late->waits == 0) return false;
        Widget* button = widgetAt(*heroControlPanel, touch.at);
        if (!button) button = widgetAt(*heroSkillBtnPanel, touch.at);
        late->isForMap = !button && !isHidden({touch.at.x, touch.at.y, 1, 1});
        if (late->isForMap) onDown2(touch.at);
        if (button) button->click();
        if (button || late->isForMap) resting_ = 0;
        return button || late->isForMap;
    };
    const auto moved = [this, late](const Touch& touch) {
        const Vec2 way = touch.at - touch.previous;
        if (late->isForMap && onMove2(touch.at, touch.start)) rt->map_.getCamera().moveOffset(way.x, way.y);
    };
    const auto ended = [this, late, wait, putOff = std::move(putOff)](const Touch& touch) {
        if (late->isForMap) onUp2(touch.at);
        if (isHandFull()) wait();  // the place follows at once
        if (putOff) putOff();
    };
    const auto cancelled = [this](const Touch&) { hideMarkers(); };
    lesson.add(std::make_shared<Node>(), overAll)
        .onTouch({.began = begins, .moved = moved, .ended = ended, .cancelled = cancelled});
}

void BattleUI::showWinLayer() { showResult(BattleDataManager::getStars()); }
void BattleUI::showLoseLayer() { showResult(0); }

void BattleUI::showBossKillLayer(const std::string& boss) {
    checkandHidePanels();
    addPage(std::make_shared<BossKillPanel>(*this, boss));
}

void BattleUI::showResult(int stars) {
    checkandHidePanels();
    addPage(std::make_shared<GameWinPanel>(stars, *rt));
}

// The heroes, towers and slots that were chosen are gone.
void BattleUI::onRtRestart() {
    checkandHidePanels();
    for (const auto& page : std::vector(children()))
        if (dynamic_cast<ModalPage*>(page.get())) page->remove();
    viewMgr::hide(viewMgr::def.ITEMSTORE_UI);
    viewMgr::hide(viewMgr::def.NEWMONSTER_UI);
    tipsBtnPanel->removeAllBtn();
    setLesson(false);
    resting_ = 0;
    for (BattlePanel* panel : panels_) panel->onRestart();
    skillSelectCancel();
    heroSelectCancel();
    hideMarkers();
    report(umengSdk::failed);
    report(umengSdk::begun);
}
