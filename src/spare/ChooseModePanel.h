#pragma once
// An older level choice: any three of the eight heroes may be seated, and the bonds between them light up.
// Its right half (ChooseModeRightPanel) picks the mode and begins the battle. It builds itself over five
// frames.

#include <array>

#include "engine/nodes/Layout.h"
#include "spare/Container.h"

namespace spare {
class ChooseModePanel : public Container {
 public:
    // For a level, 1 to 15.
    explicit ChooseModePanel(int mapId);

 private:
    void createRightView();
    void onClick(const std::string& control);
    void onClickHeroSelectedBtn(std::size_t seat);
    void onClickBottomHeroBtn(const std::string& hero);
    void showLineUp();
    void declGroups();

    const int mapId_;
    std::array<std::string, 3> selectedHeros;  // empty for an empty seat
    Layout layout_;
};
}  // namespace spare
