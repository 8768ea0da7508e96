#include "battleui/pages/AwardTips.h"

#include "battleui/BattlePanel.h"
#include "battleui/TextRow.h"
#include "engine/nodes/Actions.h"
#include "engine/nodes/Sprite.h"
#include "engine/nodes/Stage.h"

void showAwardTips(Node& screen, const std::string& words, int count, const std::string& icon) {
    constexpr int belowPages = 15;
    constexpr double textWidth = 500;
    constexpr Colour yellow{255, 226, 74};
    Node& tip = screen.add(std::make_shared<Sprite>("ui/fight/objectDetail/objectDetailBg.png"), belowPages);
    tip.name = "AwardTips";
    tip.setPosition(stage().centre());
    tip.setScale(battleScale());
    tip.add(textRow({outlinedWord(words, 32, white, 4), outlinedWord(std::to_string(count), 32, yellow, 4),
                     std::make_shared<Sprite>(icon)},
                    textWidth))
        .setPosition(tip.size().middle() + Vec2{0, -6});
    tip.run(sequence(moveBy(2, {0, 50}), removeSelf()));
}
