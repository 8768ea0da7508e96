#pragma once
// One battle's map: it loads a level, owns everything that stands there, and keeps the lists by which the
// battle goes through it. It shows itself through a camera and finds ways along its roads.
//
// The work is split by subject: Map.cpp (objects coming and going), MapLevel.cpp (loading and saving a
// level), MapPaths.cpp (roads and ways), MapView.cpp (what is seen).

#include <filesystem>
#include <functional>
#include <limits>
#include <map>
#include <memory>
#include <optional>
#include <string>
#include <string_view>
#include <vector>

#include "battle/map/MapLayers.h"
#include "battle/map/ObjectSet.h"
#include "engine/data/Geometry.h"
#include "engine/data/Value.h"

class BattleInterface;
class MapCamera;
class MapRuntime;
class NewAStar;
class Node;
class Path;
class RangeObject;
class Road;

// A hero's skill that the player drops on the map.
struct ManualSkill {
    std::string id;
    double full, left;  // ms of its cooldown
    int CDplace;        // skills with the same number rest together
};

class Map {
 public:
    // `id` is "A0001", `modeId` 1 to 3. A debug map can be edited.
    Map(std::string id, int modeId, bool debug);
    ~Map();
    Map(const Map&) = delete;
    Map& operator=(const Map&) = delete;

    // Puts up what the level says: before anything else, and again after removeAllObjects().
    void init();

    const std::string& getId() const { return id_; }
    Size getSize() const { return size_; }
    MapCamera& getCamera() const { return *camera_; }
    bool isDebug() const { return debug_; }
    bool isDebugViewEnabled() const { return debugViewEnabled_; }
    void setDebugViewEnabled(bool enabled);

    // --- Objects. An id has the form "class:index"; without one the next free index is taken. Gives nothing
    // for an object that turns out invalid.
    ObjectBase* newObject(const std::string& classId, Value state, std::string id = {});
    // With the lowest number that nobody has, from this one on.
    std::string freeId(const std::string& classId, int index) const;
    // Does something that may make it an object of another sort: it leaves all lists and its view meanwhile,
    // and begins anew. For the map editor.
    void change(ObjectBase& object, const std::function<void()>& how);
    // Out of all lists at once; heros and soldiers are for those who fill them.
    void removeObject(ObjectBase& object);
    void removeAllObjects();
    // Called at the start of each frame: frees ways that have been walked, and what an earlier battle on this
    // map has left behind.
    void forgetFormerObjects();

    bool isObjectExists(std::string_view id) const { return getObject(id) != nullptr; }
    ObjectBase* getObject(std::string_view id) const { return objects_.find(id); }
    const ObjectSet& getAllObjects() const { return objects_; }
    const ObjectSet& getObjectsByClassId(std::string_view classId) const;
    std::vector<RangeObject*> getRanges(int rangeType) const;

    ObjectSet objects_;
    // Whoever takes part in collision, and what came to it and left it since the engine last asked.
    ObjectSet checkobjects_, addedCheckObjs_, removeCheckObjs_;
    ObjectSet simpleMonsters, bossMonsters;
    ObjectSet dayeItems_;               // jungle items
    std::vector<ObjectBase*> heros;     // of the line-up, the dead included
    std::vector<ObjectBase*> soldiers;  // summoned ones, fire totems too
    std::vector<ObjectBase*> fireTotem_;
    std::vector<ManualSkill> manualSkills;

    // --- Heroes
    // Of the line-up when the level is put up; later one that comes back takes the place of the dead one of
    // the same kind, and nothing comes when there is none.
    ObjectBase* newHero(Value state, MapRuntime* mapRuntime = nullptr, bool isRelive = false);
    const std::vector<ObjectBase*>& getHero() const { return heros; }
    // The line-up anew, at its start: the map editor has moved that.
    void gatherHeroes();
    // Where heroes wait while they are away.
    static constexpr Vec2 offTheMap{10000, 10000};
    // Where three heroes stand around a point.
    static std::vector<Vec2> calPos(double x, double y);

