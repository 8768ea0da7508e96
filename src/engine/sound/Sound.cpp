#include "engine/sound/Sound.h"

#include <SDL.h>
#include <SDL_mixer.h>

#include <algorithm>
#include <array>
#include <chrono>
#include <map>
#include <memory>
#include <vector>

#include "engine/data/Files.h"
#include "engine/data/Fresh.h"
#include "engine/data/Log.h"

namespace {
using Clock = std::chrono::steady_clock;
constexpr auto frame = std::chrono::milliseconds(20);
// What stops does so within a blink, not with a click.
constexpr int musicFade = 120, effectFade = 60;

struct Voice {
    int id = 0;
    const Mix_Chunk* effect = nullptr;
    bool loops = false;
    int askers = 0;
    Clock::time_point start;

    bool isNew() const { return Clock::now() - start < frame; }
    // What began in this frame is the click that asked for silence; it is heard out.
    bool isClick() const { return !loops && isNew(); }
};

// Device and decoded sounds. Everything that calls the mixer lives in here, so that nothing does without a
// device.
class Mixer {
 public:
    Mixer() {
        // Any other rate or format of the device is converted behind the mixer, where loops stay seamless.
        open_ = SDL_InitSubSystem(SDL_INIT_AUDIO) == 0 &&
                Mix_OpenAudioDevice(44100, AUDIO_S16SYS, 2, 1024, nullptr, 0) == 0;
        if (open_)
            Mix_AllocateChannels(static_cast<int>(voices_.size()));
        else
            log(std::string("no sound: ") + SDL_GetError());
    }
    ~Mixer() {
        if (open_) {
            Mix_HaltMusic();
            Mix_HaltChannel(-1);
            for (const auto& [name, music] : music_) Mix_FreeMusic(music);
            for (const auto& [name, effect] : effects_) Mix_FreeChunk(effect);
            for (const auto& [effect, takes] : takes_)
                for (Mix_Chunk* take : takes.others) Mix_FreeChunk(take);
            Mix_CloseAudio();
        }
        SDL_QuitSubSystem(SDL_INIT_AUDIO);
    }
    Mixer(const Mixer&) = delete;
    Mixer& operator=(const Mixer&) = delete;

    Mix_Music* music(std::string_view name) { return load(music_, name, Mix_LoadMUS); }
    Mix_Chunk* effect(std::string_view name) {
        const bool isKnown = effects_.contains(name);
        Mix_Chunk* effect = load(effects_, name, [](const char* path) { return Mix_LoadWAV(path); });
        if (effect && !isKnown) loadTakes(effect, name);
        return effect;
    }
    void unload(std::string_view name) {
        const auto found = effects_.find(name);
        if (found == effects_.end() || !found->second) return;
        for (Mix_Chunk* take : takes_[found->second].others) Mix_FreeChunk(take);
        takes_.erase(found->second);
        Mix_FreeChunk(found->second);
        effects_.erase(found);
    }

    void playMusic(std::string_view name, double volume) {
        Mix_Music* next = music(name);
        if (!open_) return;
        Mix_HaltMusic();  // also ends a running fade, for which the mixer would wait
        Mix_VolumeMusic(level(volume));
        if (next) Mix_PlayMusic(next, -1);
    }
    void setVolume(double volume) {
        if (open_) Mix_VolumeMusic(level(volume));
    }
    void pauseMusic() {
        if (open_) Mix_PauseMusic();
    }
    void resumeMusic() {
        if (open_) Mix_ResumeMusic();
    }
    void stopMusic() {
        if (!open_) return;
        if (Mix_PausedMusic())
            Mix_HaltMusic();
        else
            Mix_FadeOutMusic(musicFade);
    }

    int play(Mix_Chunk* effect, bool loop) {
        if (!effect) return 0;
        for (int channel = 0; Voice & voice : voices_) {
            if (voice.effect == effect && voice.loops == loop && (loop || voice.isNew()) && sounds(channel))
                return ++voice.askers, voice.id;
            ++channel;
        }
        const int channel = Mix_PlayChannel(-1, takes_[effect].next(effect), loop ? -1 : 0);
        if (channel < 0) return 0;
        voices_[channel] = {++lastId_, effect, loop, 1, Clock::now()};
        return lastId_;
    }
    void stop(int id) {
        const int channel = channelOf(id);
        if (channel >= 0 && --voices_[channel].askers == 0) quiet(channel);
    }
    bool plays(int id) const { return channelOf(id) >= 0; }
    void pause() {
        for (int channel = 0; channel < static_cast<int>(voices_.size()); ++channel)
            if (sounds(channel) && !voices_[channel].isClick()) Mix_Pause(channel);
    }
    void resume() {
        if (open_) Mix_Resume(-1);
    }
    void stopAll() {
        for (int channel = 0; channel < static_cast<int>(voices_.size()); ++channel)
            if (sounds(channel) && !voices_[channel].isClick()) quiet(channel);
    }

