#pragma once
// Reads res/tables/NAME.json into typed rows. A file that is not as it should be stops the start with one
// message that names file, id and field of everything wrong with it.

#include <string>
#include <vector>

#include "tables/Fields.h"
#include "tables/Table.h"

// The file as written.
Value readTableFile(const std::string& name);

class TableFile {
 public:
    TableFile(std::string name, const Value& rows);

    struct Entry {
        std::string id;
        int level;
        Value fields;
    };
    // One for each id; of a family that shares fields, one for each level.
    const std::vector<Entry>& rows() const { return rows_; }
    void note(const std::string& id, const std::vector<std::string>& problems);
    // Throws when anything was noted.
    void finish() const;

 private:
    void addFamily(const std::string& id, const Value& family);
    std::string name_;
    std::vector<Entry> rows_;
    std::string problems_;
};

// Further rules for a row: gets the fields as written and gives its problems.
using RowRules = std::vector<std::string> (*)(const Value& fields);

template <class Row>
typename Table<Row>::Rows readTable(const char* name, const Fields<Row>& fields, RowRules rules = nullptr,
                                    bool mayBeEmpty = false) {
    TableFile file(name, readTableFile(name));
    typename Table<Row>::Rows rows;
    for (const auto& [id, level, values] : file.rows()) {
        const auto [place, isNew] = rows.try_emplace(id);
        if (!isNew) file.note(id, {"this id stands twice"});
        Row& row = place->second;
        file.note(id, fields.read(values, &row));
        if (row.mainID.empty()) row.mainID = id;
        if constexpr (requires { row.level; })
            if (row.level == 0) row.level = level;
        if (rules) file.note(id, rules(values));
    }
    if (rows.empty() && !mayBeEmpty) file.note("", {"has no rows"});
    file.finish();
    return rows;
}

// For a file that is one record and not a table of them.
template <class Row>
Row readRecord(const char* name, const Fields<Row>& fields) {
    Row row;
    const Value values = readTableFile(name);
    TableFile file(name, {});
    file.note("", fields.read(values, &row));
    file.finish();
    return row;
}
