#pragma once
// Whole files: packaged ones found by name along the resource folders, and the few that the game writes.

#include <filesystem>
#include <optional>
#include <string>
#include <string_view>

// The first resource folder that holds this file decides.
std::optional<std::filesystem::path> findResource(std::string_view name);
std::optional<std::string> readResource(std::string_view name);

std::optional<std::string> readFile(const std::filesystem::path& path);
// Writes beside the old file, reads that back and then takes its place, so that a crash or a full disk leaves
// either the old or the new text. Creates missing folders. False, with an error in the log, when anything
// failed.
bool writeFile(const std::filesystem::path& path, std::string_view text);

// Keeps a folder for one program, until this is destroyed or the program has died in whatever way.
class FolderLock {
 public:
    explicit FolderLock(const std::filesystem::path& folder);
    ~FolderLock();
    FolderLock(const FolderLock&) = delete;
    FolderLock& operator=(const FolderLock&) = delete;

    // Somebody else has it.
    bool isTaken() const { return isTaken_; }

 private:
    int file_;
    bool isTaken_;
};
