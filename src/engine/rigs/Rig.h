#pragma once
// Something made of parts that moves: a hero, a monster, a tower with its archer. The workshop has worked out
// where every part stands at every moment of every animation; this plays them. The origin lies at the feet.
//
// A missing rig or animation is one line in the log; what is asked of it ends at once, and the game goes on.

#include <functional>
#include <memory>
#include <string>
#include <string_view>
#include <vector>

#include "engine/nodes/Node.h"

struct Picture;
struct RigData;

// How a part stands at one moment, compared with its drawing hung at its joint.
struct Stance {
    float rotation = 0, x = 0, y = 0, scaleX = 1, scaleY = 1, opacity = 1;
};

class Rig : public Node {
 public:
    // The name is a path like "hero/110202"; an ending such as ".csb" does not count.
    Rig();  // nobody
    explicit Rig(std::string_view name);
    // Of the same look as others that share this data.
    explicit Rig(std::shared_ptr<const RigData> data);
    ~Rig() override;

    // Tells events by name: "fire" when a blow lands, "end" with the last moment. `atEnd` is called once it
    // has run through, unless it plays for ever. Another request silences the one before.
    using Heard = std::function<void(const std::string& event)>;
    void play(std::string_view animation, bool forEver = false, Heard heard = {},
              std::function<void()> atEnd = {});
    // Goes on from another moment, given as a share of its length: those who begin together need not march in
    // step.
    void skipTo(double share);
    // Stands still at a moment of an animation, and tells nothing more.
    void stand(std::string_view animation, double time);
    // The last request, empty before the first.
    const std::string& playing() const { return playing_; }
    bool has(std::string_view animation) const;

    // What the game does with a part, over whatever the animation says.
    struct Part {
        bool isVisible = true;
        bool isMirrored = false;  // left to right, about its joint
    };
    // Null when the rig has no part of this name.
    Part* part(std::string_view name);

 protected:
    void draw(Canvas& canvas) override;

 private:
    void advance(double seconds);
    bool tellEvents(double until);
    void takeStances();

    std::shared_ptr<const RigData> data_;
    std::vector<Part> parts_;
    std::string playing_;
    int animation_ = -1;  // -1 for one that the rig lacks
    int requests_ = 0;
    double time_ = 0;
    std::size_t nextEvent_ = 0;
    bool forEver_ = false, isRunning_ = false, wasSeen_ = false;
    Heard heard_;
    std::function<void()> atEnd_;
    // What was last seen flows into what is played now.
    std::vector<Stance> stances_, before_;
    double blended_ = 1;
};

std::vector<const Picture*> picturesOfRig(std::string_view name);
// Reads it, and fetches its pictures in the background, so that it can be shown without a pause.
void preloadRig(std::string_view name);
// Asks without an error.
bool hasAnimation(std::string_view rig, std::string_view animation);
