#pragma once
// The three battle items: their lessons bring the first of each, diamonds buy more.

#include <string>

namespace Items {
// In the table of item skills.
std::string idOf(int item);
// In diamonds; 0: not for sale.
int priceOf(int item);
// Gives false, and does nothing, when the player cannot pay.
bool buy(int item);
// Gives how many the player gets for it.
int finishLesson(int item);
}  // namespace Items
