#pragma once
// How things come and go on the screen: rings pop up and shrink away, words float off.

#include <functional>
#include <string>

#include "engine/nodes/Actions.h"

class Node;
class Widget;

// Grows from half its size to this scale. It can be tapped from the beginning.
void popIn(Node& node, double scale = 1);
inline constexpr double popOutTime = 0.1;
void popOut(Node& node, double scale, std::function<void()> done);

// Takes no taps for a moment: in the middle of a fight a control may come up under a finger that means
// something else.
void hearOnceSeen(Widget& control);

// A short jump in size: look here.
void bump(Node& node, double scale = 1);

// Grows and shrinks for ever, so many seconds each way.
ActionPtr breathe(double seconds, double most, double least = 1);
// A hand hops at its upper right corner: tap here. It is called "finger_1" and stays until it is removed.
Node& pointAt(Node& control);

// A word that is readable for a moment and fades away, never over an edge of the screen. Several may
// float at once; said again, it begins anew.
inline constexpr Colour cream{255, 240, 190};
Node& floatText(Node& parent, const std::string& text, Vec2 at, Colour colour = cream);
// Why nothing happens: such a word, and the sound of a refusal.
void refuse(Node& parent, const std::string& why, Vec2 at, Colour colour = cream);
// The same over the control that was tapped.
void refuse(Node& control, const std::string& why);
