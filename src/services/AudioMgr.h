#pragma once
// Sound effects by name ("Victory", "Choice"), as long as the player wants to hear them: callers never test
// the switch themselves. Music is played by the scenes.

#include <string>

namespace AudioMgr {
// The sounds of the interface; others are named by data and callers.
namespace allUIEffect {
inline constexpr const char* Function = "Function";  // opening a popup, a function button
inline constexpr const char* Menu = "Menu";          // closing a popup, a menu button
inline constexpr const char* Choice = "Choice";      // picking an entry of a list
inline constexpr const char* Error = "Error";        // refused: locked, too dear, not ready
inline constexpr const char* Purchase = "Purchase";  // a hero was unlocked with diamonds
inline constexpr const char* Element_battle = "Element_battle";
}  // namespace allUIEffect

// Gives the number by which to stop it, 0 when nothing plays. Data rows without a sound of their own say
// nothing or "soundName": both are silence.
int playSound(const std::string& effectName, bool isLoop = false);
void stopSound(int handler);
void stopAllSound();
void pauseAllEffects();
void resumeAllEffects();

// Decodes a sound before it is needed.
void preloadSound(const std::string& fileName);
void unloadSound(const std::string& fileName);

// The player's switch; turning it off silences what plays.
void setSoundOn(bool isOn);
bool getSoundOn();
}  // namespace AudioMgr
