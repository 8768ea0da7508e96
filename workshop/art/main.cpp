// The workshop's command: makes the game's pictures, and lets artists look at them without the game.

#include <cstdio>

#include "Fault.h"
#include "Gallery.h"
#include "Look.h"
#include "RigFile.h"
#include "Take.h"
#include "Work.h"
#include "engine/data/Files.h"

namespace fs = std::filesystem;

namespace {
constexpr const char* usage =
    "art-workshop make ART MADE                      draws all pictures into the folder MADE\n"
    "art-workshop look ART MADE OUT.png WORD [GROUND] shows the pictures whose names hold WORD\n"
    "art-workshop move ART MADE OUT.png UNIT [NAME...] shows eight moments of each of its animations\n"
    "art-workshop everybody ART MADE TABLES OUT.png  shows all heroes, monsters and towers with their names\n"
    "art-workshop take ART SHEET.svg NEW ID...       takes things out of a sheet into ART/NEW.svg\n";

// Prints each fault under art/ and turns the list into an exit code: 0 when it is empty, else 1. A
// task thus finishes its output and still fails when a picture had faults.
int told(const std::vector<std::string>& faults) {
    for (const std::string& fault : faults) std::fprintf(stderr, "art/%s\n", fault.c_str());
    return faults.empty() ? 0 : 1;
}

int look(const fs::path& art, const fs::path& made, const fs::path& out, const std::string& word,
         const std::string& ground) {
    Work work(art, made);
    // The word may stand anywhere in a name, in the same case: "tree" keeps "old_tree_2". An empty
    // word keeps them all.
    std::erase_if(work.orders, [&](auto& order) { return order.name.find(word) == std::string::npos; });
    if (work.orders.empty()) {
        told(work.faults);  // perhaps why it is missing
        throw Fault("no picture's name holds '" + word + "'");
    }
    // Drawing has to come first, since the next call moves the orders away.
    work.store.drawAll(work.orders, work.faults);
    showPictures(std::move(work.orders), work.store, ground, out);
    return told(work.faults);
}

int move(const fs::path& art, const fs::path& made, const fs::path& out, const std::string& name,
         std::vector<std::string> animations) {
    Work work(art, made);
    const Rig& rig = work.rig(name);
    const std::vector<PictureOrder> parts = partPictures(work.drawings, rig);
    work.store.drawAll(parts, work.faults);
    showAnimations(rig, animations, parts, work.store, "road", out);
    return told(work.faults);
}

int everybody(const fs::path& art, const fs::path& made, const fs::path& tables, const fs::path& out) {
    Work work(art, made);
    showEverybody(work, tables, out);
    return told(work.faults);
}

int takeOut(const fs::path& art, const fs::path& sheet, const std::string& name,
            const std::vector<std::string>& ids) {
    // When readFile yields nothing, readXml is handed an empty text.
    const Taken taken = take(Drawings(art), readXml(readFile(sheet).value_or(""), sheet), ids);
    saveFile(art / (name + ".svg"), taken.drawing);
    const fs::path moves = art / (name + ".anim");
    // An animation file that already exists is left alone, while the drawing above is saved on
    // every run.
    if (!taken.rest.empty() && !fs::exists(moves)) saveFile(moves, "rest" + taken.rest + "\n");
    return 0;
}
}  // namespace

int main(int count, char** arguments) {
    // The program's own name is dropped, so words[0] is the task and the counts below include it:
    // look with its four required words makes five.
    const std::vector<std::string> words(arguments + 1, arguments + count);
    const std::string task = words.empty() ? "" : words[0];
    try {
        if (task == "make" && words.size() == 3) return told(makeAll(words[1], words[2]));
        if (task == "look" && words.size() >= 5)
            return look(words[1], words[2], words[3], words[4], words.size() > 5 ? words[5] : "meadow");
        // Whatever follows the unit is the list of animations, empty when there are exactly five
        // words.
        if (task == "move" && words.size() >= 5)
            return move(words[1], words[2], words[3], words[4], {words.begin() + 5, words.end()});
        if (task == "everybody" && words.size() == 5)
            return everybody(words[1], words[2], words[3], words[4]);
        if (task == "take" && words.size() >= 5)
            return takeOut(words[1], words[2], words[3], {words.begin() + 4, words.end()});
        // An unknown task and a wrong number of words both end here, and share the exit code 1
        // with a caught fault.
        std::fputs(usage, stderr);
    } catch (const std::exception& fault) {
        // The message goes through told for its printing only; the exit code comes from the return
        // below.
        told({fault.what()});
    }
    return 1;
}
