// How bullets fly and whom they hit: one shooter, a few monsters, and nobody else on the map.

#include <gtest/gtest.h>

#include "battle/StraightRoad.h"
#include "battle/behaviors/CollisionBehavior.h"
#include "battle/behaviors/DestroyedBehavior.h"
#include "battle/behaviors/MonsterBehavior.h"
#include "battle/behaviors/MovableBehavior.h"
#include "battle/bullets/BulletBase.h"
#include "battle/bullets/BulletFactory.h"
#include "battle/map/Map.h"
#include "battle/map/MapConstants.h"
#include "battle/map/Path.h"
#include "battle/map/TowerObject.h"
#include "battle/runtime/BattleDataManager.h"
#include "battle/runtime/MapRuntime.h"
#include "battle/runtime/NormalMapEventHandler.h"
#include "battle/skills/BuffBase.h"
#include "battles/BattlePlayer.h"
#include "engine/data/Log.h"
#include "engine/nodes/Node.h"
#include "services/GlobalData.h"
#include "support/Expected.h"
#include "tables/SkillProperties.h"
#include "tables/StableGameProperties.h"

namespace {
constexpr double frame = 1 / 60.0;

struct ShootingRange {
    BattlePlayer battle{{.level = 1}};
    MapRuntime& runtime = battle.runtime();
    ObjectBase& tower =
        *runtime.newObject("towerobject", Value::Record{{"defineId", "160101"}, {"x", 300}, {"y", 300}});

    ShootingRange() {
        tower.attributes.attack = 100;
        tower.attributes.critical = 0;
        tower.attributes.fireRange = 400;
    }

    ObjectBase& monster(double x, double y, int layer = MONSTER_WALK_LAYER_EARTH) {
        ObjectBase& made = *runtime.newObject(
            "static",
            Value::Record{{"defineId", "100401"}, {"behaviors", "MonsterBehavior"}, {"x", x}, {"y", y}});
        made.get<DestroyedBehavior>()->changeMaxHp(10000);
        made.attributes.dodge = made.attributes.reduceDamage = 0;
        made.attributes.walkLayer = layer;
        made.originalPro_ = made.attributes;
        return made;
    }

    std::unique_ptr<BulletBase> shot(ObjectBase* target, BulletRow weapon, int trajectory = 1,
                                     std::shared_ptr<const SkillRow> skill = {}) {
        const int kind = weapon.bulletType;
        return BulletFactory::newBullets(kind, {.runtime = runtime,
                                                .source = &tower,
                                                .target = target,
                                                .weaponConfig = std::move(weapon),
                                                .trajectory = trajectory,
                                                .skillConfig = std::move(skill)});
    }
    // Seconds until it is over.
    static double fly(BulletBase& bullet, double dt = frame) {
        double time = 0;
        for (; !bullet.isOver() && time < 20; time += dt) bullet.tick(dt);
        return time;
    }
};

BulletRow row(const char* id) { return *BulletProperties.get(id); }
BulletRow row(const std::string& id) { return *BulletProperties.get(id); }
}  // namespace

TEST(Arrow, HitsOnlyWhoIsThereWhenItLands) {
    struct Case {
        const char* what;
        void (*meanwhile)(ShootingRange&, ObjectBase& target);
        double lost;
    };
    const Case cases[] = {
        {"stands", [](ShootingRange&, ObjectBase&) {}, 100},
        {"has stepped aside", [](ShootingRange&, ObjectBase& target) { target.x_ += 100; }, 0},
        {"is locked",
         [](ShootingRange&, ObjectBase& target) { target.get<CollisionBehavior>()->addCollisionLock(); }, 0},
        {"shooter died",
         [](ShootingRange& range, ObjectBase&) { range.tower.get<DestroyedBehavior>()->setHp(0); }, 100},
        {"dodges", [](ShootingRange&, ObjectBase& target) { target.attributes.dodge = 10000; }, 0},
    };
    for (const Case& each : cases)
        for (const int trajectory : {1, 2}) {
            SCOPED_TRACE(each.what);
            ShootingRange range;
            ObjectBase& target = range.monster(450, 330);
            const auto arrow = range.shot(&target, row("150101"), trajectory);
            arrow->tick(frame);
            each.meanwhile(range, target);
            ShootingRange::fly(*arrow);
            EXPECT_TRUE(arrow->isOver());
            EXPECT_EQ(lost(target), each.lost);
        }
}

