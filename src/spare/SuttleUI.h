#pragma once
// An older page for a won battle: its stars pop up one after another. It records nothing.

#include "engine/nodes/Layout.h"
#include "services/viewMgr.h"

namespace spare {
class SuttleUI : public Node {
 public:
    // `func` begins the battle anew.
    SuttleUI(bool isSuccess, int starNum, viewMgr::Closed func = {});

 private:
    void createStar(int idx);

    const int starNum;
    Layout result;
};

// So that viewMgr::def.SUTTLE_UI opens it.
void introduceSuttleUI();
}  // namespace spare
