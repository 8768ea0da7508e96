#include "engine/drawing/Window.h"

#include <SDL.h>
#include <SDL_image.h>

#include <algorithm>
#include <cstring>
#include <utility>

#include "engine/data/Environment.h"
#include "engine/data/Events.h"
#include "engine/data/Log.h"
#include "engine/drawing/Canvas.h"
#include "engine/drawing/Picture.h"
#include "engine/drawing/Texture.h"
#include "engine/nodes/Stage.h"

namespace {
SDL_Renderer* theRenderer = nullptr;
int frames = 0;

Key keyOf(SDL_Keycode code) {
    switch (code) {
        case SDLK_ESCAPE:
        case SDLK_AC_BACK:
            return Key::Escape;
        case SDLK_RETURN:
            return Key::Enter;
        case SDLK_BACKSPACE:
            return Key::Backspace;
        case SDLK_LEFT:
            return Key::Left;
        case SDLK_RIGHT:
            return Key::Right;
        case SDLK_UP:
            return Key::Up;
        case SDLK_DOWN:
            return Key::Down;
        case SDLK_F1:
            return Key::F1;
        case SDLK_F2:
            return Key::F2;
        case SDLK_F3:
            return Key::F3;
        case SDLK_1:
            return Key::One;
        case SDLK_2:
            return Key::Two;
        case SDLK_3:
            return Key::Three;
        default:
            return Key::Other;
    }
}

// Held down, these go on through a text.
bool repeats(Key key) { return key == Key::Backspace || key == Key::Left || key == Key::Right; }

bool isUnseenDriver(const char* driver) {
    return driver && (std::string_view(driver) == "offscreen" || std::string_view(driver) == "dummy");
}

// Without a screen nobody takes the frames that the driver has queued, and they pile up. The driver may lie
// elsewhere for the next window, so it is asked anew.
void finishFrame() {
    const auto finish = reinterpret_cast<void (*)()>(SDL_GL_GetProcAddress("glFinish"));
    if (finish) finish();
}

// By the name of what draws; "llvmpipe", "softpipe" and "swrast" are Mesa's.
bool isDrawnByProcessor() {
    const auto tell = reinterpret_cast<const char* (*)(unsigned)>(SDL_GL_GetProcAddress("glGetString"));
    constexpr unsigned GL_RENDERER_NAME = 0x1F01;
    const char* name = tell ? tell(GL_RENDERER_NAME) : nullptr;
    return name && (std::strstr(name, "pipe") || std::strstr(name, "swrast"));
}

// No larger than the part of the screen that panels leave free.
Size fitting(Size wanted) {
    SDL_Rect free;
    if (isUnseenDriver(SDL_GetCurrentVideoDriver()) || SDL_GetDisplayUsableBounds(0, &free) != 0)
        return wanted;
    return {std::min(wanted.width, double(free.w)), std::min(wanted.height, double(free.h))};
}

// Scenes are never laid out for less than 1280 x 720: on a smaller screen everything is scaled down.
Size stageFor(Size pixels) {
    const double scale = std::max({1.0, 1280 / pixels.width, 720 / pixels.height});
    return {pixels.width * scale, pixels.height * scale};
}
}  // namespace

SDL_Renderer* renderer() { return theRenderer; }
int framesDrawn() { return frames; }
void showSystemCursor(bool shown) { SDL_ShowCursor(shown ? SDL_ENABLE : SDL_DISABLE); }

void closeGame() {
    SDL_Event event{};
    event.type = SDL_QUIT;
    SDL_PushEvent(&event);
}

struct Window::Parts {
    SDL_Window* window = nullptr;
    Canvas canvas;
};

Window::Window(const Options& options) : parts_(std::make_unique<Parts>()), size_(options.size) {
    SDL_SetHint(SDL_HINT_RENDER_BATCHING, "1");
    SDL_SetHint(SDL_HINT_RENDER_SCALE_QUALITY, "linear");
    SDL_SetHint(SDL_HINT_TOUCH_MOUSE_EVENTS, "0");
    if (SDL_InitSubSystem(SDL_INIT_VIDEO) == 0) {
        Uint32 flags = SDL_WINDOW_OPENGL;
        if (options.fullscreen) flags |= SDL_WINDOW_FULLSCREEN_DESKTOP;
        size_ = fitting(size_);
        parts_->window =
            SDL_CreateWindow(options.title.c_str(), SDL_WINDOWPOS_CENTERED, SDL_WINDOWPOS_CENTERED,
                             static_cast<int>(size_.width), static_cast<int>(size_.height), flags);
        Uint32 how = SDL_RENDERER_ACCELERATED | SDL_RENDERER_TARGETTEXTURE;
        if (options.waitForScreen) how |= SDL_RENDERER_PRESENTVSYNC;
        if (parts_->window) theRenderer = SDL_CreateRenderer(parts_->window, -1, how);
    }
    if (theRenderer) {
        measure();
        if (environment().threads && isDrawnByProcessor()) fetchTextureMemory(usualPictureLimit);
    }
    const char* wanted = SDL_GetHint(SDL_HINT_VIDEODRIVER);
    if (!isUnseenDriver(wanted) && !isSeen()) broken("There is no display to play on.");
    if (!theRenderer) log(std::string("no window, the game runs unseen: ") + SDL_GetError());
    stage().setSize(stageFor(size_));
}

