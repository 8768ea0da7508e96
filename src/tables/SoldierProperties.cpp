/*
 * Lists the keys of a soldier on top of those that addWalkerFields brings, and loads the table
 * with them.
 */
#include "tables/SoldierProperties.h"

#include "tables/FighterFields.h"
#include "tables/TableFile.h"

namespace {
const Fields<SoldierRow> fields([](auto& row) {
    addWalkerFields(row);
    // Only liveTime is declared by SoldierRow itself; the members after it come from Fighter.
    row.need("liveTime", &SoldierRow::liveTime);
    row.need("maxHp", &SoldierRow::maxHp);
    row.need("attack", &SoldierRow::attack);
    row.need("armor", &SoldierRow::armor);
    row.need("patrolRange", &SoldierRow::patrolRange);
    row.may("restoreHP", &SoldierRow::restoreHP);
    row.may("treatmentEffect", &SoldierRow::treatmentEffect);
});
}  // namespace

constinit const Table<SoldierRow> SoldierProperties([] { return readTable("SoldierProperties", fields); });
