// Which sign a new player sees next: the one thing to do now, from skills and altars to gold that lies
// unspent.

#include <algorithm>

#include "battle/behaviors/TowerLocationBehavior.h"
#include "battle/map/Map.h"
#include "battle/map/MapCamera.h"
#include "battle/map/Path.h"
#include "battle/map/TowerObject.h"
#include "battle/runtime/Answers.h"
#include "battle/runtime/BattleDataManager.h"
#include "battle/runtime/FirstPlays.h"
#include "battle/runtime/MapRuntime.h"
#include "battleui/BattleUI.h"
#include "battleui/guides/BattleGuides.h"
#include "battleui/guides/GameTips.h"
#include "battleui/towers/TowerControlPanel.h"
#include "engine/nodes/Stage.h"
#include "services/math2d.h"
#include "tables/MapConfig.h"
#include "tables/TowerProperties.h"

using BattleDataManager::getTowerNum;
using FirstPlays::isFirstPlayOf;

namespace {
// The first tower of each kind, where it does most on level 1.
struct First {
    TipsBox box;
    const char* tower;
    Vec2 place;
};

bool canPay(const std::string& tower) {
    const TowerRow* row = TowerProperties.find(tower);
    return row && BattleDataManager::getGoldCount() >= row->levelGold;
}
}  // namespace

std::optional<BattleGuides::Hint> BattleGuides::nextHint() {
    if (const auto cast = skill()) return cast;
    if (helpComesIn_ && *helpComesIn_ <= 0)
        if (const std::string altar = usefulAltar(); !altar.empty()) return Hint{TipsBox::CallSummon, altar};
    if (isFirstPlayOf(1))
        if (const auto first = firstTowers()) return first;
    if (!isTeaching()) return {};
    if (const auto errand = hero()) return errand;
    return unspentGold();
}

// Later levels leave the player alone, but for those that begin with something new.
bool BattleGuides::isTeaching() const {
    constexpr int endOfBeginning = 6;
    return isFirstPlayOf(rt->gameLv) && (rt->gameLv <= endOfBeginning || GameTips::hasGuide(rt->gameLv));
}

// First its button, then where to.
std::optional<BattleGuides::Hint> BattleGuides::skill() const {
    constexpr double haste = 2;
    const bool isLed =
        hint_ && (hint_->box == TipsBox::ClickSkillBtn || hint_->box == TipsBox::CastSkillHere);
    if (!rt->selectedSkillId.empty()) {
        const ObjectBase* target = isLed ? crowd() : nullptr;
        return target ? std::optional(Hint{TipsBox::CastSkillHere, target->id_}) : std::nullopt;
    }
    return chance_ >= haste ? std::optional(Hint{TipsBox::ClickSkillBtn}) : std::nullopt;
}

// Whoever has the most others around him; a boss is a crowd. A sign that stands follows the one it was put
// over.
const ObjectBase* BattleGuides::crowd() const {
    constexpr double reach = 90;
    constexpr int worthIt = 3;
    const ObjectSet &monsters = rt->map_.simpleMonsters, &bosses = rt->map_.bossMonsters;
    const ObjectBase* best = bosses.empty() ? nullptr : *bosses.begin();
    std::ptrdiff_t most = worthIt - 1;
    for (const ObjectBase* one : monsters) {
        const auto company = std::ranges::count_if(monsters, [&](const ObjectBase* other) {
            return math2d::pointInEllipse(one->centre(), other->centre(), reach);
        });
        if (company < worthIt || !isClear(one->centre())) continue;
        if (hint_ && hint_->target == one->id_) return one;
        if (company > most) best = one, most = company;
    }
    return best && isClear(best->centre()) ? best : nullptr;
}

