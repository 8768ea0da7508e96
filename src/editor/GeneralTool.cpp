#include "editor/GeneralTool.h"

#include "battle/map/Map.h"
#include "battle/map/MapCamera.h"
#include "editor/Toolbar.h"
#include "engine/nodes/Node.h"

GeneralTool::GeneralTool(Toolbar& toolbar, Map& map)
    : ToolBase("GeneralTool", toolbar, map,
               {"DragMap", "SaveMap", "ToggleDebug", "ToggleBackground", "PlayMap"}) {}

// All but the first do their work once.
void GeneralTool::selected(const std::string& buttonName) {
    ToolBase::selected(buttonName);
    if (buttonName == "DragMap") return;
    toolbar_.selectButton(getName(), "DragMap");
    if (buttonName == "SaveMap") saveMap();
    if (buttonName == "ToggleDebug") map_.getDebugLayer()->setVisible(!map_.getDebugLayer()->isVisible());
    if (buttonName == "ToggleBackground") {
        Node& ground = *map_.getBackgroundLayer();
        ground.setOpacity(ground.opacity() == 255 ? 80 : 255);
    }
    if (buttonName == "PlayMap") toolbar_.dispatchEvent("PLAY_MAP");
}

void GeneralTool::saveMap() {
    const std::string problem = map_.dumpToFile();
    if (problem.empty())
        toolbar_.showNotice("Save Map OK");
    else
        toolbar_.showNotice("Not saved: " + problem, 48, 4);
}

bool GeneralTool::onTouch(const EditorTouch& touch) {
    if (touch.phase == EditorTouch::Moved && last_) {
        const Vec2 way = touch.screen - *last_;
        map_.getCamera().moveOffset(way.x, way.y);
    }
    if (touch.phase == EditorTouch::Began || last_) last_ = touch.screen;
    if (touch.isOver()) last_.reset();
    return true;
}
