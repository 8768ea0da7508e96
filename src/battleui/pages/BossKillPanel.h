#pragma once
// The page that pays for a great boss who was beaten for the first time: diamonds, or a new hero. The battle
// waits for it, and so does the result.

#include "battleui/pages/ModalPage.h"
#include "engine/nodes/Layout.h"

class BattleUI;
struct AchievementRow;

class BossKillPanel : public ModalPage {
 public:
    BossKillPanel(BattleUI& battleui, const std::string& boss);

 private:
    void showBoss(const std::string& boss);
    void showAward();
    // The boss is crossed out, then comes the word, then what he was worth.
    void open();
    void onClickConfirm();

    BattleUI& battleui_;
    const AchievementRow& achievement_;
    Layout layout_;
};
