// Every skill in its most telling moment, for eyes: each should be told from every other at a glance. The
// sheets lie in build/pictures.

#include <gtest/gtest.h>

#include "battle/SkillCases.h"
#include "battle/behaviors/TowerLocationBehavior.h"
#include "battle/map/TowerObject.h"
#include "battle/runtime/BattleDataManager.h"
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
        enterBattle(1);
        player.waitFor("BattleUI");
        battle = runningBattle(player);
    }
    ~Gallery() override { sheet.save(folder.string() + ".png"); }

    // An empty field in the sun.
    void clear() {
        battle->restart();
        skipPages(player);
        player.skip(1);  // what was there fades
        BattleDataManager::setRoundStarted(1);
        BattleDataManager::setWeather(0);
        BattleDataManager::setGoldCount(5000);
        for (ObjectBase* hero : battle->map_.getHero()) hero->setPosition(-5000, 0);
    }
    void photograph(const std::string& name, double after) {
        constexpr double drawn = 1 / 60.0;
        player.skip(after - drawn);
        const Vec2 middle = onScreen(*battle, place + Vec2{70, 30});
        const TextStyle style{.size = 17, .outline = 2};
        Node& label = stage().scene()->add(std::make_shared<Label>(name, style), 100000);
        label.setPosition(middle + Vec2{0, 15 - cell.height / 2});
        player.wait(drawn);
        const std::filesystem::path file = player.picture(name);
        folder = file.parent_path();
        sheet.add(file, {middle.x, stage().size().height - middle.y});
        label.remove();
    }
    void take(const skills::Case& each) {
        clear();
        const bool isBoss = std::string_view(each.caster).starts_with("1005");
        const skills::Scene scene(*battle, each, 0, 3, place, isBoss ? 130 : 65, 50);
        photograph(scene.caster.fighter_->name.CN + " " + each.skill, each.seen);
    }
};
}  // namespace

TEST_F(Gallery, Skills) {
    for (const skills::Case& each : skills::cases) take(each);
}

TEST_F(Gallery, Items) {
    for (const int item : {1, 2, 3}) {
        clear();
        const auto& path = static_cast<Path&>(*battle->map_.getObject(battle->map_.getPathIds().front()));
        place = path.getPoint(4);
        for (int i = 0; i < 3; ++i) {
            ObjectBase& monster = skills::fighter(*battle, skills::monster, place);
            monster.attributes.speed = monster.originalPro_.speed = 0;
            monster.get<MovableBehavior>()->bindPath(const_cast<Path&>(path), 4 + i);
        }
        skills::fighter(*battle, skills::tower, place + Vec2{60, 70});
        battle->useItem(item, true);
        photograph("item " + std::to_string(item), 0.6);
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
            for (int i = 0; i < 4; ++i)
                line.push_back(&skills::fighter(*battle, skills::monster, place + Vec2{70.0 + 35 * i, -20}));
            const auto life = [&] {
                double all = 0;
                for (const ObjectBase* monster : line) all += monster->get<DestroyedBehavior>()->getHp();
                return all;
            };
            for (int i = 0; i < 600 && life() == 800 * 4; ++i) player.skip(1 / 60.0);
            photograph(std::string(id) + " talent " + std::to_string(talent), 0.1);
        }
}
