#pragma once
// Makes every bullet of the battle, by its kind.

#include <memory>

#include "battle/bullets/Shot.h"

class BulletBase;

namespace BulletFactory {
// `bulletType` is usually that of the shot's row; blows are always DIRECT. Null, and one error line, for a
// kind that does not exist.
std::unique_ptr<BulletBase> newBullets(int bulletType, Shot shot);
}  // namespace BulletFactory
