#pragma once
// The level choice stands between the world map and every battle: mode, difficulty, and up to three heroes in
// their seats. Two heroes who know each other light a bond between their seats.
//
// It has three subjects, a file each: the level with its modes and the start, the line-up, and the guides of
// the first levels.

#include <array>

#include "engine/nodes/Layout.h"
#include "tables/Codes.h"

class Button;
class Image;
class Sprite;
struct HeroLimit;
struct MapConfigRow;

class ChooseModePanelTest : public Node {
 public:
    explicit ChooseModePanelTest(int lv);

 private:
    // --- The level
    void setLv();
    void openModes();
    void clickModelBtn(int mode);
    // Above the control that was tapped.
    void refuse(const std::string& reason, const std::string& control);
    void clickHardMode(int hard);
    // Chooses the mode, and shows its stars.
    void getAllStar(int mode);
    void clickBeginBtn();
    // Of the chosen mode; mode 1 easy speaks for both difficulties.
    MapConfigRow config() const;

    // --- The line-up
    struct Hero {
        std::string id;
        Button* button;
        Image* icon;
        Node *lock, *selected, *limit;
    };
    struct Seat {
        std::string hero;  // empty: nobody
        Sprite* icon;
        Node* lock;   // shown: nobody may sit here
        Node* light;  // shown: somebody could
        bool isFree() const { return hero.empty() && !lock->isVisible(); }
    };
    // Between two seats.
    struct Slot {
        std::size_t first, second;
        Sprite* icon;
        Button* button;
        std::string group;  // the bond that is shown
        std::string lit;    // the one whose light is burning; forgotten when one of the two leaves
    };
    void makeLineUp();
    void putTrialHeroesFirst();
    void fillSeats();
    void onUpdateHero();
    void setLineUp(int mode);
    void showOwnership(Hero& hero);
    void limitHeroes(const HeroLimit& limit);
    void sendHome(std::size_t seat);
    void bringBack(const HeroLimit& limit);
    void keepSeatOf(const std::string& hero);
    // Seats a hero, or lets them get up when they have a seat.
    void clickScrollHero(const std::string& id);
    // Whoever sits there gets up.
    void clickMiddleHero(std::size_t seat);
    Seat* freeSeat();
    void sit(Seat& seat, const std::string& hero);
    // Tells about the bond.
    void clickJibanBtn(std::size_t slot);
    // Lights the bonds between those who sit now, and keeps the line-up for the battle.
    void declGroups();
    void lightFreeSeats();
    void playEffect(std::size_t slot);
    Hero& heroOf(const std::string& id);

    // --- The first levels
    bool choosesHeroes() const;
    void setFirstLevelsLineUp();
    void newGuide();
    void heroFightGuide();
    void endHeroFightGuide();
    void removeBondHand();
    void giveThirdHero();
    void pointAtStart();

    Layout result_;
    const int lv_;
    const std::string mapId_;
    int gameMode_ = GAME_MODE_ONE, hardMode_ = DIFFICULTY_MODE_EASY;
    bool showHeroMusic_ = false;  // a hero that takes a seat speaks
    std::vector<Hero> heros_;
    std::array<Seat, 3> seats_{};
    std::array<Slot, 3> slots_{};
    std::weak_ptr<Node> m_ClipNode_;  // the guide mask
    bool isBondTaught_ = false;       // the player seats the second hero himself
};
