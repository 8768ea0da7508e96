#include "battleui/pages/Verdict.h"

#include <algorithm>
#include <string>

#include "battle/runtime/BattleDataManager.h"
#include "battle/runtime/LevelRules.h"
#include "battle/runtime/MapRuntime.h"
#include "battleui/BattlePanel.h"
#include "engine/nodes/BitmapText.h"
#include "engine/nodes/Label.h"
#include "engine/nodes/Sprite.h"
#include "services/Settings.h"
#include "tables/MapConfig.h"
#include "tables/WordLanguage.h"

namespace {
constexpr double air = 10, height = 26;

// A row of signs and numbers that grows to the right.
class Row {
 public:
    void add(const std::shared_ptr<Node>& part, double scale = 1) {
        node->add(part).setPosition({end + part->size().width * scale / 2, 0});
        part->setScale(scale);
        end += part->size().width * scale + air;
    }
    void addNumber(int count, int of, bool isFatal) {
        const auto number = figures(std::to_string(count) + "/" + std::to_string(of), height);
        if (isFatal) number->setColour({255, 110, 90}), number->name = "reason";
        add(number, number->scale().x);
        end += 2 * air;
    }

    const std::shared_ptr<Node> node = std::make_shared<Node>();
    double end = 0;
};
}  // namespace

std::shared_ptr<Node> makeVerdict(const MapRuntime& rt) {
    const int lives = BattleDataManager::getHp();
    const LevelGoal goal = rt.rules().goal();
    const TextStyle look{.size = 24, .colour = {255, 236, 203}, .outline = 2, .font = GLOBAL_FONTNAME};
    Row row;
    row.add(std::make_shared<Sprite>("ui/fight/life.png"));
    row.addNumber(std::max(0, lives), BattleDataManager::getConfig().maxHp, lives <= 0);
    if (goal.loses != LevelGoal::Loses::Never) {
        if (*goal.sign)
            row.add(std::make_shared<Sprite>(goal.sign));
        else
            row.add(std::make_shared<Label>(WordLanguage(goal.word), look));
        const bool isTooLate = goal.loses == LevelGoal::Loses::UnlessReached && lives <= 0;
        row.addNumber(goal.count, goal.wanted, goal.isLost() && !isTooLate);
    }
    const double width = row.end - 3 * air;
    const auto board = std::make_shared<Sprite>("ui/fight/threeMode/seven/bg.png");
    constexpr double margin = 36;
    const double scale = std::max(1.0, (width + 2 * margin) / board->size().width);
    board->setScale({scale, 1});
    const auto verdict = std::make_shared<Node>();
    verdict->name = "verdict";
    verdict->add(board);
    verdict->add(row.node).setPosition({-width / 2, -4});
    return verdict;
}
