// What units learn, when they cast, and that no cast ever breaks a battle.

#include <gtest/gtest.h>

#include <algorithm>

#include "battle/StraightRoad.h"
#include "battle/behaviors/FireBehavior.h"
#include "battle/map/MapConstants.h"
#include "battle/runtime/BattleDataManager.h"
#include "battle/skills/BuffBase.h"
#include "battle/skills/SkillFactory.h"
#include "battle/skills/UnitSkills.h"
#include "services/EventNames.h"
#include "services/GlobalData.h"
#include "support/Listener.h"
#include "tables/HeroProperties.h"
#include "tables/SkillProperties.h"
#include "tables/StableGameProperties.h"

namespace {
struct Field {
    BattlePlayer battle{{.level = 1}};
    MapRuntime& runtime = battle.runtime();

    ObjectBase& unit(const char* id, const char* behavior, double x = 400) {
        ObjectBase& made = *runtime.newObject(
            "static", Value::Record{{"defineId", id}, {"behaviors", behavior}, {"x", x}, {"y", 300}});
        SkillFactory::initSkillAndBuff(made, runtime);
        return made;
    }
};
}  // namespace

TEST(SkillSetup, FollowsTheStar) {
    Field field;
    constexpr int notOwned = 0;
    struct Case {
        const char* hero;
        int star;
        const char* manual;
        std::vector<std::string> routine;
        std::vector<std::string> triggers;  // what time, attacks and wounds set off
    };
    const Case cases[] = {{"110202", 1, "130101", {"1", "1", "1", "130902"}, {}},
                          {"110202", 2, "130102", {"1", "1", "1", "130902"}, {}},
                          {"110202", 3, "130103", {"1", "1", "1", "130902"}, {"130201"}},
                          {"110202", 5, "130105", {"1", "1", "1", "130902"}, {"130203"}},
                          {"110102", 1, "130141", {"1", "1", "1"}, {}},
                          {"110102", 2, "130142", {"1", "1", "130261"}, {}},
                          {"110102", 3, "130143", {"1", "1", "130262"}, {"130251"}},
                          {"110102", 5, "130145", {"1", "1", "130264"}, {"130253"}},
                          {"110204", notOwned, "130133", {"1"}, {"130241", "130232"}}};
    for (const Case& each : cases) {
        SCOPED_TRACE(std::string(each.hero) + " " + std::to_string(each.star));
        if (each.star != notOwned) {
            GlobalData::setCurActiveHero(each.hero);
            GlobalData::setHeroStar(each.hero, each.star);
        }
        const UnitSkills& skills = *field.unit(each.hero, "HeroBehavior").skills_;
        std::vector<std::string> triggers;
        for (const auto* list :
             {&skills.timeTriggerSkill, &skills.attackTriggerSkill, &skills.hpTriggerSkill})
            for (const Trigger& trigger : *list) triggers.push_back(trigger.skill->mainID);
        EXPECT_EQ(skills.manualSkill, std::vector<std::string>{each.manual});
        EXPECT_EQ(skills.attackMode, each.routine);
        EXPECT_EQ(triggers, each.triggers);
    }
}

TEST(SkillSetup, CanBeRepeatedWithoutAddingAnything) {
    Field field;
    GlobalData::setActiveGroup({"1", "7"});
    for (const auto& [id, row] : HeroProperties.all()) {
        ObjectBase& hero = field.unit(id.c_str(), "HeroBehavior");
        const Attributes first = hero.attributes;
        const auto count = [&] {
            return hero.skills_->hpTriggerSkill.size() + hero.skills_->attackTriggerSkill.size() +
                   hero.skills_->timeTriggerSkill.size();
        };
        const std::size_t skills = count();
        for (Trigger& trigger : hero.skills_->timeTriggerSkill) trigger.left = 7;
        hero.get<DestroyedBehavior>()->setHp(50);
        for (int i = 0; i < 3; ++i) SkillFactory::initSkillAndBuff(hero, field.runtime);
        EXPECT_EQ(count(), skills) << id;
        EXPECT_EQ(hp(hero), 50) << "nobody is hurt or healed by learning";
        for (const Trigger& trigger : hero.skills_->timeTriggerSkill) EXPECT_EQ(trigger.left, 7);
        for (const AttributeName& each : attributeNames)
            EXPECT_EQ(hero.attributes.*each.place, first.*each.place) << id << " " << each.name;

        BuffBase::addTimeBuff(hero, "212001", &hero);  // more hit points than are his own
        hero.get<DestroyedBehavior>()->setHp(hero.attributes.maxHp);
        SkillFactory::initSkillAndBuff(hero, field.runtime);
        EXPECT_GT(hp(hero), first.maxHp) << "states go on";
    }
}

