#pragma once
// The player's items at the right edge: a tap uses one at once, if somebody is there for it, and then that
// kind rests. An empty one opens the shop. The column slides out of the way behind its tab. Each item is
// taught once, in a battle where it helps; the lesson pays for itself.

#include <array>
#include <functional>
#include <memory>

#include "battleui/BattlePanel.h"

class BattleUI;
class Button;
class Sprite;
struct SkillRow;

class RMBSkillBtnPanel : public BattlePanel {
 public:
    explicit RMBSkillBtnPanel(BattleUI& battleUI);

    // Whenever a battle begins: out of view, everything ready, no lesson.
    void show();
    // The tab: slides the column in or out.
    void onShowBtnClicked();
    // Out of the way, if it is in sight.
    void fold();
    // For whoever needs its buttons' places while they still slide there.
    void asItWillLie(const std::function<void()>& look);
    // Slides off the screen while something else needs its place, and back.
    void makeWay(bool isNeeded);
    // On the screen, with the tab, also while it makes way.
    Rect place();
    void updateItemCount();
    // Also during a pause: items rest by the player's clock.
    void tick(double seconds) override;
    // It rests while the first skill is taught.
    void setTouchable(bool touchable);

    // The battle stands still until the player has used this item, 1 to 3, or taps elsewhere again and again.
    // Not while he places something else: whoever teaches asks again.
    void guideRmbSkill(int item);

 private:
    struct ItemButton {
        const SkillRow* skill;
        Button* button;
        Sprite* mask;
        BitmapText* tipLabel;
        Sprite* badge;
        BitmapText* count;
        double cd = 0;  // ms
    };
    ItemButton& item(int number) { return items_.at(number - 1); }
    void onButtonClicked(int number);
    void use(int number, bool isFree);
    void openShop(int number);
    void refuse(const ItemButton& item, const char* word);
    void showRest(ItemButton& item);
    void tickSecondLesson(double seconds);
    void endLesson();
    void foldLater();
    void showAwardTips(int number, int gift);

    BattleUI& battleUI_;
    std::array<ItemButton, 3> items_{};
    Node* column_ = nullptr;
    Node* frame_ = nullptr;
    Button* showBtn = nullptr;
    Node* arrowLight = nullptr;
    bool outView = true, isAway_ = false;
    bool foldsItself_ = false;

    int taught_ = 0;          // 0: nothing is taught now
    bool wasFolded_ = false;  // before the lesson
    std::weak_ptr<Node> guide_;
    double needShowGuideTime = 0;  // s until the second item's lesson
};
