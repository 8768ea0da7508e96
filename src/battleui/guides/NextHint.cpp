// Which sign a new player sees next: the one thing to do now, from skills and altars to gold that lies
// unspent.

#include <algorithm>
#include <cmath>

#include "battle/behaviors/TowerLocationBehavior.h"
#include "battle/map/Map.h"
#include "battle/map/MapConstants.h"
#include "battle/map/Path.h"
#include "battle/map/Road.h"
#include "battle/map/TowerObject.h"
#include "battle/runtime/Answers.h"
#include "battle/runtime/BattleDataManager.h"
#include "battle/runtime/FirstPlays.h"
#include "battle/runtime/MapRuntime.h"
#include "battleui/BattleUI.h"
#include "battleui/guides/BattleGuides.h"
#include "battleui/guides/GameTips.h"
#include "battleui/guides/HeroErrands.h"
#include "battleui/towers/TowerControlPanel.h"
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

// All but those along a road that only a later wave opens: nobody comes there yet.
std::vector<std::string> openPaths(const Map& map) {
    constexpr double tile = MAP_TILE_SIZE / 2.0;
    const auto isClosed = [&map](Vec2 place) {
        const auto liesOn = [place](const ObjectBase* road) {
            return std::ranges::any_of(static_cast<const Road*>(road)->getPoints(), [place](Vec2 at) {
                return std::abs(place.x - at.x) <= tile && std::abs(place.y - at.y) <= tile;
            });
        };
        return !map.isWalkable(place.x, place.y) &&
               std::ranges::any_of(map.getObjectsByClassId("road"), liesOn);
    };
    std::vector<std::string> paths = map.getPathIds();
    std::erase_if(paths, [&](const std::string& id) {
        return std::ranges::any_of(static_cast<const Path&>(*map.getObject(id)).points_, isClosed);
    });
    return paths;
}
}  // namespace

std::optional<BattleGuides::Hint> BattleGuides::nextHint() {
    if (const auto sent = chosenHeroHint()) return sent;
    const auto isWelcome = [this](const std::optional<Hint>& hint) {
        return hint && ignoredInWave_[hint->box] < longEnough;
    };
    if (const auto cast = skillHint(); isWelcome(cast)) return cast;
    if (helpComesIn_ && *helpComesIn_ <= 0)
        if (const std::string altar = usefulAltar(); !altar.empty()) return Hint{TipsBox::CallSummon, altar};
    if (isFirstPlayOf(1))
        if (const auto first = firstTowerHint(); isWelcome(first)) return first;
    if (!isTeaching()) return {};
    if (const auto errand = heroHint(); isWelcome(errand)) return errand;
    const auto gold = goldHint();
    return isWelcome(gold) ? gold : std::nullopt;
}

// Later levels leave the player alone.
bool BattleGuides::isTeaching() const {
    constexpr int endOfBeginning = 6;
    return isFirstPlayOf(rt->gameLv) && rt->gameLv <= endOfBeginning;
}

// Where a level begins with something new, it is the boss who is shown.
bool BattleGuides::isShowingBoss() const {
    return isFirstPlayOf(rt->gameLv) && GameTips::hasGuide(rt->gameLv);
}

// First its button, then where to.
std::optional<BattleGuides::Hint> BattleGuides::skillHint() const {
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
    const auto canBeMarked = [this](const ObjectBase& one) {
        return room_.isClear(one.centre()) && room_.fitsSign(one.position() + Vec2{0, SignRoom::overSlot});
    };
    const ObjectBase* best = bosses.empty() ? nullptr : *bosses.begin();
    std::ptrdiff_t most = worthIt - 1;
    for (const ObjectBase* one : monsters) {
        const auto company = std::ranges::count_if(monsters, [&](const ObjectBase* other) {
            return math2d::pointInEllipse(one->centre(), other->centre(), reach);
        });
        if (!isTeaching() || company < worthIt || !canBeMarked(*one)) continue;
        if (hint_ && hint_->target == one->id_) return one;
        if (company > most) best = one, most = company;
    }
    return best && canBeMarked(*best) ? best : nullptr;
}

// Who was chosen because of a sign is told where to go, even if those whom he was to meet are gone. The place
// stays the same while somebody looks for it.
std::optional<BattleGuides::Hint> BattleGuides::chosenHeroHint() const {
    constexpr double thinking = 4;
    const auto chosen = battleUI_.selectedHero();
    if (!chosen || !isHeroLed()) return {};
    const bool isSent = hint_ && hint_->box == TipsBox::SendHeroHere;
    if (isSent && ignored_ < thinking && room_.isClear(hint_->place) && room_.fitsSign(hint_->place))
        return hint_;
    const ObjectBase& hero = *rt->map_.getHero().at(*chosen);
    const HeroErrands errands{*rt, room_};
    auto place = errands.errandFor(hero);
    if (!place) place = errands.post(0);
    return place ? std::optional(Hint{.box = TipsBox::SendHeroHere, .place = *place}) : std::nullopt;
}

std::optional<BattleGuides::Hint> BattleGuides::heroHint() const {
    if (knowsHeroes_ || !BattleDataManager::getIsRoundStarted()) return {};
    const HeroErrands errands{*rt, room_};
    for (const ObjectBase* hero : rt->map_.getHero()) {
        const bool isFree = hero->curState == ObjectState::IDLE || hero->curState == ObjectState::DANCE;
        if (isFree && room_.isClear(hero->centre()) &&
            room_.fitsSign(hero->position() + Vec2{0, SignRoom::overHead}) && errands.errandFor(*hero))
            return Hint{TipsBox::ChooseHero, hero->id_};
    }
    return {};
}

