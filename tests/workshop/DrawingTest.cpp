// From a drawing to a picture in the game.

#include <gtest/gtest.h>

#include "Fault.h"
#include "Packing.h"
#include "Work.h"
#include "engine/data/Environment.h"
#include "engine/data/Files.h"
#include "engine/data/Random.h"
#include "engine/drawing/Picture.h"
#include "support/Expected.h"

namespace {
// What one make() leaves in art and made is still there for the next call in the same test; the
// tests that build twice and compare rest on this.
struct DrawingTest : testing::Test {
    std::filesystem::path art = environment().writableDirectory / "art";
    std::filesystem::path made = environment().writableDirectory / "made";

    void SetUp() override {
        // Both materials list four colours in the same order, since recolouring pairs them by
        // position: red to blue turns #f00 into #00f.
        writeFile(art / "materials.svg",
                  R"(<svg><g data-material="red" data-colours="#f88 #f00 #800 #400"/>
                     <g data-material="blue" data-colours="#88f #00f #008 #004"/></svg>)");
    }
    // The faults that this drawing has.
    std::vector<std::string> make(const std::string& drawing, const std::string& moves = "") {
        writeFile(art / "it.svg", "<svg xmlns=\"http://www.w3.org/2000/svg\">\n" + drawing + "</svg>");
        if (!moves.empty()) writeFile(art / "it.anim", moves);
        // Faults come back from makeAll as a list or leave it as one thrown Fault; both end up as
        // lines, so that the tests can compare them in one way.
        try {
            return makeAll(art, made);
        } catch (const Fault& fault) {
            return {fault.what()};
        }
    }
};
using Lines = std::vector<std::string>;
}  // namespace

TEST_F(DrawingTest, TheGameFindsPicturesAtTheirSizeWithoutTheirMargins) {
    EXPECT_EQ(make(R"(<g data-picture="ui/box.png" data-frame="0 0 20 10"><path d="M4 1H8V4H4z"/></g>)"),
              Lines());
    // The folder goes in front for this one lookup and is taken out again, so that the tests after
    // this one find their resources as before.
    environment().resourceFolders.insert(environment().resourceFolders.begin(), made);
    const Picture& box = picture("ui/box.png");
    environment().resourceFolders.erase(environment().resourceFolders.begin());
    EXPECT_EQ(box.size, (Size{20, 10}));
    ASSERT_EQ(box.pieces.size(), 1u);
    // The height is counted from the lower edge: the path ends 4 below the top, so its piece
    // begins at 10 - 4 = 6.
    EXPECT_EQ(box.pieces[0].at, (Rect{4, 6, 4, 3}));
}

TEST_F(DrawingTest, AFamilyFillsInNamesFormulasAndColours) {
    // data-each makes two pictures, with w at 6 and at 30, where {w/2} gives a height of 15; the
    // third names no w and gets the usual 8 from data-with.
    writeFile(art / "it.svg", R"svg(<svg><g id="box" data-with="w=8; face=red">
        <rect width="{w}" height="{w/2}" fill="none" stroke="none"/><path d="M0 0H{w}" fill="url(#m-{face})"/></g>
        <use href="#box" data-picture="{size}.png" data-each="size=small|large; w=6|30"/>
        <use href="#box" data-picture="blue.png" data-recolour="red=blue"/></svg>)svg");
    const Work work(art, made);
    ASSERT_EQ(work.orders.size(), 3u);
    EXPECT_EQ(work.faults, Lines());
    EXPECT_EQ(work.orders[1].name, "large.png");
    EXPECT_EQ(work.orders[1].height, 15);
    EXPECT_NE(work.orders[1].document.find("M0 0H30"), std::string::npos);
    // The recoloured picture must fetch m-blue in place of m-red, and with it #00f, the second of
    // blue's colours.
    EXPECT_EQ(work.orders[2].document.find("m-red"), std::string::npos);
    EXPECT_NE(work.orders[2].document.find("#00f"), std::string::npos);
}

