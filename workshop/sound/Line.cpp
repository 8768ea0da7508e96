/*
 * Cuts text into lines and words and converts the words to numbers and pitches. linesOf makes the
 * lines, word hands out their words in turn, and each failure goes through fail, which puts the
 * place in front. Words are views, so nothing is copied but the place.
 */
#include "Line.h"

#include <charconv>
#include <cmath>

#include "Wave.h"

Line::Line(std::string place, std::string_view text) : place_(std::move(place)), text_(text) {
    // Several spaces in a row give empty parts, which are dropped; tabs do not separate words.
    for (std::string_view word : split(text, ' '))
        if (!word.empty()) words_.push_back(word);
}

std::string_view Line::word(const char* what) {
    if (done()) fail(std::string(what) + " is missing");
    return words_[next_++];
}

double Line::toNumber(std::string_view text, const char* what) const {
    double number = 0;
    const auto [end, problem] = std::from_chars(text.data(), text.data() + text.size(), number);
    // The whole word must be used up, so "5x" fails; "inf" is parsed by from_chars and has to be
    // refused separately.
    if (problem != std::errc() || end != text.data() + text.size() || !std::isfinite(number))
        fail(quoted(text) + " should be a number: " + what);
    return number;
}

double Line::toPitch(std::string_view text) const {
    if (text.size() > 1 && text[0] >= 'A' && text[0] <= 'G') {
        const int semitone = semitoneOf(text.substr(0, text.size() - 1));
        const char octave = text.back();
        // "A4" gives 12 * (4 + 1) + 9 = 69.
        if (semitone >= 0 && octave >= '0' && octave <= '9') return 12 * (octave - '0' + 1) + semitone;
        fail(quoted(text) + " is no note");
    }
    const double hertz = toNumber(text, "a pitch");
    if (hertz < 20 || hertz > 12000) fail("a pitch of " + std::string(text) + " Hz cannot be heard");
    return pitchOf(hertz);
}

void Line::fail(const std::string& reason) const { throw Mistake(place_ + ": " + reason); }

std::vector<Line> linesOf(const std::string& file, std::string_view text) {
    std::vector<Line> lines;
    int number = 0;
    for (std::string_view line : split(text, '\n')) {
        // Counted before anything is skipped, so that messages name the true line of the text.
        ++number;
        if (!line.empty() && line.back() == '\r') line.remove_suffix(1);
        const std::size_t first = line.find_first_not_of(' ');
        if (first != std::string_view::npos && line[first] != '#')
            lines.emplace_back(file + ":" + std::to_string(number), line);
    }
    return lines;
}

std::string quoted(std::string_view text) {
    std::string quoted = "\"";
    quoted.append(text).append("\"");
    return quoted;
}

std::vector<std::string_view> split(std::string_view text, char at) {
    std::vector<std::string_view> parts;
    for (;;) {
        const std::size_t end = text.find(at);
        // Empty parts are kept: "a::b" gives three, and an empty text gives one empty part, so the
        // result is never empty.
        parts.push_back(text.substr(0, end));
        if (end == std::string_view::npos) return parts;
        text.remove_prefix(end + 1);
    }
}

int semitoneOf(std::string_view name) {
    constexpr int white[] = {9, 11, 0, 2, 4, 5, 7};  // from A
    if (name.empty() || name[0] < 'A' || name[0] > 'G') return -1;
    const int semitone = white[name[0] - 'A'];
    if (name.size() == 1) return semitone;
    return name.size() == 2 && name[1] == '#' ? semitone + 1 : -1;
}
