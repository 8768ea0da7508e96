// Files that were cut off, edited wrongly or damaged: each is one clear line, and the game goes on or does
// not start. Nothing crashes, hangs or eats memory. BROKEN_FILES=2000 tries so many of each kind.
// Each test needs a process of its own, as ./test gives it: tables are read only once.

#include <gtest/gtest.h>
#include <sys/resource.h>
#include <sys/wait.h>
#include <unistd.h>

#include <algorithm>
#include <cstdlib>
#include <fstream>

#include "battles/BattlePlayer.h"
#include "engine/data/Environment.h"
#include "engine/data/Files.h"
#include "engine/data/Log.h"
#include "engine/nodes/Stage.h"
#include "screens/books/AchieveUI.h"
#include "screens/books/HandBookUI.h"
#include "screens/books/InformateUI.h"
#include "screens/hall/HallScene.h"
#include "screens/levels/ChooseModePanelTest.h"
#include "screens/popups/SettingUI.h"
#include "services/GlobalData.h"
#include "services/LocalStorage.h"
#include "support/Player.h"
#include "tables/Tables.h"

namespace {
using std::string;

// What becomes of a file: the text is changed in one to three places.
string damaged(string text, Random& random) {
    const char* const values[] = {"0",  "-1",   "1e300",    "2000000000", "0.5", "null",
                                  "[]", "true", "\"none\"", "",           "{}",  "[[[["};
    for (int i = random.between(1, 3); i > 0 && !text.empty(); --i) {
        const auto at = static_cast<std::size_t>(random.between(0, static_cast<int>(text.size()) - 1));
        const auto number = text.find_first_of("0123456789", at);
        const auto line = text.find('\n', at);
        switch (random.between(0, 4)) {
            case 0:
                text.resize(at);
                break;
            case 1:
                text[at] = static_cast<char>(random.between(0, 255));
                break;
            case 2:  // a line is gone
                if (line != string::npos) text.erase(line, text.find('\n', line + 1) - line);
                break;
            default:  // another number, or something else in its place
                if (number == string::npos) break;
                text.replace(number, text.find_first_not_of("0123456789.", number) - number,
                             values[random.between(0, std::size(values) - 1)]);
        }
    }
    return text;
}

void play(double seconds) {
    BattlePlayer battle({.level = 1});
    battle.callWave();
    for (double time = 0; time < seconds && battle.step(0.05); time += 0.05) continue;
}

void enterHall() {
    GlobalData::load();
    stage().show(std::make_shared<HallScene>());
    for (int i = 0; i < 10; ++i) stage().step(0.1);
    GlobalData::addDiamondCount(1);  // saves
}

void openPopups() {
    enterHall();
    Node& hall = *stage().scene();
    hall.add(std::make_shared<ChooseModePanelTest>(1));
    hall.add(std::make_shared<AchieveUI>());
    hall.add(std::make_shared<HandBookUI>());
    hall.add(std::make_shared<InformateUI>());
    hall.add(std::make_shared<SettingUI>(nullptr));
    for (int i = 0; i < 10; ++i) stage().step(0.1);
}

struct Kind {
    const char* name;
    std::vector<string> files;  // among the resources; none: the save file
    void (*use)();
};
const Kind kinds[] = {
    {"save", {}, [] { startAgain(), enterHall(); }},
    {"table",
     {"MonsterProperties", "TowerProperties", "BulletProperties", "AutoSkillProperties", "MapConfig",
      "StaticObjectsProperties", "WordLanguage", "HeroGrowth"},
     [] { loadTables(), play(20); }},
    {"level", {"MapA0001-1Data", "MapA0001-1Monster"}, [] { play(60); }},
    {"layout",
     {"worldMapStudio", "ChooseModePanelStudio", "AchieveStudio", "EncyclopediaStudio", "InformateStudio"},
     openPopups},
};

// Runs it in a process of its own; gives what it printed as errors, or how it died.
string outcome(void (*use)()) {
    int pipe[2];
    if (::pipe(pipe) != 0) return "no pipe";
    const pid_t child = fork();
    if (child == 0) {
        dup2(pipe[1], STDERR_FILENO);
        close(pipe[0]), close(pipe[1]);
        keepQuiet();
        constexpr rlimit work{60, 60};  // seconds; on a busy machine each does less
        setrlimit(RLIMIT_CPU, &work);
        try {
            use();
        } catch (const BrokenInvariant& problem) {  // as the program does: it does not start
            logError(string(problem.what()).substr(0, string(problem.what()).find('\n')));
        }
        rusage used{};
        getrusage(RUSAGE_SELF, &used);
        _exit(used.ru_maxrss > 2'000'000 ? 3 : 0);
    }
    close(pipe[1]);
    string text;
    char part[4096];
    for (ssize_t some; (some = read(pipe[0], part, sizeof part)) > 0;) text.append(part, some);
    close(pipe[0]);
    int status = 0;
    waitpid(child, &status, 0);
    if (WIFSIGNALED(status)) return "died of signal " + std::to_string(WTERMSIG(status)) + "\n" + text;
    return WEXITSTATUS(status) == 0 ? text : "left with " + std::to_string(WEXITSTATUS(status)) + "\n" + text;
}

class BrokenFiles : public testing::TestWithParam<Kind> {
 protected:
    const std::filesystem::path own_ = environment().writableDirectory / "overlay";

    void SetUp() override {
        auto& folders = environment().resourceFolders;
        folders.insert(folders.begin(), own_);
    }
    // Gives one of the files this text in place of its own, and what the game says to that.
    string outcomeWith(const std::function<string(const string&)>& changed, int round = 0) const {
        const Kind& kind = GetParam();
        std::filesystem::path file = environment().writableDirectory / "mine.encrypted.json";
        string whole;
        if (kind.files.empty()) {
            GlobalData::addDiamondCount(10);
            whole = readFile(file).value();
        } else {
            const string& name = kind.files[static_cast<std::size_t>(round) % kind.files.size()];
            const string folder = kind.name == string("level") ? "levels/" : string(kind.name) + "s/";
            const string path = folder + name + (kind.name == string("level") ? ".lua" : ".json");
            std::filesystem::remove_all(own_);
            whole = readResource(path).value();
            file = own_ / path;
        }
        create_directories(file.parent_path());
        std::ofstream(file, std::ios::binary) << changed(whole);
        return outcome(kind.use);
    }
};
}  // namespace

TEST_P(BrokenFiles, AreOneClearLine) {
    const char* many = std::getenv("BROKEN_FILES");
    const int count = many ? std::atoi(many) : 25;
    Random random;
    for (int i = 0; i < count; ++i) {
        random.seed(static_cast<std::uint64_t>(i));
        const string said = outcomeWith([&](const string& whole) { return damaged(whole, random); }, i);
        const auto lines = std::count(said.begin(), said.end(), '\n');
        EXPECT_LE(lines, 1) << GetParam().name << " " << i << ": " << said.substr(0, 1500);
    }
}

TEST_P(BrokenFiles, MayBeOfAnySize) {
    string list = "[0";
    while (list.size() < 50'000'000) list += ",0";
    const string said = outcomeWith([&](const string&) { return list + "]"; });
    EXPECT_EQ(std::count(said.begin(), said.end(), '\n'), 1) << said.substr(0, 1500);
}

INSTANTIATE_TEST_SUITE_P(All, BrokenFiles, testing::ValuesIn(kinds),
                         [](const auto& kind) { return string(kind.param.name); });
