#include "battleui/HeroSkillBtnPanel.h"

#include <algorithm>

#include "battle/map/Map.h"
#include "battle/map/MapCamera.h"
#include "battle/runtime/BattleDataManager.h"
#include "battle/runtime/FirstPlays.h"
#include "battle/runtime/MapRuntime.h"
#include "battle/skills/SkillBase.h"
#include "battleui/BattleUI.h"
#include "battleui/GuideMask.h"
#include "battleui/HeroSeats.h"
#include "battleui/HeroSkillButton.h"
#include "engine/Environment.h"
#include "engine/Sprite.h"
#include "engine/Touch.h"
#include "services/AudioMgr.h"
#include "services/GlobalData.h"
#include "services/animation/EffectAniCache.h"
#include "tables/SkillProperties.h"

namespace {
constexpr const char* dewSkill = "13016";  // gathers charges while its bond is active
constexpr const char* dewBond = "21";
}  // namespace

HeroSkillBtnPanel::HeroSkillBtnPanel(BattleUI& battleUI) : battleUI_(battleUI) {
    name = "HeroSkillBtnPanel";
    setScale(battleScale());
}

void HeroSkillBtnPanel::show() {
    for (std::size_t slot = 0; slot < slots_.size(); ++slot) addSlot(static_cast<int>(slot));
    lockSlots();
    updateXingHuaCount();
    if (!environment().isDesktop()) return;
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
    locks_[slot] = &add(std::make_shared<Sprite>("ui/fight/heroSkill/cannotSkill.png"));
    locks_[slot]->setPosition(place);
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
    if (fourRoundStartTime && (*fourRoundStartTime += seconds) >= guideAfter) guideTheTap();
}

void HeroSkillBtnPanel::onButtonClicked(std::size_t slot) {
    if (rt->map_.manualSkills.at(slot).left > 0) {
        AudioMgr::playSound(AudioMgr::allUIEffect::Error);
        return;
    }
    if (needSkillGuide) guideTheCast();
    rt->selectOneSkill(skillBtns[slot]->skillID);
}

void HeroSkillBtnPanel::selectCancel() { rt->selectedSkillId.clear(); }

void HeroSkillBtnPanel::updateXingHuaCount() {
    if (std::ranges::count(GlobalData::getActiveGroup(), dewBond) == 0) return;
    for (HeroSkillButton* button : skillBtns)
        if (button->skillID.starts_with(dewSkill)) button->setCharges(BattleDataManager::getLunChanCount());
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
    fourRoundStartTime = 0;
}

void HeroSkillBtnPanel::guideTheTap() {
    fourRoundStartTime.reset();
    rt->pausePlay();
    slots_[0]->setVisible(true);
    locks_[0]->setVisible(false);
    const auto finger = EffectAniCache::getFingerInHall();
    slots_[0]->add(finger).setPosition(slots_[0]->size().middle());
    guide_ = finger;
}

// On a stretch of the road that every monster walks.
void HeroSkillBtnPanel::guideTheCast() {
    constexpr Vec2 crowd{1067, 120};
    constexpr int aboveAll = 30;
    clearGuide();
    MapCamera& camera = rt->map_.getCamera();
    camera.moveToRightDown();
    const Vec2 seen = camera.convertToWorldPosition(crowd.x, crowd.y);
    const double hole = 120 * battleScale();
    GuideMask& mask = battleUI_.add(std::make_shared<GuideMask>(), aboveAll);
    mask.addHole({seen.x - hole / 2, seen.y - hole / 2, hole, hole});
    guide_ = mask.weak_from_this();
}

void HeroSkillBtnPanel::skillGuideOver() {
    needSkillGuide = false;
    clearGuide();
    rt->resumePlay();
}

void HeroSkillBtnPanel::clearGuide() {
    fourRoundStartTime.reset();
    if (const auto guide = guide_.lock()) guide->remove();
}
