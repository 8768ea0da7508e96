#pragma once
// The right half of the older level choice: mode, difficulty, and the way into the battle. Everything is
// always open, and says the same of every level.

#include "engine/nodes/Layout.h"

namespace spare {
class ChooseModeRightPanel : public Node {
 public:
    explicit ChooseModeRightPanel(int mapId);

 private:
    void onClick(const std::string& control);
    void show();
    void onClickBeginBtn() const;

    const int mapId_;
    int hardMode = 1, gameMode = 1;
    Layout layout_;
};
}  // namespace spare