// Heroes hold the road best where towers help them.
std::optional<BattleGuides::Hint> BattleGuides::hero() const {
    constexpr int help = 2;
    const auto& heroes = rt->map_.getHero();
    if (const auto chosen = battleUI_.selectedHero()) {
        const bool isLed =
            hint_ && (hint_->box == TipsBox::ChooseHero || hint_->box == TipsBox::SendHeroHere);
        const auto post = isLed ? postFor(*heroes.at(*chosen)) : std::nullopt;
        return post ? std::optional(Hint{.box = TipsBox::SendHeroHere, .place = *post}) : std::nullopt;
    }
    if (leadsHeroes_ || !BattleDataManager::getIsRoundStarted()) return {};
    for (const ObjectBase* hero : heroes) {
        const bool isFree = hero->curState == ObjectState::IDLE || hero->curState == ObjectState::DANCE;
        if (!isFree || !isClear(hero->centre()) || !hasRoomForSign(hero->position() + Vec2{0, overHead}))
            continue;
        const auto post = postFor(*hero);
        if (post && towersAt(*post) >= towersAt(hero->position()) + help)
            return Hint{TipsBox::ChooseHero, hero->id_};
    }
    return {};
}

// Not all at the same place.
std::optional<Vec2> BattleGuides::postFor(const ObjectBase& hero) const {
    constexpr double apart = 120;
    std::optional<Vec2> best;
    for (const std::string& id : rt->map_.getPathIds())
        for (const Vec2 place : static_cast<const Path&>(*rt->map_.getObject(id)).points_) {
            const bool isTaken = std::ranges::any_of(rt->map_.getHero(), [&](const ObjectBase* other) {
                return other != &hero && math2d::dist(other->position(), place) < apart;
            });
            if (!isTaken && rt->map_.isWalkable(place.x, place.y) && isClear(place) &&
                (!best || towersAt(place) > towersAt(*best)))
                best = place;
        }
    return best;
}

std::ptrdiff_t BattleGuides::towersAt(Vec2 place) const {
    return std::ranges::count_if(rt->towers_, [place](const auto& built) {
        return math2d::pointInEllipse(built.centre, place, built.tower->attributes.fireRange);
    });
}

// One of each kind: the first before the first wave, the others from the second wave on.
std::optional<BattleGuides::Hint> BattleGuides::firstTowers() {
    static constexpr First arrows{TipsBox::ClickToBuildTower, firstTower, {1110, 205}};
    static constexpr First others[] = {{TipsBox::BuildMagicTower, "160301", {305, 290}},
                                       {TipsBox::BuildBurstTower, "160201", {837, 265}}};
    const auto at = [this](const First& first) -> std::optional<Hint> {
        const auto isNear = [&first](Vec2 place) { return -math2d::dist(place, first.place); };
        const std::string slot = canPay(first.tower) ? freeSlot(isNear) : "";
        return slot.empty() ? std::nullopt : std::optional(Hint{first.box, slot, first.tower});
    };
    if (rt->towers_.empty()) return at(arrows);
    if (!BattleDataManager::getIsRoundStarted()) return Hint{TipsBox::ClickToStart};
    if (BattleDataManager::getCurRound() < 2 || knowsTowers_) return {};
    for (const First& first : others)
        if (getTowerNum(first.tower) == 0) return at(first);
    return {};
}

// Somebody who does not know what to do with his gold is shown the first towers, one of each kind, and then
// what helps most against those who come: a tower that could grow, or a new one. When it is spent, the first
// wave may come.
std::optional<BattleGuides::Hint> BattleGuides::unspentGold() {
    constexpr std::size_t towersFirst = 3;
    if (idle_ < patience) return {};
    for (const std::string& line : wantedLines()) {
        if (rt->towers_.size() >= towersFirst)
            if (const auto grows = upgrade(line)) return grows;
        if (const auto built = newTower(line)) return built;
        if (rt->towers_.size() < towersFirst) break;
    }
    const bool isWaiting = !BattleDataManager::getIsRoundStarted() && !rt->towers_.empty();
    return isWaiting ? std::optional(Hint{TipsBox::ClickToStart}) : std::nullopt;
}

// Those first that answer who comes; at the beginning all in turn.
std::vector<std::string> BattleGuides::wantedLines() const {
    constexpr double aTower = 65;
    std::vector<std::string> lines;
    for (const TowerLimit& limit : BattleDataManager::getConfig().towerLimit) lines.push_back(limit.id);
    if (rt->towers_.size() < lines.size()) {
        std::ranges::stable_sort(lines, {}, getTowerNum);
        return lines;
    }
    std::map<std::string, double> worth;
    for (const auto& built : rt->towers_) {
        const auto& tower = static_cast<const TowerObject&>(*built.tower);
        worth[tower.getDefineId()] += tower.refund();
    }
    return Answers::mostNeeded(lines, worth, aTower);
}

