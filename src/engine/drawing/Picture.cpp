/*
 * Finds pictures by name in one album, which reads its index at the first question and adds single
 * files as they are asked for. Pictures only point to textures; the album owns these, as sheets
 * from the index or as loose ones from single files, grey copies and replaced sheets. A name that
 * leads nowhere gets a placeholder, so later questions find that. Loading decodes textures in the
 * background and hands them to the renderer in portions, while forgetPictures() gives back sheets
 * not drawn lately once the memory limit is passed.
 */
#include "engine/drawing/Picture.h"

#include <SDL_image.h>

#include <map>
#include <memory>
#include <set>
#include <unordered_map>

#include "engine/data/Background.h"
#include "engine/data/Environment.h"
#include "engine/data/Files.h"
#include "engine/data/Fresh.h"
#include "engine/data/Json.h"
#include "engine/data/Log.h"
#include "engine/data/Shapes.h"
#include "engine/drawing/Texture.h"
#include "engine/drawing/Window.h"

namespace fs = std::filesystem;

namespace {
// Lets the maps be searched by a string_view without building a string first.
struct TextHash {
    using is_transparent = void;
    std::size_t operator()(std::string_view text) const { return std::hash<std::string_view>()(text); }
};
using Named = std::unordered_map<std::string, Picture, TextHash, std::equal_to<>>;

struct Album {
    bool indexRead = false, hasIndex = false;
    // An unordered_map does not move its entries when it grows, so references to these pictures
    // stay valid, and reading the index again overwrites its pictures in place.
    Named pictures, grey;
    std::map<std::string, std::unique_ptr<Texture>> sheets;
    std::vector<std::unique_ptr<Texture>> loose;
    std::set<std::string> newer;  // have a file of their own that goes before the index
    std::size_t limit = usualPictureLimit;
};
Album& album() {
    static Album& only = *new Album;  // textures outlive whatever draws them last
    return only;
}
const Fresh fresh([] { album() = Album(); });

Picture pictureFrom(const Value& entry, Texture* sheet) {
    Picture made;
    made.size = sizeOf(entry["size"]);
    const Rect from = rectOf(entry["from"]);
    const Vec2 at = pointOf(entry["at"]);
    // The size is kept even when there is nothing to draw.
    if (!sheet || from.isEmpty()) return made;
    // Units for each pixel: by default 200 pixels of the sheet cover 100 units.
    const double perPixel = entry["scale"].number(0.5);
    const float wide = static_cast<float>(sheet->width()), high = static_cast<float>(sheet->height());
    made.pieces.push_back({sheet,
                           static_cast<float>(from.x) / wide,
                           static_cast<float>(from.y) / high,
                           static_cast<float>(from.x + from.width) / wide,
                           static_cast<float>(from.y + from.height) / high,
                           {at.x, at.y, from.width * perPixel, from.height * perPixel}});
    return made;
}

// In the folders before that of the index: what an update brings.
void findNewer(const fs::path& indexFolder) {
    // Stops at the folder of the index, since only those ahead of it may replace its pictures. A
    // folder that cannot be opened counts as empty.
    for (const fs::path& folder : environment().resourceFolders) {
        if (folder == indexFolder) return;
        std::error_code ignored;
        for (const auto& file : fs::recursive_directory_iterator(folder, ignored)) {
            const std::string name = file.path().lexically_relative(folder).generic_string();
            if (album().pictures.contains(name)) album().newer.insert(name);
        }
    }
}

void readIndex() {
    // Set before anything can fail, so that a missing or broken index is tried and told once,
    // until readPicturesAnew().
    album().indexRead = true;
    const auto file = findResource("pictures.json");
    if (!file) return log("pictures.json is missing: no pictures");
    const JsonResult index = readJson(readFile(*file).value_or(""));
    if (!index.error.empty()) return logError("pictures.json: " + index.error);
    for (const auto& [name, sheet] : index.value["sheets"].record()) {
        const auto drawn = findResource(sheet["file"].text());
        // The size comes from the index, so that pictureFrom() can work out shares before the
        // sheet is decoded.
        album().sheets[name] = std::make_unique<Texture>(
            drawn.value_or(sheet["file"].text()), sheet["size"][0].integer(), sheet["size"][1].integer());
    }
    for (const auto& [name, entry] : index.value["pictures"].record()) {
        const auto sheet = album().sheets.find(entry["sheet"].text());
        album().pictures[name] =
            pictureFrom(entry, sheet == album().sheets.end() ? nullptr : sheet->second.get());
    }
    // Comes after the pictures, because it keeps only files whose names are among them.
    findNewer(file->parent_path());
    album().hasIndex = true;
}

// A file of its own, one pixel to a unit.
bool addLoose(const std::string& name) {
    const auto file = findResource(name);
    if (!file) return false;
    auto texture = std::make_unique<Texture>(IMG_Load(file->c_str()));
    if (texture->width() == 0) {
        logFault(name, std::string("the picture cannot be read: ") + IMG_GetError());
        return false;
    }
    const double width = texture->width(), height = texture->height();
    album().pictures[name] = {{width, height}, {{texture.get(), 0, 0, 1, 1, {0, 0, width, height}}}};
    // Moving the owner leaves the texture where it is, so the pointer in the piece stays good.
    album().loose.push_back(std::move(texture));
    return true;
}

const Picture* find(std::string_view name) {
    if (!album().indexRead) readIndex();
    const auto found = album().pictures.find(name);
    if (found != album().pictures.end()) {
        // Taken off the list first, so the file is tried only once; if it cannot be read, the
        // picture from the index stays. The key is already there, so addLoose() overwrites the
        // entry and `found` remains valid.
        if (album().newer.erase(found->first)) addLoose(found->first);
        return &found->second;
    }
    const std::string key(name);
    return addLoose(key) ? &album().pictures[key] : nullptr;
}

// Some rows now, the next ones in the next frame.
void bringToCard(Texture& texture, std::function<void()> done) {
    constexpr int rowsInAFrame = 512;
    if (texture.bringToCard(rowsInAFrame)) return done();
    // The job is empty and serves only to get a callback later. The texture is held by reference,
    // so it must live until its last rows are handed over.
    inBackground([] {}, [&texture, done = std::move(done)] { bringToCard(texture, done); });
}
}  // namespace

