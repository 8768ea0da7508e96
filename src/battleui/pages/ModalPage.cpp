#include "battleui/pages/ModalPage.h"

#include "engine/nodes/Actions.h"
#include "engine/nodes/Stage.h"
#include "engine/nodes/Touch.h"
#include "engine/widgets/Panel.h"
#include "services/viewMgr.h"

ModalPage::ModalPage() {
    const Size screen = stage().size();
    setSize(screen);
    onTouch({.began = [](const Touch&) { return true; }});
    Panel& veil = add(std::make_shared<Panel>());
    veil.setSize(screen);
    veil.setBackground({29, 20, 48}, 160);
    veil.setOpacity(0);
    veil.run(fadeIn(0.2));
}

void ModalPage::leave() {
    viewMgr::holdTaps(*parent());
    remove();
}
