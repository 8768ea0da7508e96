#include "services/animation/EffectAniCache.h"

#include <gtest/gtest.h>

#include "engine/data/Environment.h"
#include "engine/data/Files.h"
#include "engine/nodes/Sprite.h"
#include "engine/nodes/Stage.h"
#include "services/animation/AniOwner.h"
#include "support/Expected.h"
#include "tables/EffectProperties.h"

TEST(EffectAniCache, PlacesAnEffectAtTheFeetTheBodyOrTheHeadOfItsTarget) {
    AniOwner hero;
    hero.radiusOffsetY_ = 30, hero.radius_ = 25;
    const std::pair<int, double> cases[] = {{0, 10}, {1, 10}, {2, 40}, {3, 65}};
    for (const auto& [centerY, onTarget] : cases) {
        const std::string name = "effect" + std::to_string(centerY);
        EffectAniCache::addEffectAniCache(name, {name, name, 8, 0.05, 3, 10, centerY});
        const auto placed = EffectAniCache::getEffectAniCache(name, false, {}, &hero);
        EXPECT_EQ(placed.offsetY, onTarget) << centerY;
        EXPECT_EQ(placed.offsetX, 3);
        EXPECT_EQ(EffectAniCache::getEffectAniCache(name).offsetY, 10) << centerY;
    }
}

TEST(EffectAniCache, PlaysOnceOrForEver) {
    environment().resourceFolders.insert(environment().resourceFolders.begin(),
                                         environment().writableDirectory);
    for (const char* frame : {"puff_1.png", "puff_2.png"})
        writeFile(environment().writableDirectory / frame, "P6 1 1 255\nrgb");
    EffectAniCache::addEffectAniCache("puff", {"puff", "puff", 2, 0.1});

    const auto scene = std::make_shared<Node>();
    stage().show(scene);
    int ends = 0;
    const auto end = [&] { ++ends; };
    Sprite& once = scene->add(EffectAniCache::getEffectAniCache("puff", false, end).sprite);
    Sprite& kept = scene->add(EffectAniCache::getEffectAniCache("puff", false, end, nullptr, true).sprite);
    Sprite& endless = scene->add(EffectAniCache::getEffectAniCache("puff", true, end).sprite);
    EXPECT_EQ(once.pictureName(), "puff_1.png");
    stage().step(0.15);
    EXPECT_EQ(once.pictureName(), "puff_2.png");
    EXPECT_EQ(ends, 0);
    stage().step(0.1);
    EXPECT_EQ(ends, 2);
    EXPECT_EQ(scene->children().size(), 2u) << "the one that is not kept has left";
    EXPECT_EQ(kept.pictureName(), "puff_2.png");
    EXPECT_EQ(endless.pictureName(), "puff_1.png");
}

TEST(EffectAniCache, ReportsTheEndOfAnEffectThatCannotBeSeen) {
    expectedErrors = 1;  // nobody has heard of the first
    EffectAniCache::addEffectAniCache("empty", {"empty", "empty", 0, 0.1});
    const auto scene = std::make_shared<Node>();
    stage().show(scene);
    for (const char* effect : {"nothing", "empty"}) {
        bool ended = false;
        scene->add(EffectAniCache::getEffectAniCache(effect, false, [&] { ended = true; }).sprite);
        stage().step(0.02);
        EXPECT_TRUE(ended) << effect;
        EXPECT_TRUE(scene->children().empty());
    }
}
