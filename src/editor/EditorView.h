#pragma once
// What the map editor shows of a map object, and where a touch finds it. Every object of a map that can be
// edited carries one, as a behaviour of its own; the battle knows these only by name. What is to be seen of
// each class of objects stands in EditorView.cpp.

#include "battle/behaviors/BehaviorBase.h"
#include "editor/Marks.h"

class EditorView : public BehaviorBase {
 public:
    using BehaviorBase::BehaviorBase;
    // Null on a map that cannot be edited.
    static EditorView* of(const ObjectBase& object);

    // Chosen by a tool.
    bool isSelected() const { return isSelected_; }
    void setSelected(bool selected);
    // Whether this point of the map lies on the object, or on the handle that changes its radius.
    virtual bool checkPointIn(Vec2 /*at*/) const { return false; }
    virtual bool checkPointInHandler(Vec2 /*at*/) const { return false; }

    // Nothing is drawn while nobody looks: in a battle, until its debug view is switched on.
    void updateView() override;
    void fastUpdateView() override { updateView(); }
    void removeView() override { marks_.clear(); }

 protected:
    virtual void draw(Marks& marks) const = 0;

 private:
    Marks marks_;
    bool isSelected_ = false;
};

// Before the first map that is to be edited.
void introduceEditorViews();
