#include "play/MouseOrders.h"

#include <algorithm>

#include "battle/behaviors/HeroBehavior.h"
#include "battle/behaviors/TowerLocationBehavior.h"
#include "battle/map/JungleItem.h"
#include "battle/map/MapConstants.h"
#include "battle/map/TowerObject.h"
#include "engine/nodes/Sprite.h"
#include "engine/nodes/Stage.h"
#include "play/PlayedBattle.h"
#include "tables/TowerProperties.h"

namespace {
constexpr double lookingOn = 0.2;  // s between two taps
}

MouseOrders::MouseOrders(Player& player)
    : Orders(*runningBattle(player)),
      player_(player),
      ui_(dynamic_cast<BattleUI&>(*player.find("BattleUI"))) {}

// --- The hand

// What is half under a button is tapped beside its middle.
std::optional<Vec2> MouseOrders::seen(Vec2 place) const {
    constexpr double aside = 25;
    constexpr Vec2 ways[] = {{}, {-aside, 0}, {aside, 0}, {0, aside}, {0, -aside}};
    const Size screen = stage().size();
    for (const Vec2 way : ways) {
        const Vec2 at = onScreen(runtime_, place + way);
        if (at.x > 0 && at.y > 0 && at.x < screen.width && at.y < screen.height && !ui_.isCovered(at))
            return at;
    }
    return {};
}

bool MouseOrders::reach(Vec2 place) {
    for (int pulls = 0; pulls < 2 && !seen(place); ++pulls) {
        const Vec2 middle = stage().centre();
        const Vec2 way = middle - onScreen(runtime_, place);
        const double most = middle.y * 0.8;
        const Vec2 pull = way * std::min(1.0, most / way.length());
        player_.drag(middle - pull * 0.5, middle + pull * 0.5, 0.1);
    }
    if (!seen(place) && areItemsOpen()) press("itemTab"), player_.skip(lookingOn);
    return seen(place).has_value();
}

bool MouseOrders::areItemsOpen() const {
    const Node* item = player_.find("item1");
    return item && item->toStage().apply(item->size().middle()).x < stage().size().width;
}

bool MouseOrders::tapMap(Vec2 place) {
    if (!reach(place)) return false;
    player_.click(*seen(place));
    return true;
}

bool MouseOrders::press(const std::string& button, int times) {
    for (int i = 0; i < times; ++i) {
        player_.skip(lookingOn);
        if (!player_.sees(button)) return false;
        player_.click(button);
    }
    return true;
}

bool MouseOrders::choose(Vec2 place, const std::string& button) {
    const bool isDone = tapMap(place) && press(button, 2);
    letGo();
    return isDone;
}

// Who taps a hero that has fallen this moment is asked whether he may return.
void MouseOrders::letGo() {
    if (player_.sees("cancelRelive")) press("cancelRelive");
    runtime_.selectedSkillId.clear();
    ui_.heroSelectCancel();
    ui_.checkandHidePanels();
}

// --- Orders

void MouseOrders::callWave() { press("roundStart"); }

bool MouseOrders::build(TowerLocationBehavior& slot, const std::string& tower) {
    return choose(slot.object.position(), tower);
}

bool MouseOrders::upgrade(TowerObject& tower, const std::string& next) {
    const bool isSecondForm = next.back() - '0' == tower.row().level + 2;
    return choose(tower.centre(), isSecondForm ? "upgrade2" : "upgrade1");
}

bool MouseOrders::learn(TowerObject& tower, int talent) {
    return choose(tower.centre(), "talent" + std::to_string(talent));
}

void MouseOrders::send(ObjectBase& hero, Vec2 place) {
    if (hero.get<HeroBehavior>()->isDead_) return;
    const auto seat = std::ranges::find(runtime_.map_.getHero(), &hero) - runtime_.map_.getHero().begin();
    if (reach(place) && press("hero" + std::to_string(seat + 1))) tapMap(place);
    letGo();
}

void MouseOrders::cast(const std::string& skill, Vec2 place) {
    const auto& skills = runtime_.map_.manualSkills;
    const auto slot = std::ranges::find(skills, skill, &ManualSkill::id) - skills.begin();
    if (reach(place) && press("skill" + std::to_string(slot + 1))) tapMap(place);
    letGo();
}

void MouseOrders::useItem(int item) {
    if (!areItemsOpen()) press("itemTab");
    press("item" + std::to_string(item));
}

void MouseOrders::plunder(TowerObject& altar) {
    if (altar.canPlunder() && tapMap(altar.centre())) press("plunder");
    letGo();
}

void MouseOrders::summon(TowerObject& altar, int soldiers, Vec2 place) {
    if (tapMap(altar.centre()) && press("summon" + std::to_string(soldiers)) && seen(place)) tapMap(place);
    letGo();
}

bool MouseOrders::tap(RangeObject& thing) {
    const auto& item = dynamic_cast<const JungleItem&>(thing);
    const auto isAwake = [&item] { return item._dayeCurState == DAYE_STATE_CAN_CLICK; };
    return isAwake() && item.area.dayeType != DAYE_TYPE_ONE && tapMap(item.position()) && !isAwake();
}

void MouseOrders::sendOnErrand(RangeObject& place) { tapMap(place.position()); }

void MouseOrders::use(RangeObject& mechanism) {
    if (mechanism._canTouch && tapMap(mechanism.position())) press("mechanism1");
    letGo();
}

void MouseOrders::tapBoss() { press("timeBtn"); }

bool MouseOrders::changeWeather(int weather) {
    constexpr const char* pictures[] = {"sun", "night", "rain", "snow", "wind"};
    const auto* offered = dynamic_cast<const Sprite*>(player_.find("weatherImg"));
    return offered && offered->pictureName() == std::string("ui/weather/") + pictures[weather] + ".png" &&
           press("weatherImg");
}