TEST_F(DrawingTest, EveryFaultIsOneLineThatSaysWhereItIs) {
    const std::string frame = R"(<rect width="9" height="9" fill="none" stroke="none"/>)";
    const std::pair<std::string, std::string> cases[] = {
        {"<g data-picture=\"a\">" + frame + "<path fill=\"url(#m-pink)\"/></g>",
         "it.svg:2: there is no paint 'm-pink'"},
        {"<g data-picture=\"a\">" + frame + "\n<use href=\"#hat\"/></g>",
         "it.svg:3: there is no '#hat' to use"},
        {"<g data-picture=\"a\"><path/></g>", "it.svg:2: no size"},
        {"<g data-picture=\"a\">" + frame + "</g>\n<g data-picture=\"a\">" + frame + "</g>",
         "it.svg:3: 'a' is also drawn at it.svg:2"},
        {"<g data-picture=\"a\" data-frame=\"0 0 {w} 9\"/>", "it.svg:2: formula 'w': nobody gives 'w'"},
        {"<g data-picture=\"a\" data-frame=\"0 0 wide 9\"/>", "it.svg:2: 'wide' is no number"},
        {"<g data-picture=\"a\" data-pixels=\"two\">" + frame + "</g>", "it.svg:2: 'two' is no number"},
        {"<g id=\"a\" data-picture=\"a\">" + frame + "\n<use href=\"#a\"/></g>",
         "it.svg:3: '#a' contains itself without end"},
        {"<linearGradient id=\"a\" href=\"#a\"/>\n<g data-picture=\"a\">" + frame +
             "<path fill=\"url(#a)\"/></g>",
         "it.svg:2: 'a' contains itself without end"},
        {"<g data-picture=\"{hat}\">" + frame + "</g>", "it.svg:2: formula 'hat': nobody gives 'hat'"},
        {"<g data-picture=\"a\">" + frame + "\n<g data-recolour=\"red=pink\"/></g>",
         "it.svg:3: there is no material 'pink' to recolour with"},
        {"<g>", "it.svg:2: mismatched tag"},
    };
    for (const auto& [drawing, expected] : cases) {
        const Lines faults = make(drawing);
        ASSERT_EQ(faults.size(), 1u) << drawing;
        // Some messages go on with advice, as after "no size", so the comparison stops where the
        // expected text ends.
        EXPECT_EQ(faults[0].substr(0, expected.size()), expected);
    }
    // From here on the drawing is a figure with a single part, head, and most faults lie in its
    // moves: it has no part called hat, and second 2 comes after an Idle that lasts 1.
    const std::string head = R"(<g id="head" data-parent="root" data-frame="0 0 9 9"><path/></g>)";
    EXPECT_EQ(make(head, "Idle 1 loop\n  0 hat 5\n"), Lines{"it.anim: there is no 'hat'"});
    EXPECT_EQ(make(head, "Idle 1 loop\n  0 head 5\n  2 head 0\n"),
              Lines{"it.anim:3: this is after the end of Idle"});
    EXPECT_EQ(make(head, "draw it red=pink\n"),
              Lines{"it.anim: there is no material 'pink' to recolour with"});
    EXPECT_EQ(make(head, "like it\n"), Lines{"it.anim:1: it.anim borrows from itself"});
    EXPECT_EQ(make(R"(<g id="head" data-parent="root" data-joint="0 low"/>)", "Idle 1 loop\n  0 head 5\n"),
              Lines{"it.svg:2: 'low' is no number"});
    EXPECT_EQ(make(R"(<g id="head" data-parent="root" data-frame="0 0 9 9"><use data-rig="hat"/></g>)"),
              Lines{"it.svg:2: a unit's part cannot show another unit"});
}

TEST_F(DrawingTest, WhatCouldNotBeWrittenIsToldAndMadeTheNextTime) {
    const std::string box = R"(<g data-picture="a" data-frame="0 0 9 9"><path d="M0 0H9V9z"/></g>)";
    expectedErrors = 3;
    for (const char* file : {"pictures.json", "sheets/other.qoi", "drawn.stamp"}) {
        std::filesystem::remove_all(made);
        // A folder with something in it stands where the file should go, so the file cannot be
        // saved.
        writeFile(made / file / "in the way", "");
        EXPECT_EQ(make(box).size(), 1u) << file;
        // Only the obstacle goes. What the failed build did write stays, and the next one must
        // still notice that it has work left.
        std::filesystem::remove_all(made / file);
        EXPECT_EQ(make(box), Lines());
        EXPECT_TRUE(std::filesystem::is_regular_file(made / file)) << file;
    }
}

// As when somebody stops a build, goes back to the drawings of before and builds again.
TEST_F(DrawingTest, SheetsOfABuildThatWasBrokenOffAreNotTakenForThoseBefore) {
    const auto boxes = [](const std::string& colour) {
        const std::string box = "data-frame=\"0 0 9 9\"><path d=\"M0 0H9V9z\" fill=\"" + colour + "\"/></g>";
        return "<g data-picture=\"a\" " + box + "<g data-picture=\"b\" " + box;
    };
    writeFile(art / "sheets.txt", "first a\nsecond b\n");
    EXPECT_EQ(make(boxes("red")), Lines());
    const auto red = readFile(made / "sheets/first.qoi");

    const auto second = made / "sheets/second.qoi";
    std::filesystem::remove(second);
    // Now second.qoi cannot be written, while first.qoi, which comes earlier in the order of
    // drawing, still turns blue.
    writeFile(second / "in the way", "");
    expectedErrors = 1;
    EXPECT_EQ(make(boxes("blue")).size(), 1u);
    EXPECT_TRUE(readFile(made / "sheets/first.qoi") != red);
    std::filesystem::remove_all(second);
    // The drawings are those of the first build again, and so are their marks. Had the index of
    // that build survived the broken one, first.qoi would count as up to date and stay blue;
    // Album::write removes the index before it draws.
    EXPECT_EQ(make(boxes("red")), Lines());
    EXPECT_TRUE(readFile(made / "sheets/first.qoi") == red);
}

