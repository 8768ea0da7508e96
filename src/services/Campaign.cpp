/*
 * Works out from the saved stars and victories which levels and modes are open; nothing is stored
 * here.
 */
#include "services/Campaign.h"

#include "services/GlobalData.h"

namespace Campaign {
bool isOpen(int level) {
    // A level without a saved result counts as one with a default LvStar.
    return level == 1 || GlobalData::getLvStar(level - 1).value_or(GlobalData::LvStar()).total() > 0;
}

int newestOpen() {
    // Stops before the first closed level, even if a later one has stars.
    int level = 1;
    while (level < levels && isOpen(level + 1)) ++level;
    return level;
}

bool hasAllModes(int level) { return GlobalData::isWon(6) && GlobalData::isWon(level); }

Words opensAfter(int level) {
    const std::string number = std::to_string(level);
    return {"先通过第" + number + "关", "Win level " + number + " first"};
}
}  // namespace Campaign
