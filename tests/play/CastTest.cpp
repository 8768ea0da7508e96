// Everybody who fights, for eyes only:
//
//     test-play --gtest_also_run_disabled_tests --gtest_filter='Cast.*'

#include <gtest/gtest.h>

#include "battle/behaviors/DestroyedBehavior.h"
#include "battle/behaviors/TowerLocationBehavior.h"
#include "battle/map/TowerObject.h"
#include "battle/runtime/BattleDataManager.h"
#include "play/PlayedBattle.h"
#include "tables/MonsterProperties.h"

// All monsters side by side: their health bars stand over their heads.
TEST(Cast, DISABLED_StandsInRows) {
    Player player;
    enterBattle(3);
    player.skip(0.5);
    MapRuntime& battle = *runningBattle(player);
    player.find("BattleUI")->setVisible(false);
    for (ObjectBase* hero : battle.map_.getHero()) hero->setPosition(-2000, 0);
    constexpr int columns = 7, each = 14;
    std::vector<ObjectBase*> shown;
    const auto take = [&] {
        player.wait(0.1);
        player.picture("from " + shown.front()->mainID_);
        for (ObjectBase* monster : shown) battle.removeObject(*monster, true);
        player.wait(0.1);
        shown.clear();
    };
    for (const auto& [id, row] : MonsterProperties.all()) {
        ObjectBase& monster =
            *battle.newObject("static", Value::Record{{"defineId", id}, {"behaviors", "MonsterBehavior"}});
        const int place = static_cast<int>(shown.size());
        monster.setPosition(250 + 170 * (place % columns), 480 - 270 * (place / columns));
        monster.playAni("Idle", true);
        monster.updateView();
        shown.push_back(&monster);
        if (shown.size() == each) take();
    }
    if (!shown.empty()) take();
}

// Where shots leave and arrive.
TEST(Cast, DISABLED_Shoots) {
    Player player;
    enterBattle(3);
    player.skip(0.5);
    MapRuntime& battle = *runningBattle(player);
    BattleDataManager::setRoundStarted(1);
    BattleDataManager::setGoldCount(50000);
    player.find("BattleUI")->setVisible(false);
    const char* towers[] = {"160101", "160103", "160104", "160105", "160201", "160203",
                            "160204", "160205", "160301", "160303", "160304", "160305"};
    std::size_t built = 0;
    for (ObjectBase* object : ObjectSet(battle.map_.getAllObjects())) {
        auto* slot = object->get<TowerLocationBehavior>();
        if (!slot || slot->tower) continue;
        const std::string tower = towers[built++ % std::size(towers)], first = tower.substr(0, 5) + "1";
        battle.buildTower(*slot, first);
        if (tower != first) battle.upgradeTower(static_cast<TowerObject&>(*slot->tower), tower);
        ObjectBase& target = *battle.newObject(
            "static", Value::Record{{"defineId", "100401"}, {"behaviors", "MonsterBehavior"}});
        target.setPosition(object->x_ + 75, object->y_ - 55);
        target.get<DestroyedBehavior>()->changeMaxHp(1e6);
        target.updateView();
    }
    player.skip(1);
    for (int i = 0; i < 24; ++i) {
        player.wait(0.08);
        player.picture("shots " + std::to_string(i));
    }
}
