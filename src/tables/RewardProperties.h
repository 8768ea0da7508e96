#pragma once
// What players are given or can buy in the hall: sign-in gifts, ways to a hero, achievements.

#include <string>
#include <vector>

#include "tables/Table.h"
#include "tables/Words.h"

// Written [hero id, trial battles]; 0 gives the hero for good.
struct HeroGift {
    std::string hero;
    int count = 0;
};

struct DailyPackageRow {
    std::string mainID;
    std::string name;
    std::string path;  // the gift's picture in ui/sign/
    int diamond = 0;
    std::vector<HeroGift> hero;
};
// The key is the number of the sign-in day, from 1.
extern constinit const Table<DailyPackageRow> DailyPackageProperties;

struct HeroGetWayRow {
    std::string mainID;
    int money = 0;  // diamonds; 0: not for sale
    Words text;     // for sale: "lead$price$diamond$tail"
};
extern constinit const Table<HeroGetWayRow> HeroGetWayProperties;
// Desktops sell at the same prices.
inline constexpr const Table<HeroGetWayRow>& HeroGetWayProperties_PC = HeroGetWayProperties;

struct Award {
    int diamond = 0;
    std::string hero;

    bool isEmpty() const { return diamond == 0 && hero.empty(); }
};
struct AchievementRow {
    std::string mainID;
    Words name;
    int achieveType = 0;  // 1 levels, 2 building, 3 slaying, 4 heroes
    std::string text;
    Award award;
};
extern constinit const Table<AchievementRow> AchievementsProperties;
// The desktop's: without diamonds, with more heroes. Its file holds only what differs.
extern constinit const Table<AchievementRow> AchievementsProperties_PC;
