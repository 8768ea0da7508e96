/*
 * Says which keys each kind of skill may or must have, and looks skills up. The lists build on one
 * another: addTexts holds what passive skills share with the rest, addEffects adds what a cast can
 * do, and each table's list adds its own keys. Some keys are listed with may in a shared function
 * and again with need where a table is stricter. Because all lists fill the same row type,
 * findHeroSkill can search several tables and replaceFields can change a skill of any of them.
 */
#include "tables/SkillProperties.h"

#include "tables/TableFile.h"

static std::string readForm(const Value& value, GoldChance& place) {
    return readParts(value, place.chance, place.gold);
}
// The length picks the form: four parts fill lifetime too, and any other length goes to the
// three-part reader. [100, "a", 2] gives chance 100, id a and count 2, and lifetime stays 0.
static std::string readForm(const Value& value, Summon& place) {
    if (value.size() == 4) return readParts(value, place.chance, place.id, place.count, place.lifetime);
    return readParts(value, place.chance, place.id, place.count);
}

namespace {
// Holds more than texts: cooldown, weather factors and target flags are here because passive
// skills may have them too. Passive rows use this list as it is, so nothing in it is required.
void addTexts(Fields<SkillRow>& row) {
    row.may("name", &SkillRow::name);
    row.may("typeText", &SkillRow::typeText);
    row.may("skillText", &SkillRow::skillText);
    row.may("weatherAddition", &SkillRow::weatherAddition);
    row.may("icon", &SkillRow::icon);
    row.may("skillCD", &SkillRow::skillCD);
    row.may("weatherValue", &SkillRow::weatherValue);
    row.may("actionObject", &SkillRow::actionObject);
}

// What the battle does with a skill that is cast.
void addEffects(Fields<SkillRow>& row) {
    addTexts(row);
    // addTexts has listed these three as optional for the sake of passive skills; a skill that is
    // cast must have them.
    row.need("name", &SkillRow::name);
    row.need("skillText", &SkillRow::skillText);
    row.need("skillCD", &SkillRow::skillCD);
    row.may("sound", &SkillRow::sound);
    row.may("skillRange", &SkillRow::skillRange);
    row.may("bulletType", &SkillRow::bulletType);
    row.may("trajectory", &SkillRow::trajectory);
    // Without this key the member stays an empty optional, which is not the same as an attack of
    // zero. skillAddGold and callUnit work likewise.
    row.may("skillAttack", &SkillRow::skillAttack);
    row.may("attackType", &SkillRow::attackType);
    row.may("hitState", &SkillRow::hitState);
    row.may("selfState", &SkillRow::selfState);
    row.may("cleansing", &SkillRow::cleansing);
    row.may("dispel", &SkillRow::dispel);
    row.may("skillAddGold", &SkillRow::skillAddGold);
    row.may("callUnit", &SkillRow::callUnit);
}

const Fields<SkillRow> automatic([](auto& row) {
    addEffects(row);
    row.may("level", &SkillRow::level);
    row.need("CDplace", &SkillRow::CDplace);
    row.need("powerCost", &SkillRow::powerCost);
    row.may("roleAction", &SkillRow::roleAction);
    row.may("bootTime", &SkillRow::bootTime);
    row.may("target", &SkillRow::target);
    row.may("featureSkill", &SkillRow::featureSkill);
    row.may("effect", &SkillRow::effect);
    row.may("castTime", &SkillRow::castTime);
});

const Fields<SkillRow> manual([](auto& row) {
    addEffects(row);
    row.need("typeText", &SkillRow::typeText);
    row.need("icon", &SkillRow::icon);
    row.need("CDplace", &SkillRow::CDplace);
    row.need("manualRange", &SkillRow::manualRange);
});

const Fields<SkillRow> passive([](auto& row) {
    addTexts(row);
    row.may("buffs", &SkillRow::buffs);
    row.may("area", &SkillRow::area);
});

const Fields<SkillRow> items([](auto& row) {
    addEffects(row);
    row.need("icon", &SkillRow::icon);
    row.need("powerCost", &SkillRow::powerCost);
    row.may("monsterCount", &SkillRow::monsterCount);
    row.may("returnCount", &SkillRow::returnCount);
    row.may("towerCount", &SkillRow::towerCount);
    row.may("addBuffID", &SkillRow::addBuffID);
});

// Serves replaceFields, which does not know the skill's table, and so joins keys of the automatic,
// manual and passive lists. level and the items' own keys, such as monsterCount, are not among
// them.
const Fields<SkillRow> any([](auto& row) {
    addEffects(row);
    row.may("CDplace", &SkillRow::CDplace);
    row.may("powerCost", &SkillRow::powerCost);
    row.may("roleAction", &SkillRow::roleAction);
    row.may("bootTime", &SkillRow::bootTime);
    row.may("target", &SkillRow::target);
    row.may("manualRange", &SkillRow::manualRange);
    row.may("buffs", &SkillRow::buffs);
    row.may("area", &SkillRow::area);
});
}  // namespace

constinit const Table<SkillRow> AutoSkillProperties([] {
    return readTable("AutoSkillProperties", automatic);
});
constinit const Table<SkillRow> ManualSkillProperties([] {
    return readTable("ManualSkillProperties", manual);
});
constinit const Table<SkillRow> PassiveSkillProperties([] {
    return readTable("PassiveSkillProperties", passive);
});
constinit const Table<SkillRow> RMBSkillProperties([] { return readTable("RMBSkillProperties", items); });

// The first table that knows the id wins: an id in both the manual and the automatic table gives
// the manual skill. Items are not searched.
const SkillRow* findHeroSkill(const std::string& id) {
    for (const auto* table : {&ManualSkillProperties, &AutoSkillProperties, &PassiveSkillProperties})
        if (const SkillRow* skill = table->find(id)) return skill;
    return nullptr;
}

// Writes into skill itself. What findHeroSkill returns is const, so a caller changes a copy of it.
void replaceFields(SkillRow& skill, const Value& changes) { any.replace(skill, changes); }
