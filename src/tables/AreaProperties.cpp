/*
 * Reads the table of areas into typed rows. One list ties each column to its field and serves both
 * the reading of the table and later changes by name, so a renamed column is changed in one place.
 * Columns that hold several parts go through readForm.
 */
#include "tables/AreaProperties.h"

#include "tables/TableFile.h"

// The arguments stand in the order of the written parts: the third goes to power.source, the fifth
// to ticks.
static std::string readForm(const Value& value, AreaPower& place) {
    return readParts(value, place.chance, place.power.x, place.power.source, place.power.y, place.ticks,
                     place.attackType, place.limit);
}
static std::string readForm(const Value& value, AreaState& place) {
    return readParts(value, place.chance, place.buff, place.interval);
}

namespace {
const Fields<AreaRow> fields([](auto& row) {
    row.need("name", &AreaRow::name);
    row.need("areaText", &AreaRow::areaText);
    row.may("level", &AreaRow::level);
    row.need("areaType", &AreaRow::areaType);
    row.need("areaRadius", &AreaRow::areaRadius);
    row.need("areaTime", &AreaRow::areaTime);
    row.need("areaMaxCount", &AreaRow::areaMaxCount);
    row.need("actionObject", &AreaRow::actionObject);
    row.may("areaAttackValue", &AreaRow::areaAttackValue);
    row.may("addState", &AreaRow::addState);
    row.may("changeState", &AreaRow::changeState);
    row.may("weatherValue", &AreaRow::weatherValue);
    row.may("effect", &AreaRow::effect);
    row.need("areaImage", &AreaRow::areaImage);
    row.may("hitImage", &AreaRow::hitImage);
    row.need("sound", &AreaRow::sound);
    row.may("featureSkill", &AreaRow::featureSkill);
});
}  // namespace

// With constinit the table starts out holding just this function, so start-up reads no file and
// the order in which `fields` is built does not matter here.
constinit const Table<AreaRow> AreaProperties([] { return readTable("AreaProperties", fields); });

void replaceFields(AreaRow& area, const Value& changes) { fields.replace(area, changes); }
