/*
 * Plays one lesson as a looping scene: a hand taps, a ring opens, and a tower, coins or a soldier
 * follow. setAnimate empties the scene and starts the lesson's show, and again leads back there
 * after a pause. The tower shows go by fixed delays, while the altar shows are chains in which a
 * tap's callback starts the next step. Both kinds share scene_ and ring_, so a ring has to be open
 * before anything is added to it, chosen from it or removed.
 */
#include "battleui/guides/GuideAnimite.h"

#include "battleui/towers/RingButton.h"
#include "battleui/towers/TowerSelectPanel.h"
#include "engine/nodes/Actions.h"
#include "engine/nodes/Layout.h"
#include "engine/nodes/Sprite.h"
#include "engine/widgets/Panel.h"
#include "services/Flourish.h"
#include "services/animation/CsbAni.h"
#include "services/animation/EffectAniCache.h"
#include "services/math2d.h"
#include "tables/TowerProperties.h"
#include "tables/WordLanguage.h"

namespace {
// In the order of Lesson. What the pictures show lies where the hand taps.
constexpr const char* backgrounds[] = {"1_01.jpg", "2_01.jpg", "3_02.jpg", "3_11.jpg"};
constexpr Vec2 slot{340, 140}, tower{350, 110}, altar{345, 132}, altarRing{345, 182};
constexpr Vec2 crowd[] = {{537, 264}, {573, 204}, {581, 144}, {559, 84}};  // on the road beside the altar
// The building ring opens at {340, 160} and the upgrade ring at {350, 155}. besideRing is an
// offset from a ring's middle, not a place.
constexpr Vec2 buildRing = slot + Vec2{0, 20}, upgradeRing = tower + Vec2{0, 45}, besideRing{80, 0};
constexpr Vec2 soldierPlace = altarRing + Vec2{200, 0};
constexpr double border = 4;

std::shared_ptr<CsbAni> figure(const std::string& file, bool isTower = false) {
    return std::make_shared<CsbAni>(file, file + ".csb", false, false, isTower);
}
}  // namespace

GuideAnimite::GuideAnimite(Lesson lesson, std::function<void()> seen)
    : lesson_(lesson), seen_(std::move(seen)) {
    name = "GuideAnimite";
    setAnchor({0.5, 0.5});
    Node& background = add(
        std::make_shared<Sprite>(std::string("ui/fight/gameGuide/") + backgrounds[static_cast<int>(lesson)]));
    setSize(background.size());
    background.setPosition(size().middle());
    Panel& window = add(std::make_shared<Panel>());
    window.setSize({size().width - 2 * border, size().height - 2 * border});
    window.setPosition({border, border});
    window.setClipping(true);
    scene_ = &window.add(std::make_shared<Node>());
    // Undoes the window's inset, so that the scene counts in the background's coordinates: {340,
    // 140} here is {336, 136} in the window and {340, 140} on the picture again.
    scene_->setPosition({-border, -border});
    // Comes last, for the shows add to scene_, which has no value before.
    setAnimate();
}

double GuideAnimite::length(Lesson lesson) {
    // The tower shows reach seen_ after 0.5 + 0.7 + 0.5 + 0.7 = 2.4 s. Plundering has 0.5 + 0.3 +
    // 0.7 + 1 = 2.5 s of fixed waits, which leaves 2.5 s for its two taps. Whoever changes a delay
    // has to check these figures too.
    constexpr double ofTowers = 2.5, ofAltars = 5;
    return lesson == Lesson::Build || lesson == Lesson::Upgrade ? ofTowers : ofAltars;
}

void GuideAnimite::setAnimate() {
    // The main sequences run on this node, not on the scene, so clearing it does not end them. A
    // new showing may therefore start only when the steps of the last are done.
    scene_->removeChildren();
    // Indexed by the value of lesson_, so the order has to be that of Lesson, and a new lesson
    // needs an entry here as well as a background.
    constexpr void (GuideAnimite::*shows[])() = {&GuideAnimite::showBuilding, &GuideAnimite::showUpgrade,
                                                 &GuideAnimite::showPlunder, &GuideAnimite::showSummon};
    (this->*shows[static_cast<int>(lesson_)])();
}

