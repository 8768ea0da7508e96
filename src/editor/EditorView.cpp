/*
 * Draws the editor's marks for map objects and answers whether a point touches them. Each view is
 * a behavior of its object, and one table ties the behavior kinds to the views, serving both the
 * factory and the search in EditorView::of(). Selecting an object stores the flag and redraws, and
 * updateView() calls the draw() of the view's own class between begin() and end(). The draw()
 * methods read the object afresh on each call, so a change to it shows only after another
 * updateView().
 */
#include "editor/EditorView.h"

#include <cmath>

#include "battle/behaviors/BehaviorFactory.h"
#include "battle/behaviors/MovableBehavior.h"
#include "battle/behaviors/PropBehavior.h"
#include "battle/behaviors/TowerBehavior.h"
#include "battle/map/Path.h"
#include "battle/map/RangeObject.h"
#include "battle/map/Road.h"
#include "services/math2d.h"
#include "tables/EditorConstants.h"

namespace {
constexpr Colour blue{0, 0, 255}, violet{150, 90, 150}, darkViolet{120, 30, 120}, yellow{255, 255, 0};

Colour labelColour(bool isSelected) {
    const auto& look = EditorConstants();
    const auto [r, g, b] = isSelected ? look.SELECTED_LABEL_COLOR : look.UNSELECTED_LABEL_COLOR;
    // The constants must lie between 0 and 255, as the cast to a byte would wrap larger ones.
    return {static_cast<std::uint8_t>(r), static_cast<std::uint8_t>(g), static_cast<std::uint8_t>(b)};
}
Marks::Paint bodyPaint(bool isSelected) {
    const auto& look = EditorConstants();
    const auto [r, g, b, a] = isSelected ? look.SELECTED_COLOR : look.UNSELECTED_COLOR;
    return {{static_cast<std::uint8_t>(r), static_cast<std::uint8_t>(g), static_cast<std::uint8_t>(b)},
            static_cast<double>(a)};
}
// Rounds down to whole coordinates, also below zero: -0.5 becomes -1.
Vec2 whole(Vec2 point) { return {std::floor(point.x), std::floor(point.y)}; }

// Units, props and towers: their body, how far they fight, and whether they walk a path.
class UnitView : public EditorView {
 public:
    using EditorView::EditorView;
    // Measured from the body's centre, not from the point where the unit stands; the edge itself
    // counts as inside.
    bool checkPointIn(Vec2 at) const override { return math2d::dist(at, object.centre()) <= object.radius_; }

 protected:
    void draw(Marks& marks) const override {
        const Vec2 at = whole(object.position()), body = whole(object.centre());
        marks.label(object.id_ + "/" + kindOfUnit(),
                    {at.x, body.y - std::floor(object.radius_ + EditorConstants().LABEL_OFFSET_Y)},
                    labelColour(isSelected()));
        // Towers differ twice below: in how the body circle is drawn, and in having no circle for
        // their vision.
        const bool isTower = object.has(BehaviorKind::Tower);
        marks.circle(body, object.radius_, !isTower, bodyPaint(isSelected()));
        marks.sign("editor/flag.png", at);
        if (object.has(BehaviorKind::Fire)) {
            marks.circle(body, object.attributes.fireRange, true,
                         isSelected() ? Marks::Paint{black} : Marks::Paint{{90, 0, 0}, 180});
            // Vision is drawn only for objects that can fire, and a vision of zero gets no circle.
            if (!isTower && object.attributes.fireVision > 0)
                marks.circle(body, object.attributes.fireVision, true, {white, 90});
        }
        if (object.has(BehaviorKind::Hero))
            marks.circle(whole({object.patrolX_, object.patrolY_}), object.attributes.patrolRange, true,
                         {{100, 200, 0}, 180});
        if (const auto* feet = object.get<MovableBehavior>())
            marks.sign(feet->getCurrentPointIndex() == 0 ? "editor/unbound.png" : "editor/bound.png",
                       at + Vec2{20, 20});
    }

 private:
    std::string kindOfUnit() const {
        // The order decides for an object with several of these behaviors: the first one found
        // gives the name. One with none of them goes by its main id.
        if (const auto* person = object.get<NPCBehavior>()) return person->getNPCId();
        if (const auto* tower = object.get<TowerBehavior>()) return tower->getTowerId();
        if (const auto* house = object.get<BuildingBehavior>()) return house->getBuildingId();
        return object.mainID_;
    }
};

// Places with a radius: areas and tower slots. Some are drawn above the point on which they stand; both can
// be touched.
class AreaView : public EditorView {
 public:
    using EditorView::EditorView;
    bool checkPointIn(Vec2 at) const override { return isNear(at, object.radius_); }
    bool checkPointInHandler(Vec2 at) const override {
        // The handle sits one radius to the right of the centre, so the touch is shifted back by
        // that much. With the centre at (100, 50) and a radius of 40, a touch at (140, 50) becomes
        // (100, 50), at distance 0.
        return isNear(at - Vec2{object.radius_, 0}, EditorConstants().CHECK_POINT_DIST);
    }

