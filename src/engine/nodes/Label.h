#pragma once
// A node that shows a text, held by its middle. Its size follows from the text.

#include <memory>
#include <string>

#include "engine/drawing/Text.h"
#include "engine/nodes/Node.h"

class Label : public Node {
 public:
    Label() { setAnchor({0.5, 0.5}); }
    explicit Label(std::string text, TextStyle style = {});

    const std::string& text() const { return text_; }
    void setText(std::string text);
    const TextStyle& style() const { return style_; }
    void setStyle(TextStyle style);

 protected:
    void draw(Canvas& canvas) override;

 private:
    void arrange();

    std::string text_;
    TextStyle style_;
    TextBlock block_;
    std::shared_ptr<Texture> image_;  // made when first seen
};
