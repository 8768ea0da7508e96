/*
 * Reads what each battle starts with. The nested forms, such as tower limits and awards, each have
 * a readForm() of their own, and the field list of the row brings them together. getMapConfig()
 * builds a row's key from map and index, and limitOf() then answers for a single tower within that
 * row.
 */
#include "tables/MapConfig.h"

#include <algorithm>

#include "engine/data/Log.h"
#include "tables/TableFile.h"

static std::string readForm(const Value& value, TowerLimit& place) {
    // Being static, the field list is built at the first call and shared by all later ones; the
    // forms below do the same.
    static const Fields<TowerLimit> fields([](auto& row) {
        row.need("id", &TowerLimit::id);
        row.need("num", &TowerLimit::num);
        row.need("level", &TowerLimit::level);
        row.may("talentLv", &TowerLimit::talentLv);
    });
    return fields.readInner(value, place);
}
static std::string readForm(const Value& value, AltarLimit& place) {
    static const Fields<AltarLimit> fields([](auto& row) {
        row.need("canCallSoldier", &AltarLimit::canCallSoldier);
        row.need("canPlunder", &AltarLimit::canPlunder);
    });
    return fields.readInner(value, place);
}
static std::string readForm(const Value& value, HeroLimit& place) {
    static const Fields<HeroLimit> fields([](auto& row) {
        row.may("count", &HeroLimit::count);
        row.may("cantUp", &HeroLimit::cantUp);
    });
    return fields.readInner(value, place);
}
static std::string readForm(const Value& value, ItemAward& place) {
    static const Fields<ItemAward> fields([](auto& row) {
        row.need("itemId", &ItemAward::itemId);
        row.need("num", &ItemAward::num);
    });
    return fields.readInner(value, place);
}
// Written as a plain list and not with keys, so the order road, wave is part of the format.
static std::string readForm(const Value& value, RoadOpening& place) {
    return readParts(value, place.road, place.wave);
}

namespace {
const Fields<MapConfigRow> fields([](auto& row) {
    row.may("name", &MapConfigRow::name);
    row.may("text", &MapConfigRow::text);
    row.need("maxHp", &MapConfigRow::maxHp);
    row.need("goldCount", &MapConfigRow::goldCount);
    row.need("weather", &MapConfigRow::weather);
    row.may("changeWeaTime", &MapConfigRow::changeWeaTime);
    row.need("hpRating", &MapConfigRow::hpRating);
    row.may("addRoad", &MapConfigRow::addRoad);
    row.need("towerLimit", &MapConfigRow::towerLimit);
    row.may("soldierTowLimit", &MapConfigRow::soldierTowLimit);
    row.may("heroLimit", &MapConfigRow::heroLimit);
    row.may("powerCost", &MapConfigRow::powerCost);
    row.may("atkCount", &MapConfigRow::atkCount);
    row.may("scriptRating", &MapConfigRow::scriptRating);
    row.may("award", &MapConfigRow::award);
});
}  // namespace

constinit const Table<MapConfigRow> MapConfig([] {
    auto rows = readTable("MapConfig", fields);
    // The key of a row is not among the fields above, so it is copied into id here, before the
    // table takes over the rows.
    for (auto& [id, row] : rows) row.id = id;
    return rows;
});

std::optional<MapConfigRow> getMapConfig(const std::string& mapId, int index) {
    log("mapId = " + mapId + " modeId = " + std::to_string(index));
    // Map "A0001" with index 4 gives the key "A0001-4". The index is the one that mapConfigIndex()
    // works out, not the bare mode.
    return MapConfig.get(mapId + "-" + std::to_string(index));
}

const TowerLimit* MapConfigRow::limitOf(const std::string& tower) const {
    // Towers of one line share their first five characters, and the limit is listed under the one
    // ending in 1: "abcde3" is looked up as "abcde1". The result points into this row's
    // towerLimit, so it must not outlive the row, which matters for the copy that getMapConfig()
    // returns.
    const auto found = std::ranges::find(towerLimit, tower.substr(0, 5) + "1", &TowerLimit::id);
    return found == towerLimit.end() ? nullptr : &*found;
}
