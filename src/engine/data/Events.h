#pragma once
// Named events: whoever raises one need not know who listens. Nodes listen (Node::listen) and stop with their
// death; they hear nothing while they are not on stage. The frontmost hears first.

#include <string>

#include "engine/data/Value.h"

// The player has gone to another program, or has put the window away. While that is hidden, this comes with
// every frame: a battle may begin meanwhile.
inline constexpr const char* playerAway = "playerAway";
// Carries what was typed: a letter, or several that were composed to one word. See TextEntry.
inline constexpr const char* textTyped = "textTyped";

void raise(const std::string& event, const Value& data = {});
