/*
 * Ties each attribute to its name and its member, so that a value can be reached by enum or by
 * word. The place in the list is the number of the enumerator, and all functions here convert
 * between the two by a plain cast.
 */
#include "tables/Attributes.h"

// Keep the order of the enum. An entry beyond 23 does not compile, but one too few leaves an empty
// name and a null member at the end.
const std::array<AttributeName, 23> attributeNames = {{
    {"maxHp", &Attributes::maxHp},
    {"attack", &Attributes::attack},
    {"armor", &Attributes::armor},
    {"reduceDamage", &Attributes::reduceDamage},
    {"addReduceDamage", &Attributes::addReduceDamage},
    {"dodge", &Attributes::dodge},
    {"critical", &Attributes::critical},
    {"criticalPower", &Attributes::criticalPower},
    {"suckHp", &Attributes::suckHp},
    {"treatmentEffect", &Attributes::treatmentEffect},
    {"resistControl", &Attributes::resistControl},
    {"speed", &Attributes::speed},
    {"walkLayer", &Attributes::walkLayer},
    {"patrolRange", &Attributes::patrolRange},
    {"fireRange", &Attributes::fireRange},
    {"fireVision", &Attributes::fireVision},
    {"cooldown", &Attributes::cooldown},
    {"cooldown1", &Attributes::cooldown1},
    {"cooldown2", &Attributes::cooldown2},
    {"liveCd", &Attributes::liveCd},
    {"restoreHp", &Attributes::restoreHp},
    {"atkGold", &Attributes::atkGold},
    {"addGold", &Attributes::addGold},
}};

double& Attributes::operator[](Attribute attribute) {
    // The index is not checked, so the attribute must have its entry in the list.
    return this->*attributeNames[static_cast<std::size_t>(attribute)].place;
}

void Attributes::lay(const Attributes& over) {
    for (std::size_t i = 0; i < attributeNames.size(); ++i) {
        const auto attribute = static_cast<Attribute>(i);
        // What `over` lacks stays as it is here, while a 0 that it has does replace the value.
        if (!over.has(attribute)) continue;
        (*this)[attribute] = over[attribute];
        give(attribute);
    }
}

// The match is exact: "armor" gives the attribute numbered 2, "Armor" gives nothing.
std::optional<Attribute> attributeNamed(std::string_view name) {
    for (std::size_t i = 0; i < attributeNames.size(); ++i)
        if (attributeNames[i].name == name) return static_cast<Attribute>(i);
    return {};
}
