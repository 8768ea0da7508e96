#pragma once
// An older encyclopedia: the first twenty monsters, whether or not one has met them. Its owner places it;
// closing only hides it.

#include "engine/nodes/Layout.h"

namespace spare {
class EncyclopediaStudioTest : public Node {
 public:
    EncyclopediaStudioTest();
    // By the place in the encyclopedia, 1 to 20.
    void onClickMonsterBtn(int index);

 private:
    void addMonster(int index);

    Layout studioPage;
};
}  // namespace spare
