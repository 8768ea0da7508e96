/*
 * Arranges one text once, expects the same lines in windows of four sizes, and checks that the
 * drawn texture is between 1.3 and 2.1 times as wide as the text appears.
 */
#include <gtest/gtest.h>

#include <algorithm>

#include "engine/drawing/Text.h"
#include "engine/drawing/Texture.h"
#include "engine/drawing/Window.h"

// Much larger letters lose strokes when they are shown, smaller ones blur.
TEST(Letters, AreLaidOutAlikeOnEveryScreenAndDrawnForIt) {
    const TextStyle style{.size = 22, .outline = 2, .width = 120};
    const TextBlock block = arrangeText("Fifteen flags in the wind", style);
    for (const Size screen : {Size{800, 480}, Size{1280, 720}, Size{2340, 1080}, Size{3840, 2160}}) {
        const Window window({.title = "letters", .size = screen});
        EXPECT_EQ(arrangeText("Fifteen flags in the wind", style).lines, block.lines);
        // The tighter side decides the scale: 2340 by 1080 gives min(1.83, 1.5) = 1.5.
        const double seen = block.size.width * std::min(screen.width / 1280, screen.height / 720);
        const double drawn = drawText(block, style)->width() / seen;
        EXPECT_TRUE(drawn > 1.3 && drawn < 2.1) << screen.width << ": " << drawn;
    }
}
