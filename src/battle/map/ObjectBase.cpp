#include "battle/map/ObjectBase.h"

#include <algorithm>
#include <charconv>
#include <cmath>

#include "battle/behaviors/BehaviorFactory.h"
#include "battle/behaviors/DestroyedBehavior.h"
#include "battle/behaviors/HeroBehavior.h"
#include "battle/map/Map.h"
#include "battle/map/MapConstants.h"
#include "battle/skills/BuffBase.h"
#include "battle/skills/UnitSkills.h"
#include "engine/data/Log.h"
#include "tables/LevelModule.h"

namespace {
ClassIndex classIndexOf(std::string_view classId) {
    if (classId == "path") return kMapObjectClassIndexPath;
    if (classId == "range" || classId == "rangeobject" || classId == "areaobject")
        return kMapObjectClassIndexRange;
    if (classId == "towerlocation" || classId == "static" || classId == "towerobject")
        return kMapObjectClassIndexStatic;
    return kMapObjectClassIndexNone;
}

// "FireBehavior, MovableBehavior" or a list of such names.
std::vector<std::string> behaviorNames(const Value& written) {
    std::vector<std::string> names;
    const auto add = [&](std::string_view name) {
        const auto first = name.find_first_not_of(" \t\n");
        if (first == std::string_view::npos) return;
        names.emplace_back(name.substr(first, name.find_last_not_of(" \t\n") - first + 1));
    };
    std::string_view text = written.text();
    while (!text.empty()) {
        const auto comma = std::min(text.find(','), text.size());
        add(text.substr(0, comma));
        text.remove_prefix(std::min(comma + 1, text.size()));
    }
    for (const Value& name : written.list()) add(name.text());
    return names;
}

const BehaviorRow& behaviorRow(int place) { return BehaviorFactory::row(static_cast<BehaviorKind>(place)); }
}  // namespace

int objectIndex(std::string_view id) {
    const std::string_view digits = id.substr(std::min(id.find(':') + 1, id.size()));
    int index = 0;
    const auto [end, error] = std::from_chars(digits.data(), digits.data() + digits.size(), index);
    return error == std::errc() && end == digits.data() + digits.size() ? index : 0;
}

ObjectBase::ObjectBase(std::string id, Value state, Map& map)
    : id_(std::move(id)),
      classId_(id_.substr(0, id_.find(':'))),
      index_(objectIndex(id_)),
      classIndex_(classIndexOf(classId_)),
      map_(map),
      state_(std::move(state)),
      defineId_(state_["defineId"].text()),
      x_(std::round(state_["x"].number())),
      y_(std::round(state_["y"].number())),
      offsetX_(std::round(state_["offsetX"].number())),
      offsetY_(std::round(state_["offsetY"].number())),
      patrolX_(std::round(state_["patrolX"].number())),
      patrolY_(std::round(state_["patrolY"].number())),
      viewZOrdered_(state_["viewZOrdered"].flag(true)),
      behaviors_(behaviorNames(state_["behaviors"])),
      flipSprite_(state_["flipSprite"].flag()),
      zorder_(state_["zorder"].integer(DEFAULT_OBJECT_ZORDER)) {
    const bool isTable = state_.isRecord() || (state_.isList() && state_.size() == 0);
    if (!isTable) broken("ObjectBase:ctor() - invalid state");
}

ObjectBase::~ObjectBase() = default;

double ObjectBase::given(std::string_view key, double row) const { return state_[key].number(row); }
std::string ObjectBase::given(std::string_view key, const std::string& row) const {
    const Value& own = state_[key].isList() ? state_[key][0] : state_[key];
    return own.isText() ? own.text() : row;
}

void ObjectBase::init() {
    for (const std::string& name : behaviors_) bindBehavior(name);
}

bool ObjectBase::setState(ObjectState state) {
    if (state == curState) return false;
    lastState = curState;
    curState = state;
    return true;
}

// --- Behaviours

bool ObjectBase::hasBehavior(std::string_view name) const {
    for (int i = 0; i < behaviorCount; ++i)
        if (bound_[i] && behaviorRow(i).name == name) return true;
    return false;
}

void ObjectBase::bindBehavior(std::string_view name) {
    if (!map_.isDebug() && name.find("Editor") != std::string_view::npos) return;
    const BehaviorRow& row = BehaviorFactory::row(name);
    if (has(row.kind)) return;
    for (const BehaviorKind needed : row.depends) bindBehavior(BehaviorFactory::row(needed).name);
    auto& place = bound_[static_cast<int>(row.kind)];
    place = row.make(*this);
    place->bind();
}

void ObjectBase::unbindBehavior(std::string_view name) {
    const std::string wrong = "ObjectBase:unbindBehavior() - behavior " + std::string(name);
    if (!hasBehavior(name)) broken(wrong + " not binding");
    const BehaviorKind kind = BehaviorFactory::row(name).kind;
    for (int i = 0; i < behaviorCount; ++i)
        if (bound_[i] && std::ranges::count(behaviorRow(i).depends, kind) > 0)
            broken(wrong + " depends by other binding");
    auto& place = bound_[static_cast<int>(kind)];
    place->unbind();
    place.reset();
}

void ObjectBase::resetAllBehaviors() {
    std::vector<int> order;
    for (int i = 0; i < behaviorCount; ++i)
        if (bound_[i]) order.push_back(i);
    std::ranges::stable_sort(order, std::ranges::greater(), [](int i) { return behaviorRow(i).priority; });
    for (const int i : order) bound_[i]->reset();
}

bool ObjectBase::isDestroyed() const {
    const auto* life = get<DestroyedBehavior>();
    return life && life->isDestroyed();
}

bool ObjectBase::isStunned() const {
    const auto* hero = get<HeroBehavior>();
    return _isComa || (hero && hero->leftFrom);
}

// --- What the object does as a whole

void ObjectBase::tick(double seconds) {
    for (const auto& behavior : bound_)
        if (behavior) behavior->tick(seconds);
}
void ObjectBase::validate() {
    for (const auto& behavior : bound_)
        if (behavior) behavior->validate();
}
void ObjectBase::preparePlay() {
    for (const auto& behavior : bound_)
        if (behavior) behavior->preparePlay();
}

Value ObjectBase::vardump() const {
    Value state = Value::Record{{"x", x_}, {"y", y_}, {"tag", tag_}};
    std::vector<std::string> names;
    for (int i = 0; i < behaviorCount; ++i)
        if (bound_[i] && behaviorRow(i).isSaved) names.emplace_back(behaviorRow(i).name);
    std::ranges::sort(names);
    if (!names.empty()) state.set("behaviors", Value::List(names.begin(), names.end()));
    // What the level says of its look, in place of the tables.
    for (const char* key : {"imageName", "mainID", "offsetX", "offsetY", "radius", "radiusOffsetX",
                            "radiusOffsetY", "scale", "staticIndex", "viewZOrdered", "zorder"})
        if (state_.has(key)) state.set(key, state_[key]);
    for (const auto& behavior : bound_)
        if (behavior) behavior->vardump(state);
    return state;
}

std::string ObjectBase::dump(const std::string& label) const {
    return label + " = " + writeLevelValue(vardump());
}

bool ObjectBase::change(const std::string& key, const Value& value) {
    if (key == "flipSprite") {
        setFlipSprite(value.flag());
        return true;
    }
    return std::ranges::any_of(
        bound_, [&](const auto& behavior) { return behavior && behavior->change(key, value); });
}
