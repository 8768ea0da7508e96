#pragma once
// A text for the player in both languages. Where a plain text is wanted it gives that of the current
// language.

#include <string>

enum class Language { CN, EN };
// Set by the services that keep the player's settings.
Language language();
void setLanguage(Language chosen);

struct Words {
    std::string CN;
    std::string EN;

    operator const std::string&() const { return language() == Language::CN ? CN : EN; }
};
