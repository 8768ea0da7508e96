/*
 * Fills the "GetTipsStudio" layout for one hero with a picture, words on how the hero is won and,
 * if the price is above 0, a buy button. The constructor hands the hero's table row to tell(),
 * which also stores the price that buy() later reports. A handled click hides the page whatever it
 * hit; a click on buyBtn runs buy() first, which spends, sends its notices and opens the page of
 * the new hero.
 */
#include "screens/heroes/GetTipsUI.h"

#include <array>
#include <sstream>

#include "battleui/TextRow.h"
#include "engine/nodes/Actions.h"
#include "engine/nodes/Label.h"
#include "engine/nodes/Layout.h"
#include "engine/nodes/Sprite.h"
#include "engine/nodes/Stage.h"
#include "engine/widgets/Image.h"
#include "services/AudioMgr.h"
#include "services/EventNames.h"
#include "services/Flourish.h"
#include "services/NotifyCenter.h"
#include "services/Recruits.h"
#include "services/Settings.h"
#include "services/umengSdk.h"
#include "services/utils.h"
#include "services/viewMgr.h"
#include "tables/RewardProperties.h"
#include "tables/WordLanguage.h"

using std::string;

GetTipsUI::GetTipsUI(string hero) : hero_(std::move(hero)) {
    AudioMgr::playSound(AudioMgr::allUIEffect::Function);
    const Layout layout = Layout::create("GetTipsStudio", [this](auto&, Node&, auto&) {
        return [this](Node& clicked) {
            if (clicked.name == "buyBtn")
                buy();
            else
                AudioMgr::playSound(AudioMgr::allUIEffect::Menu);
            viewMgr::hide(viewMgr::def.GETTIPS_UI);
        };
    });
    add(layout.root());
    // A hero without a row skips tell(), and price_ keeps its 0.
    if (const HeroGetWayRow* way = HeroGetWayProperties.find(hero_)) tell(layout, *way);
    Node& medal = layout.get<Node>("leftHeroBg_2");
    popIn(medal, medal.scale().x);
    Node& glint = medal.add(std::make_shared<Sprite>("ui/hall/wordMap/star.png"));
    glint.setPosition({144, 248});
    // Starts invisible, because the loop waits a second before the first flash; one round takes 1
    // + 0.2 + 0.4 = 1.6 seconds.
    glint.setOpacity(0);
    glint.run(forever(sequence(delay(1), together(fadeIn(0.2), scaleTo(0.2, 1.3, ease::out)),
                               together(fadeOut(0.4), scaleTo(0.4, 0.9, ease::in)))));
    utils::playAction(*this, layout["Panel_1"]);
}

void GetTipsUI::tell(const Layout& layout, const HeroGetWayRow& way) {
    layout.get<Image>("icon").setPicture("ui/Icons/heroIcon/" + way.mainID + ".png");
    price_ = way.money;
    layout.get<Node>("buyBtn").setVisible(price_ > 0);
    layout.get<Label>("Text_2").setText(WordLanguage("buyHero"));
    Node& strip = layout.get<Node>("bg_3");
    std::shared_ptr<Node> text = outlinedWord(way.text, 26);
    if (price_ > 0) {
        // The text is cut at each '$': "Only $5$USD$ today" gives "Only ", "5", "USD" and "
        // today". Just lead and tail are shown, since the figure comes from price_ and a diamond
        // stands for the currency. Parts that the text lacks stay empty.
        std::array<string, 4> parts;  // lead, price, currency, tail
        std::istringstream rest(way.text);
        for (string& part : parts) std::getline(rest, part, '$');
        std::vector<std::shared_ptr<Node>> pieces = {
            outlinedWord(parts[0], 32), std::make_shared<Sprite>("ui/getTips/zuan.png"),
            outlinedWord(std::to_string(price_) + ".00", 32, {255, 251, 1})};
        if (!parts[3].empty()) pieces.push_back(outlinedWord(parts[3], 32));
        text = textRow(pieces, strip.size().width);
    } else {
        // Without a buy button the strip sits 20 lower.
        strip.setPosition(strip.position() - Vec2{0, 20});
    }
    strip.add(text).setPosition(strip.size().middle());
}

void GetTipsUI::buy() {
    // A hero who is already owned is not paid for twice; the page still closes, as the click
    // handler hides it afterwards.
    if (GlobalData::getHeroActive(hero_)) return;
    if (!Recruits::buy(hero_)) {
        // This page closes all the same, so the room behind it says why nobody came.
        utils::createAniFont(WordLanguage("NoDiamonds"), *stage().scene(),
                             {.fontSize = 30, .pos = stage().centre(), .scale = GLOBAL_HALL_UI_SCALE2});
        return;
    }
    AudioMgr::playSound(AudioMgr::allUIEffect::Purchase);
    // From here on the purchase has succeeded, so listeners are not told of a failed one.
    NotifyCenter::notify(EventNames::BUY_HERO_SUCCESS);
    umengSdk::buy("hero_" + hero_, 1, price_);
    NotifyCenter::notify(EventNames::REFRUSH_WORLDHALL);
    viewMgr::show(viewMgr::def.GETNEWHERO_UI, hero_, nullptr);
}
