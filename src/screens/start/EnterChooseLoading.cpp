// The title page's second half: while the bar fills, the hall's large pictures are decoded one after the
// other.

#include <iterator>

#include "engine/data/Log.h"
#include "engine/drawing/Picture.h"
#include "engine/sound/Sound.h"
#include "engine/widgets/Image.h"
#include "screens/start/EnterChooseUI.h"
#include "screens/start/LoadingBar.h"
#include "services/Scenes.h"
#include "services/animation/CsbAni.h"
#include "services/animation/EffectAniCache.h"
#include "tables/EffectProperties.h"

namespace {
constexpr const char* hallPictures[] = {
    "ui/hall/chooseModel/bg.png", "ui/hall/encyclopedia/bg.png", "ui/hall/heroHome/bg1350.jpg",
    "ui/hall/wordMap/bg.jpg",     "ui/informate/bg.png",         "ui/hall/wordMap/ditu2.png",
    "ui/hall/wordMap/ditu3.png",  "ui/hall/wordMap/ditu4.png",   "ui/hall/wordMap/ditu5.png"};
constexpr int pictureCount = std::size(hallPictures), itemCount = pictureCount + 1;
}  // namespace

void EnterChooseUI::loadingRes() {
    barSet();
    layout_.root()->setVisible(true);
    layout_.root()->add(loadingTip(), 11).setPosition({0, -60});
    bar_->setVisible(true);
    loading_ = 0;
    loadNext();
}

void EnterChooseUI::barSet() {
    for (const char* part : {"enter", "gameName", "m1", "m2", "about", "more"})
        layout_.get<Node>(part).setVisible(false);
    Image& background = layout_.get<Image>("Image_2");
    background.setPicture("loadingAni/bg.jpg");
    altar_ =
        &background.add(std::make_shared<CsbAni>("jitan", "tower/jitan.csb", false, false, false, true), 100);
    altar_->setPosition(background.size().middle());
}

void EnterChooseUI::loadNext() {
    if (++loading_ > itemCount) return enterHall();
    bar_->setPercent(100.0 * loading_ / itemCount);
    altar_->showPlunderEff(4 * loading_ / itemCount);  // it fills like the bar
    after(0, [this] { load(loading_); });
}

void EnterChooseUI::load(int item) {
    if (item <= pictureCount) {
        const std::string name = hallPictures[item - 1];
        if (!hasPicture(name)) return log("not loaded: " + name), loadNext();
        return loadPictures({name}, [this, self = weak_from_this()] {
            if (!self.expired() && isRunning()) loadNext();
        });
    }
    // What moves on the world map.
    for (const char* effect : {"ui_map_1", "ui_map_2", "ui_map_3", "ui_map_6"})
        if (const EffectRow* row = EffectProperties.find(effect))
            EffectAniCache::addEffectAniCache(effect, *row);
    loadNext();
}

void EnterChooseUI::enterHall() {
    stopMusic();
    Scenes::replace("HallScene");
}
