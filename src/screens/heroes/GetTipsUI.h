#pragma once
// Tells how a hero that is still missing is won, and sells those who have a price.

#include <string>

#include "engine/nodes/Node.h"

class Layout;
struct HeroGetWayRow;

class GetTipsUI : public Node {
 public:
    explicit GetTipsUI(std::string hero);

 private:
    void tell(const Layout& layout, const HeroGetWayRow& way);
    void buy();

    const std::string hero_;
    int price_ = 0;  // the one that is shown; 0: not for sale
};
