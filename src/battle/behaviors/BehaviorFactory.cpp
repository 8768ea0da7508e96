#include "battle/behaviors/BehaviorFactory.h"

#include <algorithm>

#include "battle/behaviors/CampBehavior.h"
#include "battle/behaviors/CollisionBehavior.h"
#include "battle/behaviors/DecorateBehavior.h"
#include "battle/behaviors/DestroyedBehavior.h"
#include "battle/behaviors/FireBehavior.h"
#include "battle/behaviors/HeroBehavior.h"
#include "battle/behaviors/MonsterBehavior.h"
#include "battle/behaviors/MovableBehavior.h"
#include "battle/behaviors/PropBehavior.h"
#include "battle/behaviors/TowerBehavior.h"
#include "battle/behaviors/TowerLocationBehavior.h"
#include "engine/data/Fresh.h"
#include "engine/data/Log.h"

namespace {
template <class Behavior>
std::unique_ptr<BehaviorBase> make(ObjectBase& object) {
    return std::make_unique<Behavior>(object);
}

// In the order of BehaviorKind. Those made as BehaviorBase do nothing but be there, until the map editor
// introduces its own.
std::vector<BehaviorRow> usualRows() {
    using enum BehaviorKind;
    return {
        {Camp, "CampBehavior", {}, 1, true, make<CampBehavior>},
        {Collision, "CollisionBehavior", {}, 1, true, make<CollisionBehavior>},
        {Destroyed, "DestroyedBehavior", {Camp, Collision}, 1, true, make<DestroyedBehavior>},
        {Fire, "FireBehavior", {}, 1, true, make<FireBehavior>},
        {Movable, "MovableBehavior", {}, 1, true, make<MovableBehavior>},
        {Decorate, "DecorateBehavior", {}, 1, true, make<DecorateBehavior>},
        {Building, "BuildingBehavior", {Destroyed, Collision, Decorate}, 100, true, make<BuildingBehavior>},
        {NPC, "NPCBehavior", {Destroyed, Fire, Movable, Decorate}, 100, true, make<NPCBehavior>},
        {Tower, "TowerBehavior", {Destroyed, Fire}, 100, true, make<TowerBehavior>},
        {Hero, "HeroBehavior", {Destroyed, Fire, Movable}, 100, true, make<HeroBehavior>},
        {Monster, "MonsterBehavior", {Destroyed, Fire, Movable}, 100, true, make<MonsterBehavior>},
        {TowerLocation, "TowerLocationBehavior", {}, 0, true, make<TowerLocationBehavior>},
        {PathEditor, "PathEditorBehavior", {}, 0, false, make<BehaviorBase>},
        {RangeEditor, "RangeEditorBehavior", {}, 0, false, make<BehaviorBase>},
        {StaticObjectEditor, "StaticObjectEditorBehavior", {}, 0, false, make<BehaviorBase>},
        {TowerLocationEditor, "TowerLocationEditorBehavior", {}, 0, true, make<BehaviorBase>},
        {RangeObjectEditor, "RangeObjectEditorBehavior", {}, 0, false, make<BehaviorBase>},
        {TowerObjectEditor, "TowerObjectEditorBehavior", {}, 0, true, make<BehaviorBase>},
        {RoadEditor, "RoadEditorBehavior", {}, 0, true, make<BehaviorBase>},
    };
}

std::vector<BehaviorRow>& rows() {
    static std::vector<BehaviorRow> table = usualRows();
    return table;
}
const Fresh fresh([] { rows() = usualRows(); });
}  // namespace

const BehaviorRow& BehaviorFactory::row(BehaviorKind kind) { return rows()[static_cast<int>(kind)]; }

const BehaviorRow& BehaviorFactory::row(std::string_view name) {
    const auto found = std::ranges::find(rows(), name, &BehaviorRow::name);
    if (found == rows().end())
        broken("BehaviorFactory.createBehavior() - Invalid behavior name \"" + std::string(name) + "\"");
    return *found;
}

const std::vector<std::string>& BehaviorFactory::getAllStaticObjectBehaviorsName() {
    static const std::vector<std::string> names = [] {
        std::vector<std::string> saved;
        for (const BehaviorRow& row : rows())
            if (row.isSaved) saved.emplace_back(row.name);
        return saved;
    }();
    return names;
}

bool BehaviorFactory::isStaticObjectBehavior(std::string_view name) {
    return std::ranges::count(getAllStaticObjectBehaviorsName(), name) > 0;
}

void BehaviorFactory::introduce(BehaviorKind kind, BehaviorMaker make) {
    rows()[static_cast<int>(kind)].make = make;
}
