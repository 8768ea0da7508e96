#pragma once
// The wheel at the left of the hero home: eight hero buttons on a curve. Whoever rests at its line, near the
// middle of the screen, is chosen, whether a finger turned the wheel there or tapped the hero.

#include <functional>
#include <string>
#include <vector>

#include "engine/nodes/Layout.h"

class Button;
class ScrollView;

class HeroWheel {
 public:
    // `chosen` is called with a hero's id each time one has come to the line.
    HeroWheel(const Layout& layout, std::function<void(const std::string&)> chosen);

    // Turns the first hero to the middle at once, and chooses nobody.
    void turnToFirst();
    // Frames the chosen hero, greys those that are not owned, and marks whose next star can be paid.
    void refresh(const std::string& chosen);

 private:
    void turn();
    void arrange();
    void tap(std::size_t place);
    void glideTo(std::size_t place);
    std::size_t nearest() const;
    // How far above the line the lower edge of a hero's button lies, on the screen.
    double distance(std::size_t place) const;

    struct Hero {
        std::string id;
        Button* button;
        Node *frame, *badge;
    };
    std::vector<Hero> heroes_;
    ScrollView& view_;
    std::function<void(const std::string&)> chosen_;
    double line_;  // on the screen
    enum class State { Rests, IsDragged, Glides } state_ = State::Rests;
};