void GuideAnimite::again(double after) {
    run(sequence(delay(after), call([this] { setAnimate(); })));
}

void GuideAnimite::tap(Vec2 at, std::function<void()> then) {
    // The callback goes along with the effect, so the altar shows need not know how long a tap
    // lasts.
    const auto hand = EffectAniCache::getEffectAniCache("Finger", false, std::move(then)).sprite;
    hand->name = "hand";
    scene_->add(hand, 1).setPosition(at);
}

// --- Towers. Each step counts from the one before.

Node& GuideAnimite::addTower(const std::string& id, Vec2 at) {
    Node& standing = scene_->add(figure("tower/" + id, true));
    standing.setPosition(at);
    return standing;
}

void GuideAnimite::addRing(Vec2 at) {
    // The tower shows open their ring 0.7 s after the tap without waiting for the hand, so one
    // that is still there is taken away first.
    if (Node* hand = scene_->find("hand")) hand->remove();
    ring_ = &scene_->add(std::make_shared<Node>());
    ring_->add(std::make_shared<Sprite>("ui/fight/tower/towerCircle.png"));
    ring_->setPosition(at);
    popIn(*ring_);
}

void GuideAnimite::showBuilding() {
    const std::vector<TowerSelectPanel::Offer> offers = TowerSelectPanel::offers();
    // The offers are copied into the step, because showBuilding has returned by the time it runs.
    const auto open = [this, offers] {
        addRing(buildRing);
        for (const auto& offer : offers) {
            auto& button = ring_->add(std::make_shared<RingButton>(offer.picture));
            button.setPrice(offer.tower->levelGold);
            button.setPosition(offer.place);
        }
    };
    const auto build = [this] {
        ring_->remove();
        popIn(addTower("160101", slot));
        seen_();
    };
    // The place of the first offer is read now, not when the hand taps; at() throws if there are
    // no offers.
    run(sequence(delay(0.5), call([this] { tap(slot); }), delay(0.7), call(open), delay(0.5),
                 call([this, first = offers.at(0).place] { tap(buildRing + first); }), delay(0.7),
                 call(build)));
    // Runs beside the sequence above and counts from the same start: the tower stands at 2.4 s,
    // which leaves 2 s to look at it. It has to stay longer than those steps together.
    again(4.4);
}

void GuideAnimite::showUpgrade() {
    // Kept for grow, which swaps it for the bigger tower at 2.4 s, before the scene is cleared at
    // 4.4 s.
    Node* const small = &addTower("160101", tower);
    const auto open = [this] {
        addRing(upgradeRing);
        auto& up = ring_->add(std::make_shared<RingButton>("ui/fight/tower/levelup_Btn.png"));
        up.setPosition(-besideRing);
        // Without a row for the next tower the button just shows no price.
        if (const TowerRow* next = TowerProperties.find("160102")) up.setPrice(next->levelGold);
        ring_->add(std::make_shared<RingButton>("ui/fight/tower/sell_Btn.png")).setPosition(besideRing);
    };
    const auto grow = [this, small] {
        ring_->remove();
        small->remove();
        popIn(addTower("160102", tower));
        seen_();
    };
    run(sequence(delay(0.5), call([this] {
                     tap(tower + Vec2{0, 40});
                 }),
                 delay(0.7), call(open), delay(0.5), call([this] { tap(upgradeRing - besideRing); }),
                 delay(0.7), call(grow)));
    again(4.4);
}

// --- Altars

void GuideAnimite::openAltar(std::function<void()> opened) {
    const auto stone = std::make_shared<CsbAni>("jitan", "tower/jitan.csb", false, false, false, true);
    constexpr int full = 4;
    stone->showPlunderEff(full);
    scene_->add(stone).setPosition(altar);
    const auto open = [this, opened = std::move(opened)] {
        const Layout layout = Layout::create("towerControl");
        ring_ = &scene_->add(layout.root());
        ring_->setPosition(altarRing);
        ring_->setScale(0.3);
        // The next step waits until the ring has its full size.
        ring_->run(sequence(scaleTo(0.3, 1, ease::backOut), call(opened)));
    };
    run(sequence(delay(0.5), call([this, open] { tap(altarRing - Vec2{0, 20}, open); })));
}

