#pragma once
// Plays a battle without a window, as fast as the machine can: orders go through the same calls as those of
// the battle's interface, and time is stepped by hand.
//
//     BattlePlayer battle({.level = 1});
//     battle.callWave();
//     battle.build("towerlocation:12", "160101");
//     while (battle.step()) {}
//     EXPECT_TRUE(battle.won);

#include <cstdint>
#include <map>
#include <memory>
#include <string>

#include "battle/BattleInterface.h"

class Map;
class MapRuntime;
class Node;
class ObjectBase;

class BattlePlayer : private BattleInterface {
 public:
    struct Battle {
        int level = 1;
        int mode = 1;
        int difficulty = 1;  // of mode 1: easy or hard
        std::uint64_t seed = 1;
        // With the heroes and items that one usually has by then; else with those of the profile.
        bool isPrepared = true;
    };
    // Whether the level exists in this mode.
    static bool canPlay(const Battle& battle);
    explicit BattlePlayer(const Battle& battle);
    ~BattlePlayer() override;

    // One frame. False when the battle is decided.
    bool step(double seconds = 1.0 / 60);

    // Whether the level allows one more of this kind.
    static bool isAllowed(const std::string& tower);
    // Each gives whether it could be done: the slot is free, the level allows it, the gold is there.
    bool build(const std::string& slot, const std::string& tower);
    // A third-level tower becomes its first or second final form.
    bool upgrade(const std::string& slot, int form = 1);
    bool learn(const std::string& slot, int talent);
    bool callWave();

    bool isOver() const { return won || lost; }
    bool won = false, lost = false;
    int stars() const;
    // What monsters lost, by what struck them: "1601", "1602" and "1603" are the lines of towers, ""
    // everybody else.
    std::map<std::string, double> damage;

    Map& map() const { return *map_; }
    MapRuntime& runtime() const { return *runtime_; }

 private:
    void showWinLayer() override { won = true; }
    void showLoseLayer() override { lost = true; }

    std::shared_ptr<Node> scene_;
    std::unique_ptr<Map> map_;
    std::unique_ptr<MapRuntime> runtime_;
};
