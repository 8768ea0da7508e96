// How a hero is raised: five stars over the stage, the skills that grow with them, and the button that asks
// for the price of the next star, or of the hero.

#include <algorithm>

#include "battleui/TextRow.h"
#include "engine/nodes/Actions.h"
#include "engine/nodes/Label.h"
#include "engine/nodes/Sprite.h"
#include "engine/widgets/Button.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Panel.h"
#include "screens/heroes/HeroHomePanelTest.h"
#include "services/AudioMgr.h"
#include "services/EventNames.h"
#include "services/Flourish.h"
#include "services/GlobalData.h"
#include "services/GuideMask.h"
#include "services/HeroStars.h"
#include "services/NotifyCenter.h"
#include "services/Recruits.h"
#include "services/Settings.h"
#include "services/animation/EffectAniCache.h"
#include "services/umengSdk.h"
#include "services/utils.h"
#include "services/viewMgr.h"
#include "tables/SkillProperties.h"
#include "tables/WordLanguage.h"

using std::string;

namespace {
constexpr int slots = 3;

string numbered(const string& control, int number) { return control + std::to_string(number); }

string iconOf(const string& skill) {
    const SkillRow* row = findHeroSkill(skill);
    return row ? "ui/Icons/heroSkillIcon/" + row->icon + ".png" : "";
}

// What the button says; an owned hero's cost stands beside it.
std::shared_ptr<Node> offerFor(const string& hero, double width) {
    // An owned hero is offered the next star, or told that all are there. One who is missing is
    // offered for a price, and where there is none the button says "Unlock" and leads to the page
    // that tells how.
    if (GlobalData::getHeroActive(hero))
        return GlobalData::getHeroStar(hero) < HeroStars::most ? outlinedWord(WordLanguage("updata"), 34)
                                                               : outlinedWord(WordLanguage("full"), 30);
    const int price = Recruits::priceOf(hero);
    if (price <= 0) return outlinedWord(WordLanguage("Unlock"), 30);
    return textRow(
        {std::make_shared<Sprite>("ui/getTips/zuan.png"),
         outlinedWord(std::to_string(price), 28, {255, 251, 1}), outlinedWord(WordLanguage("Buy"), 28)},
        width);
}
}  // namespace

// Needs a chosen hero, as do the methods that build on it.
int HeroHomePanelTest::star() const { return GlobalData::getHeroStar(hero_->mainID); }

// Called once. The handlers read hero_ when they are tapped, so they serve whoever is chosen then
// and need not be set again for each hero.
void HeroHomePanelTest::setUpStars() {
    layout_.get<Button>("upLv_btn").onClick([this](Node&) { clickUpLvBtn(); });
    auto& sure = layout_.get<Button>("sureBtn");
    sure.onClick([this](Node&) { sureBack(); });
    if (GlobalData::getLanguage() == Language::EN) sure.setFaces({"ui/hall/heroHome/upLvSure_EN.png"});
    layout_.get<Button>("resetHeroBtn").onClick([this](Node&) {
        AudioMgr::playSound(AudioMgr::allUIEffect::Choice);
        viewMgr::show(viewMgr::def.HERORESET_UI, hero_->mainID);
    });
    // A tap beside the button takes the question back.
    layout_.get<Panel>("middel_Panel").onClick([this](Node&) { initSkillState(); });
    for (int slot = 1; slot <= slots; ++slot) {
        layout_.get<Image>(numbered("heroSkillBg_", slot)).onClick([this, slot](Node&) { showSkill(slot); });
        // Up 10 and down 10 cancel out, so the arrow never drifts; it moves on while hidden.
        layout_.get<Node>(numbered("upLvArrow_", slot))
            .run(forever(sequence(moveBy(0.7, {0, 10}, ease::inOut), moveBy(0.7, {0, -10}, ease::inOut))));
    }
    layout_.get<Node>("LvUpBtn_light").run(forever(sequence(fadeTo(0.9, 130), fadeTo(0.9, 255))));
}

// --- What the stars have brought

