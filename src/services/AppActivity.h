#pragma once
// The Android application around the game. The game calls its methods by name: reports of what the player
// does, leaving the game, opening a web page. Where there is no such application, nothing happens.

#include <functional>
#include <optional>
#include <string>

#include "engine/data/Value.h"

namespace AppActivity {
// Calls a static method with such a type signature; false when that failed.
using Bridge = std::function<bool(const std::string& method, const std::string& signature,
                                  const Value::List& arguments)>;
// The Android build sets this at its start.
void setBridge(Bridge bridge);

// Arguments are texts, whole numbers and flags. Nothing when there is no application to call.
std::optional<bool> call(const std::string& method, const Value::List& arguments = {});
}  // namespace AppActivity
