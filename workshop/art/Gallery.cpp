/*
 * Draws the units of the game's tables on one large board, group by group, each in several poses
 * with its name below. showEverybody works in two rounds: blocksOf and arrange first measure the
 * poses and give every block its place, and only then is the board made, since its size follows
 * from them. Blocks and poses refer to rigs and animations inside work, so work.rigs must stay
 * unchanged until the board is finished.
 */
#include "Gallery.h"

#include <algorithm>
#include <optional>

#include "Board.h"
#include "Fault.h"
#include "Puppet.h"
#include "RigFile.h"
#include "engine/data/Files.h"
#include "engine/data/Json.h"

namespace {
struct Group {
    const char *folder, *title, *names;  // where the units lie, and the table that names them
};
// Two groups share a folder; their tables alone decide who belongs to which.
constexpr Group groups[] = {{"hero/", "Heroes 英雄", "HeroProperties"},
                            {"hero/", "Soldiers 士兵", "SoldierProperties"},
                            {"monster/", "Monsters 怪物", "MonsterProperties"},
                            {"tower/", "Towers 塔", "TowerProperties"}};

// The moment worth seeing: where it strikes, or a share of its length.
struct Moment {
    const char* animation;
    double share;
};
// Poses stand from left to right in this order, and a unit skips the animations it lacks.
constexpr Moment moments[] = {
    {"Idle", 0},       {"Idle_01", 0},        {"Move_Side", .4}, {"Attack_01", .5},    {"Attack_Far", .5},
    {"Attack_02", .5}, {"Skill_01", .5},      {"Skill_02", .5},  {"Dance", .27},       {"Boss_Rest", .5},
    {"Death", .75},    {"Attack_Far_01", .5}, {"Idle_02", 0},    {"Attack_Far_02", .5}};

constexpr double gap = 14, nameHeight = 24, titleHeight = 46;

// Ids and names of a table, in its order.
void findNames(const Value& value, std::vector<std::pair<std::string, std::string>>& names) {
    // An entry with name_EN is a unit; any other is taken for a group of entries and searched in
    // turn, however deep.
    for (const auto& [key, entry] : value.record())
        if (entry.has("name_EN"))
            names.emplace_back(key, entry["name_EN"].text() + " " + entry["name_CN"].text());
        else
            findNames(entry, names);
}

// The extent counts from the point where the unit stands, with y growing downwards: what rises
// above the ground has a negative top.
struct Shown {
    const Animation& animation;
    double time;
    Pose pose;
    Extent extent;

    double wide() const { return extent.right - extent.left; }
};

std::optional<Shown> shownAt(const Rig& rig, const Moment& moment) {
    const Animation* animation = rig.moves().find(moment.animation);
    if (!animation) return {};
    double time = animation->length * moment.share;
    // A "fire" event overrides the share, and the last one counts: length 2 and share .5 give 1,
    // but a "fire" at .7 gives .7.
    for (const auto& event : animation->events)
        if (event.name == "fire") time = event.time;
    Shown shown{*animation, time, nearestPose(rig.posesOf(*animation), *animation, time), {}};
    rig.cover(shown.extent, shown.pose);
    return shown;
}

// One unit: its poses side by side on one line, its name below.
struct Block {
    const Rig& rig;
    std::string name;
    std::vector<Shown> poses;
    double x = 0, ground = 0;

