#pragma once
// What makes the save file unreadable to the eye: the block cipher XXTEA, Base64 and the MD5 digest. They
// keep the curious from editing their stars; they are no protection for secrets.

#include <optional>
#include <string>
#include <string_view>

// The first 16 characters of the key count; a shorter one is filled up with zeros.
std::string encipher(std::string_view text, std::string_view key);
// Nothing when the bytes were not made with this key.
std::optional<std::string> decipher(std::string_view bytes, std::string_view key);

std::string toBase64(std::string_view bytes);
// Reads up to the first "=", whatever follows. Nothing when a character before it does not belong there.
std::optional<std::string> fromBase64(std::string_view text);

// 32 hexadecimal digits.
std::string md5(std::string_view text);
