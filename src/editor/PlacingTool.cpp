#include "editor/PlacingTool.h"

#include <algorithm>
#include <cmath>

#include "battle/behaviors/MovableBehavior.h"
#include "battle/map/Map.h"
#include "battle/map/MapCamera.h"
#include "battle/map/MapConstants.h"
#include "battle/map/Path.h"
#include "battle/map/RangeObject.h"
#include "editor/EditorView.h"
#include "editor/PathTool.h"
#include "editor/Toolbar.h"
#include "engine/nodes/Actions.h"
#include "engine/nodes/Frames.h"
#include "engine/nodes/Label.h"
#include "engine/nodes/Stage.h"
#include "services/GlobalData.h"
#include "services/math2d.h"
#include "tables/EditorConstants.h"
#include "tables/RangeObjectsProperties.h"
#include "tables/StaticObjectsProperties.h"
#include "tables/TowerObjectsProperties.h"

struct PlacingTool::Sort {
    const char* name;
    std::vector<std::string> buttons;  // to place, move and remove; perhaps to bind to a path
    std::vector<std::string> classes;  // what it picks up
    // What its toolbox offers on this map; without one, a touch places the first of the classes.
    std::vector<Toolbox::Choice> (*offer)(const Map&) = nullptr;
    bool resizes = false;
    const char* subject = nullptr;  // of its events: "SELECT_RANGE"
    double cell = 118;              // of its toolbox
};

namespace {
template <class Row>
Toolbox::Choice choiceOf(const std::string& id, const Row& row) {
    std::string picture = row.imageName;
    if (!row.framesName.empty())
        picture = numberedFrames(row.framesName, row.framesBegin, 1, 1).pictures.front();
    return {id, row.classId, std::move(picture)};
}

template <class Item>
bool holds(const std::vector<Item>& list, const Item& item) {
    return std::ranges::count(list, item) > 0;
}

// Towers of this map and mode, and the empty slot.
std::vector<Toolbox::Choice> towers(const Map& map) {
    std::vector<Toolbox::Choice> offered;
    for (const auto& [id, row] : TowerObjectsProperties.all())
        if (holds(row.mapID, map.getId()) &&
            (row.modeID.empty() || holds(row.modeID, GlobalData::getGameMode())))
            offered.push_back(choiceOf(id, row));
    constexpr const char* slot = "TowerLocation01";
    if (const auto* row = TowerObjectsProperties.find(slot)) offered.push_back(choiceOf(slot, *row));
    return offered;
}

// Jungle items live on some maps only, all other areas anywhere.
std::vector<Toolbox::Choice> areas(const Map& map) {
    std::vector<Toolbox::Choice> offered;
    for (const auto& [id, row] : RangeObjectsProperties.all())
        if (row.rangeType != DAYE_RANGE ||
            (holds(row.mapId, map.getId()) && holds(row.modeId, GlobalData::getGameMode())))
            offered.push_back(choiceOf(id, row));
    return offered;
}

std::vector<Toolbox::Choice> props(const Map&) {
    std::vector<Toolbox::Choice> offered;
    for (const std::string& id : getTowerLocationIds())
        offered.push_back(choiceOf(id, *StaticObjectsProperties.find(id)));
    return offered;
}

using Sort = PlacingTool::Sort;
const Sort towerObjectTool{.name = "TowerObjectTool",
                           .buttons = {"CreateObject", "SelectObject", "RemoveObject", "BindObjectToPath"},
                           .classes = {"towerobject", "towerlocation"},
                           .offer = towers,
                           .subject = "TOWER_OBJECT"};
const Sort rangeObjectTool{.name = "RangeObjectTool",
                           .buttons = {"CreateRangeObject", "SelectRangeObject", "RemoveRangeObject"},
                           .classes = {"rangeobject"},
                           .offer = areas,
                           .resizes = true,
                           .subject = "RANGE"};
const Sort objectTool{.name = "ObjectTool",
                      .buttons = {"CreateObject", "SelectObject", "RemoveObject", "BindObjectToPath"},
                      .classes = {"static"},
                      .offer = props,
                      .subject = "OBJECT",
                      .cell = 98};
const Sort rangeTool{.name = "RangeTool",
                     .buttons = {"CreateRange", "SelectRange", "RemoveRange"},
                     .classes = {"range"},
                     .resizes = true};
const Sort towerLocationTool{.name = "TowerLocationTool",
                             .buttons = {"CreateStandRange", "SelectStandRange", "RemoveStandRange"},
                             .classes = {"towerlocation"},
                             .resizes = true,
                             .subject = "STANDRANGE"};

// Of the map, above the toolbar.
Rect seenPart(const Map& map) {
    const Size screen = stage().size(), size = map.getSize();
    const Vec2 low = map.getCamera().convertToMapPosition(0, Toolbar::height()),
               high = map.getCamera().convertToMapPosition(screen.width, screen.height);
    return Rect{low.x, low.y, high.x - low.x, high.y - low.y}.cutTo({0, 0, size.width, size.height});
}

// Heroes stand at their start, wherever that is now.
void takeHeroesAlong(Map& map, const ObjectBase& moved) {
    const auto* area = dynamic_cast<const RangeObject*>(&moved);
    if (area && area->getRangeType() == HERO_BORN_RANGE) map.gatherHeroes();
}

enum ButtonPlace { Create, Select, Remove, Bind };
Vec2 whole(Vec2 at) { return {std::round(at.x), std::round(at.y)}; }
}  // namespace

