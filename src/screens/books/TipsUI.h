#pragma once
// Tells about one skill, or about the bond between two heroes.

#include "engine/nodes/Layout.h"

struct GroupRow;
struct SkillRow;

class TipsUI : public Node {
 public:
    // The id of a skill or a bond; of a bond also the hero who is shown first, or "".
    TipsUI(const std::string& id, const std::string& heroId);

 private:
    void skillShow(const SkillRow& skill);
    void showCooldown(const SkillRow& skill);
    void yokeShow(const GroupRow& bond, const std::string& heroId);
    void title(const std::string& name, const std::string& kind);

    Layout layout_;
};
