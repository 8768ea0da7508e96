#pragma once
// The village band and everything else that can sound, by name, as sound/instruments.txt describes it: what
// each is made of and where it sits.

#include <map>
#include <memory>
#include <string>
#include <string_view>

#include "Instrument.h"

class Line;

struct Seat {
    double place = 0;   // -1 left to 1 right
    double room = 0.2;  // share that the room gives back
    double back = 7;    // decibels under the tune when it accompanies
    double lowest = 0;  // it accompanies within the octave above this pitch
};

class Band {
 public:
    // Throws a Mistake.
    Band(const std::string& file, std::string_view text);

    // Nothing for what is no instrument.
    const Instrument* find(std::string_view name) const;
    const Seat& seat(std::string_view name) const;

 private:
    std::shared_ptr<const Instrument> readInstrument(std::string_view kind, Line& line) const;

    std::map<std::string, std::shared_ptr<const Instrument>, std::less<>> instruments_;
    std::map<std::string, Seat, std::less<>> seats_;
};
