/*
 * Runs an area that acts on the units inside it, either lying on the ground or as an aureole that
 * moves with its source. begin() takes over the rows and shows the area; units that come and go
 * are kept in `targets`, each with a picture and perhaps a lasting buff. tickArea() then lets
 * waves of attack or of states fall on them, until the time is up or the owner of an aureole is
 * gone. areaOver() takes back what the units were given before the map removes the area. Pictures
 * and lasting buffs are keyed by mainID_, so areas with the same id share them.
 */
#include "battle/skills/AreaObject.h"

#include <algorithm>

#include "battle/behaviors/DestroyedBehavior.h"
#include "battle/behaviors/HeroBehavior.h"
#include "battle/map/Map.h"
#include "battle/map/MapConstants.h"
#include "battle/map/ObjectEffect.h"
#include "battle/runtime/MapRuntime.h"
#include "battle/runtime/NormalMapEventHandler.h"
#include "battle/skills/BuffBase.h"
#include "battle/skills/SkillBase.h"
#include "engine/nodes/Actions.h"
#include "engine/nodes/Sprite.h"
#include "services/AudioMgr.h"
#include "services/animation/EffectAniCache.h"
#include "services/math2d.h"
#include "tables/SkillProperties.h"
#include "tables/StableGameProperties.h"

using EffectAniCache::getEffectAniCache;

namespace {
// Rings under heroes are smaller than those under towers.
double auraScale(const std::string& area, const ObjectBase& unit) {
    const StableGame& sizes = StableGameProperties();
    const bool isHero = unit.campId_ == HERO_CAMP;
    // Two families of areas are told apart by how their id begins; any other id keeps its natural
    // size.
    if (area.starts_with("12012")) return isHero ? sizes.AI_AUREOLE_SCALE_HERO : sizes.AI_AUREOLE_SCALE_TOWER;
    if (area.starts_with("12011")) return isHero ? sizes.QI_AUREOLE_SCALE_HERO : sizes.QI_AUREOLE_SCALE_TOWER;
    return 1;
}

// Gives null where the unit has no view or the area no image. The scale is for animations only: a
// plain picture keeps its size.
std::shared_ptr<Node> hang(const ObjectBase& unit, const std::string& image, int zOrder, double scale) {
    Node* view = unit.getView();
    if (!view || image.empty()) return nullptr;
    if (isPicture(image)) return view->add(makeImage(image), zOrder).shared_from_this();
    const auto [sprite, offsetY, offsetX] = getEffectAniCache(image, true, {}, &unit);
    view->add(sprite, zOrder).setPosition({offsetX, offsetY});
    sprite->setScale(scale);
    return sprite;
}
}  // namespace

bool AreaObject::isAureole() const { return areaConfig.areaType == AREA_TYPE_AUREOLE; }

void AreaObject::begin(AreaRow area, std::shared_ptr<const SkillRow> skill, ObjectBase* source) {
    areaConfig = std::move(area);
    skillConfig = std::move(skill);
    src = source;
    mainID_ = areaConfig.mainID;
    radius_ = areaConfig.areaRadius;
    // 0 means no end by time: tickArea() counts down only what is above 0.
    liveTime = areaConfig.areaTime / MILLISECOND;
    // Worked out once, at the beginning, so later changes to the source do not alter this area.
    // Powers that depend on the target are worked out again in strike().
    if (areaConfig.areaAttackValue && src)
        attack = SkillBase::calcAttack(src, areaConfig.areaAttackValue->power, nullptr, skillConfig.get());
    soundHandler = AudioMgr::playSound(areaConfig.sound, true);
    if (!isAureole()) return showGround();
    // An aureole must have a source, since follow() and showOn() use it unasked. It has no picture
    // on the ground; its ring hangs on the source.
    follow();
    showOn(*src);
}

void AreaObject::follow() {
    setPosition(src->x_, src->y_);
    constexpr double beside = 1;  // never quite on his own middle
    radiusOffsetX_ = src->radiusOffsetX_ + beside;
    radiusOffsetY_ = src->radiusOffsetY_ + beside;
}

// --- What is seen

