// Everything that ships is whole: each table can be read.

#include <gtest/gtest.h>

#include "tables/Tables.h"

TEST(Resources, AreWhole) { EXPECT_NO_THROW(loadTables()); }
