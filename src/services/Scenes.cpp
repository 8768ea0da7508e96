#include "services/Scenes.h"

#include <map>

#include "engine/data/Fresh.h"
#include "engine/data/Log.h"
#include "engine/nodes/Stage.h"

namespace {
std::map<std::string, Scenes::Maker> makers;
const Fresh fresh([] { makers.clear(); });
}  // namespace

namespace Scenes {
void introduce(const std::string& name, Maker maker) { makers[name] = std::move(maker); }

void replace(const std::string& name, const Value& arguments) {
    const auto found = makers.find(name);
    if (found == makers.end()) broken("nobody introduced the scene " + name);
    stage().show(found->second(arguments));
}
}  // namespace Scenes
