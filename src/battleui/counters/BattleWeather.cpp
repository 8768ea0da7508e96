#include "battleui/counters/BattleWeather.h"

#include "battle/runtime/Weather.h"
#include "battleui/counters/Downfall.h"
#include "engine/nodes/Actions.h"
#include "engine/nodes/Sprite.h"
#include "engine/nodes/Stage.h"
#include "services/animation/EffectAniCache.h"

namespace {
constexpr int inFront = 10, behind = -1;

void fade(std::weak_ptr<Node>& effect, double seconds) {
    const auto node = effect.lock();
    effect.reset();
    if (!node) return;
    node->stopActions();
    node->run(sequence(fadeOut(seconds), removeSelf()));
}
void removeNow(std::weak_ptr<Node>& effect) {
    if (const auto node = effect.lock()) node->remove();
    effect.reset();
}
}  // namespace

std::string weatherPicture(int weather) {
    constexpr const char* names[Weather::count] = {"sun", "night", "rain", "snow", "wind"};
    return "ui/weather/" + std::string(names[weather]) + ".png";
}

void BattleWeather::show(int weather) {
    removeNow(particle);
    if (weather != Weather::sun) fade(sunEff, 1);
    if (weather != Weather::night) fade(nightEff, 2);
    if (weather == Weather::sun) shine();
    if (weather == Weather::night) darken();
    if (weather == Weather::rain || weather == Weather::snow) {
        const bool isRain = weather == Weather::rain;
        const auto falling = std::make_shared<Downfall>(isRain ? Downfall::rain : Downfall::snow);
        root_.add(falling, inFront);
        particle = falling;
    }
}

void BattleWeather::shine() {
    removeNow(sunEff);
    const auto beams = EffectAniCache::getEffectAniCache("eff_sunny", true).sprite;
    const Size screen = stage().size();
    beams->setScale(std::max(screen.width / beams->size().width, screen.height / beams->size().height));
    root_.add(beams, behind).setPosition(stage().centre());
    sunEff = beams;
}

void BattleWeather::darken() {
    removeNow(nightEff);
    const auto veil = std::make_shared<Sprite>("ui/weather/nightMask.png");
    const Size screen = stage().size();
    veil->setScale(Vec2{screen.width / veil->size().width, screen.height / veil->size().height} * 1.02);
    veil->setOpacity(50);
    veil->run(forever(sequence(fadeTo(3, 225), fadeTo(3, 120))));
    root_.add(veil, behind).setPosition(stage().centre());
    nightEff = veil;
}
