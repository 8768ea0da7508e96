#include "battle/runtime/BattleMusic.h"

#include <string>

#include "engine/Sound.h"
#include "services/GlobalData.h"

void playBattleMusic(const char* piece) {
    const std::string file = "music/" + std::string(piece) + ".mp3";
    if (GlobalData::getMusicOn()) {
        playMusic(file);
        setMusicVolume(GlobalData::getMusicVolume() / 100.0);
    }
    // The pause menu starts it when the player wants to hear music again.
    GlobalData::setMusicName(file);
}
