/*
 * Lets things fall one after the other on places near the aim, on monsters or on the road,
 * depending on the weapon. The constructor fixes the line of fall for all of them and makes the
 * first drop. Each tick then adds at most one more, moves those still in the air and ends the
 * bullet when the whole wave is down. A drop that comes within reach of the ground passes from
 * fall() to land(), which strikes.
 */
#include "battle/bullets/DropBullet.h"

#include <algorithm>

#include "battle/bullets/Burst.h"
#include "battle/map/Map.h"
#include "battle/map/MapConstants.h"
#include "battle/map/ObjectBase.h"
#include "battle/map/ObjectEffect.h"
#include "battle/runtime/MapRuntime.h"
#include "battle/skills/SkillFactory.h"
#include "battle/skills/Summons.h"
#include "engine/data/Environment.h"
#include "engine/nodes/Sprite.h"
#include "services/AudioMgr.h"
#include "services/GlobalData.h"
#include "services/math2d.h"
#include "tables/SkillProperties.h"

namespace {
constexpr const char *arrowShower = "150604", *finale = "150610", *thunder = "150616";

// What the finale leaves behind while its bond is active.
void leaveFire(MapRuntime& runtime, ObjectBase* source, Vec2 place) {
    constexpr const char* bond = "20";
    // The fire needs the bond among the active group; otherwise the finale leaves nothing.
    if (std::ranges::count(GlobalData::getActiveGroup(), bond) == 0) return;
    // This row is built here and not looked up, so it holds just what the summons needs.
    auto fire = std::make_shared<SkillRow>();
    fire->mainID = "puTiDao120191";
    fire->callUnit = Summon{.chance = FOUDATION_PERCENT, .id = "120191", .count = 1};
    callUnits({.runtime = runtime,
               .skill = std::move(fire),
               .skillType = SKILL_TYPE_AUTO,
               .source = source,
               .point = place});
}
}  // namespace

DropBullet::DropBullet(Shot shot) : BulletBase(std::move(shot)) {
    const Vec2 first = aimPoint();
    // Without a height of its own it begins as far away as the map's upper edge is above the aim:
    // on a map 640 high, an aim at 200 gives 440. At least 1 keeps from_ from being zero, as the
    // pictures take their rotation from it.
    const double height = weaponConfig.dropHeight > 0
                              ? weaponConfig.dropHeight
                              : std::max(1.0, runtime_.map_.getSize().height - first.y);
    // The row's angle is mirrored for a shooter who is not flipped: 60 degrees become 120, so the
    // arrows start left of their aim and not right of it.
    const bool isFromLeft = weaponConfig.mainID == arrowShower && source_ && !source_->isFlipSprite();
    const double angle =
        math2d::degrees2radians(isFromLeft ? 180 - weaponConfig.dropAngle : weaponConfig.dropAngle);
    const Vec2 up{std::cos(angle), std::sin(angle)};
    // The height is measured along the line of fall: 100 at 60 degrees starts about 87 above the
    // place and 50 beside it.
    from_ = up * height;
    // It runs against from_, and at least at 1, or a drop would hang in the air and the bullet
    // would not end.
    speed_ = up * -std::max(1.0, weaponConfig.dropSpeed);
    // All that falls hangs on one view.
    if (layer()) sprite_ = std::make_shared<Sprite>();
    // The places have to be there before the second drop, which reads them in nextPlace().
    if (weaponConfig.mainID == thunder) choosePlaces();
    position_ = first;
    add(first);
}

void DropBullet::add(Vec2 to) {
    // The number of drops made so far sets the start: with 0.5 s between them, the third begins at
    // 1 s.
    Drop& drop = drops_.emplace_back(Drop{to, drops_.size() * weaponConfig.dropInterval / MILLISECOND, {}});
    if (!sprite_) return;
    drop.view = makeImage(weaponConfig.bulletImages);
    drop.view->setPosition(to + from_);
    drop.view->setRotation(math2d::radians2degrees(math2d::radians4point(from_, {})));
    // While the bullet itself is delayed the picture stays hidden; fall() shows it.
    drop.view->setVisible(delay_ <= 0);
    sprite_->add(drop.view);
}

