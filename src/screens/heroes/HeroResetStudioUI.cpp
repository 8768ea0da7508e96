/*
 * Shows what a reset costs and how many stars it returns, and carries it out when confirmed. A
 * reset that succeeds tells the hall through REFRUSH_WORLDHALL and closes the page; one that fails
 * leaves it open and bumps the price.
 */
#include "screens/heroes/HeroResetStudioUI.h"

#include "engine/nodes/Label.h"
#include "engine/nodes/Layout.h"
#include "engine/nodes/Touch.h"
#include "engine/widgets/Button.h"
#include "services/AudioMgr.h"
#include "services/EventNames.h"
#include "services/Flourish.h"
#include "services/HeroStars.h"
#include "services/NotifyCenter.h"
#include "services/utils.h"
#include "services/viewMgr.h"
#include "tables/StableGameProperties.h"

HeroResetStudioUI::HeroResetStudioUI(std::string hero) : hero_(std::move(hero)) {
    const Layout layout = Layout::create("HeroResetStudio");
    add(layout.root());
    // Takes the touches that miss the buttons, so that the room behind is not tapped.
    onTouch({.began = [](const Touch&) { return true; }});
    Label& price = layout.get<Label>("diamondCostLab");
    price.setText(std::to_string(StableGameProperties().HERO_RESET_COST_DIAMOND));
    layout.get<Label>("returnStarLab").setText(std::to_string(HeroStars::spentOn(hero_)));
    const auto close = [](Node&) {
        AudioMgr::playSound(AudioMgr::allUIEffect::Menu);
        viewMgr::hide(viewMgr::def.HERORESET_UI);
    };
    layout.get<Button>("cancelBtn").onClick(close);
    // The price label can be captured by reference because it belongs to the tree that add() has
    // given to this page.
    layout.get<Button>("confrimBtn").onClick([this, &price, close](Node& button) {
        if (reset()) return close(button);
        AudioMgr::playSound(AudioMgr::allUIEffect::Menu);
        bump(price);
    });
    utils::appear(*this, layout.get<Node>("panel"), "HeroResetStudio");
}

bool HeroResetStudioUI::reset() {
    const bool isPaid = HeroStars::reset(hero_);
    // Nothing has changed after a refusal, so nobody is told to redraw.
    if (isPaid) NotifyCenter::notify(EventNames::REFRUSH_WORLDHALL);
    return isPaid;
}
