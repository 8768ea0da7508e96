#pragma once
// Pictures by name, as the game asks for them ("ui/fight/pause.png"). The workshop has packed them into a few
// sheets and written an index; a file of its own in an earlier resource folder goes before it.
//
// Sizes are those of a 1280 x 720 screen, whatever the resolution of the pixels. A missing picture is one
// error line and a plain grey placeholder; the game goes on.

#include <functional>
#include <map>
#include <string>
#include <string_view>
#include <vector>

#include "engine/data/Geometry.h"

class Texture;

struct Picture {
    struct Piece {
        Texture* texture = nullptr;
        float left = 0, top = 0, right = 1, bottom = 1;  // shares of the texture
        Rect at;                                         // within the size, from the lower left corner
    };
    Size size;
    std::vector<Piece> pieces;
    bool missing = false;
};

// Stays valid until startFresh(). No name: nothing to be seen.
const Picture& picture(std::string_view name);
bool hasPicture(std::string_view name);
// Files have come or gone: whoever asks from now on gets what lies there now.
void readPicturesAnew();
// For a picture that the artists may still owe: where it is missing, a plain area of this size stands in for
// it from now on, and no error is told. True when that has just become so.
bool expectPicture(std::string_view name, Size size);
// The sheet on which it lies, by its name in art/sheets.txt; empty for a file of its own.
std::string sheetOf(std::string_view name);
// The same in grey: what is locked, too dear or not available.
const Picture& greyPicture(std::string_view name);

// Decodes what these pictures need in the background, hands it to the renderer, and calls on the main thread,
// in the next frames, always.
void loadPictures(const std::vector<std::string>& names, std::function<void()> done);
void loadPictures(const std::vector<const Picture*>& pictures, std::function<void()> done);
// The most bytes that textures may take. Beyond it those are given back that nobody has drawn or loaded for
// the longest time; what is on the screen stays.
constexpr std::size_t usualPictureLimit = 300'000'000;
void limitPictures(std::size_t bytes);
// Keeps to the limit; each frame ends with it.
void forgetPictures();
// Bytes that textures take now.
std::size_t pictureMemory();
// The same for each sheet; what is on none stands under "".
std::map<std::string, std::size_t> pictureMemoryBySheet();
