/*
 * Plays the comic as a chain: each picture gets an animation whose last step calls for the next
 * picture, until the page is full and a hint asks for a tap. Two counters carry the state, one for
 * the page and one for the next picture, and the second runs on across pages. A tap speeds up the
 * running animation or clears the page and starts the next one. After the last page the callback
 * given at construction is called.
 */
#include "screens/start/OpeningComic.h"

#include "engine/drawing/Picture.h"
#include "engine/nodes/Label.h"
#include "services/AudioMgr.h"
#include "services/GlobalData.h"
#include "tables/WordLanguage.h"

namespace {
// Puts the language folder behind "painter/" and drops what stood before it: "x/painter/a.png"
// becomes "painter/CN/a.png" in Chinese. The path must contain "painter/".
std::string file(const std::string& path) {
    const std::string folder = "painter/";
    const std::string language = GlobalData::getLanguage() == Language::CN ? "CN/" : "EN/";
    return folder + language + path.substr(path.find(folder) + folder.size());
}

// The table counts downwards, from the corner of a taller page.
Vec2 place(const PainterProperties::Row& row) { return {row.Pos_X + 35, 726 - row.Pos_Y}; }
double seconds(const PainterProperties::Row& row) { return row.Time / 1000; }
}  // namespace

OpeningComic::OpeningComic(std::function<void()> atEnd) : atEnd_(std::move(atEnd)) {
    setSize({1350, 720});
    setAnchor({0.5, 0.5});
}

void OpeningComic::doShowPainterOne() {
    if (group_ > PainterProperties::getGroup()) return atEnd_();
    showNextPicture();
}

void OpeningComic::showNextPicture() {
    // getPageNum is compared with the running count, so it has to give the number of the page's
    // last picture, not how many the page has. If it gives 4 for page 1, the page is full once
    // next_ is 5.
    if (next_ > PainterProperties::getPageNum(group_)) return inviteToGoOn();
    const Row& row = *PainterProperties::get(next_++);
    if (const Row* soon = PainterProperties::get(next_)) loadPictures({file(soon->Path)}, [] {});
    // Only the first picture of a page finds no children. The wrapping is added before it.
    if (children().empty()) {
        Sprite& wrapping = add(std::make_shared<Sprite>("painter/wrapping.png"));
        wrapping.name = "wrapping";
        wrapping.setPosition(size().middle());
    }
    Sprite& picture = add(std::make_shared<Sprite>(file(row.Path)));
    picture.setPosition(place(row));
    const auto& type = PainterProperties::aniType;
    const std::pair<const std::string&, void (OpeningComic::*)(Sprite&, const Row&)> ways[] = {
        {type.fadeIn, &OpeningComic::doFadeAni},
        {type.leftIn, &OpeningComic::doLeftToRightAni},
        {type.Scale, &OpeningComic::doScaleAni}};
    for (const auto& [name, way] : ways)
        if (row.ShowType == name) return (this->*way)(picture, row);
    // Any other ShowType comes in this way.
    doLeftShowAni(picture, row);
}

void OpeningComic::inviteToGoOn() {
    constexpr double reading = 3;
    Label& hint = add(std::make_shared<Label>(WordLanguage("ClickToContinue"),
                                              TextStyle{.size = 32, .colour = {255, 224, 60}, .outline = 3}));
    hint.name = "continueLab";
    hint.setPosition({size().width / 2, 28});
    hint.setOpacity(0);
    hint.run(sequence(delay(reading), fadeIn(0.3), forever(sequence(fadeTo(0.5, 100), fadeTo(0.3, 255)))));
}

void OpeningComic::come(Sprite& picture, ActionPtr animation) {
    // coming_ must be cleared before the next picture is asked for, because that call sets it
    // again for the new animation.
    const auto next = call([this] {
        coming_ = nullptr;
        showNextPicture();
    });
    coming_ = std::make_shared<Speed>(1, sequence(std::move(animation), next));
    picture.run(coming_);
}

void OpeningComic::doFadeAni(Sprite& picture, const Row& row) {
    picture.setOpacity(0);
    come(picture, fadeIn(seconds(row)));
}

void OpeningComic::doLeftToRightAni(Sprite& picture, const Row& row) {
    picture.setPosition({-picture.size().width / 2, place(row).y});
    come(picture, moveTo(seconds(row), place(row)));
}

void OpeningComic::doScaleAni(Sprite& picture, const Row& row) {
    picture.setScale(0.3);
    come(picture, scaleTo(seconds(row), row.Scale));
}

void OpeningComic::doLeftShowAni(Sprite& picture, const Row& row) {
    picture.setOpacity(0);
    picture.setPosition(place(row) - Vec2{picture.size().width / 2, 0});
    come(picture, together(moveTo(seconds(row), place(row)), fadeIn(seconds(row))));
}

void OpeningComic::setImage() {
    // The very last picture of the comic has no successor in the table, so a tap does not hurry
    // it.
    if (!coming_ || !PainterProperties::get(next_)) return;
    AudioMgr::playSound(AudioMgr::allUIEffect::Menu);
    coming_->factor = 1000;
    coming_ = nullptr;
}

void OpeningComic::onTouch() {
    setImage();
    // next_ passes the end of the page as soon as its last picture starts to come, so a tap from
    // then on turns the page. Before the first picture next_ is still within page 1, and after the
    // end group_ is past the last page: both return here.
    if (group_ > PainterProperties::getGroup() || next_ <= PainterProperties::getPageNum(group_)) return;
    ++group_;
    coming_ = nullptr;
    removeChildren();
    doShowPainterOne();
}
