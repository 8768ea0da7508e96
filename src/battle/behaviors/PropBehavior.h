#pragma once
// Houses and people that a level places: they can be hurt, and leave a ruin or fade away. No level has one
// yet; whoever places the first gives it a row in BuildingProperties or NPCProperties.

#include <string>

#include "battle/behaviors/BehaviorBase.h"

class PropBehavior : public BehaviorBase {
 public:
    using BehaviorBase::BehaviorBase;
    // Its hit points are gone.
    virtual void showDestroyedStatus() = 0;
    // Null for whoever is neither.
    static PropBehavior* of(const ObjectBase& object);
};

class BuildingBehavior : public PropBehavior {
 public:
    static constexpr BehaviorKind kind = BehaviorKind::Building;
    using PropBehavior::PropBehavior;

    const std::string& getBuildingId() const { return buildingId_; }
    // An id without a row becomes that of a plain house of its side.
    void setBuildingId(const std::string& buildingId);
    // In its place stands the decoration called like the object and "Destroyed".
    void showDestroyedStatus() override;

    void bind() override;
    void reset() override { setBuildingId(buildingId_); }
    void vardump(Value& state) const override;
    bool change(const std::string& key, const Value& value) override;

 private:
    std::string buildingId_;
};

class NPCBehavior : public PropBehavior {
 public:
    static constexpr BehaviorKind kind = BehaviorKind::NPC;
    using PropBehavior::PropBehavior;

    const std::string& getNPCId() const { return npcId_; }
    void setNPCId(const std::string& npcId);
    // A ship sinks slowly, its waves are gone at once.
    void showDestroyedStatus() override;

    void bind() override;
    void reset() override { setNPCId(npcId_); }
    void vardump(Value& state) const override;
    bool change(const std::string& key, const Value& value) override;

 private:
    std::string npcId_;
};
