#include "screens/hall/worldHall.h"

#include <array>
#include <utility>

#include "battle/runtime/Achievements.h"
#include "engine/data/Fresh.h"
#include "engine/nodes/Actions.h"
#include "engine/nodes/BitmapText.h"
#include "engine/nodes/Label.h"
#include "engine/nodes/Sprite.h"
#include "engine/nodes/Stage.h"
#include "engine/nodes/Touch.h"
#include "engine/rigs/Rig.h"
#include "engine/widgets/Button.h"
#include "engine/widgets/Image.h"
#include "screens/heroes/HeroHomePanelTest.h"
#include "screens/start/LoadingBar.h"
#include "services/Achievements.h"
#include "services/AudioMgr.h"
#include "services/Campaign.h"
#include "services/EventNames.h"
#include "services/Flourish.h"
#include "services/GlobalData.h"
#include "services/NotifyCenter.h"
#include "services/Recruits.h"
#include "services/Settings.h"
#include "services/animation/EffectAniCache.h"
#include "services/viewMgr.h"
#include "tables/WordLanguage.h"

using std::string;

namespace {
using Campaign::landOf, Campaign::levels;
// Without guides the whole campaign is open.
constexpr bool openAllTower = !NEED_NEW_GUIDE;
const string pictures = "ui/hall/wordMap/";

GlobalData::LvStar starsOf(int lv) { return GlobalData::getLvStar(lv).value_or(GlobalData::LvStar()); }

// How far the map was open when it was last seen in this run: what has opened since is welcomed.
int seenOpenPass = 0;
const Fresh fresh([] { seenOpenPass = 0; });

// Clouds part over a land that has just been reached.
void lift(Node& seal) {
    constexpr double wait = 0.8, length = 2.4;
    Node& half = seal.parent()->add(std::make_shared<Sprite>(static_cast<Sprite&>(seal).pictureName()));
    half.setPosition(seal.position());
    for (Node* cloud : {&seal, &half}) {
        const double way = cloud == &seal ? -130 : 130;
        cloud->run(sequence(
            delay(wait),
            together(moveBy(length, {way, 40}, ease::in), scaleTo(length, 1.25), fadeOut(length)), hide()));
    }
}
}  // namespace

worldHall::worldHall(int showNextLv) : showNextLv_(showNextLv), curOpenPass_(Campaign::newestOpen()) {
    result_ = Layout::create("worldMapStudio", [this](const string&, Node&, const string&) {
        return [this](Node& control) { onClick(control.name); };
    });
    add(result_.root());
    setScale(GLOBAL_HALL_UI_SCALE2);
    Recruits::welcomeAt(1);
    // Whoever left the battle before he took the boss's award has it here: the hall greets the hero whom it
    // brings, and leads to the stall where its diamonds are spent.
    for (const Achievements::BossAward& award : Achievements::bossAwards)
        if (award.level == GlobalData::getNewThroughLv()) claimAward(Achievements::forBoss(award.boss));
    if (GlobalData::getLanguage() == Language::EN)
        for (const char* label : {"hero", "handIcon", "ach"})
            result_.get<Sprite>(label).setPicture(pictures + label + "_EN.png");
    setUpSea();
    setUpButtons();
    setUpBadges();
    setStar();
    setTips();
    getNewHero();
    dealPinTu();
    for (const char* event : {EventNames::REFRUSH_WORLDHALL, EventNames::BUY_HERO_SUCCESS})
        NotifyCenter::listen(
            event, [this](const Value&) { setTips(); }, *this);
    NotifyCenter::listen(
        EventNames::REFRUSH_NEWGETHERO, [this](const Value&) { getNewHero(); }, *this);

    for (int lv = 1; lv <= levels; ++lv) setUpFlag(lv);
    pointAtFirstFlag();
    setMapEff(6, true);
    openRegions();
    seenOpenPass = curOpenPass_;

    onKey([](Key key) {
        if (key != Key::Escape) return false;
        auto& settings = viewMgr::def.SETTING_UI;
        if (!viewMgr::hide(settings)) viewMgr::show(settings, nullptr);
        return true;
    });
    if (GlobalData::getNewThroughLv() == 1) showNextLv_ = 0;
}

// The map is shown once its pictures are there, and then fetches those of the level choice, so that neither
// comes with a pause.
void worldHall::onEnter() {
    setOpacity(0);
    viewMgr::holdTaps(*this);
    Layout::preload("worldMapStudio", [this, self = weak_from_this()] {
        if (self.expired() || !isRunning()) return;
        run(fadeIn(0.2));
        opensLand_ ? lookAtNewLand() : openFirstPopup();
        Layout::preload("ChooseModePanelStudio");
        Layout::preload("HeroHomeStudio");
        if (GlobalData::isWon(4)) Layout::preload("signStudio");
        preloadLoadingPage();
        if (curOpenPass_ <= 3)
            Layout::preload("GetNewHeroStudio");  // the second and third level bring heroes
    });
}