TowerObjectTool::TowerObjectTool(Toolbar& toolbar, Map& map) : PlacingTool(towerObjectTool, toolbar, map) {}
RangeObjectTool::RangeObjectTool(Toolbar& toolbar, Map& map) : PlacingTool(rangeObjectTool, toolbar, map) {}
ObjectTool::ObjectTool(Toolbar& toolbar, Map& map) : PlacingTool(objectTool, toolbar, map) {}
RangeTool::RangeTool(Toolbar& toolbar, Map& map) : PlacingTool(rangeTool, toolbar, map) {}
TowerLocationTool::TowerLocationTool(Toolbar& toolbar, Map& map)
    : PlacingTool(towerLocationTool, toolbar, map) {}

PlacingTool::PlacingTool(const Sort& sort, Toolbar& toolbar, Map& map)
    : ToolBase(sort.name, toolbar, map, sort.buttons), sort_(sort) {
    toolbar.addEventListener("UPDATE_OBJECT", [this](ObjectBase*) { updateBindButton(); });
}

void PlacingTool::tell(const char* what, ObjectBase* object) const {
    if (sort_.subject) toolbar_.dispatchEvent(std::string(what) + "_" + sort_.subject, object);
}

void PlacingTool::setCurrentObject(ObjectBase* object) {
    if (object_ && object_ != object) {
        EditorView::of(*object_)->setSelected(false);
        tell("UNSELECT");
    }
    object_ = object;
    resizeFrom_.reset();
    updateBindButton();
    if (!object_) return;
    EditorView::of(*object_)->setSelected(true);
    tell("SELECT", object_);
}

// Only who can walk has use for a path.
void PlacingTool::updateBindButton() {
    enableButtonsFrom(Bind, object_ && object_->has(BehaviorKind::Movable));
}

void PlacingTool::selected(const std::string& buttonName) {
    ToolBase::selected(buttonName);
    removePrompt();
    closeToolbox();
    if (buttonName == sort_.buttons[Create] || buttonName == sort_.buttons[Remove]) setCurrentObject(nullptr);
    if (sort_.buttons.size() > Bind && buttonName == sort_.buttons[Bind]) say("选择要绑定的路径点", true);
}

void PlacingTool::unselected() {
    setCurrentObject(nullptr);
    closeToolbox();
    removePrompt();
}

bool PlacingTool::onTouch(const EditorTouch& touch) {
    if (touch.phase == EditorTouch::Moved) drag(touch.at);
    if (touch.isOver()) finishDrag();
    if (touch.phase != EditorTouch::Began) return true;
    static constexpr bool (PlacingTool::*begin[])(Vec2) = {&PlacingTool::create, &PlacingTool::pick,
                                                           &PlacingTool::remove, &PlacingTool::bind};
    for (std::size_t i = 0; i < sort_.buttons.size(); ++i)
        if (isSelected(sort_.buttons[i].c_str())) return (this->*begin[i])(touch.at);
    return true;
}

// --- Placing

// The marks, which lie above it, fade meanwhile.
void PlacingTool::openToolbox(Vec2 at) {
    constexpr int aboveAll = 20000;
    constexpr double faint = 40;
    toolboxAt_ = whole(at);
    toolbox_ = std::make_shared<Toolbox>(sort_.offer(map_), toolboxAt_, seenPart(map_), sort_.cell);
    map_.getMarksLayer()->add(toolbox_, aboveAll);
    map_.getDebugLayer()->setOpacity(faint);
}

void PlacingTool::closeToolbox() {
    if (toolbox_) toolbox_->remove();
    toolbox_.reset();
    map_.getDebugLayer()->setOpacity(255);
}

