/*
 * Builds the parts of a loading page: the framed bar, the hill with a tower on it and a line of
 * advice. The bar is a child of its frame, which keeps a plain pointer to it for setting the
 * percentage. Hill and tip are new nodes at each call, and the caller has to place them.
 */
#include "screens/start/LoadingBar.h"

#include "engine/data/Environment.h"
#include "engine/drawing/Picture.h"
#include "engine/rigs/Rig.h"
#include "services/Settings.h"
#include "services/animation/CsbAni.h"
#include "tables/Lists.h"

LoadingBar::LoadingBar() : Sprite("loadingAni/progressOut.png") {
    bar_ = &add(std::make_shared<Bar>("loadingAni/progress.png"), 10);
    bar_->setPosition(size().middle());
}

void preloadLoadingPage() {
    loadPictures(std::vector<std::string>{"loadingAni/bg.jpg", "loadingAni/progress.png"}, [] {});
    preloadRig("tower/jitan");
}

// It stands on the hill in the picture.
std::shared_ptr<Sprite> loadingHill() {
    const auto hill = std::make_shared<Sprite>("loadingAni/bg.jpg");
    hill->setScale(GLOBAL_BIG_UI_SCALE);
    // Of the numbers 1 to 1000, 333 give 160104 (1 to 332, and 1000), 333 give 160305 (333 to 665)
    // and 334 give 160203 (666 to 999).
    const int drawn = environment().random.between(1, 1000);
    const std::string id = drawn <= 332 || drawn == 1000 ? "160104" : drawn <= 665 ? "160305" : "160203";
    const auto tower = std::make_shared<CsbAni>(id, "tower/" + id + ".csb", false, false, true);
    hill->add(tower).setPosition(hill->size().middle() + Vec2{0, -22});
    tower->setScale(1.2);
    return hill;
}

std::shared_ptr<Label> loadingTip() {
    const auto& tips = LoadingTips();
    const int drawn = environment().random.between(0, static_cast<int>(tips.size()) - 1);
    return std::make_shared<Label>(tips.empty() ? "" : tips[static_cast<std::size_t>(drawn)],
                                   TextStyle{.size = 22, .outline = 1});
}
