#include "battleui/heroes/HeroRelivePanel.h"

#include <algorithm>

#include "battle/runtime/BattleDataManager.h"
#include "battle/runtime/MapRuntime.h"
#include "battle/runtime/Tomb.h"
#include "battleui/BattlePanel.h"
#include "battleui/BattleUI.h"
#include "battleui/TextRow.h"
#include "battleui/pages/AwardTips.h"
#include "engine/nodes/Sprite.h"
#include "engine/nodes/Stage.h"
#include "engine/nodes/Touch.h"
#include "engine/widgets/Button.h"
#include "engine/widgets/Panel.h"
#include "services/EventNames.h"
#include "services/Flourish.h"
#include "services/GlobalData.h"
#include "services/NotifyCenter.h"
#include "services/Recruits.h"
#include "services/Settings.h"
#include "services/animation/EffectAniCache.h"
#include "tables/StableGameProperties.h"
#include "tables/WordLanguage.h"

namespace {
constexpr Colour yellow{255, 226, 74};

std::shared_ptr<Node> word(const std::string& text, Colour colour = white) {
    return outlinedWord(text, 32, colour, 4);
}
constexpr const char* diamond = "ui/store/diamond.png";

// With the diamond before it.
void crossOut(Node& price) {
    constexpr double before = 56, beyond = 8, thickness = 7;
    Panel& line = price.add(std::make_shared<Panel>());
    line.setTouchable(false);
    line.setBackground({224, 48, 40});
    line.setSize({before + price.size().width + beyond, thickness});
    line.setAnchor({0.5, 0.5});
    line.setPosition({(price.size().width + beyond - before) / 2, price.size().height / 2});
    line.setRotation(-8);
}

int price() {
    const std::vector<int>& prices = StableGameProperties().HERO_RELIVE_NEED_DIAMOND;
    const std::size_t paid = BattleDataManager::getHeroDiamonReliveCount();
    return prices.at(std::min(paid, prices.size() - 1));
}
}  // namespace

HeroRelivePanel::HeroRelivePanel(BattleUI& battleui, std::string hero, bool isGuide)
    : battleui_(battleui),
      rt_(*battleui.rt),
      hero_(std::move(hero)),
      isGuide_(isGuide),
      needDiamondCount(price()) {
    name = "HeroRelivePanel";
    rt_.pausePlay();
    Node& board = add(std::make_shared<Sprite>("ui/fight/heroRelive/bg.png"));
    board.setPosition(stage().centre());
    popIn(board, GLOBAL_FIGHT_UI_SCALE);
    constexpr double textWidth = 440;
    const auto cost = word(std::to_string(needDiamondCount), yellow);
    if (isGuide_) crossOut(*cost);
    board
        .add(textRow({word(WordLanguage("Cost")), std::make_shared<Sprite>(diamond), cost,
                      word(WordLanguage("ReliveImmediately"))},
                     textWidth))
        .setPosition({280, 212});
    addButtons(board);
    onKey([this](Key key) {
        if (key != Key::Escape) return false;
        if (!isGuide_) close();
        return true;
    });
}

void HeroRelivePanel::addButtons(Node& board) {
    const auto addButton = [&board](const char* id, const std::string& picture, const char* text, double x) {
        const std::string pressed = picture + "_on.png";
        Button& button = board.add(std::make_shared<Button>(
            Button::Faces{.normal = picture + ".png", .pressed = pressed, .disabled = pressed}));
        button.name = id;
        button.setAnchor({0.5, 0.5});
        button.setPosition({x, 98});
        button.setTitle(WordLanguage(text), {.size = 28, .outline = 3, .font = GLOBAL_FONTNAME});
        return &button;
    };
    confirm_ = addButton("confirmRelive", "ui/fight/heroRelive/btn", "Confirm", 175);
    confirm_->onClick([this](Node&) { onClickConfirm(); });
    Button* cancel = addButton("cancelRelive", "ui/fight/heroRelive/btn2", "Cancel", 385);
    cancel->onClick([this](Node&) { close(); });
    cancel->setEnabled(!isGuide_);
    if (!isGuide_) return;
    constexpr double faint = 110;
    cancel->setOpacity(faint);
    finger_ = EffectAniCache::getFingerInHall();
    finger_->name = "finger";
    // Below the word, which stays readable.
    confirm_->add(finger_).setPosition({confirm_->size().width * 0.7, confirm_->size().height * 0.2});
}

// The stone stands only when the hero's death has played.
void HeroRelivePanel::onClickConfirm() {
    if (!isGuide_ && GlobalData::getDiamondCount() < needDiamondCount)
        return refuse(*confirm_, WordLanguage("NoDiamonds"), confirm_->size().middle() + Vec2{0, 50});
    if (finger_) finger_->remove();
    if (Tomb* stone = rt_.tombOf(hero_)) return revive(*stone);
    confirm_->setEnabled(false);
    onFrame([this](double) {
        if (Tomb* stone = rt_.tombOf(hero_)) revive(*stone);
    });
}

void HeroRelivePanel::revive(Tomb& stone) {
    stone.reviveTime = 0;
    if (isGuide_) {
        const int award = Recruits::finishRevivalLesson();
        // On the battle's interface, since this page closes now.
        showAwardTips(battleui_, WordLanguage("ReliveAward"), award, diamond);
    } else {
        GlobalData::addDiamondCount(-needDiamondCount);
        BattleDataManager::addHeroDiamonReliveCount();
    }
    NotifyCenter::notify(EventNames::UI_UPDATE_DIAMOND_COUNT);
    close();
}

void HeroRelivePanel::close() {
    rt_.resumePlay();
    leave();
}
