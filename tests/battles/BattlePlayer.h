#pragma once
// Plays a battle without a window, as fast as the machine can: orders go through the same calls as those of
// the battle's interface, and time is stepped by hand.
//
//     BattlePlayer battle({.level = 1});
//     battle.callWave();
//     battle.build("towerlocation:12", "160101");
//     while (battle.step()) {}
//     EXPECT_TRUE(battle.won);
//
// Or takes over a battle that runs on the screen.

#include <cstdint>
#include <functional>
#include <map>
#include <memory>
#include <string>

#include "battle/BattleInterface.h"

class Map;
class MapRuntime;
class Node;
class ObjectBase;
class Orders;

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
    // Chance, heroes and items as players have them by then.
    static void prepare(const Battle& battle);
    explicit BattlePlayer(const Battle& battle);
    // `frame` lets the battle go on for as long as it is told.
    BattlePlayer(MapRuntime& drawn, std::function<void(double seconds)> frame);
    // The same by somebody whose orders take their time.
    BattlePlayer(MapRuntime& drawn, std::function<void(double seconds)> frame,
                 std::unique_ptr<Orders> orders);
    ~BattlePlayer() override;

    // One frame. False when the battle is decided.
    bool step(double seconds = 1.0 / 60);

    // Whether the level allows one more of this kind.
    static bool isAllowed(const std::string& tower);
    // Each gives whether it was done: the slot is free, the level allows it, the gold is there.
    bool build(const std::string& slot, const std::string& tower);
    // A third-level tower becomes its first or second final form.
    bool upgrade(const std::string& slot, int form = 1);
    bool learn(const std::string& slot, int talent);
    bool callWave();
    // All others go through as they are.
    Orders& orders() { return *orders_; }

    bool isOver() const;
    // Of battles without a window.
    bool won = false, lost = false;
    int stars() const;
    // What monsters lost, by what struck them: "1601", "1602" and "1603" are the lines of towers, ""
    // everybody else.
    std::map<std::string, double> damage;

    Map& map() const;
    MapRuntime& runtime() const { return *runtime_; }

 private:
    void showWinLayer() override { won = true; }
    void showLoseLayer() override { lost = true; }

    // Of a battle without a window.
    std::shared_ptr<Node> scene_;
    std::unique_ptr<Map> ownMap_;
    std::unique_ptr<MapRuntime> ownRuntime_;

    std::function<void(double)> frame_;
    MapRuntime* runtime_ = nullptr;
    std::unique_ptr<Orders> orders_;
};
