#pragma once
// Contact sheets, so that artists see their work without the game.

#include <filesystem>
#include <string>
#include <vector>

#include "Rig.h"
#include "Store.h"

// All these pictures at double size, in rows, each with its name.
void showPictures(std::vector<PictureOrder> orders, const Store& store, const std::string& ground,
                  const std::filesystem::path& out);
// Eight moments of each of these animations, at double size and, below, as large as in the game. The moment
// of an event takes the place of the nearest of the eight, with the event's name beside it.
void showAnimations(const Rig& rig, const std::vector<std::string>& animations,
                    const std::vector<PictureOrder>& parts, const Store& store, const std::string& ground,
                    const std::filesystem::path& out);
