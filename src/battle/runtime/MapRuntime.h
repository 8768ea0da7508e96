#pragma once
// The running battle: its clock, everything that moves with it, and its end. One lives as long as the battle
// is on the screen; playing again begins afresh on the same one.
//
// Everybody calls the runtime and the runtime ticks everybody, so this header only names others. The work is
// split by subject: MapRuntime.cpp (beginning and stopping), FrameLoop.cpp, PlayObjects.cpp (who comes and
// goes), PlayAreas.cpp (tasks and mechanisms), HeroCommands.cpp (what the player orders heroes and altars),
// Commands.cpp (other orders, who is near a point), Gifts.cpp (items, what bonds bring), Endings.cpp
// (victory, defeat, pause, playing again).

#include <functional>
#include <map>
#include <memory>
#include <string>
#include <string_view>
#include <vector>

#include "engine/data/Geometry.h"
#include "engine/data/Value.h"
#include "services/PausedBattle.h"

class BossCountdown;
class BulletBase;
class DragonFlight;
class LevelRules;
class LifeLine;
class Map;
class MapRuntimeC;
class NormalMapEventHandler;
class Node;
class ObjectBase;
class RangeObject;
class Timer;
class Tomb;
class TowerLocationBehavior;
class TowerObject;
class Weather;

class MapRuntime : public PausedBattle {
 public:
    // The level's settings are those that BattleDataManager holds.
    MapRuntime(Map& map, MapRuntimeC& collisionEngine);
    virtual ~MapRuntime();
    MapRuntime(const MapRuntime&) = delete;
    MapRuntime& operator=(const MapRuntime&) = delete;

    // Sets the clock to 0, readies every object and offers the first wave; then play may start.
    void preparePlay();
    void startPlay();
    void stopPlay();
    // One frame. Nothing before the start and during a pause.
    void tick(double dt);

    // For whoever follows the battle from outside; events are those of MapEvent.h.
    std::function<void(std::string_view event, const ObjectBase* object, const ObjectBase* other)> onEvent;
    void tell(std::string_view event, const ObjectBase* object = nullptr,
              const ObjectBase* other = nullptr) const {
        if (onEvent) onEvent(event, object, other);
    }

    Map& map_;
    const std::unique_ptr<NormalMapEventHandler> handler_;
    LevelRules& rules() const { return *rules_; }
    Weather& weather() const { return *weather_; }
    const std::unique_ptr<BossCountdown> bossCountdown;
    const int gameLv, gameMode;
    bool starting_ = false;  // play is on
    bool over_ = false;      // decided: nobody is hurt any more
    bool paused_ = false;
    double time_ = 0;           // seconds of battle time
    double _gameStartTime = 0;  // when the first wave started

    // --- Who comes and goes (PlayObjects.cpp)
    ObjectBase* newObject(const std::string& classId, Value state);
    // A unit was killed, a tower torn down.
    void objectDestroyed(ObjectBase& object);
    // A monster that reached the exit brings no gold and leaves no body.
    void removeObject(ObjectBase& object, bool hasReachedExit = false);
    // Puts a unit somewhere else at a stroke: whoever fought it or saw it has to meet it anew.
    void relocate(ObjectBase& unit, Vec2 to);
    // Puts its view on the map too.
    void addBullet(std::unique_ptr<BulletBase> bullet);
    // A boss that has taken off crosses the map.
    void addBingLong(ObjectBase& dragon);
    // Runs on battle time; playing again drops it.
    void addTimer(double delay, std::function<void()> callback);

    // Towers that the player built, in the order of their building.
    struct BuiltTower {
        ObjectBase* tower;
        ObjectBase* slot;
        Vec2 centre;
        double tapRadius;
    };
    std::vector<BuiltTower> towers_;
    std::vector<ObjectBase*> soldierTowers_;  // altars
    std::vector<ObjectBase*> specialTowers_;  // placed by the level
    // Of heroes who wait for their return.
    std::vector<std::unique_ptr<Tomb>> tombs;
    // Null while this hero lives, and until the stone stands.
    Tomb* tombOf(const std::string& hero) const;

    // --- What the player orders heroes and altars (HeroCommands.cpp)
    // The point becomes the hero's post. Nothing for the dead and the stunned.
    void moveSingleHeroTo(ObjectBase& hero, Vec2 to);
    // All of them, side by side.
    void moveMasterTo(Vec2 to);
    // All go on an errand. While they are away another one has to wait.
    void heroDoTask(RangeObject& task);
    RangeObject* nowHeroTask = nullptr;
    double taskSpentTime = 0;  // s of work that are left
    // In place of those whom this summon, 1 to 3, has sent before.
    void callTowerSoldier(ObjectBase& altar, int summon, Vec2 to);
    // Takes gold from every monster near a full altar; all altars then begin anew.
    void plunder(TowerObject& altar);
    // What that would bring now.
    int plunderGold(TowerObject& altar);
    // Guards the place for as long as it lives.
    ObjectBase* newSoldier(const std::string& id, Vec2 place);

