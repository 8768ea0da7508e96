/*
 * Reads look for the wanted kind in the variant and otherwise hand back a fallback or a shared
 * empty constant, so lookups can be chained through data that is absent. Edits go through
 * editRecord() and editList(), which discard a value of another kind and start an empty container.
 */
#include "engine/data/Value.h"

#include <algorithm>
#include <cmath>
#include <limits>

namespace {
const Value nothing;

// Returns a reference to one of its arguments, so `other` must outlive the result: hence the
// constants below.
template <class Held, class Variant>
const Held& heldOr(const Variant& held, const Held& other) {
    const Held* found = std::get_if<Held>(&held);
    return found ? *found : other;
}

const std::string noText;
const Value::List noList;
const Value::Record noRecord;
}  // namespace

const char* Value::kindName() const {
    // Must stand in the order of the alternatives of held_, whose index picks the name.
    static const char* const names[] = {"nothing", "flag", "number", "text", "list", "record"};
    return names[held_.index()];
}

bool Value::flag(bool fallback) const { return heldOr(held_, fallback); }

double Value::number(double fallback) const { return heldOr(held_, fallback); }

int Value::integer(int fallback) const {
    // The bounds lie one beyond those of int and are themselves excluded: 2147483647.9 gives
    // 2147483647, but 2147483648 gives the fallback, and so does NaN, which fails both
    // comparisons.
    const double value = number(fallback);
    const bool fits =
        value > std::numeric_limits<int>::min() - 1.0 && value < std::numeric_limits<int>::max() + 1.0;
    return fits ? static_cast<int>(value) : fallback;
}

const std::string& Value::text() const { return heldOr(held_, noText); }
const Value::List& Value::list() const { return heldOr(held_, noList); }
const Value::Record& Value::record() const { return heldOr(held_, noRecord); }

std::size_t Value::size() const { return isList() ? list().size() : record().size(); }

const Value& Value::operator[](std::string_view key) const {
    const Record& entries = record();
    const auto found =
        std::find_if(entries.begin(), entries.end(), [&](const Entry& e) { return e.first == key; });
    return found == entries.end() ? nothing : found->second;
}

const Value& Value::operator[](std::size_t index) const {
    return index < list().size() ? list()[index] : nothing;
}

Value& Value::at(std::string_view key) {
    Record& entries = editRecord();
    for (Entry& entry : entries)
        if (entry.first == key) return entry.second;
    // The reference holds only until another key is added, which may move the entries.
    return entries.emplace_back(std::string(key), Value()).second;
}

void Value::erase(std::string_view key) {
    // Without the check, editRecord() would turn a value of another kind into an empty record.
    if (isRecord()) std::erase_if(editRecord(), [&](const Entry& e) { return e.first == key; });
}

void Value::append(Value value) { editList().push_back(std::move(value)); }

Value::Record& Value::editRecord() {
    if (!isRecord()) held_ = Record();
    return std::get<Record>(held_);
}

Value::List& Value::editList() {
    if (!isList()) held_ = List();
    return std::get<List>(held_);
}
