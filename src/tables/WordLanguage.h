#pragma once
// The fixed words of the interface, by key, in the current language.

#include <string>
#include <string_view>

const std::string& WordLanguage(std::string_view key);