TEST(Arrow, MeetsWhoWalksOn) {
    ShootingRange range;
    ObjectBase& target = range.monster(0, 0);
    auto& way = static_cast<Path&>(*range.battle.map().newObject("apath", Value::Record()));
    way.appendPoint(350, 350);
    way.appendPoint(700, 350);
    target.get<MovableBehavior>()->bindPath(way);
    target.setState(ObjectState::MOVE);
    target.attributes.speed = 120;
    const auto arrow = range.shot(&target, row("150101"), 2);
    while (!arrow->isOver()) {
        target.get<MovableBehavior>()->tick(frame);
        arrow->tick(frame);
    }
    EXPECT_EQ(lost(target), 100);
}

TEST(Arrow, TakesLongerTheFurtherItFlies) {
    ShootingRange range;
    BulletRow slow = row("150101");
    slow.flyTime = 2000;
    const double near = ShootingRange::fly(*range.shot(&range.monster(400, 300), slow));
    const double far = ShootingRange::fly(*range.shot(&range.monster(600, 300), slow));
    EXPECT_GT(far, near * 2);
    EXPECT_LT(far, 2);
}

TEST(Arrow, ThatNeedNotFlyArrivesAtOnce) {
    ShootingRange range;
    ObjectBase& target = range.monster(400, 400);
    BulletRow arrow = row("150101");
    arrow.flyTime = 0;
    EXPECT_LE(ShootingRange::fly(*range.shot(&target, arrow)), frame);
    EXPECT_EQ(lost(target), 100);
}

TEST(Bullet, WaitsForItsStartAndFallsWithItsShooter) {
    ShootingRange range;
    ObjectBase& target = range.monster(400, 300);
    BulletRow weapon = row("150101");
    weapon.delay = 50;
    weapon.flyTime = 0;
    const auto arrow = range.shot(&target, weapon);
    for (int i = 0; i < 3; ++i) arrow->tick(0.02);
    EXPECT_FALSE(arrow->isOver()) << "0.05 s take three frames of 0.02 s";
    arrow->tick(0.02);
    EXPECT_TRUE(arrow->isOver());
    EXPECT_EQ(lost(target), 100);

    const auto late = range.shot(&target, weapon);
    range.tower.get<DestroyedBehavior>()->setHp(0);
    ShootingRange::fly(*late);
    EXPECT_TRUE(late->isOver());
    EXPECT_FALSE(late->getView());
    EXPECT_EQ(lost(target), 100) << "it never left";
}

TEST(Shell, BurstsWhereItLandsAndHurtsTheGround) {
    ShootingRange range;
    // The engine names units in the order of their making.
    ObjectBase &flyer = range.monster(450, 300, MONSTER_WALK_LAYER_SKY), &first = range.monster(455, 300),
               &second = range.monster(445, 300), &third = range.monster(450, 305),
               &far = range.monster(650, 300);
    BulletRow shell = row("150201");
    shell.blastNumber = 3;
    ShootingRange::fly(*range.shot(&third, shell, 2));
    const double expected[] = {0, 100, 100, 0, 0};
    int i = 0;
    for (const ObjectBase* unit : {&flyer, &first, &second, &third, &far}) {
        EXPECT_EQ(lost(*unit), expected[i]) << i;
        ++i;
    }
}

TEST(Shell, FallsAlsoWhenItsTargetIsGone) {
    ShootingRange range;
    ObjectBase &target = range.monster(450, 300), &neighbour = range.monster(460, 300);
    const auto shell = range.shot(&target, row("150201"), 2);
    shell->tick(frame);
    range.runtime.handler_->hit(nullptr, target, 1e6);
    ShootingRange::fly(*shell);
    EXPECT_EQ(lost(neighbour), 100);
}

TEST(Burst, StrikesSoManyAroundItsShooterAndNobodyWithoutOne) {
    ShootingRange range;
    const ObjectBase &first = range.monster(330, 300), &second = range.monster(300, 330),
                     &third = range.monster(310, 300), &far = range.monster(600, 300);
    BulletRow burst = row("150527");
    burst.diffuseNumber = 2;
    ShootingRange::fly(*range.shot(nullptr, burst));
    BulletFactory::newBullets(burst.bulletType,
                              {.runtime = range.runtime, .point = {300, 300}, .weaponConfig = burst})
        ->tick(frame);
    const double expected[] = {100, 100, 0, 0};
    int i = 0;
    for (const ObjectBase* unit : {&first, &second, &third, &far}) EXPECT_EQ(lost(*unit), expected[i++]);
}

