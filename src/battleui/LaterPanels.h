#pragma once
// Parts of the interface that are still to be built. What the others ask of them stands here already and does
// nothing; whoever builds one gives it files of its own.

#include <string>

#include "battleui/BattlePanel.h"

class ObjectBase;
class TowerLocationBehavior;
class TowerObject;

// The ring around a tower in its final form: talents.
class TowerSkillPanel : public BattlePanel {
 public:
    TowerSkillPanel() { setVisible(false); }
    void show(TowerLocationBehavior& /*slot*/) {}
    void hide() {}
};
