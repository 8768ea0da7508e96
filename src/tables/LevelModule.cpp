/*
 * Reads the notation of level modules into a Value and writes a Value in the same notation. Reader
 * goes through the text once from front to back: module() takes statement after statement, value()
 * and table() call each other for nested tables, and variables_ keeps what has been named so far.
 * Any problem leaves the reader as a Fault, which readLevelModule() turns into the error text of
 * its result. The writing half, written() and quoted(), shares the table of escapes with the
 * reader.
 */
#include "tables/LevelModule.h"

#include <algorithm>
#include <charconv>
#include <cmath>
#include <map>
#include <optional>

namespace {
struct Fault {
    std::string problem;
};

// Plain ASCII whatever the locale, with "_" as a letter. A key with other characters, such as
// Chinese ones, has to be written as ["key"].
bool isLetter(char c) { return (c >= 'a' && c <= 'z') || (c >= 'A' && c <= 'Z') || c == '_'; }
bool isDigit(char c) { return c >= '0' && c <= '9'; }

bool isName(std::string_view text) {
    return !text.empty() && isLetter(text[0]) &&
           std::ranges::all_of(text, [](char c) { return isLetter(c) || isDigit(c); });
}

// The code behind the backslash, then the character it stands for. text() searches by the first,
// quoted() by the second.
constexpr std::pair<char, char> escapes[] = {{'n', '\n'},  {'t', '\t'}, {'r', '\r'},
                                             {'\\', '\\'}, {'"', '"'},  {'\'', '\''}};

class Reader {
 public:
    explicit Reader(std::string_view text) : rest_(text) {}

    // Words other than "local" and "return" are taken as the variable of an assignment. A text
    // without a return ends in name() with "a statement expected, but the file ends".
    Value module() {
        for (;;) {
            const std::string word = name("a statement");
            if (word == "return") return finish();
            if (word == "local")
                define();
            else
                assign(word);
        }
    }

 private:
    // variable() hands out a copy, whereas Lua would share the table. A change made after that
    // would be missing from the copy, so `used` makes assign() refuse it.
    struct Variable {
        Value value;
        bool used = false;  // it is part of another table now, as it was then
    };
    // value() and table() call each other, so without a limit a long run of "{" could use up the
    // stack. The outermost table has depth 1; the 51st level fails.
    static constexpr int deepest = 50;

    void define() {
        const std::string word = name("a name");
        expect('=');
        Value value = this->value(0);
        // Stored after its value has been read, so `local a = a` fails unless a was known before.
        // A second `local` of the same name replaces the value and clears `used`.
        variables_[word] = {std::move(value)};
    }

    void assign(const std::string& word) {
        const auto found = variables_.find(word);
        if (found == variables_.end()) fail("\"" + word + "\" is not known here");
        if (found->second.used) fail("\"" + word + "\" is in use already and can't change any more");
        // Both `map.key` and `map["key"]` are taken. bracketKey() starts behind the "[", hence the
        // expect() before it.
        const std::string key = take('.') ? name("a name") : (expect('['), bracketKey());
        expect('=');
        Value& table = found->second.value;
        if (table.has(key)) fail("\"" + key + "\" stands twice");
        // table() reads `{}` as an empty list, so without this exception nothing could be assigned
        // after `local map = {}`.
        const bool isEmpty = table.isList() && table.size() == 0;
        if (!table.isRecord() && !isEmpty) fail("\"" + word + "\" is a " + table.kindName());
        // The reference stays valid while the value is read, as value() adds no variables. `a.b =
        // a` stores a as it was before this line and closes it to further changes.
        table.set(key, value(0));
    }

    Value finish() {
        Value result = variable(name("a name"));
        skipBlanks();
        if (!rest_.empty()) fail("nothing may follow the return");
        return result;
    }

    // The first character decides the kind. At the end of the text peek() gives '\0', which falls
    // through to name() and its message.
    Value value(int depth) {
        skipBlanks();
        const char next = peek();
        if (next == '{') return table(depth + 1);
        if (next == '"' || next == '\'') return text();
        if (isDigit(next) || next == '-') return number();
        const std::string word = name("a value");
        if (word == "true" || word == "false") return word == "true";
        return variable(word);
    }

