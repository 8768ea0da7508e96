#include "services/DailyGift.h"

#include "services/GlobalData.h"
#include "services/utils.h"
#include "tables/RewardProperties.h"

static const DailyPackageRow* nextGift() {
    return DailyPackageProperties.find(std::to_string(DailyGift::next()));
}

namespace DailyGift {
int next() { return GlobalData::getSignNum() + 1; }

bool isReady() { return nextGift() && utils::isExcDay(GlobalData::getSignTime()); }

void take() {
    if (!isReady()) return;
    const DailyPackageRow& gift = *nextGift();
    const GlobalData::SavedTogether giftAndDay;
    GlobalData::addDiamondCount(gift.diamond);
    for (const auto& [hero, battles] : gift.hero) {
        if (GlobalData::getHeroActive(hero)) continue;
        if (battles == 0)
            GlobalData::setCurActiveHero(hero);
        else
            GlobalData::setTimeHero(hero, battles, true);
    }
    GlobalData::setSignNum();
    GlobalData::setSignTime();
}
}  // namespace DailyGift
