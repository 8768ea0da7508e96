#include "battleui/HeroRelivePanel.h"

#include <algorithm>

#include "battle/runtime/BattleDataManager.h"
#include "battle/runtime/MapRuntime.h"
#include "battle/runtime/Tomb.h"
#include "battleui/BattlePanel.h"
#include "battleui/BattleUI.h"
#include "battleui/Flourish.h"
#include "battleui/TextRow.h"
#include "engine/Actions.h"
#include "engine/Button.h"
#include "engine/Sprite.h"
#include "engine/Stage.h"
#include "engine/Touch.h"
#include "services/EventNames.h"
#include "services/GlobalData.h"
#include "services/NotifyCenter.h"
#include "services/Settings.h"
#include "services/animation/EffectAniCache.h"
#include "tables/StableGameProperties.h"
#include "tables/WordLanguage.h"

namespace {
constexpr Colour yellow{255, 226, 74};

std::shared_ptr<Node> word(const std::string& text, Colour colour = white) {
    return std::make_shared<Label>(
        text, TextStyle{.size = 32, .colour = colour, .outline = 4, .font = GLOBAL_FONTNAME});
}
std::shared_ptr<Node> diamond() { return std::make_shared<Sprite>("ui/store/diamond.png"); }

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
    board
        .add(textRow({word(WordLanguage("Cost")), diamond(), word(std::to_string(needDiamondCount), yellow),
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
    Button* confirm = addButton("confirmRelive", "ui/fight/heroRelive/btn", "Confirm", 175);
    confirm->onClick([this](Node&) { onClickConfirm(); });
    Button* cancel = addButton("cancelRelive", "ui/fight/heroRelive/btn2", "Cancel", 385);
    cancel->onClick([this](Node&) { close(); });
    cancel->setEnabled(!isGuide_);
    if (!isGuide_) return;
    finger_ = EffectAniCache::getFingerInHall();
    finger_->name = "finger";
    // Below the word, which stays readable.
    confirm->add(finger_).setPosition({confirm->size().width * 0.7, confirm->size().height * 0.2});
}

void HeroRelivePanel::onClickConfirm() {
    if (isGuide_) {
        GlobalData::setHasShowReliveGuide();
        if (finger_) finger_->remove();
    }
    Tomb* stone = rt_.tombOf(hero_);
    if (!stone || (!isGuide_ && GlobalData::getDiamondCount() < needDiamondCount)) return;
    stone->reviveTime = 0;
    if (isGuide_) {
        showAwardTips();
    } else {
        GlobalData::addDiamondCount(-needDiamondCount);
        BattleDataManager::addHeroDiamonReliveCount();
    }
    NotifyCenter::notify(EventNames::UI_UPDATE_DIAMOND_COUNT);
    close();
}

// On the battle's interface, since this page closes now.
void HeroRelivePanel::showAwardTips() {
    constexpr int award = 50, aboveAll = 30;
    constexpr double textWidth = 500;
    GlobalData::addDiamondCount(award);
    Node& tip = battleui_.add(std::make_shared<Sprite>("ui/fight/objectDetail/objectDetailBg.png"), aboveAll);
    tip.setPosition(stage().centre());
    tip.setScale(GLOBAL_FIGHT_UI_SCALE);
    tip.add(textRow({word("完成指引，获得奖励"), word(std::to_string(award), yellow), diamond()}, textWidth))
        .setPosition(tip.size().middle() + Vec2{0, -6});
    tip.run(sequence(moveBy(2, {0, 50}), removeSelf()));
}

void HeroRelivePanel::close() {
    rt_.resumePlay();
    remove();
}
