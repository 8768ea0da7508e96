#pragma once
// The page of the older encyclopedia: the living one without the tab for bonds.

#include "engine/nodes/Layout.h"

namespace spare::EncyclopediaStudio {
Layout create(const Layout::Provider& provider = {});
}
