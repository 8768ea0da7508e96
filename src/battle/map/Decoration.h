#pragma once
// A picture or small animation that belongs to a map object: waves round a ship, the ruin of a house. Its
// owner makes it, places it and takes it away.

#include <functional>
#include <memory>
#include <string>

class Node;
class Sprite;
struct DecorationRow;
struct Frames;

class Decoration {
 public:
    // `staticIndex` picks from what the row lists by place.
    explicit Decoration(const std::string& decorationName, int staticIndex = 0);
    ~Decoration();

    const DecorationRow& row;
    const double offsetX_, offsetY_;

    // An animation that plays by itself begins hidden: its owner shows it.
    void createView(Node& batch);
    void removeView();
    Sprite* getView() const { return sprite_.get(); }
    bool isVisible() const { return visible_; }
    void setVisible(bool visible);

    // After the row's delay.
    void playAnimationOnce(std::function<void()> onComplete = {});
    void playAnimationOnceAndRemove(std::function<void()> onComplete = {});
    void playAnimationForever();
    void stopAnimation();
    void fadeOutAndStopAnimation(double time, std::function<void()> onComplete = {});
    // From 0.
    void setDisplayFrameIndex(int index);

 private:
    void play(bool removes, std::function<void()> onComplete);

    const int staticIndex_;
    bool visible_;
    std::shared_ptr<const Frames> frames_;  // null for a still picture
    std::shared_ptr<Sprite> sprite_;
};