void GuideAnimite::choose(Vec2 option, std::function<void()> then) {
    constexpr double timeToLook = 0.7;
    // The wait runs on the ring, so the ring must be open. The hand goes into the scene, hence the
    // ring's middle is added: {0, -100} becomes {345, 82}.
    ring_->run(sequence(delay(timeToLook),
                        call([this, option, then = std::move(then)] { tap(altarRing + option, then); })));
}

// How far it reaches: a wreath on the ground that turns, fades and comes back.
void GuideAnimite::showPlunderRange() {
    range_ = &scene_->add(std::make_shared<Node>(), -1);
    range_->setPosition(altar + Vec2{0, 25});
    // The flattening sits on the outer node and the turning on the wreath inside it, so the wreath
    // turns as a circle and is seen as a steady ellipse.
    range_->setScale({0.95, 0.95 * math2d::rangeHeight});
    Node& wreath = range_->add(std::make_shared<Sprite>("ui/fight/soldierTower/jitan_plunder.png"));
    wreath.run(forever(rotateBy(5, 360)));
    // Fades beside the turning; one round of 2 + 2 + 1 s lasts as long as one full turn.
    wreath.run(forever(sequence(fadeOut(2), fadeIn(2), delay(1))));
}

void GuideAnimite::showPlunder() {
    showPlunderRange();
    for (const Vec2 place : crowd) {
        const auto monster = figure("monster/100401");
        monster->setFlippedX(true);
        scene_->add(monster).setPosition(place);
    }
    openAltar([this] {
        Node& option = *ring_->find("coins");
        Node& light = option.add(std::make_shared<Sprite>("ui/fight/heroControl/heroSelect2.png"), -1);
        light.setPosition(option.size().middle());
        light.setScale(0.7);
        light.run(forever(rotateBy(1, 360)));
        choose({0, -100}, [this] { takeCoins(); });
    });
}

// One from each monster, in an arc over the altar.
void GuideAnimite::takeCoins() {
    constexpr double flight = 1;
    ring_->remove();
    range_->remove();
    for (const Vec2 from : crowd) {
        const Vec2 start = from + Vec2{0, 30}, end = altar + Vec2{0, 30}, over = start + Vec2{-50, 100};
        Node& coin = scene_->add(std::make_shared<Sprite>("ui/fight/gold.png"), 1);
        coin.setPosition(start);
        coin.run(sequence(change(flight,
                                 [=](Node& moved, double t) {
                                     // A cubic Bézier curve whose first two control points are
                                     // both start, so the coin sets off slowly. The three weights
                                     // add up to 1. From {537, 294} by way of {487, 394} to {345,
                                     // 162}, the coin is at about {494, 315} when t is 0.5.
                                     const double left = 1 - t;
                                     moved.setPosition(start * (left * left * (1 + 2 * t)) +
                                                       over * (3 * left * t * t) + end * (t * t * t));
                                 }),
                          removeSelf()));
    }
    // Waits on this node, since the ring is gone and the coins remove themselves after the same
    // time.
    run(sequence(delay(flight), call([this] {
                     floatText(*scene_, WordLanguage("MoreGold"), altar + Vec2{0, 110});
                     seen_();
                     again(1.5);
                 })));
}

void GuideAnimite::showSummon() {
    openAltar([this] { choose({100, 0}, [this] { placeSoldier(); }); });
}

// On the road, within the altar's reach.
void GuideAnimite::placeSoldier() {
    for (const char* quarter : {"fireRange_14", "fireRange_15", "fireRange_16", "fireRange_17"})
        ring_->find(quarter)->setVisible(true);
    Sprite& chosen = dynamic_cast<Sprite&>(*ring_->find("Sprite_11"));
    chosen.setPicture("ui/fight/tower/build.png");
    // The ring stays open until this second choice is made, so it is removed only in the callback.
    // The soldier then stands at {545, 152}, 30 below the tap.
    tap(soldierPlace, [this] {
        ring_->remove();
        Node& soldier = scene_->add(figure("hero/170106"));
        soldier.setPosition(soldierPlace - Vec2{0, 30});
        popIn(soldier);
        seen_();
        again(2.5);
    });
}
