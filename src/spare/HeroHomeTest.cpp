/*
 * Shows the layout "MainScene" as it is; its close button does no more than write to the log.
 */
#include "spare/HeroHomeTest.h"

#include "engine/data/Log.h"
#include "engine/widgets/Button.h"
#include "spare/Layouts.h"

namespace spare {
HeroHomeTest::HeroHomeTest() {
    name = "HeroHomeTest";
    const Layout layout = openLayout("MainScene");
    add(layout.root());
    layout.get<Button>("closeButton").onClick([](Node&) { log("hahaha"); });
}
}  // namespace spare
