#pragma once
// The page between the level choice and the battle: a tower, a word of advice and a bar, while everything
// that the battle needs is fetched. One thing a frame, so that the tower keeps moving.

#include <functional>
#include <set>
#include <string>
#include <vector>

#include "engine/nodes/Node.h"

class LoadingBar;
class Value;

class TransitionScene : public Node {
 public:
    // `mapId` ("A0001"), `modeId` (1 to 3), and `isEnterFight`, without which it only fetches music and
    // stays.
    explicit TransitionScene(const Value& params);

 protected:
    void onEnter() override;

 private:
    using Step = std::function<void()>;

    void tick();
    void planUnits();
    void planEffectsAndSounds();
    void loadMapAndGo();

    const std::string mapId_;
    const int modeId_;
    bool isFirstEntry_;            // nothing is won yet: the first battle gets only what it needs
    std::set<std::string> units_;  // of all waves, and the line-up
    std::vector<std::string> effects_;
    LoadingBar* progress_;
    std::vector<Step> steps_;
    std::size_t tickCount_ = 0;
};
