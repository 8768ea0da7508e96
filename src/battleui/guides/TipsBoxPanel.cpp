#include "battleui/guides/TipsBoxPanel.h"

#include <algorithm>
#include <cmath>

#include "battleui/BattlePanel.h"
#include "engine/nodes/Actions.h"
#include "engine/nodes/Label.h"
#include "engine/nodes/Layout.h"
#include "engine/nodes/Stage.h"
#include "engine/nodes/Touch.h"
#include "engine/widgets/Image.h"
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
    arrow_ = &layout.get<Node>("arrow");
    sign_ = &add(layout.root());
    hang(false);
    sign_->run(forever(sequence(scaleTo(0.38, 1.01), scaleTo(0.38, 0.99))));
    constexpr double untilRead = 0.5;
    after(untilRead, [this] { wasRead_ = true; });
    if (!button) return;
    onTouch({.began = [this](const Touch& touch) { return isOnWords(touch.at); },
             .ended =
                 [button](const Touch& touch) {
                     if (!touch.isDrag()) button->click();
                 }});
}

void TipsBoxPanel::hang(bool isBelow) {
    const double fromWords = std::abs(arrow_->position().y), side = isBelow ? 1 : -1;
    arrow_->setRotation(isBelow ? 180 : 0);
    arrow_->setPosition({0, side * fromWords});
    sign_->setPosition({0, -side * (fromWords + arrow_->size().height / 2)});
}

bool TipsBoxPanel::stepAside(const std::function<bool(const Rect&)>& isHidden) {
    constexpr double air = 4;  // the shine round a chosen portrait turns
    const auto isSeen = [&](double x) {
        box_->setPosition({x, box_->position().y});
        const Rect words = box_->placeOnStage();
        const Rect withAir{words.x - air, words.y - air, words.width + 2 * air, words.height + 2 * air};
        const Rect screen{0, 0, stage().size().width, stage().size().height};
        const bool isWhole = screen.contains({words.x, words.y}) &&
                             screen.contains({words.x + words.width, words.y + words.height});
        return isWhole && !isHidden(withAir);
    };
    constexpr double nearestFirst[] = {0, -0.1, 0.1, -0.2, 0.2, -0.3, 0.3, -0.4, 0.4};
    if (std::ranges::any_of(nearestFirst, [&](double way) { return isSeen(way * box_->size().width); }))
        return true;
    box_->setPosition({0, box_->position().y});
    return false;
}