// Whatever the frame rate, and wherever the target runs.
TEST(Homing, ArrivesAndNeverCircles) {
    for (const double dt : {1 / 240.0, frame, 0.1, 0.5}) {
        ShootingRange range;
        ObjectBase& target = range.monster(600, 500);
        const auto light = range.shot(&target, row("150901"));
        double time = 0;
        for (; !light->isOver() && time < 5; time += dt) {
            target.x_ += 60 * dt;
            light->tick(dt);
        }
        EXPECT_LT(time, 2.1) << dt;
        EXPECT_EQ(lost(target), 100) << dt;
    }
}

TEST(Homing, StrikesThePlaceOfTheDead) {
    ShootingRange range;
    ObjectBase& target = range.monster(600, 300);
    const auto light = range.shot(&target, row("150901"));
    light->tick(frame);
    range.runtime.handler_->hit(nullptr, target, 1e6);
    EXPECT_LT(ShootingRange::fly(*light), 2);
    EXPECT_TRUE(light->isOver());
}

TEST(Homing, SoulsStrikeHarderUntilTheyPause) {
    ShootingRange range;
    range.tower.mainID_ = "160304";
    ObjectBase& target = range.monster(400, 300);
    const StableGame& constants = StableGameProperties();
    const double first = 100 * constants.FOUR_LV_MAGIC_ADD_ATTACK / 10000,
                 more = constants.FOUR_LV_MAGIC_ADD_PERCENT_ATT / 10000,
                 lasts = constants.FOUR_LV_MAGIC_CLEAR_TIME / 1000;
    const std::pair<double, double> strikes[] = {
        {0, first}, {0.7, first * more}, {0.7, first * more * more}, {1.1, first}};
    for (const auto& [pause, expected] : strikes) {
        target.get<MonsterBehavior>()->tick(pause * lasts);
        const double before = lost(target);
        ShootingRange::fly(*range.shot(&target, row(constants.FOUR_LV_MAGIC_SOUL_BULLET_ID)));
        EXPECT_NEAR(lost(target) - before, expected, 1e-6);
    }
}

TEST(Damage, CountsCriticalsArmourAndWhatPiercesIt) {
    struct Case {
        double critical, armour, piercing, lost;
    };
    for (const auto& [critical, armour, piercing, expected] :
         {Case{0, 0, 0, 100}, Case{10000, 0, 0, 150}, Case{0, 3000, 0, 70}, Case{0, 3000, 5000, 85},
          Case{10000, 3000, 5000, 127.5}, Case{0, 10000, 10000, 100}, Case{0, 12000, 0, 0}}) {
        ShootingRange range;
        range.tower.attributes.critical = critical;
        range.tower.attributes.criticalPower = 15000;
        range.tower.attributes.addReduceDamage = piercing;
        ObjectBase& target = range.monster(400, 300);
        target.attributes.reduceDamage = armour;
        ShootingRange::fly(*range.shot(&target, row("150704")));
        EXPECT_NEAR(lost(target), expected, 1e-6) << critical << " " << armour << " " << piercing;
    }
}

TEST(Damage, FeedsWhoeverLivesOnBlood) {
    for (const char* weapon : {"150704", "150101", "150901"})
        for (const bool dodges : {false, true}) {
            ShootingRange range;
            range.tower.attributes.maxHp = 100;
            range.tower.attributes.suckHp = 7;
            range.tower.get<DestroyedBehavior>()->setHp(50);
            ObjectBase& target = range.monster(400, 300);
            target.attributes.dodge = dodges ? 10000 : 0;
            ShootingRange::fly(*range.shot(&target, row(weapon)));
            EXPECT_EQ(hp(range.tower), dodges ? 50 : 57) << weapon;
        }
}

TEST(Damage, OfSkillsFollowsTheirRecord) {
    ShootingRange range;
    ObjectBase& target = range.monster(400, 300);
    target.attributes.dodge = 10000;
    target.attributes.reduceDamage = 3000;
    range.tower.attributes.addReduceDamage = 5000;
    const auto strike = [&](Power power, int attackType) {
        SkillRow skill;
        skill.skillAttack = power;
        skill.attackType = attackType;
        const double before = lost(target);
        ShootingRange::fly(*range.shot(&target, row("150702"), 1, std::make_shared<SkillRow>(skill)));
        return lost(target) - before;
    };
    EXPECT_NEAR(strike({20000, ATTACK_SRC_ATTACK, 10}, ATTACK_TYPE_DIRECT), 210, 1e-6);
    EXPECT_NEAR(strike({20000, ATTACK_SRC_ATTACK, 10}, ATTACK_TYPE_REDUCE), 147, 1e-6);
    EXPECT_NEAR(strike({1000, ATTACK_SRC_TARGET_MAXHP, 0}, ATTACK_TYPE_REDUCE), 850, 1e-6);
    EXPECT_NEAR(strike({0, ATTACK_SRC_NIL, 200}, ATTACK_TYPE_ADDHP), -200, 1e-6);
}