TEST(SkillSetup, BondsCompoundAndHeal) {
    Field field;
    const double plain = field.unit("110202", "HeroBehavior").attributes.attack;
    GlobalData::setActiveGroup({"1"});
    EXPECT_NEAR(field.unit("110202", "HeroBehavior").attributes.attack, plain * 1.12, 1e-9);
    GlobalData::setActiveGroup({"7"});
    const ObjectBase& healthy = field.unit("110102", "HeroBehavior");
    EXPECT_EQ(hp(healthy), healthy.attributes.maxHp);
}

TEST(SkillTriggers, TimedOnesWaitForTheFirstWave) {
    Field field;
    ObjectBase& monster = field.unit("100401", "MonsterBehavior");
    const auto skill = SkillFactory::autoSkill("130410");
    monster.skills_->timeTriggerSkill = {{10000, skill, 0}};
    EXPECT_FALSE(SkillFactory::checkTimeTriggerSkill(monster, 1 / 60.0));
    BattleDataManager::setRoundStarted(1);
    SkillFactory::checkTimeTriggerSkill(monster, 1 / 60.0);
    SkillFactory::reduceSkilCD(monster, 1e6);
    EXPECT_EQ(monster.skills_->timeTriggerSkill[0].left, 0);
}

// A fire arrow "about every 9 seconds" has to come as often on a slow phone as on a fast screen.
TEST(SkillTriggers, ComeAsOftenInLongFramesAsInShortOnes) {
    Field field;
    BattleDataManager::setRoundStarted(1);
    ObjectBase& monster = field.unit("100401", "MonsterBehavior");
    constexpr double chance = 30, seconds = 3000, expected = seconds * 60 * chance / 10000;
    monster.skills_->timeTriggerSkill = {{chance, std::make_shared<SkillRow>(), 0}};
    for (const double frame : {1 / 20.0, 1 / 60.0, 1 / 144.0}) {
        int casts = 0;
        for (double time = 0; time < seconds; time += frame)
            casts += SkillFactory::checkTimeTriggerSkill(monster, frame);
        EXPECT_NEAR(casts, expected, expected / 5) << frame;
    }
}

TEST(SkillCasting, PaysOnlyWhatItHas) {
    Field field;
    ObjectBase& caster = field.unit("100401", "MonsterBehavior");
    SkillRow skill;
    ObjectBase* target = nullptr;
    BattleDataManager::setGoldCount(30);
    skill.powerCost = {SKILL_COST_GOLD, 31};
    EXPECT_FALSE(SkillFactory::checkIsSkillPowerEnough(caster, skill, target));
    EXPECT_EQ(BattleDataManager::getGoldCount(), 30);
    skill.powerCost = {SKILL_COST_GOLD, 30};
    EXPECT_TRUE(SkillFactory::checkIsSkillPowerEnough(caster, skill, target));
    EXPECT_EQ(BattleDataManager::getGoldCount(), 0);
    skill.powerCost = {SKILL_COST_MP, 3};
    EXPECT_FALSE(SkillFactory::checkIsSkillPowerEnough(caster, skill, target));
    caster.skills_->mp_ = 3;
    EXPECT_TRUE(SkillFactory::checkIsSkillPowerEnough(caster, skill, target));
    EXPECT_EQ(caster.skills_->mp_, 0);
}

