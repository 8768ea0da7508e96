#include "battle/map/NewAStar.h"

#include <algorithm>
#include <cmath>
#include <limits>
#include <queue>

#include "battle/map/MapConstants.h"

namespace {
constexpr float diagonal = 1.41421356f;

// How many tiles lie across the map, and a border on both sides.
int tilesAcross(double length) { return static_cast<int>(std::ceil(length / MAP_TILE_SIZE)) + 2; }
}  // namespace

NewAStar::NewAStar(Size map)
    : width_(tilesAcross(map.width)), height_(tilesAcross(map.height)), tiles_(width_ * height_) {}

void NewAStar::setWalkableGrid(const std::vector<Vec2>& points) {
    for (const Vec2 point : points)
        if (const int tile = tileAt(point); tile >= 0) tiles_[tile].isOpen = true;
}

int NewAStar::tileAt(Vec2 point) const {
    const double x = std::floor(point.x / MAP_TILE_SIZE) + 1, y = std::floor(point.y / MAP_TILE_SIZE) + 1;
    const bool isOnMap = x >= 1 && x < width_ - 1 && y >= 1 && y < height_ - 1;
    return isOnMap ? static_cast<int>(y) * width_ + static_cast<int>(x) : -1;
}

Vec2 NewAStar::middle(int tile) const {
    return {(tile % width_ - 0.5) * MAP_TILE_SIZE, (tile / width_ - 0.5) * MAP_TILE_SIZE};
}

int NewAStar::nearestTile(Vec2 point) const {
    const int own = tileAt(point);
    if (own >= 0 && tiles_[own].isOpen) return own;
    int nearest = -1;
    double best = std::numeric_limits<double>::max();
    for (int tile = 0; tile < static_cast<int>(tiles_.size()); ++tile) {
        if (!tiles_[tile].isOpen) continue;
        const Vec2 way = middle(tile) - point;
        const double distance = way.x * way.x + way.y * way.y;
        if (distance < best) best = distance, nearest = tile;
    }
    return nearest;
}

bool NewAStar::find(int start, int end) {
    struct Step {
        float guess;
        int tile;
        bool operator>(const Step& other) const { return guess > other.guess; }
    };
    std::priority_queue<Step, std::vector<Step>, std::greater<>> open;
    const int endX = end % width_, endY = end / width_;
    const auto guess = [&](int tile) {
        const int dx = std::abs(tile % width_ - endX), dy = std::abs(tile / width_ - endY);
        return std::max(dx, dy) + (diagonal - 1) * std::min(dx, dy);
    };
    const auto reach = [&](int tile, float way, int from) {
        Tile& at = tiles_[tile];
        if (at.search == searches_ && (at.isDone || at.way <= way)) return;
        at = {true, searches_, false, way, from};
        open.push({way + guess(tile), tile});
    };
    ++searches_;
    reach(start, 0, -1);
    while (!open.empty()) {
        const int tile = open.top().tile;
        open.pop();
        if (tile == end) return true;
        if (tiles_[tile].isDone) continue;
        tiles_[tile].isDone = true;
        const float way = tiles_[tile].way;
        for (const int up : {-width_, 0, width_})
            for (const int aside : {-1, 0, 1}) {
                const int next = tile + up + aside;
                // No cutting of corners.
                if (next == tile || !tiles_[next].isOpen || !tiles_[tile + up].isOpen ||
                    !tiles_[tile + aside].isOpen)
                    continue;
                reach(next, way + (up != 0 && aside != 0 ? diagonal : 1), tile);
            }
    }
    return false;
}

bool NewAStar::isStraight(int a, int b) const {
    const Vec2 from = middle(a), way = middle(b) - from;
    // Every quarter of a tile: what a finer look would find is a corner that nobody minds.
    const int steps = static_cast<int>(way.length() / (MAP_TILE_SIZE / 4.0)) + 1;
    for (int i = 1; i < steps; ++i)
        if (!tiles_[tileAt(from + way * (static_cast<double>(i) / steps))].isOpen) return false;
    return true;
}

std::vector<Vec2> NewAStar::selectRoad(Vec2 start, Vec2 end) {
    const int first = nearestTile(start), last = nearestTile(end);
    if (first < 0 || !find(first, last)) return {};
    std::vector<int> way;
    for (int tile = last; tile >= 0; tile = tiles_[tile].from) way.push_back(tile);
    std::ranges::reverse(way);

    std::vector<Vec2> corners{middle(first)};
    for (std::size_t at = 0; at + 1 < way.size();) {
        std::size_t next = at + 1;
        while (next + 1 < way.size() && isStraight(way[at], way[next + 1])) ++next;
        corners.push_back(middle(way[next]));
        at = next;
    }
    return corners;
}