const Picture& picture(std::string_view name) {
    static const Picture nothing;
    if (name.empty()) return nothing;
    if (const Picture* found = find(name)) return *found;
    if (expectPicture(name, {40, 40})) logFault(std::string(name), "no such picture");
    // By now expectPicture() has stored a placeholder under this name, so there is something to
    // return.
    return *find(name);
}

// The sheets change owner instead of being destroyed, because pictures already handed out and
// loads under way still point to them. The next find() reads the index again.
void readPicturesAnew() {
    // What is seen now may still show the old ones.
    for (auto& [name, sheet] : album().sheets) album().loose.push_back(std::move(sheet));
    album().sheets.clear();
    album().indexRead = false;
}

bool expectPicture(std::string_view name, Size size) {
    if (find(name)) return false;
    // One piece without a texture fills the whole size. Once it is stored, find() succeeds, so
    // picture() does not report the same name again.
    album().pictures[std::string(name)] = {
        size, {{nullptr, 0, 0, 1, 1, {0, 0, size.width, size.height}}}, true};
    return album().hasIndex;  // without it one line has said it for all
}

bool hasPicture(std::string_view name) {
    const Picture* found = find(name);
    return found && !found->missing;
}

std::string sheetOf(std::string_view name) {
    const Picture& asked = picture(name);
    for (const auto& [sheet, texture] : album().sheets) {
        if (asked.pieces.empty() || texture.get() != asked.pieces.front().texture) continue;
        // What fills a sheet goes on to the next: "lava-1", "lava-2".
        const std::size_t last = sheet.find_last_not_of("0123456789");
        // "lava-2" becomes "lava"; "lava" has no number at its end and "12" is nothing but digits,
        // so both stay whole.
        return last != std::string::npos && sheet[last] == '-' ? sheet.substr(0, last) : sheet;
    }
    return {};
}

