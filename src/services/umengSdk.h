#pragma once
// Tells the makers of the game what players do: battles begun, won and lost, diamonds spent, guides followed.
// Only the Android application can pass it on; elsewhere every call does nothing.

#include <string>

namespace umengSdk {
inline constexpr bool isOn = true;
// Where this build is sold.
inline constexpr const char* channel = "cmcc";

// Why diamonds were given.
enum class bonusType { ach = 1 };  // an achievement's award

// The steps of the guided first play; reported like levels.
namespace newGuide {
inline constexpr const char *guide01 = "guide01", *guide02 = "guide02", *guide03 = "guide03",
                            *guide04 = "guide04", *guide05 = "guide05";
}

void setLogin(const std::string& str);
void setLogin_1();
void setLogout();
// Whether crashes are reported.
void setErrAccount(bool on);
// Of a battle, or of a step of the guided first play.
enum LevelState { begun = 1, succeeded, failed };
void setLevelStart(const std::string& levelId, LevelState state);
void buy(const std::string& goodsId, int count, int price);
void bonus(int coin, bonusType trigger);
void customEvent_1(const std::string& id, const std::string& key, const std::string& value);
void customEvent_2(const std::string& id, const std::string& key_1, const std::string& value_1,
                   const std::string& key_2, const std::string& value_2);
void playerGarde(int level);
}  // namespace umengSdk
