// The sound workshop: renders scores and effects to mp3. It finds out itself what changed since last time.

#include <algorithm>
#include <atomic>
#include <cstdio>
#include <filesystem>
#include <functional>
#include <map>
#include <mutex>

#include "Band.h"
#include "Effect.h"
#include "Line.h"
#include "Loudness.h"
#include "Mp3.h"
#include "Music.h"
#include "Score.h"
#include "Together.h"
#include "engine/data/Files.h"

namespace fs = std::filesystem;

namespace {
constexpr const char* usage =
    "sound-workshop make FROM TO       renders what changed of the scores and effects in FROM into TO\n"
    "sound-workshop show FROM NAME...  measures some of them, or all\n";

struct Piece {
    std::string name;
    std::string file;    // below the folder of resources
    std::string recipe;  // changes whenever it would sound different
    bool loops = false;
    std::function<Stereo()> render;
};

std::string textOf(const fs::path& path) {
    auto text = readFile(path);
    if (!text) throw Mistake(path.string() + ": cannot be read");
    return std::move(*text);
}

std::vector<fs::path> filesIn(const fs::path& folder, std::string_view ending) {
    std::vector<fs::path> files;
    for (const auto& entry : fs::directory_iterator(folder))
        if (entry.path().extension() == ending) files.push_back(entry.path());
    std::ranges::sort(files);
    return files;
}

std::string fingerprint(std::string_view text) { return std::to_string(std::hash<std::string_view>()(text)); }

// Reads everything first, so that a mistake anywhere is told before the long work begins.
class Collection {
 public:
    explicit Collection(const fs::path& folder)
        : instruments_(textOf(folder / "instruments.txt")),
          band_((folder / "instruments.txt").string(), instruments_) {
        // Every checkout has the same synthesiser as long as its sources are the same.
        std::string tools = instruments_;
        for (const char* ending : {".h", ".cpp"})
            for (const fs::path& path : filesIn(SYNTHESISER, ending))
                if (path.stem() != "main" && path.stem() != "listen") tools += textOf(path);
        tools = fingerprint(tools);
        for (const fs::path& path : filesIn(folder, ".score")) {
            const std::string text = textOf(path);
            const Track track = readScore(path.string(), text, band_);
            add({track.name, "music/" + track.name + ".mp3", tools + "-" + fingerprint(text), true,
                 [this, track] { return perform(track, band_); }});
        }
        for (const fs::path& path : filesIn(folder, ".effects")) {
            const std::string text = textOf(path);
            for (const Effect& effect : readEffects(path.string(), text, band_))
                add({effect.name, "sound/mp3/" + effect.name + ".mp3", tools + "-" + fingerprint(effect.text),
                     effect.loops, [this, effect] { return render(effect, band_); }});
        }
    }
    const std::vector<Piece>& pieces() const { return pieces_; }

 private:
    void add(Piece piece) {
        if (std::ranges::find(pieces_, piece.file, &Piece::file) != pieces_.end())
            throw Mistake("there are two sounds named " + piece.name);
        pieces_.push_back(std::move(piece));
    }
    std::string instruments_;
    Band band_;
    std::vector<Piece> pieces_;
};

// What lies in the folder of resources, and by which recipe it was made.
class Made {
 public:
    explicit Made(fs::path folder) : folder_(std::move(folder)), list_(folder_ / "sound/made.txt") {
        const std::string text = readFile(list_).value_or("");
        for (std::string_view line : split(text, '\n'))
            if (const std::size_t gap = line.find(' '); gap != std::string_view::npos)
                recipes_.emplace(line.substr(0, gap), line.substr(gap + 1));
    }
    bool has(const Piece& piece) const {
        const auto found = recipes_.find(piece.file);
        return found != recipes_.end() && found->second == piece.recipe && fs::exists(folder_ / piece.file);
    }
    bool write(const Piece& piece, const std::string& mp3) {
        if (!writeFile(folder_ / piece.file, mp3)) return false;
        const std::scoped_lock lock(mutex_);
        recipes_[piece.file] = piece.recipe;
        return true;
    }
    void forget(const Piece& piece) { recipes_.erase(piece.file); }
    // Keeps the list, and removes what no score asks for any more.
    void save(const std::vector<Piece>& pieces) {
        std::string text;
        for (const auto& [file, recipe] : recipes_)
            if (std::ranges::find(pieces, file, &Piece::file) != pieces.end())
                text += file + " " + recipe + "\n";
            else
                fs::remove(folder_ / file);
        if (readFile(list_) != text) writeFile(list_, text);
    }

 private:
    fs::path folder_, list_;
    std::map<std::string, std::string, std::less<>> recipes_;
    std::mutex mutex_;
};

bool make(const Collection& collection, const fs::path& folder) {
    Made made(folder);
    std::vector<const Piece*> changed;
    for (const Piece& piece : collection.pieces())
        if (!made.has(piece)) changed.push_back(&piece), made.forget(piece);
    made.save(collection.pieces());  // so that nothing half done counts if this is broken off
    if (!changed.empty()) std::printf("Sounds to render: %zu\n", changed.size());
    std::fflush(stdout);
    std::atomic<bool> fine = true;
    together(changed.size(), [&](std::size_t i) {
        const Piece& piece = *changed[i];
        if (!made.write(piece, encodeMp3(piece.render(), piece.loops))) fine = false;
    });
    made.save(collection.pieces());
    return fine;
}

bool show(const Collection& collection, const std::vector<std::string>& names) {
    std::vector<const Piece*> wanted;
    for (const Piece& piece : collection.pieces())
        if (names.empty() || std::ranges::find(names, piece.name) != names.end()) wanted.push_back(&piece);
    std::printf("%-18s %8s %8s %8s %8s\n", "", "seconds", "LUFS", "loudest", "peak dB");
    std::mutex printing;
    together(wanted.size(), [&](std::size_t i) {
        const Piece& piece = *wanted[i];
        const Stereo sound = piece.render();
        const std::scoped_lock lock(printing);
        std::printf("%-18s %8.2f %8.1f %8.1f %8.1f\n", piece.name.c_str(), sound.left.size() / rate,
                    loudnessOf(sound), loudestMoment(sound), toDecibels(peakOf(sound)));
    });
    return !wanted.empty();
}
}  // namespace

int main(int count, char** arguments) try {
    const std::vector<std::string> words(arguments + 1, arguments + count);
    if (words.size() == 3 && words[0] == "make") return make(Collection(words[1]), words[2]) ? 0 : 1;
    if (words.size() >= 2 && words[0] == "show")
        return show(Collection(words[1]), {words.begin() + 2, words.end()}) ? 0 : 1;
    std::fputs(usage, stderr);
    return 2;
} catch (const std::exception& problem) {
    std::fprintf(stderr, "%s\n", problem.what());
    return 1;
}
