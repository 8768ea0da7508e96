#pragma once
// Where the game runs: platform, clock, chance, and the folders it reads and writes. One value for the whole
// process, set before the first scene; tests set their own.

#include <filesystem>
#include <functional>
#include <vector>

#include "engine/data/Random.h"

enum class Platform { Linux, Windows, Mac, Android, Ios };

struct Environment {
    Platform platform = Platform::Linux;
    // Seconds since 1970, universal time.
    std::function<double()> clock;
    Random random;
    // The save file and the version file lie here.
    std::filesystem::path writableDirectory;
    // Searched in this order.
    std::vector<std::filesystem::path> resourceFolders;
    // Off: what runs beside the game runs within its frames instead, so that a test repeats exactly.
    bool threads = true;

    // Desktops that the game was made for besides phones; Linux behaves like a phone.
    bool isDesktop() const { return platform == Platform::Windows || platform == Platform::Mac; }
};

Environment& environment();
