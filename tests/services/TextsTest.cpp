/*
 * Checks where two functions put line breaks into Chinese and English texts, given a style's
 * letter size and width.
 */
#include "services/Texts.h"

#include <gtest/gtest.h>

TEST(Texts, BreakWhereOnePausesAndKeepTheirMarks) {
    const TextStyle style{.size = 24, .width = 500};
    EXPECT_EQ(
        atPauses("种子落地，长成一圈荆棘。圈里的地面怪物有50%的几率中毒。中毒后每秒受到$15$点伤害，持续5秒。",
                 style),
        "种子落地，长成一圈荆棘。\n圈里的地面怪物有50%的几率中毒。\n中毒后每秒受到$15$点伤害，持续5秒。");
    EXPECT_EQ(atPauses("A breeze circles him. Arrow towers nearby gain $2$ more attack.", style),
              "A breeze circles him.\nArrow towers nearby gain $2$ more attack.");
    // Without its marks the first sentence takes at most 19 letters of 24, which is 456 of the
    // 500, so it stays whole at its comma.
    EXPECT_EQ(atPauses("一张大网罩下来，走的、飞的全困住$3$秒。飞行怪会掉到地上。", style),
              "一张大网罩下来，走的、飞的全困住$3$秒。\n飞行怪会掉到地上。");
    EXPECT_EQ(atPauses("$短$。", style), "$短$。");
    EXPECT_EQ(atPauses("一\n二\n三\n四", style), "一\n二\n三\n四");
}

TEST(Texts, BeginALineWithEverySentence) {
    // About 11 letters of 26 fit into 292, so the 14 up to the first full stop of the second case
    // also break at the comma.
    const TextStyle style{.size = 26, .width = 292};
    const std::pair<const char*, const char*> cases[] = {
        {"隔老远砸英雄。派英雄贴上去打。", "隔老远砸英雄。\n派英雄贴上去打。"},
        {"又慢又厚，放走一个丢2条命。集中打它。", "又慢又厚，\n放走一个丢2条命。\n集中打它。"},
        {"Fast but frail. Have one early!", "Fast but frail.\nHave one early!"},
        {"72", "72"}};
    for (const auto& [text, lines] : cases) EXPECT_EQ(bySentences(text, style), lines);
}
