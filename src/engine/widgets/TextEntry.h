#pragma once
// One line that the player types. While it is on stage it has the keyboard for itself: Enter is done, Escape
// leaves it empty.

#include <functional>
#include <string>

#include "engine/nodes/Label.h"
#include "engine/widgets/Widget.h"

class TextEntry : public Widget {
 public:
    // The hint is seen until something is typed.
    TextEntry(Size size, std::string hint);

    const std::string& text() const { return text_; }
    void onDone(std::function<void(const std::string&)> done) { done_ = std::move(done); }

 protected:
    void draw(Canvas& canvas) override;
    void onEnter() override;
    void onExit() override;

 private:
    bool press(Key key);
    void type(const std::string& typed);
    // The beginning of the letter before or after this place.
    std::size_t neighbour(std::size_t place, int way) const;
    void show();

    const std::string hint_;
    std::string text_;
    std::size_t caret_ = 0;  // in bytes
    Label *seen_, *beforeCaret_;
    std::function<void(const std::string&)> done_;
};
