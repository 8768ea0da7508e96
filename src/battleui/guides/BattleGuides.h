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
    // With a tower or without; gives the tower that is to stand there next, or nothing.
    std::string openSlot(const ObjectBase& slot);
    // Gives whether a sign has led there.
    bool openAltar();
    void knows(TipsType tip) { known_.insert(tip); }
    void heroSent();
    // Where on the screen somebody wants to tap whose finger lies there: the words of a sign stand beside
    // what they speak of.
    Vec2 meant(Vec2 tap) const;
    // Whether the map lies where a sign can be seen, and not where it lay before.
    bool holdsMap() const { return isBrought_; }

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
    static constexpr double patience = 7;  // s in which somebody may think for himself

    void beginLevel(bool isAgain);
    void tip(TipsType tip);
    // --- NextHint.cpp
    std::optional<Hint> nextHint();
    std::optional<Hint> skill() const;
    const ObjectBase* crowd() const;
    bool isHeroLed() const;
    std::optional<Hint> chosenHero() const;
    std::optional<Hint> hero() const;
    std::optional<Hint> firstTowers();
    std::optional<Hint> unspentGold();
    std::vector<std::string> wantedLines() const;
    std::optional<Hint> newTower(const std::string& line);
    std::optional<Hint> upgrade(const std::string& line);
    double reachFrom(Vec2 slot);
    std::string freeSlot(const std::function<double(Vec2)>& worth) const;
    std::string usefulAltar() const;
    std::string neededAltar() const;
    bool isTeaching() const;
    void show(const std::optional<Hint>& hint);
    void bring(double seconds);
    void placeOver(const ObjectBase& target) const;
    void pointAtCall(const std::shared_ptr<Node>& box, Node& holder) const;

    BattleUI& battleUI_;
    SignRoom room_{battleUI_};
    std::set<TipsType> known_;
    std::set<TipsType> shown_;           // in this battle
    double heroSignTime_ = 0;            // of the battle, when a sign was last seen that leads a hero
    bool leadsHeroes_ = false;           // without being told, or does not want to
    bool isReading_ = false;             // the first page is still open
    bool knowsTowers_ = false;           // built otherwise than the signs said
    std::optional<double> helpComesIn_;  // s until the altar's sign
    double idle_ = 0;                    // s in which gold for a tower lay unspent
    bool isLed_ = false;                 // a hand points into the open ring
    double chance_ = 0;                  // s in which a ready skill would have met a crowd
    std::optional<Hint> hint_;
    double ignored_ = 0;                                 // s in which it has been seen
    bool isBrought_ = false;                             // the map has moved for it
    std::map<std::pair<double, double>, double> reach_;  // how much road towers reach from there
    std::set<std::string> letGo_;                        // slots for which it has moved in vain
    std::weak_ptr<TipsBoxPanel> box_;
};
