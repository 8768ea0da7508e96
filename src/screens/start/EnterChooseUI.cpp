#include "screens/start/EnterChooseUI.h"

#include <array>

#include "engine/data/Environment.h"
#include "engine/nodes/Actions.h"
#include "engine/nodes/Label.h"
#include "engine/nodes/Sprite.h"
#include "engine/nodes/Stage.h"
#include "engine/nodes/Touch.h"
#include "engine/widgets/Panel.h"
#include "screens/start/LoadingBar.h"
#include "screens/start/OpeningComic.h"
#include "services/AppActivity.h"
#include "services/AudioMgr.h"
#include "services/GlobalData.h"
#include "services/LocalStorage.h"
#include "services/SceneMusic.h"
#include "services/Settings.h"
#include "services/umengSdk.h"
#include "services/utils.h"
#include "services/viewMgr.h"

EnterChooseUI::EnterChooseUI(bool comesFromHall)
    : comesFromHall_(comesFromHall), hasSeenComic_(GlobalData::getPainterHasShow()) {
    name = "EnterChooseUI";
    comic_ = &add(std::make_shared<OpeningComic>([this] {
                      GlobalData::setPainterHasShow();
                      loadingRes();
                  }),
                  2);
    comic_->setPosition(stage().centre());
    comic_->setScale(GLOBAL_HALL_UI_SCALE2);
    Node::onTouch({.began = [](const Touch&) { return true; },
                   .ended = [this](const Touch& touch) { onTouch(touch.at); }});
}

void EnterChooseUI::onEnter() {
    layout_ = Layout::create("ChooseLanguage", [this](auto&, Node&, const std::string& click) {
        return click == "clickEvent" ? [this](Node& clicked) { onClick(clicked.name); }
                                     : std::function<void(Node&)>();
    });
    Node& root = *layout_.root();
    root.setPosition(stage().centre());
    root.setScale(GLOBAL_HALL_UI_SCALE2);
    layout_.get<Node>("Image_2").setScale(backdropScale());
    if (environment().platform == Platform::Android)
        onKey([](Key key) { return key == Key::Escape && AppActivity::call("exitGame"); });

    bar_ = &root.add(std::make_shared<LoadingBar>());
    bar_->setPosition({0, -110});
    bar_->setVisible(false);
    showChoosePage();
    viewMgr::show(viewMgr::def.MOUSE_UI);
    playSceneMusic("music/begin.mp3");
    GlobalData::setLanguage(Language::CN);
    layout_.get<Sprite>("gameName").setPicture(utils::getName("ui/Language/name", "png"));
    constexpr double untilSaved = 1;
    after(untilSaved, [this] { warnWhoCannotSave(); });
}

// Now, and not after an evening that leaves nothing.
void EnterChooseUI::warnWhoCannotSave() {
    if (finishSaving()) return;
    const TextStyle style{.size = 26, .colour = {255, 226, 74}, .outline = 3, .font = GLOBAL_FONTNAME};
    Node& words = layout_.root()->add(
        std::make_shared<Label>("进度无法保存：磁盘已满，或存档文件夹不能写入", style), 3);
    words.name = "cannotSave";
    words.setPosition({0, 338});
}

// The title springs up, the two figures come in from the sides, then one may start.
void EnterChooseUI::showChoosePage() {
    Node &m1 = layout_.get<Node>("m1"), &m2 = layout_.get<Node>("m2"), &enter = layout_.get<Node>("enter");
    const Vec2 left = m1.position(), right = m2.position();
    m1.setPosition({-2 * m1.size().width, left.y});
    m2.setPosition({stage().size().width + m2.size().width, right.y});
    for (const char* hidden : {"enter", "about", "more", "choose", "Text_7"})
        layout_.get<Node>(hidden).setVisible(false);
    enter.setOpacity(0);

    const auto ready = [this, &enter] {
        enter.setVisible(true);
        enter.run(fadeIn(0.1));
        const bool hasPages = std::string_view(umengSdk::channel) == "telecom";
        for (const char* button : {"about", "more"}) layout_.get<Node>(button).setVisible(hasPages);
    };
    const auto figures = [&m1, &m2, left, right, ready] {
        m1.run(moveTo(0.5, left, ease::out));
        m2.run(sequence(moveTo(0.5, right, ease::out), call(ready)));
    };
    Node& title = layout_.get<Node>("gameName");
    title.setScale(0.5);
    title.run(sequence(scaleTo(0.3, 1.2), scaleTo(0.15, 1), call(figures)));
    add(layout_.root());
    preloadLoadingPage();
}

void EnterChooseUI::onClick(const std::string& button) {
    if (find("colorLayer")) return;
    AudioMgr::playSound(AudioMgr::allUIEffect::Function);
    if (button == "about") return showNotice();
    if (button == "more") AppActivity::call("openUrl");
    if (button != "enter") return;
    if (!hasSeenComic_) {
        layout_.root()->setVisible(false);
        comic_->doShowPainterOne();
    } else if (comesFromHall_) {
        enterHall();
    } else {
        loadingRes();
    }
}

void EnterChooseUI::showNotice() {
    const Layout notice = Layout::create("NoticeLayer");
    Node& page = layout_.root()->add(notice.root());
    page.setPosition(-page.size().middle());
    notice.get<Panel>("Panel").onClick([&page](Node&) { page.remove(); });
}

void EnterChooseUI::onTouch(Vec2 at) {
    comic_->onTouch();
    // Whoever taps round the screen in this order reads who made the game.
    enum Corner { UpperLeft, UpperRight, LowerLeft, LowerRight };
    constexpr std::array order = {UpperLeft, UpperRight, LowerRight, LowerLeft, UpperLeft};
    const bool isLeft = at.x <= 675, isUpper = at.y >= 430;
    const Corner corner = isUpper ? (isLeft ? UpperLeft : UpperRight) : (isLeft ? LowerLeft : LowerRight);
    if (corner != order[static_cast<std::size_t>(creditTaps_)]) return;
    if (++creditTaps_ < static_cast<int>(order.size())) return;
    creditTaps_ = 0;
    showCredits();
}

void EnterChooseUI::showCredits() {
    Node& title = layout_.get<Node>("gameName");
    title.setZOrder(1);  // over the buttons
    Panel& credits = title.add(std::make_shared<Panel>());
    credits.name = "colorLayer";
    credits.setBackground(black, 180);
    credits.setSize(stage().size() * (1 / GLOBAL_HALL_UI_SCALE2));
    credits.setAnchor({0.5, 0.5});
    credits.setPosition(title.size().middle());
    credits.onClick([](Node& clicked) { clicked.remove(); });
    double y = credits.size().height / 2 + 20;
    for (const char* line : {"Fifteen Flags 十五旗", "© Fifteen Flags  保留所有权利"}) {
        credits.add(std::make_shared<Label>(line, TextStyle{.size = 20}))
            .setPosition({credits.size().width / 2, y});
        y -= 40;
    }
}
