// Whatever the screen, buttons and counters lie beside what the player needs when a battle opens, and whoever
// leaves the map below them is seen, as a boss is anywhere.

#include <gtest/gtest.h>

#include <utility>

#include "battle/behaviors/MovableBehavior.h"
#include "battle/map/JungleItem.h"
#include "battle/map/MapCamera.h"
#include "battle/map/MapConstants.h"
#include "battle/map/ObjectBase.h"
#include "battle/map/Path.h"
#include "battle/map/RangeObject.h"
#include "battle/runtime/levels/PassingItem.h"
#include "battleui/counters/ObjectDetailPanel.h"
#include "engine/nodes/Stage.h"
#include "play/PlayedBattle.h"
#include "support/Screen.h"

namespace {
double seenOpacity(const Node& node) {
    const double own = node.opacity() / 255;
    return node.parent() ? own * seenOpacity(*node.parent()) : own;
}

class Openings : public testing::TestWithParam<Size>, protected BattleOnScreen {
 protected:
    Openings() : BattleOnScreen(GetParam()) {}

    // As somebody sees it who has all heroes and has read all pages.
    void begin(int level, int mode) {
        GlobalData::setGameLv(6);
        GlobalData::addTotalStar(1);
        GlobalData::setHeroInFight({"110202", "110101", "110204"});
        enterBattle(level, mode);
        player.skip(0.1);
        skipPages(player);
        player.waitFor("roundStart");
        player.skip(0.5);
    }

    // The controls that lie over a thing on the map.
    std::vector<const Node*> coversOf(const ObjectBase& object) const {
        constexpr Size body{50, 36};
        const Vec2 at = seen(object.centre());
        const Rect place{at.x - body.width / 2, at.y - body.height / 2, body.width, body.height};
        std::vector<const Node*> covers;
        for (const char* control :
             {"hero1", "hero2", "hero3", "skill1", "skill2", "skill3", "pause", "diamonds", "counters"}) {
            const Node* found = player.find(control);
            if (found && !found->placeOnStage().cutTo(place).isEmpty()) covers.push_back(found);
        }
        return covers;
    }

    // What one cannot tap because the column of items lies there.
    std::string belowItems() const {
        const Node& column = *player.find("skillFrameBg");
        const Size screen = stage().size();
        const Rect items = column.placeOnStage().cutTo({0, 0, screen.width, screen.height});
        std::string found;
        for (const char* kind : {"towerlocation", "towerobject", "rangeobject"})
            for (const ObjectBase* object : battle().map_.getObjectsByClassId(kind)) {
                const auto* range = dynamic_cast<const RangeObject*>(object);
                const bool isNeeded = !range || range->getRangeType() == END_RANGE;
                if (isNeeded && items.contains(seen(object->centre()))) found += object->id_ + " ";
            }
        return found;
    }

    double opacityAbove(ObjectBase& unit, const char* control) {
        const Node& button = player.waitFor(control);
        const Vec2 below = button.placeOnStage().centre();
        const Vec2 place = battle().map_.getCamera().convertToMapPosition(below.x, below.y);
        unit.setPosition(place.x, place.y);
        player.skip(0.5);
        return seenOpacity(button);
    }
};
}  // namespace

TEST_P(Openings, ShowSlotsAltarsAndHeroes) {
    for (int level = 1; level <= 15; ++level)
        for (const int mode : {1, 2, 3}) {
            begin(level, mode);
            const Map& map = battle().map_;
            std::vector<const ObjectBase*> needed(map.getHero().begin(), map.getHero().end());
            for (const char* kind : {"towerlocation", "towerobject"})
                for (const ObjectBase* object : map.getObjectsByClassId(kind)) needed.push_back(object);
            std::string covered;
            for (const ObjectBase* object : needed)
                for (const Node* control : coversOf(*object))
                    covered += object->id_ + " below " + control->name + ", ";
            EXPECT_EQ(covered, "") << "level " << level << " mode " << mode;
            EXPECT_EQ(belowItems(), "") << "level " << level << " mode " << mode;
            if (covered.empty() && mode != 1) continue;
            player.wait(0.02);
            player.picture("level " + std::to_string(level) + " mode " + std::to_string(mode));
        }
}

