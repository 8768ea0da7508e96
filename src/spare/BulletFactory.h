#pragma once
// Makes the arrows and shells of the battle from no more than who shoots at whom.

#include <memory>
#include <vector>

class BulletBase;
class MapRuntime;
class ObjectBase;

namespace spare {
enum BulletType { ARROW = 1, CANNON };

namespace BulletFactory {
// A list of one, `delay` in seconds; an error line and an empty list for any other type.
std::vector<std::unique_ptr<BulletBase>> newBullets(int bulletType, MapRuntime& runtime, ObjectBase& source,
                                                    ObjectBase& target, double delay = 0);
}  // namespace BulletFactory
}  // namespace spare
