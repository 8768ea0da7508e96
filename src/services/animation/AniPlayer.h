#pragma once
// Shows the animations of a unit, tower or prop. Whoever owns it asks for "Idle", "Attack_01" or "Death" by
// name and hears of two moments: "fire", when the blow lands, and the end.
//
// What moves is the same kind of rig for all. The three players differ in their rules: which request they
// ignore, and what counts as the end.

#include <functional>
#include <memory>
#include <string>

#include "engine/nodes/Node.h"

class Rig;
struct AniOwner;

class AniPlayer : public Node {
 public:
    using Callback = std::function<void()>;

    // A request that is accepted silences the callbacks of the one before it. `object` is the map object that
    // the player belongs to. An animation that does not exist is over at once, so that nobody waits for
    // it. `forceStop` asks for what happens anyway: the new animation begins in the middle of the old one.
    void playAni(const std::string& name, bool isForever = false, bool forceStop = false,
                 Callback eventFunc = {}, Callback finishFunc = {}, Callback startFunc = {},
                 AniOwner* object = nullptr);
    // The last animation that was accepted, empty before the first. One plays at a time, whatever the index.
    virtual std::string getCurrentAniName(int index = 0) const = 0;
    // Of a unit shown frame by frame: the place of the frame that is seen, from 0.
    virtual int getCurrentFrameIndex() const { return 0; }

    virtual void setFlippedX(bool flip);
    // A mark for the owner; it changes nothing that is seen.
    bool isFlipSprite() const { return flipSprite_; }
    void setFlipSprite(bool flag) { flipSprite_ = flag; }

    // What is seen. Scale, opacity and size are those of the view; the player itself only stands in its
    // place.
    Rig& getView() const { return *animation_; }
    void setScale(double both);
    void setOpacity(double opacity) override;
    void changeOpacity(double opacity) { setOpacity(opacity); }
    Size getContentSize() const;

    // Leaves its parent; no callback runs after this.
    void removeSelf();

 protected:
    struct Request {
        const std::string& name;
        bool isForever;
        Callback eventFunc, finishFunc, startFunc;
        AniOwner* object;
    };
    explicit AniPlayer(std::shared_ptr<Rig> view);
    virtual void play(const Request& request) = 0;
    // Whether the rig's event "end" is the end, or that it has run through.
    enum class End { Event, RunThrough };
    void start(const Request& request, End end);

    Rig* animation_;

 private:
    bool flipSprite_ = false;
};
