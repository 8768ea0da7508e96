#pragma once
// Fetches the numbered packages that the makers have put on their server. Where that is, and whose signature
// counts, are settings; without them there is no connection.

#include <atomic>
#include <filesystem>
#include <string>

namespace spare {
struct UpdateSettings {
    std::string packages;   // the address of their folder, "https://host/packages/"
    std::string version;    // of a file {"version": 1003} that names the latest; may be empty
    std::string key;        // the makers' public key: 64 hexadecimal digits
    std::string authority;  // a file of certificates; empty: those that the system trusts
};

enum class UpdateResult { Done, NoNewVersion, NoNetwork, NotUnpacked };

// Seen and changed by the scene while the package comes.
struct UpdateProgress {
    std::atomic<int> percent = -1;  // of the download, once it has begun
    std::atomic<bool> stopped = false;
};

// Takes its time: made for the background. A package that is not the makers' counts as one that did not come.
UpdateResult updateContent(const UpdateSettings& settings, int package, const std::filesystem::path& folder,
                           UpdateProgress& progress);
}  // namespace spare
