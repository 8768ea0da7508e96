#pragma once
// The encyclopedia: monsters that were met, and all towers, on one page; whoever is chosen is told about on
// the other. Monsters that are still to come wait behind a lock.

#include <vector>

#include "engine/nodes/Layout.h"

class Button;
class ScrollView;

class HandBookUI : public Node {
 public:
    HandBookUI();

 private:
    void showMonsters();
    void showTowers();
    void turnTo(bool towers, int rows);
    Button& addIcon(Vec2 at, double scale, const std::string& frame, const std::string& face, bool locked);
    void chooseIcon(int index);
    void chooseTower(int index);
    // Lights its icon and opens its card.
    void choose(int index, const std::string& picture, const std::string& name, const std::string& text);
    void onClick(const std::string& control);

    Layout layout_;
    ScrollView* tableView_;
    struct Icon {
        Button* button;
        double scale;  // when it does not hop
    };
    std::vector<Icon> icons_;
    Node* selectImage_ = nullptr;
    Vec2 pictureAt_;
};
