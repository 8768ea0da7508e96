/*
 * Lays the pictures of a rig's parts on a board for one pose. The constructor asks the store for
 * each picture once and keeps it by name; draw() then goes through the parts in the rig's order
 * and lets lookOf() say which picture and frame hold at that time. The rig is kept by reference
 * and must outlive the puppet.
 */
#include "Puppet.h"

// The key is what follows the last slash: hero/110202/head is kept as head, the kind of name
// lookOf() returns.
Puppet::Puppet(const Rig& rig, const std::vector<PictureOrder>& parts, const Store& store) : rig_(rig) {
    for (const PictureOrder& part : parts)
        drawn_[part.name.substr(part.name.rfind('/') + 1)] = store.get(part);
}

void Puppet::draw(Board& board, const Animation& animation, double time, const Pose& pose, double x, double y,
                  double scale) const {
    const std::vector<Matrix> places = rig_.places(pose);
    const std::vector<double> seen = rig_.opacities(pose);
    for (std::size_t i = 0; i < places.size(); ++i) {
        if (rig_.parts()[i].frame.width == 0 || seen[i] == 0) continue;
        const auto& [name, frame] = lookOf(i, animation, time);
        const Drawn& drawn = drawn_.at(name);
        const Matrix& m = places[i];
        // cairo_matrix_multiply applies its first matrix first: from pixels to units, then to the
        // part's place, then to the board. The 0.5 answers the 2 pixels to a unit that
        // partPictures() orders.
        cairo_matrix_t part, whole, pixels;
        cairo_matrix_init(&whole, scale, 0, 0, scale, x, y);
        cairo_matrix_init(&pixels, 0.5, 0, 0, 0.5, frame.x + drawn.left / 2.0, frame.y + drawn.top / 2.0);
        cairo_matrix_init(&part, m.a, m.b, m.c, m.d, m.e, m.f);
        cairo_matrix_multiply(&part, &part, &whole);
        cairo_matrix_multiply(&part, &pixels, &part);
        board.picture(drawn.pixels, part, seen[i]);
    }
}

std::pair<std::string, Frame> Puppet::lookOf(std::size_t part, const Animation& animation,
                                             double time) const {
    std::pair<std::string, Frame> look{rig_.parts()[part].name, rig_.parts()[part].frame};
    // The last entry in the list that has begun wins. The 1e-6 lets a change start at its own
    // moment despite rounding.
    for (const auto& change : animation.changes)
        if (change.part == rig_.parts()[part].name && change.time <= time + 1e-6)
            look = {change.drawing, rig_.frameOf(rig_.drawingNamed(change.drawing))};
    return look;
}
