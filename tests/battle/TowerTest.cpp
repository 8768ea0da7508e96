#include <gtest/gtest.h>

#include "battle/StraightRoad.h"
#include "battle/TestLevel.h"
#include "battle/behaviors/MonsterBehavior.h"
#include "battle/behaviors/TowerBehavior.h"
#include "battle/behaviors/TowerLocationBehavior.h"
#include "battle/map/MapConstants.h"
#include "battle/map/TowerObject.h"
#include "battle/runtime/BattleDataManager.h"
#include "battle/skills/BuffBase.h"
#include "engine/nodes/Node.h"
#include "engine/nodes/Stage.h"
#include "engine/rigs/Rig.h"
#include "services/GlobalData.h"
#include "services/animation/AniPlayer.h"
#include "tables/MapConfig.h"
#include "tables/TowerProperties.h"
#include "tables/TowerTalentProperties.h"

namespace {
TowerObject& build(Map& map, const std::string& defineId) {
    return static_cast<TowerObject&>(*map.newObject("towerobject", Value::Record{{"defineId", defineId}}));
}
}  // namespace

TEST(Tower, EarnsGoldByTheClock) {
    TestMap map;
    TowerObject& tower = build(map, "160101");
    EXPECT_EQ(tower.updateGoldProduce(1e6), 0);
    TowerRow earner = tower.row();
    earner.addGoldCD = 400;
    tower.get<TowerBehavior>()->row = &earner;
    tower.attributes.addGold = 20;
    EXPECT_EQ(tower.updateGoldProduce(900), 40);
    EXPECT_EQ(tower.updateGoldProduce(299), 0);
    EXPECT_EQ(tower.updateGoldProduce(1), 20);
}

TEST(Tower, GrowsBeforeThePlayersEyes) {
    TestMap map;
    const auto scene = std::make_shared<Node>();
    stage().show(scene);
    map.createView(*scene);
    TowerObject& tower = build(map, "160101");
    const Node* young = tower.getView();
    tower.changeView("tower/160101.csb", "160102");
    EXPECT_EQ(tower.mainID_, "160101");
    for (int i = 0; i < 60; ++i) stage().step(1 / 60.0);
    EXPECT_EQ(tower.mainID_, "160102");
    EXPECT_NE(tower.getView(), young);
    EXPECT_EQ(tower.attributes.attack, TowerProperties.find("160102")->attack);
    EXPECT_EQ(tower.vardump()["towerId"], "160101") << "what it was built as";
    stage() = Stage();
}

TEST(Altar, LooksAsTheLevelSays) {
    TestMap map;
    const auto scene = std::make_shared<Node>();
    map.createView(*scene);
    for (const bool flip : {false, true}) {
        const ObjectBase* altar = map.newObject(
            "towerobject", Value::Record{{"defineId", "160401"}, {"flipSprite", flip}, {"scale", 2}});
        const Node& view = static_cast<AniPlayer*>(altar->getView())->getView();
        EXPECT_EQ(view.isMirrored(), flip);
        EXPECT_EQ(view.scale().y, 2);
    }
}

TEST(Tower, LearnsTalentsLevelByLevel) {
    TestMap map;
    TowerObject& tower = build(map, "160101");
    tower.changeView("", "160105");
    BattleDataManager::setGoldCount(10000);
    double paid = 0;
    for (int level = 1; level <= 3; ++level) {
        EXPECT_EQ(GlobalData::getAchieve("141207"), 0);
        tower.dealUpTowerTalent(1);
        ASSERT_EQ(tower.talent(1)->level, level);
        paid += tower.talent(1)->levelGold;
    }
    tower.dealUpTowerTalent(1);
    EXPECT_EQ(tower.talentCostGold(), paid);
    EXPECT_EQ(BattleDataManager::getGoldCount(), 10000 - paid);
    EXPECT_EQ(GlobalData::getAchieve("141207"), 1);
    EXPECT_FALSE(tower.talent(2));
}

TEST(Altar, GathersEnergyWhereItMayPlunder) {
    TestMap map;
    TowerObject& altar = build(map, "160401");
    const double full = altar.row().restorePower[1];
    const auto gather = [&](int level, int mode, bool allowed) {
        MapConfigRow config;
        config.soldierTowLimit.canPlunder = allowed;
        BattleDataManager::setConfig(config);
        GlobalData::setGameLv(level);
        GlobalData::setGameMode(mode);
        altar.emptyPlunderPower();
        altar.addPlunderPower(full - 1);
        EXPECT_FALSE(altar.canPlunder());
        altar.addPlunderPower(5);
        return altar.canPlunder();
    };
    EXPECT_TRUE(gather(3, 1, true));
    EXPECT_FALSE(gather(3, 1, false));
    EXPECT_FALSE(gather(2, 1, true)) << "altars are taught on level 3";
    EXPECT_TRUE(gather(2, 2, true));
}