// Screens that are wider or higher than the map see more of the sea around it.
void worldHall::setUpSea() {
    const Size seen = stage().size() * (1 / GLOBAL_HALL_UI_SCALE2), map = result_.get<Node>("bg").size();
    for (const char* side : {"west", "east"}) result_.get<Node>(side).setVisible(seen.width > map.width);
    for (const char* side : {"north", "south"}) result_.get<Node>(side).setVisible(seen.height > map.height);
    // Foam comes to the shore and runs out again.
    for (const auto& [foam, wait] : {std::pair{"surf_1", 0.0}, {"surf_2", 1.6}})
        result_.get<Node>(foam).run(
            sequence(delay(wait), forever(sequence(fadeTo(1.4, 220), fadeTo(1.8, 0), delay(1.3)))));
}

void worldHall::setUpButtons() {
    for (const string name : {"ach", "hero", "icon", "item"}) {
        Node* light = &result_.get<Node>(name == "item" ? "light_itemStore" : "light_" + name);
        const auto* button = &result_.get<Button>("Button_" + name);
        light->setVisible(false);
        onFrame([=](double) { light->setVisible(button->isPressed()); });
    }
    constexpr int aboveFlags = 11;
    for (const char* name :
         {"Button_ach", "Button_hero", "Button_icon", "Button_item", "Button_jigsaw", "btnDaily"})
        result_.get<Node>(name).setZOrder(aboveFlags);
    result_.get<Node>("btnDaily").setVisible(GlobalData::isWon(4));
}

// Nobody speaks and nothing opens over a new land before it has been seen.
void worldHall::lookAtNewLand() {
    constexpr double whileCloudsPart = 2.8;
    Node& veil = parent()->add(std::make_shared<Node>());
    veil.name = "veil";
    veil.setSize(stage().size());
    veil.onTouch({.began = [](const Touch&) { return true; }});
    veil.onKey([](Key) { return true; });
    veil.after(whileCloudsPart, [this, &veil] {
        openFirstPopup();
        veil.remove();
    });
}

void worldHall::openFirstPopup() {
    if (showNextLv_ > 0)
        changMap(std::exchange(showNextLv_, 0));
    else
        guide();
    if (GlobalData::getNewThroughLv() == 6 && viewMgr::show(viewMgr::def.GETNEWHERO_UI, "110204", nullptr))
        GlobalData::setNewThroughLv(0);
}

// --- Flags

Button& worldHall::flagOf(int lv) const { return result_.get<Button>("towerBtn_" + std::to_string(lv)); }

bool worldHall::isOpen(int lv) const { return openAllTower || Campaign::isOpen(lv); }

void worldHall::setUpFlag(int lv) {
    const GlobalData::LvStar stars = starsOf(lv);
    Button& flag = flagOf(lv);
    if (flag.children().empty()) return;  // it stands in for one that the layout lacks
    Node& emblem = *flag.children().front();
    flag.setZOrder(3);
    const int kind = stars.mode3 > 0 ? 4 : stars.mode2 > 0 ? 3 : stars.hard > 0 ? 2 : 1;
    const auto cloth = std::make_shared<Rig>("hall/flag" + std::to_string(kind));
    const Vec2 middle = flag.size().middle();
    flag.add(cloth, -1).setPosition(middle);
    // Neighbours do not wave in step.
    cloth->after(lv * 0.6, [cloth = cloth.get()] { cloth->play("Idle", true); });

    if (kind == 1) emblem.setPosition(emblem.position() - Vec2{0, 3});
    if (stars.total() > 0) {
        setEveryStar(flag, stars.total());
    } else {
        emblem.setVisible(false);
        if (Node* way = result_["Sprite_" + std::to_string(lv)]) way->setVisible(false);
        flag.setVisible(isOpen(lv));
    }
    if (lv != curOpenPass_) return;
    Node& glow = flag.add(std::make_shared<Sprite>(pictures + "flagLight.png"), -2);
    glow.setPosition(middle);
    glow.run(forever(rotateBy(24, 360)));
    glow.run(breathe(0.9, 1.12, 0.94));
    if (seenOpenPass == 0 || seenOpenPass == lv) return;
    // The way to it appears, then the flag is planted.
    flag.setScale(0.01);
    flag.run(sequence(delay(0.6), scaleTo(0.45, 1, ease::backOut)));
    Node& way = result_.get<Node>("Sprite_" + std::to_string(lv - 1));
    way.setOpacity(0);
    way.run(sequence(delay(0.1), fadeIn(0.5)));
}

void worldHall::setEveryStar(Button& flag, int count) {
    const auto plate = std::make_shared<Image>();
    plate->setFixedSize({79, 25});
    plate->setPicture(pictures + "frame.png");
    const double aside = flag.name == "towerBtn_8" ? 24 : 0;  // the trophy stands close by
    flag.add(plate).setPosition({flag.size().width / 2 - aside, -12.5});
    const double scale = count < 10 ? 0.5 : 0.43, left = count < 10 ? 6 : 3;
    const auto write = [&](const string& text, Colour colour, double x) -> Node& {
        Node& figures = plate->add(std::make_shared<BitmapText>("ui/fight/figures.fnt", text));
        figures.setAnchor({0, 0.5});
        figures.setScale(scale);
        figures.setColour(colour);
        figures.setPosition({x, 13});
        return figures;
    };
    const Node& won = write(std::to_string(count), {160, 240, 60}, left);
    write("/12", white, left + won.size().width * scale - 2);
    Node& star = plate->add(std::make_shared<Sprite>("ui/hall/chooseModel/star.png"));
    star.setScale(Vec2{0.5, 0.6});
    star.setPosition({67, 13});
}

