#include "battle/map/TowerObject.h"

#include <cmath>

#include "battle/behaviors/TowerBehavior.h"
#include "battle/map/Map.h"
#include "battle/map/MapConstants.h"
#include "battle/map/ObjectEffect.h"
#include "battle/map/Range.h"
#include "battle/runtime/Achievements.h"
#include "battle/runtime/BattleDataManager.h"
#include "battle/skills/BuffBase.h"
#include "battle/skills/SkillFactory.h"
#include "engine/data/Log.h"
#include "engine/nodes/Actions.h"
#include "engine/nodes/Frames.h"
#include "engine/nodes/Sprite.h"
#include "services/animation/CsbAni.h"
#include "tables/TowerObjectsProperties.h"
#include "tables/TowerProperties.h"
#include "tables/TowerTalentProperties.h"

TowerObject::TowerObject(std::string id, Value state, Map& map)
    : ObjectBase(std::move(id), std::move(state), map), line_(TowerObjectsProperties.find(defineId_)) {
    if (defineId_.empty()) broken("TowerObject:ctor() - invalid state.defineId");
    if (!line_) {
        logError(id_ + ": no tower is called \"" + defineId_ + "\"");
        return;
    }
    imageName_ = given("imageName", line_->imageName);
    viewScale_ = given("scale", line_->scale);
    if (!state_.has("behaviors")) behaviors_ = {line_->behaviors};
    if (!state_.has("flipSprite")) flipSprite_ = line_->flipSprite;
    valid_ = true;
}

const TowerRow& TowerObject::row() const {
    static const TowerRow none;
    const auto* traits = get<TowerBehavior>();
    return traits && traits->row ? *traits->row : none;
}

// --- Its view

std::shared_ptr<Node> TowerObject::makeView() {
    sprite_ = line_->framesName.empty() ? towerFigure(imageName_) : frameFigure();
    setFlipSprite(flipSprite_);  // a level may want it mirrored
    return sprite_;
}

std::shared_ptr<Node> TowerObject::frameFigure() const {
    Frames frames =
        numberedFrames(line_->framesName, line_->framesBegin, line_->framesLength, line_->framesTime);
    auto view = std::make_shared<Sprite>(frames.pictures.front());
    view->run(forever(playFrames(std::make_shared<const Frames>(std::move(frames)))));
    return view;
}

std::shared_ptr<Node> TowerObject::towerFigure(const std::string& imageName) {
    if (imageName.find("csb") == std::string::npos) return figure(imageName, viewScale_);
    const TowerRow& tower = row();
    std::shared_ptr<CsbAni> player;
    if (tower.towerType == TOWER_TYPE_ALTAR) {
        player = altarFigure(imageName);
    } else {
        // Cannons are served by somebody on one final form only, and show a back until they have one.
        const bool isCannon = tower.towerType == TOWER_TYPE_TURRET;
        player = std::make_shared<CsbAni>(mainID_, imageName, !isCannon || tower.level == 4,
                                          !isCannon || tower.level < 4, true);
    }
    player_ = player.get();
    return player;
}

// An altar that may not plunder has no layers of energy, and one that does nothing looks like it.
std::shared_ptr<CsbAni> TowerObject::altarFigure(const std::string& imageName) {
    if (BattleDataManager::getCanPlunder())
        return std::make_shared<CsbAni>(mainID_, imageName, false, false, false, true);
    const bool isIdle = !BattleDataManager::getCanCallSoldier() && row().addGold == 0;
    return std::make_shared<CsbAni>(mainID_, isIdle ? "tower/lanjitan2.csb" : "tower/lanjitan1.csb");
}

int TowerObject::depth() const { return MAX_OBJECT_ZORDER - static_cast<int>(std::floor(y_ + offsetY_)); }

// Turning a figure gives it its full width back.
void TowerObject::setFlipSprite(bool flip) {
    ObjectBase::setFlipSprite(flip);
    if (player_) player_->setScale(viewScale_);
}

Value TowerObject::vardump() const {
    Value state = ObjectBase::vardump();
    state.set("defineId", defineId_);
    state.set("flipSprite", flipSprite_);
    return state;
}

// --- Growing

void TowerObject::changeView(const std::string& imageName, const std::string& nextID) {
    if (!player_) return becomeNext(imageName, nextID);
    sprite_->run(
        sequence(scaleTo(0.1, 0.9), call([this, imageName, nextID] { becomeNext(imageName, nextID); })));
}

void TowerObject::becomeNext(const std::string& imageName, const std::string& nextID) {
    // Out of the areas that strengthen it; the new tower enters them anew.
    std::vector<Range*> areas;
    for (ObjectBase* object : map_.getObjectsByClassId("areaobject")) {
        if (!buffs_ || !buffs_->rangeBuff_.contains(object->mainID_)) continue;
        areas.push_back(static_cast<Range*>(object));
        areas.back()->objectExitRange(*this);
    }
    get<TowerBehavior>()->upLevel(nextID);
    addGoldCooldown_.reset();
    imageName_ = imageName;
    if (isViewCreated()) {
        const bool isAnimated = player_;
        removeSprite();
        if (isAnimated) viewScale_ = 0.9;
        sprite_ = makeView();
        viewLayer()->add(sprite_, depth());
        updateView();
        showEffect(*this, "ui_tower_upgrade");
        if (isAnimated) sprite_->run(sequence(scaleTo(0.1, 1.1), scaleTo(0.1, 1.0)));
    }
    for (Range* area : areas) area->objectEnterRange(*this);
}

// --- Talents

const TowerTalentRow* TowerObject::nextTalent(int index) const {
    if (const TowerTalentRow* learned = talent(index)) return TowerTalentProperties.find(learned->nextLvID);
    const std::vector<std::string>& first = row().towerTalent;
    return static_cast<int>(first.size()) >= index ? TowerTalentProperties.find(first[index - 1]) : nullptr;
}

int TowerObject::refund() const {
    return static_cast<int>(std::ceil(row().sellGold + talentCostGold_ * 3 / 5));
}

void TowerObject::dealUpTowerTalent(int index) {
    const TowerTalentRow* level = nextTalent(index);
    if (!level) return;
    dealTalent(*level);
    talent_.at(index - 1) = level;
    talentCostGold_ += level->levelGold;
    BattleDataManager::costGold(level->levelGold);
    constexpr int highest = 3;
    constexpr const char* firstHighest = "141207";
    if (level->level == highest) Achievements::reach(firstHighest);
}

void TowerObject::dealTalent(const TowerTalentRow& talent) {
    for (const StateChance& state : talent.selfState) BuffBase::addTimeBuff(*this, state.buff, this);
    if (!talent.AIskill.empty()) SkillFactory::setAISkill(*this, talent.AIskill);
}

// --- Gold

double TowerObject::updateGoldProduce(double passed) {
    const double amount = attributes.addGold, interval = row().addGoldCD;
    if (amount == 0 || interval <= 0) return 0;
    double left = addGoldCooldown_.value_or(interval) - passed, earned = 0;
    for (; left <= 0; left += interval) earned += amount;
    addGoldCooldown_ = left;
    return earned;
}
