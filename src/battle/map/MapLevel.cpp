// Loading a level, and writing it back.

#include <algorithm>
#include <ctime>

#include "battle/map/Map.h"
#include "battle/map/MapCamera.h"
#include "battle/map/NewAStar.h"
#include "battle/map/Path.h"
#include "battle/runtime/BattleDataManager.h"
#include "engine/data/Environment.h"
#include "engine/data/Files.h"
#include "engine/data/Log.h"
#include "engine/nodes/Stage.h"
#include "tables/LevelModule.h"
#include "tables/MonsterProperties.h"
#include "tables/WaveModule.h"

namespace {
// Paths come first: other objects may ask for them while they are made.
std::vector<Value::Entry> inLoadingOrder(const Value& objects) {
    std::vector<Value::Entry> entries = objects.record();
    std::ranges::stable_sort(entries, {}, [](const Value::Entry& entry) {
        return std::pair(!entry.first.starts_with("path:"), objectIndex(entry.first));
    });
    return entries;
}

std::string localTime() {
    const auto now = static_cast<std::time_t>(environment().clock());
    char text[20];
    std::strftime(text, sizeof text, "%Y-%m-%d %H:%M:%S", std::localtime(&now));
    return text;
}
}  // namespace

void Map::loadLevel() {
    forgetFaults(mapModuleName_);
    file_ = findResource(levelModuleFile(mapModuleName_));
    if (file_) {
        const auto text = readFile(*file_);
        fileText_ = text.value_or("");
        LevelModuleResult module =
            text ? readLevelModule(*text) : LevelModuleResult{{}, "the file cannot be read"};
        if (module.error.empty() && !module.value.isRecord()) module.error = "no map is returned";
        dataIsSound_ = module.error.empty();
        if (dataIsSound_)
            data_ = std::move(module.value);
        else
            logFault(mapModuleName_, module.error);
    }
    constexpr double widest = 10000;
    const auto isLength = [](const Value& length) {
        return length.number() >= 1 && length.number() <= widest;
    };
    const Value& size = data_["size"];
    if (isLength(size["width"]) && isLength(size["height"])) return;
    if (file_ && dataIsSound_) logFault(mapModuleName_, "size needs a width and a height of 1 to 10000");
    dataIsSound_ = !file_;
    const Size screen = stage().size();
    data_.set("size", Value::Record{{"width", screen.width}, {"height", screen.height}});
}

void Map::init() {
    size_ = {data_["size"]["width"].number(), data_["size"]["height"].number()};
    imageName_ = data_.has("imageName") ? data_["imageName"].text()
                 : dataIsSound_         ? "Map" + id_ + "Bg.png"
                                        : "";
    for (ObjectSet* set : {&objects_, &checkobjects_, &addedCheckObjs_, &removeCheckObjs_, &simpleMonsters,
                           &bossMonsters, &dayeItems_})
        set->clear();
    for (auto* list : {&heros, &soldiers, &fireTotem_}) list->clear();
    objectsByClass_.clear();
    nextObjectIndex_ = 1;
    const int complaints = errorCount();
    for (const auto& [id, state] : inLoadingOrder(data_["objects"])) loadObject(id, state);
    validateAll();
    if (errorCount() > complaints) dataIsSound_ = false;
    camera_ = std::make_unique<MapCamera>(*this);
    camera_->resetOffsetLimit();
    loadWaves();
    initGrid();
    ready_ = true;
}

// What is wrong with one object costs that object and nothing else.
void Map::loadObject(const std::string& id, const Value& state) {
    const int index = objectIndex(id);
    try {
        if (index <= 0) broken("an id is class:number");
        if (objects_.find(index)) broken("its number is taken by " + objects_.find(index)->id_);
        if (index >= firstHeroIndex && index <= lastHeroIndex) broken("its number belongs to a hero");
        newObject(id.substr(0, id.find(':')), state, id);
    } catch (const BrokenInvariant& fault) {
        logFault(mapModuleName_, id + ": " + fault.what());
    }
}

