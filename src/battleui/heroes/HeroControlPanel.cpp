#include "battleui/heroes/HeroControlPanel.h"

#include <algorithm>

#include "battle/behaviors/HeroBehavior.h"
#include "battle/map/Map.h"
#include "battle/map/ObjectBase.h"
#include "battle/runtime/MapRuntime.h"
#include "battleui/BattleUI.h"
#include "battleui/Fingers.h"
#include "battleui/heroes/HeroButton.h"
#include "battleui/heroes/HeroRelivePanel.h"
#include "battleui/heroes/HeroSeats.h"
#include "engine/nodes/Sprite.h"
#include "engine/nodes/Touch.h"
#include "engine/widgets/Button.h"
#include "services/AudioMgr.h"
#include "services/Flourish.h"
#include "services/GlobalData.h"
#include "services/GuideMask.h"
#include "tables/GroupProperties.h"
#include "tables/WordLanguage.h"

HeroControlPanel::HeroControlPanel(BattleUI& battleUI) : battleUI_(battleUI) {
    name = "HeroControlPanel";
    setScale(battleScale());
    onKey([this](Key key) {
        constexpr Key keys[] = {Key::F1, Key::F2, Key::F3};
        const auto found = std::ranges::find(keys, key);
        if (found == std::end(keys)) return false;
        heroBtnClicked(static_cast<int>(found - keys));
        return true;
    });
}

void HeroControlPanel::setRuntime(MapRuntime& runtime) {
    BattlePanel::setRuntime(runtime);
    for (int seat = 0; seat < HeroSeats::shown(); ++seat) addSeat(seat);
    addBonds();
}

void HeroControlPanel::addSeat(int seat) {
    const Vec2 place = HeroSeats::placeOf(seat);
    const auto& heroes = rt->map_.getHero();
    if (seat >= HeroSeats::open()) {
        Button& lock =
            add(std::make_shared<Button>(Button::Faces{.normal = "ui/fight/heroControl/canotHero.png"}));
        lock.setPosition(place);
        lock.onClick([](Node& self) { refuse(self, WordLanguage("Limited")); });
        return;
    }
    if (seat >= static_cast<int>(heroes.size())) {
        add(std::make_shared<Sprite>("ui/fight/heroControl/noHero.png")).setPosition(place);
        return;
    }
    buttons_[seat] = &add(std::make_shared<HeroButton>(*heroes[seat]));
    buttons_[seat]->name = "hero" + std::to_string(seat + 1);
    buttons_[seat]->setPosition(place);
    buttons_[seat]->onClick([this, seat](Node&) { heroBtnClicked(seat); });
}

void HeroControlPanel::addBonds() {
    for (const std::string& id : GlobalData::getActiveGroup()) {
        const GroupRow* bond = GroupProperties.find(id);
        for (std::size_t seat = 0; bond && seat < buttons_.size(); ++seat) {
            if (!buttons_[seat]) continue;
            const auto gift = bond->gifts.find(rt->map_.getHero()[seat]->mainID_);
            if (gift != bond->gifts.end()) buttons_[seat]->addBond(gift->second.icon);
        }
    }
}

void HeroControlPanel::tick(double seconds) {
    const auto& heroes = rt->map_.getHero();
    for (std::size_t seat = 0; seat < buttons_.size(); ++seat) {
        if (!buttons_[seat]) continue;
        const ObjectBase& hero = *heroes[seat];
        buttons_[seat]->show(hero, rt->tombOf(hero.mainID_));
        const bool isTaught = GlobalData::getHasShowReliveGuide() || guideWasRefused_;
        const bool isDead = hero.get<HeroBehavior>()->isDead_;
        fallenFor_[seat] = isDead ? fallenFor_[seat] + seconds : 0;
        if (isDead && !isTaught && !rt->isPaused() && !battleUI_.isBusy())
            guideHeroRelive(static_cast<int>(seat));
    }
}

void HeroControlPanel::setSelected(bool selected, int hero) {
    if (selected) cancelSeletAll();
    if (HeroButton* button = buttons_.at(hero)) button->setSelected(selected);
}

void HeroControlPanel::cancelSeletAll() {
    for (HeroButton* button : buttons_)
        if (button) button->setSelected(false);
}

void HeroControlPanel::setTouchable(bool touchable) {
    if (buttons_[0]) buttons_[0]->setTouchable(touchable);
}

void HeroControlPanel::heroBtnClicked(int hero) {
    HeroButton* button = rt ? buttons_.at(hero) : nullptr;
    if (!button || !button->isTouchable()) return;
    const ObjectBase& unit = *rt->map_.getHero()[hero];
    if (unit.get<HeroBehavior>()->isDead_) {
        if (fallenFor_[hero] < timeToStop) return;  // the tap was an order to the living
        const auto guide = guide_.lock();
        if (rt->isPaused() && !guide) return;  // a key, while some page asks something else
        if (guide) guide->remove();
        // Whoever has put the lesson away still gets the return that it gives for free.
        const bool isFree = !GlobalData::getHasShowReliveGuide();
        battleUI_.addPage(std::make_shared<HeroRelivePanel>(battleUI_, unit.mainID_, isFree));
    } else if (unit.get<HeroBehavior>()->leftFrom) {
        AudioMgr::playSound(AudioMgr::allUIEffect::Error);  // on an errand he hears no orders
    } else if (button->isSelected()) {
        battleUI_.heroSelectCancel();
    } else {
        setSelected(true, hero);
        battleUI_.assembleHeroSelected(hero);
    }
}

void HeroControlPanel::guideHeroRelive(int hero) {
    if (guide_.lock()) return;
    rt->pausePlay();
    constexpr double withFlag = 20;
    const auto putOff = [this] {
        guide_.lock()->remove();
        rt->resumePlay();
    };
    const auto refuse = [this, putOff] {
        guideWasRefused_ = true;
        putOff();
    };
    GuideMask& mask = battleUI_.addMask(refuse);
    battleUI_.passLateTap(mask, putOff);
    mask.addHole(*buttons_[hero], withFlag);
    guide_ = mask.weak_from_this();
}

void HeroControlPanel::onRestart() {
    if (const auto guide = guide_.lock()) guide->remove();
    guideWasRefused_ = false;
}
