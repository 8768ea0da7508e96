// What the player uses beside heroes and towers: his items, and what the bonds of his heroes bring him.

#include <algorithm>

#include "battle/behaviors/HeroBehavior.h"
#include "battle/map/Map.h"
#include "battle/map/MapConstants.h"
#include "battle/map/ObjectBase.h"
#include "battle/runtime/BattleDataManager.h"
#include "battle/runtime/MapRuntime.h"
#include "battle/runtime/Weather.h"
#include "battle/skills/BuffBase.h"
#include "battle/skills/SkillBase.h"
#include "battle/skills/SkillFactory.h"
#include "engine/data/Environment.h"
#include "services/EventNames.h"
#include "services/GlobalData.h"
#include "services/NotifyCenter.h"
#include "services/umengSdk.h"
#include "services/utils.h"
#include "tables/GroupProperties.h"
#include "tables/SkillProperties.h"
#include "tables/StableGameProperties.h"

namespace {
// Part of what granny has taken last comes back.
void returnGold() {
    constexpr int least = 500, most = 1500;
    const double share = environment().random.between(least, most) * 1.0 / FOUDATION_PERCENT;
    BattleDataManager::addGold(BattleDataManager::getPengMoWangCast() * share);
}

void strengthenHero(const std::vector<ObjectBase*>& heroes) {
    if (heroes.empty()) return;
    const auto isAlive = [](const ObjectBase* hero) { return !hero->get<HeroBehavior>()->isDead_; };
    auto chosen = heroes.begin() + environment().random.between(0, static_cast<int>(heroes.size()) - 1);
    if (!isAlive(*chosen)) chosen = std::ranges::find_if(heroes, isAlive);
    if (chosen == heroes.end()) return;
    BuffBase::addTimeBuff(**chosen, GroupProperties.find("19")->gifts.at("110301").addBuffId, nullptr);
}
}  // namespace

void MapRuntime::useItem(int item, bool isFree) {
    const auto skill =
        std::make_shared<const SkillRow>(RMBSkillProperties.get("710" + std::to_string(item) + "01").value());
    if (!isFree) {
        GlobalData::changeSkillItemsCount(item, -1);
        NotifyCenter::notify(EventNames::UI_UPDATE_DIAMOND_COUNT);
        umengSdk::buy("skill_" + skill->mainID, 1, static_cast<int>(skill->powerCost[1]));
        if (const auto level = utils::getSDKLevelID(true))
            umengSdk::customEvent_1("new_rmbSkill_" + skill->mainID, *level,
                                    std::to_string(BattleDataManager::getCurRound()));
    }
    SkillFactory::releaseSkill({.runtime = *this, .skill = skill, .skillType = SKILL_TYPE_RMB});
}

void MapRuntime::pickUp(int flyBtnType, int weather) {
    if (flyBtnType == FLY_BTN_TYPE_RETURN_GOLD) returnGold();
    if (flyBtnType == FLY_BTN_TYPE_ADD_HERO_MAX_HP) strengthenHero(map_.getHero());
    if (flyBtnType == FLY_BTN_TYPE_CHANGE_WEATHER) weather_->changeForAWhile(weather);
}

// Every now and then one of two heroes who love the same girl gets her smile.
void MapRuntime::dealLoveRival(double dt) {
    constexpr const char* bond = "11";
    if (std::ranges::count(GlobalData::getActiveGroup(), bond) == 0) return;
    const StableGame& constants = StableGameProperties();
    loveRivalTime += dt;
    if (loveRivalTime < constants.LOVE_RIVAL_CD / MILLISECOND) return;
    loveRivalTime = 0;
    const auto& [first, second] = GroupProperties.find(bond)->activateHero;
    const std::string& smiledAt = SkillBase::draw() < 5000 ? first : second;
    for (ObjectBase* hero : map_.getHero())
        if (hero->mainID_ == smiledAt) BuffBase::addTimeBuff(*hero, constants.LOVE_RIVAL_BUFF_ID, nullptr);
}
