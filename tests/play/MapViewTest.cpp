// The battle map as it is seen, dragged into its corners on different screens.

#include <gtest/gtest.h>

#include "battle/map/Map.h"
#include "battle/map/MapCamera.h"
#include "engine/drawing/Picture.h"
#include "engine/nodes/Stage.h"
#include "services/GlobalData.h"
#include "support/Screen.h"
#include "tables/LevelModule.h"

namespace {
// A map without a battle.
class MapScene : public Node {
 public:
    // The level and heroes are set before the map is initialised, and its view is created after
    // that. The scale is fixed at 1 so that the distances dragged mean the same on every map.
    explicit MapScene(int level) : map(mapIdOf(level), 1, false) {
        GlobalData::setGameLv(level);
        GlobalData::setHeroInFight({"110202", "", "110202"});
        map.init();
        map.createView(*this);
        map.getCamera().setScale(1);
        // Answering true claims the touch, and the movements that follow then come here. Each
        // moves the camera by the step since the previous one.
        onTouch({.began = [](const Touch&) { return true; },
                 .moved =
                     [this](const Touch& touch) {
                         const Vec2 way = touch.at - touch.previous;
                         map.getCamera().moveOffset(way.x, way.y);
                     }});
        setSize(stage().size());
    }
    Map map;
};

class MapView : public testing::TestWithParam<Size> {};
}  // namespace

TEST_P(MapView, IsDraggedToItsCorners) {
    const Size screen = GetParam();
    Player player(screen);
    const auto scene = std::make_shared<MapScene>(1);
    stage().show(scene);
    player.wait(0.1);
    const MapCamera& camera = scene->map.getCamera();
    const Vec2 middle = stage().centre();
    // Starts in the middle and goes 0.45 of the height, which stays just inside the screen. At a
    // height of 720 that is 324 for each drag and 648 for both.
    const auto dragBy = [&](Vec2 way) {
        for (int i = 0; i < 2; ++i) player.drag(middle, middle + way * (stage().size().height * 0.45));
    };
    // Neighbours in this list differ in one direction only, so each step crosses the map either
    // sideways or up and down. Dragging to the right and up uncovers the left and lower edges,
    // hence the signs.
    for (const auto& [corner, way] :
         {std::pair("left-down", Vec2{1, 1}), std::pair("right-down", Vec2{-1, 1}),
          std::pair("right-up", Vec2{-1, -1}), std::pair("left-up", Vec2{1, -1})}) {
        dragBy(way);
        player.picture(corner);
        // The map fills the screen up to its very edge.
        const Vec2 lowerLeft = camera.convertToMapPosition(0, 0),
                   upperRight = camera.convertToMapPosition(stage().size().width, stage().size().height);
        const Size size = scene->map.getSize();
        // For `left-down` the screen's lower left corner must be at 0 on the map; for `right-up`
        // its upper right corner must be at the map's full size.
        EXPECT_NEAR(way.x > 0 ? lowerLeft.x : upperRight.x, way.x > 0 ? 0 : size.width, 1e-6) << corner;
        EXPECT_NEAR(way.y > 0 ? lowerLeft.y : upperRight.y, way.y > 0 ? 0 : size.height, 1e-6) << corner;
    }
}
INSTANTIATE_TEST_SUITE_P(, MapView, testing::Values(Size{1280, 720}, Size{2340, 1080}, Size{1024, 768}),
                         nameOfScreen);

// Nothing is compared here; the pictures are for looking at.
TEST(MapViews, OfAllLevelsAreDrawn) {
    Player player;
    for (int level = 1; level <= 15; ++level) {
        stage().show(std::make_shared<MapScene>(level));
        player.wait(0.1);
        player.picture(std::to_string(level));
    }
}

TEST(MapViews, GiveTheirGroundBackWhereMemoryIsScarce) {
    Player player;
    stage().show(std::make_shared<MapScene>(1));
    // Nothing may be kept beyond what is in use, yet the ground on show must stay: 1400 * 800 * 4
    // = 4480000 bytes.
    limitPictures(0);
    player.wait(0.5);
    const std::size_t before = pictureMemory();
    constexpr std::size_t pixels = 1400 * 800, bytesEach = 4;
    EXPECT_GE(before, pixels * bytesEach) << "what is seen stays";
    // The test holds no pointer to the map scene, so showing an empty node lets it go.
    stage().show(std::make_shared<Node>());
    player.wait(0.5);
    EXPECT_LE(pictureMemory(), before - pixels * bytesEach);
}
