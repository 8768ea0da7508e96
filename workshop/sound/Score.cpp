#include "Score.h"

#include <array>
#include <cmath>
#include <optional>

#include "Band.h"
#include "Line.h"

namespace {
struct Symbol {
    double start = 0, length = 0;
    std::string_view text;
};

// A step of the scale or a stroke: "5", "b2", "1'", "6,", "*", "0".
std::size_t symbolLength(std::string_view text) {
    const std::size_t head = text.find_first_not_of("b#");
    if (head == std::string_view::npos ||
        std::string_view("012345678*").find(text[head]) == std::string_view::npos)
        return 0;
    const std::size_t end = text.find_first_not_of("',", head + 1);
    return end == std::string_view::npos ? text.size() : end;
}

class SymbolReader {
 public:
    SymbolReader(const Line& line, int unitsInBar) : line_(line), unitsInBar_(unitsInBar) {}

    std::vector<Symbol> read(std::string_view text) {
        int bar = 0;
        for (std::string_view rest : split(text, '|')) {
            ++bar;
            while (!rest.empty()) readUnit(rest);
            if (const double length = time_ - (bar - 1) * unitsInBar_; length != unitsInBar_)
                line_.fail("bar " + std::to_string(bar) + " has " + std::to_string(static_cast<int>(length)) +
                           " units in place of " + std::to_string(unitsInBar_));
        }
        return std::move(symbols_);
    }

 private:
    void readUnit(std::string_view& rest) {
        if (rest[0] != '(') return readSymbol(rest, 1);
        const std::size_t end = rest.find(')');
        if (end == std::string_view::npos) line_.fail(quoted(rest) + " lacks a )");
        std::string_view group = rest.substr(1, end - 1);
        int count = 0;
        for (std::string_view counted = group; !counted.empty(); ++count) cut(counted);
        if (count == 0) line_.fail("() holds no notes");
        const double unit = time_;
        while (!group.empty()) readSymbol(group, 1.0 / count);
        time_ = unit + 1;
        rest.remove_prefix(end + 1);
    }
    void readSymbol(std::string_view& rest, double length) {
        const std::string_view text = cut(rest);
        if (text != "-")
            symbols_.push_back({time_, 0, text});
        else if (symbols_.empty())
            line_.fail("there is no note yet that - could lengthen");
        symbols_.back().length += length;
        time_ += length;
    }
    std::string_view cut(std::string_view& rest) const {
        const std::size_t length = rest[0] == '-' ? 1 : symbolLength(rest);
        if (length == 0) line_.fail(quoted(rest) + " begins with no note");
        const std::string_view text = rest.substr(0, length);
        rest.remove_prefix(length);
        return text;
    }

    const Line& line_;
    int unitsInBar_;
    double time_ = 0;
    std::vector<Symbol> symbols_;
};

class Scale {
 public:
    explicit Scale(Line& line) {
        const std::string_view tonic = line.word("the tonic with its octave (G4)");
        pitches_[0] = line.toPitch(tonic);
        const int low = semitoneOf(tonic.substr(0, tonic.size() - 1));
        for (std::size_t i = 1; i < pitches_.size(); ++i) {
            const std::string_view name = line.word("a note of the scale");
            const int semitone = semitoneOf(name);
            if (semitone < 0) line.fail(quoted(name) + " is no note name");
            pitches_[i] = pitches_[0] + (semitone - low + 12) % 12;
            if (pitches_[i] <= pitches_[i - 1]) line.fail("the scale does not rise at " + std::string(name));
        }
    }
    // Step 0 is the tonic, 7 the tonic above.
    double operator[](int step) const { return pitches_[step % 7] + 12 * (step / 7); }

 private:
    std::array<double, 7> pitches_{};
};

class ScoreReader {
 public:
    explicit ScoreReader(const Band& band) : band_(band) {}

    Track read(const std::string& file, std::string_view text) {
        std::vector<Line> lines = linesOf(file, text);
        if (lines.empty()) throw Mistake(file + ": is empty");
        readHead(lines[0]);
        std::optional<Line> form;
        for (std::size_t i = 1; i < lines.size(); ++i) {
            Line& line = lines[i];
            const std::string_view kind = line.word("a line's kind");
            if (kind == "form")
                form = line;
            else if (kind == "back")
                readBack(line);
            else
                readSection(line, track_.sections[std::string(kind)]);
        }
        if (!form) lines[0].fail("the track has no form");
        while (!form->done()) readPassage(*form);
        for (const auto& [name, section] : track_.sections)
            if (section.tune.empty() || section.under.empty() || section.chords.empty())
                lines[0].fail("section " + name + " needs chords, tune and under");
        return std::move(track_);
    }

 private:
    void readHead(Line& line) {
        if (line.word("\"track\"") != "track") line.fail("a score begins with a line \"track\"");
        track_.name = line.word("the name");
        track_.unitsInBar = static_cast<int>(line.number("units in a bar"));
        track_.unitsInMinute = line.number("units in a minute");
        track_.swing = line.number("swing") / 100;
        if (track_.unitsInBar < 1 || track_.unitsInBar > 64) line.fail("a bar has 1 to 64 units");
        if (track_.unitsInMinute < 20 || track_.unitsInMinute > 2000)
            line.fail("a minute has 20 to 2000 units");
        if (track_.swing < 0.3 || track_.swing > 0.7) line.fail("swing goes from 30 to 70 %");
        scale_.emplace(line);
    }

