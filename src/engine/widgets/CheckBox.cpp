#include "engine/widgets/CheckBox.h"

CheckBox::CheckBox(std::string_view box, std::string_view tick) {
    setAnchor({0.5, 0.5});
    Sprite& back = add(std::make_shared<Sprite>(box));
    setSize(back.size());
    tick_ = &add(std::make_shared<Sprite>(tick));
    for (Sprite* sprite : {&back, tick_}) sprite->setPosition(size().middle());
    onClick([this](Node&) {
        setChecked(!isChecked());
        const auto change = change_;
        if (change) change(isChecked());
    });
}
