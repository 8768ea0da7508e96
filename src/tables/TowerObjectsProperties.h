#pragma once
// How a line of towers stands on the map and in the editor: its pictures by level. Its fighting values stand
// in TowerProperties.

#include "tables/Forms.h"
#include "tables/Table.h"

struct TowerObjectRow {
    std::string mainID;
    std::string classId;    // "towerobject" or, for the empty slot, "towerlocation"
    std::string behaviors;  // "TowerBehavior", but for the slot
    std::string towerId;
    // By level
    OneForEach<std::string> imageName;
    OneForEach<double> offsetX, offsetY;
    OneForEach<double> radiusOffsetY;
    bool flipSprite = false;
    double scale = 1;

    // An endless frame animation in place of a picture.
    std::string framesName;
    int framesBegin = 0, framesLength = 0;
    double framesTime = 0;

    int staticIndex = 0;
    // Where the editor offers it; modes: all when empty.
    std::vector<std::string> mapID;
    std::vector<int> modeID;
};

extern constinit const Table<TowerObjectRow> TowerObjectsProperties;
