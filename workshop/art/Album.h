#pragma once
// Lays the drawn pictures onto sheets, by where in the game they are seen, and writes the index from which
// the game finds them (pictures.json; see engine/drawing/Picture.h).

#include <filesystem>
#include <string>
#include <utility>
#include <vector>

#include "Store.h"

class Album {
 public:
    // `groups` is the text of art/sheets.txt: lines of a sheet's name and the pictures on it.
    Album(std::filesystem::path made, std::string_view groups);

    // Writes only the sheets that changed.
    void write(const std::vector<PictureOrder>& orders, const Store& store) const;

 private:
    std::string groupOf(const PictureOrder& order, const Store::Part& part) const;

    std::filesystem::path made_;
    std::vector<std::pair<std::string, std::string>> patterns_;  // pattern and sheet, in order
};
