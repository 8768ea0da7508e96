#include "tables/TowerObjectsProperties.h"

#include "tables/TableFile.h"

namespace {
const Fields<TowerObjectRow> fields([](auto& row) {
    row.may("classId", &TowerObjectRow::classId);
    row.may("behaviors", &TowerObjectRow::behaviors);
    row.may("towerId", &TowerObjectRow::towerId);
    row.may("imageName", &TowerObjectRow::imageName);
    row.may("offsetX", &TowerObjectRow::offsetX);
    row.may("offsetY", &TowerObjectRow::offsetY);
    row.may("radiusOffsetY", &TowerObjectRow::radiusOffsetY);
    row.may("flipSprite", &TowerObjectRow::flipSprite);
    row.may("scale", &TowerObjectRow::scale);
    row.may("framesName", &TowerObjectRow::framesName);
    row.may("framesBegin", &TowerObjectRow::framesBegin);
    row.may("framesLength", &TowerObjectRow::framesLength);
    row.may("framesTime", &TowerObjectRow::framesTime);
    row.may("staticIndex", &TowerObjectRow::staticIndex);
    row.may("mapID", &TowerObjectRow::mapID);
    row.may("modeID", &TowerObjectRow::modeID);
});
}  // namespace

constinit const Table<TowerObjectRow> TowerObjectsProperties([] {
    return readTable("TowerObjectsProperties", fields);
});
