#pragma once
// What a lesson has brought floats up in the middle of the battle: "Well done! You get 2 <hourglass>".

#include <string>

class Node;

void showAwardTips(Node& screen, int count, const std::string& icon);
