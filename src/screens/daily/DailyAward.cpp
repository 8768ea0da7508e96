#include "screens/daily/DailyAward.h"

#include "engine/nodes/Actions.h"
#include "engine/nodes/Label.h"
#include "engine/nodes/Sprite.h"
#include "engine/rigs/Rig.h"
#include "engine/widgets/Button.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/ScrollView.h"
#include "services/DailyGift.h"
#include "services/EventNames.h"
#include "services/GuideMask.h"
#include "services/NotifyCenter.h"
#include "services/Settings.h"
#include "services/animation/EffectAniCache.h"
#include "services/umengSdk.h"
#include "services/utils.h"
#include "services/viewMgr.h"
#include "tables/HeroProperties.h"
#include "tables/RewardProperties.h"
#include "tables/SkillProperties.h"
#include "tables/StableGameProperties.h"

using std::string;

namespace {
constexpr int days = 7;
constexpr const char* selri = "110301";
const string pictures = "ui/sign/";

const DailyPackageRow& giftOf(int day) { return DailyPackageProperties.all().at(std::to_string(day)); }

// In the cell's upper right corner, askew.
void putStamp(Image& cell, Node& stamp) {
    stamp.setRotation(30);
    stamp.setPosition({cell.size().width - 49.5, cell.size().height - 44});
}

// It swings about the line that it hangs on.
void sway(Node& cell, double angle, double seconds) {
    cell.setAnchor({0.5, 1});
    cell.setPosition(cell.position() + Vec2{0, cell.size().height / 2});
    cell.setRotation(-angle / 2);
    cell.run(
        forever(sequence(rotateBy(seconds, angle, ease::inOut), rotateBy(seconds, -angle, ease::inOut))));
}
}  // namespace

DailyAward::DailyAward(bool isGuide) : nextDay_(DailyGift::next()), canSign_(DailyGift::isReady()) {
    layout_ = Layout::create("signStudio", [this](auto&, Node& control, auto&) -> Widget::Click {
        if (control.name == "getAward") return [this](Node&) { claim(); };
        return [](Node&) { viewMgr::hide(viewMgr::def.DailyAward); };
    });
    add(layout_.root());
    layout_.get<Sprite>("title").setPicture(utils::getName(pictures + "title", "png"));
    layout_.get<Button>("getAward").setEnabled(canSign_);
    for (int day = 1; day <= days; ++day) hangDay(day);
    layout_.get<ScrollView>("ScrollView")
        .reveal(layout_.get<Node>("image_" + std::to_string(std::min(nextDay_, days))));
    utils::playAction(*this, layout_["bg"]);
    // Once the page has its size.
    if (isGuide && canSign_ && NEED_NEW_GUIDE) after(0.12, [this] { newGuide(); });
}

void DailyAward::hangDay(int day) {
    const string number = std::to_string(day);
    auto& cell = layout_.get<Image>("image_" + number);
    auto& name = layout_.get<Label>("day_" + number);
    auto& reward = layout_.get<Label>("name_" + number);
    const DailyPackageRow& gift = giftOf(day);
    const bool isToday = day == nextDay_;
    TextStyle style = name.style();
    if (isToday)
        style.outline = 2;
    else
        style.colour = {36, 6, 6};
    name.setStyle(style);
    name.setText("第" + number + "日");
    reward.setStyle({.size = 16, .outline = 2});
    reward.setText(gift.name);
    cell.add(std::make_shared<Sprite>(pictures + gift.path)).setPosition(cell.size().middle());
    if (day < nextDay_) stamp(day);
    if (isToday && canSign_) cell.setPicture(pictures + "Choose.png");
    sway(cell, isToday && canSign_ ? 5 : 1.6, 1.5 + 0.13 * (day % 3));
}

// Its day makes room for it.
void DailyAward::stamp(int day) {
    const string number = std::to_string(day);
    auto& cell = layout_.get<Image>("image_" + number);
    putStamp(cell, cell.add(std::make_shared<Sprite>(pictures + "get.png")));
    auto& name = layout_.get<Label>("day_" + number);
    name.setPosition({36, name.position().y});
    name.setScale(0.9);
}

void DailyAward::claim() {
    if (!canSign_) return utils::createAniFont("已签到", *this, {.pos = Vec2{}});
    canSign_ = false;
    DailyGift::take();
    NotifyCenter::notify(EventNames::REFRUSH_WORLDHALL);

    auto& button = layout_.get<Button>("getAward");
    auto& gardener = layout_.get<Rig>("Selri");
    gardener.play("Dance", false, {}, [&gardener] { gardener.play("Idle", true); });
    if (nextDay_ > days) {
        button.setBright(false);
        return utils::createAniFont(giftOf(nextDay_).name, *this, {.pos = Vec2{}});
    }
    auto& cell = layout_.get<Image>("image_" + std::to_string(nextDay_));
    button.setTouchable(false);
    cell.setPicture(pictures + "unChoose.png");
    const auto signedNow = [this, &button, &cell] {
        cell.setPicture(pictures + "uiChoose.png");
        stamp(nextDay_);
        button.setBright(false);
        button.setTouchable(true);
    };
    putStamp(cell, cell.add(EffectAniCache::getEffectAniCache("eff_yilingqu", false, signedNow).sprite));

    const auto mask = guide_.lock();
    if (!mask) return;
    mask->remove();
    newGuide_1();
}

// --- The first gift

void DailyAward::newGuide() {
    umengSdk::setLevelStart(umengSdk::newGuide::guide05, umengSdk::begun);
    layout_.get<ScrollView>("ScrollView").setScrollable(false);
    const auto mask = GuideMask::over(*this);
    guide_ = mask;
    mask->addHole(layout_.get<Node>("image_" + std::to_string(nextDay_)), 4, false);
    mask->addHole(layout_.get<Node>("getAward"), 4);
}

// Selri steps forward when the stamp has been set.
void DailyAward::newGuide_1() {
    const Layout page = Layout::create("DailyGuideStudio");
    const auto& words = StableGameProperties().DAILY_GUIDE_WORD;
    page.get<Label>("word_1").setText(words[0]);
    page.get<Label>("word_2").setText(words[1]);
    page["mask"]->setScale(1000);
    const auto& skills = HeroProperties.all().at(selri).activeOrder;
    for (std::size_t i = 0; i < 3; ++i) {
        auto& icon = page.get<Image>("icon_" + std::to_string(i + 1));
        if (const SkillRow* skill = findHeroSkill(skills[i]))
            icon.setPicture("ui/Icons/heroSkillIcon/" + skill->icon + ".png");
        icon.onClick([id = skills[i]](Node&) { viewMgr::show(viewMgr::def.TIPS_UI, id, ""); });
    }
    auto& goOn = page.get<Button>("goOn");
    goOn.setTitle(words[2], {.size = 30, .outline = 2, .font = GLOBAL_FONTNAME});
    goOn.onClick([](Node&) {
        umengSdk::setLevelStart(umengSdk::newGuide::guide05, umengSdk::succeeded);
        viewMgr::show(viewMgr::def.CHOOSE_UI, 5);
        viewMgr::hide(viewMgr::def.DailyAward);
    });
    constexpr double untilStamped = 0.9, change = 0.3;
    add(page.root(), viewMgr::DEFAULT).setOpacity(0);
    page.root()->run(sequence(delay(untilStamped), fadeIn(change)));
    layout_.root()->run(sequence(delay(untilStamped), fadeOut(change), hide()));
}