void AreaObject::showGround() {
    Node* layer = map_.getBatchLayer();
    if (!layer) return;
    // The order decides: an area with a beginning effect grows up, even if its image is a plain
    // picture. Only what is left is played as an animation.
    if (!areaConfig.effect.empty()) return growUp(*layer);
    const std::string& image = areaConfig.areaImage;
    if (isPicture(image)) return layFlat(*layer, image);
    const auto [sprite, offsetY, offsetX] = getEffectAniCache(image, true);
    areaBg = sprite;
    layer->add(sprite, AREA_IMAGE_ZORDER).setPosition(position() + Vec2{offsetX, offsetY});
}

// As wide as it reaches.
void AreaObject::layFlat(Node& layer, const std::string& image) {
    const auto picture = makeImage(image);
    areaBg = picture;
    // Twice the radius over the width of the picture: a radius of 100 and a picture 400 wide give
    // 0.5. The floor of 1 keeps a picture without width from dividing by zero.
    const double scale = 2 * radius_ / std::max(1.0, picture->size().width);
    picture->setScale({scale, scale * math2d::rangeHeight});
    layer.add(picture, AREA_IMAGE_ZORDER).setPosition(position());
    // The ice breathes: a second down to 180, a second back to 255, for as long as it lies there.
    if (image.find("eff_100503_ice") != std::string::npos)
        picture->run(forever(sequence(fadeTo(1, 180), fadeTo(1, 255))));
}

// A short beginning, then what stays. It stands among the units.
void AreaObject::growUp(Node& layer) {
    // The storm is tall: it covers who stands in it.
    const double lower = mainID_.starts_with("12010") ? 120 : 0;
    // Must exist before the effect is asked for, because `stay` takes its weak pointer from it.
    areaBg = std::make_shared<Node>();
    const auto stay = [ground = std::weak_ptr(areaBg), image = areaConfig.areaImage] {
        // The area can be over before its beginning has played to the end; then the node may be
        // gone, and nothing is added.
        const auto node = ground.lock();
        if (!node || image.empty()) return;
        const auto [sprite, offsetY, offsetX] = getEffectAniCache(image, true);
        node->add(sprite).setPosition({offsetX, offsetY});
    };
    const auto [birth, offsetY, offsetX] = getEffectAniCache(areaConfig.effect, false, stay);
    areaBg->add(birth).setPosition({offsetX, offsetY});
    // The smaller y is, the further in front. At y 300 the depth is 300, but 180 for the storm,
    // which puts it in front of units up to 120 lower.
    const int depth = static_cast<int>(y_ + offsetY - lower);
    layer.add(areaBg, MAX_OBJECT_ZORDER - depth).setPosition(position());
}

void AreaObject::removeView() {
    if (soundHandler) AudioMgr::stopSound(soundHandler);
    // Set to 0, as the picture is reset below, so that a second call neither stops the sound nor
    // starts the fade again.
    soundHandler = 0;
    if (areaBg) areaBg->run(sequence(fadeOut(1), removeSelf()));
    areaBg.reset();
    Range::removeView();
}

// Areas with the same id show one picture on whoever stands in several of them.
void AreaObject::showOn(ObjectBase& unit) const {
    if (!unit.buffs_) unit.buffs_ = std::make_unique<UnitBuffs>();
    std::weak_ptr<Node>& image = unit.buffs_->areaImages[mainID_];
    // Still alive means that an area with this id already shows it. The pointer is weak, so a
    // picture that went away with its view can be hung anew.
    if (!image.expired()) return;
    image = isAureole() ? hang(unit, areaConfig.areaImage, AUREOLE_IMAGE_ZORDER, auraScale(mainID_, unit))
                        : hang(unit, areaConfig.hitImage, AREA_IMAGE_ZORDER, 1);
}

void AreaObject::takeFrom(ObjectBase& unit) const {
    // Takes for granted that the unit has buffs_: showOn() makes them, and has to come first.
    if (const auto image = unit.buffs_->areaImages[mainID_].lock()) image->remove();
    unit.buffs_->areaImages.erase(mainID_);
}

// --- Coming and going

bool AreaObject::concerns(const ObjectBase& unit) const {
    return SkillBase::checkSkillTarget(unit, areaConfig.actionObject, nullptr);
}