// First where monsters are, then anywhere on their way.
void DropBullet::choosePlaces() {
    const ObjectSet& all = runtime_.map_.simpleMonsters;
    const std::vector<ObjectBase*> monsters(all.begin(), all.end());
    const int count = static_cast<int>(monsters.size());
    std::vector<int> chosen;
    // Drawn numbers count from 1, hence the i - 1 below. With no more monsters than drops,
    // everybody is taken.
    if (count > weaponConfig.dropWave)
        chosen = math2d::getNRandom(1, count, weaponConfig.dropWave);
    else
        for (int i = 1; i <= count; ++i) chosen.push_back(i);
    for (const int i : chosen)
        if (const ObjectBase& monster = *monsters[i - 1]; !monster.isDestroyed())
            rmbDropPos.push_back(monster.position() + Vec2{monster.offsetX_, monster.offsetY_});
    // Destroyed monsters were skipped, so places can be short even on a full map: three places for
    // a wave of five get two points of the road.
    while (static_cast<int>(rmbDropPos.size()) < weaponConfig.dropWave)
        rmbDropPos.push_back(runtime_.getOneRandomPathPoint());
}

Vec2 DropBullet::nextPlace() {
    Random& random = environment().random;
    // The first drop went to the aim, so the second, with one drop made, takes place 0.
    if (weaponConfig.mainID == thunder) return rmbDropPos.at(drops_.size() - 1);
    if (weaponConfig.mainID == finale) {
        const ObjectSet& monsters = runtime_.map_.simpleMonsters;
        if (monsters.empty()) return runtime_.getOneRandomPathPoint();
        const ObjectBase& monster =
            **std::next(monsters.begin(), random.between(0, static_cast<int>(monsters.size()) - 1));
        // Chosen when this drop is made, not beforehand, so it falls where the monster is now.
        return monster.position() + Vec2{monster.offsetX_, monster.offsetY_};
    }
    constexpr int least = 20;
    const int most = static_cast<int>(2 * weaponConfig.diffRadius);
    // A radius of 50 gives 20 to 100 less 50, so -30 to 50. A radius of 5 leaves just 10 less 5,
    // so 5. Both axes get the same number, which puts the drops on a slanting line through the
    // first.
    const double aside =
        most == 0 ? 0 : random.between(std::min(least, most), most) - weaponConfig.diffRadius;
    return drops_.front().to + Vec2{aside, aside};
}

void DropBullet::tickBullet(double) {
    const int made = static_cast<int>(drops_.size());
    if (made < weaponConfig.dropWave && time_ >= made * weaponConfig.dropInterval / MILLISECOND)
        add(nextPlace());
    // Counted before anything moves: the tick in which the last drop lands still counts as rain,
    // and the bullet is over one tick later.
    const bool isRaining = std::ranges::count(drops_, false, &Drop::hasLanded) > 0;
    for (std::size_t i = 0; i < drops_.size(); ++i)
        if (!drops_[i].hasLanded) fall(drops_[i]);
    // All may have landed while others are still to come, so the size of the wave counts too.
    over_ = !isRaining && static_cast<int>(drops_.size()) >= weaponConfig.dropWave;
    if (over_) removeView();
}

void DropBullet::fall(Drop& drop) {
    constexpr double near = 5;
    // Taken from the whole time since its start, not step by step: from 300 straight above at 600
    // a second, it is 150 up after 0.25 s.
    const Vec2 place = drop.to + from_ + speed_ * (time_ - drop.begin);
    if (drop.view) {
        drop.view->setPosition(place);
        drop.view->setVisible(true);
    }
    // A long tick may carry it below its place; that counts as landed too.
    if (place.y - drop.to.y > near) return;
    drop.hasLanded = true;
    if (drop.view) drop.view->setVisible(false);
    land(drop);
}

void DropBullet::land(const Drop& drop) {
    const Vec2 place = position_ = drop.to;
    AudioMgr::playSound(weaponConfig.bombSound);
    if (layer()) {
        Sprite* burst = showBurst(*layer(), weaponConfig.bombImages, place, weaponConfig.dropRadius);
        if (burst && weaponConfig.mainID == arrowShower && source_ && !source_->isFlipSprite())
            burst->setMirrored(true);
    }
    const bool meetsAnybody = strikeNear(place, weaponConfig.dropRadius, weaponConfig.dropNumber);
    // Whom it brings, it also brings to an empty place.
    if (!meetsAnybody && isSkill()) dealSkillAttack(nullptr);
    if (weaponConfig.mainID == finale) leaveFire(runtime_, source_, place);
}
