#pragma once
// The music of a battle: one piece before the first wave, then that of the region.

void playBattleMusic(const char* piece);
