#pragma once
// Everybody who lives in the game, on one sheet: in the main poses, at real size on a meadow, with the names
// that the tables give them.

#include <filesystem>

#include "Work.h"

void showEverybody(Work& work, const std::filesystem::path& tables, const std::filesystem::path& out);
