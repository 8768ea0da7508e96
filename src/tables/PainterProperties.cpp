/*
 * Reads the pictures of a comic, which the file keeps in groups, into one flat list and remembers
 * where each group ends. comic() does this at the first call of whichever function comes first.
 * Groups and pictures are both counted from 1 by the callers, and pictures are counted on through
 * all groups.
 */
#include "tables/PainterProperties.h"

#include "engine/data/Log.h"
#include "tables/TableFile.h"

namespace PainterProperties {
static std::string readForm(const Value& value, Row& place) {
    static const Fields<Row> fields([](auto& row) {
        row.need("ShowType", &Row::ShowType);
        row.need("Path", &Row::Path);
        row.need("Pos_X", &Row::Pos_X);
        row.need("Pos_Y", &Row::Pos_Y);
        row.need("Time", &Row::Time);
        row.may("Scale", &Row::Scale);
    });
    return fields.readInner(value, place);
}

namespace {
struct Comic {
    std::vector<Row> rows;
    // Number of pictures up to the end of each group: groups of 3 and 2 pictures give 3 and 5.
    std::vector<int> ends;
};

// The file is a list of groups, each a list of pictures.
const Comic& comic() {
    static const Comic read = [] {
        Comic made;
        const Value file = readTableFile("PainterProperties");
        for (const Value& group : file.list()) {
            for (const Value& picture : group.list())
                if (std::string problem = readForm(picture, made.rows.emplace_back()); !problem.empty())
                    broken("PainterProperties.json: picture " + std::to_string(made.rows.size()) + ": " +
                           problem);
            made.ends.push_back(static_cast<int>(made.rows.size()));
        }
        return made;
    }();
    return read;
}
}  // namespace

int getGroup() { return static_cast<int>(comic().ends.size()); }
// Gives the index of the group's last picture, not how many it has: 5 for the second group of 3
// and 2. at() throws when the group is outside 1 to getGroup().
int getPageNum(int group) { return comic().ends.at(group - 1); }
// Null outside the list, so a caller can count upwards until nothing comes.
const Row* get(int index) {
    const std::vector<Row>& rows = comic().rows;
    return index >= 1 && index <= static_cast<int>(rows.size()) ? &rows[index - 1] : nullptr;
}
}  // namespace PainterProperties
