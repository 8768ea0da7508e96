#include "screens/heroes/HeroWheel.h"

#include <algorithm>
#include <cmath>

#include "engine/nodes/Actions.h"
#include "engine/nodes/Stage.h"
#include "engine/widgets/Button.h"
#include "engine/widgets/ScrollView.h"
#include "services/AudioMgr.h"
#include "services/GlobalData.h"
#include "services/HeroStars.h"
#include "services/Settings.h"

namespace {
constexpr double spacing = 180;

// By how much the line lies higher on a screen whose middle lies at this height.
double correction(double middle) {
    switch (std::lround(middle)) {
        case 360:
        case 400:
            return 5;
        case 384:
            return -5;
        case 540:
            return -60;
        case 621:
            return -80;
        case 720:
            return -105;
        default:
            return 0;
    }
}
}  // namespace

HeroWheel::HeroWheel(const Layout& layout, std::function<void(const std::string&)> chosen)
    : view_(layout.get<ScrollView>("hero_ScrollView")), chosen_(std::move(chosen)) {
    for (const std::string& id : GlobalData::getHeroOrder()) {
        const std::string place = std::to_string(heroes_.size() + 1);
        heroes_.push_back({id, &layout.get<Button>("btn_" + id),
                           &layout.get<Node>("img_leftSelected" + place),
                           &layout.get<Node>("heroTips_" + place)});
    }
    const double middle = stage().size().height / 2;
    line_ = middle + correction(middle) - spacing / 2 / GLOBAL_HALL_UI_SCALE2;
    // The wheel is as high as the screen. At the ends of its way the first and the last stand in the middle.
    const double height = 2 * middle / GLOBAL_HALL_UI_SCALE2;
    const double way = spacing * static_cast<double>(heroes_.size() - 1);
    view_.setSize({view_.size().width, height});
    view_.setContentSize({view_.size().width, height + way});
    for (std::size_t i = 0; i < heroes_.size(); ++i) {
        heroes_[i].button->setPosition({0, height / 2 + way - spacing * static_cast<double>(i)});
        heroes_[i].button->onClick([this, i](Node&) { tap(i); });
    }
    view_.onFrame([this](double) { turn(); });
}

void HeroWheel::turnToFirst() {
    view_.content().stopActions();
    view_.setScrollable(true);
    view_.setContentSize(view_.content().size());
    state_ = State::Rests;
    arrange();
}

void HeroWheel::refresh(const std::string& chosen) {
    for (const Hero& hero : heroes_) {
        const bool owned = GlobalData::getHeroActive(hero.id);
        hero.button->setFaces({"ui/Icons/heroIcon/" + hero.id + (owned ? ".png" : "hui.png")});
        hero.frame->setVisible(hero.id == chosen);
        hero.badge->setVisible(HeroStars::canRaise(hero.id));
    }
}

double HeroWheel::distance(std::size_t place) const {
    return heroes_[place].button->toStage().apply({0.5, 0.5}).y - line_;
}

std::size_t HeroWheel::nearest() const {
    const double last = static_cast<double>(heroes_.size() - 1);
    return static_cast<std::size_t>(
        std::clamp(std::round(distance(0) / spacing / GLOBAL_HALL_UI_SCALE2), 0.0, last));
}

// Further from the line they lean back.
void HeroWheel::arrange() {
    constexpr double front = 135, lean = 11 / 135.0;
    for (std::size_t i = 0; i < heroes_.size(); ++i) {
        Node& button = *heroes_[i].button;
        button.setPosition({front - lean * std::abs(distance(i)), button.position().y});
    }
}

void HeroWheel::turn() {
    constexpr double slow = 90;
    arrange();
    if (state_ == State::Glides) return;
    const double now = view_.content().position().y;
    if (now >= 0 || now <= view_.size().height - view_.content().size().height) {
        // Who stands at an end is chosen as soon as it is reached.
        const Hero& hero = now < 0 ? heroes_.front() : heroes_.back();
        state_ = State::Rests;
        if (!hero.frame->isVisible()) chosen_(hero.id);
    } else if (view_.isScrolling(slow)) {
        state_ = State::IsDragged;
    } else if (state_ == State::IsDragged) {
        glideTo(nearest());
    }
}

void HeroWheel::tap(std::size_t place) {
    if (state_ == State::IsDragged) glideTo(nearest());  // it only stops a wheel that still turns
    if (state_ != State::Rests) return;
    AudioMgr::playSound(AudioMgr::allUIEffect::Choice);
    AudioMgr::playSound(AudioMgr::allUIEffect::Menu);
    glideTo(place);
}

void HeroWheel::glideTo(std::size_t place) {
    state_ = State::Glides;
    view_.setScrollable(false);
    const auto arrive = [this, place] {
        view_.setScrollable(true);
        state_ = State::Rests;
        chosen_(heroes_[place].id);
    };
    const double way = 10 - (distance(place) - 12) / GLOBAL_HALL_UI_SCALE2;  // a little above the line
    view_.content().run(sequence(moveBy(0.3, {0, way}, ease::inOut), call(arrive)));
}
