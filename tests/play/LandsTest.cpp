// Every battle that the game has, opened as players see it, and a while later. And, only for eyes, each level
// from its first wave to its end, by an attentive player with the mouse:
//
//     test-play --gtest_also_run_disabled_tests --gtest_filter='Lands.DISABLED_*'

#include <gtest/gtest.h>

#include <set>

#include "battle/map/ObjectBase.h"
#include "battle/runtime/BattleDataManager.h"
#include "battles/BattlePlayer.h"
#include "battles/Ways.h"
#include "engine/data/Files.h"
#include "engine/nodes/Stage.h"
#include "play/MouseOrders.h"
#include "play/PlayedBattle.h"

class Lands : public testing::TestWithParam<int> {};

// Levels differ in which modes they have, so a mode is tried only if its monster module can be
// found among the resources. The others are passed over without a failure.
TEST_P(Lands, OpenInAllTheirModes) {
    const int level = GetParam();
    Player player;
    GlobalData::setHeroInFight({"110202", "110101", "110204"});
    for (const int mode : {1, 2, 3}) {
        if (!findResource(levelModuleFile(levelModuleName(mapIdOf(level), mode, "Monster")))) continue;
        enterBattle(level, mode);
        player.waitFor("BattleUI");
        player.wait(0.3);
        const std::string name = "level " + std::to_string(level) + " mode " + std::to_string(mode);
        if (mode == 3) player.picture(name + " rules");
        // The rules of mode 3 are pictured before this call, because the pages have to be gone
        // before the round can be started.
        skipPages(player);
        player.waitFor("roundStart");
        player.wait(0.2);
        player.picture(name + " begins");
        player.click("roundStart");
        // No towers are built here, so the hit points are raised for the battle to last through
        // the 75 seconds that follow.
        BattleDataManager::setHp(1000);
        // A plain skip would stand still at the first lesson that pauses the battle, and the wave
        // expected below might never come.
        playOn(player, 75);
        player.wait(0.2);
        player.picture(name + " goes on");
        EXPECT_GT(BattleDataManager::getCurRound(), 1);
    }
}

namespace {
// Looks on while a battle is played, and photographs its first, middle and last wave and what each kind of
// monster does when it first does it. Those pictures tell where to look.
class Photographer {
 public:
    // Dereferences the running battle, so a Photographer can only be made once a battle has been
    // entered.
    explicit Photographer(Player& player) : player_(player), battle_(*runningBattle(player)) {}

    // Called for every step of battle time. Time passes first, then a lesson is taken if one has
    // stopped the battle, and only then are wave and clock read, so that both belong to the moment
    // that is pictured.
    void frame(double seconds) {
        player_.skip(seconds);
        takeLessons(player_);
        const double now = battle_.time_;
        if (const int wave = BattleDataManager::getCurRound(); wave != wave_)
            wave_ = wave, since_ = now, taken_ = 0;
        const int last = BattleDataManager::getTotalRound();
        constexpr double pause = 8;
        constexpr int most = 4;
        // With 15 waves these are 1, 8 and 15. With a single wave all three conditions name the
        // same one.
        const bool isChosen = wave_ == 1 || wave_ == (last + 1) / 2 || wave_ == last;
        // Pictures fall due a little after 8, 16, 24 and 32 seconds of a wave, counted from when
        // it was first noticed. A shorter wave gets fewer, and a new one starts again from none.
        if (isChosen && taken_ < most && now > since_ + pause * (taken_ + 1))
            take("wave " + std::to_string(wave_) + " " + std::to_string(++taken_));
        watchManners(now);
    }

 private:
    // A picture that is still due. The animation is the one that was noticed, which may have
    // changed by the battle time at which the picture is taken.
    struct Moment {
        const ObjectBase* monster;
        std::string animation;
        double time;
    };

    // Looks only at the left and right edges.
    bool isOnMap(const ObjectBase& monster) const {
        constexpr double margin = 60;
        return monster.x_ > margin && monster.x_ < battle_.map_.getSize().width - margin;
    }

    // Monster kind and animation together form the key in `seen_`, so a second monster of the same
    // kind adds nothing. The place is tested before the insertion: a monster still at the edge
    // does not use up its kind's only chance. Something first seen at second 10 is pictured at
    // about 10.3 and 10.7.
    void watchManners(double now) {
        for (const ObjectSet* monsters : {&battle_.map_.simpleMonsters, &battle_.map_.bossMonsters})
            for (const ObjectBase* monster : *monsters)
                if (const std::string animation = monster->getCurrentAniName();
                    isOnMap(*monster) && seen_.insert(monster->mainID_ + " " + animation).second)
                    for (const double later : {0.3, 0.7})
                        moments_.push_back({monster, animation, now + later});
        // The predicate does the work as well: it photographs each moment that is due and returns
        // true, which also removes it from the list.
        std::erase_if(moments_, [&](const Moment& moment) {
            if (now < moment.time) return false;
            // From near, and without controls before it.
            MapCamera& camera = battle_.map_.getCamera();
            // Kept so that the view can be put back afterwards, as the battle is being played with
            // the mouse on the same screen.
            const Vec2 before = camera.offset();
            const Vec2 away = stage().centre() - onScreen(battle_, moment.monster->position());
            camera.moveOffset(away.x, away.y);
            Node& controls = *player_.find("BattleUI");
            controls.setVisible(false);
            // Asked again after the move, since near the edges of the map the camera may not bring
            // the monster to the centre.
            const Vec2 at = onScreen(battle_, moment.monster->position());
            char place[40];
            std::snprintf(place, sizeof place, " at %.0f %.0f", at.x, at.y);
            take(moment.monster->mainID_ + " " + moment.animation + place);
            controls.setVisible(true);
            camera.setOffset(before.x, before.y);
            return true;
        });
    }

    void take(const std::string& name) {
        // Skipped time is not drawn, so a short wait brings the picture up to date first.
        player_.wait(0.01);
        player_.picture("level " + std::to_string(GlobalData::getGameLv()) + " " + name);
    }

    Player& player_;
    MapRuntime& battle_;
    int wave_ = 0, taken_ = 0;
    double since_ = 0;
    std::set<std::string> seen_;
    std::vector<Moment> moments_;
};
}  // namespace

TEST_P(Lands, DISABLED_ToTheirEnds) {
    Player player;
    BattlePlayer::prepare({.level = GetParam()});
    enterBattle(GetParam());
    player.waitFor("BattleUI");
    player.wait(0.3);
    skipPages(player);
    player.isBlind = true;
    Photographer photographer(player);
    // The battle player decides what to do and calls the lambda whenever time should pass, which
    // is how the photographer gets its turns. MouseOrders makes its orders go through the mouse.
    BattlePlayer battle(
        *runningBattle(player), [&](double seconds) { photographer.frame(seconds); },
        std::make_unique<MouseOrders>(player));
    play(battle, ways.front());
    player.wait(3);
    player.picture("level " + std::to_string(GetParam()) + " ends");
}

// The end of the range is excluded, so these are levels 1 to 15. The empty prefix keeps the test
// names beginning with `Lands.`, which the filter at the top relies on.
INSTANTIATE_TEST_SUITE_P(, Lands, testing::Range(1, 16));
