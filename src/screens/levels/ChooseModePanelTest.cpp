#include "screens/levels/ChooseModePanelTest.h"

#include "engine/data/Files.h"
#include "engine/data/Log.h"
#include "engine/nodes/Actions.h"
#include "engine/nodes/BitmapText.h"
#include "engine/nodes/Label.h"
#include "engine/nodes/Sprite.h"
#include "engine/sound/Sound.h"
#include "engine/widgets/Button.h"
#include "services/AudioMgr.h"
#include "services/Campaign.h"
#include "services/EventNames.h"
#include "services/GlobalData.h"
#include "services/NotifyCenter.h"
#include "services/Scenes.h"
#include "services/Settings.h"
#include "services/utils.h"
#include "services/viewMgr.h"
#include "tables/LevelModule.h"
#include "tables/MapConfig.h"
#include "tables/WordLanguage.h"

using std::string;
using namespace AudioMgr::allUIEffect;

namespace {
const string pictures = "ui/hall/chooseModel/";
constexpr int modes = GAME_MODE_THREE, easy = DIFFICULTY_MODE_EASY, hard = DIFFICULTY_MODE_HARD;
}  // namespace

ChooseModePanelTest::ChooseModePanelTest(int lv) : lv_(lv), mapId_(mapIdOf(lv)) {
    result_ = Layout::create("ChooseModePanelStudio");
    add(result_.root());
    const auto onClick = [this](const string& control, const char* sound, std::function<void()> action) {
        result_.get<Button>(control).onClick([=](Node&) {
            AudioMgr::playSound(sound);
            action();
        });
    };
    onClick("close_btn", Menu, [] { viewMgr::hide(viewMgr::def.CHOOSE_UI); });
    onClick("btn_moreInfo", Function, [] { viewMgr::show(viewMgr::def.INFORMATE_UI); });
    for (int mode = 1; mode <= modes; ++mode)
        onClick("btn_mode" + std::to_string(mode), Function, [=, this] { clickModelBtn(mode); });
    onClick("btn_easy", Choice, [this] { clickHardMode(easy); });
    onClick("btn_hard", Choice, [this] { clickHardMode(hard); });
    onClick("btn_begin", Function, [this] { clickBeginBtn(); });

    for (const auto& [label, word] : {std::pair{"title", "title"},
                                      {"easyText", "Easy"},
                                      {"hardText", "Hard"},
                                      {"beginText", "chooseBegin"}}) {
        auto& text = result_.get<Label>(label);
        TextStyle style = text.style();
        style.font = GLOBAL_FONTNAME;
        text.setStyle(style);
        text.setText(WordLanguage(word));
    }
    if (GlobalData::getLanguage() == Language::EN) {
        auto& word = result_.get<Sprite>("di_1");
        word.setPicture(pictures + "level.png");
        word.setPosition(word.position() + Vec2{60, 0});
        Node& number = result_.get<Node>("BitmapFontLabel_1");
        number.setPosition(number.position() + Vec2{100, 0});
        result_.get<Node>("guan_2").setVisible(false);
    }
    for (const char* glow : {"beginLight_2", "light_1", "light_2", "light_3"})
        result_.get<Node>(glow).run(forever(sequence(fadeTo(0.9, 130), fadeTo(0.9, 255))));
    makeLineUp();
    fillSeats();
    setLv();
    declGroups();
    NotifyCenter::listen(
        EventNames::REFRUSH_WORLDHALL, [this](const Value&) { onUpdateHero(); }, *this);
    utils::playAction(*this, result_["Panel_1"]);
    AudioMgr::playSound(Function);
}

void ChooseModePanelTest::setLv() {
    const string number = std::to_string(lv_);
    result_.get<Sprite>("img_small").setPicture(pictures + "smallMap/s" + number + ".jpg");
    result_.get<BitmapText>("BitmapFontLabel_1").setText(number);
    openModes();
    clickHardMode(easy);
    clickModelBtn(GAME_MODE_ONE);
}

void ChooseModePanelTest::openModes() {
    if (!NEED_NEW_GUIDE) return;
    if (!Campaign::hasAllModes(lv_)) {
        for (const string mode : {"2", "3"}) {
            auto& button = result_.get<Button>("btn_mode" + mode);
            button.setFaces({pictures + "mode_" + mode + "_off.png"});
            Node& lock = button.add(std::make_shared<Sprite>(pictures + "unOpen.png"));
            lock.name = "imageLock";
            lock.setScale(0.9);
            lock.setPosition(button.size().middle() + Vec2{5, 5});
        }
        return;
    }
    const int won = GlobalData::getNewThroughMode(lv_);
    if (won == 0) return;
    for (int mode = won + 1; mode <= modes; ++mode)
        result_.get<Node>("btn_mode" + std::to_string(mode))
            .run(sequence(fadeTo(0.01, 0), fadeIn(1),
                          call([lv = lv_] { GlobalData::setNewThroughMode(lv, 0); })));
}

