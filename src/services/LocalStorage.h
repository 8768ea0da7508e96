#pragma once
// The save file: one JSON document in the writable folder, read at the start and written whole after each
// change. No crash leaves it half written, and what it cannot read it puts aside instead of overwriting it.

#include <filesystem>
#include <string>

#include "engine/data/Value.h"

class LocalStorage {
 public:
    explicit LocalStorage(const std::string& name);

    const std::filesystem::path& path() const { return path_; }
    void save();

    // Always a record.
    Value data;

 private:
    void load();
    bool putAside();

    std::filesystem::path path_;
    bool unreadable_ = false;
};

// The player's progress; read when it is first asked for. GlobalData gives it its meaning.
LocalStorage& UserLocalStorage();
