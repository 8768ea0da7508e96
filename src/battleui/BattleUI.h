#pragma once
// Everything the player sees and taps over the battle map. It makes the panels, drives them every frame,
// hears what the battle tells, and decides what a tap on the map means.
//
// BattleUI.cpp holds the panels and what the battle tells, MapTaps.cpp and MapPicks.cpp what taps on the map
// do; Fingers.h says how they are understood. What new players are taught is the subject of BattleGuides.

#include <array>
#include <functional>
#include <memory>
#include <optional>
#include <string>
#include <vector>

#include "battle/BattleInterface.h"
#include "battleui/counters/BattleWeather.h"
#include "engine/nodes/Node.h"

class BattleGuides;
class BattlePanel;
class BitmapText;
class Button;
class CommandRing;
class FlyBtnPanel;
class GoalPanel;
class GuideMask;
class HeroControlPanel;
class HeroSkillBtnPanel;
class InfoPanel;
class MapRuntime;
class ModalPage;
class ObjectBase;
class ObjectDetailPanel;
class RMBSkillBtnPanel;
class RangeObject;
class RoundStartBtnPanel;
class SkillRangePanel;
class SoldierTowerPanel;
class Sprite;
class TipsBtnPanel;
class TowerControlPanel;
class TowerLocationBehavior;
class TowerObject;
class TowerSelectPanel;
class TowerSkillPanel;

class BattleUI : public Node, public BattleInterface {
 public:
    // The battle's lives, gold and weather are settled already.
    BattleUI();

    // Before the battle is prepared.
    void setRuntime(MapRuntime& runtime);
    // Before the battle's own tick, also while it is paused.
    void tick(double seconds);

    // --- A touch on the map that no button has taken
    void onDown2(Vec2 at);
    // Whether the map may follow the finger.
    bool onMove2(Vec2 at, Vec2 start);
    void onUp2(Vec2 at);
    // Nothing is under a finger any more.
    void hideMarkers();

    // --- What the battle tells
    void showWinLayer() override;
    void showLoseLayer() override;
    void showBossKillLayer(const std::string& boss) override;
    void seeOneNewEnemy(const std::string& monster) override;
    void heroDestroyed(const std::string& hero) override;
    void startRound(int round) override;
    void guideWhenRoundStart(int round) override;
    void onShowSummonGuideTips() override;
    void guideItemSkill(int item) override;

    // --- What the panels tell. Heroes are counted from 0.
    void assembleHeroSelected(int hero);
    // Nobody is chosen any more, neither with a button nor on the map.
    void heroSelectCancel();
    // An altar's summon, 1 to 3, waits for its place; 0 for none.
    int soldierIndex = 0;
    // While the first skill is taught, other buttons rest.
    void setLesson(bool isOn);

    // Over everything else, until it is answered or the battle begins anew.
    void addPage(std::shared_ptr<ModalPage> page);
    // Over pages, too: a lesson that shows by its holes what to tap. `refused` must remove it.
    GuideMask& addMask(std::function<void()> refused);
    // A lesson that comes by itself may come under a finger that was on its way to something else. Some can
    // then be put off until it rests.
    void passLateTap(Node& lesson, std::function<void()> putOff = {});
    // Whether a button takes the taps there, or the ones beside it.
    bool isCovered(Vec2 place) const;
    // Whether any part of it lies under what always lies over the map.
    bool isHidden(const Rect& place) const;
    // What lies at a point of the screen.
    Vec2 onMap(Vec2 screen) const;
    // Who stands at a place of the map.
    std::optional<int> heroAt(Vec2 at, double secondsAgo = 0) const;
    // One taps the fruit of a jungle item, so far above its foot.
    static constexpr Vec2 fruit{0, 45};
    // Who waits for his place on the map.
    std::optional<int> selectedHero() const;
    // A skill, a hero or somebody called, for whom the player looks for a place.
    bool isHandFull() const;
    // How long no finger has touched the screen, in s of play.
    double restsFor() const { return resting_; }
    // Whether a lesson that begins now would take a tap that means something else.
    bool isBusy() const;
    // Around a slot, a tower or an altar.
    bool isRingOpen() const;
    // Closes it, or gives false when there is none.
    bool checkandHidePanels();

