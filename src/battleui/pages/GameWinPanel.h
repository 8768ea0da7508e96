#pragma once
// The page that ends every battle, with the stars that were won. A victory is in the save file before the
// page is seen. From here the player begins anew, goes on to the next level, or back to the hall.

#include <functional>
#include <string>

#include "battleui/pages/ModalPage.h"

class Button;
class MapRuntime;

class GameWinPanel : public ModalPage {
 public:
    // 1 to 3 stars for a victory, 0 for a defeat.
    GameWinPanel(int star, MapRuntime& rt);

 private:
    void addHeader();
    void addStars(int star);
    void addButtons(double appear);
    void leaveBattle(int nextLevel);

    const bool isLose_;
    MapRuntime& rt_;
    Node* board_;
};