// On level 8 they come up from below the skills, on level 15 along the upper edge.
TEST_P(Openings, ShowTheFirstFight) {
    if (stage().size().height > 1000) return;  // there the map has little room to move
    constexpr double beginning = 500;
    constexpr Size body{30, 40};
    constexpr double aboveFeet = 10, tall = 75;
    for (const int level : {8, 15}) {
        begin(level, 1);
        const auto& points = static_cast<const Path&>(*battle().map_.getObject("path:1")).points_;
        for (const Vec2 point : points) {
            const Vec2 feet = seen(point);
            if ((point - points.front()).length() > beginning) break;
            if (feet.x < 0 || feet.x > stage().size().width) continue;
            const Rect place{feet.x - body.width / 2, feet.y + aboveFeet, body.width, body.height};
            EXPECT_LT(feet.y + tall, stage().size().height) << "level " << level;
            for (const char* skill : {"skill1", "skill2", "skill3"})
                EXPECT_TRUE(player.waitFor(skill).placeOnStage().cutTo(place).isEmpty())
                    << skill << " on level " << level;
        }
    }
}

// On level 10 heroes have to fetch them, and whoever taps a hero sees his values below.
TEST_P(Openings, ShowEssences) {
    begin(10, 3);
    player.click(seen(battle().map_.getHero().front()->centre()));
    player.skip(0.5);
    const Rect values = dynamic_cast<ObjectDetailPanel&>(player.waitFor("ObjectDetailPanel")).place();
    for (JungleItem* essence : itemsOf(battle().map_, DAYE_TYPE_SEVEN)) {
        essence->setVisible(true);
        for (const Node* control : coversOf(*essence))
            ADD_FAILURE() << essence->id_ << " below " << control->name;
        EXPECT_FALSE(values.contains(seen(essence->centre()))) << essence->id_;
    }
    player.wait(0.02);
    player.picture("essences");
}

TEST_P(Openings, LetTheLastStepsBeforeTheExitShineThrough) {
    const Size screen = stage().size();
    for (int level = 1; level <= 15; ++level) {
        begin(level, 1);
        battle().pausePlay();  // so that nobody is gone before he is seen
        ObjectBase& monster = *battle().newObject(
            "static", Value::Record{{"defineId", "100101"}, {"behaviors", "MonsterBehavior"}});
        for (const std::string& id : battle().map_.getPathIds()) {
            auto& path = static_cast<Path&>(*battle().map_.getObject(id));
            const auto& points = path.points_;
            const auto last = std::find_if(points.rbegin(), points.rend(), [&](Vec2 point) {
                return Rect{0, 0, screen.width, screen.height}.contains(seen(point));
            });
            ASSERT_NE(last, points.rend()) << level << " " << id;
            monster.get<MovableBehavior>()->bindPath(path, static_cast<int>(points.rend() - last));
            player.skip(0.5);
            for (const Node* control : coversOf(monster))
                EXPECT_LT(seenOpacity(*control), 0.5)
                    << control->name << " over " << id << " of level " << level;
            EXPECT_EQ(seenOpacity(*player.find("InfoPanel")->children().back()), 1) << "it can still be read";
        }
        player.wait(0.02);
        player.picture("level " + std::to_string(level));
    }
}

// On level 8 the finish of the icy run lies beside the beginning of the climb.
TEST_P(Openings, FadeMostOverBossesNotOverWhoStillHasFarToGo) {
    begin(8, 1);
    battle().pausePlay();
    for (const auto& [id, isBoss] : {std::pair{"100101", false}, {"100504", true}}) {
        ObjectBase& monster =
            *battle().newObject("static", Value::Record{{"defineId", id}, {"behaviors", "MonsterBehavior"}});
        monster.get<MovableBehavior>()->bindPath(static_cast<Path&>(*battle().map_.getObject("path:1")));
        for (const char* control : {"skill1", "skill2", "skill3"})
            EXPECT_EQ(opacityAbove(monster, control) < 0.5, isBoss) << control << " over " << id;
    }
}

TEST_P(Openings, ShowWhoIsBelowThemAndCanStillBeRead) {
    begin(10, 1);
    battle().pausePlay();
    ObjectBase& monster = *battle().newObject(
        "static", Value::Record{{"defineId", "100101"}, {"behaviors", "MonsterBehavior"}});
    monster.get<MovableBehavior>()->bindPath(static_cast<Path&>(*battle().map_.getObject("path:1")));
    for (ObjectBase* unit : {battle().map_.getHero().front(), &monster})
        for (const char* control : {"counters", "hero1", "skill3"}) {
            const double opacity = opacityAbove(*unit, control);
            EXPECT_TRUE(opacity > 0.5 && opacity < 0.8) << control << ": " << opacity;
            unit->setPosition(0, 0);
        }
    player.picture("hero");
}
INSTANTIATE_TEST_SUITE_P(, Openings,
                         testing::Values(Size{1280, 720}, Size{1920, 1080}, Size{2340, 1080}, Size{1024, 768},
                                         Size{800, 480}),
                         nameOfScreen);
