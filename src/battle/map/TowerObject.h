#pragma once
// A tower: built on a slot by the player, or an altar that stands on the map from the start. TowerBehavior
// gives it the values of its level; here is how it looks, grows, learns talents and earns gold.
//
// What only some towers can do stands in TowerPowers.cpp: altars gather energy for plundering, one magic
// tower gathers souls, one arrow tower chooses its targets itself.

#include <array>
#include <optional>

#include "battle/map/ObjectBase.h"

class CsbAni;
class Sprite;
struct TowerObjectRow;
struct TowerRow;
struct TowerTalentRow;

class TowerObject : public ObjectBase {
 public:
    TowerObject(std::string id, Value state, Map& map);

    const std::string& getDefineId() const { return defineId_; }
    double getRadius() const { return radius_; }
    // The values of its level.
    const TowerRow& row() const;

    // --- Growing. The tower shrinks for a moment and comes back as what it has become; then it enters the
    // areas again in which it stood. Whoever orders this has been paid.
    void changeView(const std::string& imageName, const std::string& nextID);

    // --- Talents of final forms: 1 and 2. Null until the first level is learned.
    const TowerTalentRow* talent(int index) const { return talent_.at(index - 1); }
    // The level that it can learn next; null at the top.
    const TowerTalentRow* nextTalent(int index) const;
    // Learns and pays it; whoever asks has looked at the gold.
    void dealUpTowerTalent(int index);
    double talentCostGold() const { return talentCostGold_; }
    // What its sale brings the player: its price, and a part of what its talents have cost.
    int refund() const;

    std::optional<double> freedAt;  // s of the battle, when the player's taps last broke a spell

    // --- Gold that it earns in so many ms.
    double updateGoldProduce(double passed);

    // --- An altar's energy: full, it may plunder, and all altars begin anew.
    void dealTowerPlunderPower(double seconds);
    void addPlunderPower(double power);
    bool canPlunder() const;
    void emptyPlunderPower();

    // --- Souls of tower 160304: enough of them fly out as two bullets, each from its own image beside the
    // tower.
    void dealTowerFantasy(double seconds);
    void addTowerFantasy(double souls) { _allSouls += souls; }
    // Where the next soul bullet starts.
    Vec2 soulBulletStart() const;

    // Where tower 160204 puts up its next stove: somewhere on the roads within its reach.
    std::optional<Vec2> totemPlace();

    // Tower 160104 shoots first at whom its poison has not yet reached.
    std::vector<ObjectBase*> checkAttackTargets(std::vector<ObjectBase*> targets) const;

    void setFlipSprite(bool flip) override;
    void removeView() override;
    int depth() const override;
    Value vardump() const override;

 protected:
    std::shared_ptr<Node> makeView() override;

 private:
    std::shared_ptr<Node> towerFigure(const std::string& imageName);
    std::shared_ptr<Node> frameFigure() const;
    std::shared_ptr<CsbAni> altarFigure(const std::string& imageName);
    void becomeNext(const std::string& imageName, const std::string& nextID);
    void dealTalent(const TowerTalentRow& talent);
    void showPlunderPower();
    void showSouls();
    bool newSoulBullet(int image);

    const TowerObjectRow* line_;
    std::string imageName_;
    double viewScale_ = 1;

    std::array<const TowerTalentRow*, 2> talent_{};
    double talentCostGold_ = 0;
    std::optional<double> addGoldCooldown_;  // ms

    double _plunderPower = 0;
    Sprite* _plunderFullEff = nullptr;

    double _allSouls = 0;
    std::array<std::shared_ptr<Node>, 2> _soulBulletImgs;
    std::optional<double> _secondBulletInterval;  // s until the second of two shots

    std::optional<std::vector<Vec2>> _inRangePoints;  // for stoves, from the first one on
    int _totemPosIndex = 0;
};
