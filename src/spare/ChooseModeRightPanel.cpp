/*
 * Keeps the chosen mode and difficulty in two fields; a click changes them and show redraws all
 * marks from them. Only `begin` leads on: it hands level, mode and difficulty to GlobalData and
 * changes the scene.
 */
#include "spare/ChooseModeRightPanel.h"

#include "battle/map/MapConstants.h"
#include "engine/nodes/Label.h"
#include "services/GlobalData.h"
#include "services/Scenes.h"
#include "spare/Layouts.h"
#include "tables/LevelModule.h"

namespace spare {
ChooseModeRightPanel::ChooseModeRightPanel(int mapId) : mapId_(mapId) {
    name = "ChooseModeRightPanel";
    layout_ = openLayout("ChooseModeRightPanel", [this](const std::string& control) { onClick(control); });
    add(layout_.root());
    writeWords(layout_, {"ThroughCondition", "Easy", "Hard", "BeginToBattle"});
    layout_.get<Label>("level").setText(std::to_string(mapId) + "-01");
    show();
}

void ChooseModeRightPanel::onClick(const std::string& control) {
    if (control == "begin") return onClickBeginBtn();
    if (control == "easy") hardMode = DIFFICULTY_MODE_EASY;
    if (control == "hard") hardMode = DIFFICULTY_MODE_HARD;
    // Takes the last character as the number, so "mode2" gives 2; this works for modes of one
    // digit only.
    if (control.starts_with("mode")) gameMode = control.back() - '0';
    show();
}

void ChooseModeRightPanel::show() {
    // Choosing another mode leaves hardMode as it was, and the battle is told of it in any mode.
    layout_["btnBg"]->setVisible(gameMode == GAME_MODE_ONE);
    layout_["easySelected"]->setVisible(hardMode == DIFFICULTY_MODE_EASY);
    layout_["hardSelected"]->setVisible(hardMode == DIFFICULTY_MODE_HARD);
    layout_["modeSelected1_1"]->setVisible(gameMode == GAME_MODE_ONE);
    for (const int mode : {GAME_MODE_ONE, GAME_MODE_TWO, GAME_MODE_THREE})
        layout_["modeSelected" + std::to_string(mode)]->setVisible(gameMode == mode);
}

void ChooseModeRightPanel::onClickBeginBtn() const {
    // All of this is written before the scene is replaced, so that the next one finds it.
    // GlobalData gets the plain level number, the scene the id that mapIdOf makes of it.
    GlobalData::setChangesData({});
    GlobalData::setGameLv(mapId_);
    GlobalData::setHardMode(hardMode);
    GlobalData::setGameMode(gameMode);
    Scenes::replace("TransitionScene",
                    Value::Record{{"mapId", mapIdOf(mapId_)}, {"modeId", gameMode}, {"isEnterFight", true}});
}
}  // namespace spare