// Each skill that units cast by themselves, in every misfortune.
TEST(SkillCasting, BearsTheDeadAndTheEmpty) {
    enum { sound, deadSource, deadTarget, nobodyNear };
    for (const int misfortune : {sound, deadSource, deadTarget, nobodyNear}) {
        Field field;
        BattleDataManager::setRoundStarted(1);
        for (const auto& [id, row] : AutoSkillProperties.all()) {
            ObjectBase& caster = field.unit("110202", "HeroBehavior");
            ObjectBase* target =
                misfortune == nobodyNear ? nullptr : &field.unit("100401", "MonsterBehavior", 430);
            if (misfortune == deadSource) caster.get<DestroyedBehavior>()->setHp(0);
            if (misfortune == deadTarget) target->get<DestroyedBehavior>()->setHp(0);
            SkillFactory::releaseSkill({.runtime = field.runtime,
                                        .skill = SkillFactory::autoSkill(id),
                                        .skillType = SKILL_TYPE_AUTO,
                                        .source = &caster,
                                        .target = target});
            wait(field.battle, 0.1);
        }
        wait(field.battle, 5);
    }
}

TEST(SkillCasting, ManualSkillsStrikeWhereThePlayerTaps) {
    Field field;
    for (const auto& [id, row] : ManualSkillProperties.all()) {
        field.unit("100401", "MonsterBehavior", 600);
        SkillFactory::castManual(field.runtime, id, {600, 300});
        wait(field.battle, 0.2);
    }
    // A burst of states reaches those round the tap, however far its hero stands.
    ObjectBase& caught = field.unit("100401", "MonsterBehavior", 900);
    SkillFactory::castManual(field.runtime, "130131", {900, 300});
    EXPECT_TRUE(caught._isComa);
}

TEST(SkillCasting, BurningNotesFindWalkersAndFlyers) {
    for (const char* kind : {"100401", "100301"}) {
        Field field;
        const ObjectBase& far = field.unit(kind, "MonsterBehavior", 900);
        SkillFactory::castManual(field.runtime, "130171", {400, 300});
        wait(field.battle, 3);
        EXPECT_GT(lost(far), 0) << kind;
    }
}

TEST(SkillCasting, TheUmbrellaFliesFromItsHeroOrHisGraveAndCutsTwice) {
    for (const bool hasFallen : {false, true}) {
        BattlePlayer battle({.level = 3});
        ObjectBase& ansel = *battle.map().getHero().at(2);
        const Vec2 away = ansel.position() + Vec2{250, 0};
        ObjectBase& monster = *battle.runtime().newObject(
            "static",
            Value::Record{
                {"defineId", "100401"}, {"behaviors", "MonsterBehavior"}, {"x", away.x}, {"y", away.y}});
        auto& life = *monster.get<DestroyedBehavior>();
        life.changeMaxHp(1000);
        const double before = life.getHp();
        if (hasFallen) kill(battle, ansel);
        wait(battle, 0.5);
        // Nearer than it flies.
        SkillFactory::castManual(battle.runtime(), "130121", ansel.centre() + Vec2{100, 0});
        wait(battle, 0.8);
        const double cut = before - life.getHp();
        EXPECT_GT(cut, 0) << hasFallen;
        wait(battle, 1.5);
        EXPECT_NEAR(before - life.getHp(), 2 * cut, 1e-6) << hasFallen;
    }
}

TEST(SkillCasting, TurnsToItsTargetAndLetsGoAfterwards) {
    Field field;
    for (const double x : {360, 440}) {
        ObjectBase& caster = field.unit("110101", "HeroBehavior");
        SkillFactory::playSkillAni({.runtime = field.runtime,
                                    .skill = SkillFactory::autoSkill("130901"),
                                    .skillType = SKILL_TYPE_AUTO,
                                    .source = &caster,
                                    .target = &field.unit("100401", "MonsterBehavior", x)});
        EXPECT_EQ(caster.isFlipSprite(), x < caster.x_);
        EXPECT_EQ(caster.curState, ObjectState::RELEASE_SKILL);
        wait(field.battle, 3);
        EXPECT_NE(caster.curState, ObjectState::RELEASE_SKILL);
    }
}

