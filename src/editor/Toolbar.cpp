#include "editor/Toolbar.h"

#include <algorithm>
#include <cstdio>

#include "battle/map/Map.h"
#include "battle/map/MapCamera.h"
#include "engine/data/Log.h"
#include "engine/nodes/Actions.h"
#include "engine/nodes/Sprite.h"
#include "engine/nodes/Stage.h"
#include "engine/widgets/Button.h"
#include "engine/widgets/Panel.h"
#include "tables/EditorConstants.h"

namespace {
// Faint while it can do nothing.
class ToolButton : public Button {
 public:
    explicit ToolButton(const std::string& picture) : Button(Faces{.normal = "editor/" + picture + ".png"}) {
        name = picture;
    }

 protected:
    void lookChanged() override { setOpacity(isEnabled() ? 255 : 110); }
};
}  // namespace

double Toolbar::height() { return EditorConstants().MAP_TOOLBAR_HEIGHT; }

Vec2 Toolbar::firstPlace() { return {EditorConstants().TOOLBAR_PADDING, height() / 2}; }

Toolbar::Toolbar(Map& map) : map_(map), nextButton_(firstPlace().x + EditorConstants().TOOLBAR_PADDING) {
    name = "Toolbar";
    setSize({stage().size().width, height()});
    Panel& strip = add(std::make_shared<Panel>());
    strip.setSize(size());
    strip.setBackground({29, 39, 51}, 210);
    strip.setTouchable(true);
    chosen_ = &add(std::make_shared<Sprite>("editor/chosen.png"), 1);
    addZoom();
}

Toolbar::~Toolbar() = default;

void Toolbar::addTool(std::unique_ptr<ToolBase> tool) {
    const double padding = EditorConstants().TOOLBAR_PADDING;
    if (!tools_.empty()) nextButton_ += padding / 2;
    for (ToolBase::Button& each : tool->buttons) {
        Button& button = add(std::make_shared<ToolButton>(each.name));
        button.setPosition({nextButton_, height() / 2});
        button.onClick([this, toolName = tool->getName()](Node& clicked) {
            selectButton(toolName, std::string(clicked.name));
        });
        each.sprite = &button;
        nextButton_ += padding;
    }
    tools_.push_back(std::move(tool));
}

void Toolbar::selectButton(const std::string& toolName, const std::string& buttonName) {
    const auto tool = std::ranges::find(tools_, toolName, [](const auto& each) { return each->getName(); });
    if (tool == tools_.end()) broken("Toolbar:selectButton() - no tool is called " + toolName);
    for (const auto& other : tools_)
        if (other != *tool) other->unselected();
    map_.enableIgnoredMove(false);
    current_ = tool->get();
    selectedButton_ = buttonName;
    for (const ToolBase::Button& button : current_->buttons)
        if (button.name == buttonName) chosen_->setPosition(button.sprite->position());
    current_->selected(buttonName);
}

void Toolbar::onTouch(const EditorTouch& touch) {
    if (!current_) return;
    ToolBase& pullsMap = *tools_.front();
    if (isDefaultTouch_ || !current_->onTouch(touch)) {
        isDefaultTouch_ = isDefaultTouch_ || touch.phase == EditorTouch::Began;
        pullsMap.onTouch(touch);
    }
    if (touch.isOver()) isDefaultTouch_ = false;
}

// --- Zoom

void Toolbar::addZoom() {
    const auto place = [this](const char* picture, double fromRight, double by) {
        Button& button = add(std::make_shared<ToolButton>(picture));
        button.setPosition({size().width - fromRight, height() / 2});
        button.onClick([this, by](Node&) { zoom(by); });
        return &button;
    };
    zoomIn_ = place("zoomIn", 72, 0.5);
    zoomOut_ = place("zoomOut", 28, -0.5);
    scaleLabel_ = &add(std::make_shared<Label>("1.00", TextStyle{24}));
    scaleLabel_->setAnchor({1, 0.5});
    scaleLabel_->setPosition({size().width - 96, height() / 2});
}

// What is in the middle of the screen stays there.
void Toolbar::zoom(double by) {
    constexpr double smallest = 0.5, largest = 3;
    MapCamera& camera = map_.getCamera();
    const double scale = std::clamp(camera.getScale() + by, smallest, largest);
    zoomIn_->setEnabled(scale < largest);
    zoomOut_->setEnabled(scale > smallest);
    const Vec2 middle = stage().centre(), seen = camera.convertToMapPosition(middle.x, middle.y);
    camera.setScale(scale);
    const Vec2 offset = middle - seen * camera.actualScale();
    camera.setOffset(offset.x, offset.y);
    map_.updateView();
    char text[16];
    std::snprintf(text, sizeof text, "%.2f", scale);
    scaleLabel_->setText(text);
}

void Toolbar::showNotice(const std::string& text, double fontSize, double waits) {
    Label& notice = add(std::make_shared<Label>(
        text,
        TextStyle{
            .size = fontSize, .colour = {100, 255, 100}, .outline = 3, .width = stage().size().width * 0.8}));
    notice.name = "notice";
    notice.setPosition(stage().centre());
    notice.run(sequence(delay(waits), together(moveBy(1, {0, 20}), fadeOut(1)), removeSelf()));
}