    // --- Waves. A new one may wake what lies on the map. The battle is won when as many monsters are gone as
    // were announced.
    void startRound(int round);
    void resetTotalMonsterCountInThisMap() { totalMonsterCount_ = 0; }
    void addTotalMonsterCountInThisMap(int count) { totalMonsterCount_ += count; }
    int getTotalMonsterCountInThisMap() const { return totalMonsterCount_; }
    void resetDestroyedMonsterCount() { destroyedMonsterCount_ = 0; }
    void addDestroyedMonsterCount() { ++destroyedMonsterCount_; }
    int getDestroyedMonsterCount() const { return destroyedMonsterCount_; }

    // --- Ways
    // The paths that the level draws, by id.
    const std::vector<std::string>& getPathIds() const { return pathids_; }
    // How much of such paths, from their beginnings to so far, a tower reaches from there.
    double reachedFrom(Vec2 place, const std::vector<std::string>& paths,
                       double farthest = std::numeric_limits<double>::max()) const;
    bool isWalkable(double x, double y) const;
    void addAstarLoad(const Road& road);
    // A new path for one walk of a hero, or nothing where no way leads.
    Path* newAstarPath(double x1, double y1, double x2, double y2);
    // Removes a path that was made for one use; gives whether it did.
    bool checkUnbindPath(std::string_view pathId);

    // --- Its view, inside a node that belongs to the scene
    void createView(Node& parent);
    void removeView();
    void updateView();
    // Views follow their units: once a frame, after everybody has moved.
    void placeViews();
    // Whether all of its body is seen: monsters come from beyond the edges.
    bool shows(const ObjectBase& unit) const;
    bool isViewCreated() const { return layers_.batch != nullptr; }
    void setAllObjectsZOrder();
    Node* getBackgroundLayer() const { return background_; }
    Node* getBatchLayer() const { return layers_.batch; }
    Node* getMarksLayer() const { return layers_.marks; }
    Node* getDebugLayer() const { return layers_.debug; }
    void enableIgnoredMove(bool ignored);

    // The battle's interface; one that does nothing until somebody sets another.
    BattleInterface* uiLayer;
    void setUILayer(BattleInterface& ui) { uiLayer = &ui; }

    // --- The level as data
    Value vardump() const;
    // Puts up another state of the level. The view is gone afterwards.
    void reset(const Value& state);
    std::string dump() const;
    // Over the file that was read. Gives what went wrong, and then the old file stands; empty when it is
    // saved.
    std::string dumpToFile();
    // What was edited and not saved, in "unsaved" beside the player's progress.
    void keepUnsaved() const;
    const std::string& mapModuleName() const { return mapModuleName_; }
    const std::string& imageName() const { return imageName_; }
    Road* newRoad();

 private:
    // Of the line-up's heroes; nothing else ever has them.
    static constexpr int firstHeroIndex = 101, lastHeroIndex = 103;

    void loadLevel();
    void loadObject(const std::string& id, const Value& state);
    void loadWaves();
    void validateAll();
    void openFirstRoad();
    void initGrid();
    void addLevelEffects();
    void enlist(ObjectBase& object);
    void delist(ObjectBase& object);

    std::string id_;
    int modeId_;
    bool debug_, debugViewEnabled_, ready_ = false;
    std::string mapModuleName_, monsterModuleName_, imageName_;
    Value data_;
    std::optional<std::filesystem::path> file_;
    std::string fileText_;     // as we have read or written it
    bool dataIsSound_ = true;  // else the file holds something that we could not read, and is left alone
    Size size_;
    int nextObjectIndex_ = 1;
    int totalMonsterCount_ = 0, destroyedMonsterCount_ = 0;
    std::vector<std::string> pathids_;
    std::map<std::string, ObjectSet, std::less<>> objectsByClass_;
    std::vector<std::unique_ptr<ObjectBase>> owned_, former_;
    bool formerWaited_ = false;
    std::unique_ptr<MapCamera> camera_;
    std::unique_ptr<NewAStar> newGrid_;
    Node* background_ = nullptr;
    MapLayers layers_;
};
