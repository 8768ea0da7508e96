#pragma once
// The scene in which every battle runs: it puts up the level's map, the battle's interface and the battle
// itself, drives them every frame, and passes on what the player touches.

#include <memory>
#include <optional>
#include <string>

#include "engine/Node.h"

class BattleUI;
class Map;
class MapRuntime;
class Value;
struct Touch;

class EditorScene : public Node {
 public:
    // {"mapId": "A0001", "modeId": 1}; which level and difficulty it is, the player's choice says.
    explicit EditorScene(const Value& parameters);
    ~EditorScene() override;

 protected:
    void onEnter() override;
    void onExit() override;

 private:
    void addTouchLayer();
    void playMap();
    void startBattle();
    void tick(double seconds);

    Node* mapLayer_;
    std::unique_ptr<Map> map_;
    BattleUI* battleUI;
    std::unique_ptr<MapRuntime> mapRuntime_;
    std::optional<int> finger_;  // that touches the map
};
