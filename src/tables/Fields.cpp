/*
 * Turns loosely typed data into the fields of a row and says in words what does not fit; an empty
 * answer from readForm or set means success. FieldList keeps a reader for each field: read fills a
 * row and gathers all problems, set and change touch one field, and replaceAll hands its problems
 * to broken. Rows come as void*, so the caller must pass the row type for which the list was made.
 */
#include "tables/Fields.h"

#include <algorithm>
#include <cmath>

#include "engine/data/Log.h"

std::string wrongKind(const Value& value, const char* wanted) {
    return std::string(wanted) + " expected, not " + value.kindName();
}
std::string wrongLength(const Value& value, std::size_t wanted) {
    return std::to_string(wanted) + " entries expected, not " + std::to_string(value.size());
}
// Calls nest, so a mistake deep in a list reads like "entry 2: entry 1: whole number expected".
std::string inEntry(const std::string& entry, const std::string& problem) {
    return problem.empty() ? "" : "entry " + entry + ": " + problem;
}

std::string readForm(const Value& value, double& place) {
    if (!value.isNumber()) return wrongKind(value, "number");
    place = value.number();
    return "";
}

std::string readForm(const Value& value, int& place) {
    if (!value.isNumber()) return wrongKind(value, "whole number");
    place = value.integer();
    // No int equals 2.5, so fractions are refused, though place has been written by then.
    return place == value.number() ? "" : "whole number expected";
}

std::string readForm(const Value& value, bool& place) {
    if (!value.isFlag()) return wrongKind(value, "flag");
    place = value.flag();
    return "";
}

std::string readForm(const Value& value, std::string& place) {
    if (!value.isText()) return wrongKind(value, "text");
    place = value.text();
    return "";
}

std::string readForm(const Value& value, Value& place) {
    place = value;
    return "";
}

std::string readForm(const Value& value, std::vector<AttributeChange>& place) {
    if (!value.isRecord()) return wrongKind(value, "record");
    // Without this a replaced list would grow onto the old one.
    place.clear();
    for (const auto& [name, change] : value.record()) {
        const auto attribute = attributeNamed(name);
        if (!attribute) return "no attribute is called " + name;
        AttributeChange& added = place.emplace_back();
        added.attribute = *attribute;
        if (std::string problem = readParts(change, added.kind, added.value); !problem.empty())
            return inEntry(name, problem);
    }
    return "";
}

void FieldList::add(std::string name, bool needed, Read read, Number number) {
    // A name stands in the list once: may followed by need for the same name leaves one field,
    // needed.
    std::erase_if(fields_, [&](const Field& field) { return field.name == name; });
    fields_.push_back({std::move(name), needed, std::move(read), std::move(number)});
}

const FieldList::Field* FieldList::find(std::string_view name) const {
    const auto found =
        std::find_if(fields_.begin(), fields_.end(), [&](const Field& f) { return f.name == name; });
    return found == fields_.end() ? nullptr : &*found;
}

bool FieldList::has(std::string_view field) const { return find(field) != nullptr; }

std::string FieldList::set(void* row, std::string_view field, const Value& value) const {
    const Field* found = find(field);
    return found ? found->read(value, row) : "unknown field";
}

std::string FieldList::change(void* row, std::string_view field, const Value& change) const {
    const Field* found = find(field);
    // Texts, flags, lists and attributes have no getter, so for them even [1, v] is read as a
    // plain new value.
    if (!found || !found->number.get || !change.isList()) return set(row, field, change);
    Change how;
    if (std::string problem = readParts(change, how.kind, how.value); !problem.empty()) return problem;
    const double changed = how.of(found->number.get(row));
    // A whole 3 changed by [1, 15000] gives 4.5, floored to 4; unfloored, the int reader would
    // refuse it.
    return found->read(found->number.isWhole ? std::floor(changed) : changed, row);
}

std::vector<std::string> FieldList::read(const Value& record, void* row) const {
    std::vector<std::string> problems;
    const auto note = [&](const std::string& field, const std::string& problem) {
        if (!problem.empty()) problems.push_back(field + ": " + problem);
    };
    // A lookup by name leads to one entry, so a repeated name shows by its different address; it
    // is reported and not set.
    for (const auto& [name, value] : record.record())
        note(name, &record[name] == &value ? set(row, name, value) : "given twice");
    // A field whose value was wrong still counts as given and is not reported as missing too.
    for (const Field& field : fields_)
        if (field.needed && !record.has(field.name)) note(field.name, "missing");
    return problems;
}

void FieldList::replaceAll(void* row, const Value& changes) const {
    // This goes through set, not change, so [1, 12000] for a number field is refused here.
    for (const auto& [field, value] : changes.record())
        if (std::string problem = set(row, field, value); !problem.empty())
            broken("replaceFields() - " + field + ": " + problem);
}
