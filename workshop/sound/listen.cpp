// Plays music and effects as the game does: the last music named, and over it each effect in turn, until
// Ctrl-C.

#include <chrono>
#include <cstdio>
#include <string>
#include <thread>
#include <vector>

#include "engine/data/Files.h"
#include "engine/sound/Sound.h"

int main(int count, char** arguments) {
    std::vector<std::string> effects;
    for (int i = 1; i < count; ++i) {
        const std::string name = arguments[i], music = "music/" + name + ".mp3",
                          effect = "sound/mp3/" + name + ".mp3";
        if (findResource(music))
            playMusic(music);
        else if (findResource(effect))
            effects.push_back(effect);
        else
            std::fprintf(stderr, "There is no sound %s\n", name.c_str());
    }
    if (effects.empty() && currentMusic().empty()) return 1;
    for (std::size_t next = 0;; ++next) {
        const int id = effects.empty() ? 0 : playEffect(effects[next % effects.size()]);
        do std::this_thread::sleep_for(std::chrono::milliseconds(500));
        while (isEffectPlaying(id));
    }
}