 private:
    static int level(double volume) { return static_cast<int>(volume * MIX_MAX_VOLUME + 0.5); }

    // Loads a file once. One that is missing or broken stays known as such, and is told once.
    template <class Kind, class Load>
    Kind* load(std::map<std::string, Kind*, std::less<>>& known, std::string_view name, Load read) {
        if (!open_) return nullptr;
        if (const auto found = known.find(name); found != known.end()) return found->second;
        const auto path = findResource(name);
        Kind* loaded = path ? read(path->c_str()) : nullptr;
        if (!path)
            log("no sound file " + std::string(name));
        else if (!loaded)
            logError("cannot read sound " + path->string() + ": " + Mix_GetError());
        return known.emplace(name, loaded).first->second;
    }

    // What is heard a hundred times a minute has several takes, "Tower.mp3", "Tower.2.mp3" and so on, which
    // take turns.
    struct Takes {
        std::vector<Mix_Chunk*> others;
        std::size_t turn = 0;

        Mix_Chunk* next(Mix_Chunk* first) {
            turn = (turn + 1) % (others.size() + 1);
            return turn ? others[turn - 1] : first;
        }
    };
    void loadTakes(Mix_Chunk* effect, std::string_view name) {
        const std::string stem(name.substr(0, name.rfind('.')));
        for (int number = 2;; ++number) {
            const auto path = findResource(stem + "." + std::to_string(number) + ".mp3");
            Mix_Chunk* take = path ? Mix_LoadWAV(path->c_str()) : nullptr;
            if (!take) return;
            takes_[effect].others.push_back(take);
        }
    }

    bool sounds(int channel) const { return voices_[channel].id && Mix_Playing(channel); }
    int channelOf(int id) const {
        const auto voice = std::ranges::find(voices_, id, &Voice::id);
        const int channel = static_cast<int>(voice - voices_.begin());
        return id && voice != voices_.end() && Mix_Playing(channel) ? channel : -1;
    }
    void quiet(int channel) {
        voices_[channel] = {};
        if (Mix_Paused(channel))
            Mix_HaltChannel(channel);
        else
            Mix_FadeOutChannel(channel, effectFade);
    }

    bool open_ = false;
    std::map<std::string, Mix_Music*, std::less<>> music_;
    std::map<std::string, Mix_Chunk*, std::less<>> effects_;
    std::map<const Mix_Chunk*, Takes> takes_;
    // One for each channel: more than ever sound at once, so that none is cut off.
    std::array<Voice, 64> voices_;
    int lastId_ = 0;
};

struct State {
    std::unique_ptr<Mixer> mixer;
    std::string music;
    double volume = 1;
};
State& state() {
    static State value;
    return value;
}
const Fresh fresh([] { state() = {}; });

Mixer& mixer() {
    auto& mixer = state().mixer;
    if (!mixer) mixer = std::make_unique<Mixer>();
    return *mixer;
}
}  // namespace

void preloadMusic(std::string_view name) { mixer().music(name); }
void playMusic(std::string_view name) {
    state().music = name;
    mixer().playMusic(name, state().volume);
}
void pauseMusic() { mixer().pauseMusic(); }
void resumeMusic() { mixer().resumeMusic(); }
void stopMusic() {
    state().music.clear();
    mixer().stopMusic();
}
void setMusicVolume(double volume) {
    state().volume = std::clamp(volume, 0.0, 1.0);
    mixer().setVolume(state().volume);
}
double musicVolume() { return state().volume; }
const std::string& currentMusic() { return state().music; }

void preloadEffect(std::string_view name) { mixer().effect(name); }
void unloadEffect(std::string_view name) { mixer().unload(name); }
int playEffect(std::string_view name, bool loop) { return mixer().play(mixer().effect(name), loop); }
void stopEffect(int id) { mixer().stop(id); }
bool isEffectPlaying(int id) { return mixer().plays(id); }
void pauseEffects() { mixer().pause(); }
void resumeEffects() { mixer().resume(); }
void stopEffects() { mixer().stopAll(); }
