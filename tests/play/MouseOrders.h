#pragma once
// Gives a battle's orders as a hand does: the map is pulled until the place is free, rings are opened and
// their buttons tapped. All of it takes time, and what has changed meanwhile may thwart it; then nothing was
// ordered.
//
//     MouseOrders hand(player);
//     hand.build(slot, "160101");

#include <optional>
#include <string>

#include "battles/Orders.h"
#include "support/Player.h"

class BattleUI;

class MouseOrders : public Orders {
 public:
    // In the battle that is on the screen.
    explicit MouseOrders(Player& player);

    void callWave() override;
    bool build(TowerLocationBehavior& slot, const std::string& tower) override;
    bool upgrade(TowerObject& tower, const std::string& next) override;
    bool learn(TowerObject& tower, int talent) override;
    void send(ObjectBase& hero, Vec2 place) override;
    void cast(const std::string& skill, Vec2 place) override;
    void useItem(int item) override;
    void plunder(TowerObject& altar) override;
    void summon(TowerObject& altar, int soldiers, Vec2 place) override;
    bool tap(RangeObject& thing) override;
    void sendOnErrand(RangeObject& place) override;
    void use(RangeObject& mechanism) override;
    void tapBoss() override;
    bool changeWeather(int weather) override;

 private:
    // Whether the place can be tapped, if need be after the map was pulled and the items were folded away.
    bool reach(Vec2 place);
    // Where on the screen a tap finds it now.
    std::optional<Vec2> seen(Vec2 place) const;
    bool areItemsOpen() const;
    bool tapMap(Vec2 place);
    // A button that can be seen.
    bool press(const std::string& button, int times = 1);
    // Opens a ring there and chooses twice, as one does who is sure.
    bool choose(Vec2 place, const std::string& button);
    // Nothing is open and nobody chosen any more.
    void letGo();

    Player& player_;
    BattleUI& ui_;
};
