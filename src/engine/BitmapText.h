#pragma once
// A short text, mostly a number, whose characters are pictures of their own: "7" in the font "pages.fnt" is
// the picture "pages.fnt/7".

#include <string>

#include "engine/Node.h"

struct Picture;

class BitmapText : public Node {
 public:
    explicit BitmapText(std::string font = {}, const std::string& text = {});

    void setText(const std::string& text);
    const std::string& text() const { return text_; }

 protected:
    void draw(Canvas& canvas) override;

 private:
    std::string font_, text_;
    std::vector<const Picture*> characters_;
};