void HeroHomePanelTest::updateSkillLVImg() {
    // Redraws all that depends on the star count, after a new choice as well as after
    // REFRUSH_WORLDHALL. It also takes back an open question, which may belong to another hero or
    // an older star.
    const int stars = star();
    // A hero with one star is where a reset would lead, so there is nothing to offer.
    layout_.get<Node>("resetHeroBtn").setVisible(stars > 1);
    for (int i = 1; i <= HeroStars::most; ++i)
        layout_.get<Node>(numbered("upLvStone_", i)).setVisible(i <= stars);
    // The second skill comes with the second star and the third with the third.
    for (int slot = 1; slot <= slots; ++slot) {
        // A skill that comes later has fewer levels: with five stars in all, the slots have 5, 4
        // and 3. The control names contain that number, so slot 2 uses lv_small_4_1 to
        // lv_small_4_4. At three stars the slots light 3, 2 and 1 of them.
        const int levels = HeroStars::most + 1 - slot;
        layout_.get<Image>(numbered("heroSkillBg_", slot)).setPicture(iconOf(skillOf(slot)));
        const string pip = "lv_small_" + std::to_string(levels) + "_";
        for (int i = 1; i <= levels; ++i)
            layout_.get<Node>(numbered(pip, i)).setVisible(i <= stars + 1 - slot);
    }
    layout_.get<Label>("has_Star_txt").setText(std::to_string(GlobalData::getTotalStar()));
    initSkillState();
    wheel_.refresh(hero_->mainID);
}

string HeroHomePanelTest::skillOf(int slot) const {
    // The last character of the id is replaced by the level: at four stars, slot 2 turns "skill1"
    // into "skill3". This holds while levels have one digit. A skill not yet reached is shown at
    // level 1, as slot 3 with one star would otherwise get -1. The list needs an entry for each
    // slot.
    const string& first = hero_->activeOrder[static_cast<std::size_t>(slot - 1)];
    return first.substr(0, first.size() - 1) + std::to_string(std::max(1, star() + 1 - slot));
}

void HeroHomePanelTest::showSkill(int slot) {
    // The hand has done its work once the skill it points at is opened.
    if (Node* hand = layout_.get<Node>(numbered("heroSkillBg_", slot)).find("finger_1")) hand->remove();
    viewMgr::show(viewMgr::def.TIPS_UI, skillOf(slot), "");
}

// --- The button

void HeroHomePanelTest::refrushButton() {
    auto& button = layout_.get<Button>("upLv_btn");
    // The words are a new node each time; without this the old ones would stay underneath. They
    // are found by the name given below.
    if (Node* old = button.find("text")) old->remove();
    const string& id = hero_->mainID;
    // A missing hero leaves the button bright and without a cost. An owned one below the most
    // stars shows the cost, and is dimmed if canRaise() refuses. At the most stars the cost goes,
    // and the button works only as far as canRaise() allows.
    const bool isOwned = GlobalData::getHeroActive(id), showsCost = isOwned && star() < HeroStars::most,
               isUsable = !isOwned || HeroStars::canRaise(id);
    const double opacity = isUsable ? 255 : 90;
    button.setVisible(true);
    button.setEnabled(isUsable || showsCost);  // a star that is too dear says so
    button.setBright(isUsable);
    layout_.get<Node>("LvUpBtn_light").setVisible(isUsable);

    Label& cost = layout_.get<Label>("star_label");
    cost.setText(std::to_string(HeroStars::nextCosts(id)));
    for (Node* node : {static_cast<Node*>(&cost), &layout_.get<Node>("heroStar_1")}) {
        node->setVisible(showsCost);
        node->setOpacity(opacity);
    }
    const std::shared_ptr<Node> text = offerFor(id, button.size().width - 30);
    text->name = "text";
    text->setOpacity(opacity);
    // Half its own width to the left, the text ends at the middle of the button: one 80 wide moves
    // by 40, which leaves the right half to the cost.
    const Vec2 aside{showsCost ? -text->size().width / 2 : 0, 0};  // the cost follows
    button.add(text).setPosition(button.size().middle() + aside);
}

// A missing hero leads to the page that tells how to win or buy them. For an owned one, a star
// that cannot be had is refused here, and only one that can be had brings up the question; nothing
// is spent yet.
void HeroHomePanelTest::clickUpLvBtn() {
    if (!GlobalData::getHeroActive(hero_->mainID)) {
        AudioMgr::playSound(AudioMgr::allUIEffect::Error);
        viewMgr::show(viewMgr::def.GETTIPS_UI, hero_->mainID);
    } else if (!HeroStars::canRaise(hero_->mainID)) {
        refuse(layout_.get<Node>("upLv_btn"), WordLanguage("NoStars"));
    } else {
        AudioMgr::playSound(AudioMgr::allUIEffect::Choice);
        askToRaise();
    }
}

// --- The next star: a tap asks, a second one pays.

