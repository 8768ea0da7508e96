#include "battleui/heroes/HeroSkillBtnPanel.h"

#include <algorithm>

#include "battle/map/Map.h"
#include "battle/map/MapCamera.h"
#include "battle/map/ObjectBase.h"
#include "battle/runtime/BattleDataManager.h"
#include "battle/runtime/FirstPlays.h"
#include "battle/runtime/MapRuntime.h"
#include "battle/skills/SkillBase.h"
#include "battleui/BattleUI.h"
#include "battleui/guides/TipsBoxPanel.h"
#include "battleui/heroes/HeroSeats.h"
#include "battleui/heroes/HeroSkillButton.h"
#include "engine/nodes/Sprite.h"
#include "engine/nodes/Stage.h"
#include "engine/nodes/Touch.h"
#include "engine/widgets/Button.h"
#include "services/Flourish.h"
#include "services/GlobalData.h"
#include "services/GuideMask.h"
#include "services/animation/EffectAniCache.h"
#include "services/math2d.h"
#include "tables/SkillProperties.h"
#include "tables/WordLanguage.h"

namespace {
constexpr const char* dewSkill = "13016";  // gathers charges while its bond is active
constexpr const char* dewBond = "21";
// A stretch of the road that every monster of level 1 walks.
constexpr Vec2 crowd{1067, 120};
}  // namespace

HeroSkillBtnPanel::HeroSkillBtnPanel(BattleUI& battleUI) : battleUI_(battleUI) {
    name = "HeroSkillBtnPanel";
    setScale(battleScale());
}

void HeroSkillBtnPanel::show() {
    for (std::size_t slot = 0; slot < slots_.size(); ++slot) addSlot(static_cast<int>(slot));
    lockSlots();
    updateXingHuaCount();
    onKey([this](Key key) {
        constexpr Key keys[] = {Key::One, Key::Two, Key::Three};
        const auto found = std::ranges::find(keys, key);
        if (found == std::end(keys)) return false;
        const std::size_t slot = found - keys;
        const bool isLocked = locks_[slot] && locks_[slot]->isVisible();
        if (slot < skillBtns.size() && !isLocked && !needSkillGuide) onButtonClicked(slot);
        return true;
    });
}

void HeroSkillBtnPanel::addSlot(int slot) {
    constexpr double first = 62, apart = 120, height = 62;
    const Vec2 place{first + apart * slot, height};
    Button& lock =
        add(std::make_shared<Button>(Button::Faces{.normal = "ui/fight/heroSkill/cannotSkill.png"}));
    lock.setPosition(place);
    lock.onClick([slot](Node& self) {
        const char* why = slot < HeroSeats::open() ? "OpensSoon" : "Limited";
        refuse(self, WordLanguage(why));
    });
    locks_[slot] = &lock;
    const auto& skills = rt->map_.manualSkills;
    if (slot < static_cast<int>(skills.size())) {
        SkillRow skill = ManualSkillProperties.get(skills[slot].id).value();
        SkillBase::dealChangeData(skill);
        skillBtns.push_back(&add(std::make_shared<HeroSkillButton>(skill)));
        skillBtns.back()->name = "skill" + std::to_string(slot + 1);
        skillBtns.back()->onClick([this, slot](Node&) { onButtonClicked(slot); });
        slots_[slot] = skillBtns.back();
    } else {
        slots_[slot] = &add(std::make_shared<Sprite>("ui/fight/heroSkill/skillBg.png"));
        const Size size = slots_[slot]->size();
        slots_[slot]
            ->add(std::make_shared<Sprite>("ui/fight/heroSkill/noHero.png"))
            .setPosition(size.middle());
    }
    slots_[slot]->setPosition(place);
}

void HeroSkillBtnPanel::lockSlots() {
    for (int slot = 0; slot < static_cast<int>(slots_.size()); ++slot) {
        const bool isShown = slot < HeroSeats::shown();
        const bool isBeforeLesson = slot == 0 && FirstPlays::isFirstPlayOf(1);
        const bool isLocked = slot >= HeroSeats::open() || isBeforeLesson;
        slots_[slot]->setVisible(isShown && !isLocked);
        locks_[slot]->setVisible(isShown && isLocked);
    }
}

void HeroSkillBtnPanel::tick(double seconds) {
    constexpr double refresh = 0.1;
    const auto& skills = rt->map_.manualSkills;
    const bool isDue = (oldtime -= seconds) <= 0;
    if (isDue) oldtime = refresh;
    for (std::size_t slot = 0; slot < std::min(skillBtns.size(), skills.size()); ++slot) {
        if (isDue) skillBtns[slot]->setRest(std::max(0.0, skills[slot].left / skills[slot].full));
        skillBtns[slot]->setSelected(rt->selectedSkillId == skillBtns[slot]->skillID);
    }
    constexpr double guideAfter = 2;
    if (fourRoundStartTime && !rt->isPaused() && (*fourRoundStartTime += seconds) >= guideAfter &&
        hasTargets() && !battleUI_.isBusy())
        guideTheTap();
}

