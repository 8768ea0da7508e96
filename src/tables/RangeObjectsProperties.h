#pragma once
// The sorts of round areas that stand on battle maps: where monsters appear and leave, magic circles, things
// to tap. A map's own data may hold any of these fields and then counts first.

#include <string>
#include <vector>

#include "tables/Table.h"

class Value;

struct RangeObjectRow {
    std::string mainID;  // "7" is the rolling snowball
    int rangeType = 0;   // BORN_RANGE, END_RANGE, ...
    std::string classId = "rangeobject";
    std::string imageName;
    std::string framesName;  // the editor's icon in place of the picture
    int framesBegin = 0;
    // Where the editor offers a jungle item.
    std::vector<std::string> mapId;
    std::vector<int> modeId;

    double scale = 1;
    double offsetX = 0, offsetY = 0;
    double radius = 80;
    double radiusOffsetX = 0, radiusOffsetY = 0;

    std::vector<std::string> skillId;
    double rangeClickCD = 0;  // ms
    double delayTime = 0;     // ms

    // Tasks
    double appearTime = 0, spendTime = 0;  // ms
    int awardCount = 0;

    // Jungle items
    int dayeType = 0;  // DAYE_TYPE_...
    std::vector<int> checkWave;
    double checkCD = 0;  // s
    double random = 0;   // a draw of 1 to 100 must be below it
    int addGold = 0;
    std::string addBuff;
};

extern constinit const Table<RangeObjectRow> RangeObjectsProperties;

// Lays what a level says about one area over the row of its sort; other keys of the level stay aside. Gives
// what is wrong with it.
std::vector<std::string> layOver(RangeObjectRow& row, const Value& level);
