#include "battleui/counters/BossTimeLayer.h"

#include <algorithm>

#include "battle/map/Map.h"
#include "battle/map/MapCamera.h"
#include "battle/map/MapConstants.h"
#include "battle/map/ObjectBase.h"
#include "battle/runtime/BossCountdown.h"
#include "battle/runtime/MapRuntime.h"
#include "battle/runtime/Weather.h"
#include "battleui/Fingers.h"
#include "battleui/counters/BattleWeather.h"
#include "battleui/counters/RMBSkillBtnPanel.h"
#include "engine/nodes/Sprite.h"
#include "engine/nodes/Stage.h"
#include "engine/widgets/Bar.h"
#include "engine/widgets/Button.h"
#include "engine/widgets/RadialBar.h"
#include "services/AudioMgr.h"
#include "services/Flourish.h"
#include "tables/StableGameProperties.h"

namespace {
constexpr const char* weatherMachine = "100416";
}  // namespace

BossTimeLayer::BossTimeLayer(RMBSkillBtnPanel& items)
    : items_(items), countdown_(Layout::create("BossTimeLayer")) {
    name = "BossTimeLayer";
    add(countdown_.root()).setVisible(false);
    auto& button = countdown_.get<Button>("timeBtn");
    button.run(breathe(0.5, 1.04));
    button.onClick([this](Node&) {
        keepsTaps_ = timeToStop;
        if (!rt->bossCountdown->isRunning()) return;
        AudioMgr::playSound(AudioMgr::allUIEffect::Choice);
        rt->bossCountdown->onClick();
    });
}

// Over his head, as long as any of both is on the screen, but below the counters and beside portraits and
// items: who misses it there would use one up. `height` is how far the button reaches above its place.
void BossTimeLayer::hangOver(Node& button, const ObjectBase& owner, double height) const {
    constexpr double aboveHead = 50, halfWidth = 54, counters = 84;
    const MapCamera& camera = rt->map_.getCamera();
    const double unit = battleScale(), scale = camera.getScale() * unit, side = halfWidth * scale;
    const Vec2 middle = owner.centre(), feet = camera.convertToWorldPosition(owner.x_, owner.y_);
    Vec2 place = camera.convertToWorldPosition(middle.x, middle.y + owner.radius_ + aboveHead);
    const Size screen = stage().size();
    const Rect both{place.x - side, feet.y, 2 * side, place.y + height * scale - feet.y};
    if (!both.cutTo({0, 0, screen.width, screen.height}).isEmpty()) {
        place.y = std::min(place.y, screen.height - counters * unit - height * scale);
        const Rect items = items_.place();
        const bool isAtItems = place.y + height * scale > items.y && place.y - side < items.y + items.height;
        const double right = isAtItems ? items.x : screen.width;
        place.x = std::clamp(place.x, heroColumn * unit + side, right - side);
    }
    button.setPosition(place);
    button.setScale(scale);
}

void BossTimeLayer::tick(double seconds) {
    showCountdown(seconds);
    findMachines();
    for (WeatherBtn& shown : weatherBtns_) {
        shown.btn->setVisible(!shown.weatherBoss->isDestroyed());
        hangOver(*shown.btn, *shown.weatherBoss, 54);
        if (!rt->isPaused()) tickWeatherBtn(shown, seconds);
    }
}

// Whoever taps as fast as he can goes on for a moment when it is over: unseen, the button still keeps his
// taps from the tower below, until he stops.
void BossTimeLayer::showCountdown(double seconds) {
    constexpr double solid = 255;
    const BossCountdown& countdown = *rt->bossCountdown;
    if (countdown.isRunning())
        keepsTaps_ = timeToStop;
    else
        keepsTaps_ -= seconds;
    countdown_.root()->setVisible(keepsTaps_ > 0);
    countdown_.root()->setOpacity(countdown.isRunning() ? solid : 0);
    if (!countdown.isRunning()) return;
    hangOver(*countdown_.root(), *countdown.boss(), 114);
    countdown_.get<RadialBar>("timeBar").setPercent(countdown.passed() * 100);
}

// --- Weather machines

void BossTimeLayer::findMachines() {
    for (const ObjectBase* monster : rt->map_.simpleMonsters)
        if (monster->mainID_ == weatherMachine &&
            std::ranges::count(weatherBtns_, monster, &WeatherBtn::weatherBoss) == 0)
            addWeatherBtn(*monster);
}

void BossTimeLayer::addWeatherBtn(const ObjectBase& machine) {
    const Layout layout = Layout::create("WeatherMachineBtn");
    auto& button = dynamic_cast<Button&>(*layout.root());
    add(layout.root());
    button.onClick([this, &machine](Node&) {
        onClickWeatherBtn(*std::ranges::find(weatherBtns_, &machine, &WeatherBtn::weatherBoss));
    });
    weatherBtns_.push_back({.weatherBoss = &machine,
                            .btn = &button,
                            .weatherImg = &layout.get<Sprite>("weatherImg"),
                            .weatherMaskImg = &layout.get<Bar>("weatherMaskImg")});
    weatherBtns_.back().weatherImg->setPicture(weatherPicture(Weather::sun));
}

// Nobody is faster than his eyes: a tap right after the weather has moved on means the one before.
void BossTimeLayer::onClickWeatherBtn(WeatherBtn& pressed) {
    constexpr double untilSeen = 0.3;
    AudioMgr::playSound(AudioMgr::allUIEffect::Choice);
    if (pressed.hasMovedOn && pressed.weatherTime < untilSeen) showWeather(pressed, -1);
    pressed.btn->setEnabled(false);
    pressed.weatherMaskImg->setVisible(true);
    pressed.inVisibleTime = 0;
    rt->weather().changeWeatherByMachine(pressed.weatherIndex);
}

void BossTimeLayer::tickWeatherBtn(WeatherBtn& shown, double seconds) {
    const StableGame& constants = StableGameProperties();
    const double rest = constants.MACHINE_COOLDOWN_TIME / MILLISECOND;
    if (shown.weatherMaskImg->isVisible()) {
        shown.inVisibleTime += seconds;
        shown.weatherMaskImg->setPercent(100 * (1 - std::min(1.0, shown.inVisibleTime / rest)));
        if (shown.inVisibleTime >= rest) {
            shown.weatherMaskImg->setVisible(false);
            shown.btn->setEnabled(true);
        }
    }
    // It waits under a finger.
    if (shown.btn->isPressed()) return;
    shown.weatherTime += seconds;
    if (shown.weatherTime >= constants.MACHINE_CHANGE_TIME / MILLISECOND) showWeather(shown, 1);
}

void BossTimeLayer::showWeather(WeatherBtn& shown, int further) {
    shown.weatherTime = 0;
    shown.hasMovedOn = further > 0;
    shown.weatherIndex = (shown.weatherIndex + further + Weather::count) % Weather::count;
    shown.weatherImg->setPicture(weatherPicture(shown.weatherIndex));
}

void BossTimeLayer::onRestart() {
    for (const WeatherBtn& shown : weatherBtns_) shown.btn->remove();
    weatherBtns_.clear();
}