void Map::validateAll() {
    pathids_.clear();
    for (const bool paths : {true, false})
        for (ObjectBase* object : ObjectSet(objects_)) {
            if ((object->classId_ == "path") != paths) continue;
            object->validate();
            if (!object->valid_) {
                logFault(mapModuleName_,
                         std::string("Map:init() - invalid ") + (paths ? "path " : "object ") + object->id_);
                removeObject(*object);
            } else if (paths) {
                pathids_.push_back(object->id_);
            }
        }
}

void Map::loadWaves() {
    WaveModule waves = loadWaveModule(monsterModuleName_);
    // Who is unknown or would walk nowhere does not come.
    for (Wave& wave : waves.waves)
        std::erase_if(wave.groups, [&](const WaveGroup& group) {
            if (!MonsterProperties.find(group.resourceId)) {
                logFault(monsterModuleName_, "no monster is called \"" + group.resourceId + "\"");
                return true;
            }
            const std::string id = "path:" + std::to_string(group.pathId);
            const auto* path = static_cast<const Path*>(getObject(id));
            if (path && path->leadsSomewhere()) return false;
            logFault(dataIsSound_ ? monsterModuleName_ : mapModuleName_,
                     group.resourceId + " has no " + id + " to walk on");
            return true;
        });
    BattleDataManager::setMonsterData(std::move(waves));
}

Value Map::vardump() const {
    Value::Record objects;
    for (const ObjectBase* object : objects_)
        if (!object->has(BehaviorKind::Hero)) objects.emplace_back(object->id_, object->vardump());
    return Value::Record{{"objects", std::move(objects)},
                         {"size", Value::Record{{"width", size_.width}, {"height", size_.height}}},
                         {"imageName", imageName_}};
}

void Map::reset(const Value& state) {
    removeAllObjects();
    if (isViewCreated()) removeView();
    data_ = state;
    ready_ = false;
    init();
}

std::string Map::dump() const {
    std::vector<const ObjectBase*> order(objects_.begin(), objects_.end());
    std::ranges::sort(order, {}, &ObjectBase::id_);
    std::string text = "\n------------ MAP " + id_ + " ------------\n\nlocal map = {}\n\n";
    text += "map.size = {width = " + writeLevelValue(size_.width) +
            ", height = " + writeLevelValue(size_.height) + "}\n";
    text += "map.imageName = " + writeLevelValue(imageName_) + "\n\nlocal objects = {}\n";
    for (const ObjectBase* object : order) {
        if (object->has(BehaviorKind::Hero)) continue;
        const std::string written = object->dump("local object");
        if (!written.empty())
            text += "\n" + written + "\nobjects[\"" + object->id_ + "\"] = object\n\n----\n";
    }
    return text + "\nmap.objects = objects\n\nreturn map\n";
}

void Map::keepUnsaved() const {
    const std::string text = dump();
    if (text == fileText_) return;
    const auto place = environment().writableDirectory / "unsaved" / levelModuleFile(mapModuleName_);
    if (writeFile(place, text)) log("what was not saved is in \"" + place.string() + "\"");
}

std::string Map::dumpToFile() {
    const auto save = [this]() -> std::string {
        if (!file_) return "not found module file";
        if (!dataIsSound_) return "the file holds what could not be read, and is left alone";
        if (const std::string now = readFile(*file_).value_or(""); now != fileText_) {
            fileText_ = now;
            return "somebody else has changed the file; save again to write over it";
        }
        openFirstRoad();
        const std::string text = dump();
        if (const std::string error = readLevelModule(text).error; !error.empty()) return error;
        if (!writeFile(*file_, text)) return "the file cannot be written";
        fileText_ = text;
        log("save data filename \"" + file_->string() + "\" [" + localTime() + "]");
        return "";
    };
    const std::string problem = save();
    if (!problem.empty()) logError(mapModuleName_ + ": " + problem + ", dump [" + localTime() + "]");
    return problem;
}
