/*
 * Looks up the first-level row of a tower's line, which holds pictures and offsets for all its
 * levels, and picks those of the wanted level: "160103" reads row "160101" at index 3.
 */
#include "battleui/towers/TowerPreview.h"

#include "battle/map/ObjectEffect.h"
#include "engine/data/Log.h"
#include "tables/TowerObjectsProperties.h"

namespace {
const TowerObjectRow& rowOf(const std::string& tower) {
    const TowerObjectRow* row = TowerObjectsProperties.find(tower.substr(0, 5) + "1");
    if (!row) broken("no tower is called \"" + tower + "\"");
    return *row;
}
// Works for a single digit only, the last character of the id.
int levelOf(const std::string& tower) { return tower.back() - '0'; }
}  // namespace

TowerPreview previewOf(const std::string& tower) {
    const TowerObjectRow& row = rowOf(tower);
    const std::string& image = row.imageName.at(levelOf(tower));
    return {isPicture(image) ? image : "tower/" + tower + "_View.png",
            {row.offsetX.at(levelOf(tower)), row.offsetY.at(levelOf(tower))}};
}
