#include "tables/TableFile.h"

#include "engine/data/Files.h"
#include "engine/data/Json.h"
#include "engine/data/Log.h"

Value readTableFile(const std::string& name) {
    const auto text = readResource("tables/" + name + ".json");
    if (!text) broken("The data table " + name + ".json is missing");
    JsonResult file = readJson(*text);
    if (!file.error.empty()) broken(name + ".json: " + file.error);
    return std::move(file.value);
}

TableFile::TableFile(std::string name, const Value& rows) : name_(std::move(name)) {
    for (const auto& [id, row] : rows.record()) {
        if (!row.isRecord())
            note(id, {wrongKind(row, "record")});
        else if (row.has("levels"))
            addFamily(id, row);
        else
            rows_.push_back({id, 1, row});
    }
}

void TableFile::addFamily(const std::string& id, const Value& family) {
    for (const auto& [key, part] : family.record())
        if (key != "common" && key != "levels")
            note(id, {key + ": stands beside \"levels\", not in \"common\""});
    if (!family["common"].isRecord()) note(id, {"common: " + wrongKind(family["common"], "record")});
    if (family["levels"].size() == 0) note(id, {"levels: there are none"});
    const auto add = [&](const std::string& rowId, const Value& own, int level) {
        if (!own.isRecord()) note(rowId, {wrongKind(own, "record")});
        Value row = family["common"];
        for (const auto& [field, value] : own.record()) {
            if (&own[field] != &value) note(rowId, {field + ": given twice"});
            row.set(field, value);
        }
        rows_.push_back({rowId, level, std::move(row)});
    };
    int level = 0;
    for (const Value& own : family["levels"].list()) {
        ++level;
        add(id + std::to_string(level), own, level);
    }
    for (const auto& [rowId, own] : family["levels"].record()) add(rowId, own, ++level);
}

void TableFile::note(const std::string& id, const std::vector<std::string>& problems) {
    for (const std::string& problem : problems)
        problems_ += "\n" + name_ + ".json: " + (id.empty() ? "" : "\"" + id + "\": ") + problem;
}

void TableFile::finish() const {
    if (!problems_.empty()) broken("A data table is not as it should be:" + problems_);
}
