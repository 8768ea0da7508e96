#pragma once
// A short text, mostly a number, whose characters are pictures of their own: "7" in the font "pages.fnt" is
// the picture "pages.fnt/7".

#include <string>

#include "engine/nodes/Node.h"

struct Picture;

class BitmapText : public Node {
 public:
    explicit BitmapText(std::string font = {}, std::string text = {});

    void setText(std::string text);
    const std::string& text() const { return text_; }
    // Below 0 characters overlap: theirs may have an outline.
    void setSpacing(double spacing) { spacing_ = spacing, setText(text_); }

 protected:
    void draw(Canvas& canvas) override;

 private:
    std::string font_, text_;
    double spacing_ = 0;
    std::vector<const Picture*> characters_;
};
