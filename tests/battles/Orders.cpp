/*
 * Hands each order straight on to the runtime, its handler, the skill factory or the object
 * concerned. Gold, limits and waiting times are not looked at here, so a caller checks them first,
 * as BattlePlayer does for towers. Build, upgrade, learn and changeWeather report true whatever
 * came of the call, whereas tap passes on the thing's own answer.
 */
#include "battles/Orders.h"

#include "battle/map/RangeObject.h"
#include "battle/map/TowerObject.h"
#include "battle/runtime/BossCountdown.h"
#include "battle/runtime/MapRuntime.h"
#include "battle/runtime/NormalMapEventHandler.h"
#include "battle/runtime/Weather.h"
#include "battle/skills/SkillFactory.h"

void Orders::callWave() { runtime_.handler_->startRoundByClickBtn(); }

bool Orders::build(TowerLocationBehavior& slot, const std::string& tower) {
    runtime_.buildTower(slot, tower);
    return true;
}

bool Orders::upgrade(TowerObject& tower, const std::string& next) {
    runtime_.upgradeTower(tower, next);
    return true;
}

bool Orders::learn(TowerObject& tower, int talent) {
    runtime_.learnTalent(tower, talent);
    return true;
}

void Orders::send(ObjectBase& hero, Vec2 place) { runtime_.moveSingleHeroTo(hero, place); }

void Orders::cast(const std::string& skill, Vec2 place) { SkillFactory::castManual(runtime_, skill, place); }

void Orders::useItem(int item) { runtime_.useItem(item, false); }

void Orders::plunder(TowerObject& altar) { runtime_.plunder(altar); }

void Orders::summon(TowerObject& altar, int soldiers, Vec2 place) {
    runtime_.callTowerSoldier(altar, soldiers, place);
}

// The tap lands on the thing's own position.
bool Orders::tap(RangeObject& thing) { return thing.onClick(thing.position()); }

void Orders::sendOnErrand(RangeObject& place) { runtime_.heroDoTask(place); }

// The mechanism must have at least one skill, as the first is taken unasked.
void Orders::use(RangeObject& mechanism) {
    runtime_.releaseRangeSkill(mechanism, mechanism.area.skillId.front());
}

void Orders::tapBoss() { runtime_.bossCountdown->onClick(); }

bool Orders::changeWeather(int weather) {
    runtime_.weather().changeWeatherByMachine(weather);
    return true;
}
