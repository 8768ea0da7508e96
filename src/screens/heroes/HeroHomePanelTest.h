#pragma once
// The heroes' room behind the hall. Whoever is chosen on the wheel stands on the stage in person; stars raise
// them and their skills, and those who are still missing are won or bought from here.
//
// It has three subjects, a file each: the room with the hero on its stage, the pages that tell about the
// hero, and the stars.

#include <functional>
#include <string>

#include "engine/nodes/Layout.h"
#include "screens/heroes/HeroWheel.h"
#include "tables/HeroProperties.h"

class Rig;

class HeroHomePanelTest : public Node {
 public:
    // `closed` is called each time the player leaves.
    explicit HeroHomePanelTest(std::function<void()> closed);

    // Shows it, with the first hero chosen.
    void open();

 private:
    // --- The room
    void setUpRoom();
    void clickScrollHero(const std::string& id);
    void popUp();
    void enterStage();
    void perform(const std::string& animation);
    void onUpdateHero();
    void close();

    // --- The pages
    void setUpPages();
    void showPage(bool info);
    void showInfo();
    void showAttributes();

    // --- Stars and skills
    void setUpStars();
    void updateSkillLVImg();
    void refrushButton();
    void clickUpLvBtn();
    // The next star is asked for, the question is taken back, or the star is paid.
    void askToRaise();
    void initSkillState();
    void sureBack();
    void celebrate();
    void showSkill(int slot);
    std::string skillOf(int slot) const;
    void newGuide();
    void endGuide();
    int star() const;

    std::function<void()> closed_;
    Layout layout_;
    HeroWheel wheel_;
    const HeroRow* hero_ = nullptr;  // the chosen one
    Rig* actor_ = nullptr;           // on the stage
    std::weak_ptr<Node> guide_;
};
