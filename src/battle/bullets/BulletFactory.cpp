#include "battle/bullets/BulletFactory.h"

#include <algorithm>

#include "battle/bullets/ArrowBullet.h"
#include "battle/bullets/CannonBullet.h"
#include "battle/bullets/ChainBullet.h"
#include "battle/bullets/DartBullet.h"
#include "battle/bullets/DiffuseBullet.h"
#include "battle/bullets/DirectBullet.h"
#include "battle/bullets/DropBullet.h"
#include "battle/bullets/JumpBullet.h"
#include "battle/bullets/LaserBullet.h"
#include "battle/bullets/TrackBullet.h"
#include "engine/data/Log.h"

namespace {
template <class Kind>
std::unique_ptr<BulletBase> make(Shot shot) {
    return std::make_unique<Kind>(std::move(shot));
}

constexpr struct {
    int bulletType;
    std::unique_ptr<BulletBase> (*make)(Shot shot);
} kinds[] = {
    {BulletType::ARROW, make<ArrowBullet>},     {BulletType::CANNON, make<CannonBullet>},
    {BulletType::DIFFUSE, make<DiffuseBullet>}, {BulletType::DIRECT, make<DirectBullet>},
    {BulletType::TRACK, make<TrackBullet>},     {BulletType::DROP, make<DropBullet>},
    {BulletType::DART, make<DartBullet>},       {BulletType::CHAIN, make<ChainBullet>},
    {BulletType::JUMP, make<JumpBullet>},       {BulletType::LASER, make<LaserBullet>},
};
}  // namespace

std::unique_ptr<BulletBase> BulletFactory::newBullets(int bulletType, Shot shot) {
    for (const auto& kind : kinds)
        if (kind.bulletType == bulletType) return kind.make(std::move(shot));
    logError("BulletFactory.newBullets() - invalid bullet type " + std::to_string(bulletType));
    return nullptr;
}