    // --- What the player orders for slots (Commands.cpp). Whoever gives the order sees to it that the level
    // allows it and the gold is there; here it is paid.
    void buildTower(TowerLocationBehavior& slot, const std::string& tower);
    void upgradeTower(TowerObject& tower, const std::string& next);
    // The next level of its talent 1 or 2.
    void learnTalent(TowerObject& tower, int index);
    void sellTower(TowerLocationBehavior& slot);
    // Nobody has asked for it: its price comes back, and nothing for its talents.
    void loseTower(TowerLocationBehavior& slot);

    // --- Other orders (Commands.cpp)
    // Tasks and mechanisms that a tap reaches now.
    std::vector<RangeObject*> canTouchRanges;
    // A hero's skill that waits for its place on the map; empty for none.
    std::string selectedSkillId;
    void selectOneSkill(const std::string& skill);
    // A mechanism casts one of its skills and rests.
    void releaseRangeSkill(RangeObject& range, const std::string& skill);
    // One of the player's items, 1 to 3, from his stock unless it is a gift. Whoever gives the order has
    // looked whether he has one.
    void useItem(int item, bool isFree);
    // What a bond has dropped, FLY_BTN_TYPE_...; a weather brings itself.
    void pickUp(int flyBtnType, int weather = 0);
    // A wave was called so many ms before its time.
    void dealQuickPass(double leftTime);

    // Living units and towers within a distance of a point: all, the enemies of a unit, those of a camp.
    std::vector<ObjectBase*> getRangeTargets(Vec2 centre, double range) const;
    std::vector<ObjectBase*> getRangeEnemies(const ObjectBase& unit, Vec2 centre, double range) const;
    std::vector<ObjectBase*> getRangeEnemies(int campId, Vec2 centre, double range) const;
    // Somewhere on the monsters' way, never at its ends.
    Vec2 getOneRandomPathPoint() const;

    // --- The end, and what suspends it (Endings.cpp)
    // After lives were lost.
    void checkHp();
    // The battle is lost, and so many seconds later everybody sees it.
    void expectDefeat(double after);
    // Whether everything that was to come is gone, and nobody is on his way who could still lose the battle.
    bool checkPassGame() const;
    // All monsters of the running waves are out.
    bool roundAllMonsterAppeared = false;
    void setRoundMonsterFinished(bool finished);
    // Whichever comes first decides the battle.
    void winGame();
    void loseGame();
    bool isPaused() const override { return paused_; }
    void pausePlay() override;
    void resumePlay() override;
    void restart() override;
    void stopMusicAndSound();
    // A bridge that a wave has opened.
    void addRoad(std::shared_ptr<Node> road);

 private:
    std::vector<ObjectBase*> whomToPlunder(TowerObject& altar);
    void clearSlot(TowerLocationBehavior& slot, int gold);
    void tickStates(double dt);
    void tickHeroes(double dt);
    void makeElbowRoom(std::vector<ObjectBase*> heroes, double dt);
    void tickMonsters(double dt);
    void tickTowers(double dt);
    void tickIncome(TowerObject& tower, double dt);
    void tickCollisions();
    void tickBullets(double dt);
    void tickTombs(double dt);
    void tickBosses(double dt);
    void tickTimers(double dt);
    void dealLoveRival(double dt);
    void tickTasks();
    void checkHeroTaskOver(double dt);
    void endTask(double goldFactor);
    void tickMechanisms(double dt);
    void findOpponent(ObjectBase& hero);
    static void goBackToPost(ObjectBase& hero);

    // Once a frame. The first time that all is done, victory is certain: it is reported, and its pages
    // follow.
    void checkVictory();
    bool isAnybodyComing() const;
    bool decide();
    void removeMonster(ObjectBase& monster, bool hasReachedExit);
    void rewardKill(ObjectBase& monster);
    void feedTowers(const ObjectBase& monster);
    void removeHero(ObjectBase& hero);
    void forget(ObjectBase& unit);
    void fall(ObjectBase& object, std::function<void()> gone);
    template <class Do>
    void forEachAnimated(Do call);

    MapRuntimeC& collisionEngine_;
    double lastSecond_ = 0;    // when the waves were last looked after
    double loveRivalTime = 0;  // s since the last smile
    std::vector<std::unique_ptr<BulletBase>> bullets_;
    std::vector<std::unique_ptr<DragonFlight>> flights_;
    std::vector<Timer> timers_;
    std::vector<std::shared_ptr<Node>> addRoads;
    std::map<const RangeObject*, std::unique_ptr<LifeLine>> taskBars_;  // the time that tasks are open
    const std::unique_ptr<LevelRules> rules_;
    const std::unique_ptr<Weather> weather_;
    bool isDefeatNear_ = false, isVictoryNear_ = false;
    int heirs_ = 0;  // deaths that still play and will set somebody free
};
