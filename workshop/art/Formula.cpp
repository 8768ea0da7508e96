/*
 * Solves the formulas that stand in braces inside a text. filled copies the plain stretches and
 * replaces each brace with the value of a name or, failing that, with the result of formula, which
 * runs a Reader over it. The Reader descends from comparison through sum and product to single,
 * each level cutting what it has read from the front of rest_. All reckoning is in double, and
 * text that cannot be read ends in a Fault that quotes the formula.
 */
#include "Formula.h"

#include <algorithm>
#include <array>
#include <charconv>
#include <cmath>
#include <cstdint>
#include <numbers>

#include "Fault.h"

// Goes from the innermost level outwards; inside one level the first entry of a name wins. The
// pointer leads into that level's own list and lasts only as long as the entry does.
const std::string* Names::find(std::string_view name) const {
    for (const Names* level = this; level; level = level->outer)
        for (const auto& [key, value] : level->own)
            if (key == name) return &value;
    return nullptr;
}

namespace {
double radians(double degrees) { return degrees * std::numbers::pi / 180; }

// An S-curve, flat at both ends: ramp(0, 10, 2.5) has t = .25 and gives .0625 * 2.5 = .15625. The
// two bounds must differ, as their distance is the divisor.
double ramp(double from, double to, double x) {
    const double t = std::clamp((x - from) / (to - from), 0.0, 1.0);
    return t * t * (3 - 2 * t);
}

// Depends on the seed alone, so a picture comes out the same each time. Seeds count in
// thousandths: 1 and 1.0001 give the same number. The last shift keeps 53 bits, as many as a
// double holds exactly, so the result stays below 1.
double scattered(double seed) {
    auto bits = static_cast<std::uint64_t>(std::llround(seed * 1000)) + 0x9e3779b97f4a7c15u;
    bits = (bits ^ (bits >> 30)) * 0xbf58476d1ce4e5b9u;
    bits = (bits ^ (bits >> 27)) * 0x94d049bb133111ebu;
    return static_cast<double>((bits ^ (bits >> 31)) >> 11) * 0x1p-53;
}

using Arguments = std::array<double, 3>;
struct Function {
    std::string_view name;
    std::size_t count;
    double (*call)(const Arguments&);
};
// The count tells called how many arguments to read; it may not exceed the size of Arguments.
constexpr Function functions[] = {
    {"sin", 1, [](const Arguments& a) { return std::sin(radians(a[0])); }},
    {"cos", 1, [](const Arguments& a) { return std::cos(radians(a[0])); }},
    {"sqrt", 1, [](const Arguments& a) { return std::sqrt(a[0]); }},
    {"abs", 1, [](const Arguments& a) { return std::abs(a[0]); }},
    {"floor", 1, [](const Arguments& a) { return std::floor(a[0]); }},
    {"rand", 1, [](const Arguments& a) { return scattered(a[0]); }},
    {"min", 2, [](const Arguments& a) { return std::min(a[0], a[1]); }},
    {"max", 2, [](const Arguments& a) { return std::max(a[0], a[1]); }},
    {"pow", 2, [](const Arguments& a) { return std::pow(a[0], a[1]); }},
    {"mix", 3, [](const Arguments& a) { return a[0] + (a[1] - a[0]) * a[2]; }},
    {"ramp", 3, [](const Arguments& a) { return ramp(a[0], a[1], a[2]); }},
};

// Reads one formula from left to right; each method takes what binds tighter than its caller.
class Reader {
 public:
    // Text and names are only referred to, so both must outlive the Reader.
    Reader(std::string_view text, const Names& names) : whole_(text), rest_(text), names_(names) {}

    double all() {
        const double value = comparison();
        // A complete formula may still leave something over: "2 3" gives 2 and fails at the 3.
        if (!next().empty()) fail("unexpected '" + std::string(rest_) + "'");
        return value;
    }

