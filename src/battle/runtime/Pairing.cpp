// Which hero fights which monster. Pairs are few, so they stand in plain lists.

#include <algorithm>
#include <vector>

#include "battle/map/MapConstants.h"
#include "battle/map/ObjectBase.h"
#include "battle/runtime/BattleDataManager.h"
#include "battle/runtime/Weather.h"
#include "engine/data/Fresh.h"

namespace {
constexpr double shadowy = 100, solid = 255;

struct Pair {
    ObjectBase* hero;
    ObjectBase* monster;
};
using Pairs = std::vector<Pair>;
Pairs willAttack, nearAttack;
const Fresh fresh([] { BattleDataManager::clearPairs(); });

ObjectBase* monsterOf(const Pairs& pairs, const ObjectBase& hero) {
    const auto found = std::ranges::find(pairs, &hero, &Pair::hero);
    return found == pairs.end() ? nullptr : found->monster;
}
ObjectBase* heroOf(const Pairs& pairs, const ObjectBase& monster) {
    const auto found = std::ranges::find(pairs, &monster, &Pair::monster);
    return found == pairs.end() ? nullptr : found->hero;
}
void part(Pairs& pairs, const ObjectBase& hero) {
    std::erase_if(pairs, [&](const Pair& pair) { return pair.hero == &hero; });
}

bool isDarkElement(const ObjectBase& monster) {
    return monster.mainID_ == "100209" && BattleDataManager::getWeather() == Weather::night;
}
// Everybody else keeps still for its animations; a picture has none and the boss has its own times.
bool canDigNow(const ObjectBase& monster) {
    const bool isBusyBoss = monster.mainID_ == "100504" && (monster.curState == ObjectState::RELEASE_SKILL ||
                                                            monster.curState == ObjectState::BOSS_REST);
    return monster.isAnimated() && !isBusyBoss && !monster.isStunned() && !monster.isDestroyed();
}

void dig(ObjectBase& monster, ObjectState during, const char* animation, ObjectState then,
         const char* thenPlays) {
    monster.setState(during);
    monster.playAni(animation, false, false, {}, [&monster, then, thenPlays] {
        monster.setState(then);
        monster.playAni(thenPlays, true);
    });
}

bool livesUnderground(const ObjectBase& monster) {
    return static_cast<int>(monster.originalPro_.walkLayer) == MONSTER_WALK_LAYER_UNDER;
}

// A monster that lives underground or in the dark comes out to fight.
void comeOut(ObjectBase& monster) {
    if (livesUnderground(monster)) {
        monster.attributes.walkLayer = MONSTER_WALK_LAYER_EARTH;
        if (canDigNow(monster))
            dig(monster, ObjectState::UP_TO_LAND, "Special_02", ObjectState::IDLE, "Idle");
    }
    if (isDarkElement(monster)) {
        monster.changeOpacity(solid);
        monster.attributes.walkLayer = MONSTER_WALK_LAYER_EARTH;
    }
}

void goBack(ObjectBase& monster) {
    if (livesUnderground(monster)) {
        if (monster.mainID_ != "100504") monster.attributes.walkLayer = MONSTER_WALK_LAYER_UNDER;
        if (canDigNow(monster))
            dig(monster, ObjectState::DOWN_TO_DOWNLAND, "Special_01", ObjectState::MOVE, "Move_Side");
    }
    if (isDarkElement(monster)) {
        monster.changeOpacity(shadowy);
        monster.attributes.walkLayer = MONSTER_WALK_LAYER_UNDER;
    }
}
}  // namespace

namespace BattleDataManager {

void clearPairs() {
    willAttack.clear();
    nearAttack.clear();
}

void setHeroWillAttackTarget(ObjectBase& hero, ObjectBase* monster) {
    if (monster) {
        comeOut(*monster);
        hero._willNearAttackIndex = monster->index_;
        monster->_willNearAttackIndex = hero.index_;
        part(nearAttack, hero);
        part(willAttack, hero);
        willAttack.push_back({&hero, monster});
        return;
    }
    if (ObjectBase* former = getHeroWillAttackTarget(hero)) {
        goBack(*former);
        if (!isMonsterInHeroNearAttTarget(*former)) former->_willNearAttackIndex = 0;
    }
    hero._willNearAttackIndex = 0;
    part(willAttack, hero);
}
ObjectBase* getHeroWillAttackTarget(const ObjectBase& hero) { return monsterOf(willAttack, hero); }
bool isHeroHasTarget(const ObjectBase& hero) { return getHeroWillAttackTarget(hero); }
ObjectBase* isMonsterInHeroTarget(const ObjectBase& monster) { return heroOf(willAttack, monster); }
void clearHeroTargetThroughMonster(const ObjectBase& monster) {
    if (ObjectBase* hero = isMonsterInHeroTarget(monster)) setHeroWillAttackTarget(*hero, nullptr);
}

void setHeroNearAttTarget(ObjectBase& hero, ObjectBase* monster) {
    if (ObjectBase* former = getHeroNearAttTarget(hero); former && !monster) {
        const ObjectBase* holder = isMonsterInHeroTarget(*former);
        former->_willNearAttackIndex = holder ? holder->index_ : 0;
        hero._willNearAttackIndex = 0;
    }
    part(nearAttack, hero);
    if (!monster) return;
    hero._willNearAttackIndex = monster->index_;
    monster->_willNearAttackIndex = hero.index_;
    nearAttack.push_back({&hero, monster});
}
ObjectBase* getHeroNearAttTarget(const ObjectBase& hero) { return monsterOf(nearAttack, hero); }
bool isHeroHasNearAttTarget(const ObjectBase& hero) { return getHeroNearAttTarget(hero); }
bool isMonsterInHeroNearAttTarget(const ObjectBase& monster) { return heroOf(nearAttack, monster); }
void clearHeroNearAttTargetThroughMonster(const ObjectBase& monster) {
    while (ObjectBase* hero = heroOf(nearAttack, monster)) setHeroNearAttTarget(*hero, nullptr);
}

ObjectBase* getOpponent(const ObjectBase& hero) {
    ObjectBase* monster = getHeroWillAttackTarget(hero);
    return monster ? monster : getHeroNearAttTarget(hero);
}
void forgetOpponents(ObjectBase& hero) {
    setHeroWillAttackTarget(hero, nullptr);
    setHeroNearAttTarget(hero, nullptr);
}
void clearHeroesOfMonster(const ObjectBase& monster) {
    clearHeroTargetThroughMonster(monster);
    clearHeroNearAttTargetThroughMonster(monster);
}

}  // namespace BattleDataManager