TEST(Damage, BringsGoldForEachWhomASkillStrikes) {
    ShootingRange range;
    for (const double x : {380, 400, 420}) range.monster(x, 300);
    for (const auto& [chance, gold] : {std::pair{10001.0, 18}, {0.0, 0}}) {
        auto skill = std::make_shared<SkillRow>();
        skill->actionObject = {0, 0, 0, 0, 0, 0, 0, 1, 0, 0};
        skill->skillAddGold = GoldChance{chance, 6};
        const int before = BattleDataManager::getGoldCount();
        ShootingRange::fly(*range.shot(nullptr, row("150514"), 1, skill));
        EXPECT_EQ(BattleDataManager::getGoldCount() - before, gold);
    }
}

// Whoever strikes somebody in thorns is hurt himself, unless he misses.
TEST(Damage, IsThrownBackByThorns) {
    for (const auto& [dodge, isSkill, hurt] :
         {std::tuple{0, false, 50}, {10000, false, 0}, {10000, true, 50}}) {
        ShootingRange range;
        range.tower.attributes.maxHp = 100;
        range.tower.get<DestroyedBehavior>()->setHp(100);
        ObjectBase& target = range.monster(400, 300);
        GlobalData::setChangesData(
            {{"220901", Value::Record{{"reboundAttack", Value::List{10000, 5000, ATTACK_SRC_ATTACK, 0}}}}});
        BuffBase::addTimeBuff(target, "220901", nullptr);
        target.attributes.dodge = target.originalPro_.dodge = dodge;
        auto skill = std::make_shared<SkillRow>();
        skill->skillAttack = Power{10000, ATTACK_SRC_ATTACK, 0};
        ShootingRange::fly(*range.shot(&target, row("150704"), 1, isSkill ? skill : nullptr));
        EXPECT_EQ(lost(range.tower), hurt) << dodge << isSkill;
    }
}

TEST(Drop, StrikesWhoeverIsThereEachTimeSomethingLands) {
    ShootingRange range;
    BulletRow rain;
    rain.bulletType = BulletType::DROP;
    rain.bulletImages = "bullet/barrel.png";
    rain.dropHeight = 300, rain.dropSpeed = 1000, rain.dropInterval = 400, rain.dropWave = 5;
    rain.dropRadius = 60, rain.dropNumber = 2;
    ObjectBase &target = range.monster(400, 300), &near = range.monster(420, 300),
               &third = range.monster(430, 300), &far = range.monster(600, 300);
    const auto bullet = range.shot(&target, rain);
    while (lost(target) < 300) bullet->tick(frame);
    target.x_ = 900;
    const double rest = ShootingRange::fly(*bullet);
    EXPECT_NEAR(rest, 0.8, 0.1);
    EXPECT_EQ(lost(target), 300);
    EXPECT_EQ(lost(near), 500);
    EXPECT_EQ(lost(third), 200) << "two at a time";
    EXPECT_EQ(lost(far), 0);
}

TEST(Drop, FallsAlsoWhenItsShooterIsGone) {
    ShootingRange range;
    ObjectBase& target = range.monster(400, 300);
    BulletRow barrel = row("150611");
    barrel.delay = 50;
    const auto bullet = range.shot(&target, barrel);
    range.tower.get<DestroyedBehavior>()->setHp(0);
    ShootingRange::fly(*bullet);
    EXPECT_EQ(lost(target), 100);
}

