#pragma once
// Plays a unit's animations frame by frame, as its table in FrameAniCache lists them. It stands still until
// the first request. The table names the frames that strike; the owner's update has to ask for them
// (AniOwner).

#include "services/animation/AniPlayer.h"

struct FrameAnimation;

class FrameAni : public AniPlayer {
 public:
    FrameAni(std::string mainID, const std::string& fileName);

    std::string getCurrentAniName(int index = 0) const override;
    // -1 while nothing runs.
    int getCurrentFrameIndex() const override;

    const std::string mainID;

 private:
    void play(const Request& request) override;
    void advance(double seconds);
    void end();

    std::string currentAniName_;
    const FrameAnimation* running_ = nullptr;
    double passed_ = 0;
    bool isForever_ = false;
    Callback finishFunc_;
    AniOwner* object_ = nullptr;
};