TEST(SkillCasting, FindsSomebodyItselfWhenNobodyIsNamed) {
    for (const double distance : {80, 300}) {
        Field field;
        auto strike = std::make_shared<SkillRow>();
        strike->bulletType = "150702";
        strike->skillAttack = Power{0, ATTACK_SRC_NIL, 5};
        strike->skillRange = 200;
        strike->actionObject = {0, 0, 0, 0, 0, 0, 0, 1, 0, 0};
        ObjectBase &caster = field.unit("110102", "HeroBehavior", 400),
                   &monster = field.unit("100401", "MonsterBehavior", 400 + distance);
        SkillFactory::releaseSkill(
            {.runtime = field.runtime, .skill = strike, .skillType = SKILL_TYPE_AUTO, .source = &caster});
        const double before = hp(monster);
        field.battle.step();
        EXPECT_EQ(before - hp(monster), distance < 200 ? 5 : 0);
    }
}

TEST(SkillCasting, AChargeThatFailsHoldsNobody) {
    Field field;
    ObjectBase& caster = field.unit("100410", "MonsterBehavior");
    SkillRow charge = *SkillFactory::autoSkill("130404");
    charge.selfState.front().chance = 0;
    SkillFactory::playSkillAni({.runtime = field.runtime,
                                .skill = std::make_shared<SkillRow>(charge),
                                .skillType = SKILL_TYPE_AUTO,
                                .source = &caster});
    EXPECT_EQ(caster.curState, ObjectState::IDLE) << "free to walk on";
}

TEST(SkillCasting, RestartsAllSkillsOfItsPlace) {
    Field field;
    field.battle.map().manualSkills = {
        {"130131", 9000, 0, 4}, {"130101", 5000, 0, 4}, {"130111", 5000, 0, 5}};
    SkillFactory::castManual(field.runtime, "130131", {900, 300});
    const auto& skills = field.battle.map().manualSkills;
    EXPECT_EQ(skills[0].left, 9000);
    EXPECT_EQ(skills[1].left, 5000);
    EXPECT_EQ(skills[2].left, 0);
}

TEST(SkillCasting, HealsMoreFromWhoHasTheGift) {
    Field field;
    ObjectBase &healer = field.unit("110301", "HeroBehavior"), &healed = field.unit("110102", "HeroBehavior");
    const auto heals = [&](auto cast) {
        healed.get<DestroyedBehavior>()->setHp(100);
        cast();
        wait(field.battle, 1.1);
        return hp(healed) - 100;
    };
    auto touch = std::make_shared<SkillRow>();
    touch->bulletType = "150702";
    touch->skillAttack = Power{0, ATTACK_SRC_NIL, 40};
    touch->attackType = ATTACK_TYPE_ADDHP;
    GlobalData::setChangesData(
        {{"210301",
          Value::Record{{"retainTime", 1000}, {"stateAttack", Value::List{0, ATTACK_SRC_NIL, 40, 1}}}}});
    for (const double gift : {5000, 15000}) {
        healer.attributes.critical = 0;
        healer.attributes.treatmentEffect = healer.originalPro_.treatmentEffect = gift;
        const double expected = 40 * gift / 10000;
        EXPECT_EQ(heals([&] {
                      SkillFactory::releaseSkill({.runtime = field.runtime,
                                                  .skill = touch,
                                                  .skillType = SKILL_TYPE_AUTO,
                                                  .source = &healer,
                                                  .target = &healed});
                  }),
                  expected);
        EXPECT_EQ(heals([&] { BuffBase::addTimeBuff(healed, "210301", &healer); }), expected);
    }
}

// Whoever casts in time or out of pain holds up the others; who only strikes does not.
TEST(SkillCasting, RestartsWhatOtherHeroesCastByThemselves) {
    for (const bool isPatient : {true, false}) {
        Field field;
        const auto skill = [](int place) {
            auto made = std::make_shared<SkillRow>();
            made->skillCD = 9000;
            made->CDplace = place;
            return made;
        };
        UnitSkills& others = *field.battle.map().getHero().front()->skills_;
        others.timeTriggerSkill = {{1, skill(4), 0}, {1, skill(5), 0}};
        others.hpTriggerSkill = {{0, skill(4), 0}};
        others.attackTriggerSkill = {{1, skill(4), 0}};
        ObjectBase& caster = field.unit("110102", "HeroBehavior");
        *caster.skills_ = {};
        if (isPatient) caster.skills_->timeTriggerSkill = {{1, skill(7), 0}};
        SkillFactory::releaseSkill(
            {.runtime = field.runtime, .skill = skill(4), .skillType = SKILL_TYPE_AUTO, .source = &caster});
        EXPECT_EQ(others.timeTriggerSkill[0].left, isPatient ? 9 : 0);
        EXPECT_EQ(others.timeTriggerSkill[1].left, 0);
        EXPECT_EQ(others.hpTriggerSkill[0].left, isPatient ? 9 : 0);
        EXPECT_EQ(others.attackTriggerSkill[0].left, 0);
    }
}