// The first touch says where, the second what.
bool PlacingTool::create(Vec2 at) {
    Value state = Value::Record();
    std::string classId = sort_.classes.front();
    if (sort_.offer) {
        if (!toolbox_) return openToolbox(at), true;
        const Toolbox::Choice* choice = toolbox_->checkPoint(at);
        if (!choice) return false;
        state.set("defineId", choice->id);
        classId = choice->classId;
        at = toolboxAt_;
    }
    state.set("x", std::round(at.x));
    state.set("y", std::round(at.y));
    ObjectBase* const made = map_.newObject(classId, std::move(state));
    if (!made) return false;
    map_.setAllObjectsZOrder();
    toolbar_.selectButton(getName(), sort_.buttons[Select]);
    setCurrentObject(made);
    return true;
}

// --- Moving

// Of several that lie there, the one whose middle is nearest.
ObjectBase* PlacingTool::find(Vec2 at) const {
    ObjectBase* nearest = nullptr;
    const auto distance = [at](const ObjectBase& object) { return math2d::dist(object.centre(), at); };
    for (ObjectBase* object : map_.getAllObjects())
        if (holds(sort_.classes, object->classId_) && EditorView::of(*object)->checkPointIn(at) &&
            (!nearest || distance(*object) < distance(*nearest)))
            nearest = object;
    return nearest;
}

bool PlacingTool::pick(Vec2 at) {
    if (sort_.resizes && object_ && EditorView::of(*object_)->checkPointInHandler(at)) {
        resizeFrom_ = at.x;
        return true;
    }
    ObjectBase* const found = find(at);
    if (!found) return false;
    setCurrentObject(found);
    const auto* feet = found->get<MovableBehavior>();
    pathId_ = feet && feet->getCurrentPointIndex() > 0 ? feet->bindingPathId_ : "";
    grip_ = found->position() - at;
    return true;
}

void PlacingTool::drag(Vec2 to) {
    if (!object_ || (!resizeFrom_ && !grip_)) return;
    if (resizeFrom_) {
        // Radii are whole: what is left over of a slow finger's way counts with its next step.
        const double step = std::trunc(to.x - *resizeFrom_);
        object_->change("radius", object_->radius_ + step);
        *resizeFrom_ += step;
        object_->updateView();
        return tell("UPDATE", object_);
    }
    to = whole(to + *grip_);
    // Who walks a path stays on its points while the finger is near one.
    constexpr double breakBindingDist = 20;
    auto* path = dynamic_cast<Path*>(map_.getObject(pathId_));
    const auto point = path ? path->checkPointAtPoint(to.x, to.y, breakBindingDist) : std::nullopt;
    if (point) {
        object_->get<MovableBehavior>()->bindPath(*path, *point);
    } else {
        if (path) object_->get<MovableBehavior>()->unbindPath();
        object_->setPosition(to.x, to.y);
    }
    map_.setAllObjectsZOrder();
}

void PlacingTool::finishDrag() {
    if (!grip_ && !resizeFrom_) return;
    grip_.reset();
    resizeFrom_.reset();
    if (!object_) return;
    const auto* feet = object_->get<MovableBehavior>();
    if (!pathId_.empty() && feet && feet->getCurrentPointIndex() == 0) say("对象已经解除绑定", false);
    pathId_.clear();
    takeHeroesAlong(map_, *object_);
    tell("UPDATE", object_);
}

bool PlacingTool::remove(Vec2 at) {
    ObjectBase* const found = find(at);
    if (!found) return false;
    setCurrentObject(nullptr);
    map_.removeObject(*found);
    takeHeroesAlong(map_, *found);
    return true;
}

// --- Paths

bool PlacingTool::bind(Vec2 at) {
    const auto [path, point] = pathPointAt(map_, at);
    if (!path || !object_) return false;
    object_->get<MovableBehavior>()->bindPath(*path, point);
    map_.setAllObjectsZOrder();
    setCurrentObject(object_);
    toolbar_.selectButton(getName(), sort_.buttons[Select]);
    say("对象已经绑定到路径", false);
    return true;
}

void PlacingTool::say(const std::string& text, bool isPrompt) {
    removePrompt();
    if (!object_) return;
    const auto label = std::make_shared<Label>(
        text, TextStyle{.size = 20, .colour = {255, 100, 100}, .outline = 2, .outlineColour = white});
    map_.getDebugLayer()->add(label, EditorConstants().BINDING_LABEL_ZORDER);
    label->setPosition(object_->position() + Vec2{0, 100});
    if (isPrompt)
        prompt_ = label;
    else
        label->run(sequence(moveBy(0.5, {0, 10}), delay(1.2), fadeOut(0.5), removeSelf()));
}

void PlacingTool::removePrompt() {
    if (prompt_) prompt_->remove();
    prompt_.reset();
}
