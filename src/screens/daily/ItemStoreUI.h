#pragma once
// Ellis sells the three battle items from her stall, a piece at a time: on the left what the player has in
// his satchel, in the middle the goods, on the right what is chosen and how many diamonds are left.

#include <functional>

#include "engine/nodes/Layout.h"

class Rig;

class ItemStoreUI : public Node {
 public:
    // `closed` is called first when the player closes the stall; may be empty. An item is chosen at once: 1,
    // 2, 3, or 0 for any.
    ItemStoreUI(std::function<void()> closed, int itemIndex);

 private:
    void updateData();
    void onClickItemBtn(int item);
    void onClickBuy();
    void refuse(int item);
    void close();

    std::function<void()> closed_;
    Layout layout_;
    Rig* ellis_;
    int curItemIndex_ = 0;
};
