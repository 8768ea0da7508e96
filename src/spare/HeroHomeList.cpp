// The list of samples on the older hero home.

#include "engine/data/Log.h"
#include "engine/drawing/Picture.h"
#include "engine/nodes/Label.h"
#include "engine/widgets/Button.h"
#include "engine/widgets/ScrollView.h"
#include "spare/HeroHomePage.h"

namespace spare {
namespace {
constexpr Size usual{120, 80}, window{560, 80};

void arrange(ScrollView& list) {
    double x = 0;
    for (const auto& item : list.content().children()) {
        item->setPosition({x, 0});
        x += item->size().width;
    }
    list.setContentSize({x, window.height});
}

// What a click on the item with this number does.
void onItem(ScrollView& list, Node& item, int number) {
    if (number == 2) item.setSize({item.size().width > usual.width ? 120.0 : 160.0, usual.height});
    if (number == 3) item.remove();
    if (number != 2 && number != 3) return log("event name:clicked");
    arrange(list);
}
}  // namespace

ScrollView& HeroHomePage::createListView6() {
    Node& page = *layout_["testBg"];
    page.add(std::make_shared<Label>("horizontal listView", TextStyle{.size = 24, .colour = black}))
        .setPosition({1024, 140});
    ScrollView& list = page.add(std::make_shared<ScrollView>());
    list.name = "listView6";
    list.setSize(window);
    list.setPosition({1024 - window.width / 2, 40});
    list.setBackground({200, 200, 200}, 120);
    expectPicture("GreenButton.png", {120, 40});
    expectPicture("YellowBlock.png", usual);
    for (int i = 1; i <= 10; ++i) {
        const char* text = i == 2 ? "点击大小改变" : i == 3 ? "点击删除它" : i == 4 ? "有背景图" : "item";
        const char* picture = i == 2 ? "GreenButton.png" : i == 4 ? "YellowBlock.png" : "";
        Button& item = list.content().add(std::make_shared<Button>(Button::Faces{.normal = picture}));
        item.name = "item" + std::to_string(i);
        item.setAnchor({0, 0});
        item.setFixedSize(usual);
        item.setTitle(text + std::to_string(i), {.size = 18, .colour = i == 2 ? Colour{0, 0, 255} : black});
        item.onClick([&list, i](Node& clicked) { onItem(list, clicked, i); });
    }
    arrange(list);
    return list;
}
}  // namespace spare
