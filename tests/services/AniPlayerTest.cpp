#include "services/animation/AniPlayer.h"

#include <gtest/gtest.h>

#include "engine/data/Environment.h"
#include "engine/data/Files.h"
#include "engine/nodes/Stage.h"
#include "engine/rigs/Rig.h"
#include "services/animation/AniOwner.h"
#include "services/animation/CsbAni.h"
#include "services/animation/FrameAni.h"
#include "services/animation/SpineAni.h"
#include "support/Expected.h"

namespace {
constexpr const char* rig = R"({"size":[20,40],"parts":[{"name":"people","joint":[0,0]},
    {"name":"layer_1","joint":[0,0]},{"name":"layer_2","joint":[0,0]}],"animations":{
  "Idle":{"length":1},
  "Attack_01":{"length":0.5,"events":[{"time":0.2,"name":"fire"},{"time":0.5,"name":"end"}]},
  "Death":{"length":0.5,"events":[{"time":0.5,"name":"end"}]}}})";
constexpr const char* frames = R"({
  "Idle":{"intervalTime":0.1,"frames":[0,1,2]},
  "Attack_01":{"intervalTime":0.1,"frames":[0,1,2,3,4],"fireFrame":[1,3]}})";

struct AniPlayerTest : testing::Test {
    std::vector<std::string> heard;
    AniOwner owner;
    std::shared_ptr<Node> scene = std::make_shared<Node>();

    void SetUp() override {
        const auto folder = environment().writableDirectory;
        writeFile(folder / "rigs/unit.json", rig);
        writeFile(folder / "animation/Ani_7.json", frames);
        environment().resourceFolders.insert(environment().resourceFolders.begin(), folder);
        owner.mainID_ = "7";
        stage().show(scene);
    }
    template <class Player>
    Player& player() {
        return scene->add(std::make_shared<Player>("7", "unit.csb"));
    }
    void ask(AniPlayer& player, const std::string& name, bool isForever = false, bool isOwned = true) {
        player.playAni(
            name, isForever, false, [this, name] { heard.push_back(name + " fires"); },
            [this, name] { heard.push_back(name + " ends"); }, {}, isOwned ? &owner : nullptr);
    }
    void step(double seconds) { stage().step(seconds); }
};
using Names = std::vector<std::string>;
}  // namespace

TEST_F(AniPlayerTest, TellsTheBlowAndTheEnd) {
    const std::shared_ptr<AniPlayer> players[] = {std::make_shared<CsbAni>("7", "unit.csb"),
                                                  std::make_shared<SpineAni>("7", "unit")};
    for (const auto& player : players) {
        heard.clear();
        scene->add(player);
        ask(*player, "Attack_01");
        step(0.3);
        EXPECT_EQ(heard, Names{"Attack_01 fires"});
        step(0.3);
        EXPECT_EQ(heard, (Names{"Attack_01 fires", "Attack_01 ends"}));
        ask(*player, "Dance");
        step(0.01);
        EXPECT_EQ(heard.back(), "Dance ends") << "nobody may wait for what does not exist";
        ask(*player, "Attack_01");
        player->removeSelf();
        step(1);
        EXPECT_EQ(heard.back(), "Dance ends");
    }
}

TEST_F(AniPlayerTest, AnotherRequestSilencesTheOneBefore) {
    const std::shared_ptr<AniPlayer> players[] = {std::make_shared<CsbAni>("7", "unit.csb"),
                                                  std::make_shared<SpineAni>("7", "unit"),
                                                  std::make_shared<FrameAni>("7", "unit.pvr.ccz")};
    for (const auto& player : players) {
        scene->add(player);
        ask(*player, "Attack_01");
        step(0.05);
        ask(*player, "Idle", true);
        step(1);
        EXPECT_EQ(heard, Names());
        EXPECT_EQ(player->getCurrentAniName(), "Idle");
    }
}

