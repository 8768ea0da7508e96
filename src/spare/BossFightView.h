#pragma once
// A boss's hit points at the upper edge of the battle: its head, and a bar that runs down after each blow. It
// follows the three events below; whoever knows the boss tells them.

#include <string>

#include "engine/nodes/Node.h"

class Image;
class ObjectBase;

namespace spare {
inline constexpr const char* FIGHT_BOSS_SHOW = "FIGHT_BOSS_SHOW";
inline constexpr const char* FIGHT_BOSS_HP_CHANGE_EVENT = "FIGHT_BOSS_HP_CHANGE_EVENT";
inline constexpr const char* BattleRoundBegin = "BattleRoundBegin";
// What the first two carry.
Value newsOf(const ObjectBase& boss);

class BossFightView : public Node {
 public:
    BossFightView();

    // Hidden until a boss is shown.
    void createView(Node* parent = nullptr);
    // Forgets everything, but stays where it is.
    void removeView();

 private:
    void _bossShowEventHandle(const Value& boss);
    void _changeEventHandle(const Value& boss);
    void _initBossHead(const std::string& resourceId);
    void _setData(const Value& boss, bool isUseAnim);
    void _renderHp(bool isUseAnim);
    void _hpActionComplete();

    struct Shown {
        Image* bar = nullptr;
        Node *glow = nullptr, *blood = nullptr, *head = nullptr;
        std::string resourceId;
        double hp = -1, percent = -1;  // of the last news; below 0 for none
    };
    Shown shown_;
};
}  // namespace spare