TEST(Dart, StrikesAllWhomItPassesOnceEachWay) {
    struct Case {
        const char* what;
        double flyTime, returnTime;  // ms
        double lasts;
        double onItsWay, behindItsTarget, atItsEnd;  // what they lose
    };
    // 600 px a second, and the map ends 900 px from the shooter.
    const Case cases[] = {
        {"flies out of the map", 0, 0, 0, 100, 100, 100},
        {"falls after a while", 500, 0, 0.5, 100, 100, 0},
        {"comes back", 1, 500, 0.5 + 0.3 + 0.45, 200, 200, 0},
        {"comes back from far", 1, 1000, 1 + 0.3 + 0.95, 200, 200, 200},
    };
    for (const Case& each : cases)
        for (const double dt : {1 / 240.0, frame, 0.04}) {
            SCOPED_TRACE(each.what + std::string(" at ") + std::to_string(dt));
            ShootingRange range;
            const ObjectBase& near = range.monster(400, 300);
            ObjectBase& target = range.monster(460, 300);
            const ObjectBase &behind = range.monster(540, 300), &far = range.monster(800, 300),
                             &aside = range.monster(460, 500);
            BulletRow dart;
            dart.bulletType = BulletType::DART;
            dart.bulletImages = "bullet/arrow.png";
            dart.flySpeed = 600, dart.dartRadius = 40;
            dart.flyTime = each.flyTime, dart.returnTime = each.returnTime;
            const double time = ShootingRange::fly(*range.shot(&target, dart), dt);
            const double mapEnd = (range.battle.map().getSize().width - 300) / 600;
            EXPECT_NEAR(time, each.lasts > 0 ? each.lasts : mapEnd, 0.1);
            EXPECT_EQ(lost(near), each.onItsWay);
            EXPECT_EQ(lost(target), each.onItsWay);
            EXPECT_EQ(lost(behind), each.behindItsTarget);
            EXPECT_EQ(lost(far), each.atItsEnd);
            EXPECT_EQ(lost(aside), 0);
        }
}

TEST(Dart, ComesBackToWhereItsShooterIsNow) {
    ShootingRange range;
    ObjectBase &target = range.monster(500, 300), &newWay = range.monster(400, 450);
    BulletRow dart = row("150401");
    const auto bullet = range.shot(&target, dart);
    for (double time = 0; time < dart.returnTime / 1000; time += frame) bullet->tick(frame);
    EXPECT_EQ(lost(newWay), 0);
    range.tower.setPosition(300, 500);
    ShootingRange::fly(*bullet);
    EXPECT_TRUE(bullet->isOver());
    EXPECT_EQ(lost(newWay), 100);
}

TEST(Dart, GoesNoFurtherOnceItRests) {
    ShootingRange range;
    const BulletRow dart = row("150401");
    const auto bullet = range.shot(&range.monster(500, 300), dart);
    const auto way = [&] { return (bullet->getView()->position() - range.tower.centre()).length(); };
    for (double time = 0; time < dart.returnTime / 1000 + 2 * frame; time += frame) bullet->tick(frame);
    const double farthest = way();
    for (; !bullet->isOver(); bullet->tick(frame)) ASSERT_LE(way(), farthest);
}

// One that is too fast for the frames flies past its shooter's hand, and must not fly on for ever.
TEST(Dart, AlwaysEnds) {
    for (const double speed : {50.0, 5000.0})
        for (const double returnTime : {0.0, 700.0}) {
            ShootingRange range;
            BulletRow dart = row("150401");
            dart.flySpeed = speed, dart.returnTime = returnTime, dart.flyTime = returnTime;
            // Thrown at his own feet.
            const auto bullet = BulletFactory::newBullets(dart.bulletType, {.runtime = range.runtime,
                                                                            .source = &range.tower,
                                                                            .point = range.tower.centre(),
                                                                            .weaponConfig = dart});
            EXPECT_LT(ShootingRange::fly(*bullet, 0.05), 20) << speed << " " << returnTime;
        }
}

// The nearest of those whom it has not struck, each time.
TEST(Chain, LeapsFromOneToTheNextAndGrowsWeaker) {
    ShootingRange range;
    BulletRow bolt = row("150302");
    bolt.jumpNumber = 3, bolt.jumpDistance = 100, bolt.jumpReduce = 5000;
    ObjectBase &target = range.monster(400, 300), &second = range.monster(440, 300),
               &third = range.monster(500, 300), &far = range.monster(650, 300),
               &digger = range.monster(410, 300, MONSTER_WALK_LAYER_UNDER);
    const auto plain = range.shot(&target, bolt);
    plain->tick(frame);
    EXPECT_EQ(lost(target), 100) << "at once";
    EXPECT_EQ(lost(second), 0);
    EXPECT_NEAR(ShootingRange::fly(*plain), 0.9, 0.05);
    const auto lostByEach = [&] {
        return std::vector{lost(target), lost(second), lost(third), lost(far), lost(digger)};
    };
    EXPECT_EQ(lostByEach(), (std::vector<double>{100, 50, 25, 0, 0}));

    SkillRow skill;
    skill.skillAttack = Power{0, ATTACK_SRC_NIL, 10};
    skill.attackType = ATTACK_TYPE_DIRECT;
    skill.actionObject = {0, 0, 0, 0, 0, 0, 0, 1, 0, 0};
    ShootingRange::fly(*range.shot(&target, bolt, 1, std::make_shared<SkillRow>(skill)));
    EXPECT_EQ(lostByEach(), (std::vector<double>{110, 60, 35, 0, 0})) << "skills stay as strong";
}

