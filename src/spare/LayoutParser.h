#pragma once
// Makes single controls from a few parameters, for views that are put together in code. What is not drawn yet
// is a plain area.

#include <memory>
#include <optional>
#include <string>
#include <variant>

#include "engine/widgets/Button.h"
#include "engine/widgets/Image.h"

namespace spare::LayoutParser {
// The part that stretches; true for the middle of the picture.
using Grid = std::variant<bool, Rect>;

struct SpriteParams {
    Node* parent = nullptr;
    std::string src;
    std::optional<Grid> scale9Grid{};
    double width = 0, height = 0;  // 0: those of the picture
    double x = 0, y = 0;
    std::string anchor{};  // "0,0.5"; else the middle
    double scale = 1;
};
Image& createSprite(const SpriteParams& params);

struct LabelParams {
    Node* parent;
    std::string text;
    TextStyle style{};
};
Label& createLabel2(const LabelParams& params);

// `src` is an effect, which plays for ever.
struct AnimParams {
    Node* parent;
    std::string src;
    double x = 0, y = 0;
    std::string anchor = "0.5,0.5";
};
Node& createAnim(const AnimParams& params);

// A button that can stay down.
class SkinButton : public Button {
 public:
    using Button::Button;
    void setIsToggled(bool toggled) { setColour(toggled ? Colour{255, 224, 60} : up); }
    Colour up = white;
};
struct ButtonParams {
    double width, height;
    std::string skin;
    Grid skinScale9Grid = false;
};
// Whoever asked adds it.
std::shared_ptr<SkinButton> createButton(const ButtonParams& params);
}  // namespace spare::LayoutParser
