#pragma once
// A map in six pieces, one for each of the first six levels that is won. Whoever completes it gets the
// archer, whose skills are told here.

#include <functional>

#include "engine/nodes/Layout.h"

class JigsawStudioUI : public Node {
 public:
    // `closed` comes from the first play's guide, which goes on when the page closes: hands point at the
    // skills meanwhile. May be empty.
    explicit JigsawStudioUI(std::function<void()> closed);

 private:
    void layPieces();
    void showClaimed();
    void setUpSkills(bool withHands);

    Layout layout_;
};
