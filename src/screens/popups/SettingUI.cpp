#include "screens/popups/SettingUI.h"

#include "battleui/BattlePanel.h"
#include "engine/nodes/BitmapText.h"
#include "engine/nodes/Label.h"
#include "engine/nodes/Sprite.h"
#include "engine/sound/Sound.h"
#include "engine/widgets/CheckBox.h"
#include "services/AudioMgr.h"
#include "services/GlobalData.h"
#include "services/PausedBattle.h"
#include "services/SceneMusic.h"
#include "services/Scenes.h"
#include "services/Settings.h"
#include "services/umengSdk.h"
#include "services/utils.h"
#include "services/viewMgr.h"
#include "tables/WordLanguage.h"

SettingUI::SettingUI(PausedBattle* battle) : battle_(battle) {
    name = "SettingUI";
    layout_ = Layout::create("SettingStudio", [this](auto&, Node&, auto&) {
        return [this](Node& clicked) { onClick(clicked.name); };
    });
    add(layout_.root());
    utils::playAction(*this, &layout_.get<Node>("Image_1"));
    showWords();
    showSwitches();
    showButtons();
}

void SettingUI::showWords() {
    const std::pair<const char*, const char*> words[] = {{"backTxt", "continue"},
                                                         {"rePlayTxt", "rePlay"},
                                                         {"menuTxt", "menu"},
                                                         {"backTxt_1", "Back"},
                                                         {"exitTxt", "exit"}};
    for (const auto& [control, word] : words) {
        Label& label = layout_.get<Label>(control);
        label.setStyle({.size = 30, .outline = 2, .font = GLOBAL_FONTNAME});
        label.setText(WordLanguage(word));
        constexpr double room = 96;
        fitWidth(label, room);
    }
}

void SettingUI::showSwitches() {
    CheckBox& music = addSwitch("musicBox", "Music", 175, 270);
    music.setChecked(GlobalData::getMusicOn());
    music.onChange([](bool on) {
        GlobalData::setMusicOn(on);
        if (on)
            playSceneMusic(GlobalData::getMusicName());
        else
            stopMusic();
    });
    CheckBox& effects = addSwitch("effBox", "SoundEffect", 423, 530);
    effects.setChecked(AudioMgr::getSoundOn());
    effects.onChange([](bool on) { AudioMgr::setSoundOn(on); });
}

CheckBox& SettingUI::addSwitch(const std::string& box, const std::string& word, double captionX, double x) {
    constexpr double height = 230;
    Node& panel = layout_.get<Node>("Panel_1");
    const TextStyle style{.size = 45, .colour = {36, 6, 6}, .font = GLOBAL_FONTNAME};
    panel.add(std::make_shared<Label>(WordLanguage(word), style)).setPosition({captionX, height});
    CheckBox& made = panel.add(std::make_shared<CheckBox>("ui/set/goukuang.png", "ui/set/gou.png"));
    made.name = box;
    made.setPosition({x, height});
    return made;
}

void SettingUI::showButtons() {
    for (const char* control : {"Panel_5", "backBtn", "rePlayBtn", "menuBtn"})
        layout_.get<Node>(control).setVisible(battle_);
    for (const char* control : {"backBtn_1", "exit"}) layout_.get<Node>(control).setVisible(!battle_);
    if (!battle_) return;
    layout_.get<BitmapText>("passID").setText(std::to_string(GlobalData::getGameLv()));
    if (GlobalData::getLanguage() == Language::CN) return;
    auto& word = layout_.get<Sprite>("di");
    word.setPicture("ui/hall/chooseModel/level.png");
    word.setPosition({214, 45});
    layout_.get<Node>("passID").setPosition({290, 45});
    layout_.get<Node>("guan").setVisible(false);
}

void SettingUI::onClick(const std::string& button) {
    AudioMgr::playSound(AudioMgr::allUIEffect::Menu);
    leavesBattle_ = button == "rePlayBtn" || button == "menuBtn";
    if (leavesBattle_) umengSdk::setLevelStart(utils::getSDKLevelID().value_or(""), umengSdk::failed);
    if (button == "rePlayBtn") battle_->restart();
    if (button == "menuBtn") Scenes::replace("HallScene");
    if (button == "exit") Scenes::replace("EnterChooseUI", true);
    viewMgr::hide(viewMgr::def.SETTING_UI);
}

void SettingUI::onEnter() {
    if (!battle_) return;
    pauseMusic();
    resumesBattle_ = !battle_->isPaused();
    if (resumesBattle_) battle_->pausePlay();
}

void SettingUI::onExit() {
    if (!battle_ || leavesBattle_) return;
    if (GlobalData::getMusicOn()) resumeMusic();
    if (resumesBattle_) battle_->resumePlay();
}
