#include "battleui/counters/FlyBtnPanel.h"

#include <algorithm>
#include <cmath>

#include "battle/map/MapConstants.h"
#include "battle/runtime/MapRuntime.h"
#include "battle/runtime/Weather.h"
#include "battleui/counters/BattleWeather.h"
#include "engine/nodes/Layout.h"
#include "engine/nodes/Sprite.h"
#include "engine/nodes/Stage.h"
#include "engine/widgets/Button.h"
#include "services/AudioMgr.h"
#include "services/Flourish.h"
#include "services/Settings.h"
#include "tables/StableGameProperties.h"

namespace {
double timePerWeather() { return StableGameProperties().CHANGE_WEATHER_BTN_INTERVAL / MILLISECOND; }

// A weather shows everything it has until it is just above the lower edge.
double speedOf(int flyBtnType) {
    constexpr double aboveEdge = 30;
    if (flyBtnType != FLY_BTN_TYPE_CHANGE_WEATHER)
        return StableGameProperties().FLY_BTN_SPEED * battleScale();
    return (stage().size().height - aboveEdge) / (Weather::count * timePerWeather());
}

std::string iconOf(int flyBtnType, int weather) {
    if (flyBtnType == FLY_BTN_TYPE_CHANGE_WEATHER) return weatherPicture(weather);
    return flyBtnType == FLY_BTN_TYPE_RETURN_GOLD ? "ui/weather/flyGold.png" : "ui/weather/maxHp.png";
}
}  // namespace

int FlyBtnPanel::FlyBtn::weather() const { return static_cast<int>(age / timePerWeather()) % Weather::count; }

FlyBtnPanel::FlyBtnPanel() { name = "FlyBtnPanel"; }

// The first between the heroes' skills and the strip of values; who comes while another still falls there,
// falls beside it.
double FlyBtnPanel::freeColumn() const {
    const double first = 160 * GLOBAL_FIGHT_UI_SCALE + 430 * battleScale(), apart = 110 * battleScale();
    double x = first;
    while (std::ranges::count(allBtns, x, &FlyBtn::x) > 0) x += apart;
    return x;
}

void FlyBtnPanel::createFlyBtn(int flyBtnType) {
    const Layout layout = Layout::create("FlyBtnPanel");
    auto& button = dynamic_cast<Button&>(*layout.root());
    button.name = "flyBtn";
    button.setScale(battleScale());
    button.onClick([this](Node& clicked) { onClickFlyBtn(clicked); });
    add(layout.root());
    allBtns.push_back({&button, &layout.get<Sprite>("btnIcon"), flyBtnType, freeColumn()});
    allBtns.back().place();
}

// It sways as it falls. Gives its height.
double FlyBtnPanel::FlyBtn::place() const {
    constexpr double sway = 6, swayTime = 0.55;
    const double y = stage().size().height - age * speedOf(btnType);
    view->setPosition({x + sway * std::sin(age / swayTime), y});
    btnIcon->setPicture(iconOf(btnType, weather()));
    return y;
}

void FlyBtnPanel::tick(double seconds) {
    if (!rt || rt->isPaused()) return;
    constexpr double gone = -100;
    for (std::size_t i = allBtns.size(); i-- > 0;) {
        FlyBtn& each = allBtns[i];
        each.age += seconds;
        if (each.place() >= gone) continue;
        each.view->remove();
        allBtns.erase(allBtns.begin() + static_cast<std::ptrdiff_t>(i));
    }
}

void FlyBtnPanel::onClickFlyBtn(const Node& clicked) {
    const auto found = std::ranges::find(allBtns, &clicked, &FlyBtn::view);
    if (found == allBtns.end()) return;
    const FlyBtn taken = *found;
    allBtns.erase(found);
    AudioMgr::playSound(AudioMgr::allUIEffect::Choice);
    rt->pickUp(taken.btnType, taken.weather());
    popOut(*taken.view, battleScale(), [view = taken.view] { view->remove(); });
}
