#pragma once
// A short text on a plate that is as large as the text needs.

#include <optional>

#include "engine/drawing/Text.h"
#include "spare/Container.h"
#include "spare/LayoutParser.h"

namespace spare {
class Tips : public Container {
 public:
    // Without a size it is as large as the screen.
    explicit Tips(std::optional<Size> size = {});

    // The last one counts; those before stay behind it.
    Image& setBg(const std::string& src = "Common.Tips_bg");
    // The first text settles the size and the look.
    void setText(const std::string& text, const TextStyle& style = {});

 private:
    Image* bg = nullptr;
    Label* text = nullptr;
};
}  // namespace spare
