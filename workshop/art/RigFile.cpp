/*
 * Turns a rig into data for the game: partPictures() orders its pictures, and rigFile() describes
 * its parts, joints and animations as a Value. Both build a picture's name from the rig's name, a
 * slash and the part or drawing, and these must stay alike for the description to match the
 * orders. Heights are turned over on the way, track values are rounded to steps, and tracks that
 * stay as usual are left out.
 */
#include "RigFile.h"

#include <algorithm>
#include <cmath>
#include <set>

namespace {
// The game counts upwards from the lower left corner, the drawings downwards.
Value upwards(double x, double y) { return Value::List{x, y == 0 ? 0 : -y}; }
// Where the drawing's zero point lies, counted from the picture's lower left corner. A frame at
// -10, -30 that is 20 wide and 40 high gives 10, 10.
Value pivotOf(const Frame& frame) { return Value::List{-frame.x, frame.y + frame.height}; }

struct Line {
    const char* name;
    double PartPose::*value;
    double sign, steps;  // steps to a unit
};
// Only y changes its sign. With 50 steps to a unit, an x of 1.237 becomes 62 / 50 = 1.24.
constexpr Line lines[] = {{"rotation", &PartPose::turn, 1, 10},  {"x", &PartPose::x, 1, 50},
                          {"y", &PartPose::y, -1, 50},           {"scaleX", &PartPose::scaleX, 1, 500},
                          {"scaleY", &PartPose::scaleY, 1, 500}, {"opacity", &PartPose::opacity, 1, 100}};

// One number when nothing changes, nothing when it is as usual.
Value lineOf(const std::vector<Pose>& poses, std::size_t part, const Line& line, double usual) {
    // There has to be at least one pose, since values[0] is read below.
    Value::List values;
    for (const Pose& pose : poses) {
        const double value = pose[part].*line.value * line.sign;
        // Adding 0.0 turns the -0 that a changed sign or the rounding can leave into 0.
        values.emplace_back(std::round(value * line.steps) / line.steps + 0.0);
    }
    // Compared after rounding, so movement too small for a step counts as none: x at 1.239 and
    // 1.241 is 1.24 both times.
    const bool isSteady = std::ranges::all_of(values, [&](const Value& value) { return value == values[0]; });
    if (!isSteady) return values;
    return values[0].number() == usual ? Value() : values[0];
}

double restOf(const Rig& rig, const Rig::Part& part) {
    double turn = 0;  // the last that is said holds
    for (const Rest& rest : rig.moves().rest)
        if (rest.part == part.name && !rest.isHidden) turn = rest.turn;
    return turn;
}

Value animationOf(const Rig& rig, const Animation& animation) {
    const std::vector<Pose> poses = rig.work(animation);
    Value result;
    result.set("length", animation.length);
    Value::List events, tracks, pictures;
    for (const auto& [time, name] : animation.events)
        events.push_back(Value::Record{{"time", time}, {"name", name}});
    if (!animation.loops) events.push_back(Value::Record{{"time", animation.length}, {"name", "end"}});
    for (std::size_t i = 0; i < rig.parts().size(); ++i) {
        Value track;
        // A turn is compared with this angle, which rigFile() writes as the part's rotation; the
        // other lines are compared with the defaults of PartPose.
        const double rest = restOf(rig, rig.parts()[i]);
        for (const Line& line : lines)
            if (Value values =
                    lineOf(poses, i, line, line.value == &PartPose::turn ? rest : PartPose().*line.value);
                !values.isNothing())
                track.set(line.name, std::move(values));
        // Asked before the name is set, because a track with a name would no longer be nothing.
        if (track.isNothing()) continue;
        track.set("part", rig.parts()[i].name);
        tracks.push_back(std::move(track));
    }
    for (const auto& [time, part, drawing, borrowed] : animation.changes) {
        const auto found = rig.drawingNamed(drawing);
        pictures.push_back(Value::Record{{"time", time},
                                         {"part", part},
                                         {"picture", rig.name() + "/" + drawing},
                                         {"pivot", pivotOf(rig.frameOf(found))}});
    }
    result.set("events", std::move(events));
    result.set("tracks", std::move(tracks));
    if (!pictures.empty()) result.set("pictures", std::move(pictures));
    return result;
}
}  // namespace

std::vector<PictureOrder> partPictures(const Drawings& drawings, const Rig& rig) {
    std::vector<PictureOrder> orders;
    // Sizes are rounded up so that nothing is cut off: 10.2 units become 11. The 2 is pixels to a
    // unit, and Puppet::draw() counts on it when it scales by 0.5.
    const auto order = [&](const std::string& name, const Drawings::Found& found, const Frame& frame) {
        const Posing noPosing;
        const Names names;
        Composition composition(drawings, noPosing);
        composition.addOnce(*found.element, {*found.drawing, names, rig.colours()});
        orders.push_back({rig.name() + "/" + name, composition.document(*found.drawing, frame),
                          static_cast<int>(std::ceil(frame.width)), static_cast<int>(std::ceil(frame.height)),
                          2, found.drawing->path + ":" + std::to_string(found.element->line)});
    };
    for (const Rig::Part& part : rig.parts())
        if (part.frame.width > 0) order(part.name, {part.drawing, part.element}, part.frame);
    std::set<std::string> others;
    // A drawing that is itself a part is passed over here, and the set lets each of the others
    // through once, however many animations use it.
    for (const Animation& animation : rig.moves().animations)
        for (const auto& change : animation.changes)
            if (rig.find(change.drawing) < 0 && others.insert(change.drawing).second) {
                const auto found = rig.drawingNamed(change.drawing);
                order(change.drawing, found, rig.frameOf(found));
            }
    return orders;
}

Value rigFile(const Rig& rig) {
    Value::List parts;
    for (const Rig::Part& part : rig.parts()) {
        Value entry;
        entry.set("name", part.name);
        // The root and what lies on the ground have -1 for a parent and get no such entry.
        if (part.parent >= 0) entry.set("parent", rig.parts()[static_cast<std::size_t>(part.parent)].name);
        entry.set("joint", upwards(part.joint.x, part.joint.y));
        if (const double rest = restOf(rig, part); rest != 0) entry.set("rotation", rest);
        if (part.frame.width > 0) {
            entry.set("picture", rig.name() + "/" + part.name);
            entry.set("pivot", pivotOf(part.frame));
        }
        parts.push_back(std::move(entry));
    }
    Value animations{Value::Record()};
    for (const Animation& animation : rig.moves().animations)
        animations.set(animation.name, animationOf(rig, animation));
    Extent extent;
    rig.cover(extent, rig.poseAt(""));
    Value file;
    // Height is counted from the feet upwards, and what reaches below them is left out: left -20,
    // right 22 and top -61.6 give 42 and 62.
    file.set("size", Value::List{std::round(extent.right - extent.left), std::round(-extent.top)});
    file.set("parts", std::move(parts));
    file.set("animations", std::move(animations));
    return file;
}
