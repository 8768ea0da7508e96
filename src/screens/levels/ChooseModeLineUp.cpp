// The line-up of the level choice: who is owned, who sits where, and which bonds that lights.

#include <algorithm>

#include "engine/data/Environment.h"
#include "engine/nodes/Actions.h"
#include "engine/nodes/Label.h"
#include "engine/nodes/Sprite.h"
#include "engine/nodes/Touch.h"
#include "engine/widgets/Button.h"
#include "engine/widgets/Image.h"
#include "screens/levels/ChooseModePanelTest.h"
#include "services/AudioMgr.h"
#include "services/GlobalData.h"
#include "services/Recruits.h"
#include "services/animation/EffectAniCache.h"
#include "services/viewMgr.h"
#include "tables/GroupProperties.h"
#include "tables/HeroProperties.h"
#include "tables/MapConfig.h"
#include "tables/WordLanguage.h"

using Recruits::isOnTrial;
using Recruits::mayFight;
using std::string;
using namespace AudioMgr::allUIEffect;

namespace {
bool has(const auto& list, const string& hero) { return std::ranges::find(list, hero) != std::end(list); }

string portraitOf(const string& hero, bool grey = false) {
    return "ui/Icons/heroIcon/" + hero + (grey ? "hui.png" : ".png");
}

// Sparks at the edge of a bond's icon, on the side of the third seat.
struct Spark {
    const char* effect;
    Vec2 at;
};
constexpr Spark sparks[] = {
    {"ui_relation_1", {110, 24}}, {"ui_relation_3", {50, 95}}, {"ui_relation_2", {-10, 34}}};
constexpr std::pair<std::size_t, std::size_t> slotSeats[] = {{0, 1}, {1, 2}, {0, 2}};
}  // namespace

// --- Building it

void ChooseModePanelTest::makeLineUp() {
    int number = 0;
    for (const string& id : GlobalData::getHeroOrder()) {
        auto& button = result_.get<Button>("btn_" + id);
        Node& limit = button.add(std::make_shared<Sprite>("ui/common/limit.png"));
        limit.name = "limitFlag";
        limit.setPosition(button.size().middle());
        Node* lock = &result_.get<Node>("lock_" + id);
        if (environment().platform == Platform::Windows && GlobalData::getLanguage() == Language::EN)
            static_cast<Sprite*>(lock)->setPicture("ui/hall/chooseModel/lockHero_EN.png");
        heros_.push_back({id, &button, &result_.get<Image>("Image_" + id), lock,
                          &result_.get<Node>("img_leftSelected" + std::to_string(++number)), &limit});
        button.onClick([this, id](Node&) {
            AudioMgr::playSound(Choice);
            if (!mayFight(id)) {
                viewMgr::show(viewMgr::def.GETTIPS_UI, id);
                return;
            }
            const bool isSeated = std::ranges::find(seats_, id, &Seat::hero) != seats_.end();
            if (!isSeated && !freeSeat() && !heroOf(id).lock->isVisible())
                return refuse(Words{"队伍满了", "The team is full"}, "bnt_selectedHero1");
            clickScrollHero(id);
            keepSeatOf(id);
        });
    }
    putTrialHeroesFirst();
    for (std::size_t i = 0; i < seats_.size(); ++i) {
        const string place = std::to_string(i + 1);
        seats_[i] = {"", &result_.get<Sprite>("img_bigHeroIcon" + place), &result_.get<Node>("lock_" + place),
                     &result_.get<Node>("free_" + place)};
        seats_[i].icon->setVisible(false);
        seats_[i].light->run(forever(sequence(fadeTo(0.9, 60), fadeTo(0.9, 255))));
        result_.get<Button>("bnt_selectedHero" + place).onClick([this, i](Node& seat) {
            if (seats_[i].lock->isVisible()) return refuse(WordLanguage("Limited"), seat.name);
            AudioMgr::playSound(Choice);
            clickMiddleHero(i);
        });
        slots_[i] = {slotSeats[i].first,
                     slotSeats[i].second,
                     &result_.get<Sprite>("jibanIcon_" + place),
                     &result_.get<Button>("btn_jiban_" + place),
                     "",
                     ""};
        slots_[i].button->onClick([this, i](Node&) { clickJibanBtn(i); });
        Node& empty = *slots_[i].icon->parent();
        empty.onTouch(
            {.began = [&empty, &icon = *slots_[i].icon](
                          const Touch& touch) { return !icon.isVisible() && empty.covers(touch.at); },
             .ended =
                 [this, &empty](const Touch& touch) {
                     if (!touch.isDrag()) refuse(Words{"这里没有羁绊", "No bond here"}, empty.name);
                 }});
    }
}

