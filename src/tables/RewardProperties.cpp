/*
 * Reads sign-in gifts, ways to a hero and achievements, and derives the desktop's achievements
 * from the common ones. For these, desktopAchievements copies the common rows, empties their
 * awards and lays the desktop's own file over them, so a new name or text in the common table
 * reaches desktops too unless that file replaces it.
 */
#include "tables/RewardProperties.h"

#include "tables/TableFile.h"

// The parts go by position: ["110203", 3] gives hero 110203 and count 3.
static std::string readForm(const Value& value, HeroGift& place) {
    return readParts(value, place.hero, place.count);
}
static std::string readForm(const Value& value, Award& place) {
    static const Fields<Award> fields([](auto& row) {
        row.may("diamond", &Award::diamond);
        row.may("hero", &Award::hero);
    });
    return fields.readInner(value, place);
}

namespace {
const Fields<DailyPackageRow> dayFields([](auto& row) {
    row.need("name", &DailyPackageRow::name);
    row.need("path", &DailyPackageRow::path);
    row.may("diamond", &DailyPackageRow::diamond);
    row.may("hero", &DailyPackageRow::hero);
});

const Fields<HeroGetWayRow> wayFields([](auto& row) {
    // Required even when it is 0, because 0 has a meaning of its own.
    row.need("money", &HeroGetWayRow::money);
    row.need("text", &HeroGetWayRow::text);
});

const Fields<AchievementRow> achievementFields([](auto& row) {
    row.need("name", &AchievementRow::name);
    row.need("achieveType", &AchievementRow::achieveType);
    row.may("text", &AchievementRow::text);
    row.need("award", &AchievementRow::award);
});

Table<AchievementRow>::Rows desktopAchievements() {
    Table<AchievementRow>::Rows rows = AchievementsProperties.getAll();
    // Has to come before the changes, or it would wipe the awards they bring. A common row worth
    // 50 diamonds that the desktop file leaves alone ends with an empty award.
    for (auto& [id, row] : rows) row.award = {};
    const Value changes = readTableFile("AchievementsProperties_PC");
    for (const auto& [id, fields] : changes.record()) achievementFields.replace(rows[id], fields);
    return rows;
}
}  // namespace

constinit const Table<DailyPackageRow> DailyPackageProperties([] {
    return readTable("DailyPackageProperties", dayFields);
});
constinit const Table<HeroGetWayRow> HeroGetWayProperties([] {
    return readTable("HeroGetWayProperties", wayFields);
});
constinit const Table<AchievementRow> AchievementsProperties([] {
    return readTable("AchievementsProperties", achievementFields);
});
constinit const Table<AchievementRow> AchievementsProperties_PC(desktopAchievements);
