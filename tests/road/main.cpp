// Plays the whole game from an empty save and shows how each battle went: scripts/road [easy|hard] [WAY]

#include <unistd.h>

#include <algorithm>
#include <cstdio>
#include <cstring>
#include <string>

#include "battle/map/MapConstants.h"
#include "battle/runtime/BattleDataManager.h"
#include "battles/Ways.h"
#include "engine/data/Environment.h"
#include "engine/data/Log.h"
#include "road/Journey.h"
#include "services/GlobalData.h"
#include "services/LocalStorage.h"
#include "services/Recruits.h"
#include "tables/HeroProperties.h"

namespace {
// More tries are a wall, more minutes without anything new a desert.
constexpr int mostTries = 3;
constexpr double longestDesert = 30;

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
double share(const std::map<std::string, double>& damage, const std::string& by) {
    double all = 0;
    for (const auto& [who, dealt] : damage) all += dealt;
    const auto own = damage.find(by);
    return own == damage.end() || all == 0 ? 0 : 100 * own->second / all;
}

void show(const Leg& leg, double minutes) {
    std::printf("%5.0f  %-9s %5d %5d %7.1f %8d %6.0f %6.0f %6.0f %6.0f  %s", minutes,
                nameOf(leg.battle).c_str(), leg.tries, leg.stars, leg.minutes, leg.diamonds,
                share(leg.damage, "1601"), share(leg.damage, "1602"), share(leg.damage, "1603"),
                share(leg.damage, ""), listed(leg.heroes).c_str());
    if (!leg.news.empty()) std::printf(" | new: %s", listed(leg.news).c_str());
    if (!leg.rewards.empty()) std::printf(" | %s", listed(leg.rewards).c_str());
    std::puts("");
}

// What each hero does when he fights alone beside the towers, all at the same star.
void compareHeroes(const Way& way) {
    constexpr int star = 3, levels[] = {3, 8, 13};
    std::puts("\nEach hero alone, in levels 3, 8 and 13 on hard: lives left, share of all damage");
    const GlobalData::SavedTogether nothingMatters;
    for (const std::string& hero : GlobalData::getHeroOrder()) {
        GlobalData::setHeroStar(hero, star);
        Recruits::seat({hero});
        std::printf("%-8s", std::string(HeroProperties.find(hero)->name).c_str());
        for (const int level : levels) {
            BattlePlayer battle({.level = level, .difficulty = DIFFICULTY_MODE_HARD, .isPrepared = false});
            play(battle, way);
            std::printf("%6d %3.0f %%", BattleDataManager::getHp(), share(battle.damage, ""));
        }
        std::puts("");
    }
}
}  // namespace

int main(int count, char** arguments) {
    keepQuiet();
    environment().threads = false;
    environment().writableDirectory =
        std::filesystem::temp_directory_path() / ("fifteen-flags-road-" + std::to_string(getpid()));
    const bool isHard = count > 1 && std::strcmp(arguments[1], "hard") == 0;
    const auto way = std::ranges::find(ways, std::string(count > 2 ? arguments[2] : "ordinary"), &Way::name);
    if (way == ways.end()) return std::puts("Ways of playing stand in tests/battles/Ways.cpp."), 1;
    GlobalData::setLanguage(Language::EN);

    std::puts("after  battle    tries stars minutes diamonds arrows shells  magic heroes");
    Journey journey(isHard ? DIFFICULTY_MODE_HARD : DIFFICULTY_MODE_EASY, *way);
    double minutes = 0, lastNews = 0, lastOfAll = 0, longestWait = 0;
    std::vector<std::string> faults;
    while (const auto leg = journey.next()) {
        const std::string where = nameOf(leg->battle);
        if (leg->tries > mostTries || leg->stars == 0) faults.push_back("a wall: " + where);
        minutes += leg->minutes;
        if (!leg->news.empty()) lastNews = minutes;
        if (!leg->news.empty() || !leg->rewards.empty()) lastOfAll = minutes;
        if (minutes - lastOfAll > longestDesert) faults.push_back("a desert: " + where), lastOfAll = minutes;
        longestWait = std::max(longestWait, minutes - lastNews);
        show(*leg, minutes);
    }
    std::printf("No new hero, tower, monster or item for %.0f minutes at most.\n", longestWait);
    for (const std::string& fault : faults) std::puts(fault.c_str());
    compareHeroes(*way);
    finishSaving();
    std::filesystem::remove_all(environment().writableDirectory);
}
