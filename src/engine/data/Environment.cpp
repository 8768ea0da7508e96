#include "engine/data/Environment.h"

#include <chrono>
#include <sstream>

#include "engine/data/Fresh.h"

namespace {
Environment usual() {
    Environment made;
    made.clock = [] {
        return std::chrono::duration<double>(std::chrono::system_clock::now().time_since_epoch()).count();
    };
    made.writableDirectory = std::filesystem::temp_directory_path() / "fifteen-flags";
    std::istringstream folders(RESOURCE_FOLDERS);
    for (std::string folder; std::getline(folders, folder, ':');) made.resourceFolders.emplace_back(folder);
    return made;
}

Environment& current() {
    static Environment value = usual();
    return value;
}
const Fresh fresh([] { current() = usual(); });
}  // namespace

Environment& environment() { return current(); }
