#include "Room.h"

#include <algorithm>

namespace {
// Samples, 32 to 68 ms: primes, so that no two echoes fall together.
constexpr std::array lengths = {1409, 1637, 1847, 2053, 2281, 2521, 2749, 2999};
constexpr float highsKept = 0.55F;  // how fast an echo follows; the rest of its highs is lost at each turn
}  // namespace

Room::Room(double seconds, double gap) : gap_(samplesIn(gap)) {
    for (std::size_t i = 0; i < echoes_.size(); ++i) {
        echoes_[i].line.resize(lengths[i]);
        echoes_[i].kept = static_cast<float>(fromDecibels(-60 * lengths[i] / rate / seconds));
    }
    double power = 0;
    for (int i = 0; i < samplesIn(seconds); ++i)
        for (float heard : step(i == 0, 0)) power += heard * heard;
    level_ = static_cast<float>(1 / std::sqrt(power));
    for (Echo& echo : echoes_) std::ranges::fill(echo.line, 0), echo.dull = 0;
}

std::array<float, 2> Room::step(float left, float right) {
    float sum = 0;
    std::array<float, 2> heard{};
    for (std::size_t i = 0; i < echoes_.size(); ++i) {
        Echo& echo = echoes_[i];
        echo.dull += highsKept * (echo.line[echo.at] * echo.kept - echo.dull);
        sum += echo.dull;
        heard[i % 2] += i % 4 < 2 ? echo.dull : -echo.dull;
    }
    for (std::size_t i = 0; i < echoes_.size(); ++i) {
        Echo& echo = echoes_[i];
        echo.line[echo.at] = echo.dull - sum / 4 + (i % 2 ? right : left);
        if (++echo.at == echo.line.size()) echo.at = 0;
    }
    return heard;
}

void Room::answer(const Stereo& sent, Stereo& sound, bool loop) {
    const int length = static_cast<int>(sent.left.size());
    for (int pass = loop ? 0 : 1; pass < 2; ++pass) {
        for (int i = 0; i < length; ++i) {
            const int from = i >= gap_ ? i - gap_ : loop ? (i - gap_ + length) % length : -1;
            const auto heard = from < 0 ? step(0, 0) : step(sent.left[from], sent.right[from]);
            if (pass == 0) continue;
            sound.left[i] += level_ * heard[0];
            sound.right[i] += level_ * heard[1];
        }
    }
}
