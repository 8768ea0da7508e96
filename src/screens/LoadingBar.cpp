#include "screens/LoadingBar.h"

#include "engine/Environment.h"
#include "engine/Picture.h"
#include "engine/Rig.h"
#include "tables/Lists.h"

LoadingBar::LoadingBar() : Sprite("loadingAni/progressOut.png") {
    bar_ = &add(std::make_shared<Bar>("loadingAni/progress.png"), 10);
    bar_->setPosition(size().middle());
}

void preloadLoadingPage() {
    loadPictures(std::vector<std::string>{"loadingAni/bg.jpg", "loadingAni/progress.png"}, [] {});
    preloadRig("tower/jitan");
}

std::shared_ptr<Label> loadingTip() {
    const auto& tips = LoadingTips();
    const int drawn = environment().random.between(0, static_cast<int>(tips.size()) - 1);
    return std::make_shared<Label>(tips.empty() ? "" : tips[static_cast<std::size_t>(drawn)],
                                   TextStyle{.size = 22, .outline = 1});
}