// Two arrows. With more fresh monsters than that the wanted kinds decide.
TEST(Tower, ThePoisonTowerShootsFirstAtWhomItHasNotPoisoned) {
    TestMap map;
    TowerObject& tower = build(map, "160101");
    tower.changeView("", "160104");
    const auto monster = [&](int mode) {
        ObjectBase* made =
            map.newObject("static", Value::Record{{"defineId", "100401"}, {"behaviors", "MonsterBehavior"}});
        made->get<MonsterBehavior>()->AImode_ = mode;
        return made;
    };
    TowerRow row = tower.row();
    row.atkNumber = 2;
    row.atkPriority = {MONSTER_AI_MODE_TWO, MONSTER_AI_MODE_FOUR};
    tower.get<TowerBehavior>()->row = &row;
    ObjectBase *unwanted = monster(MONSTER_AI_MODE_ONE), *second = monster(MONSTER_AI_MODE_FOUR),
               *first = monster(MONSTER_AI_MODE_TWO), *hidden = monster(MONSTER_AI_MODE_TWO);
    hidden->isHide = true;
    using Units = std::vector<ObjectBase*>;
    EXPECT_EQ(tower.checkAttackTargets({unwanted, second, hidden, first}), (Units{first, second}));
    EXPECT_EQ(tower.checkAttackTargets({unwanted, hidden, second}), (Units{unwanted, second}));
    EXPECT_EQ(tower.checkAttackTargets({hidden}), Units());
    BuffBase::addTimeBuff(*first, "200701", nullptr);
    EXPECT_EQ(tower.checkAttackTargets({first, second}), (Units{second, first}));
    EXPECT_EQ(tower.checkAttackTargets({first, unwanted, second}), (Units{unwanted, second}));
}

TEST(Slot, HoldsOneTowerAtATime) {
    BattlePlayer battle = battleOf({{{1, 0, 0}}});
    MapRuntime& runtime = battle.runtime();
    auto& slot = *battle.map().getObject("towerlocation:3")->get<TowerLocationBehavior>();
    GlobalData::addBuiltTowerCount(48);
    for (const int reached : {0, 1}) {
        runtime.buildTower(slot, "160101");
        EXPECT_EQ(GlobalData::getAchieve("141221"), reached) << "fifty towers in all battles";
        ASSERT_EQ(runtime.towers_.size(), 1u);
        const MapRuntime::BuiltTower& built = runtime.towers_[0];
        EXPECT_EQ(built.tower, slot.tower);
        EXPECT_EQ(built.centre, slot.object.position() + (Vec2{0, 20}));
        EXPECT_EQ(built.tapRadius, slot.tower->radius_ + 20) << "easy to tap";
        runtime.sellTower(slot);
        EXPECT_TRUE(runtime.towers_.empty());
        EXPECT_FALSE(slot.tower);
    }
}

TEST(Slot, IsLockedWhereKeysMustBeWon) {
    GlobalData::setGameMode(GAME_MODE_THREE);
    for (const int level : {11, 12}) {
        GlobalData::setGameLv(level);
        TestMap map("objects[\"towerlocation:1\"] = {defineId = \"TowerLocation01\"}");
        EXPECT_EQ(map.getObject("towerlocation:1")->get<TowerLocationBehavior>()->isLock, level == 12);
    }
}

// Two of them, once it has gathered enough. Nobody comes into its own reach here.
TEST(Tower, SoulsFlyAtTheStrongest) {
    BattlePlayer battle = battleOf({{{1, 0, 0, "100401"}, {1, 0, 0, "100502"}}});
    auto& slot = *battle.map().getObject("towerlocation:3")->get<TowerLocationBehavior>();
    battle.runtime().buildTower(slot, "160301");
    auto& lantern = static_cast<TowerObject&>(*slot.tower);
    lantern.get<TowerBehavior>()->upLevel("160304");
    lantern.attributes.fireRange = lantern.originalPro_.fireRange = 0;
    lantern.addTowerFantasy(1000);
    battle.callWave();
    wait(battle, 0.3);
    ObjectBase &weak = firstMonster(battle), &strong = **battle.map().bossMonsters.begin();
    std::vector<double> wounds;
    for (double seen = 0; battle.runtime().time_ < 10; battle.step())
        if (lost(strong) != seen) wounds.push_back(battle.runtime().time_), seen = lost(strong);
    EXPECT_EQ(wounds.size(), 2u);
    EXPECT_EQ(lost(weak), 0);
}
