/*
 * Tests the reader and writer of level data, a small notation that looks like Lua but runs
 * nothing. Texts are read into values, faulty ones must give the exact message with its line, and
 * a written value must survive being read again.
 */
#include "tables/LevelModule.h"

#include <gtest/gtest.h>

TEST(LevelModule, ReadsItsNotation) {
    const auto [map, error] = readLevelModule(R"(
-- a comment; local x = {
local map = {}
local slot = {x = 3, ["tap radius"] = -1.5e1, names = {"a", 'b\n"',}, free = true; }
map.slots = {slot, slot}  -- earlier names may stand in tables
local slot = {}           -- and be given anew
map["empty"] = slot
return map
)");
    EXPECT_EQ(error, "");
    const Value first =
        Value::Record{{"x", 3}, {"tap radius", -15}, {"names", Value::List{"a", "b\n\""}}, {"free", true}};
    // Both places hold the slot as it was when the list was made; giving the name anew later does
    // not reach into it.
    EXPECT_EQ(map["slots"], (Value::List{first, first}));
    EXPECT_TRUE(map.has("empty"));
}

// What is no data, or would not mean what it seems to, is refused with its line.
TEST(LevelModule, RefusesEverythingElse) {
    const std::pair<const char*, const char*> cases[] = {
        {"local map = {", "line 1: a value expected, but the file ends"},
        {"local map = {}\nmap.size = {width = 14OO}\nreturn map", "line 2: a number ends in \"O\""},
        {"local map = {}\n\nmap.run = os.execute\nreturn map", "line 3: \"os\" is not known here"},
        {"local map = {}\nprint(map)", "line 2: \"print\" is not known here"},
        {"local a = {}\nlocal b = {a}\na.x = 1\nreturn b",
         "line 3: \"a\" is in use already and can't change any more"},
        {"local a = {}\na.x = 1\na.x = 2\nreturn a", "line 3: \"x\" stands twice"},
        {"local a = 1\na.x = 1\nreturn a", "line 2: \"a\" is a number"},
        {"local a = {1}\na.x = 1\nreturn a", "line 2: \"a\" is a list"},
        {"local a = {1, b = 2}\nreturn a", "line 1: a table holds either named or plain values"},
        {"local a = \"no end\nreturn a", "line 1: a text does not end"},
        {"local a = {}\nreturn a\nos.exit()", "line 3: nothing may follow the return"},
        {"local a = {}", "line 1: a statement expected, but the file ends"},
    };
    for (const auto& [text, error] : cases) EXPECT_EQ(readLevelModule(text).error, error) << text;
    // A hundred thousand open tables must end in an error and not use up the stack. Only that
    // there is an error matters, not its words.
    EXPECT_NE(readLevelModule("local a = " + std::string(100000, '{')).error, "");
}

TEST(LevelModule, WritesWhatItReads) {
    const Value state =
        Value::Record{{"b", Value::List{"x\\y\n\"", 0.1, -3}}, {"a b", false}, {"a", Value::Record{}}};
    const std::string written = writeLevelValue(state);
    // Names come out in sorted order, not as given, and one with a space is put in brackets and
    // quotes. Backslash, line break and quote are escaped.
    EXPECT_EQ(written, "{\n    a = {},\n    [\"a b\"] = false,\n    b = {\"x\\\\y\\n\\\"\", 0.1, -3}\n}");
    // The writer gives a bare table, so it is put into a module first. The list has to come back
    // with its escapes, the fraction and the negative number unchanged.
    EXPECT_EQ(readLevelModule("local v = " + written + " return v").value["b"], state["b"]);
}
