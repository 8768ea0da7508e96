#include "battleui/pages/BossKillPanel.h"

#include "battle/runtime/Achievements.h"
#include "battle/runtime/MapRuntime.h"
#include "battleui/BattlePanel.h"
#include "battleui/BattleUI.h"
#include "battleui/pages/AwardTips.h"
#include "engine/nodes/Actions.h"
#include "engine/nodes/Label.h"
#include "engine/nodes/Sprite.h"
#include "engine/nodes/Stage.h"
#include "engine/nodes/Touch.h"
#include "engine/rigs/Rig.h"
#include "engine/widgets/Button.h"
#include "services/Achievements.h"
#include "services/AudioMgr.h"
#include "services/EventNames.h"
#include "services/Flourish.h"
#include "services/NotifyCenter.h"
#include "services/Settings.h"
#include "services/animation/EffectAniCache.h"
#include "services/umengSdk.h"
#include "tables/MonsterProperties.h"
#include "tables/WordLanguage.h"

namespace {
constexpr const char* withTheWord[] = {"successKill", "hero1", "hero2"};
constexpr const char* withTheAward[] = {"wordBg", "diamondBox", "confirmBtn"};

// Once, over the middle of this control.
void playOver(Node& control, const std::string& effect, std::function<void()> then) {
    const auto [sprite, offsetY, offsetX] = EffectAniCache::getEffectAniCache(effect, false, std::move(then));
    control.parent()->add(sprite, 1).setPosition(control.position() + Vec2{offsetX, offsetY});
}
}  // namespace

BossKillPanel::BossKillPanel(BattleUI& battleui, const std::string& boss)
    : battleui_(battleui),
      achievement_(Achievements::forBoss(boss)),
      layout_(Layout::create("BossKillPanel")) {
    name = "BossKillPanel";
    battleui_.rt->pausePlay();
    add(layout_.root()).setPosition(stage().centre());
    layout_.root()->setScale(battleScale());
    layout_.get<Node>("light").run(forever(rotateBy(24, 360)));
    showBoss(boss);
    showAward();
    layout_.get<Button>("confirmBtn").onClick([this](Node&) { onClickConfirm(); });
    onKey([](Key key) { return key == Key::Escape; });
    AudioMgr::playSound(AudioMgr::allUIEffect::Function);
    open();
}

void BossKillPanel::showBoss(const std::string& boss) {
    constexpr double titleWidth = 258;
    const std::string& called = MonsterProperties.find(boss)->name;
    auto& title = layout_.get<Label>("nameLab");
    title.setText(WordLanguage("Kill") + called);
    fitWidth(title, titleWidth);
    layout_.get<Sprite>("boss").setPicture("ui/fight/bossKill/" + boss + ".png");
}

void BossKillPanel::showAward() {
    const Award& award = achievement_.award;
    const std::string diamonds = Words{"钻", " diamonds"};
    std::string text = WordLanguage("AwardDiamond");
    if (award.diamond > 0) {
        text += std::to_string(award.diamond) + diamonds;
    } else if (!award.hero.empty()) {
        text = WordLanguage("AwardHero");
        layout_.get<Sprite>("diamondBox").setPicture("ui/Icons/heroIcon/" + award.hero + ".png");
    }
    layout_.get<Label>("awardLab").setText(text);
    layout_.get<Button>("confirmBtn")
        .setTitle(WordLanguage("get"),
                  {.size = 32, .outline = 4, .outlineColour = {31, 74, 24}, .font = GLOBAL_FONTNAME});
}

void BossKillPanel::open() {
    for (const char* later : withTheWord) layout_.get<Node>(later).setVisible(false);
    for (const char* later : withTheAward) layout_.get<Node>(later).setVisible(false);
    const auto growIn = [this](const char* control) {
        constexpr double time = 0.3;
        const Vec2 scale = layout_.get<Node>(control).scale();
        layout_.get<Node>(control).setVisible(true);
        layout_.get<Node>(control).setScale(scale * 0.1);
        layout_.get<Node>(control).run(scaleTo(time, scale, ease::backOut));
    };
    playOver(layout_.get<Node>("bossBg"), "ui_blood_1", [this, growIn] {
        AudioMgr::playSound("Upgrade");
        for (const char* control : withTheWord) growIn(control);
        playOver(layout_.get<Node>("successKill"), "ui_word_1", [growIn] {
            for (const char* control : withTheAward) growIn(control);
        });
    });
}

void BossKillPanel::onClickConfirm() {
    AudioMgr::playSound("Purchase");
    claimAward(achievement_);
    if (const int diamonds = achievement_.award.diamond; diamonds > 0) {
        showAwardTips(battleui_, Words{"恭喜获得", "You got"}, diamonds, "ui/store/diamond.png");
        NotifyCenter::notify(EventNames::UI_UPDATE_DIAMOND_COUNT);
    }
    for (const auto state : {umengSdk::begun, umengSdk::succeeded})
        umengSdk::setLevelStart(umengSdk::newGuide::guide03, state);
    battleui_.rt->resumePlay();
    leave();
}
