/*
 * Fills a ready-made layout with the learned and the next level of one talent. The description is
 * measured first, since its height places both the title and the part below. The title is built
 * afresh each time, while the other labels keep their nodes and get new text.
 */
#include "battleui/towers/TowerSkillDetailPanel.h"

#include "battle/map/TowerObject.h"
#include "battleui/TextRow.h"
#include "engine/nodes/Label.h"
#include "engine/widgets/Image.h"
#include "services/Settings.h"
#include "tables/TowerTalentProperties.h"
#include "tables/WordLanguage.h"

namespace {
constexpr double leftmost = 450, width = 320;
}  // namespace

TowerSkillDetailPanel::TowerSkillDetailPanel()
    : SideBox(leftmost), layout_(Layout::create("TowerSkillDetailPanel")) {
    board_->name = "TalentDetails";
    inside_->add(layout_.root());
}

void TowerSkillDetailPanel::show(const TowerObject& tower, int index) {
    const TowerTalentRow *learned = tower.talent(index), *next = tower.nextTalent(index);
    // A talent not yet learned is described by its first obtainable level, a finished one by the
    // level it has. Without either row the box is left as it was.
    const TowerTalentRow* known = learned ? learned : next;
    if (!known) return;
    const double top = describe(layout_.get<Label>("text"), known->text, width, 63);
    // What stands below the line keeps its distance from the lower edge.
    layout_.get<Node>("below").setPosition({0, -top});
    writeTitle(known->name, top - 30);
    write("currentWord", WordLanguage("CurrentEff"), 86);
    // A missing row has a meaning on each side: none learned reads as not learned, none to come as
    // full level.
    write("current", learned ? learned->effectText : WordLanguage("NotLearn"), 150);
    write("nextWord", WordLanguage("NextLvEff"), 86);
    write("next", next ? next->effectText : WordLanguage("FullLevel"), 160);
    showFor(tower.position());
}

void TowerSkillDetailPanel::writeTitle(const std::string& talent, double height) {
    constexpr double width = 264;
    constexpr Colour ink{74, 46, 28}, red{156, 36, 24};
    const auto text = [](const std::string& words, Colour colour) {
        return std::make_shared<Label>(words,
                                       TextStyle{.size = 28, .colour = colour, .font = GLOBAL_FONTNAME});
    };
    // The row is made of two labels laid out together, so a new name needs a new row. The old one
    // must be removed first or both would show; on the first call there is none.
    if (title_) title_->remove();
    title_ = &inside_->add(textRow({text(WordLanguage("Talent"), ink), text(talent, red)}, width));
    title_->setPosition({0, height});
}

void TowerSkillDetailPanel::write(const char* control, const std::string& text, double most) {
    auto& label = layout_.get<Label>(control);
    label.setText(text);
    // Text that is set later would not be fitted, so these two calls go together, in this order.
    fitWidth(label, most);
}
