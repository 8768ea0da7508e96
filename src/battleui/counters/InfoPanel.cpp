#include "battleui/counters/InfoPanel.h"

#include "battle/map/MapConstants.h"
#include "battle/runtime/BattleDataManager.h"
#include "battle/runtime/MapRuntime.h"
#include "battle/runtime/Weather.h"
#include "battleui/counters/BattleWeather.h"
#include "engine/nodes/Actions.h"
#include "engine/nodes/BitmapText.h"
#include "engine/nodes/Label.h"
#include "engine/nodes/Sprite.h"
#include "engine/nodes/Stage.h"
#include "services/Flourish.h"
#include "services/GlobalData.h"
#include "services/Settings.h"
#include "services/animation/EffectAniCache.h"
#include "tables/StableGameProperties.h"
#include "tables/WordLanguage.h"

namespace {
constexpr Vec2 weatherImgPos{-97, 0}, weatherImgPos2{-47, 0};
constexpr double countWidth = 52, countHeight = 27;

// Long numbers are written smaller, so that they stay in their place.
void write(BitmapText& label, const std::string& text, double width) {
    if (label.text() == text) return;
    label.setText(text);
    fitWidth(label, width, countHeight / label.size().height);
}
}  // namespace

InfoPanel::InfoPanel() {
    name = "InfoPanel";
    setScale(battleScale());
    board = &add(std::make_shared<Node>());
    weatherSprite = &board->add(std::make_shared<Sprite>(weatherPicture(BattleDataManager::getWeather())));
    weatherSprite->setPosition(weatherImgPos);
    weatherSprite2 = &board->add(std::make_shared<Sprite>());
    weatherSprite2->setPosition(weatherImgPos2);
    board->add(std::make_shared<Sprite>("ui/fight/infoPanel.png")).name = "counters";

    hp_ = addCount("ui/fight/life.png", {-38, 19.6}, 3);
    gold_ = addCount("ui/fight/gold.png", {52, 19.6}, 95);
    round_ = addCount("ui/fight/monsterIcon.png", {-37, -19}, 15);
    updateHp();
    updateGold();
    updateCurRound();
    if (GlobalData::getLanguage() == Language::EN) return;
    const TextStyle look{.size = 20, .colour = {255, 233, 192}, .outline = 2, .font = GLOBAL_FONTNAME};
    add(std::make_shared<Label>(WordLanguage("WaveMonster"), look)).setPosition({82, -20});
}

InfoPanel::Count InfoPanel::addCount(const char* icon, Vec2 iconAt, double middle) {
    Node& picture = add(std::make_shared<Sprite>(icon));
    picture.setPosition(iconAt);
    BitmapText& label = add(figures("0", countHeight));
    label.setPosition({middle, iconAt.y});
    return {&picture, &label};
}

// Lost lives, new gold and new waves catch the eye.
void InfoPanel::updateHp() {
    const int before = std::exchange(shownHp_, BattleDataManager::getHp());
    write(*hp_.label, std::to_string(shownHp_), countWidth);
    if (shownHp_ >= before) return;
    bump(*hp_.icon);
    constexpr Vec2 belowPanel{-20, -66};
    // What is lost in quick succession is told as one number.
    const auto told = toldLoss_.lock();
    if (told) told->remove();
    lost_ = before - shownHp_ + (told ? lost_ : 0);
    toldLoss_ = floatText(*this, std::to_string(-lost_), belowPanel, {255, 92, 70}).weak_from_this();
}

void InfoPanel::updateGold() {
    const int before = std::exchange(shownGold_, BattleDataManager::getGoldCount());
    write(*gold_.label, std::to_string(shownGold_), countWidth);
    if (shownGold_ > before) bump(*gold_.icon);
}

void InfoPanel::updateCurRound() {
    using namespace BattleDataManager;
    write(*round_.label, std::to_string(getCurRound()) + "/" + std::to_string(getTotalRound()), 68);
    if (getCurRound() > 0) bump(*round_.icon);
}

// --- Weather

void InfoPanel::changeWeather() {
    constexpr double slide = 0.5;
    weatherSprite2->setPicture(weatherPicture(BattleDataManager::getWeather()));
    for (Sprite* icon : {weatherSprite, weatherSprite2}) icon->stopActions();
    weatherSprite->run(moveTo(slide, weatherImgPos2));
    weatherSprite2->run(moveTo(slide, weatherImgPos));
    std::swap(weatherSprite, weatherSprite2);
    const bool isPlayed = rt && !rt->paused_ && BattleDataManager::getIsRoundStarted();
    if (isPlayed && BattleDataManager::getWeather() == Weather::wind) blow();
}

void InfoPanel::blow() {
    beWindTime = 0;
    Node& gust = parent()->add(EffectAniCache::getEffectAniCache("eff_windy").sprite, -1);
    gust.setPosition(stage().centre() - Vec2{0, 100});
    gust.setScale(stage().size().width / gust.size().width);
}

void InfoPanel::tick(double seconds) {
    const bool isWindy = BattleDataManager::getWeather() == Weather::wind;
    if (rt->paused_ || !BattleDataManager::getIsRoundStarted() || !isWindy) return;
    beWindTime += seconds;
    if (beWindTime >= StableGameProperties().WINDY_EFF_SHOW_TIME / MILLISECOND) blow();
}
