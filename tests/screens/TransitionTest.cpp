// The loading page on the way to a battle, without a window.

#include <gtest/gtest.h>

#include "engine/data/Environment.h"
#include "engine/nodes/Stage.h"
#include "engine/widgets/Bar.h"
#include "screens/start/TransitionScene.h"
#include "services/GlobalData.h"
#include "services/Scenes.h"
#include "services/animation/EffectAniCache.h"
#include "services/animation/SpineCache.h"
#include "tables/LevelModule.h"

namespace {
Bar* findBar(const Node& node) {
    for (const auto& child : node.children()) {
        if (auto* bar = dynamic_cast<Bar*>(child.get())) return bar;
        if (Bar* bar = findBar(*child)) return bar;
    }
    return nullptr;
}

struct Loading : testing::Test {
    std::string battle;

    void SetUp() override {
        Scenes::introduce("EditorScene", [this](const Value& level) {
            battle = level["mapId"].text() + "-" + std::to_string(level["modeId"].integer());
            return std::make_shared<Node>();
        });
    }
    // Gives the frames it took, while the bar only grew.
    int load(int lv) {
        GlobalData::setGameLv(lv);
        battle.clear();
        const std::string map = mapIdOf(lv);
        stage().show(std::make_shared<TransitionScene>(
            Value::Record{{"mapId", map}, {"modeId", 1}, {"isEnterFight", true}}));
        const auto scene = stage().scene()->shared_from_this();
        const Bar& bar = *findBar(*scene);
        int frames = 0;
        for (double seen = 0; battle.empty() && frames < 1000; ++frames) {
            stage().step(0.02);
            EXPECT_GE(bar.percent(), std::max(5.0, seen)) << frames;
            seen = bar.percent();
        }
        EXPECT_EQ(bar.percent(), 100);
        EXPECT_EQ(battle, map + "-1");
        return frames;
    }
};
}  // namespace

TEST_F(Loading, FetchesLittleForTheFirstBattleAndEverythingOnceLater) {
    GlobalData::setHeroInFight({"110202", "", ""});
    const int first = load(1);
    EXPECT_TRUE(SpineCache::getSpineCache("110202"));
    EXPECT_FALSE(EffectAniCache::getAllEffectAniCache().contains("eff_sleep"));
    EXPECT_EQ(load(1), first) << "it is still the first battle";

    GlobalData::addTotalStar(1);
    GlobalData::setHeroInFight({"110101", "", ""});
    EXPECT_GT(load(2), 2 * first);
    EXPECT_TRUE(EffectAniCache::getAllEffectAniCache().contains("eff_sleep"));
    EXPECT_FALSE(SpineCache::getSpineCache("110202")) << "the last battle's heroes have made room";
    EXPECT_LT(load(3), first);
}
