/*
 * Describes the keys of the two hero tables and ties each table to its file. HeroProperties has
 * one row for each hero; HeroGrowth has one for each hero and level, which heroGrowth() finds by a
 * key put together from both.
 */
#include "tables/HeroProperties.h"

#include "tables/FighterFields.h"
#include "tables/TableFile.h"

namespace {
const Fields<HeroRow> fields([](auto& row) {
    addWalkerFields(row);
    // name, fireRange, cooldown1 and criticalPower are listed by addWalkerFields() with may();
    // heroes list them again with need().
    row.need("name", &HeroRow::name);
    row.need("text", &HeroRow::text);
    row.need("sound_battle", &HeroRow::sound_battle);
    row.need("sound_advance", &HeroRow::sound_advance);
    row.need("activeOrder", &HeroRow::activeOrder);
    row.need("manualSkill", &HeroRow::manualSkill);
    row.need("automaticSkill", &HeroRow::automaticSkill);
    row.need("attackMode", &HeroRow::attackMode);
    row.need("patrolRange", &HeroRow::patrolRange);
    row.need("fireRange", &HeroRow::fireRange);
    row.need("cooldown1", &HeroRow::cooldown1);
    row.need("criticalPower", &HeroRow::criticalPower);
    row.need("liveCd", &HeroRow::liveCd);
    row.need("restoreHp", &HeroRow::restoreHp);
    row.need("idleRestoreHP", &HeroRow::idleRestoreHP);
    // Not a repetition: restoreHp, idleRestoreHP and restoreHP are three keys, and the first and
    // last differ just in the case of the final letter.
    row.may("restoreHP", &HeroRow::restoreHP);
    row.may("treatmentEffect", &HeroRow::treatmentEffect);
    row.may("resistControl", &HeroRow::resistControl);
    row.need("questSpeed", &HeroRow::questSpeed);
});

const Fields<HeroGrowthRow> growthFields([](auto& row) {
    row.need("maxHp", &HeroGrowthRow::maxHp);
    row.need("armor", &HeroGrowthRow::armor);
    row.need("attack", &HeroGrowthRow::attack);
    row.may("critical", &HeroGrowthRow::critical);
    row.may("reduceDamage", &HeroGrowthRow::reduceDamage);
});
}  // namespace

// constinit demands a constant initialiser, so setting up the table stores the reader and can't
// open the file yet.
constinit const Table<HeroRow> HeroProperties([] { return readTable("HeroProperties", fields); });
constinit const Table<HeroGrowthRow> HeroGrowth([] { return readTable("HeroGrowth", growthFields); });

const HeroGrowthRow* heroGrowth(const std::string& hero, int level) {
    // Hero "h" at level 12 is looked up as "h12", without a separator or leading zeros.
    return HeroGrowth.find(hero + std::to_string(level));
}
