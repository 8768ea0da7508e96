#include "tables/WordLanguage.h"

#include "engine/data/Log.h"
#include "tables/TableFile.h"

namespace {
struct WordRow : Words {
    std::string mainID;
};
const Fields<WordRow> fields([](auto& row) {
    row.need("CN", &WordRow::CN);
    row.need("EN", &WordRow::EN);
});
const Table<WordRow> words([] { return readTable("WordLanguage", fields); });
}  // namespace

const std::string& WordLanguage(std::string_view key) {
    if (const WordRow* found = words.find(key)) return *found;
    static const std::string none;
    logError("no word is called " + std::string(key));
    return none;
}
