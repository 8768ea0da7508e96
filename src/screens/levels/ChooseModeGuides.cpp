// How the level choice leads through the first six levels: it seats the heroes one has, brings the second and
// the third, shows the first bond, and points at the start.

#include "engine/nodes/Sprite.h"
#include "engine/widgets/Button.h"
#include "engine/widgets/ScrollView.h"
#include "screens/levels/ChooseModePanelTest.h"
#include "services/Flourish.h"
#include "services/GlobalData.h"
#include "services/GuideMask.h"
#include "services/Recruits.h"
#include "services/Settings.h"
#include "services/animation/EffectAniCache.h"
#include "services/utils.h"
#include "services/viewMgr.h"

using GlobalData::isWon;
using std::string;

namespace {
constexpr const char *secondHero = "110101", *trialHero = "110301";
}  // namespace

// Until the sixth level is won, mode 1 is for heroes that one owns, and the first levels choose them.
static bool isForOwnHeroes(int mode) { return GLOBAL_PUBLISH && mode == GAME_MODE_ONE && !isWon(6); }
bool ChooseModePanelTest::choosesHeroes() const { return lv_ <= 3 && isForOwnHeroes(gameMode_); }

void ChooseModePanelTest::setFirstLevelsLineUp() {
    if (!isForOwnHeroes(gameMode_)) return;
    for (std::size_t i = 0; i < seats_.size(); ++i)
        if (!GlobalData::getHeroActive(seats_[i].hero)) clickMiddleHero(i);
    for (std::size_t i = 0; i < seats_.size(); ++i) {
        if (choosesHeroes()) sendHome(i);
        // Level 1 opens the first seat, level 2 the other two.
        seats_[i].lock->setVisible(lv_ == 1 ? i > 0 : lv_ == 2 && i == 0);
    }
    if (!choosesHeroes()) return;
    std::vector<string> owned = GlobalData::getCurActiveHero();
    owned.resize(std::min<std::size_t>(owned.size(), isBondTaught_ ? 1 : lv_));
    for (const string& id : owned) clickScrollHero(id);
}

// --- Level 2: a second hero, and the bond between the two

void ChooseModePanelTest::newGuide() {
    if (lv_ != 2 || !NEED_NEW_GUIDE) return;
    const string joined = Recruits::welcomeAt(lv_);
    if (joined.empty()) return;
    isBondTaught_ = true;
    clickMiddleHero(2);
    onUpdateHero();
    viewMgr::show(viewMgr::def.GETNEWHERO_UI, secondHero, [this] { heroFightGuide(); });
}

void ChooseModePanelTest::heroFightGuide() {
    auto& list = result_.get<ScrollView>("hero_ScrollView");
    const Button& button = *heroOf(secondHero).button;
    list.reveal(button);
    list.setScrollable(false);
    const auto mask = GuideMask::over(*this);
    m_ClipNode_ = mask;
    mask->addHole(button, 4);
}

void ChooseModePanelTest::endHeroFightGuide() {
    const auto mask = m_ClipNode_.lock();
    if (!mask) return;
    mask->remove();
    m_ClipNode_.reset();
    viewMgr::holdTaps(*this);  // a second tap would send her home again
    result_.get<ScrollView>("hero_ScrollView").setScrollable(true);
    Node& bond = result_.get<Node>("light_2");
    bond.cascadesOpacity = false;  // it goes on glowing, but hand and words stand still
    Node& hand = pointAt(bond);
    hand.name = "finger_2";
    utils::createAniFont("激活英雄羁绊技能", bond);
}

void ChooseModePanelTest::removeBondHand() {
    if (Node* hand = result_.get<Node>("light_2").find("finger_2")) hand->remove();
}

// --- Level 3 brings the third hero, once.

void ChooseModePanelTest::giveThirdHero() {
    if (lv_ != 3) return;
    const string hero = Recruits::welcomeAt(lv_);
    if (hero.empty()) return;
    onUpdateHero();
    if (NEED_NEW_GUIDE) viewMgr::show(viewMgr::def.GETNEWHERO_UI, hero, nullptr);
}

// --- Before the first battle, and on the way to the fifth level with a hero on trial

void ChooseModePanelTest::pointAtStart() {
    Button& start = result_.get<Button>("btn_begin");
    Node* hand = start.find("finger_1");
    const bool tryHero = isWon(4) && !isWon(5);
    if (isWon(1) && !tryHero) {
        if (hand) hand->remove();
        return;
    }
    if (!NEED_NEW_GUIDE || hand) return;
    Node& finger = start.add(EffectAniCache::getFingerInHall());
    finger.name = "finger_1";
    finger.setPosition({start.size().width * 0.72, start.size().height * 0.3});
    if (!tryHero || !Recruits::isOnTrial(trialHero)) return;
    sendHome(2);
    clickScrollHero(trialHero);
}
