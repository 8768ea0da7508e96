#include "battleui/pages/AwardTips.h"

#include "battleui/BattlePanel.h"
#include "battleui/TextRow.h"
#include "engine/nodes/Actions.h"
#include "engine/nodes/Label.h"
#include "engine/nodes/Sprite.h"
#include "engine/nodes/Stage.h"
#include "services/Settings.h"

void showAwardTips(Node& screen, const std::string& words, int count, const std::string& icon) {
    constexpr int aboveAll = 30;
    constexpr double textWidth = 500;
    const TextStyle plain{.size = 32, .outline = 4, .font = GLOBAL_FONTNAME};
    TextStyle yellow = plain;
    yellow.colour = {255, 226, 74};
    Node& tip = screen.add(std::make_shared<Sprite>("ui/fight/objectDetail/objectDetailBg.png"), aboveAll);
    tip.name = "AwardTips";
    tip.setPosition(stage().centre());
    tip.setScale(battleScale());
    tip.add(textRow({std::make_shared<Label>(words, plain),
                     std::make_shared<Label>(std::to_string(count), yellow), std::make_shared<Sprite>(icon)},
                    textWidth))
        .setPosition(tip.size().middle() + Vec2{0, -6});
    tip.run(sequence(moveBy(2, {0, 50}), removeSelf()));
}
