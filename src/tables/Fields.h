#pragma once
// The field list of a row type: the one place that says which fields a row has, of what form, and which it
// must have. It turns data into the typed row, names what is wrong with it, and changes fields by name.
// Included by the .cpp files of tables only.

#include <array>
#include <functional>
#include <map>
#include <optional>
#include <string>
#include <string_view>
#include <type_traits>
#include <vector>

#include "engine/data/Value.h"
#include "tables/Attributes.h"
#include "tables/Forms.h"
#include "tables/Words.h"

// readForm(value, place) puts a value into its place and returns what is wrong with it, or "". A struct gets
// its own readForm beside its table.
std::string readForm(const Value& value, double& place);
std::string readForm(const Value& value, int& place);
std::string readForm(const Value& value, bool& place);
std::string readForm(const Value& value, std::string& place);
std::string readForm(const Value& value, Value& place);
// {"speed": [1, 5000]}
std::string readForm(const Value& value, std::vector<AttributeChange>& place);

std::string wrongKind(const Value& value, const char* wanted);
std::string wrongLength(const Value& value, std::size_t wanted);
std::string inEntry(const std::string& entry, const std::string& problem);

// A list whose entries have different meanings: [chance, id].
template <class... Part>
std::string readParts(const Value& value, Part&... part) {
    if (!value.isList()) return wrongKind(value, "list");
    if (value.size() != sizeof...(part)) return wrongLength(value, sizeof...(part));
    std::string problem;
    std::size_t index = 0;
    const auto next = [&](auto& place) {
        if (problem.empty()) problem = inEntry(std::to_string(index + 1), readForm(value[index], place));
        ++index;
    };
    (next(part), ...);
    return problem;
}

template <class Item>
std::string readForm(const Value& value, std::optional<Item>& place) {
    return readForm(value, place.emplace());
}

template <class Item>
std::string readForm(const Value& value, std::vector<Item>& place) {
    if (!value.isList()) return wrongKind(value, "list");
    place.assign(value.size(), Item());
    for (std::size_t i = 0; i < place.size(); ++i)
        if (std::string problem = readForm(value[i], place[i]); !problem.empty())
            return inEntry(std::to_string(i + 1), problem);
    return "";
}

template <class Item, std::size_t length>
std::string readForm(const Value& value, std::array<Item, length>& place) {
    if (!value.isList()) return wrongKind(value, "list");
    if (value.size() != length) return wrongLength(value, length);
    for (std::size_t i = 0; i < length; ++i)
        if (std::string problem = readForm(value[i], place[i]); !problem.empty())
            return inEntry(std::to_string(i + 1), problem);
    return "";
}

template <class Item>
std::string readForm(const Value& value, std::map<std::string, Item>& place) {
    if (!value.isRecord()) return wrongKind(value, "record");
    place.clear();
    for (const auto& [key, item] : value.record())
        if (std::string problem = readForm(item, place[key]); !problem.empty()) return inEntry(key, problem);
    return "";
}

template <class Item>
std::string readForm(const Value& value, OneForEach<Item>& place) {
    if (value.isList() && value.size() > 0) return readForm(value, place.items);
    return readForm(value, place.items.front());
}

// What the field lists of all row types have in common.
class FieldList {
 public:
    // Each problem is "field: what is wrong".
    std::vector<std::string> read(const Value& record, void* row) const;
    // Puts a new value into one field; returns what is wrong with it, or "".
    std::string set(void* row, std::string_view field, const Value& value) const;
    // The same, but [1, v] and [0, v] change the number that a field holds: see Change. Whole numbers stay
    // whole, rounded down.
    std::string change(void* row, std::string_view field, const Value& change) const;
    bool has(std::string_view field) const;
    void replaceAll(void* row, const Value& changes) const;

 protected:
    using Read = std::function<std::string(const Value&, void* row)>;
    // What a field that holds a number holds now.
    struct Number {
        std::function<double(const void* row)> get;
        bool isWhole;
    };
    void add(std::string name, bool needed, Read read, Number number = {});

 private:
    struct Field {
        std::string name;
        bool needed;
        Read read;
        Number number{};
    };
    const Field* find(std::string_view name) const;
    std::vector<Field> fields_;
};

template <class Row>
class Fields : public FieldList {
 public:
    explicit Fields(void (*list)(Fields&)) { list(*this); }

    // For a record within a row: the first problem, or "".
    std::string readInner(const Value& record, Row& row) const {
        if (!record.isRecord()) return wrongKind(record, "record");
        const std::vector<std::string> problems = read(record, &row);
        return problems.empty() ? "" : problems.front();
    }
    // New values for some fields, as bonds have them. A wrong one is a broken invariant.
    void replace(Row& row, const Value& changes) const { replaceAll(&row, changes); }

    // A field that every row must have, and one that it may have. Named again, the later word counts.
    template <class Form, class Owner>
    void need(const char* name, Form Owner::*place) {
        put(name, place, true);
    }
    template <class Form, class Owner>
    void may(const char* name, Form Owner::*place) {
        put(name, place, false);
    }

 private:
    template <class Form, class Owner>
    void put(const char* name, Form Owner::*place, bool needed) {
        Number number{};
        if constexpr (std::is_same_v<Form, double> || std::is_same_v<Form, int>)
            number = {[place](const void* row) { return static_cast<const Row*>(row)->*place; },
                      std::is_same_v<Form, int>};
        const auto read = [place](const Value& value, void* row) {
            return readForm(value, static_cast<Row*>(row)->*place);
        };
        add(name, needed, read, number);
    }
    // An attribute also notes that the row has it: nothing can change one that a unit lacks.
    void put(const char* name, double Attributes::*place, bool needed) {
        add(name, needed, [place, attribute = *attributeNamed(name)](const Value& value, void* row) {
            Attributes& attributes = *static_cast<Row*>(row);
            attributes.give(attribute);
            return readForm(value, attributes.*place);
        });
    }
    // A text in both languages takes two fields, name_CN and name_EN.
    template <class Owner>
    void put(const char* name, Words Owner::*place, bool needed) {
        for (std::string Words::*language : {&Words::CN, &Words::EN}) {
            const char* ending = language == &Words::CN ? "_CN" : "_EN";
            add(std::string(name) + ending, needed, [place, language](const Value& value, void* row) {
                return readForm(value, static_cast<Row*>(row)->*place.*language);
            });
        }
    }
};
