// How a rig's animations are worked out: keys first, then what swings, then hands that hold on.

#include <algorithm>
#include <cmath>
#include <numbers>
#include <sstream>

#include "Fault.h"
#include "Rig.h"

namespace {
constexpr double degree = std::numbers::pi / 180;

// Scales first, then turns, then moves to the joint with the pose's own offset. With turn 90,
// scaleX 2 and scaleY 1, the point (1, 0) lands at (0, 2) from there.
Matrix placed(Point joint, const PartPose& pose) {
    const double cos = std::cos(pose.turn * degree), sin = std::sin(pose.turn * degree);
    return {cos * pose.scaleX, sin * pose.scaleX, -sin * pose.scaleY,
            cos * pose.scaleY, joint.x + pose.x,  joint.y + pose.y};
}

double angleOf(Point p) { return std::atan2(p.y, p.x) / degree; }
// The direction in which the matrix lays the x axis, with any turn of its parents included.
double angleOf(const Matrix& m) { return angleOf(Point{m.a, m.b}); }
double lengthOf(Point p) { return std::hypot(p.x, p.y); }
// Gives the same direction as a turn between -180 and 180: 350 becomes -10.
double shortest(double turn) { return std::remainder(turn, 360); }
Point minus(Point a, Point b) { return {a.x - b.x, a.y - b.y}; }
Point polar(double angle, double length) {
    return {std::cos(angle * degree) * length, std::sin(angle * degree) * length};
}
// The angle opposite to side c.
double angleIn(double a, double b, double c) {
    // The law of cosines: sides 3, 4 and 5 give 90. Rounding can push the quotient a little past
    // 1, where acos gives no number, hence the clamp.
    return std::acos(std::clamp((a * a + b * b - c * c) / (2 * a * b), -1.0, 1.0)) / degree;
}

double& valueOf(PartPose& pose, Channel channel) {
    switch (channel) {
        case Channel::Turn:
            return pose.turn;
        case Channel::X:
            return pose.x;
        case Channel::Y:
            return pose.y;
        case Channel::ScaleX:
            return pose.scaleX;
        case Channel::ScaleY:
            return pose.scaleY;
        case Channel::Opacity:
            return pose.opacity;
        default:
            return pose.grip;
    }
}
}  // namespace

// The right-hand matrix works first, so a parent's matrix stands on the left of its child's.
Matrix Matrix::operator*(const Matrix& i) const {
    return {a * i.a + c * i.b, b * i.a + d * i.b,     a * i.c + c * i.d,
            b * i.c + d * i.d, a * i.e + c * i.f + e, b * i.e + d * i.f + f};
}

// Undoes the matrix by its determinant. A matrix that flattens everything cannot be undone and
// gives (0, 0) instead of a division by zero.
Point Matrix::unapply(Point p) const {
    const double area = a * d - b * c, x = p.x - e, y = p.y - f;
    return area == 0 ? Point{} : Point{(d * x - c * y) / area, (a * y - b * x) / area};
}

std::vector<Matrix> Rig::places(const Pose& pose) const {
    std::vector<Matrix> result(parts_.size());
    // A child multiplies by its parent's finished matrix, so the order of parentsFirst_ matters
    // here, as it does in opacities and step.
    for (const std::size_t i : parentsFirst_) {
        const Part& part = parts_[i];
        result[i] = placed(part.joint, pose[i]);
        if (part.parent >= 0) result[i] = result[static_cast<std::size_t>(part.parent)] * result[i];
    }
    return result;
}

std::vector<double> Rig::opacities(const Pose& pose) const {
    std::vector<double> result(parts_.size(), 1);
    for (const std::size_t i : parentsFirst_) {
        const int parent = parts_[i].parent;
        // Opacity multiplies down the tree: 0.5 within 0.5 shows as 0.25, and a hidden parent
        // hides all that hangs on it.
        result[i] = pose[i].opacity * (parent < 0 ? 1 : result[static_cast<std::size_t>(parent)]);
    }
    return result;
}

// Only ever widens the extent, so one extent can gather many poses. All four corners are tried,
// since a turned frame can reach furthest with any of them.
void Rig::cover(Extent& extent, const Pose& pose) const {
    const std::vector<Matrix> matrices = places(pose);
    const std::vector<double> seen = opacities(pose);
    for (std::size_t i = 0; i < parts_.size(); ++i) {
        const Frame& frame = parts_[i].frame;
        if (frame.width == 0 || seen[i] == 0) continue;
        for (const double x : {frame.x, frame.x + frame.width})
            for (const double y : {frame.y, frame.y + frame.height}) {
                const auto [right, low] = matrices[i].apply({x, y});
                extent.left = std::min(extent.left, right), extent.right = std::max(extent.right, right);
                extent.top = std::min(extent.top, low), extent.bottom = std::max(extent.bottom, low);
            }
    }
}