Window::~Window() {
    if (theRenderer) SDL_DestroyRenderer(theRenderer);
    theRenderer = nullptr;
    if (parts_->window) SDL_DestroyWindow(parts_->window);
    SDL_QuitSubSystem(SDL_INIT_VIDEO);
}

bool Window::isSeen() const { return theRenderer && !isUnseenDriver(SDL_GetCurrentVideoDriver()); }

bool Window::readInput() {
    // Without a window only tests give input, in units of the stage.
    int wide = static_cast<int>(size_.width), high = static_cast<int>(size_.height);
    if (parts_->window) SDL_GetWindowSize(parts_->window, &wide, &high);
    const Size size = stage().size();
    const auto onStage = [&](double x, double y) { return Vec2{x * size.width, (1 - y) * size.height}; };
    const auto fromPixels = [&](int x, int y) {
        return wide > 0 && high > 0 ? onStage(x / double(wide), y / double(high)) : Vec2{};
    };
    constexpr int mouse = -1;
    SDL_Event event;
    while (SDL_PollEvent(&event)) {
        switch (event.type) {
            case SDL_QUIT:
                return false;
            case SDL_MOUSEBUTTONDOWN:
                stage().mouse = {fromPixels(event.button.x, event.button.y), true};
                if (event.button.button == SDL_BUTTON_LEFT)
                    stage().touchBegan(mouse, fromPixels(event.button.x, event.button.y));
                break;
            case SDL_MOUSEBUTTONUP:
                stage().mouse = {fromPixels(event.button.x, event.button.y), false};
                if (event.button.button == SDL_BUTTON_LEFT)
                    stage().touchEnded(mouse, fromPixels(event.button.x, event.button.y));
                break;
            case SDL_MOUSEMOTION:
                stage().mouse = {fromPixels(event.motion.x, event.motion.y),
                                 stage().mouse && stage().mouse->pressed};
                stage().touchMoved(mouse, fromPixels(event.motion.x, event.motion.y));
                break;
            case SDL_FINGERDOWN:
                stage().touchBegan(static_cast<int>(event.tfinger.fingerId),
                                   onStage(event.tfinger.x, event.tfinger.y));
                break;
            case SDL_FINGERMOTION:
                stage().touchMoved(static_cast<int>(event.tfinger.fingerId),
                                   onStage(event.tfinger.x, event.tfinger.y));
                break;
            case SDL_FINGERUP:
                stage().touchEnded(static_cast<int>(event.tfinger.fingerId),
                                   onStage(event.tfinger.x, event.tfinger.y));
                break;
            case SDL_KEYDOWN:
                if (event.key.repeat == 0 || repeats(keyOf(event.key.keysym.sym)))
                    stage().keyPressed(keyOf(event.key.keysym.sym));
                break;
            case SDL_TEXTINPUT:
                raise(textTyped, std::string(event.text.text));
                break;
            case SDL_WINDOWEVENT:
                if (event.window.event == SDL_WINDOWEVENT_FOCUS_LOST) raise(playerAway);
                break;
            default:
                break;
        }
    }
    noticeHiding();
    return true;
}

void Window::noticeHiding() {
    const Uint32 flags = parts_->window ? SDL_GetWindowFlags(parts_->window) : 0;
    isHidden_ = flags & (SDL_WINDOW_HIDDEN | SDL_WINDOW_MINIMIZED);
    if (isHidden_) raise(playerAway);
}

double Window::frameTime() const {
    SDL_DisplayMode mode{};
    const bool isKnown = parts_->window && SDL_GetWindowDisplayMode(parts_->window, &mode) == 0;
    return 1.0 / (isKnown && mode.refresh_rate > 0 ? mode.refresh_rate : 60);
}

void Window::measure() {
    int width = 0, height = 0;
    SDL_GetRendererOutputSize(theRenderer, &width, &height);
    size_ = {static_cast<double>(width), static_cast<double>(height)};
}

void Window::paint() {
    parts_->canvas.begin(stage().size());
    stage().draw(parts_->canvas);
    if (!theRenderer) return;
    measure();  // a screen may change its resolution
    SDL_SetRenderDrawColor(theRenderer, 0, 0, 0, 255);
    SDL_RenderClear(theRenderer);
    SDL_RenderSetScale(theRenderer, static_cast<float>(size_.width / stage().size().width),
                       static_cast<float>(size_.height / stage().size().height));
    parts_->canvas.finish(theRenderer);
    SDL_RenderSetScale(theRenderer, 1, 1);
}

void Window::drawStage() {
    if (isHidden_) return;
    ++frames;
    paint();
    if (!theRenderer) return;
    SDL_RenderPresent(theRenderer);
    if (!isSeen()) finishFrame();
    forgetPictures();
}

bool Window::savePicture(const std::filesystem::path& file) {
    if (!theRenderer) return false;
    paint();
    SDL_Surface* seen = SDL_CreateRGBSurfaceWithFormat(
        0, static_cast<int>(size_.width), static_cast<int>(size_.height), 24, SDL_PIXELFORMAT_RGB24);
    const bool read =
        SDL_RenderReadPixels(theRenderer, nullptr, SDL_PIXELFORMAT_RGB24, seen->pixels, seen->pitch) == 0;
    std::filesystem::create_directories(file.parent_path());
    const bool saved = read && IMG_SavePNG(seen, file.c_str()) == 0;
    SDL_FreeSurface(seen);
    return saved;
}
