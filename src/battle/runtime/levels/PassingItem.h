#pragma once
// Something that lies on the map for a while, one at a time, and is there for whoever comes first: an
// essence, a treasure. A bar tells how long it will stay, a word what it is.

#include <memory>
#include <string>
#include <vector>

class JungleItem;
class Label;
class LifeLine;
class Map;
class ObjectBase;

// Of one kind, DAYE_TYPE_..., in the order of the level.
std::vector<JungleItem*> itemsOf(const Map& map, int dayeType);
// Whether the unit stands on the item, in the square of its radius.
bool isOn(const JungleItem& item, const ObjectBase& unit);

class PassingItem {
 public:
    // Its bar hangs so far above it.
    PassingItem(Map& map, int dayeType, const char* word, double barHeight);
    ~PassingItem();

    // One of them by chance, for so many seconds. None where the level has none.
    void show(double seconds);
    // The one that is shown, or null.
    JungleItem* shown() const;
    // Gives whether its time is up.
    bool tick(double dt);
    void hide();
    // A word floats over it, and fades.
    void say(const std::string& word) const;

 private:
    Map& map_;
    const int dayeType_;
    const char* const word_;
    const double barHeight_;
    JungleItem* item_ = nullptr;
    double lasts_ = 0, age_ = 0;
    std::unique_ptr<LifeLine> bar_;
    std::shared_ptr<Label> caption_;
};
