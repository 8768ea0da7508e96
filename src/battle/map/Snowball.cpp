#include "battle/map/Snowball.h"

#include <algorithm>
#include <cmath>

#include "battle/map/MapConstants.h"
#include "battle/runtime/MapRuntime.h"
#include "battle/skills/BuffBase.h"
#include "engine/nodes/Sprite.h"
#include "engine/nodes/Stage.h"
#include "services/GlobalData.h"
#include "services/animation/EffectAniCache.h"
#include "services/math2d.h"
#include "tables/StableGameProperties.h"

namespace {
constexpr const char* frost = "220907";

struct Slope {
    int level;
    Vec2 way;  // of each pixel that it rolls
    double StableGame::*speed;
};
constexpr Slope slopes[] = {
    {7, {-0.94, -0.34}, &StableGame::XUE_QIU_SEVEN_SPEED},
    {8, {-0.57, -0.82}, &StableGame::XUE_QIU_SEVEN_SPEED},
    {9, {0, -1}, &StableGame::XUE_QIU_NINE_SPEED},
};
}  // namespace

Snowball::Snowball(std::string id, Value state, Map& map)
    : JungleItem(std::move(id), std::move(state), map), start_(position()) {}

void Snowball::tick(double dt) {
    JungleItem::tick(dt);
    if (isAwake()) roll(dt);
}

void Snowball::roll(double dt) {
    const auto* slope = std::ranges::find(slopes, GlobalData::getGameLv(), &Slope::level);
    if (slope != std::end(slopes)) {
        const Vec2 to = position() + slope->way * (StableGameProperties().*slope->speed * dt);
        setPosition(to.x, to.y);
    }
    setFlipSprite(true);
    fastUpdateView();
    freezeTowers();
    constexpr double outOfSight = 100;
    if (y_ < -stage().size().height - outOfSight) lieDown();
}

// On level 9 it is as broad as the road it takes.
bool Snowball::reaches(const ObjectBase& tower) const {
    const Vec2 away = tower.position() - position();
    if (GlobalData::getGameLv() == 9)
        return std::abs(away.x) <= 2.5 * tower.radius_ && std::abs(away.y) <= 10;
    return away.length() <= 60;
}

void Snowball::freezeTowers() {
    if (!mapRuntime_) return;
    for (const MapRuntime::BuiltTower& built : mapRuntime_->towers_) {
        ObjectBase& tower = *built.tower;
        if (!reaches(tower) || std::ranges::count(frozen_, tower.index_) > 0) continue;
        frozen_.push_back(tower.index_);
        const auto [effect, offsetY, offsetX] = EffectAniCache::getEffectAniCache(
            "xueqiushouji", false, [&tower] { BuffBase::addTimeBuff(tower, frost, nullptr); }, &tower);
        if (Node* view = tower.getView()) view->add(effect).setPosition({offsetX, offsetY});
    }
}

// Whatever lies under it may be meant as well.
bool Snowball::onClick(Vec2 at) {
    constexpr double reach = 55;
    if (isAwake() && math2d::dist(position(), at) <= reach &&
        ++xueQiuClickCount >= StableGameProperties().XUE_QIU_CLICK_COUNT)
        lieDown();
    return false;
}

void Snowball::lieDown() {
    playAni("AfterClick", false, false, {}, [this] {
        setPosition(start_.x, start_.y);
        _dayeCurState = DAYE_STATE_IDLE;
        xueQiuClickCount = 0;
        frozen_.clear();
        setFlipSprite(false);
        fastUpdateView();
        playAni("Idle", true);
    });
}

// Over everybody while it rolls.
int Snowball::depth() const { return isAwake() ? MAX_OBJECT_ZORDER : JungleItem::depth(); }
