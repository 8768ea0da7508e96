// What spares add to a battle: the older arrow, its factory, and people with a side of their own.

#include <gtest/gtest.h>

#include "battle/behaviors/CollisionBehavior.h"
#include "battle/behaviors/DestroyedBehavior.h"
#include "battle/map/Map.h"
#include "battle/map/MapConstants.h"
#include "battle/map/ObjectBase.h"
#include "battle/runtime/MapRuntime.h"
#include "battles/BattlePlayer.h"
#include "engine/nodes/Node.h"
#include "spare/BossFightView.h"
#include "spare/Bullet.h"
#include "spare/BulletFactory.h"
#include "spare/NPCBehaviors.h"
#include "support/Expected.h"

using spare::BulletState;

namespace {
constexpr double frame = 1 / 60.0;

// A fresh battle with one tower. The order of the members matters: they are set up from top to
// bottom, the runtime out of the battle and the tower out of the runtime.
struct Field {
    BattlePlayer battle{{.level = 1}};
    MapRuntime& runtime = battle.runtime();
    ObjectBase& tower =
        *runtime.newObject("towerobject", Value::Record{{"defineId", "160101"}, {"x", 300}, {"y", 300}});

    // The tests use its CollisionBehavior and DestroyedBehavior without asking whether they are
    // there, so this record has to yield an object with both.
    ObjectBase& monster(double x, double y) {
        return *runtime.newObject(
            "static",
            Value::Record{{"defineId", "100401"}, {"behaviors", "MonsterBehavior"}, {"x", x}, {"y", y}});
    }
};
}  // namespace

TEST(OlderBullet, TellsItsOwnerHowItEnds) {
    // One way for a shot to end. An empty damage means there is nothing to strike with, and an
    // empty flyDuration leaves the time to the bullet. The function meanwhile changes the target
    // after the first frame, and told lists the callbacks in the order they must come.
    struct Case {
        const char* what;
        std::optional<spare::Damage> damage;
        void (*meanwhile)(ObjectBase& target);
        std::optional<double> flyDuration;
        std::string told;
        BulletState end;
    };
    const spare::Damage blow{.value = 5}, miss{.isMiss = true};
    const auto nothing = [](ObjectBase&) {};
    const Case cases[] = {
        {"hits", blow, nothing, {}, "hit disposed ", BulletState::DISPOSE},
        {"lands at once", blow, nothing, 0, "hit disposed ", BulletState::DISPOSE},
        {"misses", miss, nothing, {}, "missed disposed ", BulletState::DISPOSE},
        {"target steps aside",
         blow,
         [](ObjectBase& target) { target.x_ += 90; },
         {},
         "missed disposed ",
         BulletState::DISPOSE},
        {"target is locked",
         blow,
         [](ObjectBase& target) { target.get<CollisionBehavior>()->addCollisionLock(); },
         {},
         "missed disposed ",
         BulletState::DISPOSE},
        {"has no damage", {}, nothing, {}, "cancelled ", BulletState::COMPLETE},
    };
    for (const Case& each : cases) {
        SCOPED_TRACE(each.what);
        Field field;
        ObjectBase& target = field.monster(450, 330);
        std::string told;
        // The callback outlives this call, so it keeps its own copy of the pointer what; told
        // lives as long as the round.
        const auto tell = [&](const char* what) {
            return [&told, what](spare::Bullet&) { told += std::string(what) + " "; };
        };
        spare::Bullet bullet({.runtime = field.runtime,
                              .a = field.tower,
                              .b = &target,
                              .flyDuration = each.flyDuration,
                              .damageFunction = [&](spare::Bullet&) { return each.damage; },
                              .onHit = tell("hit"),
                              .onMiss = tell("missed"),
                              .onCancel = tell("cancelled"),
                              .onDispose = tell("disposed")});
        bullet.tick(frame);
        // An empty duration is unequal to 0 as well, so after one frame the bullet must still fly
        // in every case but the one that says 0.
        EXPECT_EQ(bullet.state == BulletState::FLYING, each.flyDuration != 0);
        // Hit or miss is settled on arrival, not at the shot: a target that has moved 90 on, or is
        // locked by then, is missed.
        each.meanwhile(target);
        double time = 0;
        // The limit of 5 seconds keeps a bullet that does not end from hanging the test; half a
        // second has to be enough.
        for (; !bullet.isOver() && time < 5; time += frame) bullet.tick(frame);
        EXPECT_LT(time, 0.5);
        EXPECT_EQ(told, each.told);
        EXPECT_EQ(bullet.state, each.end);
        // A cancelled bullet has stopped at COMPLETE, and only here does told grow from "cancelled
        // " to "cancelled disposed ". The others are disposed of already and must bear being asked
        // again.
        bullet.dispose();
        bullet.dispose();
        EXPECT_TRUE(told.ends_with("disposed ")) << "also what had come to nothing";
    }
}

