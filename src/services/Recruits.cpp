#include "services/Recruits.h"

#include "tables/GroupProperties.h"
#include "tables/RewardProperties.h"

using GlobalData::getHeroActive;
using std::string;

namespace {
bool isAwaited(int level) {
    if (level == 1) return !getHeroActive(GlobalData::getHeroOrder()[0]);
    if (GlobalData::isWon(level)) return false;
    return level == 2 ? !GlobalData::getOpenLv2GuideHasShow()
                      : level == 3 && GlobalData::getNewThroughLv() == 2;
}
}  // namespace

namespace Recruits {
string welcomeAt(int level) {
    if (!isAwaited(level)) return "";
    const GlobalData::SavedTogether heroAndMark;
    if (level == 2) GlobalData::setOpenLv2GuideHasShow();
    if (level == 3) GlobalData::setNewThroughLv(0);
    const string& hero = GlobalData::getHeroOrder()[static_cast<std::size_t>(level - 1)];
    if (!getHeroActive(hero)) GlobalData::setCurActiveHero(hero);
    return hero;
}

int priceOf(const string& hero) {
    const HeroGetWayRow* way = HeroGetWayProperties.find(hero);
    return way ? way->money : 0;
}

bool buy(const string& hero) {
    return !getHeroActive(hero) &&
           GlobalData::payDiamonds(priceOf(hero), [&] { GlobalData::setCurActiveHero(hero); });
}

bool isOnTrial(const string& hero) { return !getHeroActive(hero) && GlobalData::getTimeHeroNum(hero) > 0; }
bool mayFight(const string& hero) { return getHeroActive(hero) || isOnTrial(hero); }

void seat(const GlobalData::LineUp& heroes) {
    std::vector<string> bonds;
    for (const GroupRow* bond : bondsOf(heroes)) bonds.push_back(bond->mainID);
    GlobalData::setActiveGroup(std::move(bonds));
    GlobalData::setHeroInFight(heroes);
}

void useTrial(const string& hero) {
    const bool canBeTried = hero == "110205" || hero == "110301";  // nobody else is ever lent out
    const int left = GlobalData::getTimeHeroNum(hero);
    if (canBeTried && left > 0) GlobalData::setTimeHero(hero, left - 1);
}

int finishRevivalLesson() {
    constexpr int award = 50;
    const GlobalData::SavedTogether awardAndMark;
    GlobalData::setHasShowReliveGuide();
    GlobalData::addDiamondCount(award);
    return award;
}
}  // namespace Recruits
