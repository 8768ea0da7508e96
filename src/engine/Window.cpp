#include "engine/Window.h"

#include <SDL.h>
#include <SDL_image.h>

#include "engine/Canvas.h"
#include "engine/Log.h"
#include "engine/Stage.h"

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
}  // namespace

SDL_Renderer* renderer() { return theRenderer; }
int framesDrawn() { return frames; }
void showSystemCursor(bool shown) { SDL_ShowCursor(shown ? SDL_ENABLE : SDL_DISABLE); }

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
        parts_->window =
            SDL_CreateWindow(options.title.c_str(), SDL_WINDOWPOS_CENTERED, SDL_WINDOWPOS_CENTERED,
                             static_cast<int>(size_.width), static_cast<int>(size_.height), flags);
        Uint32 how = SDL_RENDERER_ACCELERATED | SDL_RENDERER_TARGETTEXTURE;
        if (options.waitForScreen) how |= SDL_RENDERER_PRESENTVSYNC;
        if (parts_->window) theRenderer = SDL_CreateRenderer(parts_->window, -1, how);
    }
    if (theRenderer) {
        int width = 0, height = 0;
        SDL_GetRendererOutputSize(theRenderer, &width, &height);
        size_ = {static_cast<double>(width), static_cast<double>(height)};
    } else {
        log(std::string("no window, the game runs unseen: ") + SDL_GetError());
    }
    stage().setSize(size_);
}

Window::~Window() {
    if (theRenderer) SDL_DestroyRenderer(theRenderer);
    theRenderer = nullptr;
    if (parts_->window) SDL_DestroyWindow(parts_->window);
    SDL_QuitSubSystem(SDL_INIT_VIDEO);
}

bool Window::readInput() {
    // Without a window only tests give input, in units of the stage.
    int wide = static_cast<int>(size_.width), high = static_cast<int>(size_.height);
    if (parts_->window) SDL_GetWindowSize(parts_->window, &wide, &high);
    const auto onStage = [&](double x, double y) { return Vec2{x * size_.width, (1 - y) * size_.height}; };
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
                if (event.key.repeat == 0) stage().keyPressed(keyOf(event.key.keysym.sym));
                break;
            default:
                break;
        }
    }
    return true;
}

void Window::paint() {
    parts_->canvas.begin(size_);
    stage().draw(parts_->canvas);
    if (!theRenderer) return;
    SDL_SetRenderDrawColor(theRenderer, 0, 0, 0, 255);
    SDL_RenderClear(theRenderer);
    parts_->canvas.finish(theRenderer);
}

void Window::drawStage() {
    ++frames;
    paint();
    if (theRenderer) SDL_RenderPresent(theRenderer);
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
