// Plays the whole game from an empty save and shows how each battle went: scripts/road [easy|hard] [WAY]

#include <unistd.h>

#include <algorithm>
#include <cstdio>
#include <cstring>
#include <string>

#include "battle/map/MapConstants.h"
#include "battles/Ways.h"
#include "engine/data/Environment.h"
#include "engine/data/Log.h"
#include "road/Road.h"
#include "services/GlobalData.h"

namespace {
std::string listed(const std::vector<std::string>& words) {
    std::string list;
    for (const std::string& word : words) list += (list.empty() ? "" : ", ") + word;
    return list;
}

std::string nameOf(const BattlePlayer::Battle& battle) {
    const char* mode = battle.mode != GAME_MODE_ONE ? battle.mode == GAME_MODE_TWO ? "mode 2" : "mode 3"
                       : battle.difficulty == DIFFICULTY_MODE_HARD ? "hard"
                                                                   : "easy";
    return std::to_string(battle.level) + " " + mode;
}

// The share of a line of towers, or of everybody else, in per cent.
double share(const Stage& stage, const std::string& by) {
    double all = 0;
    for (const auto& [who, dealt] : stage.damage) all += dealt;
    const auto own = stage.damage.find(by);
    return own == stage.damage.end() || all == 0 ? 0 : 100 * own->second / all;
}

void show(const Stage& stage, double minutes) {
    std::printf("%5.0f  %-9s %5d %5d %7.1f %8d %6.0f %6.0f %6.0f %6.0f  %s", minutes,
                nameOf(stage.battle).c_str(), stage.tries, stage.stars, stage.minutes, stage.diamonds,
                share(stage, "1601"), share(stage, "1602"), share(stage, "1603"), share(stage, ""),
                listed(stage.heroes).c_str());
    if (!stage.news.empty()) std::printf(" | new: %s", listed(stage.news).c_str());
    if (!stage.rewards.empty()) std::printf(" | %s", listed(stage.rewards).c_str());
    std::puts("");
}
}  // namespace

int main(int count, char** arguments) {
    keepQuiet();
    environment().writableDirectory =
        std::filesystem::temp_directory_path() / ("fifteen-flags-road-" + std::to_string(getpid()));
    const bool isHard = count > 1 && std::strcmp(arguments[1], "hard") == 0;
    const auto way =
        std::ranges::find_if(ways, [name = count > 2 ? arguments[2] : "ordinary"](const Way& known) {
            return known.name == std::string(name);
        });
    if (way == ways.end()) return std::puts("Ways of playing stand in tests/battles/Ways.cpp."), 1;
    GlobalData::setLanguage(Language::EN);

    std::puts("after  battle    tries stars minutes diamonds arrows shells  magic heroes");
    Road road(isHard ? DIFFICULTY_MODE_HARD : DIFFICULTY_MODE_EASY, *way);
    double minutes = 0;
    while (const auto stage = road.next()) {
        minutes += stage->minutes;
        show(*stage, minutes);
    }
    std::filesystem::remove_all(environment().writableDirectory);
}
