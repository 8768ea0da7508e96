#pragma once
// One tool of the map editor: some buttons on the toolbar, and what a touch on the map does while one of them
// is chosen.

#include <string>
#include <vector>

#include "engine/data/Geometry.h"
#include "engine/widgets/Widget.h"

class Map;
class Toolbar;

struct EditorTouch {
    enum Phase { Began, Moved, Ended, Cancelled } phase;
    Vec2 screen, at;  // the same place on the map
    bool isOver() const { return phase == Ended || phase == Cancelled; }
};

class ToolBase {
 public:
    struct Button {
        std::string name;  // its picture is called so, too
        Widget* sprite = nullptr;
    };

    ToolBase(std::string name, Toolbar& toolbar, Map& map, std::vector<std::string> buttonNames)
        : toolbar_(toolbar), map_(map), name_(std::move(name)) {
        for (std::string& each : buttonNames) buttons.push_back({std::move(each)});
    }
    virtual ~ToolBase() = default;

    const std::string& getName() const { return name_; }
    std::vector<Button> buttons;

    virtual void selected(const std::string& buttonName) { selectedButtonName_ = buttonName; }
    // A button of another tool was chosen.
    virtual void unselected() {}
    // False for a touch that this tool has no use for: it then pulls the map.
    virtual bool onTouch(const EditorTouch& touch) = 0;

 protected:
    // For those that need something to work on.
    void enableButtonsFrom(std::size_t first, bool enabled) {
        for (std::size_t i = first; i < buttons.size(); ++i) buttons[i].sprite->setEnabled(enabled);
    }
    bool isSelected(const char* buttonName) const { return selectedButtonName_ == buttonName; }

    Toolbar& toolbar_;
    Map& map_;

 private:
    const std::string name_;
    std::string selectedButtonName_;
};
