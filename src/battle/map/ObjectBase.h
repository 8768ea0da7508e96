#pragma once
// Everything that has a place on the battle map: units, towers, slots, paths, roads, areas. What it can do,
// it has from the behaviours bound to it; here stand only what all objects have, the attributes that buffs
// and talents change by name, and the few marks that several parts of the battle write.
//
// The map owns all objects. One that was removed stays allocated until the battle begins anew or ends, so
// plain pointers are safe within a battle; check `_hasBeRemoved`.

#include <array>
#include <functional>
#include <memory>
#include <string>
#include <string_view>
#include <vector>

#include "battle/behaviors/BehaviorBase.h"
#include "battle/map/MapLayers.h"
#include "battle/map/ObjectState.h"
#include "engine/data/Geometry.h"
#include "engine/data/Value.h"
#include "services/animation/AniOwner.h"
#include "tables/Attributes.h"

class AniPlayer;
class Label;
class Map;
class MapRuntime;
class Node;
struct Fighter;
struct UnitBuffs;
struct UnitSkills;

// How the collision engine groups objects; roads belong to none.
enum ClassIndex {
    kMapObjectClassIndexNone = 0,
    kMapObjectClassIndexPath = 1,
    kMapObjectClassIndexRange = 3,  // areas
    kMapObjectClassIndexStatic = 4  // units, props, towers, slots
};

// The number behind the colon of an id; 0 when there is none.
int objectIndex(std::string_view id);

// From AniOwner it has `mainID_`, the unit it is, such as "100401", and its body: a circle of `radius_`.
class ObjectBase : public AniOwner {
 public:
    // `id` is "class:index", `state` what a level module or whoever creates the object says about it.
    ObjectBase(std::string id, Value state, Map& map);
    virtual ~ObjectBase();
    ObjectBase(const ObjectBase&) = delete;
    ObjectBase& operator=(const ObjectBase&) = delete;
    // The second step of its making, in which it may already create other objects: binds its behaviours.
    virtual void init();

    // --- Who it is
    const std::string id_, classId_;
    const int index_;  // unique on the map, whatever the class
    const ClassIndex classIndex_;
    Map& map_;
    MapRuntime* mapRuntime_ = nullptr;  // from when a battle is prepared
    Value state_;                       // what it was made from
    std::string defineId_;              // the row of its look
    // How it strikes and shoots: its row among the heroes, soldiers, monsters or towers.
    const Fighter* fighter_ = nullptr;

    // --- Where it is, in map pixels from the lower left corner
    double x_ = 0, y_ = 0;
    double radiusOffsetX_ = 0;                // the middle of its body, from its point
    double offsetX_ = 0, offsetY_ = 0;        // its view, from its point
    double hitOffsetX_ = 0, hitOffsetY_ = 0;  // where bullets aim, from the middle of its body
    double barOffsetY_ = 0;                   // its bar of hit points, from right over its body
    double patrolX_ = 0, patrolY_ = 0;        // the post of a hero or soldier
    Vec2 aside_;                              // seen so far from its point, to be clear of others
    Vec2 position() const { return {x_, y_}; }
    Vec2 seenCentre() const { return centre() + aside_; }
    Vec2 seenAt() const { return {x_ + offsetX_ + aside_.x, y_ + offsetY_ + aside_.y}; }
    Vec2 centre() const { return {x_ + radiusOffsetX_, y_ + radiusOffsetY_}; }
    Vec2 hitPoint() const { return centre() + Vec2{hitOffsetX_, hitOffsetY_}; }
    void setPosition(double x, double y) { x_ = x, y_ = y; }

    // --- What it is worth now, and the values on which buffs build (see BuffBase)
    Attributes attributes;
    Attributes originalPro_;
    std::unique_ptr<UnitBuffs> buffs_;    // none until it has carried a state
    std::unique_ptr<UnitSkills> skills_;  // none until it has learned them
    int walkLayer() const { return static_cast<int>(attributes.walkLayer); }

    // --- Marks that several parts of the battle write
    int campId_ = 0, maskId_ = 0;  // a Camp, and those it may hit
    bool isHide = false;           // nobody may choose it as a target
    bool _isSoldier = false;       // summoned; stands in the heroes' camp
    bool _isComa = false;          // stunned by a state
    bool _isImpact = false;        // charging: it neither fights nor is held up
    int _willNearAttackIndex = 0;  // the unit it is paired with for melee
    bool _hasBeRemoved = false;    // no longer on the map
    bool valid_ = false;           // the map drops invalid objects

    ObjectState curState = ObjectState::NONE, lastState = ObjectState::NONE;
    // False when it is in that state already.
    bool setState(ObjectState state);
    ObjectState getCurState() const { return curState; }

