/*
 * Shows the roads of a map as a row of toggle buttons, with one more at the end that adds a road.
 * The choice is kept as an id and looked up in the map when asked for, so rebuilding the row does
 * not touch it until select runs.
 */
#include "spare/RoadListPanel.h"

#include <algorithm>

#include "battle/map/Map.h"
#include "battle/map/Road.h"

namespace spare {
void RoadListPanel::setInfo(Map& map) {
    map_ = &map;
    removeChildren();
    entries_.clear();
    std::vector<const Road*> roads;
    for (const ObjectBase* road : map.getObjectsByClassId("road"))
        roads.push_back(static_cast<const Road*>(road));
    // True counts as greater than false, so default roads come first and the others keep their
    // order.
    std::ranges::stable_sort(roads, std::ranges::greater(), &Road::getIsDefault);
    for (const Road* road : roads)
        addEntry(road->id_, road->id_ + (road->getIsDefault() ? "*" : ""), road->color);
    addEntry("", "+", {102, 102, 102});
    // The "+" entry makes sure there is a front; without roads its empty id is chosen.
    select(entries_.front().roadId);
}

void RoadListPanel::addEntry(const std::string& roadId, const std::string& label, Colour colour) {
    constexpr Size size{50, 20};
    LayoutParser::SkinButton& button = add(LayoutParser::createButton(
        {.width = size.width, .height = size.height, .skin = "MapEditor.Button1", .skinScale9Grid = true}));
    button.name = label;
    button.setTitle(label, {.size = 12, .colour = colour, .outline = 1});
    // Centres lie at 25, 77, 129: the count before this entry is its place.
    button.setPosition(
        {size.width / 2 + (size.width + 2) * static_cast<double>(entries_.size()), this->size().height / 2});
    button.onClick([this, roadId](Node&) { roadId.empty() ? addRoad() : select(roadId); });
    entries_.push_back({roadId, &button});
}

void RoadListPanel::select(const std::string& roadId) {
    selected_ = roadId;
    for (const Entry& entry : entries_) entry.button->setIsToggled(entry.roadId == roadId);
    if (onChange) onChange();
}

Road* RoadListPanel::getSelectedRoad() const {
    return map_ ? static_cast<Road*>(map_->getObject(selected_)) : nullptr;
}

void RoadListPanel::addRoad() {
    // onChange runs twice from here, first for the front road, then for the new one.
    const std::string id = map_->newRoad()->id_;
    setInfo(*map_);
    select(id);
}
}  // namespace spare
