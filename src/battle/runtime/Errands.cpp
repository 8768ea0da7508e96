#include "battle/runtime/Errands.h"

#include <cmath>

#include "battle/map/Map.h"
#include "battle/map/MapConstants.h"
#include "battle/map/ObjectEffect.h"
#include "battle/map/RangeObject.h"
#include "battle/runtime/MapRuntime.h"
#include "engine/nodes/Label.h"
#include "services/GlobalData.h"
#include "tables/WordLanguage.h"

TaskBonus Errands::bonus(const Map& map) {
    constexpr int firstStar = 3;
    for (const ObjectBase* hero : map.getHero())
        if (const int star = GlobalData::getHeroStar(hero->mainID_);
            hero->mainID_ == "110203" && star >= firstStar)
            return StableGameProperties().PENG_MO_WANG_QUEST.at(star - firstStar);
    return {};
}

void Errands::offer(RangeObject& errand) {
    constexpr double below = -24;
    const double more = FOUDATION_PERCENT + bonus(errand.mapRuntime_->map_).gold;
    const int gold = static_cast<int>(std::ceil(errand.area.awardCount * more / FOUDATION_PERCENT));
    write(errand, WordLanguage("ErrandOffer") + std::to_string(gold), below);
}

void Errands::write(RangeObject& errand, const std::string& words, double height) {
    constexpr const char* name = "errandWords";
    if (Node* former = errand.getView() ? errand.getView()->find(name) : nullptr) former->remove();
    Label* label = errand.addView(words, height);
    if (!label) return;
    label->name = name;
    label->setStyle(mapWordStyle());
    label->setVisible(true);
}
