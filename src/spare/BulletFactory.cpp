/*
 * Makes an arrow or a shell through the battle's own factory, with a weapon row from the table, so
 * that the caller needs to know none. The row is copied first, because the delay is written into
 * it and the table must keep its own.
 */
#include "spare/BulletFactory.h"

#include "battle/bullets/BulletBase.h"
#include "battle/bullets/BulletFactory.h"
#include "battle/map/MapConstants.h"
#include "engine/data/Log.h"

namespace spare {
std::vector<std::unique_ptr<BulletBase>> BulletFactory::newBullets(int bulletType, MapRuntime& runtime,
                                                                   ObjectBase& source, ObjectBase& target,
                                                                   double delay) {
    std::vector<std::unique_ptr<BulletBase>> made;
    if (bulletType != ARROW && bulletType != CANNON) {
        logError("BulletFactory.newBullets() - invalid bullet type " + std::to_string(bulletType));
        return made;
    }
    // Those of the first towers.
    BulletRow weapon = *BulletProperties.get(bulletType == ARROW ? "150101" : "150201");
    weapon.delay = delay * MILLISECOND;
    // The leading :: is needed: inside this namespace, BulletFactory alone would mean the one
    // defined here.
    made.push_back(::BulletFactory::newBullets(bulletType, {.runtime = runtime,
                                                            .source = &source,
                                                            .target = &target,
                                                            .weaponConfig = std::move(weapon),
                                                            .trajectory = PARABOLA}));
    return made;
}
}  // namespace spare
