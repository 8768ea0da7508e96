#pragma once
// Collects the notes of a piece or an effect, each at its time, place and level, and adds the room.

#include "Room.h"
#include "Wave.h"

class Mix {
 public:
    // In a loop, what rings past the end goes on at the beginning.
    Mix(double seconds, bool loop);

    struct Position {
        double seconds = 0;
        double level = 1;
        double place = 0;  // -1 left to 1 right
        double room = 0;   // share sent there
    };
    void add(const Wave& wave, const Position& position);
    Stereo finish(Room room);

 private:
    Stereo sound_, sent_;
    bool loop_;
};
