#include "services/viewMgr.h"

#include "engine/data/Environment.h"
#include "engine/data/Fresh.h"
#include "engine/data/Log.h"
#include "engine/nodes/Actions.h"
#include "engine/nodes/Stage.h"
#include "engine/nodes/Touch.h"
#include "services/Settings.h"

namespace viewMgr {
Definitions def;
static const Fresh fresh([] { def = {}; });

static Node* pageOf(const Entry& entry) {
    const auto page = entry.page.lock();
    return page && page->isRunning() ? page.get() : nullptr;
}

static Node& runningScene() {
    if (!stage().scene()) {
        auto scene = std::make_shared<Node>();
        scene->name = "uiRoot";
        stage().show(std::move(scene));
    }
    return *stage().scene();
}

Node* open(Entry& entry, const std::function<std::shared_ptr<Node>()>& make) {
    const bool isMouse = &entry == &def.MOUSE_UI;
    if (isMouse && !environment().isDesktop()) return nullptr;
    // Each scene wants its own cursor.
    if (!isMouse && pageOf(entry)) return nullptr;
    Node& scene = runningScene();
    const auto page = make();
    if (!page) {
        log("layer must be no empty");
        return nullptr;
    }
    page->setPosition(stage().centre());
    page->setScale(entry.showType == showType::POP ? 0.8 : GLOBAL_HALL_UI_SCALE2);
    entry.page = page;
    if (!isMouse) holdTaps(*page);
    return &scene.add(page, entry.zOrder);
}

void holdTaps(Node& page) {
    Node& veil = page.add(std::make_shared<Node>(), DEFAULT + 1);
    veil.name = "veil";
    veil.onTouch({.began = [](const Touch&) { return true; }});
    veil.onFrame([&page, &veil](double) {
        constexpr double secondTap = 0.3;
        if (page.opacity() > 0 && !veil.hasActions()) veil.run(sequence(delay(secondTap), removeSelf()));
    });
}

Node* hide(Entry& layer) {
    Node* page = find(layer);
    if (!page) return nullptr;
    page->remove();
    holdTaps(runningScene());
    return page;
}

Node* find(const Entry& layer) {
    Node* page = pageOf(layer);
    if (!page) log("no find layer");
    return page;
}
}  // namespace viewMgr
