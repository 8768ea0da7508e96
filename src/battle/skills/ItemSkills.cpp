#include "battle/skills/ItemSkills.h"

#include <algorithm>
#include <vector>

#include "battle/behaviors/MovableBehavior.h"
#include "battle/map/Map.h"
#include "battle/map/ObjectBase.h"
#include "battle/map/ObjectEffect.h"
#include "battle/runtime/BattleDataManager.h"
#include "battle/runtime/MapRuntime.h"
#include "battle/skills/BuffBase.h"
#include "battle/skills/BulletSkill.h"
#include "battle/skills/SkillBase.h"
#include "battle/skills/SkillFactory.h"
#include "engine/data/Environment.h"
#include "services/math2d.h"
#include "tables/EffectProperties.h"
#include "tables/SkillProperties.h"

namespace {
// Plays it on the unit and does the rest when it has ended, in battle time.
void after(const char* effect, ObjectBase& unit, std::function<void()> then) {
    const EffectRow* row = EffectProperties.find(effect);
    showEffect(unit, effect);
    unit.mapRuntime_->addTimer(row ? row->count * row->intervalTime : 0, [&unit, then = std::move(then)] {
        if (!unit.isDestroyed() && !unit._hasBeRemoved) then();
    });
}

double wayLeft(const ObjectBase* monster) { return monster->get<MovableBehavior>()->distanceToEnd(); }

// Time runs backwards for those who are nearest to the exit. Bosses do not care.
void releaseFirstRMBSkill(const SkillRow& item, MapRuntime& runtime) {
    constexpr const char* clock = "eff_170101_time";
    const auto [least, most] = item.monsterCount;
    const std::size_t count = environment().random.between(least, most);
    const ObjectSet& all = runtime.map_.simpleMonsters;
    std::vector<ObjectBase*> monsters(all.begin(), all.end());
    std::erase_if(monsters, [](const ObjectBase* monster) { return monster->isDestroyed(); });
    std::ranges::stable_sort(monsters, {}, wayLeft);
    monsters.resize(std::min(monsters.size(), count));
    for (ObjectBase* monster : monsters) {
        BattleDataManager::clearHeroesOfMonster(*monster);
        after(clock, *monster, [monster, points = item.returnCount] {
            monster->get<MovableBehavior>()->goBack(points);
            showEffect(*monster, clock);
        });
    }
}

void releaseSecondRMBSkill(const std::shared_ptr<const SkillRow>& item, const MapRuntime& runtime) {
    const int built = static_cast<int>(runtime.towers_.size());
    for (const int number : math2d::getNRandom(1, built, item->towerCount)) {
        ObjectBase* tower = runtime.towers_[number - 1].tower;
        after("eff_170201_glory", *tower,
              [tower, item] { BuffBase::addTimeBuff(*tower, item->addBuffID, nullptr, item); });
    }
}
}  // namespace

void ItemSkills::release(const Cast& cast) {
    const std::string& id = cast.skill->mainID;
    if (id == "710101") return releaseFirstRMBSkill(*cast.skill, cast.runtime);
    if (id == "710201") return releaseSecondRMBSkill(cast.skill, cast.runtime);
    if (id != "710301") return;
    Cast thunder = cast;
    thunder.point = cast.runtime.getOneRandomPathPoint();
    BulletSkill::cast(thunder);
}

// Neither the hourglass nor the thunder seeks bosses.
const char* ItemSkills::whoIsMissing(const MapRuntime& runtime, const SkillRow& item) {
    if (item.towerCount > 0) return runtime.towers_.empty() ? "NoTowers" : "";
    const auto isMeant = [&item](const ObjectBase* monster) {
        return item.returnCount > 0 ? !monster->isDestroyed()
                                    : SkillBase::checkSkillTarget(*monster, item.actionObject, nullptr);
    };
    return std::ranges::any_of(runtime.map_.simpleMonsters, isMeant) ? "" : "NobodyInReach";
}
