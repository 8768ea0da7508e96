#include "battleui/towers/RangeEllipse.h"

#include "engine/nodes/Sprite.h"
#include "services/math2d.h"

RangeEllipse::RangeEllipse(const std::string& quarterPicture) {
    for (const double turn : {0, 90, 180, 270}) {
        Node& quarter = add(std::make_shared<Sprite>(quarterPicture));
        quarter.setAnchor({0, 0});
        quarter.setRotation(turn);
        quarter_ = quarter.size().width;
    }
}

void RangeEllipse::setRange(double range) {
    setScale(Vec2{range / quarter_, range / quarter_ * math2d::rangeHeight});
}
