/*
 * Paints labelled contact sheets on a Board and saves them. Both public functions work in two
 * passes: the first finds where each thing goes and how large the sheet must be, since the Board
 * is given its size when it is made, and the second paints. For pictures the layout is a list of
 * corners. For animations it is a list of Rows, each measured by the extent of all its poses, and
 * showRow paints them one by one with a shared Puppet.
 */
#include "Look.h"

#include <algorithm>
#include <cmath>

#include "Board.h"
#include "Fault.h"
#include "Puppet.h"

namespace {
cairo_matrix_t scaled(double scale, double x, double y) {
    cairo_matrix_t matrix;
    cairo_matrix_init(&matrix, scale, 0, 0, scale, x, y);
    return matrix;
}

constexpr int gap = 16, moments = 8, longestRow = 1900;

// Eight moments side by side, or in two lines of four when they are wide.
struct Row {
    const Animation& animation;
    std::vector<Pose> poses;
    Extent extent;
    double top;

    double wide() const { return extent.right - extent.left; }
    // Eight columns fit while the figure is at most 118.75 wide, as 118.75 * 2 * 8 = 1900;
    // anything wider gets four.
    int columns() const { return wide() * 2 * moments <= longestRow ? moments : moments / 2; }
    // longestRow / columns() divides whole numbers: 237 for eight columns, 475 for four. A figure
    // 300 wide is thus drawn at 475 / 300, about 1.58.
    double scale() const { return std::min(2.0, longestRow / columns() / wide()); }
    double step() const { return wide() * scale() + 6; }
    // Room for the figure at scale() and again at size 1; the 30 are 20 above, 4 between and 6
    // below, as showRow places them.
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
            // With 0.1 s between moments, an event at 0.33 s replaces moment 3, which would have
            // shown 0.3 s.
            if (std::lround(event.time / between) != i) continue;
            time = event.time;
            board.words(x + 6, y + 30, event.name + " " + shortNumber(time));
        }
        const Pose& pose = nearestPose(row.poses, animation, time);
        const auto& [left, top, right, bottom] = row.extent;
        // Moves the figure's origin so that the left edge of the extent falls on x and its top 20
        // below y, clear of the words.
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
        // The first test keeps a picture wider than longestRow from leaving an empty row behind
        // when it already stands at the start of one.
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
        Row& row = rows.emplace_back(Row{animation, rig.posesOf(animation), {}, height});
        // One extent for all poses keeps the figure at the same place and scale in every moment.
        for (const Pose& pose : row.poses) rig.cover(row.extent, pose);
        width = std::max(width, row.step() * row.columns());
        height += row.height();
    }
    // A name that matches nothing is passed over as long as another one matches.
    if (rows.empty()) throw Fault(rig.name() + " has no such animation");
    Board board(static_cast<int>(width), static_cast<int>(height));
    board.ground(0, 0, width, height, ground);
    for (const Row& row : rows) {
        board.ground(0, row.top, width, 1, "#8a6a4a");
        showRow(board, puppet, row);
    }
    board.save(out);
}
