// What a touch on the map means.

#include "battle/behaviors/TowerLocationBehavior.h"
#include "battle/map/Map.h"
#include "battle/map/MapCamera.h"
#include "battle/map/TowerLocation.h"
#include "battle/runtime/MapRuntime.h"
#include "battleui/BattleUI.h"
#include "battleui/TowerSelectPanel.h"
#include "services/math2d.h"

void BattleUI::onDown2(Vec2) { click = true; }

bool BattleUI::onMove2(Vec2 at, Vec2 start) {
    constexpr double tapReach = 30;
    if ((at - start).length() > tapReach) click = false;
    return true;
}

void BattleUI::onUp2(Vec2 at) {
    const Vec2 place = rt->map_.getCamera().convertToMapPosition(at.x, at.y);
    if (checkandHidePanels() || !click) return;
    pickTower(place);
}

bool BattleUI::checkandHidePanels() {
    if (!towerSelectPanel->isVisible()) return false;
    towerSelectPanel->hide();
    return true;
}

bool BattleUI::pickTower(Vec2 at) {
    TowerLocationBehavior* found = nullptr;
    double best = 1e9;
    for (ObjectBase* object : rt->map_.getObjectsByClassId("towerlocation")) {
        const double distance = math2d::dist(object->position(), at);
        auto* slot = object->get<TowerLocationBehavior>();
        if (distance > object->radius_ || distance >= best || slot->isLock) continue;
        found = slot, best = distance;
    }
    if (found) selectStandRange(*found);
    return found;
}

void BattleUI::selectStandRange(TowerLocationBehavior& slot) {
    if (!slot.tower) towerSelectPanel->show(slot);
}
