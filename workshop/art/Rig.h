#pragma once
// A unit that moves: the parts of its drawing, hung on one another, and its animations worked out moment by
// moment, with everything that follows by itself: hands that stay on a pole, cloth that swings after.
//
// Rig.cpp reads the drawing, Simulation.cpp works out the poses.

#include <filesystem>
#include <string>
#include <vector>

#include "Composition.h"
#include "Moves.h"

// x' = a x + c y + e, y' = b x + d y + f, with y down, as in the drawings.
struct Matrix {
    double a = 1, b = 0, c = 0, d = 1, e = 0, f = 0;

    Matrix operator*(const Matrix& inner) const;
    Point apply(Point p) const { return {a * p.x + c * p.y + e, b * p.x + d * p.y + f}; }
    Point unapply(Point p) const;
};

// How a part stands at one moment, compared with its drawing hung at its joint.
struct PartPose {
    double turn = 0, x = 0, y = 0, scaleX = 1, scaleY = 1, opacity = 1;
    double grip = -1;  // below 0: nothing is said
};
using Pose = std::vector<PartPose>;

// Of an animation that was worked out, the pose that is nearest to this time.
const Pose& nearestPose(const std::vector<Pose>& poses, const Animation& animation, double time);

// How far a figure reaches from its feet.
struct Extent {
    double left = 0, top = 0, right = 0, bottom = 0;
};

inline namespace art {  // the engine, with which this is linked, has a Rig of its own
class Rig {
 public:
    struct Part {
        std::string name;
        const Drawing* drawing = nullptr;
        const Element* element = nullptr;
        int parent = -1;  // none for "root" and for what lies on the ground
        Point joint;
        Frame frame;  // empty for a mere bone
    };
    static constexpr double posesPerSecond = 30;

    // The name is a path like "hero/110202".
    Rig(const Drawings& drawings, std::string name, Moves moves);

    const std::string& name() const { return name_; }
    const Moves& moves() const { return moves_; }
    const Recolouring& colours() const { return colours_; }
    const std::vector<Part>& parts() const { return parts_; }  // in drawing order
    int find(std::string_view part) const;                     // -1 when there is none
    // The drawing that takes a part's place for a while: "head_hurt".
    Drawings::Found drawingNamed(const std::string& id) const;
    Frame frameOf(const Drawings::Found& found) const;

    // In equal steps from the first moment to the last.
    std::vector<Pose> posesOf(const Animation& animation) const;
    // "Attack_01 .2"; nothing means at rest.
    Pose poseAt(const std::string& moment) const;
    // Where the parts come to lie, and how much of them is seen: they fade with their parents.
    std::vector<Matrix> places(const Pose& pose) const;
    std::vector<double> opacities(const Pose& pose) const;
    // Widens the extent to all that is seen in this pose.
    void cover(Extent& extent, const Pose& pose) const;
    // The parts at such a moment, ready to be drawn.
    std::vector<PosedPart> posed(const std::string& moment) const;

 private:
    void addParts(const Drawing& drawing, const Element& element);
    void hangParts();
    void check();
    void keepHolding(Pose& pose) const;

    const Drawings& drawings_;
    std::string name_;
    Moves moves_;
    Recolouring colours_;
    std::vector<Part> parts_;
    std::vector<std::size_t> parentsFirst_;

    friend class Simulation;
};
}  // namespace art

// One for each NAME.anim that has a NAME.svg beside it or says whose drawing it uses; the others are there to
// be borrowed from.
std::vector<Rig> readRigs(const Drawings& drawings, const std::filesystem::path& art,
                          std::vector<std::string>& faults);