// Turns the bones of each hold so that its point comes to the target. Places are worked out anew
// for every hold, so a later one sees what the earlier ones have turned.
void Rig::keepHolding(Pose& pose) const {
    for (const Hold& hold : moves_.holds) {
        const std::vector<Matrix> matrices = places(pose);
        const auto index = [&](const std::string& part) { return static_cast<std::size_t>(find(part)); };
        const std::size_t first = index(hold.bones.front()), last = index(hold.bones.back());
        const Part& upper = parts_[first];
        // The sums are done in the space of the upper bone's parent, since the bone's turn counts
        // from there.
        const Matrix around = upper.parent < 0 ? Matrix() : matrices[static_cast<std::size_t>(upper.parent)];
        const Point shoulder{upper.joint.x + pose[first].x, upper.joint.y + pose[first].y};
        const Point wish = minus(around.unapply(matrices[index(hold.target)].apply(hold.at)), shoulder);
        // A grip of zero or more in the pose decides. Below zero the kind does: Grip does not hold
        // by itself, the others hold fully.
        const double grip = pose[last].grip >= 0 ? pose[last].grip : hold.kind == Hold::Kind::Grip ? 0 : 1;
        // Goes the short way, and only as far as the grip says: from 170 towards -170 with grip
        // 0.5 it turns by 10, to 180.
        const auto turnTo = [&](std::size_t part, double turn) {
            pose[part].turn += shortest(turn - pose[part].turn) * grip;
        };
        if (hold.bones.size() == 1) {
            turnTo(first, angleOf(wish) - angleOf(hold.point));
            // The stretch goes along the axis on which the point lies further out. A point at
            // length 50 with a wish at 75 gives a scale of 1.5.
            const bool isUpright = std::abs(hold.point.y) > std::abs(hold.point.x);
            if (hold.kind == Hold::Kind::Stretches)
                (isUpright ? pose[first].scaleY : pose[first].scaleX) = lengthOf(wish) / lengthOf(hold.point);
            continue;
        }
        // The elbow stays on the side where the keys have it.
        const Point elbow = minus(around.unapply(matrices[last].apply({})), shoulder);
        const Point hand = minus(around.unapply(matrices[last].apply(hold.point)), shoulder);
        // The sign tells on which side of the line from shoulder to hand the elbow lies: elbow at
        // 100 and hand at 60 give 1.
        const double side = shortest(angleOf(elbow) - angleOf(hand)) < 0 ? -1 : 1;
        const Point lowerJoint = parts_[last].joint;
        const double arm = lengthOf(lowerJoint), forearm = lengthOf(hold.point);
        // Keeps shoulder, elbow and hand a real triangle. With an arm of 40 and a forearm of 30
        // the reach stays between 10.01 and 69.99, so a wish at 100 is pointed at but not touched.
        // With equal lengths it also keeps the reach above zero, by which angleIn divides.
        const double reach = std::clamp(lengthOf(wish), std::abs(arm - forearm) + 0.01, arm + forearm - 0.01);
        // The angle at the shoulder is added to the direction of the wish. Arm 40, forearm 30 and
        // reach 50 give a cosine of 0.8, so the elbow lies about 37 degrees to its side.
        const double elbowAngle = angleOf(wish) + side * angleIn(arm, reach, forearm);
        const double upperTurn = elbowAngle - angleOf(lowerJoint);
        const double lowerAngle = angleOf(minus(polar(angleOf(wish), reach), polar(elbowAngle, arm)));
        // The lower bone is carried round by the upper one, so that turn is taken off its own.
        turnTo(last, lowerAngle - angleOf(hold.point) - upperTurn);
        turnTo(first, upperTurn);
    }
}

