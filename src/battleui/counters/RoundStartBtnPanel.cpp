#include "battleui/counters/RoundStartBtnPanel.h"

#include <algorithm>
#include <cmath>
#include <utility>

#include "battle/map/Map.h"
#include "battle/map/MapCamera.h"
#include "battle/map/MapConstants.h"
#include "battle/map/Path.h"
#include "battle/map/RangeObject.h"
#include "battle/runtime/BattleDataManager.h"
#include "battle/runtime/MapRuntime.h"
#include "battle/runtime/NormalMapEventHandler.h"
#include "battleui/Fingers.h"
#include "battleui/heroes/HeroSeats.h"
#include "engine/data/Value.h"
#include "engine/nodes/Actions.h"
#include "engine/nodes/Sprite.h"
#include "engine/nodes/Stage.h"
#include "engine/nodes/Touch.h"
#include "engine/widgets/Button.h"
#include "engine/widgets/RadialBar.h"
#include "services/AudioMgr.h"
#include "services/Flourish.h"
#include "services/math2d.h"
#include "tables/WaveModule.h"

namespace {
constexpr double DELAY_TIME = NormalMapEventHandler::callTime / MILLISECOND;
constexpr double fromPlace = 80;  // of a button, along the way the monsters will go
constexpr double buttonRadius = 45;
constexpr double wayForDetails = 65;

// Where monsters appear out of sight, their holder stands at the nearest edge of the screen. There it moves
// off the panels: heroes on the left, items on the right, counters at the top, skills at the bottom.
Vec2 besidePanels(Vec2 at, Size screen) {
    constexpr double beyond = 10;
    at = {std::clamp(at.x, -beyond, screen.width + beyond),
          std::clamp(at.y, -beyond, screen.height + beyond)};
    const bool isBetweenCorners = at.y > 160 && at.y < 600;
    if (isBetweenCorners && at.x < 30)
        at.x += 110;
    else if (isBetweenCorners && at.x > screen.width - 30)
        at.x -= 110;
    if (at.y > screen.height - 20)
        at.y -= 50;
    else if (at.y < 100 && at.x > 180 && at.x < 580)
        at.y += 80;
    return at;
}

// Wherever its way leads, the button itself is seen whole, so far from its holder.
Vec2 wholeButton(Vec2 holder, Vec2 button, Size screen) {
    constexpr double radius = 50;
    constexpr double counters = 150, pause = 130, corner = 340;
    Vec2 at = holder + button;
    const double above = at.x < corner ? counters : at.x > screen.width - corner ? pause : 0;
    if (above > 0) at.y = std::min(at.y, screen.height - above);
    // Where the screen is low, there is no room between them and the items.
    constexpr double itemsWidth = 130, itemsHeight = 350;
    const double fromMiddle = std::abs(at.y - screen.height / 2);
    if (fromMiddle < itemsHeight / 2 + radius) at.x = std::min(at.x, screen.width - itemsWidth - radius);
    // The button that folds the items away stands out of the middle of their edge.
    constexpr double withFold = 195, foldRadius = 38;
    if (fromMiddle < foldRadius + radius) at.x = std::min(at.x, screen.width - withFold - radius);
    // Nor does it lie on the heroes' buttons.
    const double heroes = at.y > screen.height / 2 + HeroSeats::lowest() ? heroColumn : 0;
    at.x = std::clamp(at.x, heroes + radius, screen.width - radius);
    at.y = std::clamp(at.y, radius, screen.height - radius);
    return at - button;
}

// Where the holder stands on the screen; `button` is how far its button stands from it.
Vec2 reCalcPos(Vec2 seen, Vec2 button) {
    const double unit = battleScale();
    const Size screen = stage().size() * (1 / unit);
    return wholeButton(besidePanels(seen * (1 / unit), screen), button, screen) * unit;
}

// Round: who taps its corners means the slot beside it. Where it lies over a hero, only its middle is its
// own.
class PawButton : public Button {
 public:
    PawButton(Faces faces, const RoundStartBtnPanel& panel) : Button(std::move(faces)), panel_(panel) {}
    bool hides(Vec2 at) const override {
        constexpr double core = 20;
        const double reach = panel_.isOverHero(at) ? core : buttonRadius;
        return math2d::dist(placeOnStage().centre(), at) > reach * battleScale();
    }

 private:
    const RoundStartBtnPanel& panel_;
};
}  // namespace

RoundStartBtnPanel::RoundStartBtnPanel() {
    name = "RoundStartBtnPanel";
    onTouch({.began = [this](const Touch& touch) { return wasThere(touch.at); },
             .ended =
                 [this](const Touch& touch) {
                     if (!touch.isDrag() && !beganBtns.empty()) callWave();
                 }});
}

// Fingers also go to where a button stood before it made way for details, and came back from there.
bool RoundStartBtnPanel::wasThere(Vec2 at) const {
    return std::ranges::any_of(beganBtns, [&](const CallButton& shown) {
        if (!shown.isRaised || !shown.button->isTouchable() || isOverHero(at)) return false;
        const double unit = battleScale();
        const Vec2 raised = shown.home + Vec2{0, wayForDetails * unit};
        return std::min(math2d::dist(shown.home, at), math2d::dist(raised, at)) <= buttonRadius * unit;
    });
}

void RoundStartBtnPanel::setRuntime(MapRuntime& runtime) {
    BattlePanel::setRuntime(runtime);
    getBornPointsData();
}

