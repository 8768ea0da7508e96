#pragma once
// What the spare screens share. Their layouts stand in res/layouts/spare; nobody has drawn all of their
// pictures, and those that are missing are plain areas of the right size.

#include <functional>
#include <initializer_list>
#include <string>

#include "engine/nodes/Layout.h"

namespace spare {
// `click` hears the name of each control that the layout makes clickable.
Layout openLayout(const std::string& name, std::function<void(const std::string& control)> click = {});

// Gives a missing picture a grey of its own: the larger it is, the darker, so that one sees them apart.
void shade(Node& area);

// Into labels that are called like their word.
void writeWords(const Layout& layout, std::initializer_list<const char*> words);
// A text of a table without the marks around what living screens highlight.
std::string plain(std::string text);
}  // namespace spare
