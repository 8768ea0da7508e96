#pragma once
// The world map fills the hall: fifteen flags in five lands, the way between them, clouds over lands that are
// still closed, stars and diamonds, and the buttons to the hall's other screens. All of it shows the profile
// as it was when the hall was entered.
//
// HallGuides.cpp leads through the first visits, HallBadges.cpp marks the buttons that have news.

#include "engine/nodes/Layout.h"

class Button;
class HeroHomePanelTest;

class worldHall : public Node {
 public:
    // With a level, its level choice opens by itself; until then taps do nothing.
    explicit worldHall(int showNextLv = 0);

    // Points at the first flag, once the story has been told.
    void newGuide_1();

    void setStar();
    void setDiamond();
    // What a land shows of its weather, 1 to 5, and the weather without a home, 6.
    void setMapEff(int idx, bool isLoop);
    // Opens the level choice.
    void changMap(int lv);

 protected:
    void onEnter() override;

 private:
    void setUpSea();
    void setUpButtons();
    void setUpFlag(int lv);
    void setEveryStar(Button& flag, int count);
    void openRegions();
    void lookAtNewLand();
    void openFirstPopup();
    void openHeroHome();
    void onClick(const std::string& control);

    // --- Guides: at most one at a time, until its button is tapped
    void guide();
    void newGuide();      // to the heroes
    void newGuide_3_1();  // to the stall
    void newGuide_4_1();  // to the daily gift
    void pointAt(const std::string& control, double higher = 0);
    bool endGuide();

    // --- Badges and hints
    void pointAtFirstFlag();
    void setUpBadges();
    void setTips();
    void getNewHero();  // says that one has come, until the heroes are visited
    void dealPinTu();   // what the button of the torn map tells

    Button& flagOf(int lv) const;
    bool isOpen(int lv) const;

    Layout result_;
    HeroHomePanelTest* heroHome_ = nullptr;  // made when it is first entered
    int showNextLv_;
    int curOpenPass_;                 // the newest open level
    bool opensLand_ = false;          // clouds part over one that has just been reached
    std::weak_ptr<Node> m_ClipNode_;  // the guide mask
};
