#include "battle/map/PointList.h"

#include <cmath>
#include <cstdio>

#include "engine/data/Shapes.h"

std::vector<Vec2> readPoints(const Value& written) {
    std::vector<Vec2> points;
    for (const Value& point : written.list()) points.push_back(pointOf(point));
    return points;
}

Value withPoints(Value state, const std::vector<Vec2>& points) {
    Value::List list;
    for (const Vec2 point : points) list.push_back(Value::List{std::round(point.x), std::round(point.y)});
    state.erase("x");
    state.erase("y");
    state.set("points", std::move(list));
    return state;
}

std::string dumpPoints(const std::vector<Vec2>& points) {
    constexpr std::size_t widest = 70;
    std::string rows, row;
    std::size_t width = 0;
    const auto finishRow = [&] {
        if (!row.empty()) rows += "        " + row + ",\n";
        row.clear(), width = 0;
    };
    for (const Vec2 point : points) {
        char text[40];
        std::snprintf(text, sizeof text, "{%4.0f, %4.0f}", std::round(point.x), std::round(point.y));
        row += (row.empty() ? "" : ", ") + std::string(text);
        width += std::string_view(text).size();
        if (width >= widest) finishRow();
    }
    finishRow();
    return "    points = {\n" + rows + "     }\n";
}