void ChooseModePanelTest::clickModelBtn(int mode) {
    if (NEED_NEW_GUIDE && mode > 1 && !Campaign::hasAllModes(lv_))
        return refuse(Campaign::opensAfter(GlobalData::isWon(6) ? lv_ : 6),
                      "btn_mode" + std::to_string(mode));
    for (int i = 1; i <= modes; ++i) {
        const string number = std::to_string(i);
        result_.get<Node>("modeSelected_" + number).setVisible(i == mode);
        result_.get<Node>("arrowIcon_" + number).setVisible(i == mode);
    }
    result_.get<Node>("titleFrame").setVisible(mode != GAME_MODE_ONE);
    result_.get<Node>("btn_easy").setVisible(mode == GAME_MODE_ONE);
    result_.get<Node>("btn_hard").setVisible(mode == GAME_MODE_ONE);
    getAllStar(mode);
    const string task = config().text;
    auto& text = result_.get<Label>("txt_content");
    text.setText(inTwoLines(task, text.style()));
    // Alone it stands close to its heading, in the middle of its field otherwise.
    text.setPosition({text.position().x, mode == GAME_MODE_ONE ? 295.0 : 275.0});
    setLineUp(mode);
}

void ChooseModePanelTest::refuse(const string& reason, const string& control) {
    constexpr double readable = 1.8;
    Node& page = *result_.root();  // above everything on it
    const Node& tapped = result_.get<Node>(control);
    if (Node* said = page.find("AniText")) said->remove();
    const Vec2 top{tapped.size().width / 2, tapped.size().height - 10};
    AudioMgr::playSound(Error);
    utils::createAniFont(
        reason, page,
        {.fontSize = 30,
         .fontName = GLOBAL_FONTNAME,
         .pos = page.fromStage(tapped.toStage().apply(top)),
         .flyTime = readable,
         .notNeedTouch = true});
}

MapConfigRow ChooseModePanelTest::config() const {
    return getMapConfig(mapId_, mapConfigIndex(gameMode_, easy)).value_or(MapConfigRow());
}

void ChooseModePanelTest::clickHardMode(int chosen) {
    hardMode_ = chosen;
    result_.get<Node>("easySelected").setVisible(chosen == easy);
    result_.get<Node>("hardSelected").setVisible(chosen == hard);
    getAllStar(gameMode_);
}

void ChooseModePanelTest::getAllStar(int mode) {
    gameMode_ = mode;
    const GlobalData::LvStar won = *GlobalData::getLvStar(lv_);
    const int stars = mode == GAME_MODE_THREE ? won.mode3
                      : mode == GAME_MODE_TWO ? won.mode2
                      : hardMode_ == hard     ? won.hard
                                              : won.easy;
    for (int i = 1; i <= 3; ++i) result_.get<Node>("star_" + std::to_string(i)).setVisible(i <= stars);
}

// --- To battle

void ChooseModePanelTest::clickBeginBtn() {
    const bool nobody = GlobalData::getHeroInFight() == GlobalData::LineUp();
    // It takes no taps while this is read.
    const auto refuseStart = [this](const char* reason) {
        AudioMgr::playSound(Error);
        utils::createAniFont(reason, result_.get<Node>("btn_begin"),
                             {.fontSize = 30, .fontName = GLOBAL_FONTNAME});
    };
    if (lv_ == 1 && nobody && !GlobalData::isWon(1)) return refuseStart("未选择英雄");
    for (const char* part : {"Data", "Monster"}) {
        const string module = levelModuleName(mapId_, gameMode_, part);
        if (findResource(levelModuleFile(module))) continue;
        log("no " + module);
        return refuseStart("敬请期待");
    }
    GlobalData::setChangesData({});
    GlobalData::setGameLv(lv_);
    GlobalData::setGameMode(gameMode_);
    GlobalData::setHardMode(hardMode_);
    stopMusic();
    viewMgr::hide(viewMgr::def.CHOOSE_UI);
    Scenes::replace("TransitionScene",
                    Value::Record{{"mapId", mapId_}, {"modeId", gameMode_}, {"isEnterFight", true}});
}
