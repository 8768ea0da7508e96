#pragma once
// The box beside the ring of a final tower that tells about a talent: what it does, what it gives now, and
// what its next level would give.

#include "battleui/towers/SideBox.h"
#include "engine/nodes/Layout.h"

class TowerObject;

class TowerSkillDetailPanel : public SideBox {
 public:
    TowerSkillDetailPanel();

    void show(const TowerObject& tower, int index);

 private:
    void writeTitle(const std::string& talent, double height);
    void write(const char* control, const std::string& text, double width);

    const Layout layout_;
    Node* title_ = nullptr;
};
