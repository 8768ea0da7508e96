#pragma once
// Everything one hears: one piece of music at a time, over and over, and short effects above it. Both are
// asked for by resource name ("music/hall.mp3", "sound/mp3/Tower.mp3"). Whether the player wants to hear
// anything is decided by the callers.
//
// Where there is no sound device, or no such file, there is silence and one line in the log.

#include <string>
#include <string_view>

// Music is read while it plays; opening it ahead only saves the search for the file.
void preloadMusic(std::string_view name);
// From the beginning, in place of what played before.
void playMusic(std::string_view name);
void pauseMusic();
void resumeMusic();
void stopMusic();
// 0 to 1, for this and all later music.
void setMusicVolume(double volume);
double musicVolume();
// What was last asked for and not stopped; empty when there is none.
const std::string& currentMusic();

// Decodes the effect, which takes one to five milliseconds. Otherwise that happens when it first plays.
void preloadEffect(std::string_view name);
void unloadEffect(std::string_view name);
// Gives the id by which it can be stopped, 0 when nothing plays. An effect that is asked for several times
// within a frame, or a loop while it sounds, is heard once, and goes on until each of those who asked has
// stopped it.
int playEffect(std::string_view name, bool loop = false);
void stopEffect(int id);
bool isEffectPlaying(int id);
// Effects that start while the others are paused are heard.
void pauseEffects();
void resumeEffects();
// All but the click that has just asked for it.
void stopEffects();
