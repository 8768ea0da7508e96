#include "battle/map/RangeObject.h"

#include <algorithm>
#include <cmath>

#include "battle/map/Map.h"
#include "battle/map/MapConstants.h"
#include "battle/map/Path.h"
#include "battle/skills/SkillFactory.h"
#include "engine/data/Log.h"
#include "engine/nodes/Node.h"
#include "services/GlobalData.h"
#include "services/math2d.h"

namespace {
RangeObjectRow areaOf(const std::string& defineId) {
    return RangeObjectsProperties.get(defineId).value_or(RangeObjectRow());
}
bool isJungleItem(const RangeObjectRow& area) { return area.rangeType == DAYE_RANGE; }

// Errands are offered in the middle of a battle.
bool isLaterTask(const RangeObjectRow& area) { return area.rangeType == TASK_RANGE && area.appearTime > 0; }

// Roles that only the map editor shows, with signs of its own.
bool isNeverSeen(int rangeType) {
    return rangeType == BORN_RANGE || rangeType == END_RANGE || rangeType == JUMP_RANGE ||
           rangeType == HERO_BORN_RANGE;
}

Value textList(const std::vector<std::string>& texts) { return Value::List(texts.begin(), texts.end()); }
}  // namespace

RangeObject::RangeObject(std::string id, Value state, Map& map)
    : StaticObject(std::move(id), std::move(state), map), area(areaOf(defineId_)) {
    for (const std::string& problem : layOver(area, state_)) logError(id_ + ": " + problem);
    if (radius_ <= 0) radius_ = DEFAULT_RADIUS;
    if (area.rangeType == SKILL_RANGE) _clickCD = area.rangeClickCD, _canTouch = false;
    if (isLaterTask(area)) _canTouch = false;
}

void RangeObject::init() {
    StaticObject::init();
    if (area.rangeType == HERO_BORN_RANGE) createHeroes();
}

// A hero keeps the place of its seat, also when a seat before it is empty.
void RangeObject::createHeroes() {
    if (!map_.heros.empty()) return;
    const std::vector<Vec2> places = Map::calPos(x_, y_);
    const GlobalData::LineUp lineUp = GlobalData::getHeroInFight();
    for (std::size_t seat = 0; seat < lineUp.size(); ++seat) {
        if (lineUp[seat].empty()) continue;
        const auto [x, y] = places[seat];
        map_.newHero(Value::Record{{"defineId", lineUp[seat]},
                                   {"behaviors", "HeroBehavior"},
                                   {"x", x},
                                   {"y", y},
                                   {"patrolX", x},
                                   {"patrolY", y}});
    }
}

bool RangeObject::change(const std::string& key, const Value& value) {
    if (StaticObject::change(key, value)) return true;
    if (!layOver(area, Value::Record{{key, value}}).empty()) return false;
    state_.set(key, value);
    if (key == "imageName") changeView(value.text());
    if (key == "radius") setRadius(area.radius);
    return true;
}

void RangeObject::setRadius(double radius) {
    radius_ = std::round(std::clamp<double>(radius, MIN_RADIUS, MAX_RADIUS));
}

std::vector<std::string> RangeObject::getPathIds() const {
    std::vector<std::string> ids;
    for (const ObjectBase* object : map_.getObjectsByClassId("path")) {
        const auto& path = static_cast<const Path&>(*object);
        if (path.leadsSomewhere() && math2d::dist(position(), path.getPoint(1)) <= radius_)
            ids.push_back(path.id_);
    }
    return ids;
}

void RangeObject::cast(const std::string& skill) {
    if (const auto known = SkillFactory::autoSkill(skill))
        SkillFactory::releaseSkill({.runtime = *mapRuntime_,
                                    .skill = known,
                                    .skillType = SKILL_TYPE_AUTO,
                                    .source = this,
                                    .point = position()});
}

void RangeObject::setDebugViewEnabled(bool enabled) {
    StaticObject::setDebugViewEnabled(enabled);
    if (isLaterTask(area) && !_canTouch) setVisible(enabled);
}

bool RangeObject::concerns(const ObjectBase& unit) const {
    const bool isHero = unit.has(BehaviorKind::Hero);
    return unit.has(BehaviorKind::Monster) || (isHero && area.rangeType == SLOW_DOWN_RANGE);
}

std::shared_ptr<Node> RangeObject::makeView() {
    if (isNeverSeen(area.rangeType)) return nullptr;
    auto view = StaticObject::makeView();
    view->setVisible(!isLaterTask(area) || map_.isDebugViewEnabled());
    return view;
}

// Treetops and arches cover those who pass below.
Node* RangeObject::viewLayer() const {
    const bool covers =
        isJungleItem(area) && area.dayeType == DAYE_TYPE_ONE && imageName_.find("png") != std::string::npos;
    return covers ? layers().marks : layers().batch;
}

Value RangeObject::vardump() const {
    Value state = StaticObject::vardump();
    const auto keep = [&state](const char* key, double number) {
        if (number != 0) state.set(key, number);
    };
    state.set("radius", radius_);
    state.set("radiusOffsetY", radiusOffsetY_);
    state.set("offsetY", offsetY_);
    state.set("rangeType", area.rangeType);
    state.set("pathIds", textList(getPathIds()));
    state.set("gateId", state_["gateId"].integer());
    state.set("campId", state_["campId"].integer(NPC_CAMP));
    if (!imageName_.empty()) state.set("imageName", imageName_);
    keep("delayTime", area.delayTime);
    keep("rangeClickCD", area.rangeClickCD);
    keep("spendTime", area.spendTime);
    keep("awardCount", area.awardCount);
    keep("appearTime", area.appearTime);
    if (!area.skillId.empty()) state.set("skillId", textList(area.skillId));
    if (isJungleItem(area)) {
        keep("dayeType", area.dayeType);
        keep("checkCD", area.checkCD);
        keep("random", area.random);
        keep("addGold", area.addGold);
        if (!area.checkWave.empty())
            state.set("checkWave", Value::List(area.checkWave.begin(), area.checkWave.end()));
    }
    // What else the level says stays: 0 in place of a sort's gold, and what nothing in the game reads.
    for (const auto& [key, value] : state_.record())
        if (!state.has(key)) state.set(key, value);
    return state;
}
