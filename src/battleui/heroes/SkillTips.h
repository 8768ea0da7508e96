#pragma once
// When the weather turns, a notice below its emblem names the heroes' skills that are stronger now.

class MapRuntime;
class Node;
struct Rect;

// Nothing, and false, in English, or when no skill is concerned and nobody asked. Where the level's goal
// hangs there, it hangs beside it.
bool showSkillTips(Node& screen, const MapRuntime& runtime, int weather, const Rect& goal,
                   bool isAsked = false);
