#include "engine/drawing/Texture.h"

#include <SDL.h>
#include <SDL_image.h>
#include <malloc.h>
#include <sys/mman.h>

#include <algorithm>
#include <cstdlib>
#include <cstring>
#include <limits>
#include <string>
#include <utility>
#include <vector>

#include "engine/data/Background.h"
#include "engine/data/Log.h"
#include "engine/drawing/Window.h"

namespace {
// For a picture or sound, SDL fetches as much as the file's head claims to need. It gets ten times what the
// largest sheet takes, and refuses the file when that is too little.
constexpr std::size_t largest = 10 * 2048 * 2048 * 4;
[[maybe_unused]] const int isLimited = SDL_SetMemoryFunctions(
    [](std::size_t size) { return size > largest ? nullptr : std::malloc(size); },
    [](std::size_t count, std::size_t size) {
        return size > 0 && count > largest / size ? nullptr : std::calloc(count, size);
    },
    [](void* old, std::size_t size) { return size > largest ? nullptr : std::realloc(old, size); },
    std::free);

SDL_Surface* asPlainPixels(SDL_Surface* any) {
    if (!any || any->format->format == SDL_PIXELFORMAT_RGBA32) return any;
    SDL_Surface* plain = SDL_ConvertSurfaceFormat(any, SDL_PIXELFORMAT_RGBA32, 0);
    SDL_FreeSurface(any);
    return plain;
}
}  // namespace

Texture::Texture(std::filesystem::path file, int width, int height)
    : file_(std::move(file)), width_(width), height_(height) {}

Texture::Texture(SDL_Surface* any) {
    const SDL_Surface* plain = pixels_ = asPlainPixels(any);
    if (plain) width_ = plain->w, height_ = plain->h;
}

Texture::~Texture() { release(); }

std::size_t Texture::memory() const {
    if (!pixels_ && !texture_) return 0;
    return static_cast<std::size_t>(width_) * static_cast<std::size_t>(height_) * 4;
}

void Texture::decode() {
    const std::lock_guard lock(decoding_);
    if (memory() > 0 || failed_ || file_.empty()) return;
    SDL_Surface* read = asPlainPixels(IMG_Load(file_.c_str()));
    failed_ = !read || read->w != width_ || read->h != height_;
    if (!failed_) {
        pixels_ = read;
        return;
    }
    logError("cannot read picture " + file_.string() + ": " +
             (read ? "not as large as it should be" : IMG_GetError()));
    SDL_FreeSurface(read);
}

SDL_Texture* Texture::onCard() {
    bringToCard(height_);
    return texture_;
}

bool Texture::bringToCard(int rows) {
    lastDrawn = framesDrawn();
    if (!renderer() || (texture_ && rowsOnCard_ == height_)) return true;
    decode();
    const std::lock_guard lock(decoding_);
    const SDL_Surface* pixels = pixels_;
    if (!pixels) return true;  // nothing will ever come
    if (!texture_) {
        texture_ =
            SDL_CreateTexture(renderer(), SDL_PIXELFORMAT_RGBA32, SDL_TEXTUREACCESS_STATIC, width_, height_);
        if (!texture_) return true;
        SDL_SetTextureScaleMode(texture_, SDL_ScaleModeLinear);
    }
    const SDL_Rect part{0, rowsOnCard_, width_, std::min(rows, height_ - rowsOnCard_)};
    SDL_UpdateTexture(texture_, &part, static_cast<const char*>(pixels->pixels) + part.y * pixels->pitch,
                      pixels->pitch);
    rowsOnCard_ += part.h;
    if (rowsOnCard_ < height_) return false;
    // What came from a file can be read again.
    if (!file_.empty()) SDL_FreeSurface(pixels_.exchange(nullptr));
    return true;
}

void Texture::release() {
    if (texture_ && renderer()) SDL_DestroyTexture(texture_);
    texture_ = nullptr;
    rowsOnCard_ = 0;
    if (pixels_) SDL_FreeSurface(pixels_.exchange(nullptr));
}

std::unique_ptr<Texture> Texture::greyPart(int x, int y, int width, int height) {
    const SDL_Rect from{x, y, width, height};
    SDL_Surface* part = SDL_CreateRGBSurfaceWithFormat(0, width, height, 32, SDL_PIXELFORMAT_RGBA32);
    if (pixels_) {
        SDL_SetSurfaceBlendMode(pixels_, SDL_BLENDMODE_NONE);
        SDL_BlitSurface(pixels_, &from, part, nullptr);
    } else if (SDL_Texture* whole = onCard()) {
        SDL_Texture* target =
            SDL_CreateTexture(renderer(), SDL_PIXELFORMAT_RGBA32, SDL_TEXTUREACCESS_TARGET, width, height);
        SDL_Texture* before = SDL_GetRenderTarget(renderer());
        SDL_SetRenderTarget(renderer(), target);
        SDL_SetTextureBlendMode(whole, SDL_BLENDMODE_NONE);
        SDL_RenderCopy(renderer(), whole, &from, nullptr);
        SDL_RenderReadPixels(renderer(), nullptr, SDL_PIXELFORMAT_RGBA32, part->pixels, part->pitch);
        SDL_SetRenderTarget(renderer(), before);
        SDL_DestroyTexture(target);
    }
    for (int row = 0; row < height; ++row) {
        auto* pixel = static_cast<std::uint8_t*>(part->pixels) + row * part->pitch;
        for (int column = 0; column < width; ++column, pixel += 4) {
            const int grey = std::min(255, (pixel[0] + pixel[1] + pixel[2]) * 2 / 5);
            pixel[0] = pixel[1] = pixel[2] = static_cast<std::uint8_t>(grey);
        }
    }
    return std::make_unique<Texture>(part);
}

void fetchTextureMemory(std::size_t bytes) {
    constexpr std::size_t block = 16 << 20, largePage = 2 << 20;
    // One heap for all threads, which takes large blocks, too, and gives nothing back to the system.
    mallopt(M_ARENA_MAX, 1);
    mallopt(M_MMAP_THRESHOLD, 2 * block);
    mallopt(M_TRIM_THRESHOLD, std::numeric_limits<int>::max());
    inBackground(
        [bytes] {
            std::vector<void*> blocks(bytes / block);
            for (void*& fetched : blocks) {
                fetched = std::aligned_alloc(largePage, block);
                if (!fetched) break;
                madvise(fetched, block, MADV_HUGEPAGE);
                std::memset(fetched, 1, block);
            }
            for (void* fetched : blocks) std::free(fetched);
        },
        [] {});
}
