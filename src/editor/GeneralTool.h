#pragma once
// Pulls the map, saves it, shows and hides marks and ground, and starts the battle.

#include <optional>

#include "editor/ToolBase.h"

class GeneralTool : public ToolBase {
 public:
    GeneralTool(Toolbar& toolbar, Map& map);

    void selected(const std::string& buttonName) override;
    bool onTouch(const EditorTouch& touch) override;

 private:
    void saveMap();
    std::optional<Vec2> last_;  // where the finger that pulls the map was
};
