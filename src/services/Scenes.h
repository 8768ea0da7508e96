#pragma once
// The pages that take the whole stage, by name: "EnterChooseUI", "HallScene", "TransitionScene",
// "EditorScene". Pages open each other through this, so that none has to include another. Game.cpp introduces
// them.

#include <functional>
#include <memory>
#include <string>

#include "engine/data/Value.h"
#include "engine/nodes/Node.h"

namespace Scenes {
using Maker = std::function<std::shared_ptr<Node>(const Value& arguments)>;

void introduce(const std::string& name, Maker maker);
// Makes the scene anew and puts it in the place of the running one:
// Scenes::replace("TransitionScene", Value::Record{{"mapId", "A0001"}, {"modeId", 1}}).
void replace(const std::string& name, const Value& arguments = {});
}  // namespace Scenes