TEST(Jump, StrikesWhereItLandsButNotWithItsLastHop) {
    for (const int hops : {1, 2, 3, 9})
        for (const int trajectory : {1, 2}) {
            ShootingRange range;
            BulletRow soup = row("151001");
            soup.jumpNumber = hops, soup.jumpReduce = 5000, soup.trajectory = trajectory;
            const ObjectBase &second = range.monster(450, 300), &third = range.monster(520, 300);
            ObjectBase& target = range.monster(400, 300);
            ShootingRange::fly(*range.shot(&target, soup));
            EXPECT_EQ(lost(target), hops > 1 ? 100 : 0) << hops;
            EXPECT_EQ(lost(second), hops > 2 ? 50 : 0) << hops;
            EXPECT_EQ(lost(third), hops > 3 ? 25 : 0) << hops;
        }
}

// Along the road one way or the other; without a road it stands still.
TEST(Laser, SweepsAlongTheRoadAndStrikesEverybodyOnce) {
    for (const bool hasRoad : {true, false}) {
        ShootingRange range;
        ObjectBase& target = range.monster(500, 300);
        auto& road = static_cast<Path&>(*range.battle.map().newObject("apath", Value::Record()));
        for (const double x : {100, 500, 900}) road.appendPoint(x, 300);
        if (hasRoad) {
            target.get<MovableBehavior>()->bindPath(road, 2);
            target.x_ += 1;
        }
        const ObjectBase &left = range.monster(400, 300), &right = range.monster(650, 300),
                         &aside = range.monster(500, 500);
        EXPECT_NEAR(ShootingRange::fly(*range.shot(&target, row("150801"))), 1.5, 0.05);
        EXPECT_EQ(lost(target), 100);
        EXPECT_EQ(lost(left) + lost(right), hasRoad ? 100 : 0);
        EXPECT_EQ(lost(aside), 0);
    }
}

// Skills never miss, and lay their states, whatever carries them.
TEST(Bullet, OfEveryKindCarriesASkill) {
    auto skill = std::make_shared<SkillRow>();
    skill->actionObject = {0, 0, 0, 0, 0, 0, 0, 1, 0, 0};
    skill->skillAttack = Power{0, ATTACK_SRC_NIL, 50};
    skill->hitState = {{10000, "200302"}};
    for (const char* id :
         {"150101", "150201", "150301", "150401", "150510", "150611", "150702", "150801", "150901"}) {
        ShootingRange range;
        ObjectBase& target = range.monster(400, 300);
        target.attributes.dodge = target.originalPro_.dodge = 10000;
        const auto bullet = range.shot(&target, row(id), 1, skill);
        ShootingRange::fly(*bullet);
        EXPECT_GE(lost(target), 50) << id;
        EXPECT_TRUE(target.isStunned()) << id;
    }
}

// Whoever aims at a bare place strikes nobody and breaks nothing.
TEST(Bullet, OfEveryKindBearsAPlaceAndNobodyAsSource) {
    ShootingRange range;
    auto skill = std::make_shared<SkillRow>();
    skill->skillAttack = Power{0, ATTACK_SRC_NIL, 50};
    for (const char* id : {"150101", "150206", "150201", "150401", "150402", "150702", "150901", "150604",
                           "150610", "150616", "150301", "150801", "151001"}) {
        const BulletRow weapon = row(id);
        const auto bullet = BulletFactory::newBullets(
            weapon.bulletType,
            {.runtime = range.runtime, .point = {400, 300}, .weaponConfig = weapon, .skillConfig = skill});
        ShootingRange::fly(*bullet);
        EXPECT_TRUE(bullet->isOver()) << id;
        EXPECT_FALSE(bullet->getView()) << id;
    }
}

TEST(Bullet, OfAnUnknownKindIsOneErrorLine) {
    ShootingRange range;
    BulletRow weapon;
    weapon.bulletType = 11;
    expectedErrors = 1;
    EXPECT_FALSE(range.shot(nullptr, weapon));
    EXPECT_EQ(lastError(), "BulletFactory.newBullets() - invalid bullet type 11");
}