// --- Bonds

TEST(Bonds, DropGiftsWithTheSkillsOfTheirHeroes) {
    struct Case {
        const char *bond, *skill, *event;
        int gifts;
    };
    const Case cases[] = {{"19", "130161", EventNames::UI_CREATE_ADD_HERO_MAX_HP_BTN, 1},
                          {"19", "130151", EventNames::UI_CREATE_RETURN_GOLD_BTN, 1},
                          {"19", "130131", EventNames::UI_CREATE_RETURN_GOLD_BTN, 0},
                          {"20", "130151", EventNames::UI_CREATE_RETURN_GOLD_BTN, 0}};
    for (const Case& each : cases) {
        Field field;
        GlobalData::setActiveGroup({each.bond});
        const Listener gifts(each.event);
        SkillFactory::castManual(field.runtime, each.skill, {600, 300});
        EXPECT_EQ(gifts.count, each.gifts) << each.bond << " " << each.skill;
    }
}

TEST(Bonds, FireworksBurnWhereNotesFall) {
    for (const bool isActive : {true, false}) {
        Field field;
        GlobalData::setActiveGroup({isActive ? "20" : "19"});
        ObjectBase& ellis = field.unit("110205", "HeroBehavior");
        ellis.skills_->manualSkill = {"130171"};
        field.battle.map().heros = {&ellis};
        SkillFactory::castManual(field.runtime, "130171", {600, 300});
        wait(field.battle, 4);
        const ObjectSet& fires = field.battle.map().getObjectsByClassId("areaobject");
        EXPECT_EQ(std::ranges::count(fires, "120191", &ObjectBase::mainID_), isActive ? 5 : 0);
    }
}

TEST(Bonds, RememberWhatTheLastFeathersCost) {
    Field field;
    BattleDataManager::setGoldCount(1000);
    SkillFactory::castManual(field.runtime, "130151", {600, 300});
    EXPECT_EQ(BattleDataManager::getPengMoWangCast(),
              1000 * StableGameProperties().KAI_ER_MANUL_SKILL_COST_GOLD / 10000);
}

TEST(Bonds, InspireFillsTheCanThatEachDewPoursOut) {
    Field field;
    GlobalData::setActiveGroup({"21"});
    GlobalData::setChangesData({{"130161", Value::Record{{"CDplace", 99}}}});
    const auto isRich = [] { return SkillFactory::manualSkill("130161")->CDplace == 99; };
    EXPECT_FALSE(isRich());
    const Listener weathers(EventNames::UI_CREATE_CHANGE_WEATHER_BTN);
    ObjectBase& ellis = field.unit("110205", "HeroBehavior");
    constexpr int casts = 60;
    for (int i = 0; i < casts; ++i)
        SkillFactory::releaseSkill({.runtime = field.runtime,
                                    .skill = SkillFactory::autoSkill("130701"),
                                    .skillType = SKILL_TYPE_AUTO,
                                    .source = &ellis});
    const double expected = casts * StableGameProperties().GROUP_21_RANDOM / 10000;
    EXPECT_NEAR(weathers.count, expected, casts / 4.0);
    for (int left = 5; left > 0; --left) {
        EXPECT_EQ(BattleDataManager::getLunChanCount(), left);
        EXPECT_TRUE(isRich());
        SkillFactory::castManual(field.runtime, "130161", {600, 300});
    }
    EXPECT_FALSE(isRich());
}

TEST(Bonds, ChangeThePausesOfThePlayersSkills) {
    Field field;
    const std::string skill = field.battle.map().getHero().front()->skills_->manualSkill.front();
    GlobalData::setChangesData({{skill, Value::Record{{"skillCD", 1234}}}});
    SkillFactory::listManualSkills(field.battle.map());
    EXPECT_EQ(field.battle.map().manualSkills.front().full, 1234);
}
