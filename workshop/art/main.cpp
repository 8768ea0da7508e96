// The workshop's command: makes the game's pictures, and lets artists look at them without the game.

#include <algorithm>
#include <cstdio>
#include <map>

#include "Album.h"
#include "Board.h"
#include "Fault.h"
#include "Pictures.h"
#include "Take.h"
#include "engine/Files.h"

namespace fs = std::filesystem;

namespace {
constexpr const char* usage =
    "art-workshop make ART MADE                      draws all pictures into the folder MADE\n"
    "art-workshop look ART MADE OUT.png WORD [GROUND] shows the pictures whose names hold WORD\n"
    "art-workshop take ART SHEET.svg NEW ID...       takes things out of a sheet into ART/NEW.svg\n";

struct Work {
    Drawings drawings;
    Store store;
    std::vector<PictureOrder> orders;
    std::vector<std::string> faults;

    Work(const fs::path& art, const fs::path& made) : drawings(art), store(made / ".drawn") {
        orders = orderedPictures(drawings, {}, faults);
    }
    int end() const {
        for (const std::string& fault : faults) std::fprintf(stderr, "art/%s\n", fault.c_str());
        return faults.empty() ? 0 : 1;
    }
};

void findDoubles(const std::vector<PictureOrder>& orders, std::vector<std::string>& faults) {
    std::map<std::string_view, const PictureOrder*> first;
    for (const PictureOrder& order : orders)
        if (const auto [other, isNew] = first.emplace(order.name, &order); !isNew)
            faults.push_back(order.place + ": '" + order.name + "' is also drawn at " + other->second->place);
}

int make(const fs::path& art, const fs::path& made) {
    Work work(art, made);
    findDoubles(work.orders, work.faults);
    if (work.faults.empty()) work.store.drawAll(work.orders, work.faults);
    if (!work.faults.empty()) return work.end();
    Album(made, readFile(art / "sheets.txt").value_or("")).write(work.orders, work.store);
    work.store.keepOnly(work.orders);
    return 0;
}

// At double size, in rows, each with its name.
int look(const fs::path& art, const fs::path& made, const fs::path& out, const std::string& word,
         const std::string& ground) {
    constexpr int gap = 16, longestRow = 1600;
    Work work(art, made);
    std::erase_if(work.orders, [&](auto& order) { return order.name.find(word) == std::string::npos; });
    if (work.orders.empty()) throw Fault("no picture's name holds '" + word + "'");
    std::ranges::stable_sort(work.orders, {}, &PictureOrder::height);
    work.store.drawAll(work.orders, work.faults);
    struct Place {
        int x, y;
    };
    std::vector<Place> places;
    Place next{gap, gap};
    int rowHeight = 0, width = 0;
    for (const PictureOrder& order : work.orders) {
        const int wide = std::max(order.width * 2, static_cast<int>(order.name.size()) * 7);
        if (next.x > gap && next.x + wide > longestRow) next = {gap, next.y + rowHeight + gap}, rowHeight = 0;
        places.push_back(next);
        next.x += wide + gap;
        width = std::max(width, next.x);
        rowHeight = std::max(rowHeight, order.height * 2 + 20);
    }
    Board board(width, next.y + rowHeight + gap);
    board.ground(0, 0, width, next.y + rowHeight + gap, ground);
    for (std::size_t i = 0; i < places.size(); ++i) {
        const PictureOrder& order = work.orders[i];
        const Drawn drawn = work.store.get(order);
        cairo_matrix_t place;
        const double scale = 2 / order.pixels;
        cairo_matrix_init(&place, scale, 0, 0, scale, places[i].x + drawn.left * scale,
                          places[i].y + drawn.top * scale);
        board.picture(drawn.pixels, place);
        board.words(places[i].x, places[i].y + order.height * 2 + 14, order.name);
    }
    board.save(out);
    return work.end();
}

int takeOut(const fs::path& art, const fs::path& sheet, const std::string& name,
            const std::vector<std::string>& ids) {
    const Taken taken = take(Drawings(art), readXml(readFile(sheet).value_or(""), sheet), ids);
    writeFile(art / (name + ".svg"), taken.drawing);
    const fs::path moves = art / (name + ".anim");
    if (!taken.rest.empty() && !fs::exists(moves)) writeFile(moves, "rest" + taken.rest + "\n");
    return 0;
}
}  // namespace

int main(int count, char** arguments) {
    const std::vector<std::string> words(arguments + 1, arguments + count);
    const std::string task = words.empty() ? "" : words[0];
    try {
        if (task == "make" && words.size() == 3) return make(words[1], words[2]);
        if (task == "look" && words.size() >= 5)
            return look(words[1], words[2], words[3], words[4], words.size() > 5 ? words[5] : "meadow");
        if (task == "take" && words.size() >= 5)
            return takeOut(words[1], words[2], words[3], {words.begin() + 4, words.end()});
        std::fputs(usage, stderr);
    } catch (const std::exception& fault) {
        std::fprintf(stderr, "art/%s\n", fault.what());
    }
    return 1;
}
