#include <gtest/gtest.h>

#include "battle/TestLevel.h"
#include "battle/map/Path.h"
#include "battle/map/RangeObject.h"
#include "battle/map/Road.h"
#include "editor/EditorView.h"
TEST(X, Y) {}