void ChooseModePanelTest::putTrialHeroesFirst() {
    std::vector<Vec2> places;
    std::vector<Button*> buttons;
    for (const Hero& hero : heros_) {
        places.push_back(hero.button->position());
        buttons.push_back(hero.button);
    }
    std::ranges::stable_partition(buttons,
                                  [&](Button* button) { return isOnTrial(std::to_string(button->tag)); });
    for (std::size_t i = 0; i < buttons.size(); ++i) buttons[i]->setPosition(places[i]);
}

// From the profile. Who has never chosen begins with the first three, as far as they are owned.
void ChooseModePanelTest::fillSeats() {
    const std::vector<string>& order = GlobalData::getHeroOrder();
    GlobalData::LineUp saved = GlobalData::hasHeroInFight()
                                   ? GlobalData::getHeroInFight()
                                   : GlobalData::LineUp{order[0], order[1], order[2]};
    for (std::size_t i = 0; i < seats_.size(); ++i) {
        if (!mayFight(saved[i])) saved[i].clear();
        seats_[i].hero = saved[i];
        if (saved[i].empty()) continue;
        seats_[i].icon->setPicture(portraitOf(saved[i]));
        seats_[i].icon->setVisible(true);
    }
    for (Hero& hero : heros_) hero.selected->setVisible(has(saved, hero.id));
}

// --- Whom a mode admits

void ChooseModePanelTest::onUpdateHero() {
    showHeroMusic_ = false;
    setLineUp(gameMode_);
}

void ChooseModePanelTest::setLineUp(int mode) {
    getAllStar(mode);
    for (Hero& hero : heros_) showOwnership(hero);
    for (Seat& seat : seats_) seat.lock->setVisible(false);
    const HeroLimit limit = config().heroLimit;
    limitHeroes(limit);
    setFirstLevelsLineUp();
    bringBack(limit);
    newGuide();
    giveThirdHero();
    showHeroMusic_ = true;
    pointAtStart();
    lightFreeSeats();
}

void ChooseModePanelTest::showOwnership(Hero& hero) {
    const bool onTrial = isOnTrial(hero.id), locked = !mayFight(hero.id);
    hero.limit->setVisible(false);
    hero.button->setTouchable(true);
    hero.lock->setVisible(locked);
    hero.icon->setPicture(portraitOf(hero.id, locked));
    if (Node* old = hero.icon->find("NumImage")) old->remove();
    if (!onTrial) return;
    const auto badge = std::make_shared<Sprite>("ui/hall/chooseModel/heroNum.png");
    badge->name = "NumImage";
    badge->setScale(1 / hero.icon->scale().x);
    hero.icon->add(badge).setPosition({hero.icon->size().width / 2, 5});
    const string left = "体验次:" + std::to_string(GlobalData::getTimeHeroNum(hero.id));
    badge->add(std::make_shared<Label>(left, TextStyle{.size = 16, .outline = 2}))
        .setPosition(badge->size().middle());
}

// One hero has the first seat, two have the others.
void ChooseModePanelTest::limitHeroes(const HeroLimit& limit) {
    const std::array<bool, 3> isClosed = {limit.count == 0 || limit.count == 2, limit.count <= 1,
                                          limit.count <= 1};
    for (std::size_t i = 0; i < seats_.size(); ++i) {
        if (isClosed[i] || has(limit.cantUp, seats_[i].hero)) sendHome(i);
        seats_[i].lock->setVisible(isClosed[i]);
    }
    for (Hero& hero : heros_) {
        if (limit.count == 0) hero.lock->setVisible(true);
        if (!has(limit.cantUp, hero.id) || !GlobalData::getHeroActive(hero.id)) continue;
        hero.limit->setVisible(true);
        hero.button->setTouchable(false);
    }
}

// --- Who has to make room comes back

void ChooseModePanelTest::sendHome(std::size_t seat) {
    GlobalData::LineUp sentHome = GlobalData::getHeroSentHome();
    if (sentHome[seat].empty()) sentHome[seat] = seats_[seat].hero;
    GlobalData::setHeroSentHome(sentHome);
    clickMiddleHero(seat);
}

// As soon as there is a seat, if possible the old one.
void ChooseModePanelTest::bringBack(const HeroLimit& limit) {
    GlobalData::LineUp sentHome = GlobalData::getHeroSentHome();
    for (std::size_t i = 0; i < seats_.size(); ++i) {
        string& hero = sentHome[i];
        const bool isSeated = std::ranges::count(seats_, hero, &Seat::hero) > 0;
        const bool mustWait = choosesHeroes() || seats_[i].lock->isVisible() || has(limit.cantUp, hero);
        if (!isSeated && mustWait) continue;
        Seat* seat = seats_[i].isFree() ? &seats_[i] : freeSeat();
        if (!isSeated && seat && mayFight(hero)) sit(*seat, hero);
        hero.clear();
    }
    GlobalData::setHeroSentHome(sentHome);
}

