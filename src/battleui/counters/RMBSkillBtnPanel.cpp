#include "battleui/counters/RMBSkillBtnPanel.h"

#include <algorithm>

#include "battle/map/MapConstants.h"
#include "battle/runtime/BattleDataManager.h"
#include "battle/runtime/FirstPlays.h"
#include "battle/runtime/MapRuntime.h"
#include "battle/skills/ItemSkills.h"
#include "battleui/BattleUI.h"
#include "battleui/pages/AwardTips.h"
#include "engine/nodes/Actions.h"
#include "engine/nodes/BitmapText.h"
#include "engine/nodes/Label.h"
#include "engine/nodes/Layout.h"
#include "engine/nodes/Sprite.h"
#include "engine/nodes/Stage.h"
#include "engine/nodes/Touch.h"
#include "engine/widgets/Button.h"
#include "services/AudioMgr.h"
#include "services/EventNames.h"
#include "services/Flourish.h"
#include "services/GlobalData.h"
#include "services/GuideMask.h"
#include "services/Items.h"
#include "services/NotifyCenter.h"
#include "services/viewMgr.h"
#include "tables/SkillProperties.h"
#include "tables/WordLanguage.h"

namespace {
constexpr double inView = -68, outOfView = 48, slide = 0.2;
constexpr Colour yellow{255, 224, 60}, grey{155, 155, 155};

// What the item does, in a picture and a sentence.
void explain(const SkillRow& skill, Node& lesson) {
    const Layout board = Layout::create("RMBSkillTips");
    std::string sentence = skill.skillText;
    std::erase(sentence, '$');
    constexpr double ribbon = 250, page = 660;
    const auto write = [&board](const char* place, const std::string& text, double width) {
        auto& label = board.get<Label>(place);
        label.setText(text);
        fitWidth(label, width);
    };
    write("name", skill.name, ribbon);
    write("words", sentence + WordLanguage("LessonIsFree"), page);
    board.get<Sprite>("content").setPicture("ui/fight/gameGuide/rmbSkillTips/" + skill.mainID + ".png");
    constexpr double clearOfColumn = 50;
    lesson.add(board.root()).setPosition(stage().centre() - Vec2{clearOfColumn * battleScale(), 0});
    popIn(*board.root(), battleScale());
}
}  // namespace

RMBSkillBtnPanel::RMBSkillBtnPanel(BattleUI& battleUI) : battleUI_(battleUI) {
    name = "RMBSkillBtnPanel";
    setScale(battleScale());
}

void RMBSkillBtnPanel::show() {
    if (const auto guide = guide_.lock()) guide->remove();
    taught_ = 0;
    foldsItself_ = false;
    needShowGuideTime = 0;
    removeChildren();
    const Layout layout = Layout::create("RMBSkillBtnPanel");
    column_ = &add(layout.root());
    isAway_ = false;
    frame_ = &layout.get<Node>("skillFrameBg");
    arrowLight = &layout.get<Node>("arrowLight");
    showBtn = &layout.get<Button>("showBtn");
    showBtn->name = "itemTab";
    showBtn->isRound = true;  // building places lie close by
    showBtn->onClick([this](Node&) {
        // A lesson needs the items in sight. And who folds them while they fold has his will.
        if (taught_ == 0 && !foldsItself_) onShowBtnClicked();
    });
    for (int number = 1; number <= static_cast<int>(items_.size()); ++number) {
        const std::string n = std::to_string(number);
        item(number) = {.skill = RMBSkillProperties.find(Items::idOf(number)),
                        .button = &layout.get<Button>("skillBtn" + n),
                        .mask = &layout.get<Sprite>("mask" + n),
                        .tipLabel = &layout.get<BitmapText>("tipLabel" + n),
                        .badge = &layout.get<Sprite>("diamondImg" + n),
                        .count = &layout.get<BitmapText>("itemCount" + n)};
        constexpr double outline = 6;
        for (BitmapText* figures : {item(number).tipLabel, item(number).count}) figures->setSpacing(-outline);
        item(number).button->name = "item" + n;
        item(number).button->onClick([this, number](Node&) { onButtonClicked(number); });
    }
    outView = true;
    frame_->setPosition({outOfView, 0});
    showBtn->setRotation(0);
    arrowLight->setVisible(true);
    updateItemCount();
}

void RMBSkillBtnPanel::onShowBtnClicked() {
    outView = !outView;
    frame_->stopActions();
    frame_->run(moveTo(slide, {outView ? outOfView : inView, 0}));
    showBtn->setRotation(outView ? 0 : 180);
    arrowLight->setVisible(outView);
}

void RMBSkillBtnPanel::fold() {
    if (!outView) onShowBtnClicked();
}

void RMBSkillBtnPanel::asItWillLie(const std::function<void()>& look) {
    const Vec2 now = frame_->position(), way = column_->position();
    frame_->setPosition({outView ? outOfView : inView, 0});
    column_->setPosition({});
    look();
    frame_->setPosition(now);
    column_->setPosition(way);
}

void RMBSkillBtnPanel::makeWay(bool isNeeded) {
    constexpr double beyondEdge = 220;
    if (!column_ || std::exchange(isAway_, isNeeded) == isNeeded) return;
    column_->stopActions();
    column_->run(moveTo(slide, {isNeeded ? beyondEdge : 0, 0}));
}

