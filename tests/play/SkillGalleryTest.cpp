// Every skill in its most telling moment, for eyes: each should be told from every other at a glance. The
// sheets lie in build/pictures.

#include <gtest/gtest.h>

#include "battle/SkillCases.h"
#include "battle/behaviors/MonsterBehavior.h"
#include "battle/behaviors/TowerLocationBehavior.h"
#include "battle/map/TowerObject.h"
#include "battle/runtime/BattleDataManager.h"
#include "engine/data/Environment.h"
#include "engine/nodes/Label.h"
#include "engine/nodes/Stage.h"
#include "play/PlayedBattle.h"
#include "support/ContactSheet.h"
#include "tables/Fighter.h"
#include "tables/SkillProperties.h"

namespace {
constexpr Size cell{380, 240};
constexpr int columns = 4;

struct Gallery : testing::Test {
    Player player;
    MapRuntime* battle = nullptr;
    Vec2 place{400, 300};
    ContactSheet sheet{cell, columns};
    std::filesystem::path folder;

    Gallery() {
        GlobalData::setHeroInFight({"110202", "", ""});
        enterBattle(1);
        player.waitFor("BattleUI");
        battle = runningBattle(player);
    }
    ~Gallery() override { sheet.save(folder.string() + ".png"); }

    // An empty field in the sun.
    void clear() {
        environment().random.seed(1);
        battle->restart();
        skipPages(player);
        player.skip(1);  // what was there fades
        BattleDataManager::setRoundStarted(1);
        BattleDataManager::setWeather(0);
        BattleDataManager::setGoldCount(5000);
        for (ObjectBase* hero : battle->map_.getHero()) hero->setPosition(-5000, 0);
    }
    Path& road() const {
        return static_cast<Path&>(*battle->map_.getObject(battle->map_.getPathIds().front()));
    }
    // A monster that stands on its way.
    ObjectBase& monsterAt(int point) const {
        ObjectBase& monster = skills::fighter(*battle, skills::monster, {});
        monster.attributes.speed = monster.originalPro_.speed = 0;
        monster.get<MovableBehavior>()->bindPath(road(), point);
        return monster;
    }
    void photograph(const std::string& name, Vec2 at) {
        const Vec2 middle = onScreen(*battle, at + Vec2{0, 30});
        const TextStyle style{.size = 17, .outline = 2};
        Node& label = stage().scene()->add(std::make_shared<Label>(name, style), 100000);
        label.setPosition(middle + Vec2{0, 15 - cell.height / 2});
        player.wait(1 / 60.0);
        const std::filesystem::path file = player.picture(name);
        folder = file.parent_path();
        sheet.add(file, {middle.x, stage().size().height - middle.y});
        label.remove();
    }
    void take(const skills::Case& each) {
        clear();
        const bool isBoss = std::string_view(each.caster).starts_with("1005");
        const skills::Scene scene(*battle, each, 0, 3, place, isBoss ? 130 : 65, 50);
        player.skip(each.seen);
        // Whoever was called, and whatever grows, stands somewhere on the road.
        Vec2 middle = place + Vec2{70, 0};
        if (const ObjectBase* brought = scene.brought()) {
            const Vec2 way = brought->position() - place;
            middle =
                place + way * (way.length() < cell.width / 2 && !each.brings.starts_with("12") ? 0.5 : 1);
        }
        photograph(scene.caster.fighter_->name.CN + " " + each.skill, middle);
    }
};
}  // namespace

TEST_F(Gallery, Skills) {
    for (const skills::Case& each : skills::cases) take(each);
}

TEST_F(Gallery, Items) {
    constexpr int point = 4;
    for (const auto& [item, seen] : {std::pair(1, 0.3), std::pair(2, 0.4), std::pair(3, 0.4)}) {
        clear();
        for (ObjectBase* slot : ObjectSet(battle->map_.getObjectsByClassId("towerlocation")))
            battle->buildTower(*slot->get<TowerLocationBehavior>(), "160101");
        player.skip(1);
        for (int i = 0; i < 3; ++i) monsterAt(point).x_ += 45 * i;
        battle->useItem(item, true);
        player.skip(seen);
        Vec2 middle = road().getPoint(point) + Vec2{45, 0};
        for (const auto& built : battle->towers_)
            if (built.tower->buffs_ && !built.tower->buffs_->timeBuff_.empty()) middle = built.centre;
        photograph("item " + std::to_string(item), middle);
    }
}

// In the moment in which they strike, with all that they can learn.
TEST_F(Gallery, Talents) {
    for (const char* id : {"160104", "160105", "160204", "160205", "160304", "160305"})
        for (const int talent : {1, 2}) {
            clear();
            auto& slot =
                *(*battle->map_.getObjectsByClassId("towerlocation").begin())->get<TowerLocationBehavior>();
            battle->buildTower(slot, std::string(id).substr(0, 5) + "1");
            battle->upgradeTower(static_cast<TowerObject&>(*slot.tower), id);
            player.skip(0.5);
            for (int level = 0; level < 3; ++level)
                battle->learnTalent(static_cast<TowerObject&>(*slot.tower), talent);
            place = slot.tower->position();
            std::vector<ObjectBase*> line;
            for (int i = 0; i < 4; ++i) {
                line.push_back(&monsterAt(1));
                line.back()->setPosition(place.x + 70 + 35 * i, place.y - 20);
            }
            // Soul lights come when others have fallen.
            const bool hasSouls = std::string_view(id) == "160304";
            for (int i = 0; hasSouls && i < 10; ++i)
                battle->handler_->hit(nullptr, skills::fighter(*battle, skills::monster, place), 1e6);
            const auto isStruck = [&](const ObjectBase* monster) {
                return hasSouls ? monster->get<MonsterBehavior>()->_soulAttackCount.amount > 0
                                : monster->get<DestroyedBehavior>()->getHp() < 800;
            };
            for (int i = 0; i < 1800 && std::ranges::none_of(line, isStruck); ++i) player.skip(1 / 60.0);
            player.skip(std::string_view(id) == "160205" ? 0.75 : 0.1);
            photograph(std::string(id) + " talent " + std::to_string(talent), place + Vec2{70, 0});
        }
}

// What heroes do for each other and for towers.
TEST_F(Gallery, Help) {
    GlobalData::setCurActiveHero("110101");
    for (const char* hero : {"110202", "110101"}) GlobalData::setHeroStar(hero, 2);
    for (const auto& [hero, tower] : {std::pair("110202", "160101"), std::pair("110101", "160201")}) {
        clear();
        skills::fighter(*battle, hero, place);
        skills::fighter(*battle, tower, place + Vec2{90, 0});
        player.skip(0.8);
        photograph(std::string(hero) + " aura", place + Vec2{70, 0});
    }
    const auto cast = [&](ObjectBase& unit, const char* skill, double seen) {
        SkillFactory::playSkillAni({.runtime = *battle,
                                    .skill = SkillFactory::autoSkill(skill),
                                    .skillType = SKILL_TYPE_AUTO,
                                    .source = &unit});
        player.skip(seen);
        photograph(skill, place + Vec2{70, 0});
    };
    clear();
    ObjectBase& asleep = *battle->map_.getHero().front();
    asleep.setPosition(place.x + 70, place.y);
    BuffBase::addTimeBuff(asleep, "200301", nullptr);
    cast(skills::fighter(*battle, "110102", place), "130251", 0.8);
    clear();
    cast(skills::fighter(*battle, "110202", place), "130201", 0.6);
}
