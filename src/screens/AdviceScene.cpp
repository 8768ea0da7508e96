#include "screens/AdviceScene.h"

#include "engine/Layout.h"
#include "engine/Rig.h"
#include "engine/Sprite.h"
#include "engine/Stage.h"
#include "engine/Touch.h"
#include "services/Scenes.h"
#include "services/Settings.h"

namespace {
// The fifteen flags, and the boy who will bring them back.
void addWatch(Node& page) {
    Node& pennants = page.add(std::make_shared<Sprite>("ui/common/pennants.png"));
    pennants.setPosition({0, 275});
    pennants.setScale(0.92);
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
    TouchHandler nothing;
    nothing.began = [](const Touch&) { return true; };
    page.onTouch(std::move(nothing));
    after(2.0, [] { Scenes::replace("EnterChooseUI"); });
}
