#include <gtest/gtest.h>

#include <algorithm>
#include <filesystem>
#include <fstream>

// A floor includes only itself and floors above it, and SDL stays in the engine.
TEST(Floors, IncludeOnlyThoseAbove) {
    const std::vector<std::string> floors = {"engine",   "tables", "services", "battle",
                                             "battleui", "editor", "screens",  "spare"};
    int files = 0;
    for (auto own = floors.begin(); own != floors.end(); ++own) {
        const auto folder = std::filesystem::path(SOURCES) / *own;
        for (const auto& entry : std::filesystem::recursive_directory_iterator(folder)) {
            if (!entry.is_regular_file()) continue;
            ++files;
            std::ifstream file(entry.path());
            for (std::string line; std::getline(file, line);) {
                if (line.rfind("#include ", 0) != 0) continue;
                const std::string name = line.substr(10);
                const bool library = name.rfind("SDL", 0) == 0 || name.rfind("nlohmann", 0) == 0;
                const auto floor = std::find(floors.begin(), floors.end(), name.substr(0, name.find('/')));
                EXPECT_TRUE(library ? *own == "engine" : floor <= own || floor == floors.end())
                    << entry.path() << ": " << line;
            }
        }
    }
    EXPECT_GT(files, 20);
}
