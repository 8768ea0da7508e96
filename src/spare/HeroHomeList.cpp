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

// Lays the items side by side, each at the sum of the widths before it: widths of 120, 160 and 120
// give 0, 120 and 280, and a content 400 wide. Has to run again whenever an item changes its width
// or goes away.
void arrange(ScrollView& list) {
    double x = 0;
    for (const auto& item : list.content().children()) {
        item->setPosition({x, 0});
        x += item->size().width;
    }
    list.setContentSize({x, window.height});
}

// Its words turn red while it is pressed.
class SampleButton : public Button {
 public:
    // The constructor of Button cannot reach the override below, so the title is set here;
    // otherwise it would be missing until the look first changes.
    SampleButton() : Button({.normal = "GreenButton.png"}) { lookChanged(); }

 protected:
    void lookChanged() override {
        Button::lookChanged();
        setTitle("点击大小改变2",
                 {.size = 18, .colour = isPressed() ? Colour{255, 0, 0} : Colour{0, 0, 255}});
    }
};

Node& addItem(ScrollView& list, int number) {
    // A plain node around the button, so that the item can grow while the button keeps its size.
    if (number == 2) {
        Node& item = list.content().add(std::make_shared<Node>());
        SampleButton& button = item.add(std::make_shared<SampleButton>());
        button.onClick([&](Node&) {
            // Goes to and fro: 120 is not above the usual width and becomes 160, and the next
            // click brings 120 back.
            item.setSize({item.size().width > usual.width ? 120.0 : 160.0, usual.height});
            arrange(list);
        });
        button.setPosition(usual.middle());
        return item;
    }
    const char* text = number == 3 ? "点击删除它" : number == 4 ? "有背景图" : "item";
    Button& item = list.content().add(
        std::make_shared<Button>(Button::Faces{.normal = number == 4 ? "YellowBlock.png" : ""}));
    item.setAnchor({0, 0});
    item.setFixedSize(usual);
    item.setTitle(text + std::to_string(number), {.size = 18, .colour = black});
    item.onClick([&list, number](Node& clicked) {
        if (number != 3) return log("event name:clicked");
        // Removed first, so that arrange() no longer counts it and closes the gap.
        clicked.remove();
        arrange(list);
    });
    return item;
}
}  // namespace

ScrollView& HeroHomePage::createListView6() {
    Node& page = *layout_["testBg"];
    page.add(std::make_shared<Label>("horizontal listView", TextStyle{.size = 24, .colour = black}))
        .setPosition({1024, 118});
    ScrollView& list = page.add(std::make_shared<ScrollView>());
    list.name = "listView6";
    list.setSize(window);
    // Half of 560 to the left of 1024, so the list begins at 744 and has its middle under the
    // label.
    list.setPosition({1024 - window.width / 2, 20});
    list.setBackground({200, 200, 200}, 120);
    expectPicture("GreenButton.png", {120, 40});
    expectPicture("YellowBlock.png", usual);
    for (int i = 1; i <= 10; ++i) {
        Node& item = addItem(list, i);
        item.name = "item" + std::to_string(i);
        item.setSize(usual);
    }
    // Only now, as arrange() adds up the sizes set in the loop.
    arrange(list);
    return list;
}
}  // namespace spare
