#pragma once
// What one sees while the game loads: how far it is, and a word of advice.

#include "engine/nodes/Label.h"
#include "engine/nodes/Sprite.h"
#include "engine/widgets/Bar.h"

class LoadingBar : public Sprite {
 public:
    LoadingBar();
    // 0 to 100.
    void setPercent(double percent) { bar_->setPercent(percent); }

 private:
    Bar* bar_;
};

// So that a page with such a bar comes without a pause.
void preloadLoadingPage();

// The background, with a tower drawn by lot.
std::shared_ptr<Sprite> loadingHill();

// One of the tips, drawn by lot.
std::shared_ptr<Label> loadingTip();
