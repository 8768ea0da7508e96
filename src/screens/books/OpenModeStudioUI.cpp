#include "screens/books/OpenModeStudioUI.h"

#include "engine/nodes/Layout.h"
#include "engine/widgets/Button.h"
#include "services/AudioMgr.h"
#include "services/utils.h"
#include "services/viewMgr.h"

OpenModeStudioUI::OpenModeStudioUI() {
    name = "OpenModeStudioUI";
    const Layout layout = Layout::create("OpenModeStudio");
    add(layout.root());
    layout.get<Button>("okBtn").onClick([](Node&) {
        AudioMgr::playSound(AudioMgr::allUIEffect::Menu);
        viewMgr::hide(viewMgr::def.OPENMODE_UI);
    });
    utils::appear(*this, layout.get<Node>("panel"), "OpenModeStudio");
}
