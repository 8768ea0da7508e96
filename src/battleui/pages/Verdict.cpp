#include "battleui/pages/Verdict.h"

#include <algorithm>
#include <string>
#include <utility>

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
        const double width = part->size().width * scale;
        end_ += std::exchange(gap_, air);
        node_->add(part).setPosition({end_ + width / 2, 0});
        part->setScale(scale);
        end_ += width;
    }
    void addNumber(int count, int of, bool isFatal) {
        const auto number = figures(std::to_string(count) + "/" + std::to_string(of), height);
        if (isFatal) number->setColour({255, 110, 90}), number->name = "reason";
        add(number, number->scale().x);
        endGroup();
    }
    void endGroup() { gap_ = 3 * air; }

    // On a board of its own, held by its middle.
    std::shared_ptr<Node> framed() const {
        const auto board = std::make_shared<Sprite>("ui/fight/threeMode/seven/bg.png");
        constexpr double margin = 36;
        const double scale = std::max(1.0, (end_ + 2 * margin) / board->size().width);
        board->setScale({scale, 1});
        const auto verdict = std::make_shared<Node>();
        verdict->name = "verdict";
        verdict->add(board);
        verdict->add(node_).setPosition({-end_ / 2, -4});
        return verdict;
    }

 private:
    const std::shared_ptr<Node> node_ = std::make_shared<Node>();
    double end_ = 0, gap_ = 0;
};

// Who has won fewer than three stars sees how many it takes.
void addLives(Row& row, bool isWon) {
    const MapConfigRow& config = BattleDataManager::getConfig();
    const int lives = std::max(0, BattleDataManager::getHp());
    const bool lacksStars = isWon && BattleDataManager::getStars() < 3;
    row.add(std::make_shared<Sprite>("ui/fight/life.png"));
    row.addNumber(lives, lacksStars ? config.hpRating[2] : config.maxHp, lives == 0);
    if (!lacksStars) return;
    for (int star = 0; star < 3; ++star) row.add(std::make_shared<Sprite>("ui/fight/wingame/star.png"), 0.28);
    row.endGroup();
}
}  // namespace

std::shared_ptr<Node> makeVerdict(const MapRuntime& rt, bool isWon) {
    const LevelGoal goal = rt.rules().goal();
    const TextStyle look{.size = 24, .colour = {255, 236, 203}, .outline = 2, .font = GLOBAL_FONTNAME};
    Row row;
    addLives(row, isWon);
    if (goal.loses != LevelGoal::Loses::Never) {
        if (*goal.sign)
            row.add(std::make_shared<Sprite>(goal.sign));
        else
            row.add(std::make_shared<Label>(WordLanguage(goal.word), look));
        const bool isTooLate =
            goal.loses == LevelGoal::Loses::UnlessReached && BattleDataManager::getHp() <= 0;
        row.addNumber(goal.count, goal.wanted, goal.isLost() && !isTooLate);
    }
    return row.framed();
}