void RoundStartBtnPanel::getBornPointsData() {
    bornPoints.clear();
    for (const RangeObject* range : rt->map_.getRanges(BORN_RANGE)) {
        const std::vector<std::string> paths = range->getPathIds();
        if (paths.empty()) continue;
        const auto& path = static_cast<const Path&>(*rt->map_.getObject(paths.front()));
        const double way = math2d::radians4point(path.getPoint(1), path.getPoint(2));
        bornPoints.push_back({paths, range->position(), 90 + math2d::radians2degrees(way)});
    }
}

bool RoundStartBtnPanel::sendsMonsters(const BornPoint& point, int round) const {
    const Wave* wave = BattleDataManager::getRoundMonsterData(round);
    return wave && std::ranges::any_of(wave->groups, [&](const WaveGroup& group) {
               const std::string path = "path:" + std::to_string(group.pathId);
               return group.num > 0 && std::ranges::count(point.pathIds, path) > 0;
           });
}

void RoundStartBtnPanel::showRoundStartBtn(const Value& wave) {
    hideRoundStartBtn();
    isFirstRound = wave["isFirstRound"].flag();
    beginTime = rt->time_;
    for (const BornPoint& point : bornPoints)
        if (sendsMonsters(point, static_cast<int>(wave["round"].number()))) addButton(point);
}

void RoundStartBtnPanel::addButton(const BornPoint& point) {
    Node& holder = add(std::make_shared<Node>());
    holder.setRotation(point.angle);
    holder.setScale(battleScale());

    Button& button =
        holder.add(std::make_shared<PawButton>(Button::Faces{.normal = "ui/fight/roundStart.png"}, *this));
    button.name = "roundStart";
    button.setPosition({0, fromPlace});
    button.setScale(0.8);
    button.run(forever(sequence(scaleTo(0.5, 1.0), scaleTo(0.5, 0.8))));
    button.onClick([this](Node&) { callWave(); });
    if (!isFirstRound) hearOnceSeen(button);

    const Vec2 middle = button.size().middle();
    button.add(std::make_shared<Sprite>("ui/fight/direct.png")).setPosition(middle - Vec2{0, 40});
    RadialBar& progress = button.add(std::make_shared<RadialBar>("ui/fight/roundTime.png"));
    progress.setPosition(middle);
    progress.setRotation(-point.angle);
    progress.setPercent(isFirstRound ? 100 : 0);

    beganBtns.push_back({&holder, &button, &progress, point.place});
    place(beganBtns.back());
    if (bornPointNode && bornPointNode->position().y <= holder.position().y) return;
    bornPointNode = &holder;
    rotationNum = point.angle;
}

void RoundStartBtnPanel::place(CallButton& shown) const {
    const Vec2 seen = rt->map_.getCamera().convertToWorldPosition(shown.place.x, shown.place.y);
    const double way = math2d::degrees2radians(shown.holder->rotation());
    const Vec2 button = Vec2{std::sin(way), std::cos(way)} * fromPlace;
    Vec2 at = reCalcPos(seen, button);
    const double unit = battleScale(), reach = 66 * unit;  // with its arrow
    const Vec2 middle = at + button * unit;
    const auto liesOver = [middle](const Rect& board, double radius) {
        return !board.cutTo({middle.x - radius, middle.y - radius, 2 * radius, 2 * radius}).isEmpty();
    };
    shown.home = middle;
    shown.isRaised = sinceDetails_ < timeToStop && liesOver(details, buttonRadius * unit);
    if (liesOver(details, buttonRadius * unit)) at.y += aboveDetails_ * unit;
    if (liesOver(goalBoard, reach)) at.y = goalBoard.y - reach - button.y * unit;
    shown.holder->setPosition(at);
}

void RoundStartBtnPanel::tick(double seconds) {
    constexpr double haste = 12;
    const bool haveMoved = std::exchange(wereDetailsShown_, areDetailsShown) != areDetailsShown;
    sinceDetails_ = haveMoved ? 0 : sinceDetails_ + seconds;
    aboveDetails_ += ((areDetailsShown ? wayForDetails : 0) - aboveDetails_) * std::min(1.0, seconds * haste);
    for (CallButton& shown : beganBtns) {
        place(shown);
        if (!isFirstRound) shown.progress->setPercent((rt->time_ - beginTime) / DELAY_TIME * 100);
    }
}

void RoundStartBtnPanel::callWave() {
    AudioMgr::playSound("Enemies");
    for (const CallButton& shown : beganBtns) showEcho(*shown.holder);
    rt->handler_->startRoundByClickBtn();
    hideRoundStartBtn();
}

// The button is gone at once, but one sees that it was heard.
void RoundStartBtnPanel::showEcho(const Node& holder) {
    constexpr double time = 0.3;
    Node& echo = add(std::make_shared<Sprite>("ui/fight/roundStart.png"));
    echo.setPosition(holder.toStage().apply({0, fromPlace}));
    echo.setRotation(holder.rotation());
    echo.setScale(battleScale());
    echo.run(scaleTo(time, 1.7 * battleScale(), ease::out));
    echo.run(sequence(fadeOut(time), removeSelf()));
}

// A finger may still be on its way to it, and means nothing that lies below.
void RoundStartBtnPanel::hideRoundStartBtn() {
    for (const CallButton& shown : beganBtns) {
        Widget& trace = add(std::make_shared<Widget>());
        trace.setAnchor({0.5, 0.5});
        trace.setSize(Size{buttonRadius, buttonRadius} * (1.5 * battleScale()));
        trace.setPosition(shown.button->placeOnStage().centre());
        trace.setTouchable(true);
        trace.run(sequence(delay(timeToStop), removeSelf()));
        shown.holder->remove();
    }
    beganBtns.clear();
    bornPointNode = nullptr;
}
