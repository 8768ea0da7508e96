/*
 * Gives bosses and soldiers the camp and mask of their side, and lets them fade in when they are
 * born. Two constant sides hold the values that differ, and one template makes a row from each,
 * whose function builds the matching behavior.
 */
#include "spare/NPCBehaviors.h"

#include "battle/behaviors/DecorateBehavior.h"
#include "battle/map/Decoration.h"
#include "battle/map/MapConstants.h"
#include "battle/map/ObjectBase.h"
#include "engine/nodes/Actions.h"
#include "engine/nodes/Sprite.h"

namespace spare {
namespace {
constexpr Side boss{"BossBehavior", BOSS_CAMP, BOSS_CAMP_MASK, true, true, true, false};
constexpr Side soldier{"SoldierBehavior", SOLDIER_CAMP, SOLDIER_CAMP_MASK, true, false, true, true};

// The side given here supplies only the name. Camp and mask come from the one that the constructor
// of Behavior picks, so both must be the same.
template <class Behavior>
BehaviorRow rowOf(const Side& side) {
    using enum BehaviorKind;
    return {NPC,
            side.name,
            {Destroyed, Fire, Movable, Decorate},
            100,
            false,
            [](ObjectBase& object) -> std::unique_ptr<BehaviorBase> {
                return std::make_unique<Behavior>(object);
            }};
}
}  // namespace

const BehaviorRow bossRow = rowOf<BossBehavior>(boss), soldierRow = rowOf<SoldierBehavior>(soldier);

BossBehavior::BossBehavior(ObjectBase& owner) : SideBehavior(owner, boss) {}
SoldierBehavior::SoldierBehavior(ObjectBase& owner) : SideBehavior(owner, soldier) {}

void SideBehavior::bind() {
    // The base goes first, so that the side's camp and mask have the last word.
    NPCBehavior::bind();
    object.campId_ = side.campId;
    object.maskId_ = side.maskId;
}

void SideBehavior::showDestroyedStatus(bool skipAnim) {
    if (skipAnim)
        object.setVisible(false);
    else
        NPCBehavior::showDestroyedStatus();
}

void SideBehavior::showBornStatus() {
    const auto appear = [](Node* view, double after, double seconds) {
        if (!view) return;
        // Clear from the start, or the unit would be seen during the delay.
        view->setOpacity(0);
        view->run(sequence(delay(after), fadeTo(seconds, 255)));
    };
    // The body is full after 0.3 + 0.5 = 0.8, the waves after 1.
    appear(object.getView(), 0.3, 0.5);
    const auto* decorations = object.get<DecorateBehavior>();
    for (const char* waves : {"ShipWavesUp", "ShipWaves"})
        if (const Decoration* decoration = decorations ? decorations->getDecoration(waves) : nullptr)
            appear(decoration->getView(), 0, 1);
}
}  // namespace spare
