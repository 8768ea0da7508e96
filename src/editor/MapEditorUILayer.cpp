#include "editor/MapEditorUILayer.h"

#include "battle/map/Map.h"
#include "battle/map/MapCamera.h"
#include "editor/GeneralTool.h"
#include "editor/ObjectInspector.h"
#include "editor/PathTool.h"
#include "editor/PlacingTool.h"
#include "editor/RoadTool.h"
#include "editor/Toolbar.h"
#include "engine/data/Events.h"
#include "engine/nodes/Label.h"
#include "engine/nodes/Stage.h"
#include "engine/nodes/Touch.h"
#include "engine/widgets/Button.h"
#include "services/EventNames.h"
#include "services/utils.h"

MapEditorUILayer::MapEditorUILayer(Map& map) : map_(map) {
    name = "MapEditorUILayer";
    setSize(stage().size());
    takeTouches();
    addGrid();
    addNames();
    addTools();
    addInspector();
}

void MapEditorUILayer::addTools() {
    toolbar_ = &add(std::make_shared<Toolbar>(map_));
    toolbar_->addTool(std::make_unique<GeneralTool>(*toolbar_, map_));
    toolbar_->addTool(std::make_unique<TowerObjectTool>(*toolbar_, map_));
    toolbar_->addTool(std::make_unique<PathTool>(*toolbar_, map_));
    toolbar_->addTool(std::make_unique<RangeObjectTool>(*toolbar_, map_));
    toolbar_->addTool(std::make_unique<RoadTool>(*toolbar_, map_));
    toolbar_->selectButton("GeneralTool", "DragMap");
    toolbar_->addEventListener("PLAY_MAP", [](ObjectBase*) { raise(EventNames::RT_PLAY_MAP); });

    Button& hide = add(std::make_shared<Button>(Button::Faces{.normal = "editor/hideToolbar.png"}));
    hide.name = "hideToolbar";
    hide.setPosition(Toolbar::firstPlace());
    hide.onClick([this](Node&) { toolbar_->setVisible(!toolbar_->isVisible()); });
}

void MapEditorUILayer::addInspector() {
    inspector_ = &add(std::make_shared<ObjectInspector>(map_));
    for (const char* subject : {"_OBJECT", "_TOWER_OBJECT", "_RANGE"}) {
        for (const char* what : {"SELECT", "UPDATE"})
            toolbar_->addEventListener(std::string(what) + subject,
                                       [this](ObjectBase* object) { inspector_->setObject(object); });
        toolbar_->addEventListener(std::string("UNSELECT") + subject,
                                   [this](ObjectBase*) { inspector_->removeObject(); });
    }
    inspector_->addEventListener(
        "UPDATE_OBJECT", [this](ObjectBase* object) { toolbar_->dispatchEvent("UPDATE_OBJECT", object); });
}

void MapEditorUILayer::addNames() {
    Label& names =
        add(std::make_shared<Label>("module: " + map_.mapModuleName() + ", image: " + map_.imageName(),
                                    TextStyle{.size = 16, .outline = 2, .outlineColour = {200, 0, 0}}));
    names.setPosition({stage().centre().x, stage().size().height - 50});
}

// On the ground, so that it moves and goes with the marks.
void MapEditorUILayer::addGrid() {
    constexpr double cell = 100, width = 2048, height = 1536;
    const auto line = [this](Vec2 from, Vec2 to) {
        map_.getDebugLayer()->add(std::make_shared<Outline>(
            std::vector{from, to}, Outline::Look{.line = black, .lineOpacity = 0.2F, .closed = false}));
    };
    for (double x = cell; x < width; x += cell) line({x, 0}, {x, height});
    for (double y = cell; y < height; y += cell) line({0, y}, {width, y});
}

// One finger at a time. On the strip there are buttons only, also while it is hidden.
void MapEditorUILayer::takeTouches() {
    const auto pass = [this](EditorTouch::Phase phase) {
        return [this, phase](const Touch& touch) {
            if (finger_ != touch.finger) return;
            toolbar_->onTouch(
                {phase, touch.at, map_.getCamera().convertToMapPosition(touch.at.x, touch.at.y)});
            if (phase != EditorTouch::Moved) finger_.reset();
        };
    };
    onTouch({.began =
                 [this](const Touch& touch) {
                     if (finger_ || touch.at.y <= Toolbar::height()) return true;
                     finger_ = touch.finger;
                     toolbar_->onTouch({EditorTouch::Began, touch.at,
                                        map_.getCamera().convertToMapPosition(touch.at.x, touch.at.y)});
                     return true;
                 },
             .moved = pass(EditorTouch::Moved),
             .ended = pass(EditorTouch::Ended),
             .cancelled = pass(EditorTouch::Cancelled)});
}