    // --- Behaviours
    template <class Behavior>
    Behavior* get() const {
        return static_cast<Behavior*>(bound_[static_cast<int>(Behavior::kind)].get());
    }
    bool has(BehaviorKind kind) const { return behavior(kind) != nullptr; }
    BehaviorBase* behavior(BehaviorKind kind) const { return bound_[static_cast<int>(kind)].get(); }
    bool hasBehavior(std::string_view name) const;
    // With those it needs. Editor behaviours bind on debug maps only.
    void bindBehavior(std::string_view name);
    void unbindBehavior(std::string_view name);
    void resetAllBehaviors();
    // Killed, torn down, or gone through the exit. What cannot be hurt never is.
    bool isDestroyed() const;
    // Held by a state, or away on an errand: it neither acts nor takes orders.
    bool isStunned() const;

    // --- What it does as a whole: its kind's part, then that of each behaviour, in the order of BehaviorKind
    virtual void tick(double seconds);
    virtual void validate();
    virtual void preparePlay();
    // What a level module should remember of it.
    virtual Value vardump() const;
    // As the text of a level module: "label = {...}". Empty for what is never saved.
    virtual std::string dump(const std::string& label) const;
    // For the map editor, within Map::change: another value for something that a level module remembers of
    // it. False, and nothing has changed, for what does not fit.
    virtual bool change(const std::string& key, const Value& value);

    // Whether this area has to do with that unit now.
    virtual bool concerns(const ObjectBase& /*unit*/) const { return true; }

    // --- Its view
    void createView(const MapLayers& layers);
    virtual void removeView();
    bool isAnimated() const { return player_; }
    bool isViewCreated() const { return layers_.batch != nullptr; }
    Node* getView() const { return sprite_.get(); }
    const MapLayers& layers() const { return layers_; }
    // Puts the view where the object is, on whole pixels; the quick form follows a moving object.
    virtual void updateView();
    virtual void fastUpdateView();
    virtual void setVisible(bool visible);
    bool isVisible() const { return visible_; }
    // Mirrored left to right.
    virtual void setFlipSprite(bool flip);
    bool isFlipSprite() const { return flipSprite_; }
    void changeOpacity(double opacity);
    // A fixed depth, or that of its height on the map.
    virtual int depth() const;
    bool viewZOrdered_ = true;

    // Plays a named animation; `eventFunc` is called when it strikes ("fire"), `finishFunc` at its end. A
    // still picture does both at once.
    void playAni(const std::string& name, bool isForever = false, bool forceStop = false,
                 std::function<void()> eventFunc = {}, std::function<void()> finishFunc = {});
    // Plays it once, in this state, and stands idle afterwards.
    void act(ObjectState state, const std::string& animation);
    // Goes on from another moment of it, a share of its length.
    void skipAniTo(double share);
    void pause();
    void resume();
    // Empty for a still picture.
    std::string getCurrentAniName(int index = 0) const;
    int getCurrentFrameIndex() const;

    // Hangs something on the view at this height. Texts start invisible: they keep count of buffs and marks.
    // With `needRemove` it fades away after a moment. Nothing without a view.
    Label* addView(const std::string& text, double posY, bool needRemove = false);
    Node* addView(std::shared_ptr<Node> image, double posY, bool needRemove = false, int zOrder = 0);

    virtual void setDebugViewEnabled(bool enabled) { debugViewEnabled_ = enabled; }
    bool isDebugViewEnabled() const { return debugViewEnabled_; }

    int tag_ = 0;

 protected:
    // The kind's own view, in the layer where it belongs; nothing for what is never seen.
    virtual std::shared_ptr<Node> makeView() { return nullptr; }
    virtual Node* viewLayer() const { return layers_.batch; }
    // A still picture or an animation, as the letters of its name say: "png", "csb", "pvr", else a skeleton.
    std::shared_ptr<Node> figure(const std::string& imageName, double scale = 1);
    void removeSprite();
    // What the level says, else what the row of the look says.
    double given(std::string_view key, double row) const;
    std::string given(std::string_view key, const std::string& row) const;

    std::vector<std::string> behaviors_;  // to be bound by init()
    std::shared_ptr<Node> sprite_;
    AniPlayer* player_ = nullptr;  // the view, when it is animated
    bool visible_ = true, flipSprite_ = false;
    int zorder_;  // for views that are not ordered by height

 private:
    MapLayers layers_;
    bool debugViewEnabled_ = false;
    std::array<std::unique_ptr<BehaviorBase>, behaviorCount> bound_;
};
