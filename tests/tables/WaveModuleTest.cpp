/*
 * Checks how a level's waves are read from JSON: first a sound module with one wave of one group,
 * then the same module spoilt in three places. The reader does not stop at a fault but adds a text
 * to the list it is given, so both cases look at the result and the list.
 */
#include "tables/WaveModule.h"

#include <gtest/gtest.h>

#include "engine/data/Json.h"

namespace {
const char* const oneWave = R"({"objects": {
    "total": 1, "heroUpLevelLimit": [120, 300, 0], "heroAddExp": 2, "addMonsterHp": [100, 150],
    "round:1": {"delayTime": 45000, "award": 30, "total": 1, "sub_round:1":
        {"num": 6, "delayTime": 500, "intervalTime": 1500, "resourceId": "100401", "pathId": 2, "deadGold": 8}}
}})";
}

TEST(WaveModule, ReadsWavesAndGroupsInOrder) {
    std::vector<std::string> problems;
    const WaveModule level = readWaveModule(readJson(oneWave).value, problems);
    EXPECT_EQ(problems, std::vector<std::string>());
    ASSERT_EQ(level.waves.size(), 1u);
    EXPECT_EQ(level.waves[0].award, 30);
    ASSERT_EQ(level.waves[0].groups.size(), 1u);
    EXPECT_EQ(level.waves[0].groups[0].resourceId, "100401");
    EXPECT_EQ(level.waves[0].groups[0].intervalTime, 1500);
    EXPECT_EQ(level.addMonsterHp[1], 150);
}

TEST(WaveModule, NamesEverythingThatIsWrong) {
    Value module = readJson(oneWave).value;
    Value& wave = module.at("objects").at("round:1");
    // The total says how many groups to expect, so sub_round:2 is now missing.
    wave.at("total") = 2;
    wave.at("sub_round:1").set("pathId", "path:2");
    // Set inside the wave, not beside it, which makes it an unknown field.
    wave.set("round:2", 1);
    std::vector<std::string> problems;
    const WaveModule level = readWaveModule(module, problems);
    // The missing group still takes its place.
    EXPECT_EQ(level.waves[0].groups.size(), 2u);
    ASSERT_GE(problems.size(), 3u);
    EXPECT_EQ(problems[0], "round:1 sub_round:2: missing");
    EXPECT_EQ(problems[1], "round:1 round:2: unknown field");
    EXPECT_EQ(problems[2], "round:1 sub_round:1 pathId: whole number expected, not text");
}