void HeroHomePanelTest::askToRaise() {
    for (const char* control : {"upLv_btn", "LvUpBtn_light", "heroStar_1"})
        layout_.get<Node>(control).setVisible(false);
    layout_.get<Node>("sureBtn").setVisible(true);
    // Marks the skills that the next star would raise. Slot n begins with star n, so with one star
    // the arrows stand at slots 1 and 2, and from two stars on at all three.
    for (int slot = 1; slot <= slots; ++slot)
        layout_.get<Node>(numbered("upLvArrow_", slot)).setVisible(slot <= star() + 1);
}

// The way back from askToRaise(), and harmless when nothing was asked. Whether the button and its
// light show again is left to refrushButton().
void HeroHomePanelTest::initSkillState() {
    layout_.get<Node>("sureBtn").setVisible(false);
    for (int slot = 1; slot <= slots; ++slot)
        layout_.get<Node>(numbered("upLvArrow_", slot)).setVisible(false);
    refrushButton();
}

// The notice goes out even if the star was not raised, because it leads through onUpdateHero() to
// initSkillState(), which puts the sure button away. The celebration comes after it and reads the
// new star count.
void HeroHomePanelTest::sureBack() {
    const bool isRaised = HeroStars::raise(hero_->mainID);
    if (isRaised) endGuide();
    NotifyCenter::notify(EventNames::REFRUSH_WORLDHALL);
    if (isRaised) celebrate();
}

void HeroHomePanelTest::celebrate() {
    AudioMgr::playSound(hero_->sound_advance);
    // There is no actor yet while the first hero's pictures are loading.
    if (actor_) perform("Dance");
    constexpr int aboveIcon = 10;
    Node& light = layout_.root()->add(EffectAniCache::getEffectAniCache("ui_advanced").sprite, 3);
    light.setPosition(layout_.get<Node>(numbered("upLvStone_", star())).position());
    // Just the skills that have been reached gain a level: two icons glow at two stars, and three
    // from the third star on.
    for (int slot = 1; slot <= std::min(slots, star()); ++slot) {
        Node& icon = layout_.get<Node>(numbered("heroSkillBg_", slot));
        Node& glow = icon.add(EffectAniCache::getEffectAniCache("ui_hero_advanced").sprite, aboveIcon);
        glow.setPosition(icon.size().middle() + Vec2{-2, 8});
        pointAt(icon);
    }
}

// --- After the first battle

// Everything is dark but the way to the first star. It waits until the player can pay for it.
void HeroHomePanelTest::newGuide() {
    if (!NEED_NEW_GUIDE || !HeroStars::isFirstToBeShown()) return;
    const auto mask = GuideMask::over(*this);
    // Held weakly, so endGuide() can tell whether a mask is still there.
    guide_ = mask;
    mask->addHole(layout_.get<Node>("upLv_btn"));
    const double scale = GLOBAL_HALL_UI_SCALE2;
    // Takes centre and size in layout units. Only the centre passes through toStage(), so the
    // sizes have to be scaled by hand. The frame is given by its lower left corner: at scale 1,
    // one of 300 by 60 starts 150 to the left of its centre and 30 below.
    const auto explain = [&](const char* word, Vec2 centre, Size size, double textY) {
        const Vec2 at = layout_.root()->toStage().apply(centre);
        mask->addFrame({at.x - size.width * scale / 2, at.y - size.height * scale / 2, size.width * scale,
                        size.height * scale});
        const TextStyle gold{
            .size = 20 * scale, .colour = {226, 200, 15}, .outline = 3, .font = GLOBAL_FONTNAME};
        mask->add(std::make_shared<Label>(WordLanguage(word), gold)).setPosition(at + Vec2{0, textY * scale});
    };
    // Half the height is 30 here and 215 in the next, so -52 sets the words under this frame and
    // 240 sets them over the other.
    explain("store", {-125, 291}, {300, 60}, -52);
    explain("upTips", {140, 10}, {180, 430}, 240);
}

void HeroHomePanelTest::endGuide() {
    // Done before the mask is looked for, so that a first raise without a visible guide also ends
    // this stage.
    if (GlobalData::getNewThroughLv() == 1) GlobalData::setNewThroughLv(0);
    const auto mask = guide_.lock();
    // This runs after each raised star, mostly with no guide left; the step is reported only when
    // a mask was really taken away.
    if (!mask) return;
    mask->remove();
    guide_.reset();
    umengSdk::setLevelStart(umengSdk::newGuide::guide02, umengSdk::succeeded);
}
