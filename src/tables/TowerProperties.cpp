#include "tables/TowerProperties.h"

#include "tables/FighterFields.h"
#include "tables/TableFile.h"

static std::string readForm(const Value& value, SoldierPrice& place) {
    return readParts(value, place.soldier, place.gold);
}

namespace {
const Fields<TowerRow> fields([](auto& row) {
    addFighterFields(row);
    row.may("text", &TowerRow::text);
    row.may("speedText", &TowerRow::speedText);
    row.need("towerType", &TowerRow::towerType);
    row.may("levelGold", &TowerRow::levelGold);
    row.may("sellGold", &TowerRow::sellGold);
    row.may("atkNumber", &TowerRow::atkNumber);
    row.may("atkPriority", &TowerRow::atkPriority);
    row.may("fireEnabled", &TowerRow::fireEnabled);
    row.may("cooldown", &TowerRow::cooldown);
    row.may("atkGold", &TowerRow::atkGold);
    row.may("addGold", &TowerRow::addGold);
    row.may("addGoldCD", &TowerRow::addGoldCD);
    row.may("towerTalent", &TowerRow::towerTalent);
    row.may("imageName", &TowerRow::imageName);
    row.need("radius", &TowerRow::radius);
    row.may("radiusOffsetX", &TowerRow::radiusOffsetX);
    row.may("radiusOffsetY", &TowerRow::radiusOffsetY);
    row.may("offsetX", &TowerRow::offsetX);
    row.may("offsetY", &TowerRow::offsetY);
    row.may("fireOffsetX2", &TowerRow::fireOffsetX2);
    row.may("fireOffsetY2", &TowerRow::fireOffsetY2);
    row.may("collectRange", &TowerRow::collectRange);
    row.may("hitOffsetX", &TowerRow::hitOffsetX);
    row.may("hitOffsetY", &TowerRow::hitOffsetY);
    row.may("soldiers", &TowerRow::soldiers);
    row.may("restorePower", &TowerRow::restorePower);
    row.may("plunderRange", &TowerRow::plunderRange);
    row.may("plunderFactor", &TowerRow::plunderFactor);
});

// All but the altars shoot.
std::vector<std::string> rules(const Value& row) {
    if (row.has("soldiers")) return {};
    std::vector<std::string> problems;
    for (const char* field : {"attack", "fireRange", "cooldown", "critical", "criticalPower", "atkGold",
                              "addReduceDamage", "addGold", "atkPriority", "enemyType", "bulletType"})
        if (!row.has(field)) problems.push_back(std::string(field) + ": missing for a tower that shoots");
    return problems;
}
}  // namespace

constinit const Table<TowerRow> TowerProperties([] { return readTable("TowerProperties", fields, rules); });
constinit const Table<TowerRow> SpecialTowerProperties([] {
    return readTable("SpecialTowerProperties", fields, rules, true);
});
