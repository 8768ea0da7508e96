/*
 * Turns pictures, coloured areas and rectangles into one list of vertices and one of indices, cut
 * into batches that share a texture and a clip. A frame runs from begin(), which empties the
 * lists, through the drawing calls, which read `place` and `tint` as they are at that moment, to
 * finish(), which plays the batches to SDL in the order of drawing. Stage coordinates run upwards
 * and are turned over to SDL's downward ones as the vertices are made.
 */
#include "engine/drawing/Canvas.h"

#include <SDL.h>

#include "engine/drawing/Picture.h"
#include "engine/drawing/Texture.h"

static_assert(sizeof(Vertex) == sizeof(SDL_Vertex));

namespace {
// Adding 0.5 rounds instead of cutting off: a share of 0.5 gives 128. The clamp comes first, since
// a share outside 0 to 1 would not fit a byte.
std::uint8_t byte(float share) { return static_cast<std::uint8_t>(std::clamp(share, 0.f, 1.f) * 255 + 0.5f); }
}  // namespace

void Canvas::begin(Size stage) {
    stage_ = stage;
    vertices_.clear();
    indices_.clear();
    batches_.clear();
    // Clip 0 is the whole stage and stays at the bottom of the stack, so that use() and pushClip()
    // find a current clip.
    clips_.assign(1, Rect{0, 0, stage.width, stage.height});
    openClips_.assign(1, 0);
}

// Must run before the indices of a shape are added: a new batch starts at the present end of the
// index list and reaches to the start of the next one.
void Canvas::use(Texture* texture) {
    const int clip = openClips_.back();
    if (!batches_.empty()) {
        const Batch& last = batches_.back();
        if (last.texture == texture && last.clip == clip) return;
    }
    batches_.push_back({texture, clip, indices_.size()});
}

// Makes two triangles, 0-1-2 and 0-2-3, over four corners that the caller fills in going round.
// The pointer holds only until vertices_ grows again.
Vertex* Canvas::quad() {
    const std::size_t first = vertices_.size();
    vertices_.resize(first + 4);
    const std::size_t index = indices_.size();
    indices_.resize(index + 6);
    const int at = static_cast<int>(first);
    int* to = indices_.data() + index;
    to[0] = at, to[1] = at + 1, to[2] = at + 2, to[3] = at, to[4] = at + 2, to[5] = at + 3;
    return vertices_.data() + first;
}

void Canvas::draw(const Picture& picture) { draw(picture, {0, 0, picture.size.width, picture.size.height}); }

void Canvas::draw(const Picture& picture, const Rect& where, bool flipX, bool flipY) {
    if (tint.a <= 0) return;
    const double wide = picture.size.width > 0 ? where.width / picture.size.width : 0;
    const double high = picture.size.height > 0 ? where.height / picture.size.height : 0;
    const std::uint8_t r = byte(tint.r), g = byte(tint.g), b = byte(tint.b), a = byte(tint.a);
    for (const Picture::Piece& piece : picture.pieces) {
        double left = piece.at.x * wide, low = piece.at.y * high;
        const double width = piece.at.width * wide, height = piece.at.height * high;
        // Mirrors the piece within `where`: 30 wide at 10 in a width of 100, it goes to 60. The
        // texture shares are swapped below to match.
        if (flipX) left = where.width - left - width;
        if (flipY) low = where.height - low - height;
        // Its lower left corner; from there (ax, ay) runs along the lower edge, (ux, uy) up the left one.
        const Vec2 corner = place.apply({where.x + left, where.y + low});
        const float x = static_cast<float>(corner.x), y = static_cast<float>(stage_.height - corner.y);
        // Both edges pass through the linear part of `place` only, as the corner already holds the
        // shift; their vertical parts change sign because SDL's y runs down.
        const float ax = static_cast<float>(place.a * width), ay = static_cast<float>(-place.b * width);
        const float ux = static_cast<float>(place.c * height), uy = static_cast<float>(-place.d * height);
        const float u0 = flipX ? piece.right : piece.left, u1 = flipX ? piece.left : piece.right;
        const float v0 = flipY ? piece.top : piece.bottom, v1 = flipY ? piece.bottom : piece.top;
        use(piece.texture);
        Vertex* to = quad();
        to[0] = {x, y, r, g, b, a, u0, v0};
        to[1] = {x + ax, y + ay, r, g, b, a, u1, v0};
        to[2] = {x + ax + ux, y + ay + uy, r, g, b, a, u1, v1};
        to[3] = {x + ux, y + uy, r, g, b, a, u0, v1};
    }
}

void Canvas::drawPart(const Picture& picture, const Rect& part, const Rect& where) {
    if (part.isEmpty() || where.isEmpty()) return;
    const double wide = where.width / part.width, high = where.height / part.height;
    for (const Picture::Piece& piece : picture.pieces) {
        const Rect seen = piece.at.cutTo(part);
        if (seen.isEmpty()) continue;
        // Shares of the texture for one unit of the picture, which turn distances inside the piece
        // into texture coordinates.
        const float perX = static_cast<float>((piece.right - piece.left) / piece.at.width);
        const float perY = static_cast<float>((piece.bottom - piece.top) / piece.at.height);
        Picture cut;
        cut.size = {seen.width, seen.height};
        // Texture shares count from the top, the rectangles from the bottom: in a piece 100 high
        // at 0, the part from 20 to 50 lies 50 to 80 below the top edge.
        cut.pieces = {
            {piece.texture,
             piece.left + static_cast<float>(seen.x - piece.at.x) * perX,
             piece.top + static_cast<float>(piece.at.y + piece.at.height - seen.y - seen.height) * perY,
             piece.left + static_cast<float>(seen.x + seen.width - piece.at.x) * perX,
             piece.top + static_cast<float>(piece.at.y + piece.at.height - seen.y) * perY,
             {0, 0, seen.width, seen.height}}};
        draw(cut, {where.x + (seen.x - part.x) * wide, where.y + (seen.y - part.y) * high, seen.width * wide,
                   seen.height * high});
    }
}

