#include "engine/sound/Sound.h"

#include <gtest/gtest.h>

#include <cstdint>
#include <cstdlib>
#include <cstring>
#include <thread>

#include "engine/data/Environment.h"
#include "engine/data/Files.h"
#include "support/Expected.h"

namespace {
// A device that swallows every sound in real time, or one that does not exist.
class SoundTest : public testing::Test {
 protected:
    void SetUp() override {
        useDevice("dummy");
        environment().resourceFolders = {environment().writableDirectory};
        writeFile(environment().writableDirectory / "tap.wav", silentWave(0.4));
        writeFile(environment().writableDirectory / "storm.wav", silentWave(1));
        writeFile(environment().writableDirectory / "broken.mp3", "these are no sounds");
    }
    void TearDown() override { useDevice("dummy"); }
    static void useDevice(const char* name) { setenv("SDL_AUDIODRIVER", name, 1); }

    static bool endsByItself(int id) {
        for (int i = 0; i < 500 && isEffectPlaying(id); ++i)
            std::this_thread::sleep_for(std::chrono::milliseconds(10));
        return !isEffectPlaying(id);
    }
    static std::string silentWave(double seconds) {
        const auto bytes = static_cast<std::uint32_t>(seconds * 44100) * 4;
        const std::uint32_t format[] = {16, 0x00020001, 44100, 44100 * 4, 0x00100004};
        const std::uint32_t whole = bytes + 36;
        std::string wave(44 + bytes, '\0');
        std::memcpy(&wave[0], "RIFF", 4), std::memcpy(&wave[4], &whole, 4),
            std::memcpy(&wave[8], "WAVEfmt ", 8);
        std::memcpy(&wave[16], format, 20), std::memcpy(&wave[36], "data", 4),
            std::memcpy(&wave[40], &bytes, 4);
        return wave;
    }
};
}  // namespace

TEST_F(SoundTest, EffectsEndByThemselvesAndLoopsWhenStopped) {
    const int tap = playEffect("tap.wav");
    const int storm = playEffect("storm.wav", true);
    EXPECT_TRUE(isEffectPlaying(tap));
    EXPECT_NE(tap, storm);
    EXPECT_TRUE(endsByItself(tap));
    EXPECT_TRUE(isEffectPlaying(storm));
    stopEffect(tap);  // too late, and harms nobody
    EXPECT_TRUE(isEffectPlaying(storm));
    stopEffect(storm);
    EXPECT_FALSE(isEffectPlaying(storm));
}

TEST_F(SoundTest, ManyLoopsAreHeardOnceUntilAllHaveStopped) {
    const int first = playEffect("storm.wav", true);
    std::this_thread::sleep_for(std::chrono::milliseconds(50));
    const int second = playEffect("storm.wav", true);
    EXPECT_EQ(first, second);
    stopEffect(first);
    EXPECT_TRUE(isEffectPlaying(second));
    stopEffect(second);
    EXPECT_FALSE(isEffectPlaying(second));
    EXPECT_NE(playEffect("storm.wav", true), first);
}

TEST_F(SoundTest, PausedEffectsGoOnLaterAndCanBeStopped) {
    const int storm = playEffect("storm.wav", true);
    pauseEffects();
    const int tap = playEffect("tap.wav");
    EXPECT_TRUE(endsByItself(tap)) << "a new effect is heard while others pause";
    EXPECT_TRUE(isEffectPlaying(storm));
    stopEffects();
    EXPECT_FALSE(isEffectPlaying(storm));
    resumeEffects();
    EXPECT_FALSE(isEffectPlaying(storm));
}

TEST_F(SoundTest, MissingAndBrokenFilesAreSilent) {
    for (int i = 0; i < 2; ++i) {
        preloadEffect("nowhere.mp3");
        EXPECT_EQ(playEffect("nowhere.mp3", true), 0);
        EXPECT_EQ(playEffect("broken.mp3"), 0);
        playMusic("nowhere.mp3");
    }
    unloadEffect("nowhere.mp3");
    EXPECT_EQ(currentMusic(), "nowhere.mp3");
    expectedErrors = 1;  // for the broken file, once
}

TEST_F(SoundTest, WithoutADeviceTheGameGoesOn) {
    useDevice("none of these");
    EXPECT_EQ(playEffect("tap.wav"), 0);
    stopEffect(0);
    pauseEffects(), resumeEffects(), stopEffects();
    setMusicVolume(7);
    EXPECT_EQ(musicVolume(), 1);
    playMusic("storm.wav");
    pauseMusic(), resumeMusic();
    EXPECT_EQ(currentMusic(), "storm.wav");
    stopMusic();
    EXPECT_EQ(currentMusic(), "");
}
