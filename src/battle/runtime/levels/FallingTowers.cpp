// Level 15: with every wave but the first a tower falls, and its slot is locked for good. Its price comes
// back. High towers are in more danger, those in their final form in the least.

#include <algorithm>
#include <array>

#include "battle/behaviors/TowerLocationBehavior.h"
#include "battle/map/Map.h"
#include "battle/map/MapConstants.h"
#include "battle/map/ObjectEffect.h"
#include "battle/map/TowerObject.h"
#include "battle/runtime/MapRuntime.h"
#include "battle/runtime/levels/Levels.h"
#include "engine/data/Environment.h"
#include "tables/TowerProperties.h"

namespace {
constexpr std::array danger = {200, 300, 400, 100};  // of levels 1, 2, 3, and the final forms together

std::size_t formOf(const MapRuntime::BuiltTower& built) {
    return std::min<std::size_t>(static_cast<const TowerObject*>(built.tower)->row().level, danger.size()) -
           1;
}

class FallingTowers : public RulesOfLevel {
 public:
    using RulesOfLevel::RulesOfLevel;

    void startRound(int round) override {
        if (round == 1 || rt.towers_.empty()) return;
        std::array<int, danger.size()> weights{};
        for (const MapRuntime::BuiltTower& built : rt.towers_) weights[formOf(built)] = danger[formOf(built)];
        int draw = environment().random.between(1, weights[0] + weights[1] + weights[2] + weights[3]);
        std::size_t form = 0;
        while (draw > weights[form]) draw -= weights[form++];
        auto& slot = *std::ranges::find(rt.towers_, form, formOf)->slot->get<TowerLocationBehavior>();
        rt.loseTower(slot);
        slot.addLock();
        constexpr Vec2 middleOfTower{0, 40};
        if (Node* layer = rt.map_.getBatchLayer())
            showEffectAt(*layer, "eff_160204_bigburst", slot.object.position() + middleOfTower,
                         BULLET_ZORDER);
    }
};
}  // namespace

std::unique_ptr<LevelRules> makeFallingTowers(MapRuntime& runtime) {
    return std::make_unique<FallingTowers>(runtime);
}
