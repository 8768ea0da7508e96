#include "services/GuideMask.h"

#include <algorithm>

#include "engine/drawing/Canvas.h"
#include "engine/nodes/Sprite.h"
#include "engine/nodes/Stage.h"
#include "engine/nodes/Touch.h"
#include "engine/widgets/Image.h"
#include "services/Settings.h"
#include "services/animation/EffectAniCache.h"
#include "services/viewMgr.h"

GuideMask::GuideMask(std::function<void()> refused) {
    name = "GuideMask";
    setSize(stage().size());
    onTouch({.began = [this, refused = std::move(refused)](const Touch& touch) {
        if (isInHole(touch.at)) return false;
        if (wasSeen_ && ++refusals_ == refusal && refused) refused();
        return true;
    }});
    after(timeToSee, [this] { wasSeen_ = true; });
}

std::shared_ptr<GuideMask> GuideMask::over(Node& page) {
    const auto mask = std::make_shared<GuideMask>();
    page.add(mask, viewMgr::DEFAULT).setPosition(page.fromStage({}));
    mask->setScale(1 / page.toStage().d);  // it is laid out in pixels
    return mask;
}

bool GuideMask::isInHole(Vec2 point) const {
    return std::ranges::any_of(holes_, [&](const Rect& hole) { return hole.contains(point); });
}

void GuideMask::addHole(const Rect& hole, bool withFinger) {
    holes_.push_back(hole);
    addFrame(hole);
    if (!withFinger) return;
    Node& finger = add(EffectAniCache::getEffectAniCache("Finger", true).sprite, 1);
    finger.name = "finger";
    finger.setPosition(hole.centre());
    finger.setScale(battleScale());
    // At the right edge there is no room for a hand.
    finger.setMirrored(hole.centre().x + finger.size().width * battleScale() > size().width);
}

void GuideMask::addFrame(const Rect& area) {
    lit_.push_back(area);
    constexpr double wider = 20;
    Image& frame = add(std::make_shared<Image>("ui/common/lightBox.png", Rect{20, 20, 24, 24}));
    frame.setFixedSize({area.width + wider, area.height + wider});
    frame.setPosition(area.centre());
}

void GuideMask::addHole(const Node& control, double margin, bool withFinger) {
    const Rect place = control.placeOnStage();
    addHole({place.x - margin, place.y - margin, place.width + 2 * margin, place.height + 2 * margin},
            withFinger);
}

// Strips between the upper and lower edges of all that is lit, each cut where light is.
void GuideMask::draw(Canvas& canvas) {
    constexpr float darkness = 180 / 255.f;
    std::vector<double> edges{0, size().height};
    for (const Rect& area : lit_) edges.insert(edges.end(), {area.y, area.y + area.height});
    std::ranges::sort(edges);
    for (std::size_t i = 1; i < edges.size(); ++i) {
        const double low = edges[i - 1], high = edges[i];
        std::vector<Rect> cuts;
        for (const Rect& area : lit_)
            if (area.y < high && area.y + area.height > low) cuts.push_back(area);
        std::ranges::sort(cuts, {}, &Rect::x);
        double x = 0;
        for (const Rect& cut : cuts) {
            if (cut.x > x) canvas.rectangle({x, low, cut.x - x, high - low}, black, darkness);
            x = std::max(x, cut.x + cut.width);
        }
        if (x < size().width) canvas.rectangle({x, low, size().width - x, high - low}, black, darkness);
    }
}
