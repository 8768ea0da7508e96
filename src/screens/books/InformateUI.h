#pragma once
// All bonds in one grid: which hero goes with which, as a picture where column and row meet. The line-up
// stands in the first rows, and what it has lit shines. A tap on a bond tells about it.

#include <vector>

#include "engine/nodes/Layout.h"

class InformateUI : public Node {
 public:
    InformateUI();

 private:
    bool isSeated(const std::string& hero) const;
    void drawHeads();
    void frushData();
    void drawBond(const std::string& bond, const std::string& hero, bool isActive, Vec2 at);

    Layout layout_;
    std::vector<std::string> rows_;  // heroes, the line-up first
    std::size_t seated_ = 0;         // how many of them that is
};
