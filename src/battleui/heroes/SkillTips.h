#pragma once
// When the weather turns, a notice in the middle of the screen names the heroes' skills that are stronger
// now.

class MapRuntime;
class Node;

// Nothing when no skill is concerned, or in English.
void showSkillTips(Node& screen, const MapRuntime& runtime, int weather);
