#pragma once
// The save file: one JSON document in the writable folder, read at the start and written whole after each
// change, beside the game: no frame waits for the disk. No crash leaves it half written, and what it cannot
// read it puts aside instead of overwriting it.

#include <filesystem>
#include <future>
#include <mutex>
#include <optional>
#include <string>

#include "engine/data/Value.h"

class LocalStorage {
 public:
    explicit LocalStorage(const std::string& name);

    const std::filesystem::path& path() const { return path_; }
    // What `data` holds now will be on the disk as soon as that can take it.
    void save();
    // Waits until it is. False when it could not be written: the disk may be full.
    bool finish();

    // Always a record.
    Value data;

 private:
    void load();
    void writeNewest();
    bool putAside();

    const std::filesystem::path path_;
    bool unreadable_ = false, isWritten_ = true;
    // One file is written at a time; of what is saved meanwhile, only the newest comes next.
    std::mutex handingOver_;
    std::optional<Value> newest_;
    bool isWriting_ = false;
    std::future<void> writing_;  // the last member: it uses the others until it has ended
};

// The player's progress; read when it is first asked for. GlobalData gives it its meaning.
LocalStorage& UserLocalStorage();
// All of it is on the disk: for when the game closes or is put away. False when that cannot be.
bool finishSaving();
