#pragma once
// A piece of data whose shape only its reader knows: what a JSON file, a level module or the save file holds.
// Reading never fails: what is missing or of another kind gives the fallback, so that readers of foreign data
// stay short. Records keep the order in which their keys were written.

#include <cstddef>
#include <string>
#include <string_view>
#include <utility>
#include <variant>
#include <vector>

class Value {
 public:
    using List = std::vector<Value>;
    using Entry = std::pair<std::string, Value>;
    using Record = std::vector<Entry>;

    Value() = default;
    Value(bool flag) : held_(flag) {}
    Value(double number) : held_(number) {}
    Value(int number) : held_(static_cast<double>(number)) {}
    Value(std::string text) : held_(std::move(text)) {}
    Value(const char* text) : held_(std::string(text)) {}
    Value(List list) : held_(std::move(list)) {}
    Value(Record record) : held_(std::move(record)) {}

    bool isNothing() const { return held_.index() == 0; }
    bool isFlag() const { return std::holds_alternative<bool>(held_); }
    bool isNumber() const { return std::holds_alternative<double>(held_); }
    bool isText() const { return std::holds_alternative<std::string>(held_); }
    bool isList() const { return std::holds_alternative<List>(held_); }
    bool isRecord() const { return std::holds_alternative<Record>(held_); }
    bool isLike(const Value& other) const { return held_.index() == other.held_.index(); }
    // For messages: "nothing", "flag", "number", "text", "list" or "record".
    const char* kindName() const;

    bool flag(bool fallback = false) const;
    double number(double fallback = 0) const;
    // Rounded towards zero; the fallback also for numbers that no int holds.
    int integer(int fallback = 0) const;
    // Empty when this is no text, list or record.
    const std::string& text() const;
    const List& list() const;
    const Record& record() const;

    // The number of entries of a list or record, else 0.
    std::size_t size() const;
    // Nothing when absent.
    const Value& operator[](std::string_view key) const;
    const Value& operator[](std::size_t index) const;
    bool has(std::string_view key) const { return !(*this)[key].isNothing(); }

    // Turns this into a record (or list) first when it is something else.
    Value& at(std::string_view key);
    void set(std::string_view key, Value value) { at(key) = std::move(value); }
    void erase(std::string_view key);
    void append(Value value);
    Record& editRecord();
    List& editList();

    bool operator==(const Value&) const = default;

 private:
    std::variant<std::monostate, bool, double, std::string, List, Record> held_;
};
