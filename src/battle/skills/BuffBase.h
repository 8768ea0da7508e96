#pragma once
// States that units and towers carry for a while: stuns, poison, shields, haste. A unit has one in each of
// its numbered slots. Attributes are never changed for good: each frame they are worked out anew from
// `originalPro_` and everything that the unit carries, so that whatever leaves, leaves nothing behind.
//
// BuffBase.cpp holds how states come, go on and leave, BuffStates.cpp what the special ones do to a unit.

#include <map>
#include <memory>
#include <string>
#include <vector>

#include "engine/data/Geometry.h"
#include "tables/BuffProperties.h"

class Node;
class ObjectBase;
struct SkillRow;

struct TimeBuff {
    BuffRow row;
    std::shared_ptr<const SkillRow> skill;  // that laid it; may be none
    double age = 0;                         // s
    double beatAmount = 0;                  // damage or healing of each beat, settled when it was laid
    int beats = 0;                          // so far
    int taps = 0;                           // of the player, who wants it off
    std::vector<int> impacted;              // whom its charge has struck, by index
    Vec2 disappearedAt;
    std::shared_ptr<Node> view;
    bool isOn = true;
};

struct UnitBuffs {
    // Shared, because a beat may take off the very state that beats.
    std::map<int, std::shared_ptr<TimeBuff>> timeBuff_;              // by slot
    std::map<std::string, std::vector<AttributeChange>> rangeBuff_;  // by the area that gives them
    std::map<std::string, std::weak_ptr<Node>> areaImages;           // what these show on it
    // What the last shield has taken, and what it can take.
    double absorbed = 0, absorbedMost = 0;
};

namespace BuffBase {
// As the bonds of this battle have it. A stronger state in the same slot stays, any other makes way. The dead
// take none.
void addTimeBuff(ObjectBase& unit, const std::string& buff, ObjectBase* giver,
                 std::shared_ptr<const SkillRow> skill = {});
void clearOneTimeBuff(ObjectBase& unit, int occupied);
// All of this type, BUFF_TYPE_...
void clearAllTimeBuff(ObjectBase& unit, int buffType);
void clearEveryTimeBuff(ObjectBase& unit);
bool hasTimeBuff(const ObjectBase& unit, int occupied);
bool hasHarmfulBuff(const ObjectBase& unit);

// What an area changes in whoever stands in it; areas with the same id count once.
void setRangeBuff(ObjectBase& unit, const std::string& area, std::vector<AttributeChange> changes);
void clearRangeBuff(ObjectBase& unit, const std::string& area);

// One frame of everything that the unit carries.
void tickBuffBase(ObjectBase& unit, double seconds);
// Works out the attributes anew; the walk layer stays, which others set too.
void updateBuffData(ObjectBase& unit);

// What shields leave of a blow.
double absorbDamage(ObjectBase& unit, double amount);
// The factor by which this one hurts the unit more than others do; nobody in particular does not.
double weakness(const ObjectBase& unit, const ObjectBase* attacker);
// What hurts whoever strikes the unit.
std::vector<PowerChance> reboundAttacks(const ObjectBase& unit);
}  // namespace BuffBase
