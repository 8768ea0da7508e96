#include "battleui/pages/GameWinPanel.h"

#include <vector>

#include "battle/map/MapConstants.h"
#include "battle/runtime/BattleDataManager.h"
#include "battle/runtime/MapRuntime.h"
#include "battleui/BattlePanel.h"
#include "battleui/pages/Verdict.h"
#include "engine/nodes/Actions.h"
#include "engine/nodes/Sprite.h"
#include "engine/nodes/Stage.h"
#include "engine/widgets/Button.h"
#include "services/AudioMgr.h"
#include "services/GlobalData.h"
#include "services/Scenes.h"
#include "services/Settings.h"
#include "tables/WordLanguage.h"

namespace {
constexpr double growth = 0.2, betweenStars = 0.45;
constexpr int firstLevelWithNext = 7, lastLevel = 15;
const std::string folder = "ui/fight/wingame/";

void growIn(Node& node, double after, double scale) {
    node.setScale(0.2);
    node.setVisible(false);
    node.run(sequence(delay(after), show(), scaleTo(growth, scale, ease::backOut)));
}

// Whoever still gives orders does not mean the button that appears under his finger.
void wakeUp(Button& button, double after) {
    constexpr double pale = 110, untilSeen = 1;
    button.setOpacity(pale);
    button.setEnabled(false);
    button.run(sequence(delay(after), fadeTo(untilSeen, 255), call([&button] { button.setEnabled(true); })));
}

void burst(Node& board, Vec2 at, double after) {
    constexpr double time = 0.4;
    Node& sparks = board.add(std::make_shared<Sprite>(folder + "starBurst.png"));
    sparks.setPosition(at);
    sparks.setScale(0.4);
    sparks.setVisible(false);
    sparks.run(sequence(delay(after), show(), scaleTo(time, 1.25, ease::out), removeSelf()));
    sparks.run(sequence(delay(after + time / 2), fadeOut(time / 2)));
}

bool hasNextLevel() {
    const int level = GlobalData::getGameLv();
    return GlobalData::getGameMode() == GAME_MODE_ONE && level >= firstLevelWithNext && level < lastLevel;
}
}  // namespace

GameWinPanel::GameWinPanel(int star, MapRuntime& rt) : isLose_(star == 0), rt_(rt) {
    name = isLose_ ? "defeat" : "victory";
    AudioMgr::playSound(isLose_ ? "Defeat" : "Victory");
    if (!isLose_) BattleDataManager::recordVictory(star);

    board_ = &add(std::make_shared<Sprite>(folder + "bg.png"));
    board_->setPosition(stage().centre() - Vec2{0, 30 * battleScale()});
    board_->setScale(0.8 * battleScale());
    board_->run(scaleTo(growth, battleScale(), ease::backOut));
    addHeader();
    addStars(star);
    addButtons(growth + betweenStars * star);
    constexpr double belowButtons = 196;
    const bool hasGoal = GlobalData::getGameMode() == GAME_MODE_THREE;
    if (!hasGoal && (isLose_ || star == 3)) return;
    board_->add(makeVerdict(rt, !isLose_)).setPosition(board_->size().middle() - Vec2{0, belowButtons});
}

void GameWinPanel::addHeader() {
    const Vec2 middle = board_->size().middle();
    if (!isLose_) {
        Node& light = board_->add(std::make_shared<Sprite>(folder + "guang.png"), -1);
        light.setPosition(middle + Vec2{0, 150});
        light.run(forever(rotateBy(24, 360)));
    }
    board_->add(std::make_shared<Sprite>(folder + (isLose_ ? "upBgLose.png" : "upBgWin.png")))
        .setPosition(middle + Vec2{0, 164});
    board_->add(std::make_shared<Sprite>(folder + (isLose_ ? "lose_CN.png" : "win_CN.png")))
        .setPosition(middle + Vec2{0, 146});
}

void GameWinPanel::addStars(int star) {
    struct Place {
        const char *grey, *lit;
        Vec2 at;
    };
    constexpr Place places[] = {{"starRightGray.png", "starLeft.png", {-136, 18}},
                                {"starGray.png", "star.png", {0, -2}},
                                {"starRightGray.png", "starRight.png", {136, 18}}};
    const Vec2 middle = board_->size().middle();
    for (int i = 0; i < 3; ++i) {
        Sprite& grey = board_->add(std::make_shared<Sprite>(folder + places[i].grey));
        grey.setPosition(middle + places[i].at);
        grey.setFlipped(i == 0, false);
        if (i >= star) continue;
        Node& lit = board_->add(std::make_shared<Sprite>(folder + places[i].lit), 1);
        lit.name = "star" + std::to_string(i + 1);
        lit.setPosition(middle + places[i].at);
        growIn(lit, growth + betweenStars * i, 1);
        burst(*board_, lit.position(), growth * 1.5 + betweenStars * i);
    }
}

void GameWinPanel::addButtons(double appear) {
    struct Choice {
        const char* word;
        std::function<void()> pressed;
    };
    // Playing again takes this page away.
    std::vector<Choice> choices{{"Restart", [this] { rt_.restart(); }}, {"Back", [this] { leaveBattle(0); }}};
    const bool three = !isLose_ && hasNextLevel();
    if (three)
        choices.insert(choices.begin() + 1,
                       {"NextLevel", [this] { leaveBattle(GlobalData::getGameLv() + 1); }});
    const double apart = three ? 158 : 256;
    double x = board_->size().width / 2 - apart * (static_cast<double>(choices.size()) - 1) / 2;
    for (const auto& [word, pressed] : choices) {
        Button& button = board_->add(
            std::make_shared<Button>(Button::Faces{.normal = folder + "btn.png", .core = {40, 30, 84, 39}}),
            2);
        button.name = word;
        button.setFixedSize({178, button.size().height});
        button.setTitle(WordLanguage(word), {.size = 36, .outline = 3, .font = GLOBAL_FONTNAME});
        button.setPosition({x, board_->size().height / 2 - 122});
        button.onClick([pressed = pressed](Node&) {
            AudioMgr::playSound(AudioMgr::allUIEffect::Menu);
            pressed();
        });
        growIn(button, appear, three ? 0.8 : 1);
        wakeUp(button, appear);
        x += apart;
    }
}

void GameWinPanel::leaveBattle(int nextLevel) {
    rt_.stopMusicAndSound();
    Scenes::replace("HallScene", nextLevel);
}