TEST_F(DrawingTest, HandsFollowWhatTheyHoldAndLoopsMeetTheirBeginning) {
    make(
        R"(<g id="arm" data-parent="root" data-joint="0 0"/><g id="hand" data-parent="arm" data-joint="0 10"/>
            <g id="pole" data-parent="root" data-joint="12 0"/>
            <g id="tail" data-parent="root" data-joint="0 0" data-frame="-2 0 4 20"><path d="M0 0V20"/></g>)",
        "hold arm hand 0 10 = pole 0 0\nloose tail 2 .1\nIdle .5 loop\n  0 pole x0 root 0\n  .25 pole x4 "
        "root 30\n");
    const Work work(art, made);
    const Rig& rig = work.rig("it");
    const std::vector<Pose> poses = rig.posesOf(rig.moves().animations[0]);
    const auto place = [&](const Pose& pose, const char* part, Point point) {
        return rig.places(pose)[static_cast<std::size_t>(rig.find(part))].apply(point);
    };
    // The pole moves during the loop, and the held point of the hand must stay on it in all poses,
    // not just at the two moments that are written down.
    for (const Pose& pose : poses) {
        const Point hand = place(pose, "hand", {0, 10}), pole = place(pose, "pole", {});
        EXPECT_NEAR(hand.x, pole.x, 0.01);
        EXPECT_NEAR(hand.y, pole.y, 0.01);
    }
    const std::size_t tail = static_cast<std::size_t>(rig.find("tail"));
    // The last pose runs into the first, so the tail must be back where it began.
    EXPECT_NEAR(poses.front()[tail].turn, poses.back()[tail].turn, 0.5);
    // A tail that never swings would pass the check before this one.
    EXPECT_GT(std::abs(poses[4][tail].turn), 1);
}

TEST_F(DrawingTest, WhatIsHiddenAtRestShowsOnlyWhileItIsDrawn) {
    make(R"(<g id="blade" data-parent="root" data-joint="0 0" data-frame="0 0 4 20"><path d="M0 0V20"/></g>)",
         "rest blade off\nIdle 1 loop\n  0 root 0\nCut 1\n  .4 jump blade on\n  .6 jump blade off\n");
    const Work work(art, made);
    const Rig& rig = work.rig("it");
    const auto seen = [&](const char* moment) {
        return rig.poseAt(moment)[static_cast<std::size_t>(rig.find("blade"))].opacity;
    };
    // Cut shows the blade from .4 to .6: .2 lies before that, .8 and 1 after it. Idle never
    // mentions the blade, so its state at rest decides.
    for (const char* hidden : {"", "Idle .5", "Cut .2", "Cut .8", "Cut 1"})
        EXPECT_EQ(seen(hidden), 0) << hidden;
    EXPECT_EQ(seen("Cut .5"), 1);
}

TEST(Packing, KeepsPicturesApartAndOnTheirSheets) {
    Random random(7);
    std::vector<Box> boxes;
    for (int i = 0; i < 400; ++i) boxes.push_back({1 + random.between(0, 300), 1 + random.between(0, 300)});
    const std::vector<SheetSize> sheets = pack(boxes);
    // A sheet for each box would pass all checks below; this one asks that the sheets are filled.
    EXPECT_LE(sheets.size(), 4u);
    for (std::size_t i = 0; i < boxes.size(); ++i) {
        const Box& a = boxes[i];
        const SheetSize& sheet = sheets[static_cast<std::size_t>(a.sheet)];
        EXPECT_TRUE(a.x >= padding && a.y >= padding && a.x + a.width + padding <= sheet.width &&
                    a.y + a.height + padding <= sheet.height && sheet.height <= longestSide);
        // Each pair is looked at once. Two boxes are apart when they lie on different sheets or
        // when at least the padding separates them on one of four sides.
        for (std::size_t j = 0; j < i; ++j) {
            const Box& b = boxes[j];
            EXPECT_TRUE(a.sheet != b.sheet || a.x >= b.x + b.width + padding ||
                        b.x >= a.x + a.width + padding || a.y >= b.y + b.height + padding ||
                        b.y >= a.y + a.height + padding);
        }
    }
}
