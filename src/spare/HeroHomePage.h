#pragma once
// An older hero home: the eight heroes in a list, the chosen one with his stars and skills, and two pages
// about him. A star costs three, whatever the hero has; the first click shows what it would bring, the second
// gives it: also to a hero who is not owned, and for the last stars when there are fewer.

#include <vector>

#include "engine/nodes/Layout.h"
#include "tables/HeroProperties.h"

class ScrollView;

namespace spare {
class HeroAttributePanel;
class HeroOutlinePanel;

class HeroHomePage : public Node {
 public:
    HeroHomePage();

    // By the place in the list, 1 to 8.
    void updateData(int btnIndex);
    // A list of samples that lies sideways: one grows when it is clicked, one goes away.
    ScrollView& createListView6();

 private:
    void initLeft();
    void initRight();
    void onClick(const std::string& control);
    void onClickUpStarBtn();
    void showTab(bool attributes);
    void showStars(int star);
    // The marks of the three skills that one star more brings.
    void markNext(int star, const std::string& picture);
    void writeCaption();

    Layout layout_;
    std::vector<HeroRow> heros;
    std::vector<Node*> heroSelectedImgs;
    int selectedIndex = 0;
    bool needConfirm = false;
    HeroAttributePanel* heroAttributePanel = nullptr;
    HeroOutlinePanel* heroOutlinePanel = nullptr;
};
}  // namespace spare
