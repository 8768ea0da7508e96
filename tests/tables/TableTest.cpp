/*
 * Reads small tables written by the tests themselves, so that the rules of the table reader are
 * checked apart from the shipped data. Each case hands JSON text to read(), which stores it as a
 * file and loads it through readTable with the fields declared for WeaponRow. The cases cover how
 * families unfold into rows, how all faults are gathered into one exception, and how a field is
 * changed by its name.
 */
#include "tables/Table.h"

#include <gtest/gtest.h>

#include "engine/data/Environment.h"
#include "engine/data/Files.h"
#include "engine/data/Log.h"
#include "tables/TableFile.h"

namespace {
struct Price {
    double chance = 0;
    int gold = 0;
};
// The order of the arguments is the order in the file: [100, 3] means chance 100 and gold 3.
std::string readForm(const Value& value, Price& price) { return readParts(value, price.chance, price.gold); }

struct WeaponRow : Attributes {
    std::string mainID;
    Words name;
    int level = 0;
    std::vector<Price> prices;
    std::vector<AttributeChange> buffData;
};

// A field under need() is a fault when left out; one under may() keeps its default. mainID is not
// listed, because the reader fills it from the id.
const Fields<WeaponRow> fields([](auto& row) {
    row.need("name", &WeaponRow::name);
    row.need("attack", &WeaponRow::attack);
    row.may("level", &WeaponRow::level);
    row.may("prices", &WeaponRow::prices);
    row.may("buffData", &WeaponRow::buffData);
});

// Each call overwrites the same file and leaves the shared environment pointing at the writable
// folder.
Table<WeaponRow>::Rows read(const char* text) {
    writeFile(environment().writableDirectory / "tables" / "Weapons.json", text);
    environment().resourceFolders = {environment().writableDirectory};
    return readTable("Weapons", fields);
}
}  // namespace

TEST(Table, GivesAFamilyItsLevelsAndTheFieldsTheyShare) {
    const auto rows = read(R"({"7001": {
        "common": {"name_CN": "弓", "name_EN": "Bow", "attack": 5, "prices": [[100, 3]]},
        "levels": [{}, {"attack": 7, "buffData": {"speed": [1, 5000]}}]}})");
    ASSERT_EQ(rows.size(), 2u);
    // Levels in a list get their ids by counting from 1 behind the family's id, so the second of
    // "7001" is 70012.
    const WeaponRow& bow = rows.at("70012");
    EXPECT_EQ(bow.mainID, "70012");
    EXPECT_EQ(bow.level, 2);
    EXPECT_EQ(bow.prices[0].gold, 3);
    EXPECT_EQ(rows.at("70011").attack, 5);
    EXPECT_EQ(bow.attack, 7);
    // The change [1, 5000] takes 5000 ten-thousandths, here half of 40.
    EXPECT_EQ(bow.buffData[0].of(40), 20);
    EXPECT_TRUE(bow.has(*attributeNamed("attack")));
    // A change to speed in buffData does not give the row a speed of its own.
    EXPECT_FALSE(bow.has(*attributeNamed("speed")));

    const auto named = read(R"({"axes": {"common": {"name_CN": "斧", "name_EN": "Axe"},
        "levels": {"70015": {"attack": 8}, "70019": {"attack": 9}}}})");
    EXPECT_EQ(named.at("70019").attack, 9);
    // With ids written out, the level is still the place in the family, not the last digit: 70019
    // stands second.
    EXPECT_EQ(named.at("70019").level, 2);

    // The row was read before the language is set, so the text must be chosen when the name is
    // used.
    setLanguage(Language::EN);
    const std::string& shown = bow.name;
    EXPECT_EQ(shown, "Bow");
}

TEST(Table, NamesFileIdAndFieldOfEverythingWrong) {
    try {
        read(R"({
            "70011": {"name_CN": "弓", "attack": "much", "atack": 5, "prices": [[100, 3], [100]]},
            "70012": {"name_CN": "弓", "name_EN": "Bow", "attack": 1, "attack": 2, "level": 1.5},
            "70012": {"name_CN": "弓", "name_EN": "Bow", "attack": 1, "buffData": {"sped": [1, 2]}},
            "7002": {"common": {"name_CN": "斧", "name_EN": "Axe", "attack": 1}, "levels": [7]},
            "7003": {"common": 5, "levels": [{"name_CN": "叉", "name_EN": "Fork", "attack": 1}]},
            "7004": {"common": {"name_CN": "刀", "name_EN": "Knife", "attack": 1}, "levels": 3}})");
        FAIL() << "was read";
    } catch (const BrokenInvariant& problem) {
        // The whole text is compared, so the order counts too: faults in unfolding families come
        // first, then those of the rows. Within a row, missing fields follow the faults of the
        // given ones. The second 70012 is still checked after being reported as a double.
        EXPECT_STREQ(problem.what(), R"(A data table is not as it should be:
Weapons.json: "70021": record expected, not number
Weapons.json: "7003": common: record expected, not number
Weapons.json: "7004": levels: there are none
Weapons.json: "70011": attack: number expected, not text
Weapons.json: "70011": atack: unknown field
Weapons.json: "70011": prices: entry 2: 2 entries expected, not 1
Weapons.json: "70011": name_EN: missing
Weapons.json: "70012": attack: given twice
Weapons.json: "70012": level: whole number expected
Weapons.json: "70012": this id stands twice
Weapons.json: "70012": buffData: no attribute is called sped)");
    }
    EXPECT_THROW(read("{"), BrokenInvariant);
}

TEST(Table, ChangesNumbersByName) {
    WeaponRow bow;
    bow.level = 4;
    // A pair with 1 scales by ten-thousandths: 4 * 1.5 = 6. A pair with 0 adds: 6 + 3 = 9. Then 9
    // * 1.5 = 13.5 is cut to 13, and a bare number replaces the value.
    EXPECT_EQ(fields.change(&bow, "level", Value::List{1, 15000}), "");
    EXPECT_EQ(bow.level, 6);
    fields.change(&bow, "level", Value::List{0, 3});
    EXPECT_EQ(bow.level, 9);
    fields.change(&bow, "level", Value::List{1, 15000});
    EXPECT_EQ(bow.level, 13);
    fields.change(&bow, "level", 3);
    EXPECT_EQ(bow.level, 3);
    EXPECT_EQ(fields.change(&bow, "size", 3), "unknown field");
}