    void readSection(Line& line, Section& section) {
        const std::string_view part = line.word("chords, tune or under");
        const std::string_view text = line.word("its bars");
        if (part == "chords")
            section.chords = readChords(line, text);
        else if (part == "tune")
            section.tune = readTones(line, text);
        else if (part == "under")
            section.under = readTones(line, text);
        else
            line.fail(quoted(part) + " should be chords, tune or under");
        const int bars = static_cast<int>(split(text, '|').size());
        if (section.bars && section.bars != bars)
            line.fail(std::to_string(bars) + " bars, but the section has " + std::to_string(section.bars));
        section.bars = bars;
    }

    std::vector<Tone> readTones(const Line& line, std::string_view text) const {
        std::vector<Tone> tones;
        for (const Symbol& symbol : SymbolReader(line, track_.unitsInBar).read(text)) {
            double shift = 0;
            int step = 0;
            for (char sign : symbol.text) {
                if (sign >= '0' && sign <= '9')
                    step = sign - '0';
                else
                    shift += sign == 'b' ? -1 : sign == '#' ? 1 : sign == '\'' ? 12 : -12;
            }
            if (step == 0 && symbol.text == "0") continue;
            if (step < 1 || step > 7) line.fail(quoted(symbol.text) + " is no step of the scale");
            tones.push_back({symbol.start, symbol.length, (*scale_)[step - 1] + shift});
        }
        return tones;
    }

    std::vector<Chord> readChords(const Line& line, std::string_view text) const {
        std::vector<Chord> chords;
        double bar = 0;
        for (std::string_view names : split(text, '|')) {
            const std::vector<std::string_view> parts = split(names, '.');
            for (std::size_t i = 0; i < parts.size(); ++i)
                chords.push_back({bar + track_.unitsInBar * i / static_cast<double>(parts.size()),
                                  readChord(line, parts[i])});
            bar += track_.unitsInBar;
        }
        return chords;
    }
    std::vector<double> readChord(const Line& line, std::string_view name) const {
        const bool low = name.starts_with('b'), seventh = name.ends_with('+');
        const std::string_view digit = name.substr(low, name.size() - low - seventh);
        if (digit.size() != 1 || digit[0] < '1' || digit[0] > '7') line.fail(quoted(name) + " is no chord");
        const int step = digit[0] - '1';
        std::vector<double> pitches;
        for (int third = 0; third < (seventh ? 4 : 3); ++third)
            pitches.push_back((*scale_)[step + 2 * third]);
        if (low) --pitches[0];
        return pitches;
    }

    void readBack(Line& line) {
        Back back{readInstrument(line, line.word("an instrument")), {}};
        const std::string_view text = line.word("a pattern");
        back.bars.resize(split(text, '|').size());
        for (const Symbol& symbol : SymbolReader(line, track_.unitsInBar).read(text)) {
            if (symbol.text == "0") continue;
            if (std::string_view("1358*").find(symbol.text) == std::string_view::npos)
                line.fail(quoted(symbol.text) + " should be one of 1 3 5 8 * 0");
            const int bar = static_cast<int>(symbol.start) / track_.unitsInBar;
            back.bars[bar].push_back({symbol.start - bar * track_.unitsInBar, symbol.length, symbol.text[0]});
        }
        track_.backs.push_back(std::move(back));
    }

    // "A/fiddle'/-/3", or "A/fiddle'/-/3/6" for a passage that is 6 dB softer.
    void readPassage(Line& line) {
        const std::string_view text = line.word("a passage");
        const std::vector<std::string_view> parts = split(text, '/');
        if (parts.size() != 4 && parts.size() != 5)
            line.fail(quoted(text) +
                      " should be section/tune/under/backs or section/tune/under/backs/softer");
        if (!track_.sections.contains(parts[0])) line.fail("there is no section " + std::string(parts[0]));
        const double backs = line.toNumber(parts[3], "how many backs play");
        if (backs < 0 || backs > static_cast<double>(track_.backs.size()))
            line.fail("the track has only " + std::to_string(track_.backs.size()) + " backs");
        track_.form.push_back({std::string(parts[0]), readPlayer(line, parts[1]), readPlayer(line, parts[2]),
                               static_cast<int>(backs),
                               parts.size() == 5 ? line.toNumber(parts[4], "how much softer") : 0});
    }
    Musician readPlayer(const Line& line, std::string_view text) const {
        if (text == "-") return {};
        const std::string_view name = text.substr(0, text.find_first_of("',"));
        Musician player{readInstrument(line, name), 0};
        for (char sign : text.substr(name.size())) player.octave += sign == '\'' ? 1 : -1;
        return player;
    }
    std::string readInstrument(const Line& line, std::string_view name) const {
        if (!band_.find(name)) line.fail("there is no instrument " + std::string(name));
        return std::string(name);
    }

    const Band& band_;
    Track track_;
    std::optional<Scale> scale_;
};
}  // namespace

double Track::secondsAt(double unit) const {
    const double pair = std::floor(unit / 2), within = unit - 2 * pair;
    const double swung = within < 1 ? 2 * swing * within : 2 * (swing + (1 - swing) * (within - 1));
    return (2 * pair + swung) * 60 / unitsInMinute;
}

double Track::seconds() const {
    int bars = 0;
    for (const Passage& passage : form) bars += sections.find(passage.section)->second.bars;
    return bars * unitsInBar * 60 / unitsInMinute;
}

Track readScore(const std::string& file, std::string_view text, const Band& band) {
    return ScoreReader(band).read(file, text);
}
