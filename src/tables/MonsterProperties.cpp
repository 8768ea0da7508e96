/*
 * Describes the keys of a monster's row, the shared ones of walkers first and then its own, and
 * ties the table to its file.
 */
#include "tables/MonsterProperties.h"

#include "tables/FighterFields.h"
#include "tables/TableFile.h"

namespace {
const Fields<MonsterRow> fields([](auto& row) {
    addWalkerFields(row);
    row.need("name", &MonsterRow::name);
    row.need("text", &MonsterRow::text);
    row.may("feature", &MonsterRow::feature);
    // maxHp, attack, armor and fireRange were listed with may() by the shared fields, as were name
    // and cooldown1; monsters list them again with need(). Heroes have their growing values in
    // another table, monsters have them here.
    row.need("maxHp", &MonsterRow::maxHp);
    row.need("attack", &MonsterRow::attack);
    row.need("armor", &MonsterRow::armor);
    row.need("fireRange", &MonsterRow::fireRange);
    row.need("cooldown1", &MonsterRow::cooldown1);
    row.need("passValue", &MonsterRow::passValue);
    row.need("addExp", &MonsterRow::addExp);
    row.need("AImode", &MonsterRow::AImode);
    row.may("attackMode", &MonsterRow::attackMode);
    // The member is an optional, so a monster without this key can be told from one whose times
    // are zero.
    row.may("restCD", &MonsterRow::restCD);
    row.may("bornPos", &MonsterRow::bornPos);
    row.may("sound_dead", &MonsterRow::sound_dead);
});
}  // namespace

constinit const Table<MonsterRow> MonsterProperties([] { return readTable("MonsterProperties", fields); });
