// What the world map's buttons tell: what there is to collect, to improve or to look at, which flag comes
// first, and what is still locked.

#include "engine/nodes/Actions.h"
#include "engine/nodes/Label.h"
#include "engine/nodes/Sprite.h"
#include "engine/widgets/Button.h"
#include "engine/widgets/Image.h"
#include "screens/hall/worldHall.h"
#include "services/Achievements.h"
#include "services/Flourish.h"
#include "services/GlobalData.h"
#include "services/HeroStars.h"
#include "services/Settings.h"
#include "tables/StableGameProperties.h"
#include "tables/WordLanguage.h"

using std::string;

namespace {
int claimableAchievements() {
    return static_cast<int>(std::ranges::count_if(achievements().all(), [](const auto& achievement) {
        return GlobalData::getAchieve(achievement.first) == 1;
    }));
}

bool canRaiseAHero() { return std::ranges::any_of(GlobalData::getCurActiveHero(), HeroStars::canRaise); }

// In the button's upper right corner.
Node& addBadge(Button& button, const string& name, const string& picture, ActionPtr moves) {
    Node& badge = button.add(std::make_shared<Sprite>("ui/hall/wordMap/" + picture + ".png"));
    badge.name = name;
    badge.setPosition({button.size().width - 20, button.size().height - 20});
    badge.run(forever(sequence(std::move(moves), delay(0.25))));
    return badge;
}

// A word in a box, with an arrow down to what it tells of.
void addHint(Button& button, Vec2 at, const string& name, const string& word, double boxScale, Vec2 box) {
    Node& hint = button.add(std::make_shared<Node>());
    hint.name = name;
    hint.setPosition(at);
    hint.run(breathe(0.38, 1.01, 0.99));
    Node& arrow = hint.add(std::make_shared<Sprite>("ui/common/arrow.png"));
    arrow.setPosition({35, 77});
    arrow.setScale(0.8);
    arrow.run(forever(jumpBy(0.76, {}, 6, 1)));
    const auto frame = std::make_shared<Image>("ui/common/tipsBox.png", Rect{20, 12, 110, 16});
    frame->name = "words";
    hint.add(frame).setPosition(box);
    frame->setScale(boxScale);
    frame->onClick([&button](Node&) { button.click(); });  // one taps the words, too
    const TextStyle red{.size = 24, .colour = {156, 25, 9}, .font = GLOBAL_FONTNAME};
    frame->add(std::make_shared<Label>(WordLanguage(word), red)).setPosition({75, 20});
}
}  // namespace

// The first of the first three levels that mode 1 has not won.
void worldHall::pointAtFirstFlag() {
    int lv = 1;
    while (lv <= 3 && GlobalData::isWon(lv)) ++lv;
    if (lv > 3) return;
    const bool isThird = lv == 3;  // the stars of the second flag are close by
    addHint(flagOf(lv), {isThird ? -12.0 : 0.0, 0}, "flagArraw", "ClickToStart", 0.8,
            {isThird ? -11.0 : 35.0, 106});
}

void worldHall::setUpBadges() {
    auto &awards = result_.get<Button>("Button_ach"), &heroes = result_.get<Button>("Button_hero"),
         &monsters = result_.get<Button>("Button_icon");
    Node& count = addBadge(awards, "tips_ach", "achTips", sequence(scaleTo(0.1, 1.2), scaleTo(0.6, 1)));
    const TextStyle figures{.size = 24, .outline = 2, .font = GLOBAL_FONTNAME};
    Node& text = count.add(std::make_shared<Label>("", figures));
    text.name = "text";
    text.setPosition(count.size().middle());
    addBadge(
        heroes, "tips_hero", "heroTips",
        sequence(together(fadeTo(0.5, 150), scaleTo(0.5, 0.8)), together(fadeTo(0.5, 255), scaleTo(0.5, 1))));
    addBadge(monsters, "tips_icon", "handTips", jumpBy(0.8, {}, 15, 2));

    // Heroes wait until there is a star to give.
    if (GlobalData::isWon(1)) return;
    heroes.setTouchable(false);
    Sprite& lock = heroes.add(std::make_shared<Sprite>("ui/common/suo.png"));
    lock.name = "lock";
    lock.setGrey(true);
    lock.setScale(1.2);
    lock.setPosition(heroes.size().middle());
}

void worldHall::setTips() {
    setDiamond();
    const GlobalData::SavedTogether notOneByOne;  // asking for the first time leaves a mark
    const int claimable = claimableAchievements();
    Node& badge = result_.get<Node>("tips_ach");
    badge.setVisible(claimable > 0);
    dynamic_cast<Label&>(*badge.find("text")).setText(claimable > 9 ? "9+" : std::to_string(claimable));
    result_.get<Node>("tips_hero").setVisible(GlobalData::isWon(2) && canRaiseAHero());
    const string newest = GlobalData::getUnlockOneMonster();
    result_.get<Node>("tips_icon").setVisible(!newest.empty() && newest != "0");
}

void worldHall::getNewHero() {
    auto& button = result_.get<Button>("Button_hero");
    Node* hint = button.find("heroTips");
    if (GlobalData::getNewGetHero() == (hint != nullptr)) return;
    if (hint)
        hint->remove();
    else
        addHint(button, {45, button.size().height / 2}, "heroTips", "newHero", 1, {35, 100});
}

// How many pieces of the map have been found; later the button tells of the further modes.
void worldHall::dealPinTu() {
    auto& button = result_.get<Button>("Button_jigsaw");
    const auto& words = StableGameProperties().PINGTU_GUIDE_WORD;
    if (curOpenPass_ > 6) return button.setFaces({"ui/jigsaw/icon2.png", "ui/jigsaw/icon2_off.png", ""});
    if (curOpenPass_ < 2) return;
    Button& bubble = button.add(std::make_shared<Button>(Button::Faces{.normal = "ui/jigsaw/dialog.png"}));
    bubble.name = "dialog";
    bubble.onClick([&button](Node&) { button.click(); });
    bubble.setPosition({225, 100});
    bubble.run(breathe(0.3, 1.05, 0.95));
    const TextStyle style{.size = 22, .colour = {71, 40, 0}, .font = GLOBAL_FONTNAME};
    bubble.add(std::make_shared<Label>(words[static_cast<std::size_t>(curOpenPass_ - 2)], style))
        .setPosition({84, 37.5});
}
