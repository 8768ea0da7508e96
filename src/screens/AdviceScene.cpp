#include "screens/AdviceScene.h"

#include "engine/Layout.h"
#include "engine/Stage.h"
#include "engine/Touch.h"
#include "services/Scenes.h"
#include "services/Settings.h"

AdviceScene::AdviceScene() {
    name = "AdviceScene";
    const Layout layout = Layout::create("AdviceStudio");
    layout.get<Node>("Image_1").setScale(backdropScale());
    Node& page = add(layout.root());
    page.setPosition(stage().centre());
    page.setScale(GLOBAL_HALL_UI_SCALE2);
    TouchHandler nothing;
    nothing.began = [](const Touch&) { return true; };
    page.onTouch(std::move(nothing));
    after(2.0, [] { Scenes::replace("EnterChooseUI"); });
}
