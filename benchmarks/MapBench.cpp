// What the battle map does often: once a frame it tells who meets whom, and at each order it finds a way.

#include <benchmark/benchmark.h>

#include "battle/map/Map.h"
#include "battle/map/MapRuntimeC.h"
#include "battle/map/NewAStar.h"
#include "battle/map/Path.h"
#include "battle/map/Road.h"

namespace {
// A full battle on level 3: everybody spread along its first path.
struct FullMap : Map {
    FullMap() : Map("A0003", 1, false) {
        init();
        way = &static_cast<Path&>(*getObject(getPathIds().front())).points_;
        put(300, "static", Value::Record{{"defineId", "100401"}, {"behaviors", "MonsterBehavior"}});
        put(6, "static", Value::Record{{"defineId", "110202"}, {"behaviors", "HeroBehavior"}});
        put(30, "towerobject", Value::Record{{"defineId", "160101"}});
        put(40, "rangeobject", Value::Record{{"defineId", "bush"}});
    }
    void put(int count, const std::string& classId, Value state) {
        for (int i = 0; i < count; ++i) {
            const Vec2 at = (*way)[i * way->size() / count];
            state.set("x", at.x + i % 7);
            state.set("y", at.y + i % 5);
            newObject(classId, state);
        }
    }
    const std::vector<Vec2>* way;
};
}  // namespace

static void CollisionOfAFullBattle(benchmark::State& state) {
    FullMap map;
    MapRuntimeC engine;
    engine.newTick(map.addedCheckObjs_, {});
    double step = 1;
    for (auto _ : state) {
        for (ObjectBase* monster : map.simpleMonsters) monster->x_ += step;
        step = -step;
        benchmark::DoNotOptimize(engine.newTick({}, {}).size());
    }
}
BENCHMARK(CollisionOfAFullBattle)->Unit(benchmark::kMillisecond);

// From one end of a map to the other, over ground that is open everywhere: the widest search there is.
static void RouteAcrossTheMap(benchmark::State& state) {
    std::vector<Vec2> open;
    for (int y = 8; y < 800; y += 16)
        for (int x = 8; x < 1400; x += 16)
            // A wall with a gap at its upper end makes the search look around.
            if (x != 696 || y > 700) open.push_back({static_cast<double>(x), static_cast<double>(y)});
    NewAStar finder({1400, 800});
    finder.setWalkableGrid(open);
    for (auto _ : state) benchmark::DoNotOptimize(finder.selectRoad({8, 8}, {1392, 8}).size());
}
BENCHMARK(RouteAcrossTheMap)->Unit(benchmark::kMillisecond);

static void RouteAlongTheRoads(benchmark::State& state) {
    Map map("A0003", 1, false);
    map.init();
    NewAStar finder(map.getSize());
    for (const ObjectBase* road : map.getObjectsByClassId("road"))
        finder.setWalkableGrid(static_cast<const Road*>(road)->getPoints());
    for (auto _ : state) benchmark::DoNotOptimize(finder.selectRoad({1190, 10}, {1390, 600}).size());
}
BENCHMARK(RouteAlongTheRoads)->Unit(benchmark::kMillisecond);
