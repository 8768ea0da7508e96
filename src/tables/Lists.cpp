/*
 * Reads lists of ids and of loading tips at their first use and keeps them. The members of IdList
 * go through ids(), which fills the cache, so no call needs to come before another.
 */
#include "tables/Lists.h"

#include "engine/data/Log.h"
#include "tables/TableFile.h"

constinit const IdList MonsterOrder("MonsterOrder");
constinit const IdList TowerOrder("TowerOrder");
constinit const IdList SkillInFight("SkillInFight");

const std::vector<std::string>& IdList::ids() const {
    if (!ids_) {
        // emplace() puts an empty list in place before it is filled, so later calls find ids_ set
        // and don't read the file again.
        const std::string problem = readForm(readTableFile(name_), ids_.emplace());
        if (!problem.empty()) broken(std::string(name_) + ".json: " + problem);
    }
    return *ids_;
}

std::optional<std::string> IdList::get(int position) const {
    const std::vector<std::string>& all = ids();
    if (position < 1 || position > static_cast<int>(all.size())) return {};
    return all[position - 1];
}

namespace {
struct Tips {
    std::vector<std::string> CN, EN;
};
const Fields<Tips> tipFields([](auto& row) {
    row.need("CN", &Tips::CN);
    row.need("EN", &Tips::EN);
});
}  // namespace

const std::vector<std::string>& LoadingTips() {
    // Both languages are kept and the choice is made at each call, so a change of language shows
    // at the next one.
    static const Tips tips = readRecord("LoadingTips", tipFields);
    return language() == Language::CN ? tips.CN : tips.EN;
}
