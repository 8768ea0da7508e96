#pragma once
// What a level of mode 3 asks for beside its waves, and how far the player is: Snowkin, essences, keys,
// treasures. It only shows what the rules of the level say. Levels without such a goal show nothing.

#include <memory>

#include "battleui/BattlePanel.h"

class GoalWidget;

class GoalPanel : public BattlePanel {
 public:
    GoalPanel();
    ~GoalPanel() override;

    void setRuntime(MapRuntime& runtime) override;
    void tick(double seconds) override;
    // Of the board on the stage; empty while there is none.
    Rect place() const;

 private:
    std::unique_ptr<GoalWidget> widget_;
};
