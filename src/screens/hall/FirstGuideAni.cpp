#include "screens/hall/FirstGuideAni.h"

#include "engine/drawing/Picture.h"
#include "engine/nodes/Actions.h"
#include "engine/nodes/Label.h"
#include "engine/nodes/Sprite.h"
#include "engine/nodes/Stage.h"
#include "engine/nodes/Touch.h"
#include "engine/widgets/Image.h"
#include "services/Settings.h"
#include "tables/StableGameProperties.h"
#include "tables/WordLanguage.h"

namespace {
constexpr double fading = 0.5;
// How far from their edge of the screen speakers and their bubbles stand.
constexpr Vec2 leftSpeaker{240, 300}, rightSpeaker{270, 300}, leftBubble{600, 500}, rightBubble{685, 500};

std::string portraitOf(const std::string& speaker) { return "ui/Icons/bigIcon/" + speaker + ".png"; }

// Short words are large and stand in two lines, a long speech takes the whole bubble.
void write(Label& label, const std::string& words) {
    constexpr double height = 150;
    TextStyle style = label.style();
    style.size = 40;
    while (arrangeText(words, style).size.height > height) style.size -= 2;
    label.setStyle(style);
    label.setText(inTwoLines(words, style));
}
}  // namespace

std::vector<FirstGuideAni::Speech> FirstGuideAni::story() {
    const auto& words = StableGameProperties().FIRST_GUIDE_WORD;
    return {{"110202", words[0]}, {"100503", words[1], true}, {"110204", words[2]}};
}

FirstGuideAni::FirstGuideAni(std::vector<Speech> speeches, std::function<void()> atEnd)
    : speeches_(std::move(speeches)), atEnd_(std::move(atEnd)), layout_(Layout::create("FirstGuideAni")) {
    name = "FirstGuideAni";
    setSize(stage().size());
    onTouch({.began = [](const Touch&) { return true; }});
    add(layout_.root()).setScale(GLOBAL_HALL_UI_SCALE2);
    auto& mask = layout_.get<Image>("mask");
    mask.setScale(1000);
    mask.onClick([this](Node&) { onClick(); });
    auto& hint = layout_.get<Label>("continueLab");
    hint.setText(WordLanguage("ClickToContinue"));
    // Like the map below it stands in the middle of a tall screen, so it stays clear of the map's buttons.
    const double width = size().width / GLOBAL_HALL_UI_SCALE2, height = size().height / GLOBAL_HALL_UI_SCALE2;
    hint.setPosition({width / 2, hint.position().y + (height - 720) / 2});
    hint.run(forever(sequence(fadeTo(0.5, 100), fadeTo(0.3, 255))));

    std::vector<std::string> portraits;
    for (const Speech& speech : speeches_) portraits.push_back(portraitOf(speech.speaker));
    loadPictures(portraits, [] {});
    speak();
    awaitTap(1);
}

void FirstGuideAni::speak() {
    const auto& [speaker, words, isRight] = speeches_[now_];
    const double width = size().width / GLOBAL_HALL_UI_SCALE2;
    const auto place = [&](Vec2 left, Vec2 right) { return isRight ? Vec2{width - right.x, right.y} : left; };
    const Vec2 bubble = place(leftBubble, rightBubble);
    auto& hero = layout_.get<Sprite>("heroImg");
    hero.setPicture(portraitOf(speaker));
    hero.setPosition(place(leftSpeaker, rightSpeaker));
    auto& dialog = layout_.get<Sprite>("dialog");
    dialog.setFlipped(isRight, false);
    dialog.setPosition(bubble);
    auto& text = layout_.get<Label>("texLab");
    write(text, words);
    text.setPosition(bubble + Vec2{isRight ? -5.0 : 5.0, 10});  // the middle of the paper
}

void FirstGuideAni::awaitTap(double seconds) {
    waits_ = false;
    layout_.get<Node>("continueLab").setVisible(false);
    after(seconds, [this] {
        waits_ = true;
        layout_.get<Node>("continueLab").setVisible(true);
    });
}

void FirstGuideAni::onClick() {
    if (!waits_) return;
    constexpr double pause = 0.5;
    leave();
    if (++now_ == speeches_.size()) {
        waits_ = false;
        layout_.get<Node>("continueLab").setVisible(false);
        return after(fading, [this] { end(); });
    }
    awaitTap(2);
    after(fading + pause, [this] {
        speak();
        for (const char* part : {"heroImg", "dialog", "texLab"}) layout_.get<Node>(part).run(fadeIn(fading));
    });
}

void FirstGuideAni::leave() {
    const double outwards = speeches_[now_].isRight ? 50 : -50;
    layout_.get<Node>("heroImg").run(moveBy(fading, {outwards, -50}));
    for (const char* part : {"heroImg", "dialog", "texLab"}) layout_.get<Node>(part).run(fadeOut(fading));
}

void FirstGuideAni::end() {
    const auto atEnd = std::move(atEnd_);
    remove();
    atEnd();
}