    // Half a gap follows each pose, the last one too: widths of 40 and 60 make 114. draw must step
    // by the same amounts, or the poses leave the room reserved here.
    double wide() const {
        double sum = 0;
        for (const Shown& shown : poses) sum += shown.wide() + gap / 2;
        return sum;
    }
    double above() const {
        double most = 0;
        for (const Shown& shown : poses) most = std::max(most, -shown.extent.top);
        return most;
    }
    double below() const {
        double most = 0;
        for (const Shown& shown : poses) most = std::max(most, shown.extent.bottom);
        return most;
    }
};

std::vector<Block> blocksOf(const Work& work, const Group& group, const std::filesystem::path& tables) {
    const std::string file = std::string(group.names) + ".json";
    const JsonResult table = readJson(readFile(tables / file).value_or(""));
    if (!table.error.empty()) throw Fault(file + ": " + table.error);
    std::vector<std::pair<std::string, std::string>> names;
    findNames(table.value, names);
    std::vector<Block> blocks;
    for (const auto& [id, name] : names) {
        const auto rig = std::ranges::find(work.rigs, group.folder + id, &Rig::name);
        // Units in the table without a rig are left out.
        if (rig == work.rigs.end()) continue;
        Block& block = blocks.emplace_back(Block{*rig, name, {}});
        for (const Moment& moment : moments)
            if (auto shown = shownAt(*rig, moment)) block.poses.push_back(std::move(*shown));
    }
    return blocks;
}

// Lines filled from left to right. Gives where the next thing may begin.
double arrange(std::vector<Block>& blocks, double top, double width) {
    for (std::size_t first = 0; first < blocks.size();) {
        std::size_t end = first;
        double x = gap, above = 0, below = 0;
        // The first block of a line is accepted whatever its width, or the loop would never move
        // on. With width 300 and blocks of 100, two stand at 14 and 142; the third would end at
        // 370 and starts a new line.
        for (; end < blocks.size() && (end == first || x + blocks[end].wide() < width); ++end) {
            blocks[end].x = x;
            x += blocks[end].wide() + 2 * gap;
            above = std::max(above, blocks[end].above());
            below = std::max(below, blocks[end].below());
        }
        // The ground is known only once the line is full, as its tallest block sets it. From top
        // 46, with 120 above and 30 below, all stand at 166 and the next line begins at 234.
        for (; first < end; ++first) blocks[first].ground = top + above;
        top += above + below + nameHeight + gap;
    }
    return top;
}

void draw(Board& board, Work& work, const Block& block) {
    const std::vector<PictureOrder> parts = partPictures(work.drawings, block.rig);
    work.store.drawAll(parts, work.faults);
    const Puppet puppet(block.rig, parts, work.store);
    double x = block.x;
    for (const Shown& shown : block.poses) {
        // Taking off the left edge makes the pose begin exactly at x: an extent from -30 to 20 at
        // x = 100 puts the unit at 130, and the next pose begins at 157.
        puppet.draw(board, shown.animation, shown.time, shown.pose, x - shown.extent.left, block.ground, 1);
        x += shown.wide() + gap / 2;
    }
    // Measured from the block's own lowest point, which is never below the line's, so the text
    // baseline falls within the nameHeight that arrange keeps free.
    board.words(block.x + 4, block.ground + block.below() + 16, block.name, 15);
}
}  // namespace

void showEverybody(Work& work, const std::filesystem::path& tables, const std::filesystem::path& out) {
    std::vector<std::vector<Block>> shown;
    double width = 0, height = 0;
    for (const Group& group : groups) {
        shown.push_back(blocksOf(work, group, tables));
        // With a gap on either side of the widest block, every block fits into a line of its own.
        for (const Block& block : shown.back()) width = std::max(width, block.wide() + 2 * gap);
    }
    std::vector<double> tops;
    for (std::vector<Block>& blocks : shown) {
        // Empty groups get an entry as well, because shown, tops and groups are read with the same
        // index below.
        tops.push_back(height);
        if (!blocks.empty()) height = arrange(blocks, height + titleHeight, width);
    }
    Board board(static_cast<int>(width), static_cast<int>(height));
    board.ground(0, 0, width, height, "meadow");
    for (std::size_t i = 0; i < shown.size(); ++i) {
        if (shown[i].empty()) continue;
        // The bar is 32 high, which leaves one gap of the titleHeight free before the first line
        // of units.
        board.ground(0, tops[i], width, titleHeight - gap, "wood");
        board.words(gap, tops[i] + 23, groups[i].title, 20);
        for (const Block& block : shown[i]) draw(board, work, block);
    }
    board.save(out);
}
