// Level 9: a while after each wave begins, three magic circles light up. A hero who steps into one is
// stronger; when all three heroes have done so, every monster on the map falls.

#include <algorithm>

#include "battle/map/JungleItem.h"
#include "battle/map/Map.h"
#include "battle/map/MapConstants.h"
#include "battle/map/ObjectEffect.h"
#include "battle/runtime/MapRuntime.h"
#include "battle/runtime/NormalMapEventHandler.h"
#include "battle/runtime/levels/Levels.h"
#include "battle/runtime/levels/PassingItem.h"
#include "battle/skills/BuffBase.h"
#include "services/AudioMgr.h"
#include "services/math2d.h"
#include "tables/StableGameProperties.h"

namespace {
constexpr int needed = 3;  // circles at once, and heroes in them

// startRound() sets untilCircles_, and when that has run down, lightUp() fills circles_ and starts
// timeLeft_. Each hero who enters moves one circle out of circles_ and himself into blessed_. The
// last step, strike(), is tried whenever a circle has given its blessing.
class MagicCircles : public RulesOfLevel {
 public:
    using RulesOfLevel::RulesOfLevel;

    LevelGoal goal() const override {
        // timeLeft is a share, not seconds: 1 when the circles light up, 0 when they are out.
        return {.board = LevelGoal::Board::Circles,
                .count = static_cast<int>(blessed_.size()),
                .wanted = needed,
                .word = "FaZhenCountdown",
                .timeLeft = timeLeft_ / retainTime()};
    }

    // Circles of the wave before may still be lit and stay so until lightUp(), but the heroes
    // start from nothing again.
    void startRound(int /*round*/) override {
        untilCircles_ = StableGameProperties().ROUND_CHECK_CD / MILLISECOND;
        blessed_.clear();
    }
    void restart() override {
        untilCircles_ = timeLeft_ = 0;
        circles_.clear();
        blessed_.clear();
    }

    void tick(double dt) override {
        // The first test lets this happen once for each wave: after it the value is at or below 0
        // and stays there until startRound() sets it.
        if (untilCircles_ > 0 && (untilCircles_ -= dt) <= 0) lightUp();
        if (timeLeft_ <= 0) return;
        timeLeft_ -= dt;
        if (timeLeft_ <= 0) return goOut();
        // Must come before the loop, which reads the centre of each circle that is left.
        std::erase_if(circles_, [](const JungleItem* circle) { return circle->_hasBeRemoved; });
        // Goes over a copy, because enter() erases from circles_.
        for (JungleItem* circle : std::vector(circles_))
            for (ObjectBase* hero : rt.map_.getHero())
                if (!hero->isDestroyed() && std::ranges::count(blessed_, hero) == 0 &&
                    math2d::dist(circle->centre(), hero->centre()) < circle->radius_) {
                    enter(*circle, *hero);
                    // A circle serves one hero. The test against blessed_ sees to the other half:
                    // a hero uses one circle, even if he stands in two.
                    break;
                }
    }

 private:
    static double retainTime() { return StableGameProperties().FA_ZHEN_RETAIN_TIME / MILLISECOND; }

    void lightUp() {
        // Puts out what is left of the last wave, so that no old circle stays lit outside
        // circles_.
        goOut();
        const auto all = itemsOf(rt.map_, DAYE_TYPE_SIX);
        for (const int i : math2d::getNRandom(0, static_cast<int>(all.size()) - 1, needed))
            circles_.push_back(all[i]);
        for (JungleItem* circle : circles_) circle->appear();
        // Without circles the time stays 0, and tick() stops early instead of counting down for
        // nothing.
        timeLeft_ = circles_.empty() ? 0 : retainTime();
    }

    // Leaves blessed_ alone: a hero who has entered keeps his place when the time is up, and a
    // blessing still on its way can complete the three.
    void goOut() {
        timeLeft_ = 0;
        for (JungleItem* circle : circles_) circle->disappear();
        circles_.clear();
    }

    // Its light goes over to the hero.
    void enter(JungleItem& circle, ObjectBase& hero) {
        // Out of the list before it fades, so that goOut() does not make it disappear a second
        // time. The hero is noted at once too, or he could enter another circle before his buff
        // arrives.
        std::erase(circles_, &circle);
        blessed_.push_back(&hero);
        // The callback holds this object, the circle and the hero by reference, so all of them
        // have to outlive it.
        circle.disappear([this, &circle, &hero] {
            BuffBase::addTimeBuff(hero, circle.area.addBuff, nullptr);
            strike(circle.area.addBuff);
        });
    }

    void strike(const std::string& blessing) {
        const auto row = BuffProperties.get(blessing);
        const auto& heroes = rt.map_.getHero();
        // To have entered is not enough: the buff must still last. If the first hero's has run out
        // when the third gets his, nothing falls.
        const auto isBlessed = [&](const ObjectBase* hero) {
            return std::ranges::count(blessed_, hero) > 0 && BuffBase::hasTimeBuff(*hero, row->occupied);
        };
        // The row is tested first, since isBlessed reads it. With two heroes on the map the strike
        // cannot happen, however many circles they enter.
        if (!row || heroes.size() != std::size_t{needed} || !std::ranges::all_of(heroes, isBlessed)) return;
        AudioMgr::playSound("Thunderstrike_2");
        std::vector<Vec2> bolts;
        // The braces copy both sets, so a monster that leaves its set when hit does not disturb
        // the loop.
        for (const ObjectSet& kind : {rt.map_.simpleMonsters, rt.map_.bossMonsters})
            for (ObjectBase* monster : kind) {
                showBolt(monster->position(), bolts);
                rt.handler_->hit(nullptr, *monster, MapEventHandler::deadly);
            }
        // The strike uses the blessings up. With blessed_ empty as well, it cannot come twice from
        // the same three.
        for (ObjectBase* hero : heroes) BuffBase::clearOneTimeBuff(*hero, row->occupied);
        blessed_.clear();
        goOut();
    }

    // A crowd shares its bolts: one for each monster would be a blue wall.
    void showBolt(Vec2 place, std::vector<Vec2>& others) const {
        // Measured from bolts already shown, not from monsters. For monsters at 0, 50 and 100 in a
        // row, the one at 50 gets none, and the one at 100 gets its own.
        constexpr double apart = 90;
        const auto isNear = [&](Vec2 other) { return math2d::dist(place, other) < apart; };
        Node* layer = rt.map_.getBatchLayer();
        if (!layer || std::ranges::any_of(others, isNear)) return;
        others.push_back(place);
        showEffectAt(*layer, "eff_170301_thunder", place, BULLET_ZORDER);
    }

    double untilCircles_ = 0, timeLeft_ = 0;  // s
    std::vector<JungleItem*> circles_;        // that nobody has entered
    std::vector<const ObjectBase*> blessed_;  // heroes who have entered one
};
}  // namespace

std::unique_ptr<LevelRules> makeMagicCircles(MapRuntime& runtime) {
    return std::make_unique<MagicCircles>(runtime);
}
