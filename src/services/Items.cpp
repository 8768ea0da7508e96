#include "services/Items.h"

#include <array>

#include "services/GlobalData.h"
#include "tables/SkillProperties.h"

namespace Items {
std::string idOf(int item) { return "710" + std::to_string(item) + "01"; }

int priceOf(int item) { return static_cast<int>(RMBSkillProperties.all().at(idOf(item)).powerCost[1]); }

bool buy(int item) {
    return GlobalData::payDiamonds(priceOf(item), [item] { GlobalData::changeSkillItemsCount(item, 1); });
}

int finishLesson(int item) {
    constexpr std::array<int, 3> gifts{2, 5, 2};
    const int gift = gifts.at(static_cast<std::size_t>(item - 1));
    const GlobalData::SavedTogether giftAndMark;
    GlobalData::setItemSkillHasGuide(item);
    GlobalData::changeSkillItemsCount(item, gift);
    return gift;
}
}  // namespace Items
