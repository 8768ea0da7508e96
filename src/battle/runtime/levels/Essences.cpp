// Level 10: essences rise from the ground, one at a time. A hero who steps on one carries it, slowly, and
// brings it to its home. Without enough of them the battle is lost, however well the waves went. When there
// are enough, no more come.

#include <algorithm>

#include "battle/map/JungleItem.h"
#include "battle/map/Map.h"
#include "battle/runtime/BattleDataManager.h"
#include "battle/runtime/MapRuntime.h"
#include "battle/runtime/levels/Levels.h"
#include "battle/runtime/levels/PassingItem.h"
#include "battle/skills/BuffBase.h"
#include "engine/nodes/Sprite.h"
#include "tables/StableGameProperties.h"

namespace {
// An essence is first the item in essence_, then the buff essenceBuffId on the hero who picked it
// up, and last a step of collected_ with one more picture lit over the home. The buff is the sole
// record of who carries what, so pickUp() and deliver() must mean the same buff.
class Essences : public RulesOfLevel {
 public:
    explicit Essences(MapRuntime& runtime)
        : RulesOfLevel(runtime), essence_(runtime.map_, DAYE_TYPE_SEVEN, "Essence", 56) {}
    ~Essences() override { removePlaces(); }

    LevelGoal goal() const override {
        return {.board = LevelGoal::Board::Count,
                .count = collected_,
                .wanted = StableGameProperties().Essence_NEED_COUNT,
                .loses = LevelGoal::Loses::UnlessReached,
                .word = "CollectedEssence"};
    }
    // Rests on goal(), so the count on the board and the verdict cannot drift apart.
    bool isGoalReached() const override { return !goal().isLost(); }
    // Whoever has the last ones in his hands may still bring them home.
    bool isGoalNear() const override {
        // Seconds since tick() last saw a monster on the map. After that the carriers have had
        // their chance, even if they are still walking.
        constexpr double patience = 30;
        // Only living heroes who hold the buff count. If 8 were wanted and 6 were home, two such
        // heroes would make the goal near, one would not.
        const auto carried = std::ranges::count_if(rt.map_.getHero(), [this](const ObjectBase* hero) {
            return burden() && !hero->isDestroyed() && BuffBase::hasTimeBuff(*hero, burden()->occupied);
        });
        return !isGoalReached() && collected_ + carried >= goal().wanted &&
               rt.time_ - lastMonsterAt_ < patience;
    }
    // Does not take the buff from heroes. With essenceBuffId empty, burden() is null, so deliver()
    // counts nothing until a new essence has been shown.
    void restart() override {
        essence_.hide();
        removePlaces();
        treasureIndex = 1;
        collected_ = 0;
        lastMonsterAt_ = 0;
        essenceBuffId.clear();
    }

    void tick(double dt) override {
        const StableGame& constants = StableGameProperties();
        // Tried again in each tick while there are none, because addPlaces() does nothing as long
        // as the home or the layer is missing. After restart() it also builds them anew, all
        // unlit.
        if (places_.empty()) addPlaces();
        if (!rt.map_.simpleMonsters.empty() || !rt.map_.bossMonsters.empty()) lastMonsterAt_ = rt.time_;
        const double now = rt.time_ - rt._gameStartTime + BattleDataManager::getAddedPasstime();
        // The n-th essence is due at n times the check time, not a fixed pause after the last.
        // With 20 s the second is due at 40 s; if the first lies there until 45 s, the second
        // follows in the next tick.
        if (!isGoalReached() && !essence_.shown() &&
            now > constants.Essence_CHECK_CD / MILLISECOND * treasureIndex) {
            // Counted before show(), so a turn where the map has no essence to show is used up as
            // well and not repeated in each tick.
            ++treasureIndex;
            essence_.show(constants.Essence_RETAIN_TIME / MILLISECOND);
            // Kept apart from the item, because the item is hidden as soon as it is picked up,
            // while deliver() still has to know the buff.
            if (essence_.shown()) essenceBuffId = essence_.shown()->area.addBuff;
        }
        // Comes before the clock of the essence, so a hero who steps on it in its last tick still
        // gets it.
        pickUp();
        if (essence_.tick(dt)) essence_.hide();
        deliver();
    }

