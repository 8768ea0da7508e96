/*
 * Photographs a screen and, in English, walks the visible nodes of the scene in search of Chinese
 * left in labels or picture names. What is found passes only if the list of exceptions knows it by
 * state, control and words.
 */
#include "support/Screen.h"

#include <algorithm>
#include <regex>

#include "engine/nodes/Label.h"
#include "engine/nodes/Sprite.h"
#include "engine/nodes/Stage.h"
#include "engine/widgets/Image.h"

using std::string;

namespace {
// Some is told in Chinese only. Each as "STATE CONTROL WORDS".
const std::regex sameInBoth(
    "^(story-\\d texLab |sign-in\\S* (day|name)_\\d |sign-in-already AniText |stars Text_star_|"
    "reset (Text_|confirmLab|cancelLab)|new-hero\\S* (continueLab|heroNameImg) |jigsaw  已领取|level\\S*  "
    "体验次)");

// Looks at bytes, not characters. In UTF-8 these values can only begin a character, as the bytes
// that follow lie between 0x80 and 0xBF.
bool isChinese(const string& text) {
    const auto begins = [](char c) {  // the characters from U+4000 to U+9FFF
        return static_cast<unsigned char>(c) >= 0xE4 && static_cast<unsigned char>(c) <= 0xE9;
    };
    return std::ranges::any_of(text, begins);
}

template <class Kind>
string pictureOf(const Node& node) {
    // A node of another kind gives an empty name, which the caller's test for the ending passes
    // over.
    const auto* shown = dynamic_cast<const Kind*>(&node);
    return shown ? shown->pictureName() : "";
}

void expectEnglish(const Node& node, const string& state) {
    if (!node.isVisible()) return;
    const auto check = [&](const string& seen) {
        const string all = state + " " + node.name + " " + seen;
        // The pattern is anchored at the start, so state and control must match as well: "stars
        // Text_star_1 ..." is excused, the same words in another state are not.
        EXPECT_TRUE(std::regex_search(all, sameInBoth)) << all;
    };
    if (const auto* label = dynamic_cast<const Label*>(&node); label && isChinese(label->text()))
        check(label->text());
    for (const string& picture : {pictureOf<Sprite>(node), pictureOf<Image>(node)})
        if (picture.ends_with("_CN.png")) check(picture);
    for (const auto& child : node.children()) expectEnglish(*child, state);
}
}  // namespace

void PrintTo(const Screen& screen, std::ostream* out) {
    PrintTo(screen.size, out);
    // Chinese gets no suffix, so the names read 1280x720 and 1280x720_EN and differ for the same
    // size.
    if (screen.language == Language::EN) *out << "_EN";
}

void show(Player& player, const string& state) {
    player.picture(state);
    if (language() == Language::EN) expectEnglish(*stage().scene(), state);
}
