#pragma once
// Somebody speaks over the darkened hall, and a tap goes on: first of all Wim, the Frost Wyrm and Pia, who
// tell what has happened to the flags.

#include <functional>
#include <string>
#include <vector>

#include "engine/nodes/Layout.h"

class FirstGuideAni : public Node {
 public:
    struct Speech {
        std::string speaker;  // a hero or a boss
        std::string words;
        bool isRight = false;  // stands on the right
    };
    static std::vector<Speech> story();

    // `atEnd` is called when the last has spoken; the page leaves by itself.
    FirstGuideAni(std::vector<Speech> speeches, std::function<void()> atEnd);

 private:
    void speak();
    void awaitTap(double seconds);
    void onClick();
    void leave();
    void end();

    std::vector<Speech> speeches_;
    std::function<void()> atEnd_;
    Layout layout_;
    std::size_t now_ = 0;
    bool waits_ = false;  // for a tap
};
