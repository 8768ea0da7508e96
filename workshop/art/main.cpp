// The workshop's command: makes the game's pictures, and lets artists look at them without the game.

#include <algorithm>
#include <cstdio>
#include <map>
#include <set>

#include "Album.h"
#include "Fault.h"
#include "Look.h"
#include "Pictures.h"
#include "RigFile.h"
#include "Take.h"
#include "engine/Files.h"
#include "engine/Json.h"

namespace fs = std::filesystem;

namespace {
constexpr const char* usage =
    "art-workshop make ART MADE                      draws all pictures into the folder MADE\n"
    "art-workshop look ART MADE OUT.png WORD [GROUND] shows the pictures whose names hold WORD\n"
    "art-workshop move ART MADE OUT.png UNIT [NAME...] shows eight moments of each of its animations\n"
    "art-workshop take ART SHEET.svg NEW ID...       takes things out of a sheet into ART/NEW.svg\n";

// Everything under art/, read and ordered; faults are gathered and told at the end.
struct Work {
    Drawings drawings;
    Store store;
    std::vector<Rig> rigs;
    std::vector<PictureOrder> orders;
    std::vector<std::string> faults;

    Work(const fs::path& art, const fs::path& made) : drawings(art), store(made / ".drawn") {
        rigs = readRigs(drawings, art, faults);
        for (const Rig& rig : rigs)
            std::ranges::move(partPictures(drawings, rig), std::back_inserter(orders));
        const Posing posing = [&](const std::string& name, const std::string& moment) {
            return rig(name).posed(moment);
        };
        std::ranges::move(orderedPictures(drawings, posing, faults), std::back_inserter(orders));
    }

    const Rig& rig(const std::string& name) const {
        const auto found = std::ranges::find(rigs, name, &Rig::name);
        if (found == rigs.end()) throw Fault("there is no unit '" + name + "'");
        return *found;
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

void writeRigs(const std::vector<Rig>& rigs, const fs::path& folder) {
    std::set<fs::path> files;
    for (const Rig& rig : rigs) files.insert(folder / (rig.name() + ".json"));
    if (fs::exists(folder))
        for (const auto& entry : fs::recursive_directory_iterator(folder))
            if (entry.is_regular_file() && !files.contains(entry.path())) fs::remove(entry.path());
    together(rigs.size(), [&](std::size_t i) {
        writeFile(folder / (rigs[i].name() + ".json"), writeJson(rigFile(rigs[i])));
    });
}

int make(const fs::path& art, const fs::path& made) {
    Work work(art, made);
    findDoubles(work.orders, work.faults);
    if (work.faults.empty()) work.store.drawAll(work.orders, work.faults);
    if (!work.faults.empty()) return work.end();
    Album(made, readFile(art / "sheets.txt").value_or("")).write(work.orders, work.store);
    writeRigs(work.rigs, made / "rigs");
    work.store.keepOnly(work.orders);
    return 0;
}

int look(const fs::path& art, const fs::path& made, const fs::path& out, const std::string& word,
         const std::string& ground) {
    Work work(art, made);
    std::erase_if(work.orders, [&](auto& order) { return order.name.find(word) == std::string::npos; });
    if (work.orders.empty()) throw Fault("no picture's name holds '" + word + "'");
    work.store.drawAll(work.orders, work.faults);
    showPictures(std::move(work.orders), work.store, ground, out);
    return work.end();
}

int move(const fs::path& art, const fs::path& made, const fs::path& out, const std::string& name,
         std::vector<std::string> animations) {
    Work work(art, made);
    const Rig& rig = work.rig(name);
    const std::vector<PictureOrder> parts = partPictures(work.drawings, rig);
    work.store.drawAll(parts, work.faults);
    showAnimations(rig, animations, parts, work.store, "road", out);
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
        if (task == "move" && words.size() >= 5)
            return move(words[1], words[2], words[3], words[4], {words.begin() + 5, words.end()});
        if (task == "take" && words.size() >= 5)
            return takeOut(words[1], words[2], words[3], {words.begin() + 4, words.end()});
        std::fputs(usage, stderr);
    } catch (const std::exception& fault) {
        std::fprintf(stderr, "art/%s\n", fault.what());
    }
    return 1;
}
