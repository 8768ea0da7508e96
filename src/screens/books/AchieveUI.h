#pragma once
// The achievements, eight to a page; those whose award waits come first. A tap on "claim" pays it, and a
// stamp comes down on the row.

#include <array>
#include <vector>

#include "engine/nodes/Layout.h"

class Button;
class Label;
class Sprite;
struct AchievementRow;

class AchieveUI : public Node {
 public:
    AchieveUI();

 private:
    struct Slot {
        Node* all;
        Label* amount;
        Sprite* award;
        Button* claim;
        Node* stamp;
        Vec2 amountAt, awardAt;
        const AchievementRow* row = nullptr;
        std::weak_ptr<Node> stamping;  // the stamp on its way down
    };

    Slot makeSlot(const std::string& number);
    void refrushData();
    void fill(Slot& slot, const std::string& number);
    void showAward(Slot& slot);
    void claim(Slot& slot);
    void turnPage(int way);
    void onClick(const std::string& control);

    Layout layout_;
    std::vector<const AchievementRow*> allData_;  // stays as it was when the page opened
    int page_ = 1, pageCount_ = 0;
    std::array<Slot, 8> slots_;
};
