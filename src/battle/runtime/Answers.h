#pragma once
// Which line of towers answers which monsters, as their cards say: arrows for wings and single ones, shells
// for crowds, magic for armour and for those underground.

#include <map>
#include <string>

namespace Answers {
// Hit points by the line that answers them, of all who came and whom the call button announces. A line is
// named by its first tower.
std::map<std::string, double> seenMonsters();
}  // namespace Answers
