#include "engine/Bar.h"

#include "engine/Canvas.h"
#include "engine/Picture.h"

Bar::Bar(std::string_view pictureName) : picture_(&picture(pictureName)) {
    setAnchor({0.5, 0.5});
    setSize(picture_->size);
}

void Bar::draw(Canvas& canvas) {
    const Size own = picture_->size;
    const double share = percent_ / 100;
    canvas.drawPart(*picture_, {0, 0, own.width * share, own.height},
                    {0, 0, size().width * share, size().height});
}
