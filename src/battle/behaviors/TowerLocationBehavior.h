#pragma once
// What makes a place a tower slot: its picture, its lock and key, and the tower that stands on it.

#include <string>

#include "battle/behaviors/BehaviorBase.h"

class MapRuntime;
class Node;
class Sprite;

class TowerLocationBehavior : public BehaviorBase {
 public:
    static constexpr BehaviorKind kind = BehaviorKind::TowerLocation;
    using BehaviorBase::BehaviorBase;

    ObjectBase* tower = nullptr;
    // What it costs and brings is the affair of MapRuntime::buildTower and sellTower.
    ObjectBase* addTower(MapRuntime& runtime, const std::string& towerId);
    void removeTower(MapRuntime& runtime);

    // Nobody can choose a locked slot.
    bool isLock = false;
    void addLock();
    void unLock();
    // The answer to who taps it all the same.
    void rattle();
    void showKey();
    void hideKey();

    void bind() override;
    void createView(const MapLayers& layers) override;
    void updateView() override;
    void removeView() override;

 private:
    Sprite* view_ = nullptr;
    Sprite* lockImg_ = nullptr;
    Node* keyImg_ = nullptr;
};
