#pragma once
// The stage shows one scene at a time and drives it: input, calls, actions, drawing. It needs no window;
// tests step it by hand.

#include <functional>
#include <memory>
#include <optional>
#include <vector>

#include "engine/nodes/Node.h"
#include "engine/nodes/Touch.h"

class Stage {
 public:
    // The size of the window when the game started; scenes are laid out in it.
    Size size() const { return size_; }
    void setSize(Size size) { size_ = size; }
    Vec2 centre() const { return size_.middle(); }

    // The scene takes the stage when the running frame or handler has ended, at once when none runs.
    void show(std::shared_ptr<Node> scene);
    Node* scene() const { return scene_.get(); }

    void step(double seconds);
    void draw(Canvas& canvas);

    void touchBegan(int finger, Vec2 at);
    void touchMoved(int finger, Vec2 at);
    void touchEnded(int finger, Vec2 at);
    void touchCancelled(int finger);
    void keyPressed(Key key);
    // What the mouse did last in this scene; nothing before it moves.
    struct Mouse {
        Vec2 at;
        bool pressed = false;  // with any button
    };
    std::optional<Mouse> mouse;
    // Takes a running touch away from everybody but this node: a press has become a drag.
    void claim(int finger, const Node& node);

    // Keeps what left the tree alive until the frame ends.
    void keepUntilFrameEnds(std::shared_ptr<Node> node) { leaving_.push_back(std::move(node)); }

 private:
    struct Claim {
        std::weak_ptr<Node> node;
        TouchHandler handler;
    };
    // A finger that is down, and the nodes that want to hear the rest of its touch.
    struct Held {
        Touch touch;
        std::vector<Claim> claims;
    };
    Held* held(int finger);
    void finish(int finger, Vec2 at, std::function<void(const Touch&)> TouchHandler::*call);
    void changeScene();
    void tell(const std::function<void()>& handler);

    Size size_{1280, 720};
    std::shared_ptr<Node> scene_, next_;
    std::vector<std::shared_ptr<Node>> leaving_;
    std::vector<Held> touches_;
    bool busy_ = false;
};

Stage& stage();
