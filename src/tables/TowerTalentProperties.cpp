#include "tables/TowerTalentProperties.h"

#include "tables/TableFile.h"

namespace {
const Fields<TowerTalentRow> fields([](auto& row) {
    row.may("level", &TowerTalentRow::level);
    row.need("levelGold", &TowerTalentRow::levelGold);
    row.need("nextLvID", &TowerTalentRow::nextLvID);
    row.need("clickIcon", &TowerTalentRow::clickIcon);
    row.need("name", &TowerTalentRow::name);
    row.need("text", &TowerTalentRow::text);
    row.need("effectText", &TowerTalentRow::effectText);
    row.may("changeBullets", &TowerTalentRow::changeBullets);
    row.may("hitState", &TowerTalentRow::hitState);
    row.may("selfState", &TowerTalentRow::selfState);
    row.may("AIskill", &TowerTalentRow::AIskill);
    row.may("addDamage", &TowerTalentRow::addDamage);
    row.may("maxDamage", &TowerTalentRow::maxDamage);
    row.may("sputterDamage", &TowerTalentRow::sputterDamage);
    row.may("killRestore", &TowerTalentRow::killRestore);
});
}  // namespace

constinit const Table<TowerTalentRow> TowerTalentProperties([] {
    return readTable("TowerTalentProperties", fields);
});