void Canvas::area(std::span<const Corner> corners, Texture* texture) {
    if (tint.a <= 0) return;
    use(texture);
    const int first = static_cast<int>(vertices_.size());
    for (const Corner& corner : corners) {
        const Vec2 at = place.apply(corner.at);
        vertices_.push_back({static_cast<float>(at.x), static_cast<float>(stage_.height - at.y),
                             byte(corner.colour.r / 255.f * tint.r), byte(corner.colour.g / 255.f * tint.g),
                             byte(corner.colour.b / 255.f * tint.b), byte(corner.opacity * tint.a), corner.u,
                             corner.v});
    }
    const int end = static_cast<int>(vertices_.size());
    // A fan from the first corner: four corners give 0-1-2 and 0-2-3, fewer than three give no
    // triangle.
    for (int i = first + 2; i < end; ++i) indices_.insert(indices_.end(), {first, i - 1, i});
}

void Canvas::rectangle(const Rect& where, Colour colour, float opacity) {
    const double right = where.x + where.width, top = where.y + where.height;
    const Corner corners[] = {{{where.x, where.y}, colour, opacity},
                              {{right, where.y}, colour, opacity},
                              {{right, top}, colour, opacity},
                              {{where.x, top}, colour, opacity}};
    area(corners);
}

// Two opposite corners are enough for a rectangle that is not turned; minimum and absolute value
// keep its size positive when the node is mirrored. Cutting it to the current clip means that a
// nested clip cannot reach beyond the outer one.
void Canvas::pushClip(const Rect& clip) {
    const Vec2 from = place.apply({clip.x, clip.y}),
               to = place.apply({clip.x + clip.width, clip.y + clip.height});
    const Rect onStage{std::min(from.x, to.x), std::min(from.y, to.y), std::abs(to.x - from.x),
                       std::abs(to.y - from.y)};
    clips_.push_back(onStage.cutTo(clips_[static_cast<std::size_t>(openClips_.back())]));
    openClips_.push_back(static_cast<int>(clips_.size()) - 1);
}

// Only the stack shrinks: clips_ keeps the rectangle, because batches refer to it by index until
// finish(). Each call must match a pushClip(), or the entry of the stage itself goes.
void Canvas::popClip() { openClips_.pop_back(); }

void Canvas::finish(SDL_Renderer* renderer) {
    if (!renderer) return;
    static_assert(offsetof(Vertex, u) == offsetof(SDL_Vertex, tex_coord));
    const auto* vertices = reinterpret_cast<const SDL_Vertex*>(vertices_.data());
    int clip = 0;
    SDL_RenderSetClipRect(renderer, nullptr);
    for (std::size_t i = 0; i < batches_.size(); ++i) {
        const Batch& batch = batches_[i];
        const std::size_t end = i + 1 < batches_.size() ? batches_[i + 1].firstIndex : indices_.size();
        if (batch.clip != clip) {
            clip = batch.clip;
            const Rect& area = clips_[static_cast<std::size_t>(clip)];
            // Rounds the edges and not the width, so that clips with a common edge meet there:
            // 10.4 wide from 10.4 becomes 10 to 21.
            const int left = static_cast<int>(std::lround(area.x)),
                      right = static_cast<int>(std::lround(area.x + area.width));
            const int top = static_cast<int>(std::lround(stage_.height - area.y - area.height));
            const int bottom = static_cast<int>(std::lround(stage_.height - area.y));
            const SDL_Rect cut{left, top, right - left, bottom - top};
            SDL_RenderSetClipRect(renderer, clip == 0 ? nullptr : &cut);
        }
        const Rect& area = clips_[static_cast<std::size_t>(clip)];
        if (end == batch.firstIndex || area.isEmpty()) continue;
        SDL_Texture* texture = batch.texture ? batch.texture->onCard() : nullptr;
        // Without its texture the batch is left out, since SDL would draw it as a plain coloured
        // area.
        if (batch.texture && !texture) continue;
        // SDL takes the blend mode from the texture, or from the renderer when there is none.
        if (texture)
            SDL_SetTextureBlendMode(texture, SDL_BLENDMODE_BLEND);
        else
            SDL_SetRenderDrawBlendMode(renderer, SDL_BLENDMODE_BLEND);
        // Indices count from the start of the whole vertex list, so each batch passes all vertices
        // but only its own slice of indices.
        SDL_RenderGeometry(renderer, texture, vertices, static_cast<int>(vertices_.size()),
                           indices_.data() + batch.firstIndex, static_cast<int>(end - batch.firstIndex));
    }
    SDL_RenderSetClipRect(renderer, nullptr);
}
