#pragma once
// Writes a value to the log, for whoever wants to see what is in it.

#include "engine/data/Json.h"
#include "engine/data/Log.h"

namespace spare {
inline void dump(const Value& value) { log(writeJson(value, 2)); }
}  // namespace spare
