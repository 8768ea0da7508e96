/*
 * Runs the heroes' room: it fits the layout to the screen, takes the choice from the wheel and
 * puts that hero on the stage. A choice goes through clickScrollHero(), which sets hero_ and then
 * has pages, skills and stars drawn from it, while the hero's pictures load and enterStage()
 * follows when they are ready. REFRUSH_WORLDHALL redraws stars and skills of the chosen hero.
 * Until open() has made the first choice, hero_ is null.
 */
#include "screens/heroes/HeroHomePanelTest.h"

#include <algorithm>

#include "engine/drawing/Picture.h"
#include "engine/nodes/Actions.h"
#include "engine/nodes/Label.h"
#include "engine/nodes/Stage.h"
#include "engine/nodes/Touch.h"
#include "engine/rigs/Rig.h"
#include "engine/widgets/Button.h"
#include "services/AudioMgr.h"
#include "services/EventNames.h"
#include "services/GlobalData.h"
#include "services/NotifyCenter.h"
#include "services/Settings.h"

using std::string;

// The wheel is built from layout_, so layout_ has to stay declared before wheel_ in the class.
HeroHomePanelTest::HeroHomePanelTest(std::function<void()> closed)
    : closed_(std::move(closed)),
      layout_(Layout::create("HeroHomeStudio")),
      wheel_(layout_, [this](const string& id) { clickScrollHero(id); }) {
    name = "HeroHomePanelTest";
    add(layout_.root());
    setUpRoom();
    setUpPages();
    setUpStars();
    NotifyCenter::listen(
        EventNames::REFRUSH_WORLDHALL, [this](const Value&) { onUpdateHero(); }, *this);
}

// The hero is chosen before the guide starts, so that the button it points at is already drawn for
// that hero. The hero order must not be empty.
void HeroHomePanelTest::open() {
    setOpacity(255);
    wheel_.turnToFirst();
    clickScrollHero(GlobalData::getHeroOrder().front());
    newGuide();
}

void HeroHomePanelTest::close() {
    AudioMgr::playSound(AudioMgr::allUIEffect::Menu);
    setVisible(false);
    closed_();
}

void HeroHomePanelTest::setUpRoom() {
    // Nothing below is tapped.
    onTouch({.began = [](const Touch&) { return true; }});
    layout_.get<Button>("close_btn").onClick([this](Node&) { close(); });
    // The room grows until it reaches every edge of the screen, and the controls at its sides keep to them.
    const Size seen = stage().size() * (1 / GLOBAL_HALL_UI_SCALE2);
    Node& room = layout_.get<Node>("Panel_1");
    room.setScale(std::max({1.0, seen.width / room.size().width, seen.height / room.size().height}));
    const Size usual{1280, 720};
    // With 1600 by 800 seen, aside is 160 and taller 1.11. A screen narrower than 1280 makes aside
    // negative, and the side controls move inwards instead.
    const double aside = (seen.width - usual.width) / 2, taller = seen.height / usual.height;
    for (const char* left : {"zuo_42", "mengban", "mengban2_7", "mengban2_8"}) {
        Node& shade = layout_.get<Node>(left);
        shade.setPosition({shade.position().x - aside, shade.position().y * taller});
        shade.setScale(Vec2{shade.scale().x, shade.scale().y * taller});
    }
    Node& wheel = layout_.get<Node>("hero_ScrollView");
    wheel.setPosition(wheel.position() - Vec2{aside, 0});
    for (const char* right : {"right_Panel", "right_Info_Panel", "right_Attri_Panel"})
        layout_.get<Node>(right).setPosition(layout_.get<Node>(right).position() + Vec2{aside, 0});
    Node& closing = layout_.get<Node>("close_btn");  // hangs from the upper edge
    // The layout is centred, so half of the extra height reaches the edge: 40 when 800 are seen.
    closing.setPosition(closing.position() + Vec2{aside, (seen.height - usual.height) / 2});
}

// --- The hero on the stage

void HeroHomePanelTest::clickScrollHero(const string& id) {
    // Set first, since all that follows reads it. The id must be in the table, because the row is
    // used without a check.
    hero_ = HeroProperties.find(id);
    showPage(true);
    showInfo();
    showAttributes();
    updateSkillLVImg();
    popUp();
    // Each hero has pictures of their own. Who stands on the stage stays until the next one is ready.
    const string look = "ui/hall/heroHome/hero/" + id;
    loadPictures(picturesOfRig(look), [this, id, self = weak_from_this()] {
        // Loading may end after the room is gone or after another hero was chosen; such a late
        // result is dropped.
        if (!self.expired() && hero_->mainID == id) enterStage();
    });
}

// What belongs to a new hero appears one after the other.
void HeroHomePanelTest::popUp() {
    // Six controls start 0.03 seconds apart, so the last begins at 0.15 and is done at 0.3.
    constexpr double between = 0.03, length = 0.15;
    double wait = 0;
    for (const auto& [control, scale] : {std::pair{"heroSkillBg_1", 1.0},
                                         {"heroSkillBg_2", 1.0},
                                         {"heroSkillBg_3", 1.0},
                                         {"ribbon", 0.8},
                                         {"heroNameImg", 1.0},
                                         {"fivePointImg", 1.0}}) {
        Node& node = layout_.get<Node>(control);
        if (Node* hand = node.find("finger_1")) hand->remove();  // it pointed at another hero's news
        // A quick second choice would otherwise leave two scalings working on the same control.
        node.stopActions();
        node.setScale(scale * 0.6);
        node.run(sequence(delay(wait), scaleTo(length, scale, ease::backOut)));
        wait += between;
    }
}

void HeroHomePanelTest::enterStage() {
    constexpr double largest = 4, room = 455;
    Node& place = layout_.get<Node>("hero");
    place.removeChildren();
    actor_ = &place.add(std::make_shared<Rig>("ui/hall/heroHome/hero/" + hero_->mainID));
    // Small figures grow to fill 455 units of height, but at most fourfold: a height of 182 gives
    // 2.5, while 65 would give 7 and is held at 4.
    const double scale = std::min(largest, room / actor_->size().height);
    actor_->setScale(scale * 0.9);
    actor_->run(scaleTo(0.25, scale, ease::backOut));
    actor_->run(jumpBy(0.25, {}, 18, 1));
    perform(actor_->has("Attack_Far") ? "Attack_Far" : "Attack_01");
    constexpr double restless = 15;
    actor_->run(forever(sequence(delay(restless), call([this] { perform("Dance"); }))));
}

// Once, and stands at ease again.
void HeroHomePanelTest::perform(const string& animation) {
    // The rig is captured itself, not read from actor_ later, so the one that finished is the one
    // that goes idle, even if the stage has changed hands.
    actor_->play(animation, false, {}, [actor = actor_] { actor->play("Idle", true); });
}

void HeroHomePanelTest::onUpdateHero() {
    // The notice can come before the first choice, when there is nothing to redraw.
    if (hero_) updateSkillLVImg();
}
