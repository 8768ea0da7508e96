// Somebody who taps whatever he sees, at any moment, and begins anew when he likes: nothing of that may break
// a battle, or stay behind. He plays for two minutes; for an hour, each time with other ideas:
//     build/test/test-play --gtest_filter='Monkey*' --gtest_shuffle --gtest_repeat=10

#include <gtest/gtest.h>

#include <algorithm>
#include <cstdio>
#include <cstdlib>
#include <map>
#include <random>
#include <string>
#include <typeinfo>
#include <vector>

#include "battle/behaviors/TowerLocationBehavior.h"
#include "battle/map/MapConstants.h"
#include "battle/map/ObjectBase.h"
#include "battle/map/RangeObject.h"
#include "battle/map/TowerObject.h"
#include "battle/runtime/BattleDataManager.h"
#include "engine/nodes/Stage.h"
#include "engine/nodes/Touch.h"
#include "play/PlayedBattle.h"
#include "services/EventNames.h"
#include "services/NotifyCenter.h"
#include "tables/MapConfig.h"
#include "tables/TowerProperties.h"
#include "tables/TowerTalentProperties.h"

namespace {
constexpr const char* buttons[] = {
    "roundStart", "roundStart",  "roundStart",  "160101", "160101",  "160201",  "160201",        "160301",
    "160301",     "upgrade1",    "upgrade1",    "sell",   "hero1",   "hero2",   "hero3",         "skill1",
    "skill2",     "skill3",      "summon1",     "pause",  "backBtn", "Restart", "confirmRelive", "item1",
    "item2",      "item3",       "itemTab",     "flyBtn", "flyBtn",  "flyBtn",  "mechanism1",    "mechanism1",
    "okBtn",      "continueBtn", "newEnemy",    "Button", "talent1", "talent1", "talent2",       "talent2",
    "plunder",    "closeBtn",    "cancelRelive"};
constexpr std::pair<const char*, FlyBtnType> pickUps[] = {
    {EventNames::UI_CREATE_RETURN_GOLD_BTN, FLY_BTN_TYPE_RETURN_GOLD},
    {EventNames::UI_CREATE_ADD_HERO_MAX_HP_BTN, FLY_BTN_TYPE_ADD_HERO_MAX_HP},
    {EventNames::UI_CREATE_CHANGE_WEATHER_BTN, FLY_BTN_TYPE_CHANGE_WEATHER}};
constexpr Key keys[] = {Key::Escape, Key::One, Key::Two, Key::Three, Key::F1, Key::F2, Key::F3};

// What is seen, as a tree. Signs to those who do not know what to do come and go by themselves.
std::string seen(const Node& node, int depth = 0) {
    if (!node.isVisible() || node.name == "TipsBoxPanel") return "";
    const Node& known = node;
    std::string tree = std::string(2 * depth, ' ') + typeid(known).name() + " " + node.name + "\n";
    for (const auto& child : node.children()) tree += seen(*child, depth + 1);
    return tree;
}

// Nobody looks, so nothing is drawn.
class Unseen {
 public:
    Unseen() { setenv("SDL_VIDEODRIVER", "dummy", true); }
    ~Unseen() { setenv("SDL_VIDEODRIVER", usual_.c_str(), true); }
    Unseen(const Unseen&) = delete;
    Unseen& operator=(const Unseen&) = delete;

 private:
    const std::string usual_ = getenv("SDL_VIDEODRIVER") ? getenv("SDL_VIDEODRIVER") : "";
};

class Monkey : public testing::TestWithParam<int> {
 protected:
    Unseen unseen;
    Player player;
    std::mt19937 random{static_cast<unsigned>(testing::UnitTest::GetInstance()->random_seed())};

    std::map<std::string, int> pressed;
    // How often a tap really did something.
    std::map<std::string, int> used;

    int upTo(int most) { return std::uniform_int_distribution(0, most)(random); }
    template <class List>
    const auto& oneOf(const List& list) {
        return *std::next(std::begin(list), upTo(static_cast<int>(std::size(list)) - 1));
    }
    Vec2 anywhere() { return {upTo(1279) * 1.0, upTo(719) * 1.0}; }

    MapRuntime* battle() const { return runningBattle(player); }
    void chooseHeroes(int count) {
        std::vector<std::string> heroes = GlobalData::getHeroOrder();
        std::ranges::shuffle(heroes, random);
        GlobalData::LineUp lineUp;
        for (int seat = 0; seat < count; ++seat) {
            lineUp[seat] = heroes[seat];
            GlobalData::setCurActiveHero(heroes[seat]);
            GlobalData::setHeroStar(heroes[seat], 1 + upTo(4));
        }
        GlobalData::setHeroInFight(lineUp);
        for (const int item : {1, 2, 3}) GlobalData::changeSkillItemsCount(item, upTo(5));
    }
    void begin(int level) {
        enterBattle(level);
        player.waitFor("BattleUI");
    }

    // Until the night has faded, and what falls from above has fallen.
    void settle() {
        skipPages(player);
        player.skip(2.5);
        for (int patience = 10; patience > 0 && player.sees("flyBtn"); --patience) player.skip(1);
        player.wait(0.1);
    }

