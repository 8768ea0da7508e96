#include "battle/behaviors/PropBehavior.h"

#include "battle/behaviors/DecorateBehavior.h"
#include "battle/map/Decoration.h"
#include "battle/map/MapConstants.h"
#include "battle/map/ObjectBase.h"
#include "engine/nodes/Actions.h"
#include "engine/nodes/Node.h"
#include "tables/PropProperties.h"

namespace {
// The id of the row that was taken.
std::string take(ObjectBase& object, const Table<PropRow>& table, const std::string& id, const char* usual) {
    const std::string known = table.find(id) ? id : usual;
    const PropRow& row = *table.find(known);
    object.fighter_ = &row;
    object.attributes.lay(row);
    object.hitOffsetX_ = row.hitOffsetX;
    object.hitOffsetY_ = row.hitOffsetY;
    return known;
}
}  // namespace

PropBehavior* PropBehavior::of(const ObjectBase& object) {
    if (auto* building = object.get<BuildingBehavior>()) return building;
    return object.get<NPCBehavior>();
}

void BuildingBehavior::bind() { buildingId_ = object.state_["buildingId"].text(); }

void BuildingBehavior::setBuildingId(const std::string& buildingId) {
    const bool isOurs = object.campId_ == TOWER_CAMP;
    buildingId_ = take(object, BuildingProperties, buildingId, isOurs ? "BuildingP001" : "BuildingN001");
}

void BuildingBehavior::showDestroyedStatus() {
    object.setVisible(false);
    if (Decoration* ruin = object.get<DecorateBehavior>()->getDecoration(object.defineId_ + "Destroyed"))
        ruin->setVisible(true);
}

void BuildingBehavior::vardump(Value& state) const { state.set("buildingId", buildingId_); }

bool BuildingBehavior::change(const std::string& key, const Value& value) {
    if (key != "buildingId") return false;
    buildingId_ = value.text();
    return true;
}

void NPCBehavior::bind() { npcId_ = object.state_["npcId"].text(); }

void NPCBehavior::setNPCId(const std::string& npcId) {
    npcId_ = take(object, NPCProperties, npcId, "NPC001");
}

void NPCBehavior::showDestroyedStatus() {
    if (object.getView()) object.getView()->run(fadeOut(1));
    for (const char* waves : {"ShipWavesUp", "ShipWaves"})
        if (Decoration* decoration = object.get<DecorateBehavior>()->getDecoration(waves)) {
            decoration->stopAnimation();
            decoration->setVisible(false);
        }
}

void NPCBehavior::vardump(Value& state) const { state.set("npcId", npcId_); }

bool NPCBehavior::change(const std::string& key, const Value& value) {
    if (key != "npcId") return false;
    npcId_ = value.text();
    return true;
}
