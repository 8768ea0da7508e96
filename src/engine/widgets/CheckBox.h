#pragma once
// A box that a tap ticks or clears.

#include <string_view>

#include "engine/nodes/Sprite.h"
#include "engine/widgets/Widget.h"

class CheckBox : public Widget {
 public:
    CheckBox(std::string_view box, std::string_view tick);

    // Tells nobody: only a tap does.
    void setChecked(bool checked) { tick_->setVisible(checked); }
    bool isChecked() const { return tick_->isVisible(); }
    void onChange(std::function<void(bool)> change) { change_ = std::move(change); }

 private:
    Sprite* tick_;
    std::function<void(bool)> change_;
};
