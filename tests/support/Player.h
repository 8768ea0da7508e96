#pragma once
// Plays the real program as a person would, without a display: input goes through the same events, and time
// is stepped by hand, so that two seconds pass in an instant and every run is the same.
//
//     Player player;
//     player.wait(3);
//     player.click("enter");
//     player.picture("comic");        // build/pictures/TEST/comic.png
//     EXPECT_TRUE(player.sees("HallScene"));

#include <memory>
#include <ostream>
#include <string>

#include "Game.h"
#include "engine/nodes/Node.h"
#include "engine/nodes/Touch.h"

// Tests for several screens are named after them.
inline void PrintTo(const Size& size, std::ostream* out) { *out << size.width << "x" << size.height; }

// Whether nothing of it reaches over the screen's edges.
bool isWhole(const Node& node);

// After the program has ended: the next one finds only what was saved.
void startAgain();

class Player {
 public:
    explicit Player(Size screen = {1280, 720});
    ~Player();

    void wait(double seconds);
    // The same unseen, for long stretches: nothing is drawn, so it takes a tenth of the time.
    void skip(double seconds);
    // Nothing is drawn any more, except for pictures: for whole battles.
    bool isBlind = false;
    // Waits until a control with this name is seen, at most so long; fails the test if it never is.
    Node& waitFor(const std::string& control, double atMost = 10);
    // The visible control with this name in the running scene, the topmost first, or nothing.
    Node* find(const std::string& control) const;
    bool sees(const std::string& control) const { return find(control) != nullptr; }

    // A short press in the middle of the control, wherever it stands now, as soon as the page takes taps.
    void click(const std::string& control);
    void click(Vec2 point);
    void drag(Vec2 from, Vec2 to, double seconds = 0.3);
    void press(Key key);

    // What is on the screen now, for eyes. Returns the file.
    std::string picture(const std::string& name);
    // Where the game uses threads: the longest frame since the last call, in ms, without others' work.
    double longestFrame();

 private:
    void mouse(bool down, Vec2 at) const;
    void moveMouse(Vec2 to) const;
    Vec2 pixel(Vec2 onStage) const;

    std::unique_ptr<Game> game_;
    const Size screen_;  // in pixels
    double longest_ = 0;
};
