#include "spare/Package.h"

#include <archive.h>
#include <archive_entry.h>
#include <fcntl.h>
#include <openssl/evp.h>
#include <unistd.h>

#include <fstream>
#include <memory>
#include <sstream>
#include <vector>

namespace fs = std::filesystem;

namespace spare {
namespace {
using Bytes = std::vector<unsigned char>;

template <auto free>
struct Free {
    template <class Kind>
    void operator()(Kind* kind) const {
        free(kind);
    }
};

// Empty for anything but pairs of digits.
Bytes fromHex(const std::string& digits) {
    Bytes bytes;
    if (digits.size() % 2 || digits.find_first_not_of("0123456789abcdef") != digits.npos) return bytes;
    for (std::size_t i = 0; i < digits.size(); i += 2)
        bytes.push_back(static_cast<unsigned char>(std::stoi(digits.substr(i, 2), nullptr, 16)));
    return bytes;
}

Bytes sha256(const fs::path& path) {
    const std::unique_ptr<EVP_MD_CTX, Free<EVP_MD_CTX_free>> sum(EVP_MD_CTX_new());
    EVP_DigestInit_ex(sum.get(), EVP_sha256(), nullptr);
    std::ifstream file(path, std::ios::binary);
    std::vector<char> part(1 << 16);
    while (file.read(part.data(), static_cast<std::streamsize>(part.size())), file.gcount() > 0)
        EVP_DigestUpdate(sum.get(), part.data(), static_cast<std::size_t>(file.gcount()));
    Bytes result(32);
    EVP_DigestFinal_ex(sum.get(), result.data(), nullptr);
    return result;
}

bool isSignedBy(const Bytes& key, const std::string& text, const Bytes& signature) {
    const std::unique_ptr<EVP_PKEY, Free<EVP_PKEY_free>> maker(
        EVP_PKEY_new_raw_public_key(EVP_PKEY_ED25519, nullptr, key.data(), key.size()));
    const std::unique_ptr<EVP_MD_CTX, Free<EVP_MD_CTX_free>> check(EVP_MD_CTX_new());
    return maker && EVP_DigestVerifyInit(check.get(), nullptr, nullptr, nullptr, maker.get()) == 1 &&
           EVP_DigestVerify(check.get(), signature.data(), signature.size(),
                            reinterpret_cast<const unsigned char*>(text.data()), text.size()) == 1;
}

// Writes one entry; false when it must not or cannot be written.
bool unpackEntry(archive* package, archive_entry* entry, const fs::path& folder) {
    const char* name = archive_entry_pathname(entry);
    if (!name || !*name) return false;
    const fs::path inside = fs::path(name).lexically_normal();
    if (inside.has_root_path() || *inside.begin() == "..") return false;
    const fs::path place = folder / inside;
    const auto type = archive_entry_filetype(entry);
    if (type == AE_IFDIR) return fs::create_directories(place), true;
    if (type != AE_IFREG) return false;  // a link may lead anywhere
    fs::create_directories(place.parent_path());
    std::ofstream file(place, std::ios::binary);
    std::vector<char> part(1 << 16);
    for (;;) {
        const la_ssize_t size = archive_read_data(package, part.data(), part.size());
        if (size == 0) return file.close(), file.good();
        if (size < 0 || !file.write(part.data(), size)) return false;
    }
}

bool unpack(const fs::path& path, const fs::path& folder) {
    const std::unique_ptr<archive, Free<archive_read_free>> package(archive_read_new());
    archive_read_support_format_zip(package.get());
    if (archive_read_open_filename(package.get(), path.c_str(), 1 << 16) != ARCHIVE_OK) return false;
    for (archive_entry* entry = nullptr;;) {
        const int found = archive_read_next_header(package.get(), &entry);
        if (found == ARCHIVE_EOF) return true;
        if (found != ARCHIVE_OK || !unpackEntry(package.get(), entry, folder)) return false;
    }
}

fs::path beside(fs::path folder, const char* ending) { return folder += ending; }

// Before it counts: else a power cut might leave empty files that pass for the new version.
bool bringToDisk(const fs::path& folder) {
    const int place = ::open(folder.c_str(), O_RDONLY | O_DIRECTORY | O_CLOEXEC);
    if (place < 0) return false;
    const bool isThere = ::syncfs(place) == 0;
    return ::close(place) == 0 && isThere;
}

// The new folder beside the old one: a copy with the package laid over it.
bool prepare(const fs::path& package, const fs::path& folder, const fs::path& next) {
    fs::remove_all(next);
    fs::create_directories(next);
    if (fs::is_directory(folder)) fs::copy(folder, next, fs::copy_options::recursive);
    return unpack(package, next) && bringToDisk(next);
}

// Gives the new folder the old one's name, and puts the old one back when that fails.
bool exchange(const fs::path& next, const fs::path& folder, const fs::path& last) {
    fs::remove_all(last);
    if (fs::exists(folder)) fs::rename(folder, last);
    std::error_code problem;
    fs::rename(next, folder, problem);
    if (problem && fs::exists(last)) fs::rename(last, folder);
    return !problem;
}
}  // namespace

std::optional<PackageSum> readSum(const std::string& sums, const std::string& name, const std::string& key) {
    std::istringstream lines(sums);
    std::string line, signature;
    std::getline(lines, line);
    std::getline(lines, signature);
    if (!isSignedBy(fromHex(key), line, fromHex(signature))) return {};
    PackageSum sum{};
    std::string signedName;
    std::istringstream(line) >> sum.digits >> signedName >> sum.size;
    // The name is signed, too: an old package cannot pass for a new one.
    if (signedName != name || sum.size <= 0) return {};
    return sum;
}

bool isGenuine(const fs::path& package, const PackageSum& sum) {
    return fromHex(sum.digits) == sha256(package);
}

bool install(const fs::path& package, const fs::path& folder) {
    const fs::path next = beside(folder, ".new"), last = beside(folder, ".old");
    bool isDone = false;
    try {
        if (!fs::exists(folder) && fs::exists(last)) fs::rename(last, folder);  // the game ended in between
        isDone = prepare(package, folder, next) && exchange(next, folder, last);
    } catch (const fs::filesystem_error&) {  // such as a full disk, or a folder where a file was
    }
    std::error_code ignored;
    fs::remove_all(isDone ? last : next, ignored);
    return isDone;
}
}  // namespace spare
