#pragma once
// What special states do to a unit when they come and when they leave: stunned, brought down from the air,
// gone from the map, hidden, charging.

class ObjectBase;
struct TimeBuff;

namespace BuffBase {
void dealStateAddData(ObjectBase& unit, TimeBuff& buff, bool isOn);
void dealImpact(ObjectBase& unit, bool isOn);
// Strikes whom the charging unit runs into, each once; true when it has struck enough.
bool tickImpact(ObjectBase& unit, TimeBuff& buff);
// Lava on a tower that burns already: it goes under, and its price comes back.
void sinkTower(ObjectBase& tower);
}  // namespace BuffBase
