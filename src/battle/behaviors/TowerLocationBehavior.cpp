#include "battle/behaviors/TowerLocationBehavior.h"

#include <algorithm>
#include <utility>

#include "battle/behaviors/DestroyedBehavior.h"
#include "battle/map/Map.h"
#include "battle/map/MapConstants.h"
#include "battle/map/ObjectEffect.h"
#include "battle/map/Range.h"
#include "battle/runtime/Achievements.h"
#include "battle/runtime/MapRuntime.h"
#include "battle/skills/SkillFactory.h"
#include "engine/nodes/Actions.h"
#include "engine/nodes/Sprite.h"
#include "services/AudioMgr.h"
#include "services/Campaign.h"
#include "services/GlobalData.h"

namespace {
constexpr double tapMargin = 20;
constexpr const char* lockPicture = "ui/fight/threeMode/eleven/towerLocationLock.png";

// Each land has its own ground; whatever lies beyond them looks like the first.
std::string slotPicture() {
    const int land = Campaign::landOf(GlobalData::getGameLv());
    const std::string number =
        land > 1 && land <= Campaign::landOf(Campaign::levels) ? std::to_string(land) : "";
    return "tower/towerLocation" + number + ".png";
}
bool isModeThreeOf(int level) {
    return GlobalData::getGameLv() == level && GlobalData::getGameMode() == GAME_MODE_THREE;
}
Sprite& showLock(Node& slot) {
    Sprite& lock = slot.add(std::make_shared<Sprite>(lockPicture));
    lock.setPosition(slot.size().middle());
    return lock;
}
}  // namespace

ObjectBase* TowerLocationBehavior::addTower(MapRuntime& runtime, const std::string& towerId) {
    AudioMgr::playSound("Tower");
    tower = runtime.newObject("towerobject",
                              Value::Record{{"defineId", towerId}, {"x", object.x_}, {"y", object.y_}});
    if (!tower) return nullptr;
    SkillFactory::initSkillAndBuff(*tower, runtime);
    showEffect(*tower, "ui_tower_upgrade", -55);
    runtime.towers_.push_back({tower, &object, tower->centre(), tower->radius_ + tapMargin});
    if (view_) view_->setPicture("tower/shadow.png");
    Achievements::built();
    return tower;
}

void TowerLocationBehavior::removeTower(MapRuntime& runtime) {
    if (!tower) return;
    AudioMgr::playSound("Sell");
    ObjectBase& removed = *std::exchange(tower, nullptr);
    std::erase_if(runtime.towers_, [&removed](const auto& built) { return built.tower == &removed; });
    for (ObjectBase* area : ObjectSet(runtime.map_.getObjectsByClassId("areaobject")))
        static_cast<Range*>(area)->objectExitRange(removed);
    removed.get<DestroyedBehavior>()->setHp(0);
    runtime.objectDestroyed(removed);
    if (view_) view_->setPicture(slotPicture());
}

void TowerLocationBehavior::bind() { isLock = isModeThreeOf(12); }

void TowerLocationBehavior::createView(const MapLayers& layers) {
    view_ = &layers.batch->add(std::make_shared<Sprite>(slotPicture()), TOWER_LOCATION_ZORDER);
    updateView();
    if (isLock) addLock();
    // Here the lock is only a picture: what may be built stands in the level's settings.
    if (isModeThreeOf(11)) showLock(*view_);
}

void TowerLocationBehavior::updateView() {
    if (view_) view_->setPosition(object.position());
}

void TowerLocationBehavior::removeView() {
    if (view_) view_->remove();
    if (keyImg_) keyImg_->remove();
    view_ = lockImg_ = nullptr;
    keyImg_ = nullptr;
}

void TowerLocationBehavior::addLock() {
    isLock = true;
    if (!view_) return;
    if (!lockImg_) lockImg_ = &showLock(*view_);
    lockImg_->setVisible(true);
}

void TowerLocationBehavior::unLock() {
    isLock = false;
    if (lockImg_) lockImg_->setVisible(false);
}

void TowerLocationBehavior::rattle() {
    if (!lockImg_) return;
    AudioMgr::playSound(AudioMgr::allUIEffect::Error);
    lockImg_->stopActions();
    lockImg_->setRotation(0);
    lockImg_->run(wobble(14));
}

void TowerLocationBehavior::showKey() {
    if (!keyImg_ && view_) {
        keyImg_ = &object.layers().batch->add(std::make_shared<Sprite>("ui/fight/threeMode/twelve/key.png"),
                                              HP_BAR_ZORDER);
        keyImg_->setPosition(object.position() + Vec2{0, 50});
    }
    if (keyImg_) keyImg_->setVisible(true);
}

void TowerLocationBehavior::hideKey() {
    if (keyImg_) keyImg_->setVisible(false);
}
