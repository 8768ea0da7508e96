/*
 * Keeps two talent buttons, built once, and fills them from the tower's learned and next talent
 * rows whenever show() is called. Arranging comes before openOn(), so the ring opens with its
 * icons, prices and locks in place. On a tap, the button's chosen flag decides between reading
 * about the talent in the side box and learning it. Learning closes the ring, so prices and marks
 * are worked out again at the next show().
 */
#include "battleui/towers/TowerSkillPanel.h"

#include "battle/behaviors/TowerLocationBehavior.h"
#include "battle/map/TowerObject.h"
#include "battle/runtime/BattleDataManager.h"
#include "battle/runtime/MapRuntime.h"
#include "battleui/towers/RingButton.h"
#include "battleui/towers/TowerSkillDetailPanel.h"
#include "engine/nodes/Sprite.h"
#include "services/AudioMgr.h"
#include "tables/MapConfig.h"
#include "tables/TowerProperties.h"
#include "tables/TowerTalentProperties.h"
#include "tables/WordLanguage.h"

TowerSkillPanel::TowerSkillPanel() {
    name = "TowerSkillPanel";
    removeBtn->setPosition({0, -80});
    for (Talent& talent : talents_) addTalent(talent);
}

void TowerSkillPanel::addTalent(Talent& talent) {
    // The picture given here only fills the button until arrange() puts the talent's own icon on
    // it.
    talent.button = &addButton("talent" + std::to_string(talent.index), "ui/fight/tower/230101.png", 0.85);
    talent.button->setPosition({talent.index == 1 ? -75.0 : 75.0, 60});
    // Holds a reference into talents_, so the panel must not be moved once this is set.
    talent.button->onClick([this, &talent](Node&) { onClickSkillBtn(talent); });
    Node& bar = talent.button->add(std::make_shared<Sprite>("ui/fight/tower/talentLvBg.png"));
    bar.setPosition({45, 98});
    for (int level = 1; level <= 3; ++level) {
        const std::string picture = "ui/fight/tower/talentLv" + std::to_string(level) + ".png";
        Sprite& mark = bar.add(std::make_shared<Sprite>(picture));
        // The marks stand 20 apart, at 16, 36 and 56 for levels 1 to 3.
        mark.setPosition({20.0 * level - 4, 12});
        talent.marks[level - 1] = &mark;
    }
}

void TowerSkillPanel::show(TowerLocationBehavior& slot) {
    for (const Talent& talent : talents_) arrange(talent, static_cast<const TowerObject&>(*slot.tower));
    openOn(slot);
}

void TowerSkillPanel::arrange(const Talent& talent, const TowerObject& tower) {
    const TowerTalentRow *learned = tower.talent(talent.index), *next = tower.nextTalent(talent.index);
    // The icon comes from the learned level if there is one, else from the first to learn. With
    // neither, the button is hidden and the rest is skipped.
    const TowerTalentRow* known = learned ? learned : next;
    talent.button->setVisible(known);
    if (!known) return;
    talent.button->setPicture("ui/fight/tower/" + known->clickIcon + ".png");
    talent.button->setPrice(next ? next->levelGold : 0);
    const TowerLimit* limit = BattleDataManager::getConfig().limitOf(tower.getDefineId());
    // A full talent has no next row and so is never locked. Nor is one whose tower has no limit
    // entry, unlike the upgrades in TowerControlPanel, where a missing entry means level 1.
    talent.button->setLocked(next && limit && next->level > limit->talentLv);
    // Levels count from 1 and the array from 0. A talent learned to level 2 shows the first two
    // marks; one not learned shows none.
    for (int level = 1; level <= 3; ++level)
        talent.marks[level - 1]->setVisible(learned && level <= learned->level);
}

void TowerSkillPanel::updateOffers() {
    for (const Talent& talent : talents_) talent.button->setGold(BattleDataManager::getGoldCount());
}

void TowerSkillPanel::clearChoice() {
    for (const Talent& talent : talents_) talent.button->setChosen(false);
}

void TowerSkillPanel::onClickSkillBtn(const Talent& clicked) {
    TowerObject* standing = tower();
    if (!isOpen() || !standing) return;
    RingButton& button = *clicked.button;
    // A locked talent is refused before any choice changes, so a sale already chosen stays chosen.
    if (button.isLocked()) return button.refuse(WordLanguage("Limited"));
    removeBtn->setChosen(false);
    if (button.isChosen()) {
        // Too little gold leaves the ring open and the talent chosen.
        if (!button.isAffordable()) return button.refuseForGold();
        rt->learnTalent(*standing, clicked.index);
        return hide();
    }
    AudioMgr::playSound(AudioMgr::allUIEffect::Choice);
    clearChoice();
    // At the top there is nothing to learn, but still something to read.
    button.setChosen(standing->nextTalent(clicked.index));
    box<TowerSkillDetailPanel>().show(*standing, clicked.index);
}
