#pragma once
// One table of the game's fixed data: rows by id, read from res/tables when somebody first asks and unchanged
// from then on. docs/tables.md tells how a table is written and added.

#include <map>
#include <optional>
#include <string>
#include <string_view>

template <class Row>
class Table {
 public:
    // In the order of the ids, so that a seeded battle that draws among them repeats exactly.
    using Rows = std::map<std::string, Row, std::less<>>;

    constexpr explicit Table(Rows (*load)()) : load_(load) {}

    // For hot paths: the row itself, or null.
    const Row* find(std::string_view id) const {
        const auto found = all().find(id);
        return found == all().end() ? nullptr : &found->second;
    }
    const Rows& all() const {
        if (!rows_) rows_ = load_();
        return *rows_;
    }

    // Copies, which the caller may change.
    std::optional<Row> get(std::string_view id) const {
        const Row* row = find(id);
        return row ? std::optional<Row>(*row) : std::nullopt;
    }
    Rows getAll() const { return all(); }

 private:
    Rows (*load_)();
    mutable std::optional<Rows> rows_;
};
