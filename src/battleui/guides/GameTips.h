#pragma once
// A page that explains one thing in one sentence and one picture: how a level is played, before its first
// battle; the rules of mode 3; a tip when its moment has come. Where a hand shows how, the page can be closed
// once that was seen, else after two seconds; a picture that was read before, at once.
//
// A battle that has begun stands still behind it.

#include <optional>
#include <string>
#include <vector>

#include "battle/map/MapConstants.h"
#include "battleui/guides/GuideAnimite.h"
#include "battleui/pages/ModalPage.h"
#include "engine/nodes/Layout.h"

class BattleUI;
class Button;
class Sprite;

class GameTips : public ModalPage {
 public:
    // Of the level that is played, in its mode.
    struct Guide {
        bool pauses = false;  // the battle has begun
        std::function<void()> closed = {};
    };
    GameTips(BattleUI& battleUI, Guide guide);
    // Heroes that walk, altars that plunder or call help.
    GameTips(BattleUI& battleUI, TipsType tip);

    // Whether there is something to explain on the first play of this level.
    static bool hasGuide(int level);
    // What the first page of a battle shows, so that it can lie ready; nothing where there is none.
    static std::vector<std::string> firstPictures();

 private:
    struct Picture {
        std::string name;
        std::optional<Lesson> shown = {};
    };
    GameTips(BattleUI& battleUI, const std::string& title, std::vector<Picture> pictures, Guide guide);
    static std::vector<Picture> guideOf(int level, bool isModeThree);

    void showNext();
    void lockButton();
    void fillButton(double seconds);
    void unlock();
    void onButton();
    void flyToTipsRow();

    BattleUI& battleUI_;
    const std::vector<Picture> pictures_;
    const Guide guide_;
    std::size_t shown_ = 0;
    bool fliesAway_ = false, resumes_ = false;
    Layout layout_;
    std::weak_ptr<Node> animation_;
    Button* button_ = nullptr;
    Sprite* locked_ = nullptr;
    bool isHeard_ = false;  // a tap on it
};
