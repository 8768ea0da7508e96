#pragma once
// What the workshop's rig files hold, ready to be played: parts in drawing order, and for each animation the
// values that change, in equal steps of time. Read once for all that look the same.

#include <memory>
#include <string>
#include <string_view>
#include <vector>

#include "engine/data/Geometry.h"
#include "engine/rigs/Rig.h"

struct Picture;

struct RigData {
    struct Look {
        const Picture* picture = nullptr;  // none for a mere bone
        Vec2 pivot;                        // within the picture, from its lower left corner
    };
    struct Part {
        std::string name;
        int parent = -1;
        Vec2 joint;
        Look look;
    };
    std::vector<Part> parts;
    std::vector<int> parentsFirst;
    std::vector<Stance> rest;  // without any animation

    struct Line {
        int part;
        float Stance::*value;
        std::size_t first, count;  // among the samples; one alone holds all the time
    };
    struct Event {
        double time;
        std::string name;
    };
    struct Change {
        double time;
        int part;
        Look look;
    };
    struct Animation {
        std::string name;
        double length = 0;
        std::vector<Line> lines;
        std::vector<float> samples;
        std::vector<Event> events;
        std::vector<Change> changes;
    };
    std::vector<Animation> animations;
    Size size;  // at rest

    int part(std::string_view name) const;       // -1 when there is none
    int animation(std::string_view name) const;  // the same
};

// Empty, after one line in the log, when there is no such rig.
std::shared_ptr<const RigData> rigData(std::string_view name);
