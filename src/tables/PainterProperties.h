#pragma once
// The opening comic: groups of pictures that fill the screen one after the other. A tap turns the page.

#include <string>

namespace PainterProperties {
// How a picture comes.
struct AniType {
    std::string fadeIn = "fadeIn";
    std::string leftIn = "leftIn";
    std::string Scale = "Scale";
};
inline const AniType aniType;

struct Row {
    std::string ShowType;
    std::string Path;
    double Pos_X = 0, Pos_Y = 0;  // centre; y downwards
    double Time = 0;              // ms
    double Scale = 1;
};

int getGroup();             // how many groups
int getPageNum(int group);  // the last picture of a group
const Row* get(int index);  // all pictures are counted through, from 1; null past the last
}  // namespace PainterProperties