std::optional<BattleGuides::Hint> BattleGuides::newTower(const std::string& line) const {
    const TowerLimit* limit = BattleDataManager::getConfig().limitOf(line);
    if (!limit || getTowerNum(line) >= limit->num || !canPay(line)) return {};
    const std::string slot =
        freeSlot([&map = rt->map_](Vec2 place) { return map.reachedFrom(place, map.getPathIds()); });
    return slot.empty() ? std::nullopt : std::optional(Hint{TipsBox::ClickToBuildTower, slot, line});
}

// The smallest tower of its line, and of these the first that was built.
std::optional<BattleGuides::Hint> BattleGuides::upgrade(const std::string& line) const {
    const MapRuntime::BuiltTower* best = nullptr;
    const auto level = [](const auto& built) { return static_cast<TowerObject*>(built.tower)->row().level; };
    for (const auto& built : rt->towers_) {
        const auto& tower = static_cast<const TowerObject&>(*built.tower);
        if (tower.getDefineId() == line && TowerControlPanel::canUpgrade(tower) &&
            canBeTapped(built.centre) && hasRoomForSign(tower.position() + Vec2{0, overRoof}) &&
            (!best || level(built) < level(*best)))
            best = &built;
    }
    if (!best) return {};
    return Hint{TipsBox::Upgrade, best->slot->id_, best->tower->mainID_};
}

// The best that can be seen. A sign that stands stays where it is.
std::string BattleGuides::freeSlot(const std::function<double(Vec2)>& worth) const {
    const auto isFree = [](const ObjectBase* slot) {
        const auto& location = *slot->get<TowerLocationBehavior>();
        return !location.tower && !location.isLock;
    };
    const ObjectBase* best = nullptr;
    for (const ObjectBase* slot : rt->map_.getObjectsByClassId("towerlocation")) {
        if (!isFree(slot) || !canBeTapped(slot->position())) continue;
        if (hint_ && hint_->target == slot->id_) return slot->id_;
        if (!best || worth(slot->position()) > worth(best->position())) best = slot;
    }
    return best ? best->id_ : "";
}

// With gold for whoever could be called.
std::string BattleGuides::usefulAltar() const {
    const auto canCall = [this](const ObjectBase* altar) {
        const auto& soldiers = static_cast<const TowerObject*>(altar)->row().soldiers;
        return canBeTapped(altar->position()) && hasRoomForSign(altar->position() + Vec2{0, overRoof}) &&
               std::ranges::any_of(soldiers, [](const auto& soldier) {
                   return soldier.gold <= BattleDataManager::getGoldCount();
               });
    };
    const auto found = std::ranges::find_if(rt->soldierTowers_, canCall);
    return found == rt->soldierTowers_.end() ? "" : (*found)->id_;
}

// Of heroes, too, who would take the tap.
bool BattleGuides::canBeTapped(Vec2 place) const {
    constexpr double nearby = 30;
    const auto isInTheWay = [place](const ObjectBase* hero) {
        return math2d::dist(hero->centre(), place) < hero->radius_ + nearby;
    };
    return isClear(place) && std::ranges::none_of(rt->map_.getHero(), isInTheWay);
}

// Of the panels at the edges, with room for the sign.
bool BattleGuides::isClear(Vec2 place) const {
    const Vec2 seen = rt->map_.getCamera().convertToWorldPosition(place.x, place.y);
    const Size screen = stage().size();
    const double unit = battleScale();
    const Rect room{130 * unit, 50 * unit, screen.width - 210 * unit, screen.height - 210 * unit};
    return room.contains(seen) && !battleUI_.isCovered(seen);
}

// Below the counters and beside the items. Its arrow ends there.
bool BattleGuides::hasRoomForSign(Vec2 place) const {
    constexpr double withCounters = 185, withItems = 215;
    const Vec2 seen = rt->map_.getCamera().convertToWorldPosition(place.x, place.y);
    const Size screen = stage().size();
    return seen.y < screen.height - withCounters * battleScale() &&
           seen.x < screen.width - withItems * battleScale();
}
