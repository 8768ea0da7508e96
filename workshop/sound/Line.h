#pragma once
// One line of a score, an effect list or the instrument list, read word by word. Whatever does not fit is a
// Mistake that names file, line and reason. Lines look into the text they come from; it must outlive them.

#include <stdexcept>
#include <string>
#include <string_view>
#include <vector>

struct Mistake : std::runtime_error {
    using std::runtime_error::runtime_error;
};

class Line {
 public:
    Line(std::string place, std::string_view text);

    std::string_view text() const { return text_; }
    bool done() const { return next_ == words_.size(); }
    // The next word; `what` says what should stand there.
    std::string_view word(const char* what);
    double number(const char* what) { return toNumber(word(what), what); }

    double toNumber(std::string_view text, const char* what) const;
    // A note ("C#4") in semitones, or a plain number of hertz.
    double toPitch(std::string_view text) const;
    [[noreturn]] void fail(const std::string& reason) const;

 private:
    std::string place_;
    std::string_view text_;
    std::vector<std::string_view> words_;
    std::size_t next_ = 0;
};

// Every line of a text but the empty ones and the comments, which begin with #.
std::vector<Line> linesOf(const std::string& file, std::string_view text);
// For messages.
std::string quoted(std::string_view text);
std::vector<std::string_view> split(std::string_view text, char at);
// C is 0, B is 11; -1 for what is no note name.
int semitoneOf(std::string_view name);
