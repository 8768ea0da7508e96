#include "services/AudioMgr.h"

#include <gtest/gtest.h>

#include "engine/sound/Sound.h"
#include "services/LocalStorage.h"

TEST(AudioMgr, ThePlayersSwitchSilencesAndIsSaved) {
    EXPECT_TRUE(AudioMgr::getSoundOn());
    const int loop = AudioMgr::playSound(AudioMgr::allUIEffect::Function, true);
    EXPECT_TRUE(isEffectPlaying(loop));
    AudioMgr::setSoundOn(false);
    EXPECT_FALSE(isEffectPlaying(loop));
    EXPECT_EQ(AudioMgr::playSound(AudioMgr::allUIEffect::Function, true), 0);
    EXPECT_EQ(LocalStorage("mine").data["isSoundEffectOn"], Value(false));
    AudioMgr::setSoundOn(true);
    EXPECT_FALSE(isEffectPlaying(loop));
}