Rect RMBSkillBtnPanel::place() {
    if (!frame_) return {};
    Rect place;
    asItWillLie([&] { place = frame_->placeOnStage(); });
    const double tab = 70 * battleScale();
    return {place.x - tab, place.y, place.width + tab, place.height};
}

void RMBSkillBtnPanel::setTouchable(bool touchable) {
    if (!showBtn) return;
    showBtn->setTouchable(touchable);
    for (const ItemButton& item : items_) item.button->setTouchable(touchable);
}

// --- What is left, and for how long it rests

void RMBSkillBtnPanel::updateItemCount() {
    if (!frame_) return;
    for (int number = 1; number <= static_cast<int>(items_.size()); ++number) {
        const int count = GlobalData::getSkillItemsCount(number);
        const ItemButton& shown = item(number);
        constexpr double badge = 34, size = 0.58;
        shown.count->setText(std::to_string(count));
        fitWidth(*shown.count, badge, size);
        shown.count->setColour(shown.cd > 0 ? grey : count > 0 ? yellow : white);
    }
}

void RMBSkillBtnPanel::tick(double seconds) {
    if (!frame_) return;
    for (ItemButton& item : items_) {
        if (item.cd <= 0) continue;
        item.cd = std::max(0.0, item.cd - seconds * MILLISECOND);
        showRest(item);
    }
    tickSecondLesson(seconds);
}

void RMBSkillBtnPanel::showRest(ItemButton& item) {
    const bool rests = item.cd > 0;
    if (rests != item.mask->isVisible()) {
        item.mask->setVisible(rests);
        item.tipLabel->setVisible(rests);
        item.badge->setGrey(rests);
        updateItemCount();
    }
    item.tipLabel->setText(std::to_string(static_cast<int>(item.cd / MILLISECOND)));
}

// --- Taps

void RMBSkillBtnPanel::onButtonClicked(int number) {
    if (taught_ == number) {
        endLesson();
        return use(number, true);
    }
    if (GlobalData::getSkillItemsCount(number) <= 0) return openShop(number);
    if (item(number).cd > 0) return refuse(item(number), "ItemSkillInCD");
    const char* missing = ItemSkills::whoIsMissing(*rt, *item(number).skill);
    if (*missing) return refuse(item(number), missing);
    use(number, false);
}

void RMBSkillBtnPanel::use(int number, bool isFree) {
    item(number).cd = item(number).skill->skillCD;
    showRest(item(number));
    rt->useItem(number, isFree);
}

void RMBSkillBtnPanel::openShop(int number) {
    rt->pausePlay();
    const auto goOn = [this] { rt->resumePlay(); };
    if (!viewMgr::show(viewMgr::def.ITEMSTORE_UI, goOn, number)) goOn();
}

// Beside the column, where the word has room.
void RMBSkillBtnPanel::refuse(const ItemButton& item, const char* word) {
    constexpr double aside = 64;
    ::refuse(*frame_, WordLanguage(word), item.button->position() + Vec2{-aside, 50}, yellow);
}

// --- Lessons

void RMBSkillBtnPanel::tickSecondLesson(double seconds) {
    constexpr int second = 2;
    constexpr double after = 20;
    if (rt->isPaused() || !FirstPlays::awaitsSecondItem()) return;
    needShowGuideTime += seconds;
    if (needShowGuideTime >= after) guideRmbSkill(second);
}

void RMBSkillBtnPanel::guideRmbSkill(int number) {
    if (taught_ != 0 || item(number).cd > 0 || battleUI_.isBusy()) return;
    rt->pausePlay();
    battleUI_.checkandHidePanels();
    taught_ = number;
    GuideMask& mask = battleUI_.addMask([this] { endLesson(); });
    battleUI_.passLateTap(mask);
    mask.onKey([](Key) { return true; });
    guide_ = mask.weak_from_this();
    wasFolded_ = outView;
    if (outView) onShowBtnClicked();
    asItWillLie([&] { mask.addHole(*item(number).button, 0); });
    explain(*item(number).skill, mask);
}

// Also for whoever does not want to be taught: nobody loses the gift.
void RMBSkillBtnPanel::endLesson() {
    const int number = std::exchange(taught_, 0);
    if (const auto guide = guide_.lock()) guide->remove();
    showAwardTips(number, Items::finishLesson(number));
    rt->resumePlay();
    if (wasFolded_) foldLater();
}

// The gift has to be seen, and nobody's finger may be on its way to the column.
void RMBSkillBtnPanel::foldLater() {
    constexpr double untilGiftIsSeen = 2, untilFoldIsSeen = 0.4;
    frame_->after(untilGiftIsSeen, [this] {
        if (battleUI_.isBusy()) return foldLater();
        foldsItself_ = !outView;
        fold();
        frame_->after(untilFoldIsSeen, [this] { foldsItself_ = false; });
    });
}

void RMBSkillBtnPanel::showAwardTips(int number, int gift) {
    NotifyCenter::notify(EventNames::UI_UPDATE_DIAMOND_COUNT);
    ::showAwardTips(battleUI_, WordLanguage("LessonAward"), gift,
                    "ui/Icons/rmbSkillIcon/" + Items::idOf(number) + "-small.png");
}
