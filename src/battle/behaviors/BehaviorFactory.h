#pragma once
// The one list of all behaviours: their names in level data, whom they need, and how they are made.

#include <memory>
#include <string>
#include <string_view>
#include <vector>

#include "battle/behaviors/BehaviorBase.h"

using BehaviorMaker = std::unique_ptr<BehaviorBase> (*)(ObjectBase& object);

struct BehaviorRow {
    BehaviorKind kind;
    const char* name;
    std::vector<BehaviorKind> depends;  // bound before it, in this order
    int priority;                       // higher ones reset earlier
    bool isSaved;                       // level data remember it
    BehaviorMaker make;
};

namespace BehaviorFactory {
const BehaviorRow& row(BehaviorKind kind);
// An unknown name is a broken invariant.
const BehaviorRow& row(std::string_view name);
// Those that level data remember.
const std::vector<std::string>& getAllStaticObjectBehaviorsName();
bool isStaticObjectBehavior(std::string_view name);
// What the battle knows only by name, such as the map editor's views.
void introduce(BehaviorKind kind, BehaviorMaker make);
}  // namespace BehaviorFactory