    // First levels have little to tap beside the road.
    void furnish() {
        if (!battle()->map_.getRanges(SKILL_RANGE).empty()) return;
        const Value when = Value::List{1, 2, 3, 4, 5};
        battle()->newObject(
            "rangeobject",
            Value::Record{{"defineId", "mushroomBell"}, {"x", 700}, {"y", 300}, {"rangeClickCD", 3000}});
        battle()->newObject(
            "rangeobject",
            Value::Record{
                {"defineId", "molehill"}, {"x", 500}, {"y", 300}, {"checkWave", when}, {"checkCD", 2}});
    }

    // Nor do they allow towers that have something to learn.
    void growTower() {
        if (battle()->towers_.empty()) {
            ObjectBase* slot = *battle()->map_.getObjectsByClassId("towerlocation").begin();
            battle()->buildTower(*slot->get<TowerLocationBehavior>(), "160101");
        }
        auto& tower = static_cast<TowerObject&>(*oneOf(battle()->towers_).tower);
        MapConfigRow config = BattleDataManager::getConfig();
        for (TowerLimit& limit : config.towerLimit) limit.talentLv = 3;
        BattleDataManager::setConfig(config);
        const Vec2 place = tower.centre();
        if (tower.row().level < 4) battle()->upgradeTower(tower, tower.mainID_.substr(0, 5) + "5");
        openAndPress(place, upTo(1) ? "talent1" : "talent2");
    }
    // By chance alone he would hardly ever do one after the other.
    void openAndPress(Vec2 place, const char* button) {
        player.click(onScreen(*battle(), place));
        player.skip(0.3);
        for (int tap = 0; tap < 2 && player.sees(button); ++tap) press(button);
    }
    void press(const std::string& button) {
        const auto before = leftToUse();
        player.click(button);
        ++pressed[button];
        player.skip(0.3);
        if (!battle()) return;
        for (const auto& [what, left] : leftToUse()) used[what] += left < before.at(what);
    }
    std::map<std::string, int> leftToUse() const {
        std::map<std::string, int> left{{"items", 0}, {"talents", 0}, {"mechanisms", 0}, {"pick-ups", 0}};
        for (const int item : {1, 2, 3}) left["items"] += GlobalData::getSkillItemsCount(item);
        for (const auto& built : battle()->towers_)
            for (const int talent : {1, 2})
                if (const auto* learned = static_cast<TowerObject&>(*built.tower).talent(talent))
                    left["talents"] -= learned->level;
        for (const RangeObject* mechanism : battle()->map_.getRanges(SKILL_RANGE))
            left["mechanisms"] += mechanism->_canTouch;
        if (const Node* falling = player.find("FlyBtnPanel"))
            left["pick-ups"] = static_cast<int>(falling->children().size());
        return left;
    }
    void press() {
        std::vector<std::string> found;
        for (const char* button : buttons)
            if (player.sees(button)) found.emplace_back(button);
        if (!found.empty()) press(oneOf(found));
    }

    void act() {
        furnish();
        const int idea = upTo(12);
        if (idea < 5) {
            press();
        } else if (idea < 8) {
            player.click(onScreen(*battle(), oneOf(battle()->map_.getAllObjects())->position()));
        } else if (idea == 8) {
            player.drag(anywhere(), anywhere(), 0.1);
        } else if (idea == 9) {
            const auto& [event, kind] = oneOf(pickUps);
            NotifyCenter::notify(event, kind);
        } else if (idea == 10) {
            growTower();
        } else if (idea == 11) {
            openAndPress(oneOf(battle()->map_.getRanges(SKILL_RANGE))->position(), "mechanism1");
        } else {
            player.press(oneOf(keys));
        }
    }
};
}  // namespace

TEST_P(Monkey, BreaksNothingAndLeavesNothingBehind) {
    constexpr double playingTime = 120, untilAnew = 90;
    chooseHeroes(GetParam());
    begin(GetParam());
    settle();
    const std::string fresh = seen(*stage().scene());
    double played = 0, wanted = 0;
    for (int patience = 2000; played < playingTime && patience > 0; --patience) {
        const double before = battle()->time_;
        act();
        if (!battle()) begin(GetParam());
        player.skip(upTo(30) * 0.1);
        played += std::max(0.0, battle()->time_ - before);
        if (played < wanted) continue;
        wanted = played + upTo(untilAnew);
        // The menu would go with it.
        player.sees("rePlayBtn") ? player.click("rePlayBtn") : battle()->restart();
        settle();
        EXPECT_EQ(seen(*stage().scene()), fresh);
        BattleDataManager::addGold(upTo(2000));
    }
    EXPECT_GE(played, playingTime) << "something held the battle";
    std::printf("    pressed:");
    for (const auto& [button, times] : pressed) std::printf(" %s %d", button.c_str(), times);
    std::printf("\n    used:");
    for (const auto& [what, times] : used) std::printf(" %s %d", what.c_str(), times);
    std::printf("\n");
}
INSTANTIATE_TEST_SUITE_P(, Monkey, testing::Values(1, 2, 3));
