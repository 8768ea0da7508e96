#pragma once
// A part of the battle's interface that is made once and stays for the whole battle: counters, buttons,
// rings. BattleUI drives them all.

#include <functional>
#include <memory>
#include <string>

#include "engine/nodes/Node.h"
#include "services/Settings.h"

class BitmapText;
class MapRuntime;

class BattlePanel : public Node {
 public:
    // Before a battle is prepared.
    virtual void setRuntime(MapRuntime& runtime) { rt = &runtime; }
    // Every frame, also during a pause.
    virtual void tick(double /*seconds*/) {}
    // The battle has begun anew: its heroes and towers are others now.
    virtual void onRestart() {}

    // Whether somebody who taps there means the map below.
    std::function<bool(Vec2)> letsThrough;
    bool hides(Vec2 stagePoint) const override { return letsThrough && letsThrough(stagePoint); }

 protected:
    MapRuntime* rt = nullptr;
};

// The heroes' buttons at the left edge reach so far into the screen.
inline constexpr double heroColumn = 132;

// Makes a text smaller that is too wide for its place.
void fitWidth(Node& text, double width, double scale = 1);

// A number in the round figures of the battle: digits, "/", "+" and "-".
std::shared_ptr<BitmapText> figures(const std::string& text, double height = 27);
