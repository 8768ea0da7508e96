#include <gtest/gtest.h>

#include "battle/TestLevel.h"
#include "battle/behaviors/CollisionBehavior.h"
#include "battle/behaviors/MonsterBehavior.h"
#include "battle/map/MapConstants.h"
#include "battle/map/MapRuntimeC.h"
#include "battle/map/ObjectBase.h"
#include "battle/skills/AreaObject.h"

namespace {
// A map and the engine that watches it, frame by frame.
class Collision : public testing::Test {
 protected:
    ObjectBase& unit(const std::string& id, const char* behavior, double x, double y) {
        return *map.newObject("static",
                              Value::Record{{"defineId", id}, {"behaviors", behavior}, {"x", x}, {"y", y}});
    }
    ObjectBase& monster(double x, double y, const char* id = "100401") {
        return unit(id, "MonsterBehavior", x, y);
    }
    ObjectBase& hero(double x, double y, const char* id = "110202") { return unit(id, "HeroBehavior", x, y); }
    ObjectBase& area(const char* id, double x, double y) {
        return *map.newObject("rangeobject",
                              Value::Record{{"defineId", id}, {"x", x}, {"y", y}, {"radius", 50}});
    }
    ObjectBase& tower(const char* id, double x, double y) {
        ObjectBase& made = *map.newObject(
            "towerobject",
            Value::Record{{"defineId", std::string(id, 5) + "1"}, {"towerId", id}, {"x", x}, {"y", y}});
        made.attributes.fireRange = 100;
        return made;
    }

    // "static:1 > rangeobject:2" for who came, "<" for who left.
    std::vector<std::string> frame() {
        std::vector<std::string> meetings;
        reached.clear();
        told = 0;
        for (const CollisionEvent& event : engine.newTick(map.addedCheckObjs_, map.removeCheckObjs_)) {
            if (event.type == kMapEventCollisionBegan)
                meetings.push_back(event.object->id_ + " > " + event.other->id_);
            if (event.type == kMapEventCollisionEnded)
                meetings.push_back(event.object->id_ + " < " + event.other->id_);
            if (event.type == kMapEventCollisionFire)
                reached[event.object] = {event.targets.begin(), event.targets.end()};
            if (event.type >= kMapEventCollisionFire) ++told;
        }
        map.addedCheckObjs_.clear();
        map.removeCheckObjs_.clear();
        return meetings;
    }
    using Texts = std::vector<std::string>;
    using Units = std::vector<ObjectBase*>;

    TestMap map;
    MapRuntimeC engine;
    std::map<ObjectBase*, Units> reached;
    int told = 0;
};
}  // namespace

TEST_F(Collision, TellsOnceWhoComesIntoAnAreaAndLeavesIt) {
    ObjectBase& bush = area("bush", 300, 300);
    ObjectBase& thumpling = monster(0, 0);
    hero(300, 300);
    EXPECT_EQ(frame(), Texts()) << "a hiding place is not for heroes";
    thumpling.setPosition(300, 250);
    EXPECT_EQ(frame(), Texts{thumpling.id_ + " > " + bush.id_});
    EXPECT_EQ(frame(), Texts());
    thumpling.setPosition(900, 900);
    EXPECT_EQ(frame(), Texts{thumpling.id_ + " < " + bush.id_});
    EXPECT_EQ(told, 2) << "each unit hears once a frame what it can reach";
}

TEST_F(Collision, AnAreaTakesWhoBecomesItsAffair) {
    auto& thorns =
        static_cast<AreaObject&>(*map.newObject("areaobject", Value::Record{{"x", 300}, {"y", 300}}));
    AreaRow onTheGround;
    onTheGround.areaRadius = 50;
    onTheGround.actionObject[7] = 1;
    thorns.begin(onTheGround, nullptr, nullptr);
    ObjectBase& digger = monster(300, 300);
    digger.attributes.walkLayer = MONSTER_WALK_LAYER_UNDER;
    EXPECT_EQ(frame(), Texts());
    digger.attributes.walkLayer = MONSTER_WALK_LAYER_EARTH;
    EXPECT_EQ(frame(), Texts{digger.id_ + " > " + thorns.id_});
    digger.attributes.walkLayer = MONSTER_WALK_LAYER_UNDER;
    digger.setPosition(900, 900);
    EXPECT_EQ(frame(), Texts{digger.id_ + " < " + thorns.id_});
}

