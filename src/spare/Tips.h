#pragma once
// A short text on a plate that is as large as the text needs.

#include <optional>

#include "engine/drawing/Text.h"
#include "spare/Container.h"
#include "spare/LayoutParser.h"

namespace spare {
class Tips : public Container {
 public:
    // What is left out is that of the screen.
    struct Params {
        std::optional<double> width{}, height{};
    };
    explicit Tips(const Params& params);

    static const LayoutParser::SpriteParams DEFAULT_BG;
    // What is left out is that of the usual plate, and as large as the tip. The last one counts; those before
    // stay behind it.
    Image& setBg(LayoutParser::SpriteParams params = {});
    // The first text settles the size and the look.
    void setText(const std::string& text, const TextStyle& style = {});

 private:
    Image* bg = nullptr;
    Label* text = nullptr;
};
}  // namespace spare
