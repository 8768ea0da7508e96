#include "engine/data/Value.h"

#include <gtest/gtest.h>

#include "engine/data/Json.h"

TEST(Value, ReadsBackWhatWasWritten) {
    const std::string text =
        R"({"hp":120,"speed":1.5,"name":"棒棒鬼","flies":false,"none":null,"path":[1,2,[]]})";
    const JsonResult read = readJson(text);
    EXPECT_EQ(read.error, "");
    EXPECT_EQ(writeJson(read.value), text);
    EXPECT_EQ(read.value["path"][1].integer(), 2);
}

TEST(Value, GivesTheFallbackForWhatIsMissingOrOfAnotherKind) {
    const Value unit = readJson(R"({"hp":"many","far":1e99})").value;
    EXPECT_EQ(unit["hp"].integer(7), 7);
    EXPECT_EQ(unit["far"].integer(7), 7);
    EXPECT_EQ(unit["armour"]["kind"].text(), "");
    EXPECT_FALSE(readJson("{\"hp\":").error.empty());
}
