#include "battleui/guides/GameTips.h"

#include <array>
#include <set>
#include <utility>

#include "battle/runtime/FirstPlays.h"
#include "battle/runtime/MapRuntime.h"
#include "battleui/BattleUI.h"
#include "battleui/guides/TipsBtnPanel.h"
#include "engine/data/Fresh.h"
#include "engine/nodes/Actions.h"
#include "engine/nodes/Sprite.h"
#include "engine/nodes/Stage.h"
#include "engine/nodes/Touch.h"
#include "engine/widgets/Bar.h"
#include "engine/widgets/Button.h"
#include "services/AudioMgr.h"
#include "services/Flourish.h"
#include "services/GlobalData.h"
#include "services/Settings.h"
#include "services/utils.h"

namespace {
const std::string folder = "ui/fight/gameGuide/";

std::set<std::string> readPictures;
const Fresh fresh([] { readPictures.clear(); });

std::string inLanguage(const std::string& picture) { return utils::getName(folder + picture, "png"); }
bool isModeThree() { return GlobalData::getGameMode() == GAME_MODE_THREE; }
}  // namespace

std::vector<GameTips::Picture> GameTips::guideOf(int level, bool isModeThree) {
    if (isModeThree) return {{"threeMode/g" + std::to_string(level)}};
    if (level == 1) return {{"1_01", Lesson::Build}, {"1_02"}};
    if (level == 2) return {{"2_01", Lesson::Upgrade}, {"2_02"}};
    if (level >= 4 && (level <= 6 || level == 12)) return {{std::to_string(level) + "_01"}};
    return {};
}

bool GameTips::hasGuide(int level) { return !guideOf(level, false).empty(); }

std::vector<std::string> GameTips::firstPictures() {
    const int level = GlobalData::getGameLv();
    const auto pictures = guideOf(level, isModeThree());
    if (pictures.empty() || !(isModeThree() || FirstPlays::isFirstPlayOf(level))) return {};
    return {folder + "tipsBg.png", inLanguage(pictures.front().name)};
}

GameTips::GameTips(BattleUI& battleUI, Guide guide)
    : GameTips(battleUI, "explanTitle", guideOf(GlobalData::getGameLv(), isModeThree()), std::move(guide)) {
    fliesAway_ = isModeThree();
    layout_.get<Node>("medal").setVisible(fliesAway_);
}

namespace {
bool isAnimated(int tip) {
    return !isModeThree() && (tip == TipsType_JiTanPlunder || tip == TipsType_JiTanSummon);
}
}  // namespace

GameTips::GameTips(BattleUI& battleUI, TipsType tip)
    : GameTips(battleUI, isAnimated(tip) ? "explanTitle" : "tipsTitle",
               [tip]() -> std::vector<Picture> {
                   if (tip == TipsType_HeroMove) return {{"heroMoveTip"}};
                   if (!isAnimated(tip)) return {{"plunderTip"}};
                   if (tip == TipsType_JiTanPlunder) return {{"3_02", Lesson::Plunder}};
                   return {{"3_01", Lesson::Summon}, {"callShow"}};
               }(),
               {.pauses = true}) {}

GameTips::GameTips(BattleUI& battleUI, const std::string& title, std::vector<Picture> pictures, Guide guide)
    : battleUI_(battleUI),
      pictures_(std::move(pictures)),
      guide_(std::move(guide)),
      layout_(Layout::create("GameTips")) {
    name = "GameTips";
    AudioMgr::playSound(AudioMgr::allUIEffect::Function);
    resumes_ = guide_.pauses && !battleUI_.rt->isPaused();
    if (resumes_) battleUI_.rt->pausePlay();
    layout_.get<Sprite>("title").setPicture(inLanguage(title));
    Node& page = add(layout_.root());
    page.setPosition(stage().centre());
    page.setScale(0.3 * GLOBAL_HALL_UI_SCALE2);
    page.run(scaleTo(0.35, GLOBAL_HALL_UI_SCALE2, ease::backOut));
    Node& ribbon = layout_.get<Node>("titleFrame");
    ribbon.setScale(0);
    ribbon.run(sequence(delay(0.2), scaleTo(0.25, 1, ease::backOut)));
    showNext();
}

