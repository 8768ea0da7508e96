#pragma once
// A package of new pictures, tables and levels, from its arrival to its place. Nobody trusts it until its sum
// is known to be the makers', and what it holds is data: none of it is ever run.

#include <filesystem>
#include <string>

namespace spare {
// `sums` is what came beside "1001.zip": a line as sha256sum writes it, "<64 digits>  1001.zip", and a line
// with its Ed25519 signature. `key` is the makers' public key. All are hexadecimal.
bool isGenuine(const std::filesystem::path& package, const std::string& name, const std::string& sums,
               const std::string& key);

// Lays the package over a folder. The folder stays as it was until all is unpacked, and for good when
// anything is wrong, such as an entry that would land outside of it: then the answer is false.
bool install(const std::filesystem::path& package, const std::filesystem::path& folder);
}  // namespace spare
