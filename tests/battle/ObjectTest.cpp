#include "battle/map/ObjectBase.h"

#include <gtest/gtest.h>

#include "battle/TestLevel.h"
#include "battle/behaviors/BehaviorFactory.h"
#include "battle/behaviors/CampBehavior.h"
#include "battle/behaviors/CollisionBehavior.h"
#include "battle/behaviors/TowerBehavior.h"
#include "battle/map/MapConstants.h"
#include "battle/map/Path.h"
#include "battle/map/RangeObject.h"
#include "battle/map/TowerLocation.h"
#include "engine/data/Log.h"
#include "support/Expected.h"

namespace {
ObjectBase& make(Map& map, const std::string& defineId, Value behaviors) {
    return *map.newObject("static",
                          Value::Record{{"defineId", defineId}, {"behaviors", std::move(behaviors)}});
}
Value savedBehaviors(const ObjectBase& object) { return object.vardump()["behaviors"]; }
}  // namespace

TEST(Object, BindsBehavioursWithThoseTheyNeed) {
    TestMap map;
    ObjectBase& byText = make(map, "100401", " FireBehavior,, DestroyedBehavior ");
    const Value expected =
        Value::List{"CampBehavior", "CollisionBehavior", "DestroyedBehavior", "FireBehavior"};
    EXPECT_EQ(savedBehaviors(byText), expected);
    EXPECT_EQ(savedBehaviors(make(map, "100401", Value::List{"DestroyedBehavior", "FireBehavior"})),
              expected);

    EXPECT_THROW(byText.unbindBehavior("CampBehavior"), BrokenInvariant);
    EXPECT_THROW(byText.unbindBehavior("HeroBehavior"), BrokenInvariant);
    byText.unbindBehavior("DestroyedBehavior");
    EXPECT_TRUE(byText.get<CampBehavior>()) << "what it needed stays";
    byText.unbindBehavior("CampBehavior");
}

TEST(Object, HasEditorBehavioursOnDebugMapsOnly) {
    const char* const slot = "objects[\"towerlocation:1\"] = {defineId = \"TowerLocation01\", radius = 50}";
    const Value own = Value::List{"TowerLocationBehavior"},
                edited = Value::List{"TowerLocationBehavior", "TowerLocationEditorBehavior"};
    EXPECT_EQ(savedBehaviors(*TestMap(slot, false).getObject("towerlocation:1")), own);
    TestMap map(slot, true);
    EXPECT_EQ(savedBehaviors(*map.getObject("towerlocation:1")), edited);
    // Some of them serve the editor and are not saved.
    ObjectBase& monster = make(map, "100401", "CampBehavior");
    EXPECT_TRUE(monster.hasBehavior("StaticObjectEditorBehavior"));
    EXPECT_EQ(savedBehaviors(monster), Value::List{"CampBehavior"});
    EXPECT_EQ(BehaviorFactory::getAllStaticObjectBehaviorsName().size(), 15u);
}

TEST(Object, AttacksOnlyTheOtherSide) {
    TestMap map;
    const ObjectBase& hero = make(map, "110202", "HeroBehavior");
    const ObjectBase& boss = make(map, "100502", "MonsterBehavior");
    const ObjectBase& tower =
        *map.newObject("towerobject", Value::Record{{"defineId", "160101"}, {"campId", 8}});
    EXPECT_EQ(tower.campId_, TOWER_CAMP) << "whatever the level says";
    const auto attacks = [](const ObjectBase& a, const ObjectBase& b) {
        return a.get<CampBehavior>()->canAttack(b);
    };
    EXPECT_TRUE(attacks(hero, boss));
    EXPECT_TRUE(attacks(boss, hero));
    EXPECT_TRUE(attacks(tower, boss));
    EXPECT_FALSE(attacks(boss, tower));
    EXPECT_FALSE(attacks(tower, hero));
    EXPECT_FALSE(attacks(hero, hero));
}

