#include "screens/AdviceScene.h"

#include "engine/Layout.h"
#include "engine/Stage.h"
#include "services/Settings.h"

AdviceScene::AdviceScene(std::function<std::shared_ptr<Node>()> next) : next_(std::move(next)) {
    name = "AdviceScene";
    Node& page = add(Layout::create("AdviceStudio").root());
    page.setPosition(stage().centre());
    page.setScale(GLOBAL_HALL_UI_SCALE2);
    TouchHandler nothing;
    nothing.began = [](const Touch&) { return true; };
    page.onTouch(std::move(nothing));
    after(2.0, [this] { stage().show(next_()); });
}
