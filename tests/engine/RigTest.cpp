#include "engine/rigs/Rig.h"

#include <SDL.h>
#include <gtest/gtest.h>

#include "engine/data/Environment.h"
#include "engine/data/Files.h"
#include "engine/drawing/Canvas.h"
#include "engine/drawing/Picture.h"
#include "engine/nodes/Stage.h"
#include "engine/rigs/RigData.h"
#include "support/Expected.h"

namespace {
constexpr const char* archer = R"({"size":[20,40],
"parts":[{"name":"root","joint":[0,0]},{"name":"people","parent":"root","joint":[0,30]},
         {"name":"bow","parent":"people","joint":[8,0]}],
"animations":{
  "Idle":{"length":1,"events":[],"tracks":[{"part":"people","x":[0,10]}]},
  "Attack_01":{"length":0.5,"events":[{"time":0.5,"name":"end"},{"time":0.2,"name":"fire"}],"tracks":[]}}})";

struct RigTest : testing::Test {
    std::vector<std::string> heard;
    std::shared_ptr<Rig> rig;

    void SetUp() override {
        const auto folder = environment().writableDirectory / "res";
        writeFile(folder / "rigs/test/archer.json", archer);
        environment().resourceFolders.insert(environment().resourceFolders.begin(), folder);
        rig = std::make_shared<Rig>("test/archer.csb");
        const auto scene = std::make_shared<Node>();
        scene->add(rig);
        stage().show(scene);
        stage().step(0);
    }
    void TearDown() override { environment().resourceFolders.erase(environment().resourceFolders.begin()); }

    void play(const std::string& name, bool forEver = false) {
        rig->play(
            name, forEver, [this](const std::string& event) { heard.push_back(event); },
            [this] { heard.push_back("over"); });
    }
    void step(double seconds) { stage().step(seconds); }
    // The first column of the screen in which there is anything.
    static int leftEdge() {
        constexpr int width = 40, height = 80;
        SDL_Surface* screen = SDL_CreateRGBSurfaceWithFormat(0, width, height, 32, SDL_PIXELFORMAT_RGBA32);
        SDL_Renderer* renderer = SDL_CreateSoftwareRenderer(screen);
        Canvas canvas;
        canvas.begin({width, height});
        stage().draw(canvas);
        canvas.finish(renderer);
        SDL_RenderPresent(renderer);
        const auto* pixels = static_cast<const Uint32*>(screen->pixels);
        int first = width;
        for (int i = 0; i < width * height; ++i)
            if (pixels[i] != 0) first = std::min(first, i % width);
        SDL_DestroyRenderer(renderer);
        SDL_FreeSurface(screen);
        return first;
    }
};
using Names = std::vector<std::string>;
}  // namespace

TEST_F(RigTest, TellsEventsInOrderAndItsEndOnce) {
    play("Attack_01");
    step(0.1);
    EXPECT_EQ(heard, Names());
    step(0.1);
    EXPECT_EQ(heard, Names{"fire"});
    step(3);
    step(3);
    EXPECT_EQ(heard, (Names{"fire", "end", "over"}));
}

TEST_F(RigTest, TellsEveryRoundOfALoopAndNeverItsEnd) {
    play("Attack_01", true);
    step(0.8);
    EXPECT_EQ(heard, (Names{"fire", "end", "fire"}));
}

TEST_F(RigTest, SkipsToAnotherMomentWithoutTellingWhatLiesBefore) {
    play("Attack_01", true);
    rig->skipTo(0.5);
    step(0.3);
    EXPECT_EQ(heard, Names{"end"});
    step(0.2);
    EXPECT_EQ(heard, (Names{"end", "fire"}));
}

TEST_F(RigTest, ARequestSilencesTheOneBeforeItEvenFromWithinAnEvent) {
    rig->play(
        "Attack_01", false,
        [this](const std::string& event) {
            heard.push_back(event);
            play("Idle");
        },
        [this] { heard.push_back("old"); });
    step(0.7);
    step(0.9);
    EXPECT_EQ(heard, Names{"fire"});
    step(0.2);
    EXPECT_EQ(heard, (Names{"fire", "over"}));
}

// Who stops and strikes at once stands only for the machine.
TEST_F(RigTest, FlowsFromWhatWasSeenAlsoWhenTwoRequestsComeAtOnce) {
    const Picture stick{{4, 4}, {{.at = {0, 0, 4, 4}}}};
    RigData data = *rigData("test/archer");
    data.parts.back().look.picture = &stick;
    rig = std::make_shared<Rig>(std::make_shared<const RigData>(data));
    stage().scene()->add(rig);
    play("Idle");
    step(1);
    ASSERT_EQ(leftEdge(), 18);
    play("Idle");
    play("Attack_01");
    step(0.01);
    EXPECT_EQ(leftEdge(), 17);
    step(0.1);
    EXPECT_EQ(leftEdge(), 8);
}

TEST_F(RigTest, WhatIsMissingEndsAtOnceAndStandsStillWhilePaused) {
    rig->pause();
    play("Dance");
    step(0.1);
    EXPECT_EQ(heard, Names());
    rig->resume();
    step(0.1);
    EXPECT_EQ(heard, Names{"over"});
    EXPECT_EQ(Rig("test/nobody").part("people"), nullptr);
    EXPECT_FALSE(hasAnimation("test/archer", "Dance"));
    EXPECT_TRUE(hasAnimation("test/archer.csb", "Idle"));
}

TEST_F(RigTest, AnAnimationWithoutALengthIsAnErrorAndAsGoodAsMissing) {
    writeFile(environment().writableDirectory / "res/rigs/test/torn.json",
              R"({"animations":{"Idle":{"events":[{"time":0,"name":"fire"}]}}})");
    rig = std::make_shared<Rig>("test/torn");
    stage().scene()->add(rig);
    play("Idle", true);
    step(0.1);
    EXPECT_EQ(heard, Names{"over"});
    expectedErrors = 1;
}