    Value variable(const std::string& word) {
        const auto found = variables_.find(word);
        if (found == variables_.end()) fail("\"" + word + "\" is not known here");
        found->second.used = true;
        return found->second.value;
    }

    Value table(int depth) {
        if (depth > deepest) fail("tables are nested too deeply");
        expect('{');
        Value::Record record;
        Value::List list;
        // Checking for "}" before each entry allows a separator behind the last one: `{1, 2,}` has
        // two items.
        while (!take('}')) {
            if (std::optional<std::string> key = entryKey()) {
                if (std::ranges::count(record, *key, &Value::Entry::first) > 0)
                    fail("\"" + *key + "\" stands twice");
                record.emplace_back(std::move(*key), value(depth));
            } else {
                list.push_back(value(depth));
            }
            // Checked after each entry, so `{a = 1, 2}` fails at the 2, the first entry of the
            // other kind.
            if (!record.empty() && !list.empty()) fail("a table holds either named or plain values");
            if (!take(',') && !take(';') && (skipBlanks(), peek() != '}')) fail("\",\" or \"}\" expected");
        }
        return record.empty() ? Value(std::move(list)) : Value(std::move(record));
    }

    // `k =` or `["k"] =`; nothing, with nothing read, before a plain value.
    std::optional<std::string> entryKey() {
        if (take('[')) {
            std::string key = bracketKey();
            expect('=');
            return key;
        }
        if (!isLetter(peek())) return std::nullopt;
        // A name may be a key or a plain value, and just the "=" behind it tells. In `{a, b}` the
        // name a is read, no "=" follows, and the reader goes back for value() to read it again.
        // line_ goes back too, since take() may have passed line ends that would be counted twice.
        const auto [rest, line] = std::pair(rest_, line_);
        std::string key = name("a name");
        if (take('=')) return key;
        rest_ = rest, line_ = line;
        return std::nullopt;
    }

    std::string bracketKey() {
        skipBlanks();
        if (peek() != '"' && peek() != '\'') fail("a quoted key expected");
        std::string key = text();
        expect(']');
        return key;
    }

    // Must be called at a quote, which both callers check first. The other kind of quote may stand
    // inside without a backslash.
    std::string text() {
        const char quote = next();
        std::string result;
        for (;;) {
            const char c = peek();
            // peek() gives '\0' at the end, so the end needs a test of its own. The line end is
            // not consumed, so the message names the line of the text.
            if (rest_.empty() || c == '\n') fail("a text does not end");
            next();
            if (c == quote) return result;
            if (c != '\\') {
                result += c;
                continue;
            }
            const char code = rest_.empty() ? '\0' : next();
            const auto escape = std::ranges::find(escapes, code, &std::pair<char, char>::first);
            if (escape == std::end(escapes)) fail(std::string("unknown escape \\") + code);
            result += escape->second;
        }
    }

    double number() {
        double result = 0;
        const auto [end, error] = std::from_chars(rest_.data(), rest_.data() + rest_.size(), result);
        // from_chars() also takes "-inf" and "-nan", which isfinite() turns away; "1e999" is out
        // of range and comes back as an error.
        if (error != std::errc() || !std::isfinite(result)) fail("a number expected");
        rest_.remove_prefix(end - rest_.data());
        // from_chars() stops at the first character that doesn't fit. Without this, "0x10" would
        // be read as 0 and "1.2.3" as 1.2, with the rest left over.
        if (isLetter(peek()) || peek() == '.') fail("a number ends in \"" + std::string(1, peek()) + "\"");
        return result;
    }

    std::string name(const char* wanted) {
        skipBlanks();
        std::size_t length = 0;
        while (length < rest_.size() && (isLetter(rest_[length]) || (length > 0 && isDigit(rest_[length]))))
            ++length;
        if (length == 0) fail(std::string(wanted) + " expected" + found());
        const std::string result(rest_.substr(0, length));
        rest_.remove_prefix(length);
        return result;
    }

