#pragma once
// A thing on the map that may come alive in certain waves and then waits for a tap: a molehill with gold in
// it, a mushroom that bursts. Others serve the rules of single levels and are shown by them.

#include "battle/map/MapConstants.h"
#include "battle/map/RangeObject.h"

class JungleItem : public RangeObject {
 public:
    JungleItem(std::string id, Value state, Map& map);

    int _dayeCurState = DAYE_STATE_IDLE;

    // In its waves it draws lots, again and again, until it comes alive.
    void roundStart(int round) override;
    void tick(double dt) override;
    bool onClick(Vec2 at) override;
    // Magic circles light up and go out.
    void appear();
    void disappear(std::function<void()> gone = {});
    int depth() const override;

    void setDebugViewEnabled(bool enabled) override;

 protected:
    std::shared_ptr<Node> makeView() override;
    // After a tap it plays once more and lies still.
    virtual void lieDown();
    bool isAwake() const { return _dayeCurState == DAYE_STATE_CAN_CLICK; }

 private:
    void wake();

    bool _needCheck = false;  // it draws lots
    double _checkTime = 0;    // s since the last one
};
