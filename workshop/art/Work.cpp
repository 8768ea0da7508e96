/*
 * Brings the game's folder in line with the art, and does nothing when a stamp over the files
 * shows no change. Work reads the rigs first and then gathers all picture orders, with faults
 * collected along the way. makeAll draws into the store, writes album and rigs from it, and clears
 * out what is left over, in that order.
 */
#include "Work.h"

#include <algorithm>
#include <map>
#include <set>

#include "Album.h"
#include "Fault.h"
#include "Pictures.h"
#include "RigFile.h"
#include "Together.h"
#include "engine/data/Files.h"
#include "engine/data/Json.h"

namespace fs = std::filesystem;

namespace {
void findDoubles(const std::vector<PictureOrder>& orders, std::vector<std::string>& faults) {
    // The keys are views of the orders' names, so the orders must stay as they are while this
    // runs.
    std::map<std::string_view, const PictureOrder*> first;
    for (const PictureOrder& order : orders)
        if (const auto [other, isNew] = first.emplace(order.name, &order); !isNew)
            faults.push_back(order.place + ": '" + order.name + "' is also drawn at " + other->second->place);
}

void writeRigs(const std::vector<Rig>& rigs, const fs::path& folder) {
    std::set<fs::path> files;
    for (const Rig& rig : rigs) files.insert(folder / (rig.name() + ".json"));
    // Rigs that are no longer there lose their files, in subfolders as well.
    if (fs::exists(folder))
        for (const auto& entry : fs::recursive_directory_iterator(folder))
            if (entry.is_regular_file() && !files.contains(entry.path())) fs::remove(entry.path());
    together(rigs.size(), [&](std::size_t i) {
        saveFile(folder / (rigs[i].name() + ".json"), writeJson(rigFile(rigs[i])));
    });
}

// Which files there are and when they were written, the workshop itself included.
std::string stampOf(const fs::path& art) {
    std::vector<std::string> lines;
    const auto note = [&](const fs::path& file) {
        lines.push_back(file.string() + std::to_string(fs::last_write_time(file).time_since_epoch().count()));
    };
    note(fs::canonical("/proc/self/exe"));
    for (const auto& entry : fs::recursive_directory_iterator(art))
        if (entry.is_regular_file()) note(entry.path());
    // A folder's files come in no set order; sorting keeps the stamp the same for the same files.
    std::ranges::sort(lines);
    std::string all;
    for (const std::string& line : lines) all += line + "\n";
    return hashed(all);
}
}  // namespace

Work::Work(const fs::path& art, const fs::path& made) : drawings(art), store(made / ".drawn") {
    rigs = readRigs(drawings, art, faults);
    for (const Rig& rig : rigs) std::ranges::move(partPictures(drawings, rig), std::back_inserter(orders));
    // Looks units up in rigs, which must therefore be filled before the pictures are ordered.
    const Posing posing = [&](const std::string& name, const std::string& moment) {
        return rig(name).posed(moment);
    };
    std::ranges::move(orderedPictures(drawings, posing, faults), std::back_inserter(orders));
    findDoubles(orders, faults);
}

const Rig& Work::rig(const std::string& name) const {
    const auto found = std::ranges::find(rigs, name, &Rig::name);
    if (found == rigs.end()) throw Fault("there is no unit '" + name + "'");
    return *found;
}

std::vector<std::string> makeAll(const fs::path& art, const fs::path& made) {
    const fs::path stampFile = made / "drawn.stamp";
    const std::string stamp = stampOf(art);
    // Without a stamp file the comparison fails and everything is made.
    if (readFile(stampFile) == stamp) return {};
    Work work(art, made);
    if (work.faults.empty()) work.store.drawAll(work.orders, work.faults);
    // Returning here leaves the old stamp, so the next call tries again.
    if (!work.faults.empty()) return work.faults;
    Album(made, readFile(art / "sheets.txt").value_or("")).write(work.orders, work.store);
    writeRigs(work.rigs, made / "rigs");
    // Must follow the album, which is given the store to work from.
    work.store.keepOnly(work.orders);
    // Written last: if a Fault is thrown on the way, the stamp stays old and the work is done
    // again.
    saveFile(stampFile, stamp);
    return {};
}
