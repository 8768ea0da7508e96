#include "screens/start/AdviceScene.h"

#include "engine/nodes/Layout.h"
#include "engine/nodes/Sprite.h"
#include "engine/nodes/Stage.h"
#include "engine/nodes/Touch.h"
#include "engine/rigs/Rig.h"
#include "services/Scenes.h"
#include "services/Settings.h"

namespace {
// The fifteen flags from one edge of the screen to the other, and the boy who will bring them back.
void addWatch(Node& page) {
    const Size screen = stage().size() * (1 / GLOBAL_HALL_UI_SCALE2);
    Node& pennants = page.add(std::make_shared<Sprite>("ui/common/pennants.png"));
    pennants.setAnchor({0.5, 1});
    pennants.setPosition({0, screen.height / 2 - 7});
    pennants.setScale((screen.width + 8) / pennants.size().width);
    Node& wim = page.add(std::make_shared<Rig>("hero/110202"));
    wim.setPosition({-430, -290});
    wim.setScale(2);
}
}  // namespace

AdviceScene::AdviceScene() {
    name = "AdviceScene";
    const Layout layout = Layout::create("AdviceStudio");
    layout.get<Node>("Image_1").setScale(backdropScale());
    Node& page = add(layout.root());
    page.setPosition(stage().centre());
    page.setScale(GLOBAL_HALL_UI_SCALE2);
    addWatch(page);
    page.onTouch({.began = [](const Touch&) { return true; }});
    Layout::preload("ChooseLanguage");  // who reads this page finds the next one ready
    after(2.0, [] { Scenes::replace("EnterChooseUI"); });
}
