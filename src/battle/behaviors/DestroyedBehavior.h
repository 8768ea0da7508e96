#pragma once
// Hit points: how much a unit bears, what its shields take, which skills its wounds set off, and the bar over
// its head. What follows a death is the affair of whoever dealt the blow (MapEventHandler::hit).

#include <functional>
#include <memory>

#include "battle/behaviors/BehaviorBase.h"

class LifeLine;

class DestroyedBehavior : public BehaviorBase {
 public:
    static constexpr BehaviorKind kind = BehaviorKind::Destroyed;
    explicit DestroyedBehavior(ObjectBase& owner);
    ~DestroyedBehavior() override;

    double hp_ = 1;
    bool destroyed_ = false;
    bool isDestroyed() const { return destroyed_; }
    double getHp() const { return hp_; }
    double getMaxHp() const;

    void setHp(double hp);
    void decreaseHp(double amount);
    void increaseHp(double amount);
    // A change of the maximum takes the hit points along.
    void changeMaxHp(double maxHp);

    // What its death sets free: it comes while the body falls.
    std::function<void()> _dieToCallUnitFunc;

    void reset() override;
    void createView(const MapLayers& layers) override;
    void updateView() override;
    void fastUpdateView() override;
    void removeView() override;
    void setVisible(bool visible) override;

 private:
    void showHp();

    std::unique_ptr<LifeLine> bar_;
};