void HeroSkillBtnPanel::onButtonClicked(std::size_t slot) {
    if (rt->map_.manualSkills.at(slot).left > 0)
        return refuse(*skillBtns[slot], WordLanguage("ItemSkillInCD"));
    if (needSkillGuide) guideTheCast();
    rt->selectOneSkill(skillBtns[slot]->skillID);
}

void HeroSkillBtnPanel::selectCancel() { rt->selectedSkillId.clear(); }

void HeroSkillBtnPanel::updateXingHuaCount() {
    if (std::ranges::count(GlobalData::getActiveGroup(), dewBond) == 0) return;
    for (HeroSkillButton* button : skillBtns)
        if (button->skillID.starts_with(dewSkill)) button->setCharges(BattleDataManager::getLunChanCount());
}

Widget* HeroSkillBtnPanel::readySkill() const {
    for (std::size_t slot = 0; slot < skillBtns.size(); ++slot)
        if (skillBtns[slot]->isVisible() && rt->map_.manualSkills.at(slot).left <= 0) return skillBtns[slot];
    return nullptr;
}

void HeroSkillBtnPanel::onRestart() {
    needSkillGuide = false;
    clearGuide();
    lockSlots();
    updateXingHuaCount();
}

// --- The lesson

void HeroSkillBtnPanel::fourRoundStart() {
    if (skillBtns.empty()) return;
    needSkillGuide = true;
    wasHandSeen_ = false;
    refusals_ = 0;
    fourRoundStartTime = 0;
}

bool HeroSkillBtnPanel::hasTargets() const {
    constexpr double inTheLight = 30;
    return std::ranges::any_of(rt->map_.simpleMonsters, [](const ObjectBase* monster) {
        return math2d::dist(monster->position(), crowd) < inTheLight;
    });
}

void HeroSkillBtnPanel::guideTheTap() {
    fourRoundStartTime.reset();
    rt->pausePlay();
    slots_[0]->setVisible(true);
    locks_[0]->setVisible(false);
    battleUI_.setLesson(true);
    const Vec2 middle = slots_[0]->size().middle();
    const auto finger = EffectAniCache::getFingerInHall();
    finger->name = "finger";
    finger->after(timeToSee, [this] { wasHandSeen_ = true; });
    slots_[0]->add(finger).setPosition(middle);
    const auto sign = std::make_shared<TipsBoxPanel>(TipsBox::ClickSkillBtn, skillBtns[0]);
    slots_[0]->add(sign).setPosition({middle.x, slots_[0]->size().height});
    guide_ = {finger, sign};
}

// On the screen, where a light of this width has room. They may have walked on while the lesson had to wait.
Vec2 HeroSkillBtnPanel::middleOfCrowd(double light) const {
    constexpr double reach = 150;  // of the first skill
    const Size screen = stage().size();
    const Rect room{light / 2, light / 2, screen.width - light, screen.height - light};
    const ObjectSet& monsters = rt->map_.simpleMonsters;
    const MapCamera& camera = rt->map_.getCamera();
    Vec2 middle = camera.convertToWorldPosition(crowd.x, crowd.y);
    std::ptrdiff_t most = 0;
    for (const ObjectBase* one : monsters) {
        const Vec2 seen = camera.convertToWorldPosition(one->x_, one->y_);
        const auto near = std::ranges::count_if(monsters, [one](const ObjectBase* other) {
            return math2d::pointInEllipse(one->position(), other->position(), reach);
        });
        if (near > most && room.contains(seen)) middle = seen, most = near;
    }
    return middle;
}

void HeroSkillBtnPanel::guideTheCast() {
    clearGuide();
    rt->map_.getCamera().moveToRightDown();
    const double hole = 120 * battleScale();
    const Vec2 seen = middleOfCrowd(hole);
    const auto refuse = [this] {
        selectCancel();
        skillGuideOver();
    };
    GuideMask& mask = battleUI_.addMask(refuse);
    mask.addHole({seen.x - hole / 2, seen.y - hole / 2, hole, hole});
    guide_ = {mask.weak_from_this()};
}

void HeroSkillBtnPanel::skillGuideOver() {
    needSkillGuide = false;
    clearGuide();
    battleUI_.setLesson(false);
    rt->resumePlay();
}

// On the map, while a hand points at the button.
void HeroSkillBtnPanel::tappedElsewhere() {
    if (needSkillGuide && wasHandSeen_ && ++refusals_ == refusal) skillGuideOver();
}

void HeroSkillBtnPanel::clearGuide() {
    fourRoundStartTime.reset();
    for (const auto& part : guide_)
        if (const auto guide = part.lock()) guide->remove();
    guide_.clear();
}
