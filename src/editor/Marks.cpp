#include "editor/Marks.h"

#include "engine/nodes/Label.h"
#include "engine/nodes/Outline.h"
#include "engine/nodes/Sprite.h"
#include "services/math2d.h"
#include "services/utils.h"
#include "tables/EditorConstants.h"

namespace {
std::shared_ptr<Outline> outline(bool isClosed) {
    return std::make_shared<Outline>(std::vector<Vec2>(), Outline::Look{.width = 2, .closed = isClosed});
}
}  // namespace

void Marks::begin(Node& layer) {
    if (layer_ != &layer) clear();
    layer_ = &layer;
    const double zoom = layer.scale().x;
    scale_ = zoom > 1 ? 1 / zoom : zoom;
    for (Drawn& drawn : drawn_) drawn.used = 0;
}

void Marks::end() {
    for (Drawn& drawn : drawn_)
        while (drawn.nodes.size() > drawn.used) {
            drawn.nodes.back()->remove();
            drawn.nodes.pop_back();
        }
}

void Marks::clear() {
    for (Drawn& drawn : drawn_) drawn.used = 0;
    end();
}

template <class Made, class Make>
Made& Marks::next(Kind kind, int zOrder, Make make) {
    Drawn& drawn = drawn_[kind];
    if (drawn.used == drawn.nodes.size()) {
        drawn.nodes.push_back(make());
        layer_->add(drawn.nodes.back(), zOrder);
    }
    return static_cast<Made&>(*drawn.nodes[drawn.used++]);
}

void Marks::label(const std::string& text, Vec2 at, Colour colour) {
    const EditorMeasures& look = EditorConstants();
    const bool isDark = colour.r + colour.g + colour.b < 380;
    auto& label = next<Label>(Labels, look.LABEL_ZORDER, [] { return std::make_shared<Label>(); });
    label.setStyle({.size = look.LABEL_FONT_SIZE,
                    .colour = colour,
                    .outline = 1.5,
                    .outlineColour = isDark ? white : black,
                    .font = look.LABEL_FONT});
    label.setText(text);
    label.setPosition(at);
    label.setScale(scale_);
}

void Marks::circle(Vec2 centre, double radius, bool isFlat, Paint paint) {
    constexpr int corners = 60;
    std::vector<Vec2> points;
    for (int i = 0; i < corners; ++i) {
        const Vec2 way = math2d::pointAtCircle({}, math2d::degrees2radians(360.0 * i / corners), radius);
        points.push_back({way.x, way.y * (isFlat ? math2d::rangeHeight : 1)});
    }
    auto& circle = next<Outline>(Circles, EditorConstants().CIRCLE_ZORDER, [] { return outline(true); });
    circle.setPoints(std::move(points));
    circle.setPosition(centre);
    circle.setColour(paint.colour);
    circle.setOpacity(paint.opacity);
}

void Marks::line(const std::vector<Vec2>& points, Colour colour) {
    auto& line = next<Outline>(Lines, EditorConstants().POLYGON_ZORDER, [] { return outline(false); });
    line.setPoints(points);
    line.setColour(colour);
}

void Marks::sign(const std::string& picture, Vec2 at) {
    auto& sign =
        next<Sprite>(Signs, EditorConstants().FLAG_ZORDER, [] { return std::make_shared<Sprite>(); });
    if (sign.pictureName() != picture) sign.setPicture(picture);
    sign.setPosition(at);
    sign.setScale(scale_);
}

void Marks::handle(Vec2 at) {
    auto& handle = next<Sprite>(Handles, EditorConstants().RANGE_HANDLER_ZORDER,
                                [] { return std::make_shared<Sprite>("editor/handle.png"); });
    handle.setPosition(at);
    handle.setScale(scale_);
}

void Marks::tile(Vec2 at, Paint paint) {
    const double side = EditorConstants().MAP_ROADTILE_WIDTH;
    auto& tile = next<Outline>(Tiles, EditorConstants().ROAD_ZORDER, [side] {
        return utils::drawRect({-side / 2, -side / 2, side, side}, {.lineOpacity = 0, .fillOpacity = 1});
    });
    tile.setPosition(at);
    tile.setColour(paint.colour);
    tile.setOpacity(paint.opacity);
}
