/*
 * Reads the bonds between heroes and finds those that a line-up sets off. The field list of a row
 * leads to readForm() for each gift, rules() then compares the two halves of a row, and bondsOf()
 * searches the finished table.
 */
#include "tables/GroupProperties.h"

#include <algorithm>

#include "tables/TableFile.h"

static std::string readForm(const Value& value, BondGift& place) {
    static const Fields<BondGift> gift([](auto& row) {
        row.need("icon", &BondGift::icon);
        row.need("name", &BondGift::name);
        row.may("attributes", &BondGift::attributes);
        row.may("changes", &BondGift::changes);
        row.may("passiveSkill", &BondGift::passiveSkill);
        row.may("AIskill", &BondGift::AIskill);
        row.may("addBuffId", &BondGift::addBuffId);
    });
    return gift.readInner(value, place);
}

namespace {
const Fields<GroupRow> fields([](auto& row) {
    row.need("activateHero", &GroupRow::activateHero);
    row.need("groupName", &GroupRow::groupName);
    row.need("gifts", &GroupRow::gifts);
});

std::vector<std::string> rules(const Value& row) {
    // Each hero of the bond needs an entry in gifts under its own id. The check stops at the first
    // hero without one, so one problem is told at a time.
    for (const Value& hero : row["activateHero"].list())
        if (!row["gifts"].has(hero.text())) return {"gifts: none for hero " + hero.text()};
    return {};
}
}  // namespace

constinit const Table<GroupRow> GroupProperties([] { return readTable("GroupProperties", fields, rules); });

std::vector<const GroupRow*> bondsOf(const std::array<std::string, 3>& lineUp) {
    std::vector<const GroupRow*> found;
    // Places don't matter: a line-up of a, b, c sets off the bond of c and a, but not that of a
    // and d. The result points into the table's rows and holds no copies.
    const auto sits = [&](const std::string& hero) { return std::ranges::count(lineUp, hero) > 0; };
    for (const auto& [id, group] : GroupProperties.all())
        if (std::ranges::all_of(group.activateHero, sits)) found.push_back(&group);
    return found;
}
