// Areas that can be tapped for a while: tasks for the heroes, and mechanisms that cast a skill.

#include <algorithm>

#include "battle/map/LifeLine.h"
#include "battle/map/Map.h"
#include "battle/map/MapConstants.h"
#include "battle/map/RangeObject.h"
#include "battle/runtime/BattleDataManager.h"
#include "battle/runtime/Errands.h"
#include "battle/runtime/MapRuntime.h"
#include "engine/nodes/Actions.h"
#include "engine/nodes/Node.h"

namespace {
// It wants to be tapped.
void breathe(const RangeObject& mechanism, bool isReady) {
    constexpr double breath = 0.6;
    Node* view = mechanism.getView();
    if (!view) return;
    view->stopActions();
    view->run(isReady ? forever(sequence(scaleTo(breath, 1.04, ease::inOut), scaleTo(breath, 1, ease::inOut)))
                      : scaleTo(breath, 1));
}
}  // namespace

void MapRuntime::tickMechanisms(double dt) {
    for (RangeObject* range : map_.getRanges(SKILL_RANGE)) {
        range->_clickCD = std::max(0.0, range->_clickCD - dt * MILLISECOND);
        if (range->_clickCD > 0 || range->_canTouch) continue;
        range->_canTouch = true;
        canTouchRanges.push_back(range);
        breathe(*range, true);
    }
}

void MapRuntime::releaseRangeSkill(RangeObject& range, const std::string& skill) {
    std::erase(canTouchRanges, &range);
    range._clickCD = range.area.rangeClickCD;
    range._canTouch = false;
    breathe(range, false);
    range.cast(skill);
}

// A task shows itself for its time, counted from the first wave; time that the player skipped counts too.
void MapRuntime::tickTasks() {
    const double now = (time_ - _gameStartTime + BattleDataManager::getAddedPasstime()) * MILLISECOND;
    for (RangeObject* range : map_.getRanges(TASK_RANGE)) {
        const double begin = range->area.appearTime, end = begin + range->area.spendTime;
        const bool isOpen = now > begin && now < end;
        if (isOpen && !range->isVisible()) {
            range->setVisible(true);
            range->playAni("Born", false, false, {}, [range] { range->playAni("CanClick", true); });
            Errands::offer(*range);
            range->_canTouch = true;
            canTouchRanges.push_back(range);
            if (Node* layer = map_.getBatchLayer()) {
                auto& bar = taskBars_[range] = std::make_unique<LifeLine>(
                    *layer, "ui/fight/lifeLine/timeLineOut.png", "ui/fight/lifeLine/timeLine.png");
                bar->setPosition(range->position() + Vec2{-bar->getWidth() / 2, 85});
            }
        } else if (!isOpen && range->_canTouch && !nowHeroTask) {
            range->_canTouch = false;
            Errands::write(*range, "", 0);
            range->playAni("AfterClick", false, false, {}, [range] {
                range->playAni("Idle", true);
                range->setVisible(false);
            });
            std::erase(canTouchRanges, range);
            taskBars_.erase(range);
        }
        if (const auto bar = taskBars_.find(range); bar != taskBars_.end())
            bar->second->setShare(range == nowHeroTask ? taskSpentTime * MILLISECOND / range->area.spendTime
                                                       : std::max(0.0, (end - now) / (end - begin)));
    }
}