void GameTips::showNext() {
    const auto& [picture, lesson] = pictures_.at(shown_++);
    if (const auto old = animation_.lock()) old->remove();
    Sprite& content = layout_.get<Sprite>("content");
    content.setPicture(inLanguage(picture));
    lockButton();
    if (lesson) {
        constexpr double below = 10;
        Node& scene = *content.parent();
        const auto animation = std::make_shared<GuideAnimite>(*lesson, [this] { unlock(); });
        scene.add(animation).setPosition(content.position() - Vec2{0, below});
        animation_ = animation;
    }
    constexpr double timeToLook = 2;
    if (readPictures.contains(picture)) return unlock();
    fillButton(lesson ? GuideAnimite::length(*lesson) : timeToLook);
    if (!lesson) run(sequence(delay(timeToLook), call([this] { unlock(); })));
}

// The button is grey until one has had time to look, and fills with colour meanwhile. A tap that comes too
// early counts then.
void GameTips::lockButton() {
    const bool isLast = shown_ == pictures_.size();
    const std::string look = isLast ? "btnOk" : "btnGoOn";
    for (const char* button : {"continueBtn", "continueGray", "okBtn", "okGray"})
        layout_.get<Node>(button).setVisible(false);
    button_ = &layout_.get<Button>(isLast ? "okBtn" : "continueBtn");
    button_->setFaces({.normal = inLanguage(look), .pressed = inLanguage(look + "2")});
    button_->onClick([this](Node&) { onButton(); });
    locked_ = &layout_.get<Sprite>(isLast ? "okGray" : "continueGray");
    locked_->setPicture(inLanguage(look));
    locked_->setGrey(true);
    locked_->setVisible(true);
    isHeard_ = false;
    const auto heard = [this](const Touch& touch) {
        if (touch.isDrag()) return;
        isHeard_ = true;
        bump(*locked_);
    };
    locked_->onTouch(
        {.began = [this](const Touch& touch) { return locked_->covers(touch.at); }, .ended = heard});
}

void GameTips::fillButton(double seconds) {
    locked_->removeChildren();
    Bar& colour = locked_->add(std::make_shared<Bar>(locked_->pictureName()));
    colour.setPosition(locked_->size().middle());
    colour.run(change(seconds, [&colour](Node&, double share) { colour.setPercent(100 * share); }));
}

void GameTips::unlock() {
    if (button_->isVisible()) return;
    locked_->setVisible(false);
    button_->setVisible(true);
    button_->run(forever(sequence(scaleTo(0.5, 1.04), scaleTo(0.5, 1))));
    constexpr double untilSeen = 0.1;
    after(untilSeen, [this] {
        if (isHeard_) onButton();
    });
}

void GameTips::onButton() {
    isHeard_ = false;
    AudioMgr::playSound(AudioMgr::allUIEffect::Menu);
    readPictures.insert(pictures_.at(shown_ - 1).name);
    if (shown_ < pictures_.size()) return showNext();
    if (resumes_) battleUI_.rt->resumePlay();
    if (fliesAway_)
        flyToTipsRow();
    else
        leave();
    if (guide_.closed) guide_.closed();
}

// Where the rules can be read again.
void GameTips::flyToTipsRow() {
    constexpr double flight = 0.28;
    button_->setTouchable(false);
    Node& page = *layout_.root();
    page.run(moveTo(flight, battleUI_.tipsBtnPanel->firstPlace()));
    page.run(scaleTo(flight, 0.2 * GLOBAL_HALL_UI_SCALE2));
    run(sequence(delay(flight), removeSelf()));
}