// One of each kind: the first before the first wave, the others from the second wave on.
std::optional<BattleGuides::Hint> BattleGuides::firstTowerHint() {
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
// what helps most against those who come: a new one, or, once there are many, one that could grow. Before the
// first wave he is shown at once, for where those stand decides the battle.
std::optional<BattleGuides::Hint> BattleGuides::goldHint() {
    constexpr std::size_t towersFirst = 3, manyTowers = 6;
    const bool isWaiting = !BattleDataManager::getIsRoundStarted();
    if (idle_ < patience && !isWaiting) return {};
    for (const std::string& line : wantedLines()) {
        if (rt->towers_.size() >= manyTowers)
            if (const auto grows = upgradeHint(line)) return grows;
        const auto built = newTowerHint(line);
        if (built && canPay(line)) return built;
        if (built && !isWaiting) return {};  // it is worth saving for
        if (rt->towers_.size() < towersFirst) break;
    }
    if (const std::string altar = neededAltar(); !altar.empty()) return Hint{TipsBox::CallSummon, altar};
    return isWaiting && !rt->towers_.empty() ? std::optional(Hint{TipsBox::ClickToStart}) : std::nullopt;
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

std::optional<BattleGuides::Hint> BattleGuides::newTowerHint(const std::string& line) {
    const TowerLimit* limit = BattleDataManager::getConfig().limitOf(line);
    if (!limit || getTowerNum(line) >= limit->num) return {};
    const std::string slot = freeSlot([this](Vec2 place) { return reachFrom(place); });
    return slot.empty() ? std::nullopt : std::optional(Hint{TipsBox::ClickToBuildTower, slot, line});
}

double BattleGuides::reachFrom(Vec2 slot) {
    const auto [known, isNew] = reach_.try_emplace({slot.x, slot.y});
    if (isNew) known->second = rt->map_.reachedFrom(slot, openPaths(rt->map_));
    return known->second;
}

// The smallest tower of its line, and of these the one that reaches most of the road.
std::optional<BattleGuides::Hint> BattleGuides::upgradeHint(const std::string& line) {
    const MapRuntime::BuiltTower* best = nullptr;
    const auto rank = [this](const auto& built) {
        return std::pair(static_cast<TowerObject*>(built.tower)->row().level,
                         -reachFrom(built.slot->position()));
    };
    for (const auto& built : rt->towers_) {
        const auto& tower = static_cast<const TowerObject&>(*built.tower);
        if (tower.getDefineId() == line && TowerControlPanel::canUpgrade(tower) &&
            room_.canBeTapped(built.centre) && room_.fitsSignAt(tower.position(), SignRoom::overRoof) &&
            (!best || rank(built) < rank(*best)))
            best = &built;
    }
    if (!best) return {};
    return Hint{TipsBox::Upgrade, best->slot->id_, best->tower->mainID_};
}

// The best of those that can be seen or, before the first wave, that the map can bring into view. A sign that
// stands stays where it is.
std::string BattleGuides::freeSlot(const std::function<double(Vec2)>& worth) const {
    const bool mayMove = !BattleDataManager::getIsRoundStarted();
    const auto canBeShown = [&](const ObjectBase* slot) {
        const auto& location = *slot->get<TowerLocationBehavior>();
        return !location.tower && !location.isLock && !letGo_.contains(slot->id_) &&
               (room_.canShow(slot->position()) || (mayMove && room_.canBeBrought(slot->position())));
    };
    if (const ObjectBase* shown = hint_ ? rt->map_.getObject(hint_->target) : nullptr)
        if (shown->get<TowerLocationBehavior>() && canBeShown(shown)) return shown->id_;
    std::multimap<double, const ObjectBase*, std::greater<>> slots;
    for (const ObjectBase* slot : rt->map_.getObjectsByClassId("towerlocation"))
        slots.emplace(worth(slot->position()), slot);
    const auto best = std::ranges::find_if(slots, [&](const auto& slot) { return canBeShown(slot.second); });
    return best == slots.end() ? "" : best->second->id_;
}

// With gold for whoever could be called.
std::string BattleGuides::usefulAltar() const {
    const auto canCall = [this](const ObjectBase* altar) {
        const auto& soldiers = static_cast<const TowerObject*>(altar)->row().soldiers;
        return room_.canBeTapped(altar->position()) &&
               room_.fitsSign(altar->position() + Vec2{0, SignRoom::overRoof}) &&
               std::ranges::any_of(soldiers, [](const auto& soldier) {
                   return soldier.gold <= BattleDataManager::getGoldCount();
               });
    };
    const auto found = std::ranges::find_if(rt->soldierTowers_, canCall);
    return found == rt->soldierTowers_.end() ? "" : (*found)->id_;
}

// Where a crowd comes by and nobody has been called yet.
std::string BattleGuides::neededAltar() const {
    constexpr std::size_t crowd = 4;
    const std::string id = rt->map_.soldiers.empty() ? usefulAltar() : "";
    if (id.empty()) return "";
    const auto& altar = static_cast<const TowerObject&>(*rt->map_.getObject(id));
    return rt->getRangeEnemies(TOWER_CAMP, altar.centre(), altar.row().plunderRange).size() >= crowd ? id
                                                                                                     : "";
}
