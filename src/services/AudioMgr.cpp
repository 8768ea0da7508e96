/*
 * Turns effect names into file paths and passes them to the sound engine. The player's switch is
 * kept in GlobalData and is asked at each start of a sound, while stopping, pausing and preloading
 * work whatever it says.
 */
#include "services/AudioMgr.h"

#include "engine/sound/Sound.h"
#include "services/GlobalData.h"

namespace AudioMgr {
static std::string file(const std::string& effect) { return "sound/mp3/" + effect + ".mp3"; }

int playSound(const std::string& effectName, bool isLoop) {
    if (effectName.empty() || effectName == "soundName" || !getSoundOn()) return 0;
    return playEffect(file(effectName), isLoop);
}
void stopSound(int handler) { stopEffect(handler); }
void stopAllSound() { stopEffects(); }
void pauseAllEffects() { pauseEffects(); }
void resumeAllEffects() { resumeEffects(); }

void preloadSound(const std::string& fileName) { preloadEffect(file(fileName)); }
void unloadSound(const std::string& fileName) { unloadEffect(file(fileName)); }

void setSoundOn(bool isOn) {
    // The setting is written only when it changes, but turning off stops the running effects even
    // if it was off already.
    if (isOn != getSoundOn()) GlobalData::setSoundEffectOn(isOn);
    if (!isOn) stopEffects();
}
bool getSoundOn() { return GlobalData::getSoundEffectOn(); }
}  // namespace AudioMgr
