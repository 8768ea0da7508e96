// Level 8: each of five spirits gains strength in its own weather.

#include <algorithm>

#include "battle/map/Map.h"
#include "battle/map/MapConstants.h"
#include "battle/map/ObjectBase.h"
#include "battle/runtime/BattleDataManager.h"
#include "battle/runtime/MapRuntime.h"
#include "battle/runtime/Weather.h"
#include "battle/runtime/levels/Levels.h"
#include "battle/skills/BuffBase.h"
#include "battle/skills/SkillFactory.h"
#include "battle/skills/UnitSkills.h"

namespace {
// `change` is called both ways, with true to give the gift and with false to take it back, so each
// function has to undo what it did. `gift` is a buff or a skill, as the function needs it, and may
// go unread.
struct Spirit {
    const char* id;
    int weather;
    void (*change)(ObjectBase& spirit, const char* gift, bool isItsWeather);
    const char* gift;
};

void strengthen(ObjectBase& spirit, const char* buff, bool isItsWeather) {
    // The buff is given by its id but cleared by what it occupies, so the row is needed for that.
    // Without a row there is nothing to clear.
    if (isItsWeather)
        BuffBase::addTimeBuff(spirit, buff, &spirit);
    else if (const auto row = BuffProperties.get(buff))
        BuffBase::clearOneTimeBuff(spirit, row->occupied);
}

// At night it walks underground.
void sink(ObjectBase& spirit, const char* /*gift*/, bool isItsWeather) {
    constexpr double faint = 100, clear = 255;
    // Both values are set each time, so a call with false brings the spirit back to the surface
    // and to full sight, whatever it was before.
    spirit.attributes.walkLayer = isItsWeather ? MONSTER_WALK_LAYER_UNDER : MONSTER_WALK_LAYER_EARTH;
    spirit.changeOpacity(isItsWeather ? faint : clear);
}

// It casts at once, not only when its skill has rested.
void teach(ObjectBase& spirit, const char* skill, bool isItsWeather) {
    constexpr int inItsTime = 3, chance = 3000;
    // Emptied first in either case: outside its weather the spirit is left with no skill from
    // here.
    SkillFactory::setAISkill(spirit, {});
    if (!isItsWeather) return;
    SkillFactory::setAISkill(spirit, {{inItsTime, chance, skill}});
    // Has to follow setAISkill(), which sets up the triggers that are made due here.
    for (Trigger& trigger : spirit.skills_->timeTriggerSkill) trigger.left = 0;
}

// One spirit for each weather. With a second row for the same id, only the first would be found.
constexpr Spirit spirits[] = {
    {"100207", Weather::sun, strengthen, "220909"}, {"100208", Weather::rain, strengthen, "220910"},
    {"100209", Weather::night, sink, ""},           {"100210", Weather::snow, teach, "130438"},
    {"100211", Weather::wind, teach, "130439"},
};

class WeatherSpirits : public RulesOfLevel {
 public:
    using RulesOfLevel::RulesOfLevel;

    void monsterAppeared(ObjectBase& monster) override {
        const auto* spirit = std::ranges::find(spirits, monster.mainID_, &Spirit::id);
        // A newcomer has nothing to lose yet, so the change is called only when its weather
        // already reigns.
        if (spirit != std::end(spirits) && spirit->weather == BattleDataManager::getWeather())
            spirit->change(monster, spirit->gift, true);
    }

    void weatherChanged(int weather) override {
        // A copy, so the set may change while spirits do. Spirits of other weathers are called
        // too, or they would keep their gift: from sun to rain, 100207 gets false and 100208 true.
        for (ObjectBase* monster : ObjectSet(rt.map_.simpleMonsters))
            if (const auto* spirit = std::ranges::find(spirits, monster->mainID_, &Spirit::id);
                spirit != std::end(spirits))
                spirit->change(*monster, spirit->gift, spirit->weather == weather);
    }
};
}  // namespace

std::unique_ptr<LevelRules> makeWeatherSpirits(MapRuntime& runtime) {
    return std::make_unique<WeatherSpirits>(runtime);
}
