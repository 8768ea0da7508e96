#include "engine/data/Files.h"

#include <fcntl.h>
#include <sys/file.h>
#include <unistd.h>

#include <array>
#include <cerrno>
#include <fstream>

#include "engine/data/Environment.h"
#include "engine/data/Log.h"

namespace fs = std::filesystem;

std::optional<fs::path> findResource(std::string_view name) {
    if (name.empty()) return {};
    for (const fs::path& folder : environment().resourceFolders) {
        std::error_code ignored;
        fs::path path = folder / name;
        if (fs::is_regular_file(path, ignored)) return path;
    }
    return {};
}

std::optional<std::string> readResource(std::string_view name) {
    const auto path = findResource(name);
    return path ? readFile(*path) : std::nullopt;
}

std::optional<std::string> readFile(const fs::path& path) {
    std::ifstream file(path, std::ios::binary);
    if (!file) return {};
    // Ten times the largest file there is. Of a longer one this is the beginning, and still more than whoever
    // reads data accepts.
    constexpr std::size_t most = 40'000'000;
    std::string text;
    std::array<char, 1 << 16> part;
    while (text.size() < most && (file.read(part.data(), part.size()), file.gcount() > 0))
        text.append(part.data(), static_cast<std::size_t>(file.gcount()));
    if (file.bad()) return {};
    return text;
}

namespace {
bool writeWhole(const fs::path& path, std::string_view text) {
    const int file = ::open(path.c_str(), O_WRONLY | O_CREAT | O_TRUNC | O_CLOEXEC, 0644);
    if (file < 0) return false;
    std::size_t written = 0;
    while (written < text.size()) {
        const ssize_t some = ::write(file, text.data() + written, text.size() - written);
        if (some <= 0) break;
        written += static_cast<std::size_t>(some);
    }
    // On the disk before it takes the old one's place: else a power cut might leave neither.
    const bool isOnDisk = written == text.size() && ::fsync(file) == 0;
    return (::close(file) == 0) && isOnDisk;
}

// A new name, too, is only there for good when its folder is on the disk.
void keepName(const fs::path& path) {
    const int folder = ::open(path.parent_path().c_str(), O_RDONLY | O_DIRECTORY | O_CLOEXEC);
    if (folder < 0) return;
    ::fsync(folder);
    ::close(folder);
}
}  // namespace

bool writeFile(const fs::path& path, std::string_view text) {
    std::error_code problem;
    fs::create_directories(path.parent_path(), problem);
    // Where something else has that name already, the next one serves.
    for (const char* ending : {".new", ".new-2", ".new-3"}) {
        fs::path beside = path;
        beside += ending;
        fs::remove(beside, problem);
        if (problem) continue;
        if (writeWhole(beside, text) && readFile(beside) == text) {
            fs::rename(beside, path, problem);
            if (!problem) return keepName(path), true;
        }
        fs::remove(beside, problem);
    }
    logError("cannot write " + path.string());
    return false;
}

FolderLock::FolderLock(const fs::path& folder) {
    std::error_code ignored;
    fs::create_directories(folder, ignored);
    file_ = ::open((folder / "lock").c_str(), O_RDWR | O_CREAT | O_CLOEXEC, 0644);
    // Where no file can be made or locked, the game is played all the same.
    isTaken_ = file_ >= 0 && ::flock(file_, LOCK_EX | LOCK_NB) != 0 && errno == EWOULDBLOCK;
}

FolderLock::~FolderLock() {
    if (file_ >= 0) ::close(file_);
}
