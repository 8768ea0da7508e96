#include "Game.h"

#include "engine/Environment.h"
#include "engine/Files.h"
#include "engine/Json.h"
#include "engine/Label.h"
#include "engine/Log.h"
#include "engine/Stage.h"
#include "screens/AdviceScene.h"
#include "services/GlobalData.h"
#include "services/Settings.h"
#include "tables/Tables.h"

namespace {
// Files that lie here go before packaged ones of the same name. They are data: nothing in them is ever run.
void putWritableFoldersFirst() {
    auto& folders = environment().resourceFolders;
    const auto own = environment().writableDirectory / "testRes";
    folders.insert(folders.begin(), {own / "res", own / "src"});
}

void readOrCreateVersion() {
    const auto folder = environment().writableDirectory;
    if (const auto text = readFile(folder / "version.json"))
        log("version " + *text);
    else
        writeFile(folder / "version.json", writeJson(Value::Record{{"version", 1000}}));
    if (const auto text = readFile(folder / "newVersion.json")) log("new version " + *text);
}

std::shared_ptr<Node> titlePage() {
    auto page = std::make_shared<Node>();
    page->name = "title";
    page->add(std::make_shared<Label>("十五旗", TextStyle{96})).setPosition(stage().centre());
    return page;
}
}  // namespace

Game::Game(const Options& options) {
    putWritableFoldersFirst();
    loadTables();
    window_ = std::make_unique<Window>(
        Window::Options{"Fifteen Flags 十五旗", options.size, options.fullscreen, options.waitForScreen});
    configureScreen(stage().size());
    readOrCreateVersion();
    GlobalData::load();
    stage().show(std::make_shared<AdviceScene>(titlePage));
}

Game::~Game() { stage() = Stage(); }

bool Game::frame(double seconds) {
    if (!window_->readInput()) return false;
    stage().step(seconds);
    window_->drawStage();
    return true;
}
