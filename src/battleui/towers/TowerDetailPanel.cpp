/*
 * Builds its labels and icons once, empty, and refills them whenever show() gets another table
 * row. The height of the description decides where all else goes, so it is laid out first and the
 * name and figures are placed from the result.
 */
#include "battleui/towers/TowerDetailPanel.h"

#include "engine/nodes/BitmapText.h"
#include "engine/nodes/Label.h"
#include "engine/nodes/Sprite.h"
#include "engine/widgets/Image.h"
#include "services/Settings.h"
#include "tables/TowerProperties.h"

namespace {
constexpr double leftmost = 400, width = 300;
constexpr Colour red{138, 36, 24}, ink{74, 46, 28};
}  // namespace

TowerDetailPanel::TowerDetailPanel() : SideBox(leftmost) {
    board_->name = "TowerDetails";
    name_ = &inside_->add(
        std::make_shared<Label>("", TextStyle{.size = 32, .colour = red, .font = GLOBAL_FONTNAME}));
    text_ = &inside_->add(std::make_shared<Label>("", TextStyle{.size = 20, .colour = ink, .width = 240}));
    values_ = &inside_->add(std::make_shared<Node>());
    values_->add(std::make_shared<Sprite>("ui/fight/attack.png")).setPosition({-92, 0});
    values_->add(std::make_shared<Sprite>("ui/fight/cooldown.png")).setPosition({34, 0});
    attack_ = &values_->add(figures("", 28));
    speed_ = &values_->add(
        std::make_shared<Label>("", TextStyle{.size = 28, .outline = 3, .font = GLOBAL_FONTNAME}));
    // Anchored at the left middle, the figures grow to the right and keep clear of their icons
    // however long they are. The casts give the list one element type.
    for (Node* value : {static_cast<Node*>(attack_), static_cast<Node*>(speed_)}) value->setAnchor({0, 0.5});
    attack_->setPosition({-70, 0});
    speed_->setPosition({58, 0});
}

void TowerDetailPanel::show(const TowerRow& towerConfig, Vec2 slot) {
    const double top = describe(*text_, towerConfig.text, width, 74);
    name_->setText(towerConfig.name);
    // Fitting follows setText(), since it depends on the width of the new words.
    fitWidth(*name_, 220);
    name_->setPosition({0, top - 34});
    // The fraction is cut off, not rounded: 12.8 shows as 12.
    attack_->setText(std::to_string(static_cast<int>(towerConfig.attack)));
    speed_->setText(towerConfig.speedText);
    fitWidth(*speed_, 72);
    // The name hangs from the upper edge and the figures keep to the lower one: with top at 100
    // they stand at 66 and -60.
    values_->setPosition({-8, 40 - top});
    showFor(slot);
}