void AreaObject::objectEnterRange(ObjectBase& unit) {
    if (!concerns(unit)) return;
    // A unit stands in the list once, however often its coming is told; otherwise each wave would
    // strike it twice.
    if (std::ranges::count(targets, &unit) > 0) return;
    targets.push_back(&unit);
    showOn(unit);
    // Set under the id of the area and not of this object, which is why leaving one such area
    // clears it for all of them.
    if (!areaConfig.changeState.empty()) BuffBase::setRangeBuff(unit, mainID_, areaConfig.changeState);
}

void AreaObject::objectExitRange(ObjectBase& unit) {
    // Only who was let in is sent out. A unit the area does not concern keeps whatever another
    // area with this id gave it.
    if (std::erase(targets, &unit) > 0) objectLeaveArea(unit);
}

// It leaves all areas with this id at once, be it still inside another.
void AreaObject::objectLeaveArea(ObjectBase& unit) const {
    takeFrom(unit);
    BuffBase::clearRangeBuff(unit, mainID_);
}

// The source of an aureole wears the ring without having to be among the targets, so it is taken
// off separately. The removal from the map comes last, after everything that still needs this
// object.
void AreaObject::areaOver() {
    for (ObjectBase* unit : targets) objectLeaveArea(*unit);
    targets.clear();
    if (isAureole()) takeFrom(*src);
    map_.removeObject(*this);
}

// --- What it does

void AreaObject::tickArea(double dt) {
    time += dt;
    if (isAureole()) {
        // An aureole ends with its owner, before it moves or strikes again.
        if (src->isDestroyed() || src->_hasBeRemoved) return areaOver();
        follow();
    }
    const std::vector<ObjectBase*> inside = targets;  // a strike can remove anybody
    const auto forAll = [&inside](auto act) {
        // Asked just before each act, since an earlier one in the same wave may have felled or
        // removed this unit.
        for (ObjectBase* unit : inside)
            if (!unit->_hasBeRemoved && !unit->isDestroyed()) act(*unit);
    };
    // The time is split evenly: 6 s and 3 ticks give a wave after 2, 4 and 6 s.
    if (const auto& power = areaConfig.areaAttackValue;
        power && src && liveTime > 0 &&
        isWave(attackIndex, areaConfig.areaTime / MILLISECOND / power->ticks, power->chance))
        forAll([this](ObjectBase& unit) { strike(unit); });
    if (const auto& state = areaConfig.addState;
        state && isWave(addStateIndex, state->interval / MILLISECOND, state->chance))
        forAll([this](ObjectBase& unit) { layState(unit); });
    // Comes after the waves, because the last attack falls due just as the time runs out and would
    // find no targets after areaOver().
    if (liveTime > 0 && (liveTime -= dt) <= 0) areaOver();
}

// `index` counts the waves gone by. With an interval of 2 s and index 1, the next is due once
// `time` is past 4. One call lets through one wave at most, so after a long tick the others follow
// in later ones.
bool AreaObject::isWave(int& index, double interval, double chance) const {
    if (time <= (index + 1) * interval) return false;
    // Moves on before the luck is drawn: an unlucky wave is lost, not tried again in the next
    // tick.
    ++index;
    return SkillBase::isLucky(chance);
}

void AreaObject::strike(ObjectBase& unit) const {
    const AreaPower& power = *areaConfig.areaAttackValue;
    // A share of the target's own health differs from unit to unit, so the amount stored by
    // begin() will not do here.
    const bool feedsOnTarget =
        power.power.source == ATTACK_SRC_TARGET_MAXHP || power.power.source == ATTACK_SRC_TARGET_HP;
    const double amount =
        feedsOnTarget ? SkillBase::calcAttack(src, power.power, &unit, skillConfig.get()) : attack;
    // Harm is lessened by what the unit has against this type of attack. Healing skips that, but
    // grows or shrinks with the healing gift of the source.
    if (power.attackType != ATTACK_TYPE_ADDHP)
        return src->mapRuntime_->handler_->hit(nullptr, unit,
                                               SkillBase::lessen(amount, power.attackType, unit));
    if (auto* life = unit.get<DestroyedBehavior>()) life->increaseHp(amount * SkillBase::healingGift(src));
}

void AreaObject::layState(ObjectBase& unit) const {
    if (SkillBase::isLucky(areaConfig.addState->chance))
        BuffBase::addTimeBuff(unit, areaConfig.addState->buff, src, skillConfig);
}
