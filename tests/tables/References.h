#pragma once
// Who names whom: for each sort of thing that ships, what one of them needs. The test of all resources
// follows these lines from the screens and levels to the last picture.
//
// A new reference is one line in References.cpp: to("bullet", row->bulletType), image(...), sound(...).

#include <functional>
#include <map>
#include <string>
#include <vector>

class References {
 public:
    struct Name {
        std::string sort, name;
        auto operator<=>(const Name&) const = default;
    };
    std::vector<Name> names;
    std::vector<std::string> faults;  // what is there but cannot work

    // Empty names need nothing.
    void operator()(const std::string& sort, const std::string& name) {
        if (!name.empty()) names.push_back({sort, name});
    }
    void picture(const std::string& name) { (*this)("picture", name); }
    void sound(const std::string& name);
    // A picture when it has "png" in it, else an effect.
    void image(const std::string& name);
    // An animation of a unit's body; "end": it must end, "fire": it must strike.
    void animation(const std::string& unit, const std::string& name, const std::string& event = "");
    // The levels of a skill: ids that end in 1, 2, 3.
    void family(const std::string& sort, const std::string& first, int levels);
    void fault(const std::string& text) { faults.push_back(text); }
};

struct Sort {
    // Tells what it needs. False when there is no such thing.
    std::function<bool(const std::string& name, References& needs)> follow;
    // All there are, so that those which nothing reaches yet are looked at too.
    std::function<std::vector<std::string>()> all;
};
const std::map<std::string, Sort>& sorts();

// Where players begin: every level and every screen.
References beginnings();

// What these need fills files of its own.
namespace needs {
bool hero(const std::string& id, References& to);
bool soldier(const std::string& id, References& to);
bool monster(const std::string& id, References& to);
bool monsterCard(const std::string& id, References& to);
bool tower(const std::string& id, References& to);
bool towerCard(const std::string& id, References& to);
bool towerObject(const std::string& id, References& to);

bool level(const std::string& id, References& to);    // "A0001-2": the second way of playing it
bool map(const std::string& module, References& to);  // "A0001-1": a level and its mode
bool waves(const std::string& module, References& to);
}  // namespace needs
