#pragma once
// Screens of all shapes in both languages. A test that shows a room on each of them:
//
//     class Stall : public testing::TestWithParam<Screen> {};
//     INSTANTIATE_TEST_SUITE_P(, Stall, allScreens, nameOfScreen);
//     TEST_P(Stall, SellsHourglasses) {
//         Player player(GetParam().size);
//         GlobalData::setLanguage(GetParam().language);

#include <gtest/gtest.h>

#include <string>

#include "support/Player.h"
#include "tables/Words.h"

struct Screen {
    Size size;
    Language language = Language::CN;
};
void PrintTo(const Screen& screen, std::ostream* out);
// Of a test for a screen, or for a mere size.
inline constexpr auto nameOfScreen = [](const auto& info) { return testing::PrintToString(info.param); };

inline const auto allScreens = testing::Values(
    Screen{{1280, 720}}, Screen{{2340, 1080}}, Screen{{1024, 768}}, Screen{{800, 480}},
    Screen{{1280, 720}, Language::EN}, Screen{{2340, 1080}, Language::EN}, Screen{{1024, 768}, Language::EN});

// Takes a picture for eyes. In English nothing may be left in Chinese, except what is the same in both
// languages.
void show(Player& player, const std::string& state);