    void expect(char wanted) {
        if (!take(wanted)) fail(std::string("\"") + wanted + "\" expected" + found());
    }
    // Blanks and comments are skipped even when the answer is false, so a caller may peek() at the
    // next character straight away.
    bool take(char wanted) {
        skipBlanks();
        if (peek() != wanted) return false;
        next();
        return true;
    }
    std::string found() const {
        return rest_.empty() ? ", but the file ends" : ", not \"" + std::string(1, rest_[0]) + "\"";
    }

    void skipBlanks() {
        while (!rest_.empty()) {
            if (rest_.starts_with("--"))
                rest_.remove_prefix(std::min(rest_.find('\n'), rest_.size()));
            else if (std::string_view(" \t\r\n").find(rest_[0]) != std::string_view::npos)
                next();
            else
                return;
        }
    }
    char peek() const { return rest_.empty() ? '\0' : rest_[0]; }
    // Needs unread text. Line ends must be consumed here and not by remove_prefix(), or line_
    // falls behind.
    char next() {
        const char c = rest_[0];
        if (c == '\n') ++line_;
        rest_.remove_prefix(1);
        return c;
    }
    [[noreturn]] void fail(const std::string& problem) const {
        throw Fault{"line " + std::to_string(line_) + ": " + problem};
    }

    // A view of the caller's text, which has to outlive the reader.
    std::string_view rest_;
    int line_ = 1;
    std::map<std::string, Variable> variables_;
};

// A single quote needs no backslash between double ones. Line ends become \n, as text() accepts
// none inside a text.
std::string quoted(const std::string& text) {
    std::string result = "\"";
    for (const char c : text) {
        const auto escape = std::ranges::find(escapes, c, &std::pair<char, char>::second);
        if (escape != std::end(escapes) && c != '\'')
            result += '\\', result += escape->first;
        else
            result += c;
    }
    return result + '"';
}

std::string written(double number) {
    char digits[32];
    return std::string(digits, std::to_chars(digits, digits + sizeof digits, number).ptr);
}

// isInside is false for the outermost value alone, which is what spreads a record over several
// lines: a = {2, 3} and b = 1 each get one, with the inner list kept together.
std::string written(const Value& value, bool isInside) {
    if (value.isFlag()) return value.flag() ? "true" : "false";
    if (value.isNumber()) return written(value.number());
    if (value.isText()) return quoted(value.text());
    std::string result;
    const char* const comma = isInside || value.isList() ? ", " : ",\n    ";
    for (const Value& item : value.list()) result += (result.empty() ? "" : comma) + written(item, true);
    // A copy, so that sorting leaves the value as it is. Keys are compared by bytes, so capitals
    // come before small letters.
    Value::Record entries = value.record();
    std::ranges::sort(entries, {}, &Value::Entry::first);
    for (const auto& [key, item] : entries)
        if (!item.isNothing())
            result += (result.empty() ? "" : comma) + (isName(key) ? key : "[" + quoted(key) + "]") + " = " +
                      written(item, true);
    return isInside || result.empty() || value.isList() ? "{" + result + "}" : "{\n    " + result + "\n}";
}
}  // namespace

LevelModuleResult readLevelModule(std::string_view text) {
    constexpr std::size_t longest = 250'000;  // ten times the fullest level
    if (text.size() > longest) return {{}, "longer than any level"};
    try {
        return {Reader(text).module(), ""};
    } catch (const Fault& fault) {
        return {{}, fault.problem};
    }
}

std::string mapIdOf(int level) {
    const std::string number = std::to_string(level);
    // Level 12 has two digits and gets two zeros: "A0012". More than four digits are not allowed,
    // as the unsigned count of zeros would wrap round.
    return "A" + std::string(4 - number.size(), '0') + number;
}

std::string levelModuleName(const std::string& mapId, int mode, const char* part) {
    return "maps.Map" + mapId + "-" + std::to_string(mode) + part;
}

std::string levelModuleFile(std::string_view moduleName) {
    // Cuts up to the first dot. Without a dot, npos + 1 is 0 and the whole name stays.
    return "levels/" + std::string(moduleName.substr(moduleName.find('.') + 1)) + ".lua";
}

std::string writeLevelValue(const Value& value) { return written(value, false); }
