#pragma once
// Tables that are lists of ids or texts and not rows.

#include <optional>
#include <string>
#include <vector>

// Ids in the order in which a screen shows them, counted from 1.
class IdList {
 public:
    constexpr explicit IdList(const char* name) : name_(name) {}
    std::optional<std::string> get(int position) const;
    std::vector<std::string> getAll() const { return ids(); }

 private:
    const std::vector<std::string>& ids() const;
    const char* name_;
    mutable std::optional<std::vector<std::string>> ids_;
};

// The encyclopedia's pages.
extern constinit const IdList MonsterOrder;
extern constinit const IdList TowerOrder;
// The manual skills of the first three heroes.
extern constinit const IdList SkillInFight;

// Advice that is shown while the game loads, in the current language.
const std::vector<std::string>& LoadingTips();
