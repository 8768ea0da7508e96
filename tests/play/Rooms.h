#pragma once
// Every room behind the hall, for tests that walk through all of them.

#include <functional>
#include <vector>

#include "services/viewMgr.h"

struct Room {
    const char* name;
    viewMgr::Entry& entry;
    std::function<void()> open;
};
inline std::vector<Room> rooms() {
    auto& popups = viewMgr::def;
    const auto room = [](const char* name, auto& popup, auto... arguments) {
        return Room{name, popup, [&popup, arguments...] { viewMgr::show(popup, arguments...); }};
    };
    return {room("level choice", popups.CHOOSE_UI, 5),
            room("achievements", popups.ACHIEVE_UI),
            room("encyclopedia", popups.HANDBOOK_UI),
            room("bonds", popups.INFORMATE_UI),
            room("a skill", popups.TIPS_UI, "130101", ""),
            room("a bond", popups.TIPS_UI, "1", ""),
            room("stall", popups.ITEMSTORE_UI, nullptr, 0),
            room("daily gift", popups.DailyAward, false),
            room("torn map", popups.JIGSAW_UI, nullptr),
            room("modes", popups.OPENMODE_UI),
            room("stars", popups.SHOWSTAR_UI),
            room("settings", popups.SETTING_UI, nullptr),
            room("how to get a hero", popups.GETTIPS_UI, "110205"),
            room("new hero", popups.GETNEWHERO_UI, "110205", nullptr),
            room("new monster", popups.NEWMONSTER_UI, "100301", nullptr),
            room("reset", popups.HERORESET_UI, "110202")};
}
