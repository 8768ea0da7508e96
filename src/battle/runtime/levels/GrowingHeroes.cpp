// Level 11: no towers at first, but every kill makes all heroes stronger. They grow by shares of what the
// first hero was worth, on top of whatever else they learn, and keep it when they come back from the dead.

#include <algorithm>

#include "battle/behaviors/DestroyedBehavior.h"
#include "battle/map/Map.h"
#include "battle/map/MapConstants.h"
#include "battle/map/ObjectBase.h"
#include "battle/runtime/MapRuntime.h"
#include "battle/runtime/levels/Levels.h"
#include "battle/skills/BuffBase.h"
#include "tables/StableGameProperties.h"

namespace {
constexpr const char* strength = "strength of level 11";

class GrowingHeroes : public RulesOfLevel {
 public:
    using RulesOfLevel::RulesOfLevel;

    LevelGoal goal() const override { return {.board = LevelGoal::Board::FirstHero}; }
    void restart() override { kills_ = 0; }

    void monsterKilled(ObjectBase& /*monster*/) override {
        const auto& heroes = rt.map_.getHero();
        if (heroes.empty()) return;
        if (kills_++ == 0) first_ = heroes.front()->originalPro_;
        for (ObjectBase* hero : heroes) strengthen(*hero);
    }

    // Who has come back is a new object.
    void tick(double /*dt*/) override {
        if (kills_ == 0) return;
        for (ObjectBase* hero : rt.map_.getHero())
            if (!hero->buffs_ || !hero->buffs_->rangeBuff_.contains(strength)) strengthen(*hero);
    }

 private:
    void strengthen(ObjectBase& hero) const {
        const StableGame& constants = StableGameProperties();
        const double before = hero.attributes.maxHp;
        BuffBase::setRangeBuff(
            hero, strength,
            {growth(hero, "maxHp", constants.ADD_HP_PERCENT, constants.MAX_HP_PERCENT),
             growth(hero, "attack", constants.ADD_ATTACK_PERCENT, constants.MAX_ATTACK_PERCENT)});
        auto& life = *hero.get<DestroyedBehavior>();
        if (!life.isDestroyed())
            life.setHp(
                std::min(life.getHp() + std::max(0.0, hero.attributes.maxHp - before), life.getMaxHp()));
    }

    // Never beyond `most` of the first hero's value.
    AttributeChange growth(const ObjectBase& hero, const char* name, double step, double most) const {
        const Attribute attribute = *attributeNamed(name);
        const double worth = first_[attribute] / FOUDATION_PERCENT;
        const double room = std::max(0.0, worth * most - hero.originalPro_[attribute]);
        return {{.kind = 0, .value = std::min(worth * step * kills_, room)}, attribute};
    }

    int kills_ = 0;
    Attributes first_;  // what the first hero was worth at the first kill
};
}  // namespace

std::unique_ptr<LevelRules> makeGrowingHeroes(MapRuntime& runtime) {
    return std::make_unique<GrowingHeroes>(runtime);
}
