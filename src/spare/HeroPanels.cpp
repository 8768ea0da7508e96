/*
 * Makes two panels of a given size and fills them from the row of a hero. The attribute panel goes
 * by one table in both its constructor and updateData(), so that label i belongs to rows[i]. The
 * outline panel takes its label from a layout. Neither constructor knows a hero: the values come
 * with updateData().
 */
#include "spare/HeroPanels.h"

#include "engine/data/Json.h"
#include "engine/nodes/Label.h"
#include "services/Settings.h"
#include "services/Texts.h"
#include "spare/Layouts.h"
#include "tables/HeroProperties.h"

namespace spare {
namespace {
struct Row {
    const char* name;
    // Points to a member, so that one loop can read a different field for each row.
    double Attributes::*value;
};
// The length has to agree with that of outlineLabel in the header, which is filled by the same
// index.
constexpr std::array<Row, 14> rows = {{{"生命值:", &Attributes::maxHp},
                                       {"防御力:", &Attributes::armor},
                                       {"攻击力:", &Attributes::attack},
                                       {"近战射程:", &Attributes::fireRange},
                                       {"远程射程:", &Attributes::fireVision},
                                       {"近战攻击频率:", &Attributes::cooldown1},
                                       {"远程攻击频率:", &Attributes::cooldown2},
                                       {"移动速度:", &Attributes::speed},
                                       {"暴击威力:", &Attributes::criticalPower},
                                       {"闪避率:", &Attributes::dodge},
                                       {"普通吸血:", &Attributes::suckHp},
                                       {"治疗效果:", &Attributes::treatmentEffect},
                                       {"暴击率:", &Attributes::critical},
                                       {"抵抗力:", &Attributes::resistControl}}};
}  // namespace

HeroAttributePanel::HeroAttributePanel(Size size) {
    name = "HeroAttributePanel";
    setSize(size);
    constexpr double first = 1050, apart = 65;
    for (std::size_t i = 0; i < rows.size(); ++i) {
        // `side` is the anchor: with 0 the words begin at x, with 1 the numbers end there, however
        // long they are.
        const auto write = [&](const char* text, Colour colour, double x, double side) {
            const TextStyle style{.size = 45, .colour = colour, .outline = 3, .font = GLOBAL_FONTNAME};
            Label& label = add(std::make_shared<Label>(text, style));
            label.setAnchor({side, 0.5});
            // The first row stands at 1050, the fourteenth at 1050 - 13 * 65 = 205.
            label.setPosition({x, first - apart * static_cast<double>(i)});
            return &label;
        };
        write(rows[i].name, white, 125, 0);
        outlineLabel[i] = write("", {102, 217, 55}, 525, 1);
        outlineLabel[i]->name = "outlineLabel" + std::to_string(i + 1);
    }
}

void HeroAttributePanel::updateData(HeroRow& hero) {
    // Comes before the loop, which reads what lay() leaves in the row. Without growth for level 1
    // the values are shown as they stand.
    if (const HeroGrowthRow* growth = heroGrowth(hero.mainID, 1)) hero.lay(*growth);
    for (std::size_t i = 0; i < rows.size(); ++i) outlineLabel[i]->setText(writeJson(hero.*rows[i].value));
}

HeroOutlinePanel::HeroOutlinePanel(Size size) {
    name = "HeroOutlinePanel";
    setSize(size);
    const Layout layout = openLayout("HeroOutlinePanel");
    add(layout.root());
    writeWords(layout, {"HeroDesc"});
    // The layout object ends with the constructor, but its nodes live on in this panel, and so the
    // pointer stays good.
    descLabel = &layout.get<Label>("descLabel");
    TextStyle style = descLabel->style();
    // Leaves 100 of the panel free: a panel 900 wide gives a text 800 wide.
    style.width = size.width - 100;
    descLabel->setStyle(style);
}

void HeroOutlinePanel::updateData(const HeroRow& hero) { writeText(*descLabel, plain(hero.text)); }
}  // namespace spare
