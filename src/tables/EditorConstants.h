#pragma once
// Measures, colours and depths of the map editor.

#include <array>
#include <string>

struct EditorMeasures {
    double MAP_PADDING = 0;  // empty margin round the map, in screen pixels
    double MAP_TOOLBAR_HEIGHT = 0;
    double TOOLBAR_PADDING = 0;  // between its buttons
    double MAP_ROADTILE_WIDTH = 0;
    double CHECK_POINT_DIST = 0;  // how near a touch must be to a point of a path
    std::string LABEL_FONT;
    double LABEL_FONT_SIZE = 0;
    double LABEL_OFFSET_Y = 0;
    int LABEL_ZORDER = 0;
    std::array<int, 3> SELECTED_LABEL_COLOR{};  // red, green, blue, and alpha for lines
    std::array<int, 3> UNSELECTED_LABEL_COLOR{};
    std::array<int, 4> SELECTED_COLOR{};
    std::array<int, 4> UNSELECTED_COLOR{};
    int ROAD_ZORDER = 0;
    int POLYGON_ZORDER = 0;
    int CIRCLE_ZORDER = 0;
    int FLAG_ZORDER = 0;
    int RANGE_HANDLER_ZORDER = 0;
    int BINDING_LABEL_ZORDER = 0;
    int STATIC_OBJECT_ZORDER = 0;
    double INSPECTOR_WIDTH = 0;
    double BEHAVIOR_LABEL_WIDTH = 0;
    int PROPERTY_PREFIX_LEN = 0;  // names are filled up with blanks to this length
    std::string PANEL_LABEL_FONT;
    double PANEL_LABEL_FONT_SIZE = 0;
    double PANEL_BUTTON_OFFSET = 0;
    double PANEL_BUTTON_SIZE = 0;
    double PANEL_OFFSET = 0;
};

// EditorConstants().MAP_PADDING
const EditorMeasures& EditorConstants();
