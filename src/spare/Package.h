#pragma once
// A package of new pictures, tables and levels, from its arrival to its place. Nobody trusts it until its sum
// is known to be the makers', and what it holds is data: none of it is ever run.

#include <cstdint>
#include <filesystem>
#include <optional>
#include <string>

namespace spare {
// What the makers say of a package before it comes.
struct PackageSum {
    std::string digits;  // SHA-256
    std::int64_t size;   // in bytes
};
// `sums` is what came beside "1001.zip": a line "<64 digits>  1001.zip  <size>", and a line with its Ed25519
// signature. `key` is the makers' public key. Sum, signature and key are hexadecimal. Nothing when the makers
// have not signed it.
std::optional<PackageSum> readSum(const std::string& sums, const std::string& name, const std::string& key);
bool isGenuine(const std::filesystem::path& package, const PackageSum& sum);

// Lays the package over a folder. The folder stays as it was until all is unpacked, and for good when
// anything is wrong, such as an entry that would land outside of it: then the answer is false.
bool install(const std::filesystem::path& package, const std::filesystem::path& folder);
}  // namespace spare
