// How the world map leads through the first visits: to the first flag, to the first star for a hero, to the
// item shop and to the daily gift. A guide that cannot be followed yet waits for a later visit.

#include "engine/widgets/Button.h"
#include "screens/hall/FirstGuideAni.h"
#include "screens/hall/worldHall.h"
#include "services/DailyGift.h"
#include "services/GlobalData.h"
#include "services/GuideMask.h"
#include "services/HeroStars.h"
#include "services/Settings.h"
#include "services/umengSdk.h"
#include "tables/StableGameProperties.h"

using GlobalData::isWon;

namespace {
constexpr const char* ellis = "110205";
}  // namespace

void worldHall::guide() {
    if (!NEED_NEW_GUIDE) return;
    const int newlyWon = GlobalData::getNewThroughLv();
    if (HeroStars::isFirstToBeShown()) newGuide();
    if (newlyWon == 3 && isWon(3) && !isWon(4)) newGuide_3_1();
    if (isWon(4) && !isWon(5) && !GlobalData::getFinishLv4GuideHasShow() && DailyGift::isReady())
        newGuide_4_1();
}

// The hero home goes on from here.
void worldHall::newGuide() {
    umengSdk::setLevelStart(umengSdk::newGuide::guide02, umengSdk::begun);
    pointAt("Button_hero");
}

void worldHall::newGuide_1() {
    constexpr double poleHeight = 20;
    if (NEED_NEW_GUIDE) pointAt("towerBtn_1", poleHeight);
}

void worldHall::newGuide_3_1() {
    const std::vector<FirstGuideAni::Speech> speech = {{ellis, StableGameProperties().PROP_GUIDE_WORD[0]}};
    parent()->add(std::make_shared<FirstGuideAni>(speech, [this] { pointAt("Button_item"); }));
}

void worldHall::newGuide_4_1() {
    GlobalData::setFinishLv4GuideHasShow();
    pointAt("btnDaily");
}

void worldHall::pointAt(const std::string& control, double higher) {
    const Node& target = result_.get<Node>(control);
    const Vec2 middle = target.toStage().apply(target.size().middle());
    const double pixels = scale().x, side = 140 * pixels;
    const auto mask = GuideMask::over(*this);
    m_ClipNode_ = mask;
    mask->addHole({middle.x - side / 2, middle.y + higher * pixels - side / 2, side, side});
}

bool worldHall::endGuide() {
    const auto mask = m_ClipNode_.lock();
    if (mask) mask->remove();
    m_ClipNode_.reset();
    return mask != nullptr;
}
