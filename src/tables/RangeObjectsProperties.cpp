/*
 * Reads the sorts of round areas and lets a level change a single area. One field list serves
 * both: the loader reads whole rows with it, and layOver sets single fields by name with it, so a
 * key added to the list works in either place.
 */
#include "tables/RangeObjectsProperties.h"

#include "tables/TableFile.h"

namespace {
const Fields<RangeObjectRow> fields([](auto& row) {
    row.may("mainID", &RangeObjectRow::mainID);
    row.need("rangeType", &RangeObjectRow::rangeType);
    row.may("classId", &RangeObjectRow::classId);
    row.need("imageName", &RangeObjectRow::imageName);
    row.may("framesName", &RangeObjectRow::framesName);
    row.may("framesBegin", &RangeObjectRow::framesBegin);
    row.may("mapId", &RangeObjectRow::mapId);
    row.may("modeId", &RangeObjectRow::modeId);
    row.may("scale", &RangeObjectRow::scale);
    row.may("offsetX", &RangeObjectRow::offsetX);
    row.may("offsetY", &RangeObjectRow::offsetY);
    row.may("radius", &RangeObjectRow::radius);
    row.may("radiusOffsetX", &RangeObjectRow::radiusOffsetX);
    row.may("radiusOffsetY", &RangeObjectRow::radiusOffsetY);
    row.may("skillId", &RangeObjectRow::skillId);
    row.may("rangeClickCD", &RangeObjectRow::rangeClickCD);
    row.may("delayTime", &RangeObjectRow::delayTime);
    row.may("appearTime", &RangeObjectRow::appearTime);
    row.may("spendTime", &RangeObjectRow::spendTime);
    row.may("awardCount", &RangeObjectRow::awardCount);
    row.may("dayeType", &RangeObjectRow::dayeType);
    row.may("checkWave", &RangeObjectRow::checkWave);
    row.may("checkCD", &RangeObjectRow::checkCD);
    row.may("random", &RangeObjectRow::random);
    row.may("addGold", &RangeObjectRow::addGold);
    row.may("addBuff", &RangeObjectRow::addBuff);
});
}  // namespace

constinit const Table<RangeObjectRow> RangeObjectsProperties([] {
    return readTable("RangeObjectsProperties", fields);
});

// Changes row in place, so the caller passes a copy of a table row, the table being const. Keys
// without a field are passed over: {"radius": 120, "x": 300} sets radius to 120 and ignores x.
std::vector<std::string> layOver(RangeObjectRow& row, const Value& level) {
    std::vector<std::string> problems;
    for (const auto& [field, value] : level.record()) {
        if (!fields.has(field)) continue;
        // A bad field does not end the loop, so all problems come back together. An empty list
        // means that every known field fitted.
        if (std::string problem = fields.set(&row, field, value); !problem.empty())
            problems.push_back(field + ": " + problem);
    }
    return problems;
}
