#pragma once
// The window, or the invisible surface of a run without a display: brings input to the stage and frames to
// the eye.

#include <filesystem>
#include <memory>
#include <string>

#include "engine/data/Geometry.h"

struct SDL_Renderer;

class Window {
 public:
    struct Options {
        std::string title;
        Size size{1280, 720};
        bool fullscreen = false;
        bool waitForScreen = true;  // one frame a refresh of the screen
    };
    // Without a display the game runs unseen when that was asked for (SDL_VIDEODRIVER=offscreen or dummy);
    // otherwise it is a broken invariant.
    explicit Window(const Options& options);
    ~Window();
    Window(const Window&) = delete;
    Window& operator=(const Window&) = delete;

    // Whether there is a screen to show it on.
    bool isSeen() const;
    // Hands what the player did to the stage. False when the player wants to leave.
    bool readInput();
    // The player has put it away.
    bool isHidden() const { return isHidden_; }
    // Draws nothing while nobody can see the window.
    void drawStage();
    // How long a frame lasts on this screen, in seconds.
    double frameTime() const;
    // Writes what is seen now as a PNG.
    bool savePicture(const std::filesystem::path& file);

 private:
    void measure();
    void paint();
    void noticeHiding();

    struct Parts;
    std::unique_ptr<Parts> parts_;
    Size size_;  // in pixels
    bool isHidden_ = false;
};

// The one renderer of the process, or nothing.
SDL_Renderer* renderer();
// Counts the frames that were drawn.
int framesDrawn();
// Hidden while the game shows a pointer of its own.
void showSystemCursor(bool shown);
// As if the player had closed the window.
void closeGame();
