#pragma once
// Texts on popups, in the game's font.

#include <optional>
#include <string>

#include "engine/drawing/Text.h"

class Label;

// Into a label of a layout; with an outline when one is given.
void writeText(Label& label, const std::string& text, std::optional<double> outline = {});

// Breaks a long text, which may hold the marks of a MarkedText, where one pauses.
std::string atPauses(const std::string& text, const TextStyle& style);

// Every sentence begins a line of its own; one that needs two breaks where one pauses.
std::string bySentences(const std::string& text, const TextStyle& style);
