#include "services/LocalStorage.h"

#include <gtest/gtest.h>

#include "engine/Environment.h"
#include "engine/Files.h"
#include "engine/Json.h"
#include "support/Expected.h"

namespace fs = std::filesystem;

TEST(LocalStorage, SavesAndReadsTextsOfEveryLength) {
    for (int length = 0; length < 20; ++length) {
        LocalStorage written("mine");
        written.data.set("text", std::string(length, 'x'));
        written.save();
        EXPECT_EQ(LocalStorage("mine").data, written.data);
    }
}
