#include "screens/popups/NewMonsterUI.h"

#include <algorithm>
#include <cmath>

#include "engine/nodes/Actions.h"
#include "engine/nodes/Label.h"
#include "engine/nodes/Layout.h"
#include "engine/nodes/Sprite.h"
#include "engine/widgets/Image.h"
#include "services/AudioMgr.h"
#include "services/Settings.h"
#include "services/Texts.h"
#include "services/utils.h"
#include "services/viewMgr.h"
#include "tables/MonsterProperties.h"

NewMonsterUI::NewMonsterUI(const std::string& monster, std::function<void()> closed) {
    name = "NewMonsterUI";
    AudioMgr::playSound(AudioMgr::allUIEffect::Function);
    const auto close = [closed = std::move(closed)](Node& clicked) {
        if (clicked.name != "Button") return;
        AudioMgr::playSound(AudioMgr::allUIEffect::Menu);
        if (closed) closed();
        viewMgr::hide(viewMgr::def.NEWMONSTER_UI);
    };
    const Layout layout = Layout::create("NewMonsterStudio", [&](auto&, Node&, auto&) { return close; });
    add(layout.root());
    utils::playAction(*this, layout["Image_1"]);

    const MonsterRow* row = MonsterProperties.find(monster);
    if (!row) return;
    const auto write = [&layout](const char* control, const std::string& text, Size room) {
        Label& label = layout.get<Label>(control);
        TextStyle style = label.style();
        style.font = GLOBAL_FONTNAME;
        label.setStyle(style);
        label.setText(bySentences(text, style));
        label.setScale(std::min({1.0, room.width / label.size().width, room.height / label.size().height}));
    };
    constexpr Size ribbon{230, 60}, feature{292, 108}, number{80, 40};
    write("Text_9", row->name, ribbon);
    write("info_Text", row->feature, feature);
    const std::pair<const char*, double> values[] = {{"hp_Text", row->maxHp},
                                                     {"attack_Text", row->attack},
                                                     {"define_Text", row->armor},
                                                     {"speed_Text", row->speed},
                                                     {"skill_Text", row->passValue}};
    for (const auto& [control, value] : values) write(control, std::to_string(std::lround(value)), number);

    Node& frame = layout.get<Node>("Image_5");
    Node& photograph = frame.add(std::make_shared<Sprite>("ui/Icons/monsterIcon/big/" + monster + ".jpg"));
    photograph.setPosition(frame.size().middle());
    // It drops onto the card and tilts.
    const double tilt = frame.rotation();
    frame.setRotation(0);
    frame.setScale(1.3);
    frame.run(
        together(scaleTo(0.25, 1, ease::in), sequence(delay(0.15), rotateBy(0.2, tilt, ease::backOut))));
}
