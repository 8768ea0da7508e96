#include "screens/popups/GetNewHeroUI.h"

#include "engine/nodes/Actions.h"
#include "engine/nodes/Layout.h"
#include "engine/nodes/Sprite.h"
#include "engine/nodes/Touch.h"
#include "engine/widgets/Image.h"
#include "services/AudioMgr.h"
#include "services/animation/EffectAniCache.h"
#include "services/utils.h"
#include "services/viewMgr.h"

GetNewHeroUI::GetNewHeroUI(const std::string& hero, std::function<void()> closed) {
    const Layout layout = Layout::create("GetNewHeroStudio");
    add(layout.root());
    layout.get<Sprite>("heroIcon").setPicture("ui/Icons/heroIcon/" + hero + ".png");
    layout.get<Sprite>("heroNameImg").setPicture("ui/hall/heroHome/heroName/" + hero + "_CN.png");
    Node& frame = layout.get<Node>("heroIconBg_3");
    const auto rays = EffectAniCache::getEffectAniCache("ui_gethero_1", true).sprite;
    frame.add(rays, -1).setPosition({142, 148.5});
    layout.get<Node>("continueLab").run(forever(sequence(fadeTo(0.5, 100), fadeTo(0.3, 255))));

    // Nothing below is tapped, and it cannot be closed before it is seen.
    onTouch({.began = [](const Touch&) { return true; }});
    auto& panel = layout.get<Image>("panel");
    const auto close = [closed = std::move(closed)](Node&) {
        viewMgr::hide(viewMgr::def.GETNEWHERO_UI);
        AudioMgr::playSound(AudioMgr::allUIEffect::Menu);
        if (closed) closed();
    };
    setOpacity(0);
    run(sequence(fadeIn(0.5), call([&panel, close] { panel.onClick(close); })));
    utils::playAction(*this, &panel);
}