// Nobody comes back to a seat that the player has given to another.
void ChooseModePanelTest::keepSeatOf(const string& hero) {
    GlobalData::LineUp sentHome = GlobalData::getHeroSentHome();
    for (std::size_t i = 0; i < seats_.size(); ++i)
        if (seats_[i].hero == hero) sentHome[i].clear();
    GlobalData::setHeroSentHome(sentHome);
}

// --- Sitting down and getting up

ChooseModePanelTest::Hero& ChooseModePanelTest::heroOf(const string& id) {
    return *std::ranges::find(heros_, id, &Hero::id);
}

void ChooseModePanelTest::clickScrollHero(const string& id) {
    endHeroFightGuide();
    if (heroOf(id).lock->isVisible()) return;
    const auto own = std::ranges::find(seats_, id, &Seat::hero);
    if (own != seats_.end()) return clickMiddleHero(static_cast<std::size_t>(own - seats_.begin()));
    if (Seat* seat = freeSeat()) sit(*seat, id);
}

ChooseModePanelTest::Seat* ChooseModePanelTest::freeSeat() {
    const auto free = std::ranges::find_if(seats_, &Seat::isFree);
    return free == seats_.end() ? nullptr : &*free;
}

void ChooseModePanelTest::sit(Seat& seat, const string& id) {
    seat.hero = id;
    seat.icon->setPicture(portraitOf(id));
    seat.icon->setVisible(true);
    seat.icon->setScale(0.7);
    seat.icon->run(scaleTo(0.25, 1, ease::backOut));
    heroOf(id).selected->setVisible(true);
    const HeroRow* row = HeroProperties.find(id);
    if (showHeroMusic_ && row) AudioMgr::playSound(row->sound_battle);
    declGroups();
}

void ChooseModePanelTest::clickMiddleHero(std::size_t index) {
    Seat& seat = seats_[index];
    if (seat.hero.empty()) return;
    heroOf(seat.hero).selected->setVisible(false);
    seat.icon->setVisible(false);
    seat.hero.clear();
    for (Slot& slot : slots_)
        if (slot.first == index || slot.second == index) slot.lit.clear();
    declGroups();
    if (index == 2) removeBondHand();
}

// --- Bonds

void ChooseModePanelTest::declGroups() {
    for (Slot& slot : slots_) slot.icon->setVisible(false);
    GlobalData::LineUp seated;
    for (std::size_t i = 0; i < seats_.size(); ++i) seated[i] = seats_[i].hero;
    for (const GroupRow* bond : bondsOf(seated)) {
        const GroupRow& group = *bond;
        const string& id = group.mainID;
        for (std::size_t i = 0; i < slots_.size(); ++i) {
            Slot& slot = slots_[i];
            const auto gift = group.gifts.find(seated[slot.first]);
            if (gift == group.gifts.end() || !group.gifts.contains(seated[slot.second])) continue;
            slot.icon->setPicture("ui/Icons/groupIcon/" + gift->second.icon + ".png");
            slot.icon->setVisible(true);
            slot.group = id;
            if (slot.lit != id) playEffect(i);
            slot.lit = id;
        }
    }
    Recruits::seat(seated);
    lightFreeSeats();
}

void ChooseModePanelTest::lightFreeSeats() {
    const bool isAnybodyLeft = std::ranges::any_of(heros_, [this](const Hero& hero) {
        return mayFight(hero.id) && !hero.lock->isVisible() && !hero.limit->isVisible() &&
               std::ranges::find(seats_, hero.id, &Seat::hero) == seats_.end();
    });
    for (const Seat& seat : seats_) seat.light->setVisible(isAnybodyLeft && seat.isFree());
}

void ChooseModePanelTest::playEffect(std::size_t index) {
    Sprite& icon = *slots_[index].icon;
    const auto play = [&](const string& name, const char* effect, Vec2 at) {
        if (Node* old = icon.find(name)) old->remove();
        Node& played = icon.add(EffectAniCache::getEffectAniCache(effect, true).sprite);
        played.name = name;
        played.setPosition(at);
    };
    play("ring", "ui_relation", icon.size().middle() + Vec2{1, 5});
    play("spark", sparks[index].effect, sparks[index].at);
}

void ChooseModePanelTest::clickJibanBtn(std::size_t slot) {
    if (slots_[slot].group.empty()) return;
    AudioMgr::playSound(Choice);
    viewMgr::show(viewMgr::def.TIPS_UI, slots_[slot].group, "");
    removeBondHand();
}
