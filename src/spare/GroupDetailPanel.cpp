/*
 * Covers the stage and writes one line for each hero of each active bond. The height is carried on
 * from bond to bond, so that all the lines form one column.
 */
#include "spare/GroupDetailPanel.h"

#include "engine/nodes/Label.h"
#include "engine/nodes/Stage.h"
#include "engine/nodes/Touch.h"
#include "services/GlobalData.h"
#include "services/Settings.h"
#include "spare/Layouts.h"
#include "tables/GroupProperties.h"

namespace spare {
GroupDetailPanel::GroupDetailPanel() {
    name = "GroupDetailPanel";
    setSize(stage().size());
    onTouch({.began = [](const Touch&) { return true; }, .ended = [this](const Touch&) { remove(); }});
    const Layout layout = openLayout("GroupDetailPanel");
    Node& page = add(layout.root());
    page.setPosition(size().middle());
    page.setScale(GLOBAL_HALL_UI_SCALE2);

    const TextStyle style{.size = 40, .width = 1000, .align = Align::Left, .font = GLOBAL_FONTNAME};
    Node& board = *layout["bg"];
    Vec2 at{50, board.size().height};
    for (const std::string& id : GlobalData::getActiveGroup()) {
        // Each active id must be in the table, and the gifts must have an entry for each hero in
        // activateHero.
        const GroupRow& bond = *GroupProperties.find(id);
        for (const std::string& hero : bond.activateHero) {
            Node& line = board.add(std::make_shared<Label>(plain(bond.gifts.at(hero).name), style));
            line.name = "line";
            line.setAnchor({0, 0.5});
            // Lowered before it is used: on a board 600 high the lines stand at 500, 400 and so
            // on.
            line.setPosition(at += Vec2{0, -100});
        }
    }
}
}  // namespace spare