// --- Lands

void worldHall::openRegions() {
    const int open = landOf(curOpenPass_), seen = landOf(seenOpenPass);
    for (int region = 2; region <= landOf(levels); ++region) {
        Node& seal = result_.get<Node>("seal_" + std::to_string(region));
        if (region > open && !openAllTower) {
            seal.run(breathe(3 + 0.4 * region, 1.02, 1));
            Widget& lock = seal.add(std::make_shared<Widget>());
            lock.setSize(seal.size());
            lock.onClick([region](Node& self) { refuse(self, Campaign::opensAfter(3 * (region - 1))); });
        } else if (seenOpenPass > 0 && region > seen) {
            lift(seal);
            opensLand_ = true;
        } else {
            seal.setVisible(false);
        }
    }
    for (int region = 1; region <= open; ++region)
        if (region != 2) setMapEff(region, true);
    if (open >= 2) run(forever(sequence(delay(5), call([this] { setMapEff(2, false); }))));
}

void worldHall::setMapEff(int idx, bool isLoop) {
    static constexpr std::array<Vec2, 6> posAni = {
        {{-315, 55}, {-301, -231}, {135, -175}, {416, 16}, {98, 256}, {142, 48}}};
    const Vec2 place = posAni[static_cast<std::size_t>(idx - 1)];
    const string name = "ui_map_" + std::to_string(idx);
    if (idx == 4 || idx == 5) {
        Node& light = result_.root()->add(std::make_shared<Sprite>(pictures + name + ".png"));
        light.setPosition(place);
        light.setOpacity(0);
        light.run(forever(sequence(fadeIn(0.8), fadeOut(0.8))));
        return;
    }
    const auto effect = EffectAniCache::getEffectAniCache(name, isLoop);
    result_.root()->add(effect.sprite).setPosition(place + Vec2{effect.offsetX, effect.offsetY});
    if (idx == 3) effect.sprite->setOpacity(128);
}

// --- Counters and clicks

void worldHall::setStar() {
    int won = 0;
    for (int lv = 1; lv <= levels; ++lv) won += starsOf(lv).total();
    result_.get<BitmapText>("star_Txt").setText(std::to_string(won) + "/180");
}

void worldHall::setDiamond() {
    result_.get<BitmapText>("diamond_Txt").setText(std::to_string(GlobalData::getDiamondCount()));
}

void worldHall::openHeroHome() {
    GlobalData::setNewGetHero(false);
    getNewHero();
    constexpr int aboveMap = 11;
    const auto showMap = [this] {
        result_.root()->setVisible(true);
        viewMgr::holdTaps(*this);
    };
    if (!heroHome_)
        heroHome_ = &add(std::make_shared<HeroHomePanelTest>(showMap), aboveMap);
    else if (heroHome_->isVisible())
        return;
    heroHome_->setVisible(true);
    heroHome_->setOpacity(0);
    viewMgr::holdTaps(*heroHome_);
    // Its pictures may have made room for those of other rooms.
    Layout::preload("HeroHomeStudio", [this, self = weak_from_this()] {
        if (self.expired() || !isRunning()) return;
        heroHome_->open();
        result_.root()->setVisible(false);  // nothing of it is seen, so nothing is drawn
    });
}

void worldHall::changMap(int lv) { viewMgr::show(viewMgr::def.CHOOSE_UI, lv); }

void worldHall::onClick(const string& control) {
    if (showNextLv_ > 0) return;
    const bool isGuided = endGuide();
    for (int lv = 1; lv <= levels; ++lv)
        if (control == flagOf(lv).name && isOpen(lv)) return changMap(lv);
    AudioMgr::playSound(AudioMgr::allUIEffect::Function);
    auto& popups = viewMgr::def;
    if (control == "setBtn") viewMgr::show(popups.SETTING_UI, nullptr);
    if (control == "starFrame") viewMgr::show(popups.SHOWSTAR_UI);
    if (control == "btnDaily") viewMgr::show(popups.DailyAward, isGuided);
    if (control == "Button_ach") viewMgr::show(popups.ACHIEVE_UI);
    if (control == "Button_hero") openHeroHome();
    if (control == "Button_icon") viewMgr::show(popups.HANDBOOK_UI);
    if (control == "Button_item") viewMgr::show(popups.ITEMSTORE_UI, nullptr, 0);
    if (control == "Button_jigsaw") {
        if (Node* hint = result_.get<Node>("Button_jigsaw").find("dialog")) hint->remove();
        if (GlobalData::isWon(6))
            viewMgr::show(popups.OPENMODE_UI);
        else
            viewMgr::show(popups.JIGSAW_UI, nullptr);
    }
}
