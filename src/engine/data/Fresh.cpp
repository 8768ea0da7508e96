#include "engine/data/Fresh.h"

#include <vector>

namespace {
std::vector<Fresh::Clear>& clears() {
    static std::vector<Fresh::Clear> all;
    return all;
}
}  // namespace

Fresh::Fresh(Clear clear) { clears().push_back(clear); }

void startFresh() {
    for (Fresh::Clear clear : clears()) clear();
}
