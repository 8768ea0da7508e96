#pragma once
// Opens and closes the popups. Each has an entry in `def` that says where it lies, and what whoever opens it
// must tell it; Game.cpp fills in how it is made, so that no screen includes another:
//
//     viewMgr::def.GETTIPS_UI.make = [](std::string hero) { return std::make_shared<GetTipsUI>(hero); };
//     viewMgr::show(viewMgr::def.GETTIPS_UI, "110204");
//
// A popup is a node. It is open as long as it is in the running scene, whatever road it left by, and it
// closes itself with hide().

#include <functional>
#include <memory>
#include <string>
#include <type_traits>

#include "engine/nodes/Node.h"

class PausedBattle;

namespace viewMgr {
// The layers of a scene, from the back to the front; guides and pointing fingers use the last.
enum zOrder { LOWEST = 1, LOWER, LOW, MIDDLE, HIGH, HIGHER, HIGHEST, DEFAULT = 15 };
// A POP is placed a little smaller and grows into its size with utils::playAction.
enum class showType { POP = 1, DEFAULT };

struct Entry {
    const char* name;
    viewMgr::zOrder zOrder = MIDDLE;
    viewMgr::showType showType = showType::POP;
    std::weak_ptr<Node> page = {};
};
template <class... Arguments>
struct Popup : Entry {
    std::function<std::shared_ptr<Node>(Arguments...)> make = {};
};
using Closed = std::function<void()>;  // called when the popup closes; may be empty

struct Definitions {
    // Of a skill or a bond: its id; of a bond also the hero shown first, or "".
    Popup<std::string, std::string> TIPS_UI{{"tips", HIGH}};
    Popup<> HANDBOOK_UI{{"handBook", LOW}};    // encyclopedia
    Popup<> ACHIEVE_UI{{"achieve", LOW}};      // achievements
    Popup<> INFORMATE_UI{{"informate", LOW}};  // all bonds
    Popup<> MOUSE_UI{{"mouseui", DEFAULT, showType::DEFAULT}};
    Popup<int> CHOOSE_UI{{"chooseui", LOW}};  // mode, difficulty and line-up for a level
    // The menu of a battle, which it pauses as long as it is open; without one, the settings.
    Popup<PausedBattle*> SETTING_UI{{"settingui"}};
    Popup<std::string> GETTIPS_UI{{"getTipsUI"}};  // how to get a hero
    Popup<> SHOWSTAR_UI{{"showStarUI"}};           // what stars are for
    Popup<std::string, Closed> NEWMONSTER_UI{{"monsterui"}};
    Popup<bool, int, Closed> SUTTLE_UI{{"suttleui"}};  // victory or defeat, and the stars
    Popup<bool> DailyAward{{"signui"}};                // whether a guide opens it
    Popup<Closed, int> ITEMSTORE_UI{{"itemstore"}};    // the battle item to begin with, 0 for any
    Popup<std::string, Closed> GETNEWHERO_UI{{"getnewhero"}};
    Popup<Closed> JIGSAW_UI{{"jigsaw"}};
    Popup<std::string> HERORESET_UI{{"heroreset"}};  // takes a hero's stars back
    Popup<> OPENMODE_UI{{"openmode"}};               // further modes are open now
};
extern Definitions def;

Node* open(Entry& entry, const std::function<std::shared_ptr<Node>()>& make);

// Nobody means what he has not seen: taps on this page, and on what lies below it, do nothing while it is
// transparent, and a moment longer, since quick hands tap twice. For popups that open or close, this is done.
void holdTaps(Node& page);

// Opens the popup in the middle of the running scene. Gives nothing when it is open already, cannot be made
// yet, or is a mouse cursor where there is no mouse.
template <class... Arguments>
Node* show(Popup<Arguments...>& layer, std::type_identity_t<Arguments>... arguments) {
    return open(layer, [&]() -> std::shared_ptr<Node> {
        return layer.make ? layer.make(std::move(arguments)...) : nullptr;
    });
}
// Both give the popup's page, or nothing when it is not open.
Node* hide(Entry& layer);
Node* find(const Entry& layer);
}  // namespace viewMgr
