#pragma once
// The panel that shows what the chosen object is and can do. Values with a green button can be typed anew.

#include <string>
#include <vector>

#include "editor/EditorEvents.h"
#include "engine/nodes/Node.h"

class Map;
class Panel;

class ObjectInspector : public Node, public EditorEvents {
 public:
    explicit ObjectInspector(Map& map);

    // A panel that was closed stays closed until another object is shown.
    void setObject(ObjectBase* object);
    void removeObject();

    // How a typed text becomes a value.
    enum class Form { Fixed, Flag, OnlyTrue, Text, Whole, Number, Position, Texts, Numbers };

 private:
    struct Row {
        std::string name, value;
        Form form = Form::Fixed;
        std::string key;     // in the level's data
        std::string folder;  // of a picture whose name is typed
    };
    static std::vector<Row> rowsOf(const ObjectBase& object);
    static std::vector<Row> rowsOfArea(const ObjectBase& object);

    void fill();
    void addRow(const Row& row, double y, double& width);
    void addCornerButtons();
    void place();
    void ask(const Row& row);
    void change(const Row& row, const std::string& typed);

    Map& map_;
    ObjectBase* object_ = nullptr;
    Panel* panel_;
    int corner_;
};
