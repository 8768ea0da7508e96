#pragma once
// Everything under art/, read and ordered: the units that move, the pictures there are to be, and what is
// wrong with them.

#include <filesystem>
#include <string>
#include <vector>

#include "Drawings.h"
#include "Rig.h"
#include "Store.h"

struct Work {
    Work(const std::filesystem::path& art, const std::filesystem::path& made);
    Work(const Work&) = delete;
    Work& operator=(const Work&) = delete;

    const Rig& rig(const std::string& name) const;

    Drawings drawings;
    Store store;
    std::vector<Rig> rigs;
    std::vector<PictureOrder> orders;
    std::vector<std::string> faults;  // each a line with file, line number and what to mend
};

// Brings the game's folder up to date. Gives the faults; when there are any, nothing is changed.
std::vector<std::string> makeAll(const std::filesystem::path& art, const std::filesystem::path& made);
