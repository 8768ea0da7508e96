/*
 * Puts the drawn pictures together on sheets and writes an index that tells where each one lies.
 * write() sorts the orders into groups, lets orders with equal keys share a piece, packs each
 * group, and draws, on several threads, the sheets whose mark or file no longer fits. The order of
 * its steps matters: the old index is read and removed before the first sheet is drawn, the new
 * one is saved when all are done, and leftover files go last.
 */
#include "Album.h"

#include <algorithm>
#include <cstring>
#include <map>
#include <set>
#include <sstream>

#include "Packing.h"
#include "Together.h"
#include "engine/data/Files.h"
#include "engine/data/Json.h"

namespace fs = std::filesystem;

namespace {
constexpr int aloneFrom = 1'000'000;

// `*` stands for anything.
bool matches(std::string_view pattern, std::string_view name) {
    const std::size_t star = pattern.find('*');
    if (star == std::string_view::npos) return pattern == name;
    if (!name.starts_with(pattern.substr(0, star))) return false;
    for (std::size_t i = star; i <= name.size(); ++i)
        if (matches(pattern.substr(star + 1), name.substr(i))) return true;
    return false;
}

// Pictures that look the same share one piece of a sheet.
struct Piece {
    // Points into the orders given to write(), as Sheet::pieces points into its map of pieces;
    // neither may change while sheets are being drawn.
    const PictureOrder* order;
    Store::Part part;
    std::string sheet;
    Box box;
};
struct Sheet {
    std::string name;
    SheetSize size;
    std::vector<const Piece*> pieces;
    std::string mark;  // changes with anything on the sheet

    std::string file() const { return "sheets/" + name + ".qoi"; }
};

void layOut(const std::string& group, std::map<std::string, Piece>& pieces, std::vector<Sheet>& sheets) {
    std::vector<Box> boxes;
    for (const auto& [key, piece] : pieces) boxes.push_back({piece.part.width, piece.part.height});
    const std::vector<SheetSize> sizes = pack(boxes);
    const std::size_t first = sheets.size();
    for (const SheetSize& size : sizes) {
        // A single sheet is called ui, several are ui-1, ui-2 and so on.
        const std::string number = sizes.size() == 1 ? "" : "-" + std::to_string(sheets.size() - first + 1);
        sheets.push_back(
            {group + number, size, {}, std::to_string(size.width) + "x" + std::to_string(size.height)});
    }
    // pack() leaves the boxes in the order in which they were put in, that of the map, so both can
    // be walked side by side.
    auto box = boxes.begin();
    for (auto& [key, piece] : pieces) {
        piece.box = *box++;
        Sheet& sheet = sheets[first + static_cast<std::size_t>(piece.box.sheet)];
        piece.sheet = sheet.name;
        sheet.pieces.push_back(&piece);
        // The mark takes in the one before it, so it depends on each picture, its place and their
        // order, which the sorted map keeps equal from build to build.
        sheet.mark =
            hashed(sheet.mark + key + std::to_string(piece.box.x) + "," + std::to_string(piece.box.y));
    }
}

void draw(const Sheet& sheet, const Store& store, const fs::path& made) {
    Pixels pixels(sheet.size.width, sheet.size.height);
    for (const Piece* piece : sheet.pieces) {
        const Pixels picture = store.get(*piece->order).pixels;
        for (int y = 0; y < picture.height; ++y)
            std::memcpy(pixels.at(piece->box.x, piece->box.y + y), picture.at(0, y),
                        static_cast<std::size_t>(picture.width) * 4);
    }
    spreadEdges(pixels);
    saveFile(made / sheet.file(), toQoi(pixels));
}

Value entryOf(const PictureOrder& order, const Piece& piece) {
    const double unit = 1 / order.pixels;
    const auto& [left, top, width, height] = piece.part;
    Value entry;
    entry.set("sheet", piece.sheet);
    entry.set("from", Value::List{piece.box.x, piece.box.y, width, height});
    entry.set("size", Value::List{order.width, order.height});
    // The index counts from the lower edge. At 2 pixels to a unit, a piece at top 2 with 6 rows in
    // a picture 10 high gets 10 - 8 * 0.5 = 6.
    entry.set("at", Value::List{left * unit, order.height - (top + height) * unit});
    if (order.pixels != 2) entry.set("scale", unit);
    return entry;
}

void removeOthers(const fs::path& folder, const std::vector<Sheet>& sheets) {
    std::set<std::string> files;
    for (const Sheet& sheet : sheets) files.insert(sheet.name + ".qoi");
    for (const auto& entry : fs::directory_iterator(folder))
        if (!files.contains(entry.path().filename())) fs::remove(entry.path());
}
}  // namespace

Album::Album(fs::path made, std::string_view groups) : made_(std::move(made)) {
    std::istringstream lines{std::string(groups)};
    for (std::string line, group, pattern; std::getline(lines, line);) {
        std::istringstream words(line.substr(0, line.find('#')));
        for (words >> group; words >> pattern;) patterns_.emplace_back(pattern, group);
    }
}

// Pictures of a million pixels lie alone, under their own name: they are backgrounds and large portraits,
// seen one at a time.
std::string Album::groupOf(const PictureOrder& order, const Store::Part& part) const {
    if (part.width * part.height < aloneFrom) {
        // The first pattern that fits decides, so the order of the lines in sheets.txt matters.
        for (const auto& [pattern, group] : patterns_)
            if (matches(pattern, order.name)) return group;
        return "other";
    }
    std::string name = order.name.substr(0, order.name.rfind('.'));
    std::ranges::replace(name, '/', '-');
    return name;
}

void Album::write(const std::vector<PictureOrder>& orders, const Store& store) const {
    std::map<std::string, std::map<std::string, Piece>> groups;
    // A picture with nothing drawn has no width and gets no piece; its entry in the index holds
    // its size alone. Of orders with equal keys, the first one's piece stays.
    for (const PictureOrder& order : orders)
        if (const Store::Part part = store.part(order); part.width)
            groups[groupOf(order, part)].try_emplace(Store::key(order), Piece{&order, part, {}, {}});

    fs::create_directories(made_ / "sheets");
    std::vector<Sheet> sheets;
    for (auto& [name, pieces] : groups) layOut(name, pieces, sheets);

    const fs::path indexFile = made_ / "pictures.json";
    const Value old = readJson(readFile(indexFile).value_or("{}")).value["sheets"];
    // If this is broken off, nobody knows which sheets are the old ones: all are drawn the next time.
    std::error_code isMissing;
    fs::remove(indexFile, isMissing);
    together(sheets.size(), [&](std::size_t i) {
        // A mark that fits is not enough: the file may have been deleted since.
        if (old[sheets[i].name]["mark"].text() != sheets[i].mark || !fs::exists(made_ / sheets[i].file()))
            draw(sheets[i], store, made_);
    });

    Value index;
    index.set("sheets", Value::Record());
    for (const Sheet& sheet : sheets) {
        Value& entry = index.at("sheets").at(sheet.name);
        entry.set("file", sheet.file());
        entry.set("size", Value::List{sheet.size.width, sheet.size.height});
        entry.set("mark", sheet.mark);
    }
    Value::Record pictures;
    for (const PictureOrder& order : orders) {
        const Store::Part part = store.part(order);
        pictures.emplace_back(
            order.name, part.width ? entryOf(order, groups[groupOf(order, part)].at(Store::key(order)))
                                   : Value(Value::Record{{"size", Value::List{order.width, order.height}}}));
    }
    index.set("pictures", std::move(pictures));
    saveFile(indexFile, writeJson(index));
    removeOthers(made_ / "sheets", sheets);
}
