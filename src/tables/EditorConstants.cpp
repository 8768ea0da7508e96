/*
 * Loads the measures of the map editor from one data record into one object that all callers
 * share. The field list says what the record must hold and in what form, and EditorConstants gives
 * out the finished object as const.
 */
#include "tables/EditorConstants.h"

#include "tables/TableFile.h"

namespace {
// Every field is needed, so the list counts a name left out of the data as a problem instead of
// leaving its zero or empty text.
const Fields<EditorMeasures> fields([](auto& row) {
    row.need("MAP_PADDING", &EditorMeasures::MAP_PADDING);
    row.need("MAP_TOOLBAR_HEIGHT", &EditorMeasures::MAP_TOOLBAR_HEIGHT);
    row.need("TOOLBAR_PADDING", &EditorMeasures::TOOLBAR_PADDING);
    row.need("MAP_ROADTILE_WIDTH", &EditorMeasures::MAP_ROADTILE_WIDTH);
    row.need("CHECK_POINT_DIST", &EditorMeasures::CHECK_POINT_DIST);
    row.need("LABEL_FONT", &EditorMeasures::LABEL_FONT);
    row.need("LABEL_FONT_SIZE", &EditorMeasures::LABEL_FONT_SIZE);
    row.need("LABEL_OFFSET_Y", &EditorMeasures::LABEL_OFFSET_Y);
    row.need("LABEL_ZORDER", &EditorMeasures::LABEL_ZORDER);
    // Label colours take exactly three whole numbers, the line colours below four; another length
    // or a fraction is refused.
    row.need("SELECTED_LABEL_COLOR", &EditorMeasures::SELECTED_LABEL_COLOR);
    row.need("UNSELECTED_LABEL_COLOR", &EditorMeasures::UNSELECTED_LABEL_COLOR);
    row.need("SELECTED_COLOR", &EditorMeasures::SELECTED_COLOR);
    row.need("UNSELECTED_COLOR", &EditorMeasures::UNSELECTED_COLOR);
    row.need("ROAD_ZORDER", &EditorMeasures::ROAD_ZORDER);
    row.need("POLYGON_ZORDER", &EditorMeasures::POLYGON_ZORDER);
    row.need("CIRCLE_ZORDER", &EditorMeasures::CIRCLE_ZORDER);
    row.need("FLAG_ZORDER", &EditorMeasures::FLAG_ZORDER);
    row.need("RANGE_HANDLER_ZORDER", &EditorMeasures::RANGE_HANDLER_ZORDER);
    row.need("BINDING_LABEL_ZORDER", &EditorMeasures::BINDING_LABEL_ZORDER);
    row.need("STATIC_OBJECT_ZORDER", &EditorMeasures::STATIC_OBJECT_ZORDER);
    row.need("INSPECTOR_WIDTH", &EditorMeasures::INSPECTOR_WIDTH);
    row.need("BEHAVIOR_LABEL_WIDTH", &EditorMeasures::BEHAVIOR_LABEL_WIDTH);
    row.need("PROPERTY_PREFIX_LEN", &EditorMeasures::PROPERTY_PREFIX_LEN);
    row.need("PANEL_LABEL_FONT", &EditorMeasures::PANEL_LABEL_FONT);
    row.need("PANEL_LABEL_FONT_SIZE", &EditorMeasures::PANEL_LABEL_FONT_SIZE);
    row.need("PANEL_BUTTON_OFFSET", &EditorMeasures::PANEL_BUTTON_OFFSET);
    row.need("PANEL_BUTTON_SIZE", &EditorMeasures::PANEL_BUTTON_SIZE);
    row.need("PANEL_OFFSET", &EditorMeasures::PANEL_OFFSET);
});
}  // namespace

const EditorMeasures& EditorConstants() {
    // The data is read at the first call and kept until the program ends. The field list above is
    // set up at program start, so static initialisers of other files must not count on this call.
    static const EditorMeasures constants = readRecord("EditorConstants", fields);
    return constants;
}
