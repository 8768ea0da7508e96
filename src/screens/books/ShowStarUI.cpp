#include "screens/books/ShowStarUI.h"

#include "engine/nodes/Label.h"
#include "engine/nodes/Layout.h"
#include "engine/widgets/Image.h"
#include "services/AudioMgr.h"
#include "services/Texts.h"
#include "services/utils.h"
#include "services/viewMgr.h"

ShowStarUI::ShowStarUI() {
    name = "ShowStarUI";
    AudioMgr::playSound(AudioMgr::allUIEffect::Function);
    const Layout layout = Layout::create("ShowStarSutdio");
    add(layout.root());
    auto& mask = layout.get<Image>("panle");
    mask.onClick([](Node&) {
        viewMgr::hide(viewMgr::def.SHOWSTAR_UI);
        AudioMgr::playSound(AudioMgr::allUIEffect::Menu);
    });
    for (int i = 1; i <= 10; ++i) {
        auto& text = layout.get<Label>("Text_star_" + std::to_string(i));
        writeText(text, text.text(), 2);
    }
    utils::playAction(*this, &mask);
}
