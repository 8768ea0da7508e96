#include "battleui/heroes/SkillTips.h"

#include <algorithm>
#include <vector>

#include "battle/map/Map.h"
#include "battle/map/MapConstants.h"
#include "battle/map/ObjectBase.h"
#include "battle/runtime/MapRuntime.h"
#include "battle/skills/UnitSkills.h"
#include "battleui/BattlePanel.h"
#include "battleui/TextRow.h"
#include "engine/nodes/Actions.h"
#include "engine/nodes/Sprite.h"
#include "engine/nodes/Stage.h"
#include "engine/widgets/Image.h"
#include "services/Flourish.h"
#include "services/GlobalData.h"
#include "tables/HeroProperties.h"
#include "tables/SkillProperties.h"
#include "tables/WordLanguage.h"

namespace {
constexpr const char* names[] = {"SunName", "NightName", "RainName", "SnowName", "WindName"};
constexpr std::size_t mostIcons = 3;

// Every star brings the next skill.
bool isLearned(const HeroRow& hero, const std::string& skill) {
    const auto place = std::ranges::find(hero.activeOrder, skill) - hero.activeOrder.begin();
    return GlobalData::getHeroStar(hero.mainID, true) > place;
}

// What the player casts first, then what heroes do by themselves.
std::vector<std::string> concerned(const std::vector<ObjectBase*>& heroes, int weather) {
    std::vector<std::string> icons;
    const auto add = [&](const SkillRow* skill) {
        if (skill && skill->weatherValue[weather] != FOUDATION_PERCENT) icons.push_back(skill->icon);
    };
    for (const ObjectBase* hero : heroes)
        if (hero->skills_)
            for (const std::string& id : hero->skills_->manualSkill) add(ManualSkillProperties.find(id));
    for (const ObjectBase* hero : heroes)
        if (const HeroRow* row = HeroProperties.find(hero->mainID_))
            for (const std::string& id : row->automaticSkill)
                if (isLearned(*row, id)) add(AutoSkillProperties.find(id));
    return icons;
}

}  // namespace

void showSkillTips(Node& screen, const MapRuntime& runtime, int weather, const Rect& goal) {
    std::vector<std::string> icons = concerned(runtime.map_.getHero(), weather);
    if (icons.empty() || GlobalData::getLanguage() != Language::CN) return;
    icons.resize(std::min(icons.size(), mostIcons));
    std::vector<std::shared_ptr<Node>> pieces;
    for (const std::string& icon : icons) {
        const auto image = std::make_shared<Image>("ui/Icons/heroSkillIcon/" + icon + ".png");
        image->setFixedSize(image->size() * 0.42);
        pieces.push_back(image);
    }
    constexpr double size = 20;
    pieces.push_back(outlinedWord("受", size));
    pieces.push_back(outlinedWord(WordLanguage(names[weather]), size, {188, 231, 53}));
    pieces.push_back(outlinedWord("影响, 效果增强", size));

    constexpr double width = 330, height = 54, left = 12, below = 102, margin = 16;
    const double s = battleScale();
    Rect place{left * s, stage().size().height - (below + height) * s, width * s, height * s};
    if (!place.cutTo(goal).isEmpty()) place.x = goal.x + goal.width;
    if (Node* old = screen.find("SkillTips")) old->remove();
    constexpr int behindRings = -1;
    Node& box = screen.add(std::make_shared<Node>(), behindRings);
    box.name = "SkillTips";
    box.setPosition(place.centre());
    popIn(box, s);
    Node& board = box.add(std::make_shared<Sprite>("ui/fight/threeMode/seven/bg.png"));
    board.setScale(Vec2{width / board.size().width, height / board.size().height});
    box.add(textRow(pieces, width - 2 * margin));
    box.run(sequence(delay(2), fadeOut(0.3), removeSelf()));
}
