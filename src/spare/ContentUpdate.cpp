/*
 * Fetches a numbered package over https, checks it against its sum and installs it into a folder.
 * updateContent prepares curl and a place for the package and removes the package again whatever
 * the result; update goes from version to sum to package, and stops at the first step that fails.
 * One Download serves these requests with one curl handle. UpdateProgress carries the percentage
 * out and the wish to stop in.
 */
#include "spare/ContentUpdate.h"

#include <curl/curl.h>

#include <fstream>
#include <memory>
#include <sstream>

#include "engine/data/Json.h"
#include "spare/Package.h"

namespace fs = std::filesystem;

namespace spare {
namespace {
// Where a download goes, and how much of it may still come.
struct Target {
    std::ostream& to;
    std::int64_t room;
};
// Returning less than was offered makes curl break off, which keeps the limit even when the server
// names no size beforehand. With room for 100 bytes, two parts of 60 leave 40 and then -20, and
// the second is not written.
std::size_t write(const char* data, std::size_t size, std::size_t count, void* target) {
    auto& [to, room] = *static_cast<Target*>(target);
    const auto bytes = static_cast<std::int64_t>(size * count);
    room -= bytes;
    return room >= 0 && to.write(data, bytes) ? size * count : 0;
}

int watch(void* progress, curl_off_t size, curl_off_t arrived, curl_off_t, curl_off_t) {
    auto& seen = *static_cast<UpdateProgress*>(progress);
    // Below 0 the percentage is left alone; update sets it to 0 just before the package, so from
    // there 50 of 200 bytes show as 25.
    if (size > 0 && seen.percent >= 0) seen.percent = static_cast<int>(100 * arrived / size);
    // Anything but 0 makes curl abort the transfer.
    return seen.stopped;
}

class Download {
 public:
    Download(const UpdateSettings& settings, UpdateProgress& progress) : curl_(curl_easy_init()) {
        // There is no limit on the whole time: only 20 s with less than a byte a second end a
        // transfer, so a large package may come slowly.
        constexpr long connectTimeout = 3, patience = 20;  // s
        set(CURLOPT_PROTOCOLS_STR, "https");               // the server proves who it is
        if (!settings.authority.empty()) set(CURLOPT_CAINFO, settings.authority.c_str());
        set(CURLOPT_FAILONERROR, 1L);
        set(CURLOPT_NOSIGNAL, 1L);
        set(CURLOPT_CONNECTTIMEOUT, connectTimeout);
        set(CURLOPT_LOW_SPEED_LIMIT, 1L);
        set(CURLOPT_LOW_SPEED_TIME, patience);
        set(CURLOPT_WRITEFUNCTION, write);
        set(CURLOPT_NOPROGRESS, 0L);
        set(CURLOPT_XFERINFOFUNCTION, watch);
        set(CURLOPT_XFERINFODATA, &progress);
    }
    ~Download() { curl_easy_cleanup(curl_); }
    // A copy would clean up the same handle twice.
    Download(const Download&) = delete;
    Download& operator=(const Download&) = delete;

    // Nothing larger than `most` bytes.
    bool fetch(const std::string& address, std::ostream& to, std::int64_t most) {
        // Lives only during this call, so the handle gets a new one with each fetch.
        Target target{to, most};
        set(CURLOPT_URL, address.c_str());
        set(CURLOPT_WRITEDATA, &target);
        set(CURLOPT_MAXFILESIZE_LARGE, static_cast<curl_off_t>(most));
        return curl_easy_perform(curl_) == CURLE_OK && to.flush();
    }
    std::string text(const std::string& address) {
        constexpr std::int64_t most = 2000;  // ten times a sum with its signature
        std::ostringstream text;
        return fetch(address, text, most) ? text.str() : "";
    }

 private:
    template <class Setting>
    void set(CURLoption option, Setting value) {
        // curl_easy_setopt is variadic and converts nothing: numbers must come as long or
        // curl_off_t, just as the option wants them.
        curl_easy_setopt(curl_, option, value);
    }
    CURL* curl_;
};

UpdateResult update(const UpdateSettings& settings, int number, const fs::path& folder,
                    const fs::path& package, UpdateProgress& progress) {
    Download download(settings, progress);
    if (!settings.version.empty()) {
        // A failed download gives an empty text, which holds no version number and so counts as no
        // network.
        const Value latest = readJson(download.text(settings.version)).value["version"];
        if (!latest.isNumber()) return UpdateResult::NoNetwork;
        // Asked for 7, a server at 6 has nothing new; at 7 or 8 it is still package 7 that is
        // fetched.
        if (latest.integer() < number) return UpdateResult::NoNewVersion;
    }
    const std::string name = std::to_string(number) + ".zip", address = settings.packages + name;
    const auto sum = readSum(download.text(address + ".sum"), name, settings.key);
    if (!sum) return UpdateResult::NoNetwork;
    progress.percent = 0;
    std::ofstream file(package, std::ios::binary);
    const bool isHere = download.fetch(address, file, sum->size);
    // Closed before it is checked by its path, and so that a late write error shows in `file`.
    file.close();
    // Asked before isHere, because a failed write also breaks off the download and would otherwise
    // pass for a network fault.
    if (!file) return UpdateResult::NotUnpacked;  // the disk is full
    if (!isHere || !isGenuine(package, *sum)) return UpdateResult::NoNetwork;
    return install(package, folder) ? UpdateResult::Done : UpdateResult::NotUnpacked;
}
}  // namespace

UpdateResult updateContent(const UpdateSettings& settings, int number, const fs::path& folder,
                           UpdateProgress& progress) {
    if (settings.packages.empty() || settings.key.empty()) return UpdateResult::NoNetwork;
    // Runs once in the process; its result is kept, so a failure is not tried again.
    static const CURLcode ready = curl_global_init(CURL_GLOBAL_DEFAULT);
    if (ready != CURLE_OK) return UpdateResult::NoNetwork;
    // Beside the folder, not in it: "content/7" gives "content/7.zip".
    const fs::path package = fs::path(folder) += ".zip";
    std::error_code ignored;
    // A failure here need not be handled: the package then cannot be opened for writing, and the
    // result is NotUnpacked.
    fs::create_directories(package.parent_path(), ignored);
    const UpdateResult result = update(settings, number, folder, package, progress);
    fs::remove(package, ignored);
    return result;
}
}  // namespace spare
