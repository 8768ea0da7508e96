#pragma once
// The game's one source of chance. Seeded alike it gives the same numbers on every machine, so that a battle
// can be played again exactly.

#include <cstdint>

class Random {
 public:
    explicit Random(std::uint64_t seed = 1) { this->seed(seed); }
    void seed(std::uint64_t seed) { state_ = seed; }

    // Evenly spread: at least 0, below 1.
    double real() { return static_cast<double>(next() >> 11) * 0x1.0p-53; }
    // A whole number from `low` to `high`, both included; `low` when `high` is not above it.
    int between(int low, int high) {
        if (high <= low) return low;
        return low + static_cast<int>(next() % (static_cast<std::uint64_t>(high) - low + 1));
    }

 private:
    std::uint64_t next() {
        std::uint64_t mixed = state_ += 0x9e3779b97f4a7c15;
        mixed = (mixed ^ (mixed >> 30)) * 0xbf58476d1ce4e5b9;
        mixed = (mixed ^ (mixed >> 27)) * 0x94d049bb133111eb;
        return mixed ^ (mixed >> 31);
    }

    std::uint64_t state_ = 0;
};
