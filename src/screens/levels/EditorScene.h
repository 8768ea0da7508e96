#pragma once
// The scene in which every battle runs: it puts up the level's map, the battle's interface and the battle
// itself, drives them every frame, and passes on what the player touches.
//
// On Windows and Mac the map is edited first. The editor's play button starts the battle, and no way leads
// back.

#include <memory>
#include <optional>

#include "engine/nodes/Node.h"

class BattleUI;
class Map;
class MapRuntime;
class Value;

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
    void editMap();
    void playEditedMap();
    void addDebugButton();
    void playMap();
    void startBattle();
    void tick(double seconds);

    Node* mapLayer_;
    std::unique_ptr<Map> map_;
    Node* editorLayer_ = nullptr;
    // Made when the battle begins.
    BattleUI* battleUI = nullptr;
    std::unique_ptr<MapRuntime> mapRuntime_;
    std::optional<int> finger_;  // that touches the map
};
