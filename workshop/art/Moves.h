#pragma once
// The animations of a unit as artists write them (NAME.anim): key poses by part, with times and the manner in
// which each is reached. docs/art.md explains the notation by example.

#include <functional>
#include <optional>
#include <string>
#include <string_view>
#include <vector>

// What a key can change of a part, counted from how it hangs at rest. `Grip` closes a hand.
enum class Channel { Turn, X, Y, Grip, ScaleX, ScaleY, Opacity };
constexpr double usualValue(Channel channel) { return channel >= Channel::ScaleX ? 1 : 0; }

enum class Manner { Smooth, In, Out, Even, Jump, Over, Bounce };

struct Key {
    double time = 0, value = 0;
    Manner manner = Manner::Smooth;
};
struct Track {
    std::string part;
    Channel channel = Channel::Turn;
    std::vector<Key> keys;
    bool borrowed = false;  // from another file, whose parts need not all be here

    double valueAt(double time) const;
};

struct Animation {
    std::string name;
    double length = 0;
    bool loops = false;
    bool stays = false;  // in its last pose; others return to rest
    std::vector<Track> tracks;
    struct Event {
        double time;
        std::string name;
    };
    std::vector<Event> events;
    struct Change {
        double time;
        std::string part, drawing;
        bool borrowed = false;
    };
    std::vector<Change> changes;

    Track& track(const std::string& part, Channel channel);
};

struct Point {
    double x = 0, y = 0;
};

// A part whose turn is not only what the keys say. One that is loose swings after the rest: cloth, hair,
// tails; `pace` is how often it would swing in a second, `damping` how soon it stops (1: at once). One that
// hangs does so too, but wants to point down whatever its parent does. A level one keeps its angle to the
// figure exactly, whatever the arm does that carries it.
struct Loose {
    enum class Kind { Swings, Hangs, Level } kind = Kind::Swings;
    std::string part;
    double pace = 2, damping = 0.3;
    bool borrowed = false;
};

// Bones that turn so that a point of the last one meets a point of another part: a hand on a pole. A grip
// does so only where a pose closes it. A single bone that stretches is a string.
struct Hold {
    enum class Kind { Always, Grip, Stretches } kind = Kind::Always;
    std::vector<std::string> bones;
    Point point;
    std::string target;
    Point at;
    bool borrowed = false;
};

// How a part is turned when nothing moves it, or that it is hidden then: a sword in its sheath.
struct Rest {
    std::string part;
    double turn = 0;
    bool isHidden = false;
    bool borrowed = false;
};

struct Moves {
    std::string draws, recolouring;  // another unit's parts, in other colours
    std::vector<Rest> rest;
    std::vector<Loose> loose;
    std::vector<Hold> holds;
    std::vector<Animation> animations;

    const Animation* find(std::string_view name) const;
};

// `load` gives the text of another such file, for "like". Throws Fault with file and line.
Moves readMoves(const std::string& file, std::string_view text,
                const std::function<std::optional<std::string>(const std::string&)>& load);
