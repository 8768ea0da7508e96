#pragma once
// What the player must know when the game cannot start, for whoever sees no terminal: a small window that
// stays until it is answered. It shows the first lines of a long text. Where nobody can see it, there is
// none.

#include <string>

void showMessageBox(const std::string& text);