 private:
    void pickUp() {
        for (ObjectBase* hero : rt.map_.getHero()) {
            // Asked again for each hero, since the pick-up below hides the essence: the first in
            // the list who stands on it gets it, and the others go without.
            if (!essence_.shown()) return;
            if (hero->isDestroyed() || !isOn(*essence_.shown(), *hero)) continue;
            BuffBase::addTimeBuff(*hero, essenceBuffId, nullptr);
            essence_.hide();
        }
    }

    // Null before the first essence was shown and for an id without a row. Callers need the row
    // for its `occupied`, by which the buff is looked up and cleared.
    const BuffRow* burden() const {
        return essenceBuffId.empty() ? nullptr : BuffProperties.find(essenceBuffId);
    }

    void deliver() {
        const auto homes = itemsOf(rt.map_, DAYE_TYPE_SEVEN_TWO);
        // Only the first home on the map takes essences.
        if (!burden() || homes.empty()) return;
        JungleItem& home = *homes.front();
        for (ObjectBase* hero : rt.map_.getHero()) {
            if (!BuffBase::hasTimeBuff(*hero, burden()->occupied)) continue;
            // Who is still on his way when there are enough may let go.
            if (!isGoalReached() && !isOn(home, *hero)) continue;
            BuffBase::clearOneTimeBuff(*hero, burden()->occupied);
            // His hands are free by now, but what comes after the goal is reached adds nothing to
            // the count.
            if (isGoalReached()) continue;
            // Uses the count before it grows: with 3 at home, the fourth lights place 3. Beyond
            // the last place an essence still counts, only without a picture.
            if (collected_ < static_cast<int>(places_.size())) places_[collected_]->setVisible(true);
            ++collected_;
            home.playAni("Collect", false, false, {}, [&home] { home.playAni("Idle", true); });
        }
    }

    // Over the home, a place for each.
    void addPlaces() {
        // Places to draw, not the number wanted: that comes from the table.
        constexpr int count = 8;
        const auto homes = itemsOf(rt.map_, DAYE_TYPE_SEVEN_TWO);
        Node* layer = rt.map_.getBatchLayer();
        if (homes.empty() || !layer) return;
        for (int i = 0; i < count; ++i) {
            const auto add = [&](const char* picture) {
                auto sprite = std::make_shared<Sprite>(picture);
                // From 75 left of the home to 100 right of it, in steps of 25: place 0 at -75,
                // place 3 at 0, place 7 at 100.
                sprite->setPosition(homes.front()->position() + Vec2{-75 + 25.0 * i, 70});
                layer->add(sprite, HP_BAR_ZORDER);
                return sprite;
            };
            // The ground goes in first and the essence second at the same place, so that each lit
            // picture has its own ground.
            grounds_.push_back(add("ui/fight/threeMode/ten/bg.png"));
            places_.push_back(add("ui/fight/threeMode/ten/essence.png"));
            places_.back()->setVisible(false);
        }
    }
    // The layer belongs to the map and holds the pictures too, so clearing the vectors alone would
    // leave them on the screen.
    void removePlaces() {
        for (auto* pictures : {&grounds_, &places_}) {
            for (const auto& picture : *pictures) picture->remove();
            pictures->clear();
        }
    }

    PassingItem essence_;
    int treasureIndex = 1;  // of the next one
    int collected_ = 0;
    double lastMonsterAt_ = 0;  // s of the battle
    std::string essenceBuffId;  // what a hero carries
    // Filled and emptied together. An empty places_ is the sign for tick() to build both.
    std::vector<std::shared_ptr<Sprite>> grounds_, places_;
};
}  // namespace

std::unique_ptr<LevelRules> makeEssences(MapRuntime& runtime) { return std::make_unique<Essences>(runtime); }
