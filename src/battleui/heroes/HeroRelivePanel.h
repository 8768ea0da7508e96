#pragma once
// Asks whether a fallen hero is to come back at once for diamonds. Each paid return of a battle costs more,
// up to a limit. The first one ever is free: it teaches the player, who is given diamonds for it.

#include <string>

#include "battleui/pages/ModalPage.h"

class BattleUI;
class Button;
class MapRuntime;
class Tomb;

class HeroRelivePanel : public ModalPage {
 public:
    // The battle stands still until it is answered.
    HeroRelivePanel(BattleUI& battleui, std::string hero, bool isGuide);

 private:
    void addButtons(Node& board);
    void onClickConfirm();
    void revive(Tomb& stone);
    void close();

    BattleUI& battleui_;
    MapRuntime& rt_;
    const std::string hero_;
    bool isGuide_;
    const int needDiamondCount;
    Button* confirm_ = nullptr;
    std::shared_ptr<Node> finger_;
};
