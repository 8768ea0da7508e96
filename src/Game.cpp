#include "Game.h"

#include "engine/Environment.h"
#include "engine/Files.h"
#include "engine/Json.h"
#include "engine/Label.h"
#include "engine/Log.h"
#include "engine/Stage.h"
#include "screens/AdviceScene.h"
#include "screens/EditorScene.h"
#include "screens/EnterChooseUI.h"
#include "screens/SettingUI.h"
#include "services/GlobalData.h"
#include "services/Scenes.h"
#include "services/Settings.h"
#include "services/umengSdk.h"
#include "services/viewMgr.h"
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

// Stands where the hall will be.
std::shared_ptr<Node> hallDoor() {
    auto page = std::make_shared<Node>();
    page->name = "HallScene";
    page->add(std::make_shared<Label>("十五旗", TextStyle{96})).setPosition(stage().centre());
    return page;
}

// Who opens whom is decided by name (see Scenes.h and viewMgr.h), so that screens need not know each other.
void introduceScreens() {
    Scenes::introduce("EnterChooseUI", [](const Value& comesFromHall) {
        return std::make_shared<EnterChooseUI>(comesFromHall.flag());
    });
    Scenes::introduce("EditorScene", [](const Value& level) { return std::make_shared<EditorScene>(level); });
    Scenes::introduce("HallScene", [](const Value&) { return hallDoor(); });
    viewMgr::def.SETTING_UI.make = [](PausedBattle* battle) { return std::make_shared<SettingUI>(battle); };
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
    umengSdk::setLogin_1();
    introduceScreens();
    stage().show(std::make_shared<AdviceScene>());
}

Game::~Game() { stage() = Stage(); }

bool Game::frame(double seconds) {
    if (!window_->readInput()) return false;
    stage().step(seconds);
    window_->drawStage();
    return true;
}
