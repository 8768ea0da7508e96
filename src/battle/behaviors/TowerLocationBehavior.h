#pragma once
// What makes a place a tower slot: its picture, its lock and key, and the tower on it.

#include <string>

#include "battle/behaviors/BehaviorBase.h"

class Node;
class Sprite;

class TowerLocationBehavior : public BehaviorBase {
 public:
    static constexpr BehaviorKind kind = BehaviorKind::TowerLocation;
    using BehaviorBase::BehaviorBase;

    ObjectBase* tower = nullptr;
    bool isLock = false;

    void createView(const MapLayers& layers) override;
    void updateView() override;
    void removeView() override;

 private:
    Sprite* view_ = nullptr;
};
