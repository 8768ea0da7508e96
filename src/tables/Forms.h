#pragma once
// Small forms that rows of several tables share: whom something may reach, how strong it is, what sets it
// off.

#include <array>
#include <string>
#include <vector>

#include "tables/Words.h"

class Value;

// One flag, 1 or 0, for each kind of unit: the caster itself, heroes, summoned soldiers, arrow towers, cannon
// towers, magic towers, altars, monsters on the ground, underground and in the air.
using TargetFlags = std::array<int, 10>;

// Factors per ten thousand in sun, night, rain, snow and wind.
using WeatherFactors = std::array<double, 5>;
inline constexpr WeatherFactors sameInAllWeathers = {10000, 10000, 10000, 10000, 10000};

// x / 10000 of the value that the source code names (ATTACK_SRC_...), plus y. Written [x, source, y].
struct Power {
    double x = 0;
    int source = 0;
    double y = 0;
};

// A state that is laid by chance, per ten thousand. Written [chance, buff id].
struct StateChance {
    double chance = 0;
    std::string buff;
};

// A skill that its owner casts by itself. Written [kind, value, skill id].
struct SkillTrigger {
    // 1: hit points fall to `value` per ten thousand of the maximum or below, 0 at death; 2: by this chance
    // at each normal attack; 3: by this chance at each try while the cooldown is over.
    int kind = 0;
    double value = 0;
    std::string skill;
};

std::string readForm(const Value& value, Power& place);
std::string readForm(const Value& value, StateChance& place);
std::string readForm(const Value& value, SkillTrigger& place);
// Written ["中文", "English"].
std::string readForm(const Value& value, Words& place);

// One value for all, or a list of which a place or level picks its entry, counted from 1.
template <class Item>
struct OneForEach {
    std::vector<Item> items{Item()};

    const Item& at(int index) const {
        const bool picked = index >= 1 && index <= static_cast<int>(items.size());
        return picked ? items[index - 1] : items.front();
    }
    operator const Item&() const { return items.front(); }
};