inline namespace art {
// One run through an animation, in steps short enough for what swings.
class Simulation {
 public:
    // Keeps pointers into the rig and the animation, so both must outlive the simulation.
    Simulation(const Rig& rig, const Animation& animation) : rig_(rig), swings_(rig.parts_.size()) {
        for (const Loose& loose : rig.moves_.loose) swings_[partIndex(loose.part)].loose = &loose;
        for (const Track& track : animation.tracks) tracks_.emplace_back(partIndex(track.part), &track);
    }

    // Steps must be taken in order, each the given seconds after the last, because swings_ carries
    // angles and speeds from one call to the next. The pose itself starts afresh each time.
    Pose step(double time, double seconds) {
        Pose pose(rig_.parts_.size());
        for (const Rest& rest : rig_.moves_.rest)
            if (rest.isHidden)
                pose[partIndex(rest.part)].opacity = 0;
            else
                pose[partIndex(rest.part)].turn = rest.turn;
        for (const auto& [part, track] : tracks_) {
            double& value = valueOf(pose[part], track->channel);
            // A key for Turn is added to the turn at rest: 10 at rest and a key of 15 give 25. On
            // other channels the key replaces the value, so it can show a part that is hidden at
            // rest.
            value = track->valueAt(time) + (track->channel == Channel::Turn ? value : 0);
        }
        std::vector<Matrix> matrices(pose.size());
        const std::size_t root = partIndex("root");
        for (const std::size_t i : rig_.parentsFirst_) {
            const Rig::Part& part = rig_.parts_[i];
            const Matrix around =
                part.parent < 0 ? Matrix() : matrices[static_cast<std::size_t>(part.parent)];
            const Loose* loose = swings_[i].loose;
            // Takes off what the parents have turned and leaves the root's own angle: root at 5
            // and parent at 30 turn the part by -25.
            if (loose && loose->kind == Loose::Kind::Level)
                pose[i].turn += angleOf(matrices[root]) - angleOf(around);
            else if (loose)
                swing(swings_[i], part, around, pose[i], seconds);
            // Placed only after the swing has set the turn, so that the children hang on the swung
            // part.
            matrices[i] = around * placed(part.joint, pose[i]);
        }
        // Holds come last, since a hand must reach for where its target has ended up after
        // swinging.
        rig_.keepHolding(pose);
        return pose;
    }

 private:
    // What one part remembers between steps. Parts that do not swing have one too, with loose left
    // null.
    struct Swing {
        const Loose* loose = nullptr;
        bool isMoving = false, isMirrored = false;
        double angle = 0, speed = 0;  // of the line from joint to middle, as seen on the screen
        Point joint, jointSpeed;
    };

    std::size_t partIndex(const std::string& part) const { return static_cast<std::size_t>(rig_.find(part)); }

    // A pendulum that wants to hang as the keys say, and is left behind when its joint is moved.
    static void swing(Swing& now, const Rig::Part& part, const Matrix& around, PartPose& pose,
                      double seconds) {
        const double area = around.a * around.d - around.b * around.c;
        // A negative determinant means that the parents show the part mirrored.
        const bool isMirrored = area < 0;
        // An angle on the screen could not be turned back into the parent's space here. The keys'
        // turn stands for this step, and the swing's state waits unchanged.
        if (std::abs(area) < 0.01) return;  // seen edge-on
        const Point middle{part.frame.x + part.frame.width / 2, part.frame.y + part.frame.height / 2};
        const Point origin = around.apply({}),
                    joint = around.apply({part.joint.x + pose.x, part.joint.y + pose.y});
        const double drawn = angleOf(middle);
        // With a middle drawn at 90 and a parent turned by 30, a part that Hangs wants 90 on the
        // screen, and any other wants 120.
        const double wanted = now.loose->kind == Loose::Kind::Hangs
                                  ? drawn + pose.turn
                                  : angleOf(minus(around.apply(polar(drawn + pose.turn, 1)), origin));
        // The first step starts at the wanted angle and at rest, so that the part does not fly in
        // from angle 0.
        if (!now.isMoving) now = {now.loose, true, isMirrored, wanted, 0, joint, {}};
        // When the figure turns about, the swing is mirrored with it: 30 becomes 150 and the speed
        // changes its sign. Otherwise the part would sweep across to the other side.
        if (now.isMirrored != isMirrored)
            now.isMirrored = isMirrored, now.angle = 180 - now.angle, now.speed = -now.speed;

        const auto speed = [&](double from, double to) { return (to - from) / seconds; };
        // Units per second squared; a pose that jumps must not throw it round.
        const auto push = [&](double from, double to) {
            return std::clamp(speed(from, to), -3000.0, 3000.0);
        };
        // Only a change of the joint's speed pushes the part; a joint that moves on evenly does
        // not.
        const Point jointSpeed{speed(now.joint.x, joint.x), speed(now.joint.y, joint.y)};
        const Point lever = polar(now.angle, 1);
        // The share of the push that goes across the lever. A part hanging at 90 whose joint
        // speeds up to the right gets a growing angle, so its end trails to the left. Dividing by
        // length makes long parts slower to turn, and the floor of 8 keeps short ones from
        // spinning.
        const double left = (lever.y * push(now.jointSpeed.x, jointSpeed.x) -
                             lever.x * push(now.jointSpeed.y, jointSpeed.y)) /
                            std::max(8.0, lengthOf(middle)) / degree;
        // A damped spring: pace is in swings per second, and with a damping of 1 the part returns
        // without swinging past.
        const double pace = 2 * std::numbers::pi * now.loose->pace;
        const double back =
            pace * pace * shortest(wanted - now.angle) - 2 * now.loose->damping * pace * now.speed;
        // The speed changes first and the angle uses the new speed. The other way round, an
        // undamped swing would grow with every step.
        now.speed += (back + left) * seconds;
        now.angle += now.speed * seconds;
        now.joint = joint, now.jointSpeed = jointSpeed;
        const Point tip = polar(now.angle, 1);
        // Brings the screen angle back into the parent's space, less the angle at which the part
        // is drawn, as a pose's turn counts from the drawing.
        pose.turn = angleOf(around.unapply({origin.x + tip.x, origin.y + tip.y})) - drawn;
    }

    const Rig& rig_;
    std::vector<Swing> swings_;
    std::vector<std::pair<std::size_t, const Track*>> tracks_;
};
}  // namespace art

