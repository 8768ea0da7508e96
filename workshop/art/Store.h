#pragma once
// Every picture is drawn once and kept, under a name made from its document, until nothing orders it any
// more.

#include <cstdint>
#include <filesystem>
#include <string>
#include <string_view>
#include <vector>

#include "Pixels.h"

struct PictureOrder {
    std::string name, document;
    int width = 0, height = 0;  // in units of the game's 1280 x 720 screen
    double pixels = 2;          // a unit
    std::string place;          // file and line, for messages
};

class Store {
 public:
    explicit Store(std::filesystem::path folder) : folder_(std::move(folder)) {}

    // Draws what is missing, on several threads. Adds a line for each drawing that is broken.
    void drawAll(const std::vector<PictureOrder>& orders, std::vector<std::string>& faults) const;
    // Forgets the others.
    void keepOnly(const std::vector<PictureOrder>& orders) const;

    // The part of a picture that is not transparent, in pixels.
    struct Part {
        std::int32_t left = 0, top = 0, width = 0, height = 0;
    };
    Part part(const PictureOrder& order) const;
    Drawn get(const PictureOrder& order) const;
    static std::string key(const PictureOrder& order);

 private:
    std::filesystem::path folder_;
};

std::string hashed(std::string_view text);
// Throws a Fault when the file cannot be written, so that nothing counts as made that is not there.
void saveFile(const std::filesystem::path& file, std::string_view content);