    MapRuntime* rt = nullptr;
    // What guides point at.
    HeroSkillBtnPanel* heroSkillBtnPanel;
    RoundStartBtnPanel* roundStartBtnPanel;
    TipsBtnPanel* tipsBtnPanel;

 private:
    void letTapsThrough();
    void addPauseButton();
    void addDiamondCount();
    void listenToBattle();
    void showPauseMenu();
    bool onEscape();
    void showResult(int stars);
    std::array<CommandRing*, 4> rings() const;
    void makeWayForRings();
    std::vector<Node*> controlsOverMap() const;
    std::vector<Node*> allOverMap() const;
    void onShowHeroSkill();
    void updateWeather();
    void onUpdateDiamondCount();
    void onRtRestart();

    // --- Taps
    void countSlide(double seconds, Vec2 way);
    Vec2 slidLately() const;
    void showMarker(Vec2 at);
    bool canStandAt(Vec2 screen) const;
    Vec2 placeMeant(Vec2 at) const;
    bool isOnAltar(Vec2 screen) const;
    RangeObject* errandAt(Vec2 at) const;
    bool placeSoldiers(Vec2 at);
    bool castSkill(Vec2 at);
    bool moveHero(Vec2 at);
    void checkWhenSelectSkill();

    // --- Picks, each of which tells whether the tap was meant for it
    void touchHero(Vec2 at);
    bool pickHero(std::optional<int> hero);
    bool pickTower(Vec2 at);
    bool pickSoldierTower(Vec2 at);
    RangeObject* rangeAt(Vec2 at, double beside = 0) const;
    bool pickRange(Vec2 at);
    bool pickItem(Vec2 at);
    bool pickMonster(Vec2 at);
    bool breakSpell(TowerObject& tower);
    void selectStandRange(TowerLocationBehavior& slot);

    // --- Selections
    void addSelectionRing(int hero);
    void heroAssembleCancel();  // only if he was chosen with his button
    void skillSelectCancel();

    BattleWeather weather_{*this};
    Button* pauseBtn;
    Node* diamonds_;
    BitmapText* diamondCountLabel;
    InfoPanel* infoPanel;
    GoalPanel* goalPanel_;
    HeroControlPanel* heroControlPanel;
    ObjectDetailPanel* objectDetailPanel;
    RMBSkillBtnPanel* rmbSkillBtnPanel;
    TowerSelectPanel* towerSelectPanel;
    TowerControlPanel* towerControlPanel;
    SoldierTowerPanel* soldierTowerPanel;
    TowerSkillPanel* towerSkillPanel;
    SkillRangePanel* skillRangePanel;
    FlyBtnPanel* flyBtnPanel;
    BattleGuides* guides_;
    std::vector<BattlePanel*> panels_;  // all of these, in the order in which they cover each other
    bool hasSkillButtons_ = false;

    struct Slide {
        double age;
        Vec2 way;
    };
    std::vector<Slide> slides_;            // of the map, a moment ago
    double resting_ = 0;                   // s of play since the last touch
    bool click = false;                    // the finger has hardly moved since it went down
    Vec2 aim_;                             // from the finger to what its tap is meant for
    std::optional<int> touchedHero_;       // under the finger when it went down
    std::optional<int> passedHero_;        // there a moment before
    std::optional<int> moveHeroIndex_;     // chosen on the map
    std::optional<int> moveHeroBtnIndex_;  // chosen with its button, which counts first
    std::weak_ptr<Node> selectHeroImage;
    Sprite* skillRange;  // where a skill would strike
    Sprite* marker_;     // where a hero or summoned soldiers would go
};
