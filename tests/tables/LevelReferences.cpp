// What a level needs: towers that may be built, monsters that come, a map on which every way leads to an
// exit.

#include <algorithm>
#include <cmath>

#include "engine/data/Files.h"
#include "tables/HeroProperties.h"
#include "tables/LevelModule.h"
#include "tables/MapConfig.h"
#include "tables/References.h"
#include "tables/TowerProperties.h"
#include "tables/WaveModule.h"

using std::string;

namespace {
// Values of an object's rangeType: a path must end inside an object of the first, and needs::map
// wants exactly one of the second.
constexpr int exitRange = 2, heroBornRange = 10;

// A missing file gives nothing and no fault, so the caller decides what that means: waves and map
// return false for their own module, while waves merely skips its path check when the map is
// missing. Errors in a file that is there are reported here.
Value readModule(const string& name, const char* ending, References& to) {
    const auto text = readResource(levelModuleFile("maps.Map" + name + ending));
    if (!text) return {};
    LevelModuleResult module = readLevelModule(*text);
    if (!module.error.empty()) to.fault(module.error);
    return std::move(module.value);
}

// The range is an ellipse, flatter in y: with radius 80 a point may be 80 off in x but only 64 in
// y, since 64 / 0.8 = 80.
bool isInside(const Value& point, const Value& area) {
    const double x = point[0].number() - area["x"].number(), y = point[1].number() - area["y"].number();
    return std::hypot(x, y / 0.8) <= area["radius"].number(80);
}

// Only the last point is held against the exits, and the first exit around it ends the search.
void checkPath(const string& id, const Value& points, const Value& objects, References& to) {
    if (points.size() < 4) to.fault(id + " has fewer than 4 points");
    for (const auto& [other, object] : objects.record())
        if (object["rangeType"].integer() == exitRange && isInside(points[points.size() - 1], object)) return;
    to.fault(id + " ends outside every exit: who walks it stands there for ever");
}
}  // namespace

bool needs::level(const string& id, References& to) {
    const MapConfigRow* row = MapConfig.find(id);
    if (!row) return false;
    const int way = id.back() - '0';
    // The first six characters keep the dash: "A0001-1" and "A0001-2" both use module "A0001-1",
    // and "A0001-4" uses "A0001-2". Way 3 gets an ending too, but neither map nor waves are asked
    // for it.
    const string module = id.substr(0, 6) + (way <= 2 ? "1" : way == 4 ? "2" : "3");
    if (way != 3) {
        to("map", module);
        to("waves", module);
    }
    // The last digit is the level: a limit of 3 on tower 160101 asks for 160101, 160102 and
    // 160103.
    for (const TowerLimit& limit : row->towerLimit)
        for (int level = 1; level <= limit.level; ++level)
            to("tower", limit.id.substr(0, 5) + std::to_string(level));
    for (const string& hero : row->heroLimit.cantUp) to("hero", hero);
    const auto& [one, two, three] = row->hpRating;
    if (one > two || two > three || three > row->maxHp)
        to.fault("hpRating falls, or asks for more than maxHp");
    // stoi drops the leading zeros, so "A0001-2" needs s1.jpg.
    to.picture("ui/hall/chooseModel/smallMap/s" + std::to_string(std::stoi(id.substr(1, 4))) + ".jpg");
    return true;
}

bool needs::waves(const string& name, References& to) {
    const Value module = readModule(name, "Monster", to);
    if (module.isNothing()) return false;
    std::vector<string> problems;
    const WaveModule waves = readWaveModule(module, problems);
    for (const string& problem : problems) to.fault(problem);

    const Value objects = readModule(name, "Data", to)["objects"];
    // The first zero marks the highest level: in [120, 300, 0] it has index 2, so every hero needs
    // growth for level 3. Without a zero the search stops at the end, which gives the length plus
    // 1.
    const auto zero = std::ranges::find(waves.heroUpLevelLimit, 0);
    const auto highest = std::distance(waves.heroUpLevelLimit.begin(), zero) + 1;
    for (const auto& [hero, row] : HeroProperties.all()) to("growth", hero + std::to_string(highest));
    for (const Wave& wave : waves.waves)
        for (const WaveGroup& group : wave.groups) {
            to("monster", group.resourceId);
            const string path = "path:" + std::to_string(group.pathId);
            if (objects.size() > 0 && !objects.has(path)) to.fault("the map has no " + path);
        }
    return true;
}

bool needs::map(const string& name, References& to) {
    const Value map = readModule(name, "Data", to);
    if (map.isNothing()) return false;
    to.picture(map["imageName"].text());
    int starts = 0, roads = 0;
    for (const auto& [id, object] : map["objects"].record()) {
        if (id.starts_with("path:")) checkPath(id, object["points"], map["objects"], to);
        if (id.starts_with("rangeobject:")) to("range object", object["defineId"].text());
        if (id.starts_with("static:")) to("body", object["defineId"].text());
        if (id.starts_with("towerobject:")) to("tower", object["towerId"].text());
        // Counted over all objects, whatever their id begins with; a true comparison adds 1.
        starts += object["rangeType"].integer() == heroBornRange;
        roads += object["isDefault"].flag();
    }
    if (starts != 1) to.fault("one place is needed where heroes start");
    if (roads != 1) to.fault("one road is needed that is open from the start");
    return true;
}
