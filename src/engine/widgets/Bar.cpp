#include "engine/widgets/Bar.h"

#include "engine/drawing/Canvas.h"
#include "engine/drawing/Picture.h"

Bar::Bar(std::string_view pictureName, Direction direction)
    : picture_(&picture(pictureName)), direction_(direction) {
    setAnchor({0.5, 0.5});
    setSize(picture_->size);
}

void Bar::draw(Canvas& canvas) {
    const Size own = picture_->size;
    const double x = direction_ == Right ? percent_ / 100 : 1, y = direction_ == Up ? percent_ / 100 : 1;
    canvas.drawPart(*picture_, {0, 0, own.width * x, own.height * y},
                    {0, 0, size().width * x, size().height * y});
}
