/*
 * Builds its page from a single layout, lets a click on any control remove the page, and plays its
 * panel in.
 */
#include "spare/BossAchieveUI.h"

#include "services/utils.h"
#include "spare/Layouts.h"

namespace spare {
BossAchieveUI::BossAchieveUI() {
    name = "BossAchieveUI";
    const Layout layout = openLayout("BossAchieveStudio", [this](const std::string&) { remove(); });
    add(layout.root());
    utils::playAction(*this, layout["Panel"]);
}
}  // namespace spare