const Picture& greyPicture(std::string_view name) {
    const auto found = album().grey.find(name);
    if (found != album().grey.end()) return found->second;
    Picture grey = picture(name);
    for (Picture::Piece& piece : grey.pieces) {
        if (!piece.texture || !renderer()) continue;
        const float wide = static_cast<float>(piece.texture->width()),
                    high = static_cast<float>(piece.texture->height());
        // Turns shares back into pixels. Adding 0.5 rounds, since pixel 256 may come back from its
        // share as 255.99 and would be cut to 255.
        const int left = static_cast<int>(piece.left * wide + 0.5f),
                  top = static_cast<int>(piece.top * high + 0.5f);
        album().loose.push_back(piece.texture->greyPart(left, top,
                                                        static_cast<int>(piece.right * wide + 0.5f) - left,
                                                        static_cast<int>(piece.bottom * high + 0.5f) - top));
        // The grey copy is a texture of its own, so the shares now span all of it, while the place
        // within the picture stays the same.
        piece = {album().loose.back().get(), 0, 0, 1, 1, piece.at};
    }
    return album().grey.emplace(name, std::move(grey)).first->second;
}

void loadPictures(const std::vector<std::string>& names, std::function<void()> done) {
    std::vector<const Picture*> pictures;
    for (const std::string& name : names) pictures.push_back(&picture(name));
    loadPictures(pictures, std::move(done));
}

// The set makes a sheet that several pictures share load once. Marking textures as drawn now keeps
// forgetPictures() from giving them back while they load. With nothing to load, `done` still goes
// through inBackground(), so the caller need not handle a second way of being called.
void loadPictures(const std::vector<const Picture*>& pictures, std::function<void()> done) {
    std::set<Texture*> textures;
    if (renderer())
        for (const Picture* picture : pictures)
            for (const Picture::Piece& piece : picture->pieces)
                if (piece.texture) textures.insert(piece.texture), piece.texture->lastDrawn = framesDrawn();
    if (textures.empty()) return inBackground([] {}, std::move(done));
    // Each by itself: they are decoded side by side, and seldom arrive in the same frame.
    const auto missing = std::make_shared<std::size_t>(textures.size());
    for (Texture* texture : textures)
        inBackground([texture] { texture->decode(); },
                     [texture, missing, done] {
                         bringToCard(*texture, [missing, done] {
                             if (--*missing == 0) done();
                         });
                     });
}

void limitPictures(std::size_t bytes) { album().limit = bytes; }

// At frame 100 a sheet last drawn in 97 may go, one from 98 stays. The longest unseen go first,
// and only until the total fits: at 340 million bytes against a limit of 300, giving back 25 and
// then 20 ends at 295. Loose textures count towards the total, but only sheets are given back.
void forgetPictures() {
    constexpr int framesInUse = 2;
    std::size_t all = pictureMemory();
    if (all <= album().limit) return;
    std::vector<Texture*> unseen;
    for (auto& [name, sheet] : album().sheets)
        if (sheet->memory() > 0 && sheet->lastDrawn < framesDrawn() - framesInUse)
            unseen.push_back(sheet.get());
    std::ranges::sort(unseen, {}, &Texture::lastDrawn);
    for (Texture* sheet : unseen) {
        if (all <= album().limit) return;
        all -= sheet->memory();
        sheet->release();
    }
}

std::map<std::string, std::size_t> pictureMemoryBySheet() {
    std::map<std::string, std::size_t> bytes;
    for (auto& [name, sheet] : album().sheets)
        if (sheet->memory() > 0) bytes[name] = sheet->memory();
    for (auto& texture : album().loose) bytes[""] += texture->memory();
    return bytes;
}

std::size_t pictureMemory() {
    std::size_t all = 0;
    for (const auto& [name, sheet] : album().sheets) all += sheet->memory();
    for (const auto& texture : album().loose) all += texture->memory();
    return all;
}
