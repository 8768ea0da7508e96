#pragma once
// A little scene on a guide page in which a hand shows how something is done, over and over: building and
// upgrading a tower, plundering with an altar, calling help to it.

#include <functional>

#include "engine/nodes/Node.h"

enum class Lesson { Build, Upgrade, Plunder, Summon };

class GuideAnimite : public Node {
 public:
    // `seen` is called each time that the whole has been shown.
    GuideAnimite(Lesson lesson, std::function<void()> seen);
    // How long that takes, in s.
    static double length(Lesson lesson);

 private:
    void setAnimate();
    void again(double after);

    // --- Towers
    void showBuilding();
    void showUpgrade();
    Node& addTower(const std::string& id, Vec2 at);
    void addRing(Vec2 at);

    // --- Altars
    void showPlunder();
    void showPlunderRange();
    void showSummon();
    void openAltar(std::function<void()> opened);
    // Taps a button of its ring, counted from the ring's middle, once one has had time to look.
    void choose(Vec2 option, std::function<void()> then);
    void takeCoins();
    void placeSoldier();

    // One tap of the hand; then it is gone.
    void tap(
        Vec2 at, std::function<void()> then = [] {});

    const Lesson lesson_;
    const std::function<void()> seen_;
    Node* scene_;            // everything that is made anew with each showing
    Node* ring_ = nullptr;   // the one that was opened last
    Node* range_ = nullptr;  // the altar's
};
