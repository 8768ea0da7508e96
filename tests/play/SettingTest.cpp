#include <SDL.h>
#include <gtest/gtest.h>

#include "engine/drawing/Window.h"
#include "engine/sound/Sound.h"
#include "play/PlayedBattle.h"
#include "services/GlobalData.h"
#include "services/PausedBattle.h"
#include "services/SceneMusic.h"
#include "services/Scenes.h"
#include "services/viewMgr.h"
#include "support/Player.h"

namespace {
struct Battle : PausedBattle {
    bool paused = false;
    std::string did;
    bool isPaused() const override { return paused; }
    void pausePlay() override { paused = true, did += "pause "; }
    void resumePlay() override { paused = false, did += "resume "; }
    void restart() override { paused = false, did += "restart "; }
};

struct Settings : testing::Test {
    Player player;
    Battle battle;

    void SetUp() override {
        GlobalData::setPainterHasShow();
        GlobalData::setGameLv(7);
        open(nullptr);
    }
    // The menu over an empty hall.
    void open(PausedBattle* paused) {
        Scenes::replace("HallScene");
        player.wait(0.1);
        viewMgr::show(viewMgr::def.SETTING_UI, paused);
        player.wait(0.2);
    }
    std::string shown(std::initializer_list<const char*> controls) const {
        std::string seen;
        for (const char* control : controls)
            if (player.sees(control)) seen += std::string(control) + " ";
        return seen;
    }
    static constexpr auto controls = {"close", "menuBtn",   "rePlayBtn", "backBtn",
                                      "exit",  "backBtn_1", "passID",    "musicBox"};
};
}  // namespace

TEST_F(Settings, OfferTheWayBackAndTheWayOut) {
    player.picture("hall");
    EXPECT_EQ(shown(controls), "close exit backBtn_1 musicBox ");
    player.click("backBtn_1");
    EXPECT_FALSE(player.sees("SettingUI"));

    open(nullptr);
    player.click("exit");
    player.click("enter");
    player.waitFor("HallScene", 0.1);
}

TEST_F(Settings, OfAPausedBattleGoOnBeginAnewOrLeave) {
    const std::pair<const char*, const char*> buttons[] = {{"backBtn", "pause resume "},
                                                           {"close", "pause resume "},
                                                           {"rePlayBtn", "pause restart "},
                                                           {"menuBtn", "pause "}};
    for (const auto& [button, does] : buttons) {
        open(&battle);
        EXPECT_EQ(shown(controls), "close menuBtn rePlayBtn backBtn passID musicBox ");
        player.picture("battle");
        player.click(button);
        EXPECT_EQ(std::exchange(battle.did, ""), does) << button;
        EXPECT_FALSE(player.sees("SettingUI")) << button;
    }
    EXPECT_TRUE(player.sees("HallScene"));
}

TEST_F(Settings, LeaveABattlePausedThatWasPausedBefore) {
    battle.paused = true;
    open(&battle);
    viewMgr::hide(viewMgr::def.SETTING_UI);
    EXPECT_EQ(battle.did, "");
}

TEST_F(Settings, TheSwitchesActAtOnce) {
    playSceneMusic("music/hall.mp3");
    player.click("musicBox");
    EXPECT_EQ(currentMusic(), "");
    EXPECT_FALSE(GlobalData::getMusicOn());
    player.click("musicBox");
    EXPECT_EQ(currentMusic(), "music/hall.mp3");
    player.click("effBox");
    EXPECT_FALSE(GlobalData::getSoundEffectOn());
}

// Also when it begins only then.
TEST(HiddenWindow, StopsTheBattleAndDrawsNothing) {
    Player player;
    SDL_Window* window = SDL_GetWindowFromID(1);
    ASSERT_TRUE(window);
    SDL_HideWindow(window);
    const int drawn = framesDrawn();
    enterBattle(2);
    player.wait(3);
    EXPECT_EQ(framesDrawn(), drawn);
    ASSERT_TRUE(runningBattle(player));
    EXPECT_TRUE(runningBattle(player)->isPaused());
    SDL_ShowWindow(window);
    player.wait(0.5);
    EXPECT_GT(framesDrawn(), drawn);
    player.click("backBtn");
    EXPECT_FALSE(runningBattle(player)->isPaused());
}

TEST(AnotherProgram, StopsTheBattleBelowIt) {
    Player player;
    enterBattle(2);
    player.wait(1);
    ASSERT_TRUE(runningBattle(player));
    EXPECT_FALSE(runningBattle(player)->isPaused());
    SDL_Event event{};
    event.type = SDL_WINDOWEVENT;
    event.window.event = SDL_WINDOWEVENT_FOCUS_LOST;
    SDL_PushEvent(&event);
    player.wait(0.5);
    EXPECT_TRUE(runningBattle(player)->isPaused());
    player.click("backBtn");
    EXPECT_FALSE(runningBattle(player)->isPaused());
}
