#pragma once
// What parts of the game tell each other without knowing who listens. Some events carry a value.

namespace EventNames {
// The battle, to its interface.
inline constexpr const char* UI_UPDATE_HP = "UI_UPDATE_HP";  // the remaining lives changed
inline constexpr const char* UI_UPDATE_GOLD = "UI_UPDATE_GOLD";
inline constexpr const char* UI_UPDATE_WEATHER = "UI_UPDATE_WEATHER";
inline constexpr const char* UI_UPDATE_CUR_ROUND = "UI_UPDATE_CUR_ROUND";
inline constexpr const char* UI_SHOW_ROUND_START_BTN = "UI_SHOW_ROUND_START_BTN";  // carries the wave to call
inline constexpr const char* UI_HIDE_ROUND_START_BTN = "UI_HIDE_ROUND_START_BTN";  // it starts on its own
inline constexpr const char* RT_RESTART = "RT_RESTART";
inline constexpr const char* UI_UPDATE_MANUL_SKILL_PAGE = "UI_UPDATE_MANUL_SKILL_PAGE";
inline constexpr const char* UI_UPDATE_XING_HUA_COUNT =
    "UI_UPDATE_XING_HUA_COUNT";  // on a hero's skill button
inline constexpr const char* UI_UPDATE_DIAMOND_COUNT = "UI_UPDATE_DIAMOND_COUNT";
inline constexpr const char* SHOW_PLUNDER_GUIDE_TIPS = "SHOW_PLUNDER_GUIDE_TIPS";
// A bond skill drops something to pick up; each carries the kind of pick-up.
inline constexpr const char* UI_CREATE_RETURN_GOLD_BTN = "UI_CREATE_RETURN_GOLD_BTN";
inline constexpr const char* UI_CREATE_ADD_HERO_MAX_HP_BTN = "UI_CREATE_ADD_HERO_MAX_HP_BTN";
inline constexpr const char* UI_CREATE_CHANGE_WEATHER_BTN = "UI_CREATE_CHANGE_WEATHER_BTN";

// Changes of the player's profile.
inline constexpr const char* REFRUSH_WORLDHALL = "REFRUSH_WORLDHALL";  // anything that the hall shows
inline constexpr const char* BUY_HERO_SUCCESS = "BUY_HERO_SUCCESS";    // a hero was bought with diamonds
inline constexpr const char* REFRUSH_NEWGETHERO = "REFRUSH_NEWGETHERO";

// The map editor's play command.
inline constexpr const char* RT_PLAY_MAP = "RT_PLAY_MAP";
}  // namespace EventNames
