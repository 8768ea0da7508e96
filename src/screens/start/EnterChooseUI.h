#pragma once
// The title page. Its button leads to the hall: the first time through the opening comic, and always past the
// loading bar, unless the player has just come from the hall.

#include "engine/nodes/Layout.h"

class CsbAni;
class LoadingBar;
class OpeningComic;

class EnterChooseUI : public Node {
 public:
    explicit EnterChooseUI(bool comesFromHall = false);

 protected:
    void onEnter() override;

 private:
    void showChoosePage();
    void onClick(const std::string& button);
    void showNotice();
    void warnWhoCannotSave();
    // A tap that no control took.
    void onTouch(Vec2 at);
    void showCredits();

    // Turns the title page into the loading view and gets ready what the hall shows.
    void loadingRes();
    void barSet();
    void loadNext();
    void load(int item);
    void enterHall();

    const bool comesFromHall_, hasSeenComic_;
    Layout layout_;
    OpeningComic* comic_ = nullptr;
    LoadingBar* bar_ = nullptr;
    CsbAni* altar_ = nullptr;
    int loading_ = 0;  // which of the hall's things
    int creditTaps_ = 0;
};