TEST_F(AniPlayerTest, WhatAlreadyPlaysStartsOverOnlyForASkeletonOnTheMap) {
    CsbAni& timeline = player<CsbAni>();
    SpineAni& skeleton = player<SpineAni>();
    SpineAni& onPage = player<SpineAni>();
    for (AniPlayer* player : {static_cast<AniPlayer*>(&timeline), static_cast<AniPlayer*>(&skeleton)})
        ask(*player, "Attack_01");
    ask(onPage, "Attack_01", false, false);
    step(0.15);
    ask(timeline, "Attack_01"), ask(skeleton, "Attack_01"), ask(onPage, "Attack_01", false, false);
    step(0.1);
    EXPECT_EQ(heard.size(), 2u) << "the skeleton on the map has begun anew";
}

TEST_F(AniPlayerTest, NothingFollowsDeath) {
    CsbAni& timeline = player<CsbAni>();
    SpineAni& skeleton = player<SpineAni>();
    ask(timeline, "Death"), ask(skeleton, "Death");
    step(1);
    ask(timeline, "Idle"), ask(skeleton, "Idle"), ask(skeleton, "Death");
    step(1);
    EXPECT_EQ(heard, (Names{"Death ends", "Death ends"}));
    EXPECT_EQ(timeline.getCurrentAniName(), "Death");
}

TEST_F(AniPlayerTest, FramesStrikeWhenTheOwnerAsksAndBeforeTheEnd) {
    FrameAni& player = this->player<FrameAni>();
    ask(player, "Attack_01");
    EXPECT_EQ(owner._fireFrameIndexs, (std::vector<int>{1, 3}));
    step(0.15);
    EXPECT_EQ(player.getCurrentFrameIndex(), 1);
    EXPECT_EQ(heard, Names());
    owner.fireFramesUpTo(player.getCurrentFrameIndex());
    owner.fireFramesUpTo(player.getCurrentFrameIndex());
    EXPECT_EQ(heard, Names{"Attack_01 fires"});
    step(0.9);  // a long halt
    EXPECT_EQ(heard, (Names{"Attack_01 fires", "Attack_01 fires", "Attack_01 ends"}));
    EXPECT_EQ(player.getCurrentFrameIndex(), -1);
}

TEST_F(AniPlayerTest, FramesWithoutTimeOrPicturesAreErrorsAndOverAtOnce) {
    writeFile(environment().writableDirectory / "animation/Ani_8.json",
              R"({"Idle":{"intervalTime":0,"frames":[0]},"Death":{"intervalTime":0.1}})");
    expectedErrors = 2;
    owner.mainID_ = "8";
    FrameAni& player = this->player<FrameAni>();
    ask(player, "Idle", true);
    step(0.1);
    ask(player, "Death");
    step(0.1);
    EXPECT_EQ(heard.back(), "Death ends");
}

TEST_F(AniPlayerTest, WhoFallsByItsOwnBlowHearsNoEnd) {
    for (const char* animation : {"Attack_01", "Dance"}) {
        SpineAni& player = this->player<SpineAni>();
        player.playAni(
            animation, false, false, [&] { player.removeSelf(); }, [&] { heard.push_back("end"); });
        step(1);
        EXPECT_TRUE(scene->children().empty());
        EXPECT_EQ(heard, Names()) << animation;
    }
}

TEST_F(AniPlayerTest, MirrorsTheFigureOnATowerOrTheWholeView) {
    const auto tower = std::make_shared<CsbAni>("160101", "unit.csb", true, true, true);
    tower->setFlippedX(true);
    EXPECT_TRUE(tower->getView().part("people")->isMirrored);
    EXPECT_FALSE(tower->getView().isMirrored());

    const auto tree = std::make_shared<CsbAni>("160201", "unit.csb");
    tree->setScale(0.9);
    tree->setFlippedX(true);
    EXPECT_TRUE(tree->getView().isMirrored());
    EXPECT_EQ(tree->getView().scale(), (Vec2{1, 0.9})) << "timelines are drawn at full width";
}

TEST_F(AniPlayerTest, AnAltarShowsHowFullItIs) {
    CsbAni altar("160401", "unit.csb", false, false, false, true);
    const auto seen = [&] {
        return std::pair(altar.getView().part("layer_1")->isVisible,
                         altar.getView().part("layer_2")->isVisible);
    };
    EXPECT_EQ(seen(), std::pair(false, false));
    altar.showPlunderEff(2);
    EXPECT_EQ(seen(), std::pair(false, true));
    altar.showPlunderEff(0);
    EXPECT_EQ(seen(), std::pair(false, false));
}
