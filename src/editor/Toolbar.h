#pragma once
// The strip at the lower edge with the buttons of all tools and the zoom. It hands each touch on the map to
// the chosen tool; what that has no use for pulls the map.

#include <memory>
#include <string>
#include <vector>

#include "editor/EditorEvents.h"
#include "editor/ToolBase.h"
#include "engine/nodes/Node.h"

class Label;

class Toolbar : public Node, public EditorEvents {
 public:
    explicit Toolbar(Map& map);
    ~Toolbar() override;

    // In the order in which they stand there. The first is the one that pulls the map.
    void addTool(std::unique_ptr<ToolBase> tool);
    // As a tap on that button would.
    void selectButton(const std::string& toolName, const std::string& buttonName);
    const std::string& getSelectedButtonName() const { return selectedButton_; }

    void onTouch(const EditorTouch& touch);
    // A short message in the middle of the screen.
    void showNotice(const std::string& text, double fontSize = 96, double delay = 0.5);

    static double height();
    // Left free for the button that hides all this: nothing else ever lies there.
    static Vec2 firstPlace();

 private:
    void addZoom();
    void zoom(double by);

    Map& map_;
    std::vector<std::unique_ptr<ToolBase>> tools_;
    ToolBase* current_ = nullptr;
    std::string selectedButton_;
    bool isDefaultTouch_ = false;  // this touch pulls the map, to its end
    double nextButton_;
    Node* chosen_;  // the frame around the chosen button
    Widget *zoomIn_, *zoomOut_;
    Label* scaleLabel_;
};
