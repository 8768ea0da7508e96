#pragma once
// All drawings under art/: every SVG file with its named things, and the shared materials that each of them
// may paint with. docs/art.md explains the notation by example.

#include <array>
#include <filesystem>
#include <map>
#include <memory>
#include <string>
#include <string_view>
#include <vector>

#include "Xml.h"

// Light, base, the crisp edge of the shade, and deep shade.
using MaterialColours = std::array<std::string, 4>;

// One SVG file. Its path counts from art/: "hero/110202.svg".
struct Drawing {
    std::string path;
    Element root;
    std::string style;
    std::map<std::string, const Element*, std::less<>> ids;
    std::map<std::string, MaterialColours, std::less<>> materials;
    std::vector<std::unique_ptr<Element>> paints;  // made from the materials
};

class Drawings {
 public:
    static constexpr std::string_view sharedPath = "materials.svg";

    explicit Drawings(const std::filesystem::path& art);

    const std::vector<std::unique_ptr<Drawing>>& all() const { return drawings_; }
    const Drawing* find(std::string_view path) const;
    const Drawing& shared() const { return *find(sharedPath); }

    // What "#id" or "other/file.svg#id" means, and where it stands; null when there is none. Ids that the
    // drawing lacks are looked for in the shared file.
    struct Found {
        const Drawing* drawing = nullptr;
        const Element* element = nullptr;
    };
    Found target(const Drawing& from, std::string_view reference) const;
    const MaterialColours* material(const Drawing& from, std::string_view name) const;

 private:
    std::vector<std::unique_ptr<Drawing>> drawings_;
};

// A number that an element of this drawing gives; throws a Fault with its place for anything else.
double numberIn(const Drawing& drawing, const Element& element, std::string_view text);
// "name=value; other=value" taken apart.
std::vector<std::pair<std::string, std::string>> settings(std::string_view text, char separator = ';');