TEST(Object, ThatFightsLikeAHeroMustBeOne) {
    TestMap map;
    EXPECT_FALSE(
        map.newObject("static", Value::Record{{"defineId", "100401"}, {"behaviors", "HeroBehavior"}}));
    expectedErrors = 2;
}

TEST(Object, IsHitAgainWhenTheLastLockIsGone) {
    TestMap map;
    auto& collision = *make(map, "100401", "CollisionBehavior").get<CollisionBehavior>();
    collision.addCollisionLock();
    collision.addCollisionLock();
    collision.removeCollisionLock();
    EXPECT_FALSE(collision.isHittable());
    collision.removeCollisionLock();
    EXPECT_TRUE(collision.isHittable());
    EXPECT_THROW(collision.removeCollisionLock(), BrokenInvariant);
}

TEST(Object, TakesTheLevelsWordBeforeTheTables) {
    TestMap map;
    const auto& area = static_cast<RangeObject&>(*map.newObject(
        "rangeobject",
        Value::Record{{"defineId", "errand"}, {"x", 12.7}, {"radius", -3}, {"awardCount", 7}}));
    EXPECT_EQ(area.x_, 13);
    EXPECT_EQ(area.radius_, 80);
    EXPECT_EQ(area.area.awardCount, 7);
    EXPECT_EQ(area.area.spendTime, 25000);
    EXPECT_FALSE(area._canTouch) << "its time has not come";
    const Value saved = area.vardump();
    EXPECT_EQ(saved["campId"], 3);
    EXPECT_EQ(saved["spendTime"], 25000);
    EXPECT_FALSE(saved.has("dayeType"));
}

TEST(Object, TheEditorChangesWhatALevelRemembers) {
    TestMap map;
    auto& area =
        static_cast<RangeObject&>(*map.newObject("rangeobject", Value::Record{{"defineId", "molehill"}}));
    EXPECT_TRUE(area.change("checkWave", Value::List{2, 5}));
    EXPECT_TRUE(area.change("skillId", Value::List{"130601", "130602"}));
    EXPECT_TRUE(area.change("addBuff", "220951"));
    EXPECT_TRUE(area.change("radius", 600));
    EXPECT_TRUE(area.change("canClick", false));
    EXPECT_TRUE(area.change("monsterNum", 4)) << "kept for whoever reads it";
    EXPECT_FALSE(area.change("addGold", "much"));
    const Value saved = area.vardump();
    EXPECT_EQ(saved["checkWave"], (Value::List{2, 5}));
    EXPECT_EQ(saved["skillId"], (Value::List{"130601", "130602"}));
    EXPECT_EQ(saved["addGold"], 15);
    EXPECT_EQ(saved["radius"], 500);
    EXPECT_EQ(saved["monsterNum"], 4);
    EXPECT_EQ(saved["canClick"], false);
}

TEST(Path, FindsAndEditsItsPoints) {
    TestMap map("objects[\"path:1\"] = {points = {{0, 0}, {100, 0}, {100, 100}}}");
    auto& path = static_cast<Path&>(*map.getObject("path:1"));
    EXPECT_EQ(path.checkPointAtPoint(50, 0, 50), 1) << "the first of two that are as near";
    EXPECT_EQ(path.checkPointAtPoint(50, 0, 49), std::nullopt);
    EXPECT_EQ(path.checkPointAtSegment(90, 40, 20), 2);
    path.insertPointAfterIndex(0, 5, 5);
    EXPECT_EQ(path.getPoint(1), (Vec2{5, 5}));
    EXPECT_THROW(path.removePoint(5), BrokenInvariant);
    for (int i = 0; i < 4; ++i) path.removePoint(1);
    EXPECT_FALSE(path.valid_);
    path.appendPoint(1.4, 2.6);
    EXPECT_TRUE(path.valid_);
    EXPECT_EQ(path.vardump()["points"], (Value::List{Value::List{1, 3}}));
}
