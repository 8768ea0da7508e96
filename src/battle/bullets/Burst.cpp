#include "battle/bullets/Burst.h"

#include <algorithm>

#include "battle/map/MapConstants.h"
#include "battle/map/ObjectEffect.h"
#include "engine/data/Environment.h"
#include "engine/nodes/Actions.h"
#include "engine/nodes/Frames.h"
#include "engine/nodes/Sprite.h"
#include "services/math2d.h"

namespace {
void showRing(Node& layer, const std::string& picture, Vec2 centre, double radius, double seconds,
              double fading) {
    auto& ring = layer.add(makeImage(picture), BULLET_ZORDER);
    const double scale = 2 * radius / std::max(1.0, ring.size().width);
    ring.setPosition(centre);
    ring.setScale({scale, math2d::rangeHeight * scale});
    ring.run(sequence(delay(seconds), fadeOut(fading), removeSelf()));
}

void showPlainBurst(Node& layer, Vec2 place, double radius) {
    static const auto smoke =
        std::make_shared<const Frames>(numberedFrames("CannonBoom%04d.png", 1, 15, 0.8 / 15));
    auto& boom = layer.add(makeImage(smoke->pictures.front()), BULLET_ZORDER);
    boom.setPosition(place + Vec2{0, 10});
    boom.setScale(environment().random.between(100, 120) / 100.0);
    const bool isDrawn = boom.size().width > 0;
    boom.run(isDrawn ? sequence(playFrames(smoke), removeSelf()) : removeSelf());
    showRing(layer, "ui/fight/circle.png", place, radius, 0.2, 0.2);
}
}  // namespace

Sprite* showBurst(Node& layer, const std::string& effect, Vec2 place, double radius) {
    if (!effect.empty() && !isPicture(effect)) return &showEffectAt(layer, effect, place, BULLET_ZORDER);
    showPlainBurst(layer, place, radius);
    return nullptr;
}

ActionPtr fadeAway(double seconds) {
    const double wait = environment().random.between(50, 100) / 100.0;
    return sequence(delay(wait), fadeOut(seconds), removeSelf());
}

void showSpread(Node& layer, const std::string& image, Vec2 centre, double radius, double seconds) {
    if (isPicture(image)) return showRing(layer, image, centre, radius, seconds, 0.3);
    const bool isWindNet = image == "eff_110204_net";  // drawn at half its size
    showEffectAt(layer, image, centre, BULLET_ZORDER).setScale(isWindNet ? 2 : 1);
}
