#pragma once
// Finds ways for heroes along the open roads: the shortest, with its corners pulled straight, so that nobody
// walks in steps. No way leads off the map.

#include <vector>

#include "engine/data/Geometry.h"

class NewAStar {
 public:
    explicit NewAStar(Size map);
    // Opens the tiles of a road; each point lies in one.
    void setWalkableGrid(const std::vector<Vec2>& points);
    // From start to end over the middles of tiles. Both ends may lie beside the road: the way then begins and
    // ends on the nearest tile. Empty where no way leads.
    std::vector<Vec2> selectRoad(Vec2 start, Vec2 end);

 private:
    struct Tile {
        bool isOpen = false;
        int search = 0;  // the last one that came here
        bool isDone = false;
        float way = 0;  // from the start
        int from = -1;
    };
    int tileAt(Vec2 point) const;
    int nearestTile(Vec2 point) const;
    Vec2 middle(int tile) const;
    bool find(int start, int end);
    // Whether all tiles on the straight line between two are open.
    bool isStraight(int a, int b) const;

    // In tiles, with a border around the map that is never open.
    int width_, height_;
    std::vector<Tile> tiles_;
    int searches_ = 0;
};
