#include "services/LocalStorage.h"

#include <memory>
#include <utility>

#include "engine/data/Environment.h"
#include "engine/data/Files.h"
#include "engine/data/Fresh.h"
#include "engine/data/Json.h"
#include "engine/data/Log.h"
#include "services/Cipher.h"
#include "services/Settings.h"

namespace fs = std::filesystem;

namespace {
// The enciphered text stands between two pieces of a digest, which only mislead.
constexpr std::size_t before = 7, after = 10;

std::string wrap(const std::string& text) {
    if (!GLOBAL_NEED_ENCRYPT) return text;
    const std::string digest = md5(text);
    log("LocalStorage:save md5Code = " + digest);
    return digest.substr(0, before) + toBase64(encipher(text, SAVE_KEY)) +
           digest.substr(digest.size() - after);
}

std::optional<std::string> unwrap(const std::string& text) {
    if (!GLOBAL_NEED_ENCRYPT) return text;
    if (text.size() <= before + after) return {};
    const auto bytes = fromBase64(std::string_view(text).substr(before, text.size() - before - after));
    return bytes ? decipher(*bytes, SAVE_KEY) : std::nullopt;
}

const char* platformName() {
    switch (environment().platform) {
        case Platform::Ios:
            return "ios";
        case Platform::Android:
            return "android";
        default:
            return "win or mac";
    }
}

std::unique_ptr<LocalStorage> user;
const Fresh fresh([] { user.reset(); });
}  // namespace

LocalStorage& UserLocalStorage() {
    if (!user) user = std::make_unique<LocalStorage>("mine");
    return *user;
}

bool finishSaving() { return !user || user->finish(); }

LocalStorage::LocalStorage(const std::string& name)
    : data(Value::Record()),
      path_(environment().writableDirectory / (name + (GLOBAL_NEED_ENCRYPT ? ".encrypted.json" : ".json"))) {
    log("LocalStorage:ctor self.path = " + path_.string());
    load();
    data.set("platform", platformName());
}

void LocalStorage::load() {
    log("LocalStorage:load()");
    std::error_code problem;
    if (!fs::exists(path_, problem) && !problem) {
        log("[LocalStorage] " + path_.string() + " 不存在，已设置空数据");
        return;
    }
    Value read;
    if (const auto text = readFile(path_))
        if (const auto json = unwrap(*text)) read = readJson(*json).value;
    unreadable_ = !read.isRecord();
    if (!unreadable_) data = std::move(read);
}

void LocalStorage::save() {
    {
        const std::lock_guard lock(handingOver_);
        newest_ = data;
        if (!isWriting_)
            writing_ = std::async(environment().threads ? std::launch::async : std::launch::deferred,
                                  [this] { writeNewest(); });
        isWriting_ = true;
    }
    if (!environment().threads) finish();
}

bool LocalStorage::finish() {
    if (writing_.valid()) writing_.wait();
    return isWritten_;
}

void LocalStorage::writeNewest() {
    for (;;) {
        std::optional<Value> next;
        {
            const std::lock_guard lock(handingOver_);
            next = std::exchange(newest_, {});
            if (!(isWriting_ = next.has_value())) return;
        }
        guarded(
            [&] { isWritten_ = (!unreadable_ || putAside()) && writeFile(path_, wrap(writeJson(*next))); });
    }
}

bool LocalStorage::putAside() {
    std::error_code problem;
    fs::path aside;
    int number = 0;
    do aside = path_.string() + ".unreadable-" + std::to_string(++number);
    while (fs::exists(aside, problem));
    fs::rename(path_, aside, problem);
    unreadable_ = problem && problem != std::errc::no_such_file_or_directory;
    if (unreadable_)
        logError("cannot put aside " + path_.string() + ": " + problem.message());
    else if (!problem)
        logError("the save file could not be read; it is kept as " + aside.string());
    return !unreadable_;
}
