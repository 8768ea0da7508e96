#pragma once
// What battles teach a new player: a page before the first levels, and then, while they are played, a sign at
// the one thing to do next. A sign waits until what it points at is there and can be seen; whoever does
// something else instead knows already, and is left alone.

#include <functional>
#include <map>
#include <memory>
#include <optional>
#include <set>
#include <string>
#include <vector>

#include "battle/map/MapConstants.h"
#include "battleui/BattlePanel.h"
#include "battleui/guides/SignRoom.h"
#include "battleui/guides/TipsBoxPanel.h"

class BattleUI;
class ObjectBase;

class BattleGuides : public BattlePanel {
 public:
    explicit BattleGuides(BattleUI& battleUI);

    void setRuntime(MapRuntime& runtime) override;
    void tick(double seconds) override;
    void onRestart() override;

    // --- What the battle tells
    void startRound(int round);
    void guideWhenRoundStart(int round);
    void onShowPlunderGuideTips();
    void onShowSummonGuideTips();

    // --- What the player has done, so that nobody needs to explain it any more
    // Its ring, with a tower in it or without. Gives the tower that is to stand there next, or nothing.
    std::string slotOpened(const ObjectBase& slot);
    // Gives whether a sign has led there.
    bool altarOpened();
    void knows(TipsType tip) { known_.insert(tip); }
    void heroSent();
    // Where on the screen somebody wants to tap whose finger lies there: the words of a sign stand beside
    // what they speak of.
    Vec2 meant(Vec2 tap) const;
    // Whether the map lies where a sign can be seen, and not where it lay before. It comes back as it went:
    // while the player does nothing.
    bool holdsMap() const { return holdsMap_; }

 private:
    // A thing to do, at which object of the map, and the tower to build there.
    struct Hint {
        TipsBox box;
        std::string target = {};
        std::string tower = {};
        Vec2 place = {};  // where nothing stands
        bool operator==(const Hint&) const = default;
    };
    static constexpr const char* firstTower = "160101";
    static constexpr double patience = 7;    // s in which somebody may think for himself
    static constexpr double longEnough = 8;  // for a sign that nobody follows

    void beginLevel();
    void tip(TipsType tip);
    void countTime(double seconds);
    // --- NextHint.cpp
    std::optional<Hint> nextHint();
    std::optional<Hint> skillHint() const;
    const ObjectBase* crowd() const;
    bool isHeroLed() const;
    std::optional<Hint> chosenHeroHint() const;
    std::optional<Hint> heroHint() const;
    std::optional<Hint> firstTowerHint();
    std::optional<Hint> goldHint();
    std::vector<std::string> wantedLines() const;
    std::optional<Hint> newTowerHint(const std::string& line);
    std::optional<Hint> upgradeHint(const std::string& line);
    double reachFrom(Vec2 slot);
    std::string freeSlot(const std::function<double(Vec2)>& worth) const;
    std::string usefulAltar() const;
    std::string neededAltar() const;
    bool isTeaching() const;
    bool isShowingBoss() const;
    // --- The sign for it
    void show(const std::optional<Hint>& hint);
    void keepInSight(TipsBoxPanel& sign, double seconds);
    // Whether its words can step aside from panels, fruits and that share of the slots.
    bool leavesFree(TipsBoxPanel& sign, double share) const;
    bool isInTheWay(const Rect& words, double share) const;
    bool hasLeftWithTheMap() const;
    void bring(double seconds);
    void placeOver(const ObjectBase& target) const;
    void pointAtCall(const std::shared_ptr<TipsBoxPanel>& box, Node& holder) const;

    BattleUI& battleUI_;
    SignRoom room_{battleUI_};
    std::map<std::pair<double, double>, double> reach_;  // how much road towers reach from there

    // --- What the player need not be told
    std::set<TipsType> known_;
    std::set<TipsType> shown_;  // in this battle
    bool knowsTowers_ = false;  // has built otherwise than the signs said
    bool knowsHeroes_ = false;  // leads them without being told

    // --- When a sign is due
    bool isReading_ = false;             // the first page is still open
    std::optional<double> helpComesIn_;  // s until the altar's
    double idle_ = 0;                    // s in which gold for a tower lay unspent
    double chance_ = 0;                  // s in which a ready skill would have met a crowd

    // --- The sign that stands
    std::optional<Hint> hint_;
    std::weak_ptr<TipsBoxPanel> box_;
    double ignored_ = 0;                       // s in which it has been seen
    std::map<TipsBox, double> ignoredInWave_;  // the same for all of a kind; they come back with the next
    bool isBrought_ = false;                   // the map has moved for it
    bool holdsMap_ = false;
    std::set<std::string> letGo_;  // slots for which the map has moved in vain
    bool isLed_ = false;           // a hand points into the ring that it opened
    double heroSignTime_ = 0;      // of the battle, when one was last seen that leads a hero
};
