#pragma once
// A widget with a face for each state and perhaps a title. Without a picture for being pressed it gives way a
// little.

#include <memory>

#include "engine/nodes/Label.h"
#include "engine/nodes/NineSlice.h"
#include "engine/widgets/Widget.h"

class Button : public Widget {
 public:
    struct Faces {
        std::string normal, pressed, disabled;
        Rect core;  // see NineSlice
    };
    Button();
    explicit Button(Faces faces);

    // A button takes the size of its normal face unless it was given one.
    void setFaces(Faces faces);
    const Faces& faces() const { return faces_; }
    void setFixedSize(Size size) { fixedSize_ = true, setSize(size); }
    void setSize(Size size) override;
    void setTitle(std::string text, TextStyle style = {});
    const std::string& title() const;
    // A dull button can still be clicked: it looks disabled.
    void setBright(bool bright) { bright_ = bright, lookChanged(); }
    void setFlipped(bool x, bool y) { flipX_ = x, flipY_ = y; }

 protected:
    void draw(Canvas& canvas) override;
    void beforeChildren(Canvas& canvas) override { giveWay(canvas); }
    void lookChanged() override;

 private:
    void giveWay(Canvas& canvas) const;

    Faces faces_;
    NineSlice normal_, pressedFace_, disabledFace_;
    Label* title_ = nullptr;
    bool fixedSize_ = false, bright_ = true, flipX_ = false, flipY_ = false;
};