std::vector<Pose> Rig::posesOf(const Animation& animation) const {
    // The swing is worked out in four steps for each pose that is kept, as long steps would make
    // it rough or unstable.
    constexpr int finer = 4;
    const int count = std::max(1, static_cast<int>(std::lround(animation.length * posesPerSecond)));
    const double seconds = animation.length / count / finer;
    // What swings needs some rounds until a loop meets its own beginning.
    const int rounds =
        animation.loops && !moves_.loose.empty() ? std::max(3, static_cast<int>(3 / animation.length)) : 1;
    Simulation simulation(*this, animation);
    std::vector<Pose> poses;
    // All rounds share one simulation, so the swing carries over. A loop of 0.5 seconds gets 6
    // rounds, one of 2 seconds still gets 3, and only the last round's poses are kept.
    for (int round = 0; round < rounds; ++round) {
        poses.clear();
        // Later rounds skip time 0, which the end of the round before has already stood for.
        for (int i = round == 0 ? 0 : 1; i <= count * finer; ++i) {
            Pose pose = simulation.step(i * seconds, seconds);
            if (i % finer == 0) poses.push_back(std::move(pose));
        }
    }
    // Puts back the beginning that the last round skipped, as a copy of its end, so that the loop
    // closes without a jump.
    if (rounds > 1) poses.insert(poses.begin(), poses.back());
    // The game goes straight from one pose to the next, and must not take the long way round.
    for (std::size_t i = 1; i < poses.size(); ++i)
        for (std::size_t part = 0; part < parts_.size(); ++part) {
            const double before = poses[i - 1][part].turn;
            // 170 followed by -170 becomes 170 and 190. Each turn builds on the one already mended
            // before it, so values may grow past 360.
            poses[i][part].turn = before + shortest(poses[i][part].turn - before);
        }
    return poses;
}

// The poses must not be empty, and the result points into them. With 31 poses over 1 second, time
// 0.5 gives number 15; times outside the animation give the first or last pose.
const Pose& nearestPose(const std::vector<Pose>& poses, const Animation& animation, double time) {
    const double last = static_cast<double>(poses.size() - 1);
    return poses[static_cast<std::size_t>(std::clamp(std::round(time / animation.length * last), 0.0, last))];
}

Pose Rig::poseAt(const std::string& moment) const {
    std::istringstream words(moment);
    std::string name;
    double time = 0;
    // Reads a moment such as "walk 0.3". Without a number the time stays 0.
    words >> name >> time;
    // An empty moment plays a short animation without keys, which leaves the rest pose with its
    // swings and holds applied.
    const Animation atRest{"rest", 1 / posesPerSecond, false, false, {}, {}, {}};
    const Animation* animation = name.empty() ? &atRest : moves_.find(name);
    if (!animation) throw Fault(name_ + " has no animation '" + name + "'");
    // The list of poses lasts until this statement ends, long enough for the chosen one to be
    // copied out.
    return nearestPose(posesOf(*animation), *animation, time);
}
