#include "editor/RoadListPanel.h"

#include <algorithm>

#include "battle/map/Map.h"
#include "battle/map/Road.h"
#include "engine/nodes/Label.h"
#include "engine/nodes/Panel.h"

namespace {
constexpr Size entry{80, 24};
}

RoadListPanel::RoadListPanel() { setSize({250, entry.height}); }

void RoadListPanel::setInfo(Map& map) {
    map_ = &map;
    removeChildren();
    std::vector<const Road*> roads;
    for (const ObjectBase* road : map.getObjectsByClassId("road"))
        roads.push_back(static_cast<const Road*>(road));
    std::ranges::stable_sort(roads, std::ranges::greater(), &Road::getIsDefault);
    for (const Road* road : roads)
        addEntry(road->id_ + (road->getIsDefault() ? "*" : ""), road->color,
                 [this, id = road->id_] { select(id); });
    addEntry("+", {102, 102, 102}, [this] { addRoad(); });
    select(roads.empty() ? "" : roads.front()->id_);
}

void RoadListPanel::addEntry(const std::string& label, Colour colour, std::function<void()> click) {
    Panel& button = add(std::make_shared<Panel>());
    button.name = label;
    button.setSize(entry);
    button.setPosition({static_cast<double>(children().size() - 1) * (entry.width + 4), 0});
    button.setBackground({230, 236, 214});
    button.onClick([click = std::move(click)](Node&) { click(); });
    button.add(std::make_shared<Label>(label, TextStyle{.size = 15, .colour = colour}))
        .setPosition(entry.middle());
}

// The others are dimmed.
void RoadListPanel::select(const std::string& roadId) {
    selected_ = roadId;
    for (const auto& button : children())
        button->setOpacity(!roadId.empty() && button->name.starts_with(roadId) ? 255 : 150);
    if (onChange) onChange();
}

Road* RoadListPanel::getSelectedRoad() const {
    return map_ ? static_cast<Road*>(map_->getObject(selected_)) : nullptr;
}

void RoadListPanel::addRoad() {
    const std::string id = map_->newRoad()->id_;
    setInfo(*map_);
    select(id);
}
