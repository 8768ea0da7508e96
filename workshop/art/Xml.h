#pragma once
// A drawing as a tree: just enough of XML to take SVG files apart and put pictures together from their
// pieces.

#include <string>
#include <string_view>
#include <utility>
#include <vector>

struct Element {
    std::string name;  // empty for text
    std::string text;
    std::vector<std::pair<std::string, std::string>> attributes;
    std::vector<Element> children;
    int line = 0;

    // Null when there is no such attribute.
    const std::string* find(std::string_view attribute) const;
    std::string get(std::string_view attribute, std::string_view fallback = "") const;
};

// The root element; throws Fault with file and line when the text is broken. Comments are left out.
Element readXml(std::string_view text, const std::string& file);
std::string escaped(std::string_view text);
