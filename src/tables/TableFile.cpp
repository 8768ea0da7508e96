#include "tables/TableFile.h"

#include "engine/Files.h"
#include "engine/Json.h"
#include "engine/Log.h"

TableFile::TableFile(std::string name) : name_(std::move(name)) {
    const auto text = readResource("tables/" + name_ + ".json");
    if (!text) return;
    const JsonResult file = readJson(*text);
    if (!file.error.empty()) broken(name_ + ".json: " + file.error);
    if (!file.value.isRecord()) broken(name_ + ".json: a record of rows is expected");
    for (const auto& [id, row] : file.value.record()) {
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
    const auto add = [&](const std::string& rowId, const Value& own, int level) {
        Value row = family["common"];
        for (const auto& [field, value] : own.record()) row.set(field, value);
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
        problems_ += "\n" + name_ + ".json: \"" + id + "\": " + problem;
}

void TableFile::finish() const {
    if (!problems_.empty()) broken("A data table is not as it should be:" + problems_);
}
