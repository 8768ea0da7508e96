#pragma once
// The numbers of a unit or tower that buffs, areas, passive skills, bonds and growth change by name. Rows of
// heroes, soldiers, monsters and towers begin with them; a unit on the map keeps a copy of its own.

#include <array>
#include <cstdint>
#include <optional>
#include <string_view>

// One of the names below.
enum class Attribute : std::uint8_t {};

struct Attributes {
    // Shares and chances count per ten thousand, times in ms, distances in map pixels, speeds in pixels a
    // second.
    double maxHp = 0;
    double attack = 0;
    double armor = 0;  // what players see; reduceDamage is what lessens damage
    double reduceDamage = 0;
    double addReduceDamage = 0;
    double dodge = 0;
    double critical = 0;
    double criticalPower = 0;
    double suckHp = 0;
    double treatmentEffect = 0;
    double resistControl = 0;
    double speed = 0;
    double walkLayer = 0;
    double patrolRange = 0;
    double fireRange = 0;
    double fireVision = 0;
    double cooldown = 0;   // of towers
    double cooldown1 = 0;  // melee
    double cooldown2 = 0;  // shots
    double liveCd = 0;
    double restoreHp = 0;
    double atkGold = 0;
    double addGold = 0;

    double& operator[](Attribute attribute);
    double operator[](Attribute attribute) const { return const_cast<Attributes&>(*this)[attribute]; }

    // Whether the unit has this attribute at all: what it lacks, nothing can change.
    bool has(Attribute attribute) const { return given_ >> static_cast<int>(attribute) & 1; }
    void give(Attribute attribute) { given_ |= 1u << static_cast<int>(attribute); }
    // Lays the attributes that `over` has on top of these.
    void lay(const Attributes& over);

 private:
    std::uint32_t given_ = 0;
};

struct AttributeName {
    std::string_view name;
    double Attributes::*place;
};
// An Attribute is a place in this list.
extern const std::array<AttributeName, 23> attributeNames;
std::optional<Attribute> attributeNamed(std::string_view name);

// {1, 12000} makes a value one fifth larger, {0, 5} adds five.
struct Change {
    int kind = 0;
    double value = 0;

    double of(double base) const { return kind == 1 ? base * value / 10000 : base + value; }
};

struct AttributeChange : Change {
    Attribute attribute{};
};
