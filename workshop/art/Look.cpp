#include "Look.h"

#include <algorithm>
#include <cmath>
#include <map>

#include "Board.h"
#include "Fault.h"

namespace {
cairo_matrix_t scaled(double scale, double x, double y) {
    cairo_matrix_t matrix;
    cairo_matrix_init(&matrix, scale, 0, 0, scale, x, y);
    return matrix;
}

// The parts of a rig, drawn once and laid on the board as the game will do it.
class Puppet {
 public:
    Puppet(const Rig& rig, const std::vector<PictureOrder>& orders, const Store& store) : rig_(rig) {
        for (const PictureOrder& order : orders) {
            drawn_[order.name.substr(order.name.rfind('/') + 1)] = store.get(order);
        }
    }

    void draw(Board& board, const Animation& animation, double time, const Pose& pose, double x, double y,
              double scale) const {
        const std::vector<Matrix> places = rig_.places(pose);
        const std::vector<double> seen = rig_.opacities(pose);
        for (std::size_t i = 0; i < places.size(); ++i) {
            if (rig_.parts()[i].frame.width == 0) continue;
            const auto& [name, frame] = lookOf(i, animation, time);
            const Drawn& drawn = drawn_.at(name);
            const Matrix& m = places[i];
            cairo_matrix_t part, whole = scaled(scale, x, y),
                                 pixels = scaled(0.5, frame.x + drawn.left / 2.0, frame.y + drawn.top / 2.0);
            cairo_matrix_init(&part, m.a, m.b, m.c, m.d, m.e, m.f);
            cairo_matrix_multiply(&part, &part, &whole);
            cairo_matrix_multiply(&part, &pixels, &part);
            board.picture(drawn.pixels, part, seen[i]);
        }
    }

 private:
    std::pair<std::string, Frame> lookOf(std::size_t part, const Animation& animation, double time) const {
        std::pair<std::string, Frame> look{rig_.parts()[part].name, rig_.parts()[part].frame};
        for (const auto& change : animation.changes)
            if (change.part == rig_.parts()[part].name && change.time <= time + 1e-6)
                look = {change.drawing, rig_.frameOf(rig_.drawingNamed(change.drawing))};
        return look;
    }

    const Rig& rig_;
    std::map<std::string, Drawn> drawn_;
};

constexpr int gap = 16, moments = 8, longestRow = 1900;

// Eight moments side by side, or in two lines of four when they are wide.
struct Row {
    const Animation& animation;
    std::vector<Pose> poses;
    Extent extent;
    double top;

    double wide() const { return extent.right - extent.left; }
    int columns() const { return wide() * 2 * moments <= longestRow ? moments : moments / 2; }
    double scale() const { return std::min(2.0, longestRow / columns() / wide()); }
    double step() const { return wide() * scale() + 6; }
    double lineHeight() const { return (extent.bottom - extent.top) * (scale() + 1) + 30; }
    double height() const { return lineHeight() * moments / columns(); }
};

void showRow(Board& board, const Puppet& puppet, const Row& row) {
    const Animation& animation = row.animation;
    board.words(6, row.top + 15, animation.name + "  " + shortNumber(animation.length) + " s");
    for (int i = 0; i < moments; ++i) {
        // A loop's end is its beginning; anything else is shown to its last moment.
        const double between = animation.length / (animation.loops ? moments : moments - 1);
        double time = between * i;
        const double x = row.step() * (i % row.columns()),
                     y = row.top + row.lineHeight() * (i / row.columns());
        for (const auto& event : animation.events) {
            if (std::lround(event.time / between) != i) continue;
            time = event.time;
            board.words(x + 6, y + 30, event.name + " " + shortNumber(time));
        }
        const double last = static_cast<double>(row.poses.size() - 1);
        const Pose& pose = row.poses[static_cast<std::size_t>(std::lround(time / animation.length * last))];
        const auto& [left, top, right, bottom] = row.extent;
        const double scale = row.scale(), middle = x - left * scale, feet = y + 20 - top * scale;
        puppet.draw(board, animation, time, pose, middle, feet, scale);
        puppet.draw(board, animation, time, pose, middle, feet + bottom * scale + 4 - top, 1);
    }
}
}  // namespace

void showPictures(std::vector<PictureOrder> orders, const Store& store, const std::string& ground,
                  const std::filesystem::path& out) {
    std::ranges::stable_sort(orders, {}, &PictureOrder::height);
    struct Place {
        int x, y;
    };
    std::vector<Place> places;
    Place next{gap, gap};
    int rowHeight = 0, width = 0;
    for (const PictureOrder& order : orders) {
        const int wide = std::max(order.width * 2, static_cast<int>(order.name.size()) * 7);
        if (next.x > gap && next.x + wide > longestRow) next = {gap, next.y + rowHeight + gap}, rowHeight = 0;
        places.push_back(next);
        next.x += wide + gap;
        width = std::max(width, next.x);
        rowHeight = std::max(rowHeight, order.height * 2 + 20);
    }
    Board board(width, next.y + rowHeight + gap);
    board.ground(0, 0, width, next.y + rowHeight + gap, ground);
    for (std::size_t i = 0; i < places.size(); ++i) {
        const Drawn drawn = store.get(orders[i]);
        const double scale = 2 / orders[i].pixels;
        board.picture(drawn.pixels,
                      scaled(scale, places[i].x + drawn.left * scale, places[i].y + drawn.top * scale));
        board.words(places[i].x, places[i].y + orders[i].height * 2 + 14, orders[i].name);
    }
    board.save(out);
}

void showAnimations(const Rig& rig, const std::vector<std::string>& animations,
                    const std::vector<PictureOrder>& parts, const Store& store, const std::string& ground,
                    const std::filesystem::path& out) {
    const Puppet puppet(rig, parts, store);
    std::vector<Row> rows;
    double width = 0, height = 0;
    for (const Animation& animation : rig.moves().animations) {
        if (!animations.empty() && std::ranges::find(animations, animation.name) == animations.end())
            continue;
        Row& row = rows.emplace_back(Row{animation, rig.work(animation), {}, height});
        for (const Pose& pose : row.poses) rig.cover(row.extent, pose);
        width = std::max(width, row.step() * row.columns());
        height += row.height();
    }
    if (rows.empty()) throw Fault(rig.name() + " has no such animation");
    Board board(static_cast<int>(width), static_cast<int>(height));
    board.ground(0, 0, width, height, ground);
    for (const Row& row : rows) {
        board.ground(0, row.top, width, 1, "#8a6a4a");
        showRow(board, puppet, row);
    }
    board.save(out);
}
