// Everything that ships is whole: each table can be read.

#include <gtest/gtest.h>

#include "engine/Log.h"
#include "tables/Tables.h"

TEST(Resources, TablesAreAsTheyShouldBe) {
    for (const AnyTable& table : allTables) {
        try {
            table.load();
        } catch (const BrokenInvariant& problem) {
            ADD_FAILURE() << problem.what();
        }
    }
}
