#include "spare/HeroHomeTest.h"

#include "engine/Button.h"
#include "engine/Log.h"
#include "spare/Layouts.h"

namespace spare {
HeroHomeTest::HeroHomeTest() {
    name = "HeroHomeTest";
    const Layout layout = openLayout("MainScene");
    add(layout.root());
    layout.get<Button>("closeButton").onClick([](Node&) { log("hahaha"); });
}
}  // namespace spare
