#pragma once
// Places things on a map, pulls them about and takes them away. All tools that do so are this one: what they
// place, and what more they can, stands in the table of PlacingTool.cpp.
//
// On the toolbar are the first three; the others place props, plain circles and slots of any size.

#include <memory>
#include <optional>

#include "editor/ToolBase.h"
#include "editor/Toolbox.h"

class Label;
class ObjectBase;

class PlacingTool : public ToolBase {
 public:
    struct Sort;

    ObjectBase* current() const { return object_; }

    void selected(const std::string& buttonName) override;
    void unselected() override;
    bool onTouch(const EditorTouch& touch) override;

 protected:
    PlacingTool(const Sort& sort, Toolbar& toolbar, Map& map);

 private:
    void setCurrentObject(ObjectBase* object);
    void updateBindButton();
    void openToolbox(Vec2 at);
    void closeToolbox();
    ObjectBase* find(Vec2 at) const;

    bool create(Vec2 at);
    bool pick(Vec2 at);
    bool remove(Vec2 at);
    bool bind(Vec2 at);
    void drag(Vec2 to);
    void finishDrag();
    // A prompt stands until the next one; a message floats off.
    void say(const std::string& text, bool isPrompt);
    void removePrompt();
    void tell(const char* what, ObjectBase* object = nullptr) const;

    const Sort& sort_;
    ObjectBase* object_ = nullptr;
    std::optional<Vec2> grip_;          // from the finger to the object, while it is pulled
    std::optional<double> resizeFrom_;  // where the finger was that changes its radius
    std::string pathId_;                // that the object walked when it was taken
    std::shared_ptr<Toolbox> toolbox_;
    Vec2 toolboxAt_;
    std::shared_ptr<Label> prompt_;
};

struct TowerObjectTool : PlacingTool {
    TowerObjectTool(Toolbar& toolbar, Map& map);
};
struct RangeObjectTool : PlacingTool {
    RangeObjectTool(Toolbar& toolbar, Map& map);
};
struct ObjectTool : PlacingTool {
    ObjectTool(Toolbar& toolbar, Map& map);
};
struct RangeTool : PlacingTool {
    RangeTool(Toolbar& toolbar, Map& map);
};
struct TowerLocationTool : PlacingTool {
    TowerLocationTool(Toolbar& toolbar, Map& map);
};
