/*
 * Keeps drawn pictures as files in one folder, each named by a hash of what it was drawn from.
 * drawAll fills in the files that are not there yet, part and get read them back by the same key,
 * and keepOnly removes the rest. A file is a Part as raw bytes followed by the picture as QOI, so
 * writer and readers must agree on that layout.
 */
#include "Store.h"

#include <cstring>
#include <fstream>
#include <mutex>
#include <set>
#include <sstream>

#include "Fault.h"
#include "Together.h"
#include "engine/data/Files.h"

namespace fs = std::filesystem;

// Part of every key: a new number draws everything afresh, for when the same document comes out differently.
constexpr std::string_view drawnBy = "1 ";

std::string hashed(std::string_view text) {
    std::ostringstream digits;
    digits << std::hex << std::hash<std::string_view>()(text);
    return digits.str();
}

void saveFile(const fs::path& file, std::string_view content) {
    if (!writeFile(file, content)) throw Fault("cannot write " + file.string());
}

// Name and place are not in the key, so orders with the same document and pixels share one file.
std::string Store::key(const PictureOrder& order) {
    return hashed(std::string(drawnBy) + std::to_string(order.pixels) + order.document);
}

void Store::drawAll(const std::vector<PictureOrder>& orders, std::vector<std::string>& faults) const {
    fs::create_directories(folder_);
    std::vector<const PictureOrder*> missing;
    std::set<std::string> keys;
    // Equal orders are let through once, so that no two threads write the same file.
    for (const PictureOrder& order : orders)
        if (const std::string file = key(order); keys.insert(file).second && !fs::exists(folder_ / file))
            missing.push_back(&order);

    std::mutex guard;
    together(missing.size(), [&](std::size_t i) {
        const PictureOrder& order = *missing[i];
        try {
            const Drawn drawn = trimmed(draw(order.document, order.width, order.height, order.pixels));
            const Part part{drawn.left, drawn.top, drawn.pixels.width, drawn.pixels.height};
            std::string file(sizeof part, '\0');
            std::memcpy(file.data(), &part, sizeof part);
            saveFile(folder_ / key(order), file + toQoi(drawn.pixels));
        } catch (const Fault& fault) {
            // Each thread writes a file of its own; only the list of faults is shared and needs
            // the lock.
            const std::lock_guard lock(guard);
            faults.push_back(order.place + ": " + order.name + ": " + fault.what());
        }
    });
}

void Store::keepOnly(const std::vector<PictureOrder>& orders) const {
    std::set<std::string> keys;
    for (const PictureOrder& order : orders) keys.insert(key(order));
    for (const auto& entry : fs::directory_iterator(folder_))
        if (!keys.contains(entry.path().filename())) fs::remove(entry.path());
}

// Reads just the head of the file, without decoding the picture. If the file is not there, all
// stays zero.
Store::Part Store::part(const PictureOrder& order) const {
    Part part;
    std::ifstream(folder_ / key(order), std::ios::binary).read(reinterpret_cast<char*>(&part), sizeof part);
    return part;
}

Drawn Store::get(const PictureOrder& order) const {
    const std::string file = readFile(folder_ / key(order)).value_or("");
    Part part;
    // A file that is absent or too short for its head gives an empty picture.
    if (file.size() < sizeof part) return {};
    std::memcpy(&part, file.data(), sizeof part);
    return {part.left, part.top, fromQoi(std::string_view(file).substr(sizeof part))};
}
