#pragma once
// Small things that every screen needs: names in the player's language, how popups appear, notices that float
// up, the names of battles in reports, whether a new day has begun, and outlines for the map editor.

#include <memory>
#include <optional>
#include <string>
#include <vector>

#include "engine/nodes/Outline.h"

namespace utils {
// getName("title", "png") is "title_CN.png" while the game speaks Chinese.
std::string getName(const std::string& path, const std::string& exName = "");

// A popup grows into its size. Its backdrop, when it has one, is made to cover the whole screen.
void playAction(Node& root, Node* panel = nullptr);
// The same for a popup with large pictures, as soon as those of its layout and further ones are there: no
// frame waits for them. Its backdrop keeps taps from what lies below from the first moment.
void appear(Node& root, Node& panel, const std::string& layout, std::vector<std::string> more = {});

// A short notice that appears on a node with the next frame, floats up and is gone. Of several within a frame
// only the first is shown.
struct AniFont {
    double fontSize = 20;
    std::string fontName;     // see TextStyle
    std::optional<Vec2> pos;  // without one, at the top of the node
    double scale = 1;
    double flyTime = 1;
    bool notNeedTouch = false;  // else the node takes no touches while it floats
};
void createAniFont(const std::string& str, Node& node, const AniFont& look = {});

// "level_502" is level 5, mode 1, hard. Custom events are reported only of levels 3 to 12 in mode 1, easy: of
// others they have no name.
std::optional<std::string> getSDKLevelID(bool isUserDef = false);

// Whether today is a later day than that of a time in seconds since 1970. Days change at midnight universal
// time.
bool isExcDay(double lastTime);

std::shared_ptr<Outline> drawCircle(double radius, Vec2 centre = {}, Colour border = white);
std::shared_ptr<Outline> drawRect(const Rect& rect, const Outline::Look& look = {});
std::shared_ptr<Outline> drawPolygon(const std::vector<Vec2>& points);

// Desktops: a turning picture takes the cursor's place while the game is busy.
void changeMouse(bool isNormal, const std::string& path = "ui/common/finger.png", double scale = 1);
}  // namespace utils
