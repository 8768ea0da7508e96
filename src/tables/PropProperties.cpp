/*
 * Says which keys a data row may hold and which member each one fills, for pictures attached to
 * map objects and for buildings and people. The tables themselves only keep their loaders:
 * constinit rules out reading a file during start-up, so the reading happens later.
 */
#include "tables/PropProperties.h"

#include "tables/FighterFields.h"
#include "tables/TableFile.h"

namespace {
const Fields<DecorationRow> decorationFields([](auto& row) {
    // imageName and framesName are both optional because a frame animation can take the place of a
    // picture.
    row.may("imageName", &DecorationRow::imageName);
    row.may("offsetX", &DecorationRow::offsetX);
    row.may("offsetY", &DecorationRow::offsetY);
    row.may("framesName", &DecorationRow::framesName);
    row.may("framesBegin", &DecorationRow::framesBegin);
    row.may("framesLength", &DecorationRow::framesLength);
    row.may("framesTime", &DecorationRow::framesTime);
    row.may("framesReversed", &DecorationRow::framesReversed);
    row.may("zorder", &DecorationRow::zorder);
    row.may("scale", &DecorationRow::scale);
    row.may("delay", &DecorationRow::delay);
    row.may("visible", &DecorationRow::visible);
    row.may("autoplay", &DecorationRow::autoplay);
    row.may("playForever", &DecorationRow::playForever);
    row.may("removeAfterPlay", &DecorationRow::removeAfterPlay);
});

const Fields<PropRow> buildingFields([](auto& row) {
    // maxHp is inherited from Fighter. The rest of Fighter has no key here, so a building keeps
    // those defaults, and its fireEnabled stays true.
    row.may("maxHp", &PropRow::maxHp);
    row.may("hitOffsetX", &PropRow::hitOffsetX);
    row.may("hitOffsetY", &PropRow::hitOffsetY);
});

const Fields<PropRow> npcFields([](auto& row) {
    addFighterFields(row);
    row.may("speed", &PropRow::speed);
    row.may("cooldown", &PropRow::cooldown);
    row.may("fireEnabled", &PropRow::fireEnabled);
    row.may("hitOffsetX", &PropRow::hitOffsetX);
    row.may("hitOffsetY", &PropRow::hitOffsetY);
});
}  // namespace

constinit const Table<DecorationRow> StaticObjectsDecorationProperties([] {
    return readTable("StaticObjectsDecorationProperties", decorationFields, nullptr, true);
});
constinit const Table<PropRow> BuildingProperties([] {
    return readTable("BuildingProperties", buildingFields);
});
constinit const Table<PropRow> NPCProperties([] { return readTable("NPCProperties", npcFields); });
