#include "tables/Words.h"

#include "engine/data/Fresh.h"

namespace {
Language current = Language::CN;
const Fresh fresh([] { current = Language::CN; });
}  // namespace

Language language() { return current; }
void setLanguage(Language chosen) { current = chosen; }
