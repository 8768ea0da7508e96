#include "services/DailyGift.h"

#include <algorithm>

#include "services/GlobalData.h"
#include "services/utils.h"
#include "tables/RewardProperties.h"

namespace DailyGift {
int next() {
    const int last = static_cast<int>(DailyPackageProperties.all().size());
    return std::min(GlobalData::getSignNum() + 1, last);
}

bool isReady() { return utils::isExcDay(GlobalData::getSignTime()); }

void take() {
    if (!isReady()) return;
    const DailyPackageRow& gift = DailyPackageProperties.all().at(std::to_string(next()));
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
