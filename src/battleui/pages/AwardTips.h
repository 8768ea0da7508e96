#pragma once
// What the player has just been given floats up in the middle of the battle: "Well done! You get 2
// <hourglass>". It hangs on the battle's interface: the page that paid it closes.

#include <string>

class Node;

void showAwardTips(Node& screen, const std::string& words, int count, const std::string& icon);
