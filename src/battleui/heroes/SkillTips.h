#pragma once
// When the weather turns, a notice below its emblem names the heroes' skills that are stronger now.

class MapRuntime;
class Node;
struct Rect;

// Nothing when no skill is concerned, or in English. Where the level's goal hangs there, it hangs beside it.
void showSkillTips(Node& screen, const MapRuntime& runtime, int weather, const Rect& goal);
