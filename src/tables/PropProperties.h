#pragma once
// What map objects that are no units may have: pictures attached to them, and hit points of buildings and
// people. No level needs one yet.

#include "tables/Fighter.h"
#include "tables/Table.h"

struct DecorationRow {
    std::string mainID;
    // By the owner's staticIndex
    OneForEach<std::string> imageName;
    OneForEach<double> offsetX, offsetY;
    // A frame animation in place of a picture: a pattern with one number.
    std::string framesName;
    int framesBegin = 0, framesLength = 0;
    double framesTime = 0;  // s a frame
    bool framesReversed = false;
    int zorder = 0;  // above 0: in front of its owner
    double scale = 1;
    double delay = 0;  // s
    bool visible = true;
    bool autoplay = false;
    bool playForever = false;
    bool removeAfterPlay = false;
};
extern constinit const Table<DecorationRow> StaticObjectsDecorationProperties;

struct PropRow : Fighter {
    double hitOffsetX = 0, hitOffsetY = 0;
    bool fireEnabled = true;
};
extern constinit const Table<PropRow> BuildingProperties;
extern constinit const Table<PropRow> NPCProperties;
