#pragma once
// A ring of buttons that opens over a place on the map and stays over it while the map is dragged. It pops
// up, and shrinks away when it closes; until it is gone it counts as visible but takes no orders. Where it
// would reach over the edge of the screen, the map makes way as far as it can, and the buttons do the rest.
//
// What lies on the ground (ranges, the picture of a tower to come) has the size of the map; the buttons have
// that of the interface.

#include <string>
#include <vector>

#include "battleui/towers/SideBox.h"

class RangeEllipse;
class RingButton;
class Sprite;

class CommandRing : public BattlePanel {
 public:
    explicit CommandRing(const std::string& circlePicture);

    void hide();
    void tick(double seconds) override;
    // Whether its buttons or its text lie over a part of the screen.
    bool isOver(const Rect& place) const;
    // So lately that the second of two quick taps does not mean to close it.
    bool hasJustCome() const {
        constexpr double secondTap = 0.35;
        return isOpen() && openFor_ < secondTap;
    }

 protected:
    void open(Vec2 mapPlace);
    bool isOpen() const { return !isHide; }
    Vec2 place() const { return place_; }
    // When what it stands on moves.
    void setPlace(Vec2 mapPlace) { place_ = mapPlace; }
    // Once a frame while it is visible, and when it opens.
    virtual void update() {}
    virtual void closed() {}

    static constexpr double reach_ = 130;
    // How much has to be seen to the left of its place, from the edge of the screen on.
    double showsOnTheLeft_ = reach_;

    RangeEllipse& addRange(const std::string& quarterPicture);
    // With a mouse it can be smaller than under a finger.
    RingButton& addButton(const std::string& id, const std::string& picture, double scaleOnDesktop);
    // A hand shows a new player what to tap: this button, this place on the map, or nothing.
    void pointAt(RingButton* button);
    void pointAt(Vec2 mapPlace);
    // Whether a tap there reaches the map between the buttons.
    bool isClear(Vec2 mapPlace) const;
    // The picture of a tower whose slot lies so far from the ring's place, or nothing.
    void showPreview(const std::string& picture, Vec2 fromPlace = {});
    // The box beside it that tells about what was tapped; it goes with the ring, and a tap on
    // it closes both. Each ring has one kind.
    template <class Box>
    Box& box() {
        if (!box_) {
            box_ = &add(std::make_shared<Box>(), 1);
            box_->setRuntime(*rt);
            box_->onTap([this] { hide(); });
        }
        return static_cast<Box&>(*box_);
    }

 private:
    Node& newFinger(Node& parent);
    void reveal(double seconds);
    void follow();
    void stepAside();
    Rect placeOf(const RingButton& button) const;
    // Where all its buttons lie on the screen.
    Rect reach() const;
    double missingOnTheLeft() const;

    Node* ground_;
    Node* buttons_;
    std::vector<RingButton*> all_;
    Sprite* preview_;
    SideBox* box_ = nullptr;
    Vec2 place_;
    std::weak_ptr<Node> finger_;
    double openFor_ = 0;  // s
    bool isHide = true;
};