TEST_F(Collision, ForgetsWhoLeavesTheMap) {
    area("bush", 300, 300);
    monster(300, 300);
    EXPECT_EQ(frame().size(), 1u);
    map.removeObject(**map.simpleMonsters.begin());
    EXPECT_EQ(frame(), Texts());
    EXPECT_EQ(told, 0);
    monster(300, 300);
    EXPECT_EQ(frame().size(), 1u) << "the next one is another";
    engine.clearData();
    EXPECT_EQ(frame(), Texts());
}

TEST_F(Collision, ReachIsAnEllipse) {
    ObjectBase& archer = tower("160101", 0, 0);
    const double body = 24, height = 0.8;
    for (const auto& [way, reach] :
         {std::pair(Vec2{1, 0}, 100 + body), std::pair(Vec2{0, 1}, 100 * height + body)}) {
        ObjectBase& thumpling = monster(0, 0);
        const auto put = [&](double distance) {
            const Vec2 at = archer.centre() + way * distance;
            thumpling.setPosition(at.x - thumpling.radiusOffsetX_, at.y - thumpling.radiusOffsetY_);
            frame();
            return reached.contains(&archer);
        };
        EXPECT_TRUE(put(reach));
        EXPECT_FALSE(put(reach + 0.01));
        EXPECT_TRUE(put(0));
        map.removeObject(thumpling);
    }
}

TEST_F(Collision, ATowerGetsWhomItWantsMost) {
    ObjectBase& archer = tower("160104", 0, 0);
    ObjectBase& cannon = tower("160201", 0, 0);
    ObjectBase& first = monster(60, 0);
    frame();
    ObjectBase& second = monster(10, 0);
    ObjectBase& flyer = monster(20, 0, "100301");
    ObjectBase& fleeing = monster(30, 0);
    fleeing.get<MonsterBehavior>()->AImode_ = MONSTER_AI_MODE_ONE;
    frame();
    // The cannon shoots one at a time, no flyers, and here fleeing monsters first.
    EXPECT_EQ(reached[&cannon], Units{&fleeing});
    fleeing.isHide = true;
    frame();
    EXPECT_EQ(reached[&cannon], Units{&first}) << "of the others the one who came first";
    first.get<CollisionBehavior>()->setCollisionEnabled(false);
    frame();
    EXPECT_EQ(reached[&cannon], Units{&second});
    // This one chooses itself, so it hears of everybody.
    EXPECT_EQ(reached[&archer], (Units{&second, &flyer, &fleeing}));
}

TEST_F(Collision, APairHasEyesOnlyForEachOther) {
    ObjectBase &near = hero(100, 100), &partner = hero(400, 100), &thumpling = monster(110, 100);
    frame();
    EXPECT_EQ(reached[&thumpling], Units{&near});
    thumpling._willNearAttackIndex = partner.index_;
    frame();
    EXPECT_FALSE(reached.contains(&thumpling));
    partner.setPosition(90, 100);
    frame();
    EXPECT_EQ(reached[&thumpling], Units{&partner});
}

TEST_F(Collision, ShootersSeeUnlessTheyAreBusy) {
    ObjectBase& shooter = hero(100, 100);
    ObjectBase& thumpling = monster(200, 100);
    EXPECT_EQ(frame(), Texts()) << "this hero fights in melee";
    shooter.attributes.fireVision = 200;
    shooter.setState(ObjectState::MOVE);
    EXPECT_EQ(frame(), Texts());
    shooter.setState(ObjectState::IDLE);
    EXPECT_EQ(frame(), Texts{thumpling.id_ + " > " + shooter.id_});
    shooter.setState(ObjectState::FAR_ATTACK);
    thumpling.setPosition(900, 900);
    EXPECT_EQ(frame(), Texts());
    shooter.setState(ObjectState::IDLE);
    EXPECT_EQ(frame(), Texts{thumpling.id_ + " < " + shooter.id_});
}
