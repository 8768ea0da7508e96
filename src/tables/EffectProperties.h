#pragma once
// Short sprite animations by name: hits, auras, weather, sparkles of the interface.

#include <string>

#include "tables/Table.h"

struct EffectRow {
    std::string mainID;
    std::string name;  // path of its sheet without extension; frames are mainID_1.png, mainID_2.png, ...
    int count = 1;
    double intervalTime = 0.05;       // s a frame
    double offsetX = 0, offsetY = 0;  // from where it is put
    int centerY = 1;                  // on a unit: 1 at its feet, 2 at the middle of its body, 3 at its head
};

extern constinit const Table<EffectRow> EffectProperties;
