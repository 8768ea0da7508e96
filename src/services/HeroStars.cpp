#include "services/HeroStars.h"

#include "services/GlobalData.h"
#include "tables/StableGameProperties.h"

using GlobalData::getHeroStar;

// What the next star of a hero with so many costs.
static int priceAfter(int star) { return 2 * star; }

namespace HeroStars {
int nextCosts(const std::string& hero) { return priceAfter(getHeroStar(hero)); }

bool canRaise(const std::string& hero) {
    return GlobalData::getHeroActive(hero) && getHeroStar(hero) < most &&
           nextCosts(hero) <= GlobalData::getTotalStar();
}

int spentOn(const std::string& hero) {
    int spent = 0;
    for (int star = 1; star < getHeroStar(hero); ++star) spent += priceAfter(star);
    return spent;
}

bool isFirstToBeShown() {
    const int newlyWon = GlobalData::getNewThroughLv();
    const std::string& first = GlobalData::getHeroOrder().front();
    return (newlyWon == 1 || newlyWon == 2) && getHeroStar(first) == 1 && canRaise(first);
}

bool raise(const std::string& hero) {
    return canRaise(hero) && GlobalData::payStars(nextCosts(hero), [&] {
               GlobalData::setHeroStar(hero, getHeroStar(hero) + 1);
           });
}

bool reset(const std::string& hero) {
    return GlobalData::payDiamonds(StableGameProperties().HERO_RESET_COST_DIAMOND, [&] {
        GlobalData::resetHeroAddTotalStar(spentOn(hero));
        GlobalData::setHeroStar(hero, 1);
    });
}
}  // namespace HeroStars
