/*
 * Opens the encyclopedia layout without one of its tabs and fills it with a grid of monster
 * buttons. The constructor hides what is in the way, adds the buttons with their masks and then
 * chooses the first monster. A click ends in onClickMonsterBtn(), which finds masks and labels by
 * name, so the names given in addMonster() have to match those asked for there.
 */
#include "spare/EncyclopediaStudioTest.h"

#include "engine/data/Json.h"
#include "engine/data/Log.h"
#include "engine/nodes/Label.h"
#include "engine/nodes/Sprite.h"
#include "engine/widgets/Button.h"
#include "engine/widgets/Panel.h"
#include "services/Texts.h"
#include "spare/EncyclopediaStudio.h"
#include "spare/Layouts.h"
#include "tables/Lists.h"
#include "tables/MonsterProperties.h"

using std::string;

namespace spare {
Layout EncyclopediaStudio::create(const Layout::Provider& provider) {
    const string missing = "heroSkill";
    const Layout layout = Layout::create(
        "EncyclopediaStudio",
        [&](const string& name, Node& control, const string& click) -> std::function<void(Node&)> {
            // The provider is not asked about the control that is removed below. Without a
            // provider no control gets a handler from here.
            if (!provider || control.name == missing) return {};
            return provider(name, control, click);
        });
    layout.root()->find(missing)->remove();
    return layout;
}

namespace {
constexpr int count = 20, columns = 5;
const string pictures = "ui/hall/encyclopedia/";

string numbered(const char* control, int index) { return control + std::to_string(index); }
}  // namespace

EncyclopediaStudioTest::EncyclopediaStudioTest() : studioPage(EncyclopediaStudio::create()) {
    name = "EncyclopediaStudioTest";
    add(studioPage.root());
    studioPage.get<Button>("close_btn").onClick([this](Node&) { setVisible(false); });
    // What belongs to towers would cover the monsters.
    for (const char* control : {"Panel_3", "line", "jt", "zzgs", "mft"})
        studioPage[control]->setVisible(false);
    for (int i = 1; i <= count; ++i) addMonster(i);

    auto& about = studioPage.get<Label>("monsterInfoText");
    // The style is copied, changed and put back whole, so that what is not named here stays as the
    // layout has it.
    TextStyle style = about.style();
    style.width = 240;
    style.outline = 1;
    style.outlineColour = {0, 255, 0};
    about.setStyle(style);
    // 73 lower, the box of 280 begins here.
    about.setAnchor({0.5, 1});
    // Up by 67: half of the box, 140, less the 73. With the anchor on the upper edge a longer text
    // grows downwards only.
    about.setPosition(about.position() + Vec2{0, 280 / 2 - 73});
    // Has to come last: it touches the masks of all twenty buttons.
    onClickMonsterBtn(1);
}

void EncyclopediaStudioTest::addMonster(int index) {
    // Index 7 gives column 1 and row 1, and so the position (-317, 50).
    const int column = (index - 1) % columns, row = (index - 1) / columns;
    Button& button = studioPage.root()->add(
        std::make_shared<Button>(Button::Faces{.normal = pictures + "monsterBtn.png"}));
    button.name = numbered("monsterBtn_", index);
    button.setPosition({-432 + 115.0 * column, 160 - 110.0 * row});
    button.onClick([this, index](Node&) { onClickMonsterBtn(index); });
    // MonsterOrder must have an entry for each index from 1 to 20.
    button.add(std::make_shared<Sprite>("ui/Icons/monsterIcon/" + *MonsterOrder.get(index) + ".jpg"), -1)
        .setPosition(button.size().middle());
    // A dark cover as large as the button; it shows that the monster is not the chosen one.
    Panel& mask = button.add(std::make_shared<Panel>());
    mask.name = numbered("mask_", index);
    mask.setSize(button.size());
    mask.setBackground(black, 110);
}

void EncyclopediaStudioTest::onClickMonsterBtn(int index) {
    log("EncyclopediaStudioTest:onClickMonsterBtn index = " + std::to_string(index));
    // The id from the order must have a row in MonsterProperties, as both results are used
    // directly.
    const MonsterRow& monster = *MonsterProperties.find(*MonsterOrder.get(index));
    // Goes over all the masks instead of remembering the last choice, so that exactly one button
    // is uncovered, also on the first call.
    for (int i = 1; i <= count; ++i) studioPage[numbered("mask_", i)]->setVisible(i != index);
    // Only these two have a large picture of their own; the others share a common one.
    const bool hasPicture = monster.mainID == "100106" || monster.mainID == "100101";
    studioPage.get<Sprite>("monsterImg")
        .setPicture(hasPicture ? "ui/Icons/monsterIcon/big/" + monster.mainID + ".jpg"
                               : pictures + "monsterImg.png");
    // Each label of the layout with its text; the numbers become text through writeJson().
    const std::pair<const char*, string> texts[] = {{"heroNameTxt", monster.name},
                                                    {"monsterInfoText", plain(monster.text)},
                                                    {"hp_text", writeJson(monster.maxHp)},
                                                    {"attack_text", writeJson(monster.attack)},
                                                    {"armor_text", writeJson(monster.armor)},
                                                    {"speed_text", writeJson(monster.speed)},
                                                    {"killHp_text", writeJson(monster.passValue)}};
    for (const auto& [control, text] : texts) writeText(studioPage.get<Label>(control), text);
}
}  // namespace spare