 private:
    // Chains run from left to right on the 1 or 0 of the step before: 3>2>1 becomes 1>1, which is
    // 0.
    double comparison() {
        double left = sum();
        while (true) {
            // The signs of two characters must be tried first; otherwise "<" would match the start
            // of "<=" and leave "=" where a number is due.
            if (take("<="))
                left = left <= sum();
            else if (take(">="))
                left = left >= sum();
            else if (take("=="))
                left = left == sum();
            else if (take("<"))
                left = left < sum();
            else if (take(">"))
                left = left > sum();
            else
                return left;
        }
    }
    double sum() {
        double left = product();
        while (true) {
            if (take("+"))
                left += product();
            else if (take("-"))
                left -= product();
            else
                return left;
        }
    }
    // Equal ranks go from left to right: 12/2*3 is 18. The rest from % has the sign of the left
    // side and may be a fraction: -7%3 is -1, 7.5%2 is 1.5.
    double product() {
        double left = single();
        while (true) {
            if (take("*"))
                left *= single();
            else if (take("/"))
                left /= single();
            else if (take("%"))
                left = std::fmod(left, single());
            else
                return left;
        }
    }
    double single() {
        if (take("-")) return -single();
        if (take("(")) {
            const double value = comparison();
            expect(")");
            return value;
        }
        // from_chars skips no blanks itself, so next has to do it. It stops where the number ends:
        // "3*w" leaves "*w" for product.
        const std::string_view text = next();
        double number = 0;
        const auto [end, error] = std::from_chars(text.data(), text.data() + text.size(), number);
        if (error == std::errc()) {
            rest_.remove_prefix(static_cast<std::size_t>(end - text.data()));
            return number;
        }
        return named();
    }
    double named() {
        std::size_t length = 0;
        while (length < rest_.size() &&
               (std::isalnum(static_cast<unsigned char>(rest_[length])) || rest_[length] == '_'))
            ++length;
        const std::string_view name = rest_.substr(0, length);
        rest_.remove_prefix(length);
        // A bracket after the name, even after blanks, makes it a call, whatever Names holds under
        // that name.
        if (take("(")) return called(name);
        const std::string* value = names_.find(name);
        if (!value)
            fail(name.empty() ? "a number or name is missing" : "nobody gives '" + std::string(name) + "'");
        // A value must be a plain number here; one such as "w+1" is not solved in turn but fails.
        double number = 0;
        const auto [end, error] = std::from_chars(value->data(), value->data() + value->size(), number);
        if (error != std::errc() || end != value->data() + value->size())
            fail("'" + std::string(name) + "' is '" + *value + "', no number");
        return number;
    }
    double called(std::string_view name) {
        const Function* function = std::ranges::find(functions, name, &Function::name);
        if (function == std::end(functions)) fail("no function '" + std::string(name) + "'");
        Arguments arguments{};
        for (std::size_t i = 0; i < function->count; ++i) {
            // Too few arguments fail here for want of a comma, too many at the closing bracket:
            // min(1,2,3) stops at the second comma.
            if (i) expect(",");
            arguments[i] = comparison();
        }
        expect(")");
        return function->call(arguments);
    }

    std::string_view next() {
        while (!rest_.empty() && std::isspace(static_cast<unsigned char>(rest_.front())))
            rest_.remove_prefix(1);
        return rest_;
    }
    bool take(std::string_view sign) {
        if (!next().starts_with(sign)) return false;
        rest_.remove_prefix(sign.size());
        return true;
    }
    void expect(std::string_view sign) {
        if (!take(sign)) fail("'" + std::string(sign) + "' is missing");
    }
    [[noreturn]] void fail(const std::string& what) const {
        throw Fault("formula '" + std::string(whole_) + "': " + what);
    }

    std::string_view whole_, rest_;
    const Names& names_;
};
}  // namespace

double formula(std::string_view text, const Names& names) { return Reader(text, names).all(); }

std::string filled(std::string_view text, const Names& names) {
    std::string result;
    while (true) {
        const std::size_t open = text.find('{');
        result += text.substr(0, open);
        if (open == std::string_view::npos) return result;
        const std::size_t close = text.find('}', open);
        if (close == std::string_view::npos) throw Fault("'}' is missing in '" + std::string(text) + "'");
        const std::string_view inside = text.substr(open + 1, close - open - 1);
        // The whole inside is tried as a name first, so that words work too: with colour=red,
        // "m-{colour}" becomes "m-red", while formula would insist on a number. With w=20, "{w-6}"
        // is no name and is solved to 14.
        const std::string* value = names.find(inside);
        result += value ? *value : shortNumber(formula(inside, names));
        text.remove_prefix(close + 1);
    }
}

std::string shortNumber(double value) {
    // Three decimals at most, and to_chars adds no needless zeros: 1/3 becomes 0.333 and 2.50
    // becomes 2.5.
    value = std::round(value * 1000) / 1000;
    if (value == 0) return "0";  // also for -0
    std::array<char, 32> digits;
    const auto end = std::to_chars(digits.data(), digits.data() + digits.size(), value).ptr;
    return {digits.data(), end};
}
