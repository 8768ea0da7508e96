#pragma once
// Which line of towers answers which monsters, as their cards say: arrows for wings and single ones, shells
// for crowds, magic for armour and for those underground.

#include <map>
#include <string>
#include <vector>

namespace Answers {
// Lines of towers, each named by its first one: in front the one that has had the least gold for the monsters
// whom it answers, of all who came and whom the call button announces. Who has had next to nothing counts as
// if he had had `least`.
std::vector<std::string> mostNeeded(std::vector<std::string> lines, std::map<std::string, double> gold,
                                    double least);
}  // namespace Answers
