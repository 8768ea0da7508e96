#include "Game.h"

#include <algorithm>
#include <cmath>
#include <utility>

#include "engine/data/Environment.h"
#include "engine/data/Files.h"
#include "engine/data/Json.h"
#include "engine/data/Log.h"
#include "engine/nodes/Stage.h"
#include "screens/books/AchieveUI.h"
#include "screens/books/HandBookUI.h"
#include "screens/books/InformateUI.h"
#include "screens/books/JigsawStudioUI.h"
#include "screens/books/OpenModeStudioUI.h"
#include "screens/books/ShowStarUI.h"
#include "screens/books/TipsUI.h"
#include "screens/daily/DailyAward.h"
#include "screens/daily/ItemStoreUI.h"
#include "screens/hall/HallScene.h"
#include "screens/heroes/GetTipsUI.h"
#include "screens/heroes/HeroResetStudioUI.h"
#include "screens/levels/ChooseModePanelTest.h"
#include "screens/levels/EditorScene.h"
#include "screens/popups/GetNewHeroUI.h"
#include "screens/popups/MouseUI.h"
#include "screens/popups/NewMonsterUI.h"
#include "screens/popups/SettingUI.h"
#include "screens/start/AdviceScene.h"
#include "screens/start/EnterChooseUI.h"
#include "screens/start/TransitionScene.h"
#include "services/GlobalData.h"
#include "services/LocalStorage.h"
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
    for (std::size_t i = 0; i < folders.size(); ++i)
        log("文件的搜索路径 key = " + std::to_string(i + 1) + " path = " + folders[i].string());
}

void readOrCreateVersion() {
    const auto folder = environment().writableDirectory;
    if (const auto text = readFile(folder / "version.json"))
        log("version " + *text);
    else
        writeFile(folder / "version.json", writeJson(Value::Record{{"version", 1000}}));
    if (const auto text = readFile(folder / "newVersion.json")) log("new version " + *text);
}

// The books of the hall.
void introduceBooks() {
    auto& popups = viewMgr::def;
    popups.ACHIEVE_UI.make = [] { return std::make_shared<AchieveUI>(); };
    popups.HANDBOOK_UI.make = [] { return std::make_shared<HandBookUI>(); };
    popups.INFORMATE_UI.make = [] { return std::make_shared<InformateUI>(); };
    popups.TIPS_UI.make = [](const std::string& id, const std::string& hero) {
        return std::make_shared<TipsUI>(id, hero);
    };
    popups.JIGSAW_UI.make = [](viewMgr::Closed closed) {
        return std::make_shared<JigsawStudioUI>(std::move(closed));
    };
    popups.OPENMODE_UI.make = [] { return std::make_shared<OpenModeStudioUI>(); };
    popups.SHOWSTAR_UI.make = [] { return std::make_shared<ShowStarUI>(); };
}

// Who opens whom is decided by name (see Scenes.h and viewMgr.h), so that screens need not know each other.
void introduceScreens() {
    // The first title page brings the player: what is saved is read, and the start is reported.
    Scenes::introduce("EnterChooseUI", [isFirst = true](const Value& comesFromHall) mutable {
        if (std::exchange(isFirst, false)) GlobalData::load(), umengSdk::setLogin_1();
        return std::make_shared<EnterChooseUI>(comesFromHall.flag());
    });
    Scenes::introduce("HallScene", [](const Value& showNextLv) {
        return std::make_shared<HallScene>(showNextLv.integer());
    });
    Scenes::introduce("TransitionScene",
                      [](const Value& params) { return std::make_shared<TransitionScene>(params); });
    Scenes::introduce("EditorScene", [](const Value& level) { return std::make_shared<EditorScene>(level); });
    auto& popups = viewMgr::def;
    popups.SETTING_UI.make = [](PausedBattle* battle) { return std::make_shared<SettingUI>(battle); };
    popups.CHOOSE_UI.make = [](int lv) { return std::make_shared<ChooseModePanelTest>(lv); };
    popups.NEWMONSTER_UI.make = [](const std::string& monster, viewMgr::Closed closed) {
        return std::make_shared<NewMonsterUI>(monster, std::move(closed));
    };
    popups.GETTIPS_UI.make = [](const std::string& hero) { return std::make_shared<GetTipsUI>(hero); };
    popups.HERORESET_UI.make = [](const std::string& hero) {
        return std::make_shared<HeroResetStudioUI>(hero);
    };
    popups.GETNEWHERO_UI.make = [](const std::string& hero, viewMgr::Closed closed) {
        return std::make_shared<GetNewHeroUI>(hero, std::move(closed));
    };
    popups.DailyAward.make = [](bool isGuide) { return std::make_shared<DailyAward>(isGuide); };
    popups.ITEMSTORE_UI.make = [](viewMgr::Closed closed, int item) {
        return std::make_shared<ItemStoreUI>(std::move(closed), item);
    };
    popups.MOUSE_UI.make = [] { return std::make_shared<MouseUI>(); };
    introduceBooks();
}
}  // namespace

Game::Game(const Options& options) : lock_(environment().writableDirectory) {
    if (lock_.isTaken()) broken("十五旗已经打开了。\nFifteen Flags is already open.");
    putWritableFoldersFirst();
    loadTables();
    window_ = std::make_unique<Window>(
        Window::Options{"Fifteen Flags 十五旗", options.size, options.fullscreen, options.waitForScreen});
    configureScreen(stage().size());
    log("GLOBAL_HALL_UI_SCALE = " + std::to_string(GLOBAL_HALL_UI_SCALE));
    log("GLOBAL_HALL_UI_SCALE2 = " + std::to_string(GLOBAL_HALL_UI_SCALE2));
    readOrCreateVersion();
    introduceScreens();
    stage().show(std::make_shared<AdviceScene>());
}

Game::~Game() {
    stage() = Stage();
    finishSaving();
}

bool Game::frame(double seconds) {
    if (!window_->readInput()) return false;
    // Each shot waits for the next step, and whoever walks does not: in long steps towers would fall behind.
    constexpr double longestStep = 1 / 30.0;
    const int steps = std::max(1, static_cast<int>(std::ceil(seconds / longestStep)));
    for (int i = 0; i < steps; ++i) stage().step(seconds / steps);
    window_->drawStage();
    if (window_->isHidden()) finishSaving();  // the system may end what nobody sees
    return true;
}
