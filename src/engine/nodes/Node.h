#pragma once
// A thing in a scene: it has a place in its parent, a look, children that move with it, and work that ends
// with it (actions, calls each frame, listeners). What can be seen derives from it and draws itself.
//
// A parent owns its children. Leaving the tree takes effect at once, destruction waits for the end of the
// frame, so that a handler may remove the very tree it runs in.

#include <functional>
#include <memory>
#include <string>
#include <string_view>
#include <vector>

#include "engine/data/Geometry.h"

class Action;
class Canvas;
class Value;
struct NodeWork;
struct TouchHandler;
enum class Key;

class Node : public std::enable_shared_from_this<Node> {
 public:
    Node();
    virtual ~Node();
    Node(const Node&) = delete;
    Node& operator=(const Node&) = delete;

    std::string name;
    int tag = 0;

    // --- The tree. Children with a higher z order are drawn later, equal ones in the order they came; those
    // below 0 are drawn behind their parent.
    template <class Kind>
    Kind& add(std::shared_ptr<Kind> child, int zOrder = 0) {
        Kind& added = *child;
        adopt(std::move(child), zOrder);
        return added;
    }
    void remove();
    void removeChildren();
    Node* parent() const { return parent_; }
    const std::vector<std::shared_ptr<Node>>& children() const { return children_; }
    int zOrder() const { return zOrder_; }
    void setZOrder(int zOrder);
    // Puts the children into their drawing order now; otherwise that happens when they are next drawn.
    void sortChildren();
    // The first with this name, nearest level first; never the node itself.
    Node* find(std::string_view name) const;
    // Whether the scene that this belongs to is on stage.
    bool isRunning() const { return running_; }

    // --- The place. `position` is where the anchor lies in the parent's coordinates; children count from
    // this node's own lower left corner. The anchor is a share of the size: (0.5, 0.5) is the middle.
    Vec2 position() const { return position_; }
    void setPosition(Vec2 position) { position_ = position, moved_ = true; }
    Size size() const { return size_; }
    virtual void setSize(Size size) { size_ = size, moved_ = true; }
    Vec2 anchor() const { return anchor_; }
    void setAnchor(Vec2 anchor) { anchor_ = anchor, moved_ = true; }
    Vec2 scale() const { return scale_; }
    void setScale(double both) { setScale(Vec2{both, both}); }
    void setScale(Vec2 scale) { scale_ = scale, moved_ = true; }
    double rotation() const { return rotation_; }
    void setRotation(double degrees) { rotation_ = degrees, moved_ = true; }
    void setSkew(Vec2 degrees) { skew_ = degrees, moved_ = true; }
    // Mirrored left to right about its anchor, whatever the scale.
    bool isMirrored() const { return mirrored_; }
    void setMirrored(bool mirrored) { mirrored_ = mirrored, moved_ = true; }

    const Transform& toParent() const;
    Transform toStage() const;
    Vec2 fromStage(Vec2 point) const { return toStage().inverse().apply(point); }
    // The upright rectangle around it, however it is turned.
    Rect placeOnStage() const;
    // Whether a point of the stage lies within the size.
    bool covers(Vec2 stagePoint) const;

    // --- The look. Opacity runs from 0 to 255.
    bool isVisible() const { return visible_; }
    void setVisible(bool visible) { visible_ = visible; }
    double opacity() const { return opacity_; }
    virtual void setOpacity(double opacity) { opacity_ = opacity; }
    Colour colour() const { return colour_; }
    virtual void setColour(Colour colour) { colour_ = colour; }
    // Whether children fade (usual) and are tinted (unusual) with this node.
    bool cascadesOpacity = true, cascadesColour = false;

    // --- Work that belongs to this node: it goes on while the node is on stage and not paused.
    void run(std::shared_ptr<Action> action, int actionTag = 0);
    void stopActions();
    void stopActions(int actionTag);
    bool hasActions() const;
    // Whether the action that is just taking its step may take another: nobody stopped it or took the node
    // away.
    bool mayGoOn() const;
    // Called every frame with the seconds since the last.
    void onFrame(std::function<void(double)> call);
    void after(double seconds, std::function<void()> call);
    // Halts and continues the work of this node and of everything in it.
    void pause();
    void resume();
    bool isPaused() const { return paused_; }

    // --- Input and events; see Touch.h and Events.h.
    void onTouch(TouchHandler handler);
    const TouchHandler* touchHandler() const;
    // Gives true when the key is taken and nobody else should get it. The topmost node is asked first.
    void onKey(std::function<bool(Key)> handler);
    const std::function<bool(Key)>* keyHandler() const;
    // Hears a named event while on stage.
    void listen(const std::string& event, std::function<void(const Value&)> heard);

    // Draws this node and its children.
    void visit(Canvas& canvas, const Transform& parent, const Tint& inherited);
    // Lets a clipping node keep touches away from what it hides.
    virtual bool hides(Vec2 /*stagePoint*/) const { return false; }

 protected:
    // Draws the node itself, in its own coordinates: the canvas already holds its transform and tint.
    virtual void draw(Canvas&) {}
    // Around the node and its children: a clipping node narrows the canvas and widens it again, a pressed
    // button makes everything on it smaller.
    virtual void beforeChildren(Canvas&) {}
    virtual void afterChildren(Canvas&) {}
    // Coming on stage and leaving it.
    virtual void onEnter() {}
    virtual void onExit() {}

 private:
    friend class Stage;
    friend void raise(const std::string& event, const Value& data);

    void adopt(std::shared_ptr<Node> child, int zOrder);
    void enter();
    void exit();
    NodeWork& work();
    void callFrames(double seconds);
    void stepActions(double seconds);
    void hear(const std::string& event, const Value& data);
    // From the root down: which child this is, negative when behind its parent. The greater, the further in
    // front.
    std::vector<int> drawingPlace();
    // For every node on stage that has something to do.
    static void workAll(double seconds);

    Node* parent_ = nullptr;
    std::vector<std::shared_ptr<Node>> children_;
    Vec2 position_, anchor_, scale_{1, 1}, skew_;
    Size size_;
    double rotation_ = 0, opacity_ = 255;
    mutable Transform toParent_;
    std::unique_ptr<NodeWork> work_;
    int zOrder_ = 0;
    Colour colour_;
    bool visible_ = true, mirrored_ = false, running_ = false, paused_ = false, sorted_ = true;
    mutable bool moved_ = true;
};
