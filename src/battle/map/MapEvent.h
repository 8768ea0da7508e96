#pragma once
// What a running battle tells of itself to MapRuntime::onEvent. Those of objects name one or two: who came or
// left, and the area or the unit that saw it.

namespace MapEvent {
inline constexpr const char* MAP_PREPARE_PLAY = "MAP_PREPARE_START";
inline constexpr const char* MAP_START_PLAY = "MAP_START_PLAY";
inline constexpr const char* MAP_STOP_PLAY = "MAP_STOP_PLAY";
inline constexpr const char* MAP_PAUSE_PLAY = "MAP_PAUSE_PLAY";
inline constexpr const char* MAP_RESUME_PLAY = "MAP_RESUMT_PLAY";
inline constexpr const char* OBJECT_ENTER_RANGE = "OBJECT_ENTER_RANGE";
inline constexpr const char* OBJECT_EXIT_RANGE = "OBJECT_EXIT_RANGE";
inline constexpr const char* OBJECT_COLLISION_BEGAN = "OBJECT_COLLISION_BEGAN";
inline constexpr const char* OBJECT_COLLISION_ENDED = "OBJECT_COLLISION_ENDED";
inline constexpr const char* OBJECT_DESTROY = "OBJECT_DESTROY";
}  // namespace MapEvent
