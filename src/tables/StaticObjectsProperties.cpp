/*
 * Reads the sorts of objects that stand still on maps, and picks out those on which towers can be
 * placed. The loader and getTowerLocationIds meet in the table: the function walks the loaded rows
 * and judges them by classId alone.
 */
#include "tables/StaticObjectsProperties.h"

#include "tables/TableFile.h"

namespace {
const Fields<StaticObjectRow> fields([](auto& row) {
    row.may("mainID", &StaticObjectRow::mainID);
    // The one required key; a row without any of the others keeps the defaults of StaticObjectRow.
    row.need("imageName", &StaticObjectRow::imageName);
    row.may("radius", &StaticObjectRow::radius);
    row.may("radiusOffsetX", &StaticObjectRow::radiusOffsetX);
    row.may("radiusOffsetY", &StaticObjectRow::radiusOffsetY);
    row.may("hitOffsetX", &StaticObjectRow::hitOffsetX);
    row.may("hitOffsetY", &StaticObjectRow::hitOffsetY);
    row.may("offsetX", &StaticObjectRow::offsetX);
    row.may("offsetY", &StaticObjectRow::offsetY);
    row.may("barOffsetY", &StaticObjectRow::barOffsetY);
    row.may("scale", &StaticObjectRow::scale);
    row.may("viewZOrdered", &StaticObjectRow::viewZOrdered);
    row.may("zorder", &StaticObjectRow::zorder);
    row.may("behaviors", &StaticObjectRow::behaviors);
    row.may("decorations", &StaticObjectRow::decorations);
    row.may("decorationsMore", &StaticObjectRow::decorationsMore);
    row.may("staticIndex", &StaticObjectRow::staticIndex);
    row.may("buildingId", &StaticObjectRow::buildingId);
    row.may("npcId", &StaticObjectRow::npcId);
    row.may("campId", &StaticObjectRow::campId);
    row.may("classId", &StaticObjectRow::classId);
    row.may("framesName", &StaticObjectRow::framesName);
    row.may("framesBegin", &StaticObjectRow::framesBegin);
});
}  // namespace

constinit const Table<StaticObjectRow> StaticObjectsProperties([] {
    return readTable("StaticObjectsProperties", fields);
});

// Builds a new list at each call, in the table's own order, and gives an empty one when no row
// fits.
std::vector<std::string> getTowerLocationIds() {
    std::vector<std::string> ids;
    // What is collected is the key of the row, not its mainID field. The class name must match
    // exactly, capitals included.
    for (const auto& [id, row] : StaticObjectsProperties.all())
        if (row.classId == "towerlocation") ids.push_back(id);
    return ids;
}
