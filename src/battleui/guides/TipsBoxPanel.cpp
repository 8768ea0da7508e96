#include "battleui/guides/TipsBoxPanel.h"

#include "battleui/BattlePanel.h"
#include "engine/nodes/Actions.h"
#include "engine/nodes/Image.h"
#include "engine/nodes/Label.h"
#include "engine/nodes/Layout.h"
#include "tables/WordLanguage.h"

namespace {
// In the order of TipsBox.
constexpr const char* keys[] = {"ClickToStart",    "ClickSkillBtn", "ClickToBuildTower", "BuildMagicTower",
                                "BuildBurstTower", "CallSummon",    "UpgradeTower",      "CastSkillHere",
                                "ChooseHero",      "SendHeroHere"};
}  // namespace

TipsBoxPanel::TipsBoxPanel(TipsBox words) {
    name = "TipsBoxPanel";
    const Layout layout = Layout::create("TipsBoxPanel");
    Label& text = layout.get<Label>("words");
    text.setText(WordLanguage(keys[static_cast<int>(words)]));
    constexpr double margin = 16;
    fitWidth(text, layout.get<Node>("box").size().width - margin);
    const Node& arrow = layout.get<Node>("arrow");
    Node& sign = add(layout.root());
    sign.setPosition({0, arrow.size().height / 2 - arrow.position().y});
    sign.run(forever(sequence(scaleTo(0.38, 1.01), scaleTo(0.38, 0.99))));
}
