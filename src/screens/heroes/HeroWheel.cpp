#include "screens/heroes/HeroWheel.h"

#include <algorithm>
#include <array>
#include <cmath>

#include "engine/nodes/Actions.h"
#include "engine/nodes/Stage.h"
#include "engine/widgets/Button.h"
#include "engine/widgets/ScrollView.h"
#include "services/AudioMgr.h"
#include "services/GlobalData.h"
#include "services/HeroStars.h"
#include "services/Settings.h"

HeroWheel::HeroWheel(const Layout& layout, std::function<void(const std::string&)> chosen)
    : view_(layout.get<ScrollView>("hero_ScrollView")), chosen_(std::move(chosen)) {
    for (const std::string& id : GlobalData::getHeroOrder()) {
        const std::string place = std::to_string(heroes_.size() + 1);
        heroes_.push_back({id, &layout.get<Button>("btn_" + id),
                           &layout.get<Node>("img_leftSelected" + place),
                           &layout.get<Node>("heroTips_" + place)});
    }
    spacing_ = heroes_[0].button->position().y - heroes_[1].button->position().y;
    // The wheel is as high as the screen, and every hero can come to its middle: there the first one stands
    // when the room opens, and whoever is chosen comes to rest.
    const double height = std::max(view_.size().height, stage().size().height / GLOBAL_HALL_UI_SCALE2);
    const double way = spacing_ * static_cast<double>(heroes_.size() - 1);
    view_.setSize({view_.size().width, height});
    view_.setContentSize({view_.size().width, height + way});
    for (std::size_t i = 0; i < heroes_.size(); ++i) {
        heroes_[i].button->setPosition({0, height / 2 + way - spacing_ * static_cast<double>(i)});
        heroes_[i].button->onClick([this, i](Node&) { tap(i); });
    }
    view_.onFrame([this](double) { turn(); });
    arrange();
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
    return view_.size().height / 2 - view_.content().position().y - heroes_[place].button->position().y;
}

std::size_t HeroWheel::nearest() const {
    const double last = static_cast<double>(heroes_.size() - 1);
    return static_cast<std::size_t>(std::clamp(std::round(-distance(0) / spacing_), 0.0, last));
}

// Further from the middle they lean back and grow smaller.
void HeroWheel::arrange() {
    constexpr double front = 135, lean = 0.104;
    constexpr std::array scales{1.0, 0.86, 0.8, 0.74};
    for (std::size_t i = 0; i < heroes_.size(); ++i) {
        const double away = std::abs(distance(i)), steps = std::min(away / spacing_, scales.size() - 1.001);
        const auto step = static_cast<std::size_t>(steps);
        Node& button = *heroes_[i].button;
        button.setPosition({front - lean * away, button.position().y});
        button.setScale(std::lerp(scales[step], scales[step + 1], steps - static_cast<double>(step)));
    }
}

void HeroWheel::turn() {
    constexpr double slow = 90;
    arrange();
    if (state_ == State::Glides) return;
    if (view_.isScrolling(slow))
        state_ = State::IsDragged;
    else if (state_ == State::IsDragged)
        glideTo(nearest());
}

void HeroWheel::tap(std::size_t place) {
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
    view_.content().run(sequence(moveBy(0.3, {0, distance(place)}, ease::inOut), call(arrive)));
}
