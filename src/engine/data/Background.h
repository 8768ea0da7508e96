#pragma once
// Work beside the game: decoding files while the frames go on. What follows from it happens on the main
// thread.

#include <functional>

// `work` must touch nothing that the game uses; `done` is called in one of the next frames, always.
void inBackground(std::function<void()> work, std::function<void()> done);
// Calls what has become due, but not so much at once that a frame grows long. Stage::step does this.
void finishBackground();