 protected:
    virtual std::string title() const { return object.id_; }
    virtual std::string sign() const { return "editor/flag.png"; }

    void draw(Marks& marks) const override {
        const Vec2 centre = whole(object.centre());
        marks.label(title(), centre - Vec2{0, EditorConstants().LABEL_FONT_SIZE + 10},
                    isSelected() ? blue : darkViolet);
        marks.circle(centre, object.radius_, object.classId_ != "range", {isSelected() ? blue : violet, 255});
        marks.sign(sign(), centre);
        // The handle is drawn only on a selected area, at the very place that
        // checkPointInHandler() tests for the centre.
        if (isSelected()) marks.handle(centre + Vec2{object.radius_, 0});
    }

 private:
    bool isNear(Vec2 at, double reach) const {
        // Accepts either the standing point or the centre, as the two can lie apart.
        return math2d::dist(at, object.position()) <= reach || math2d::dist(at, object.centre()) <= reach;
    }
};

// What players never see has a sign of its own.
class RangeObjectView : public AreaView {
 public:
    using AreaView::AreaView;

 protected:
    std::string title() const override { return object.id_ + "/" + object.defineId_; }
    std::string sign() const override {
        // An object with a view of its own gets the plain flag; one without is shown by the image
        // it names.
        return object.getView() ? AreaView::sign() : static_cast<RangeObject&>(object).imageName();
    }
};

// Draws a path as a line with a sign on each point and its id by the first one. It adds no touch
// test of its own.
class PathView : public EditorView {
 public:
    using EditorView::EditorView;

 protected:
    void draw(Marks& marks) const override {
        const auto& path = static_cast<const Path&>(object);
        // front() on an empty list is undefined, so a path without points must leave before the
        // label.
        if (path.points_.empty()) return;
        marks.label(object.id_, path.points_.front() - Vec2{0, 10 + EditorConstants().LABEL_OFFSET_Y},
                    labelColour(isSelected()));
        marks.line(path.points_, isSelected() ? yellow : black);
        for (const Vec2 point : path.points_) marks.sign("editor/point.png", point);
    }
};

class RoadView : public EditorView {
 public:
    using EditorView::EditorView;

 protected:
    void draw(Marks& marks) const override {
        const auto& road = static_cast<const Road&>(object);
        // A road without points has no place for its label, so nothing is drawn.
        if (road.getPoints().empty()) return;
        marks.label(object.id_, road.getPoint(1) - Vec2{0, 10 + EditorConstants().LABEL_OFFSET_Y},
                    labelColour(isSelected()));
        for (const Vec2 point : road.getPoints()) marks.tile(point, {road.color, 100});
    }
};

// Gives each view class a plain function with the same signature, so that all of them fit in one
// table.
template <class View>
std::unique_ptr<BehaviorBase> make(ObjectBase& object) {
    return std::make_unique<View>(object);
}

using enum BehaviorKind;
// A new kind of view needs a line here, or neither the factory nor EditorView::of() will know it.
// AreaView and UnitView each serve two kinds.
constexpr std::pair<BehaviorKind, BehaviorMaker> views[] = {
    {PathEditor, make<PathView>},
    {RangeEditor, make<AreaView>},
    {StaticObjectEditor, make<UnitView>},
    {TowerLocationEditor, make<AreaView>},
    {RangeObjectEditor, make<RangeObjectView>},
    {TowerObjectEditor, make<UnitView>},
    {RoadEditor, make<RoadView>},
};
}  // namespace

void introduceEditorViews() {
    for (const auto& [kind, make] : views) BehaviorFactory::introduce(kind, make);
}

EditorView* EditorView::of(const ObjectBase& object) {
    // Tries the kinds in table order and stops at the first behavior the object has. The result is
    // null if it has none, or if that behavior is not an EditorView.
    for (const auto& [kind, make] : views)
        if (BehaviorBase* view = object.behavior(kind)) return dynamic_cast<EditorView*>(view);
    return nullptr;
}

void EditorView::setSelected(bool selected) {
    // Stored before the redraw, because draw() picks its colours by it. It is kept even when
    // nothing can be drawn, and shows at the next successful update.
    isSelected_ = selected;
    updateView();
}

void EditorView::updateView() {
    Node* const layer = object.layers().debug;
    // Without a debug layer, or with the debug view switched off, the marks are left untouched.
    if (!layer || !object.isDebugViewEnabled()) return;
    marks_.begin(*layer);
    draw(marks_);
    marks_.end();
}
