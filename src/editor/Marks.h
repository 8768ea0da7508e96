#pragma once
// What the map editor draws for one object on the map's debug layer. Whoever draws says each time all that is
// to be seen: what stays the same is kept, what is not named again is gone.
//
// Circles measure the map; labels and signs do not grow when the map is enlarged.

#include <memory>
#include <string>
#include <vector>

#include "engine/data/Geometry.h"

class Node;

class Marks {
 public:
    void begin(Node& layer);
    void end();
    void clear();

    struct Paint {
        Colour colour;
        double opacity = 255;
    };
    // Below a point.
    void label(const std::string& text, Vec2 at, Colour colour);
    // A flat one is as high as battle ranges are.
    void circle(Vec2 centre, double radius, bool isFlat, Paint paint);
    void line(const std::vector<Vec2>& points, Colour colour);
    void sign(const std::string& picture, Vec2 at);
    // With which a finger changes a radius. It lies above all signs.
    void handle(Vec2 at);
    void tile(Vec2 at, Paint paint);

 private:
    enum Kind { Labels, Circles, Lines, Signs, Handles, Tiles, kinds };
    struct Drawn {
        std::vector<std::shared_ptr<Node>> nodes;
        std::size_t used = 0;
    };
    // The next of its kind, made when there is none left over from the last time.
    template <class Made, class Make>
    Made& next(Kind kind, int zOrder, Make make);

    Drawn drawn_[kinds];
    Node* layer_ = nullptr;
    double scale_ = 1;
};
