#include "battleui/heroes/SkillRangePanel.h"

#include <algorithm>

#include "battle/map/Map.h"
#include "battle/map/MapCamera.h"
#include "battle/map/RangeObject.h"
#include "battle/runtime/MapRuntime.h"
#include "engine/nodes/Layout.h"
#include "engine/nodes/Stage.h"
#include "engine/widgets/Button.h"
#include "services/AudioMgr.h"
#include "services/Flourish.h"
#include "services/Settings.h"

namespace {
// By how many skills there are.
constexpr std::array<std::array<Vec2, 3>, 3> places = {{
    {{{0, 0}}},
    {{{-100, 0}, {100, 0}}},
    {{{-100, 100}, {100, 100}, {0, -100}}},
}};
}  // namespace

SkillRangePanel::SkillRangePanel() {
    name = "SkillRangePanel";
    setScale(GLOBAL_FIGHT_UI_SCALE);
    setVisible(false);
    const Layout layout = Layout::create("SkillRangePanel");
    for (std::size_t i = 0; i < buttons_.size(); ++i) {
        buttons_[i] = &layout.get<Button>("mechanism" + std::to_string(i + 1));
        buttons_[i]->onClick([this, i](Node&) { onClickBuildBtn(i); });
    }
    add(layout.root());
}

void SkillRangePanel::show(RangeObject& skillRange) {
    AudioMgr::playSound(AudioMgr::allUIEffect::Choice);
    mechanism_ = skillRange.id_;
    const std::size_t count = std::min(skillRange.area.skillId.size(), buttons_.size());
    for (std::size_t i = 0; i < buttons_.size(); ++i) {
        buttons_[i]->setVisible(i < count);
        if (i >= count) continue;
        buttons_[i]->setPosition(places[count - 1][i]);
        popIn(*buttons_[i]);
    }
    setVisible(true);
    tick(0);
}

// Near an edge the buttons stay in sight, unless the mechanism itself is dragged away.
void SkillRangePanel::tick(double /*seconds*/) {
    if (!isVisible()) return;
    const ObjectBase* mechanism = rt->map_.getObject(mechanism_);
    if (!mechanism) return hide();
    const Vec2 at = rt->map_.getCamera().convertToWorldPosition(mechanism->x_, mechanism->y_);
    const Size screen = stage().size();
    Vec2 aside;
    for (const Button* button : buttons_) {
        constexpr double most = 110;
        if (!button->isVisible()) continue;
        const double unit = scale().x, half = button->size().width / 2 * unit;
        const Vec2 place = at + button->position() * unit;
        const auto push = [&](double from, double begin, double end, double& by) {
            const double missing = std::clamp(from, begin + half, end - half) - from;
            if (std::abs(missing) > std::abs(by)) by = std::clamp(missing, -most * unit, most * unit);
        };
        push(place.x, heroColumn * unit, screen.width, aside.x);
        push(place.y, 0, screen.height, aside.y);
    }
    setPosition(at + aside);
}

bool SkillRangePanel::isOver(const Rect& place) const {
    return isVisible() && std::ranges::any_of(buttons_, [&](const Button* button) {
               return button->isVisible() && !button->placeOnStage().cutTo(place).isEmpty();
           });
}

void SkillRangePanel::onClickBuildBtn(std::size_t skill) {
    auto* mechanism = static_cast<RangeObject*>(rt->map_.getObject(mechanism_));
    hide();
    if (mechanism && mechanism->_canTouch) rt->releaseRangeSkill(*mechanism, mechanism->area.skillId[skill]);
}
