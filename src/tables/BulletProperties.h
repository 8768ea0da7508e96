#pragma once
// What towers, heroes, monsters and skills shoot: how each projectile or strike looks, flies and whom it
// reaches. How hard it hits is the shooter's affair.

#include <string>

#include "tables/Table.h"

class Value;

namespace BulletType {
enum { ARROW = 1, CANNON, CHAIN, DART, DIFFUSE, DROP, DIRECT, LASER, TRACK, JUMP };
}

// Images are picture paths when they contain "png", otherwise names of effects.
struct BulletRow {
    std::string mainID;
    int bulletType = 0;
    double delay = 0;  // ms before the start
    std::string bulletImages;
    std::string hitImages;   // on each unit struck
    std::string bombImages;  // where it bursts
    std::string bombSound;

    double flyTime = 0;   // ms
    double flySpeed = 0;  // px/s
    bool isRotateSelf = false;
    int trajectory = 1;  // of a JUMP's hops: 1 straight, 2 parabola

    // CANNON
    double blastRadius = 0;
    int blastNumber = 0;
    // CHAIN and JUMP
    int jumpNumber = 0;
    double jumpDistance = 0;
    double jumpReduce = 10000;  // per ten thousand, for each earlier strike
    // DART
    double returnTime = 0;  // ms; 0: it does not come back
    double dartRadius = 0;
    // DIFFUSE
    double diffuseRadius = 0;
    int diffuseNumber = 0;
    // DROP
    double dropHeight = 0;  // 0: from the top edge
    double dropAngle = 90;
    double dropSpeed = 0;
    double dropInterval = 0;  // ms
    int dropWave = 1;
    double diffRadius = 0;
    double dropRadius = 0;
    int dropNumber = 0;
    // LASER
    double moveTime = 0;  // ms
    double moveSpeed = 0;
    double laserRadius = 0;
};

extern constinit const Table<BulletRow> BulletProperties;

// What a tower's talent makes of its shots: a new value for a field, or [1, v] for v per ten thousand of the
// old one, or [0, v] for v more.
void changeBullet(BulletRow& bullet, const Value& changes);
