#pragma once
// The waves: offers each to the player, starts it when it is called or its time has come, and lets its
// monsters out. Also what the level's areas do to monsters, the exit above all.

#include <vector>

#include "battle/runtime/MapEventHandler.h"

struct WaveGroup;

class NormalMapEventHandler : public MapEventHandler {
 public:
    using MapEventHandler::MapEventHandler;

    void preparePlay() override;
    void time() override;
    void objectEnterRange(ObjectBase& object, ObjectBase& range) override;
    void objectExitRange(ObjectBase& object, ObjectBase& range) override;
    // In a bush or a tunnel.
    void hide(ObjectBase& monster, bool hidden);

    // The player calls the wave that is offered. For the time saved he gets gold, and towers and altars earn
    // what they would have earned in it.
    void startRoundByClickBtn();
    // From the first wave on; until then towers earn nothing.
    bool roundStarted = false;
    bool isRoundOffered() const { return bBtnHasShow; }
    // How long a wave is offered before it starts by itself, in ms.
    static constexpr double callTime = 20000;

 private:
    // A wave whose monsters are still coming out, by its own clock, also when the next has started.
    struct Release {
        struct Group {
            const WaveGroup* data;
            int left;
            double nextTime;
        };
        std::vector<Group> groups;
    };

    double now() const;  // ms of battle time
    void offerNextRound();
    void payEarlyCall();
    void startRound(int round);
    void openRoads(int round);
    void healHeroes();
    void letOut();
    void addMonsterToMap(const WaveGroup& group);
    void showGuides(double untilNextRound);

    void reachExit(ObjectBase& monster);
    bool isInHideRange(const ObjectBase& monster) const;

    std::vector<Release> releases_;
    double roundStartTime_ = 0, offeredTime_ = 0;
    bool bBtnHasShow = false;  // the next wave is offered
};
