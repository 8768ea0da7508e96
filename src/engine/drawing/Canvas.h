#pragma once
// Collects what the nodes of a frame draw, as triangles in few batches, and hands them to the renderer at the
// end. Changing the texture is what costs, so neighbours in the drawing order should share a sheet.

#include <cstdint>
#include <span>
#include <vector>

#include "engine/data/Geometry.h"

struct Picture;
class Texture;
struct SDL_Renderer;

// Laid out like SDL's own vertex.
struct Vertex {
    float x = 0, y = 0;
    std::uint8_t r = 255, g = 255, b = 255, a = 255;
    float u = 0, v = 0;
};

class Canvas {
 public:
    // Set for each node before it draws: from its coordinates to the stage, and its colour and opacity.
    Transform place;
    Tint tint;

    void begin(Size stage);
    // With its lower left corner at the origin, at its own size.
    void draw(const Picture& picture);
    // Stretched into `where`, `flipX` and `flipY` turning it over in its place.
    void draw(const Picture& picture, const Rect& where, bool flipX = false, bool flipY = false);
    // Part of a picture (in its own 1x coordinates) stretched into `where`.
    void drawPart(const Picture& picture, const Rect& part, const Rect& where);
    // The area between these corners, in their colours times the tint. All of it must be seen from the first.
    struct Corner {
        Vec2 at;
        Colour colour;
        float opacity = 1;
        float u = 0, v = 0;
    };
    void area(std::span<const Corner> corners, Texture* texture = nullptr);
    void rectangle(const Rect& where, Colour colour, float opacity = 1);

    // Only what lies in all clips is drawn; the rectangle is in node coordinates and must not be turned.
    void pushClip(const Rect& clip);
    void popClip();

    void finish(SDL_Renderer* renderer);

    std::size_t vertexCount() const { return vertices_.size(); }

 private:
    struct Batch {
        Texture* texture;
        int clip;
        std::size_t firstIndex;
    };
    void use(Texture* texture);
    Vertex* quad();

    Size stage_;
    std::vector<Vertex> vertices_;
    std::vector<int> indices_;
    std::vector<Batch> batches_;
    std::vector<Rect> clips_;
    std::vector<int> openClips_;
};
