#include "battleui/guides/TipsBoxPanel.h"

#include "battleui/BattlePanel.h"
#include "engine/nodes/Actions.h"
#include "engine/nodes/Image.h"
#include "engine/nodes/Label.h"
#include "engine/nodes/Layout.h"
#include "engine/nodes/Stage.h"
#include "engine/nodes/Touch.h"
#include "engine/widgets/Widget.h"
#include "tables/WordLanguage.h"

namespace {
// In the order of TipsBox.
constexpr const char* keys[] = {"ClickToStart",    "ClickSkillBtn", "ClickToBuildTower", "BuildMagicTower",
                                "BuildBurstTower", "CallSummon",    "UpgradeTower",      "CastSkillHere",
                                "ChooseHero",      "SendHeroHere"};
}  // namespace

TipsBoxPanel::TipsBoxPanel(TipsBox words, Widget* button) {
    name = "TipsBoxPanel";
    const Layout layout = Layout::create("TipsBoxPanel");
    box_ = &layout.get<Node>("box");
    Label& text = layout.get<Label>("words");
    text.setText(WordLanguage(keys[static_cast<int>(words)]));
    constexpr double margin = 16;
    fitWidth(text, box_->size().width - margin);
    const Node& arrow = layout.get<Node>("arrow");
    Node& sign = add(layout.root());
    sign.setPosition({0, arrow.size().height / 2 - arrow.position().y});
    sign.run(forever(sequence(scaleTo(0.38, 1.01), scaleTo(0.38, 0.99))));
    if (!button) return;
    onTouch({.began = [this](const Touch& touch) { return isOnWords(touch.at); },
             .ended =
                 [button](const Touch& touch) {
                     if (!touch.isDrag()) button->click();
                 }});
}

void TipsBoxPanel::stepAside(const std::function<bool(const Rect&)>& isHidden) {
    const double reach = 0.4 * box_->size().width;
    const auto isSeen = [&](double x) {
        box_->setPosition({x, box_->position().y});
        const Rect words = box_->placeOnStage();
        return words.x >= 0 && words.x + words.width <= stage().size().width && !isHidden(words);
    };
    if (!isSeen(0) && !isSeen(-reach) && !isSeen(reach)) isSeen(0);
}
