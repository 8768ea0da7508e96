#pragma once
// Body and look of whatever stands on the map under its own id: heroes, monsters, soldiers and props. How
// they fight stands in their own tables.

#include <string>
#include <vector>

#include "tables/Table.h"

struct StaticObjectRow {
    std::string mainID;  // under which animations are found
    // Its letters choose the view: "png" a still picture, "csb" a timeline, "pvr" frames, none a skeleton.
    std::string imageName;

    double radius = 0;
    double radiusOffsetX = 0, radiusOffsetY = 0;  // from the feet to the middle of the body
    double hitOffsetX = 0, hitOffsetY = 0;        // from there to where bullets aim
    double offsetX = 0, offsetY = 0;              // from the feet to the picture's origin
    double barOffsetY = 0;                        // the bar of hit points, from right over the body
    double scale = 1;
    bool viewZOrdered = true;  // lower on the map is in front; else `zorder` counts
    int zorder = 100;

    // Of props
    std::vector<std::string> behaviors;
    std::vector<std::string> decorations;
    std::vector<std::string> decorationsMore;
    int staticIndex = 0;
    std::string buildingId;
    std::string npcId;
    int campId = 0;
    std::string classId;  // "towerlocation" for what the editor's toolbox makes
    std::string framesName;
    int framesBegin = 0;
};

extern constinit const Table<StaticObjectRow> StaticObjectsProperties;
// Ids of the tower slots that the editor's toolbox offers.
std::vector<std::string> getTowerLocationIds();