TEST(OlderBullet, StrikesEverybodyNearAPointAndLeavesTheBattle) {
    Field field;
    field.monster(450, 300), field.monster(460, 310), field.monster(900, 300);
    int hits = 0, gone = 0;
    // The monsters stand 0, about 14 and 450 away from the point, so a radius of 60 takes in two.
    // No target is given: aoe finds them and makes one bullet for each.
    const auto fired = spare::Bullet::aoe({.runtime = field.runtime,
                                           .a = field.tower,
                                           .flyDuration = 0,
                                           .damageFunction = [](auto&) { return spare::Damage{}; },
                                           .onHit = [&](auto&) { ++hits; },
                                           .onDispose = [&](auto&) { ++gone; }},
                                          {450, 300}, 60);
    EXPECT_EQ(fired.size(), 2u);
    // Nothing here adds the bullets to the battle, yet after these steps each must have told of
    // one hit and one disposal.
    for (int i = 0; i < 60; ++i) field.battle.step();
    EXPECT_EQ(std::pair(hits, gone), std::pair(2, 2));
}

TEST(OlderBulletFactory, KnowsArrowsAndShells) {
    Field field;
    ObjectBase& target = field.monster(600, 300);
    expectedErrors = 1;
    // Type 3 is one the factory does not know: it makes no bullet, and the one expected error
    // belongs to it.
    for (const auto& [type, count] : {std::pair{1, 1u}, {2, 1u}, {3, 0u}}) {
        auto made = spare::BulletFactory::newBullets(type, field.runtime, field.tower, target, 0.1);
        ASSERT_EQ(made.size(), count) << type;
        if (made.empty()) continue;
        const double before = target.get<DestroyedBehavior>()->getHp();
        // Held on its own, because the bullet moves into the runtime below and may be gone before
        // the 90 steps are over, while the view is still asked for its height. After the move
        // made[0] is empty, so this has to come first.
        const auto view = made[0]->getView()->shared_from_this();
        const double start = view->position().y;
        field.runtime.addBullet(std::move(made[0]));
        double top = start;
        for (int i = 0; i < 90; ++i) {
            field.battle.step();
            top = std::max(top, view->position().y);
        }
        EXPECT_GT(top, start + 30) << "it flies in a curve";
        EXPECT_LT(target.get<DestroyedBehavior>()->getHp(), before) << type;
    }
}

TEST(BossFightView, HearsOfABossWhatIsLeftOfIt) {
    Field field;
    const ObjectBase& boss = field.monster(400, 300);
    auto& body = *boss.get<DestroyedBehavior>();
    // With a maximum of 400 it loses 100, and the news has to carry 300 and 400.
    body.decreaseHp(body.getMaxHp() / 4);
    const Value news = spare::newsOf(boss);
    EXPECT_EQ(news["hp"].number() / news["maxHp"].number(), 0.75);
    EXPECT_EQ(news["resId"].text(), "100401");
}

TEST(SpareBehaviors, GiveASideAndARecord) {
    for (const auto& [row, camp, mask] : {std::tuple{&spare::bossRow, BOSS_CAMP, BOSS_CAMP_MASK},
                                          {&spare::soldierRow, SOLDIER_CAMP, SOLDIER_CAMP_MASK}}) {
        Field field;
        ObjectBase& unit = field.monster(400, 300);
        // The behaviors a row depends on go onto the unit first, by name. Then the one under test
        // is made from its row, bound and reset before anything is asked of it.
        for (const BehaviorKind needed : row->depends) unit.bindBehavior(BehaviorFactory::row(needed).name);
        const auto behavior = row->make(unit);
        behavior->bind();
        behavior->reset();
        EXPECT_EQ(std::pair(unit.campId_, unit.maskId_), std::pair(int(camp), mask)) << row->name;
        // The cast checks nothing; it holds only as long as both rows make a SideBehavior.
        auto& side = static_cast<spare::SideBehavior&>(*behavior);
        EXPECT_EQ(side.getNPCId(), "NPC001");
        side.showBornStatus();  // it has no waves, and that is fine
        side.showDestroyedStatus(false);
        side.showDestroyedStatus(true);
        EXPECT_FALSE(unit.isVisible());
    }
}
