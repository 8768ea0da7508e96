#pragma once
// A circle on the map that acts on whoever is inside: it hurts or heals at a steady beat, lays states, and
// changes attributes for as long as somebody stays. It lies where it was made until its time is over, or it
// is an aura that goes with its owner and ends with him.

#include <memory>
#include <vector>

#include "battle/map/Range.h"
#include "tables/AreaProperties.h"

class Sprite;
struct SkillRow;

class AreaObject : public Range {
 public:
    AreaObject(std::string id, Value state, Map& map) : Range(std::move(id), std::move(state), map) {}

    // `skill` has brought it, `source` casts it; an aura follows the source.
    void begin(AreaRow area, std::shared_ptr<const SkillRow> skill, ObjectBase* source);
    bool isAureole() const;
    ObjectBase* source() const { return src; }

    // One frame, before states are gone through.
    void tickArea(double dt);
    void areaOver();

    // A monster may come up from below, or fall from the sky, while it stands in a cloud.
    bool concerns(const ObjectBase& unit) const override;
    void objectEnterRange(ObjectBase& unit) override;
    void objectExitRange(ObjectBase& unit) override;
    void removeView() override;

 private:
    void showGround();
    void layFlat(Node& layer, const std::string& image);
    void growUp(Node& layer);
    void showOn(ObjectBase& unit) const;
    void takeFrom(ObjectBase& unit) const;
    void objectLeaveArea(ObjectBase& unit) const;
    void follow();
    // Whether the next of these waves is due and lucky.
    bool isWave(int& index, double interval, double chance) const;
    void strike(ObjectBase& unit) const;
    void layState(ObjectBase& unit) const;

    AreaRow areaConfig;
    std::shared_ptr<const SkillRow> skillConfig;
    ObjectBase* src = nullptr;
    std::vector<ObjectBase*> targets;  // who is inside
    double time = 0, liveTime = 0;     // s; a life that is not above 0 has no end
    double attack = 0;
    int attackIndex = 0, addStateIndex = 0;
    std::shared_ptr<Node> areaBg;
    int soundHandler = 0;
};
