#pragma once
// The music of a page, over and over, as loud as the player has set it and only while music is on. It is
// remembered either way: switching music on in the settings starts the music of the present page.

#include <string>

void playSceneMusic(const std::string& name);
