#pragma once
// The program: opens the window, orders the resource folders, introduces the screens to each other and shows
// the first. main() and the played tests run the same one.

#include <filesystem>
#include <memory>

#include "engine/data/Files.h"
#include "engine/data/Geometry.h"
#include "engine/drawing/Window.h"

class Game {
 public:
    struct Options {
        Size size{1280, 720};
        bool fullscreen = false;
        bool waitForScreen = true;
    };
    explicit Game(const Options& options);
    ~Game();

    // One frame: input, a step of the stage, drawing. False when the player has left.
    bool frame(double seconds);
    Window& window() { return *window_; }

 private:
    const FolderLock lock_;  // two games would write their progress over each other's
    std::unique_ptr<Window> window_;
};
