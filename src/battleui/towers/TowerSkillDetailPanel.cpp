#include "battleui/towers/TowerSkillDetailPanel.h"

#include "battle/map/TowerObject.h"
#include "engine/nodes/Image.h"
#include "engine/nodes/Label.h"
#include "tables/TowerTalentProperties.h"
#include "tables/WordLanguage.h"

namespace {
constexpr double leftmost = 450;
constexpr double width = 320, lowHeight = 160, highHeight = 180;
}  // namespace

TowerSkillDetailPanel::TowerSkillDetailPanel()
    : SideBox(leftmost), layout_(Layout::create("TowerSkillDetailPanel")) {
    board_->name = "TalentDetails";
    inside_->add(layout_.root());
}

void TowerSkillDetailPanel::show(const TowerObject& tower, int index) {
    const TowerTalentRow *learned = tower.talent(index), *next = tower.nextTalent(index);
    const TowerTalentRow* known = learned ? learned : next;
    if (!known) return;
    auto& text = layout_.get<Label>("text");
    const std::string& what = known->text;
    text.setText(inTwoLines(what, text.style()));
    const bool isLong = text.size().height > 1.5 * text.style().size;
    const double height = isLong ? highHeight : lowHeight, top = height / 2;
    board_->setFixedSize({width, height});
    layout_.get<Label>("name").setPosition({0, top - 28});
    text.setPosition({0, top - (isLong ? 73 : 63)});
    // What stands below the line keeps its distance from the lower edge.
    layout_.get<Node>("below").setPosition({0, -top});
    write("name", known->name, 264);
    write("currentWord", WordLanguage("CurrentEff"), 86);
    write("current", learned ? learned->effectText : WordLanguage("NotLearn"), 150);
    write("nextWord", WordLanguage("NextLvEff"), 86);
    write("next", next ? next->effectText : WordLanguage("FullLevel"), 160);
    showFor(tower.position());
}

void TowerSkillDetailPanel::write(const char* control, const std::string& text, double most) {
    auto& label = layout_.get<Label>(control);
    label.setText(text);
    fitWidth(label, most);
}
