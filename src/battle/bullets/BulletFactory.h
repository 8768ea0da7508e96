#pragma once
// Makes every bullet of the battle, by its kind.

#include <memory>

class BulletBase;
class ObjectBase;
struct BulletRow;

namespace BulletFactory {
// Null, and one error line, for a kind that does not exist.
std::unique_ptr<BulletBase> newBullets(int bulletType, ObjectBase& source, ObjectBase& target,
                                       const BulletRow& weapon, int trajectory);
}  // namespace BulletFactory
