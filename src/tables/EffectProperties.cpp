/*
 * Reads the table of sprite animations: name, count and intervalTime must be given, while the
 * offsets and centerY fall back on the defaults in EffectRow.
 */
#include "tables/EffectProperties.h"

#include "tables/TableFile.h"

namespace {
const Fields<EffectRow> fields([](auto& row) {
    row.need("name", &EffectRow::name);
    row.need("count", &EffectRow::count);
    row.need("intervalTime", &EffectRow::intervalTime);
    row.may("offsetX", &EffectRow::offsetX);
    row.may("offsetY", &EffectRow::offsetY);
    row.may("centerY", &EffectRow::centerY);
});
}  // namespace

constinit const Table<EffectRow> EffectProperties([] { return readTable("EffectProperties", fields); });
