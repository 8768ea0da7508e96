#pragma once
// Pixels that can be drawn: decoded when first needed, or ahead of time in the background, and handed to the
// renderer at their first drawing. Without a renderer a texture is only its size.

#include <atomic>
#include <filesystem>
#include <memory>
#include <mutex>

struct SDL_Surface;
struct SDL_Texture;

class Texture {
 public:
    // A file of which only the size is known so far.
    Texture(std::filesystem::path file, int width, int height);
    explicit Texture(SDL_Surface* pixels);
    ~Texture();
    Texture(const Texture&) = delete;
    Texture& operator=(const Texture&) = delete;

    int width() const { return width_; }
    int height() const { return height_; }

    // Decodes the file; may run beside the game. A file that cannot be read becomes one error line, once.
    void decode();
    // Bytes that it takes now.
    std::size_t memory() const;
    // The renderer's texture, made now if need be; nothing without a renderer.
    SDL_Texture* onCard();
    // Hands some more rows to the renderer; gives whether all are there. At once a large picture would hold
    // up the frame.
    bool bringToCard(int rows);
    // A copy of a part in shades of grey: each colour counts four tenths, so that white stays white.
    std::unique_ptr<Texture> greyPart(int x, int y, int width, int height);
    // Gives the memory back; the next drawing loads the file again.
    void release();
    // Frames are counted so that what nobody draws any more can be released.
    int lastDrawn = 0;

 private:
    std::filesystem::path file_;
    int width_ = 0, height_ = 0;
    std::mutex decoding_;  // whoever needs the pixels waits for the thread that is reading them
    std::atomic<SDL_Surface*> pixels_ = nullptr;
    SDL_Texture* texture_ = nullptr;
    int rowsOnCard_ = 0;
    bool failed_ = false;
};

// Where the processor draws, textures lie in the program's own memory, and fresh pages for a large one take
// the system longer than a frame lasts. These are fetched beside the game, once, and kept.
void fetchTextureMemory(std::size_t bytes);
