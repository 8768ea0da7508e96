#include "battleui/counters/GoalPanel.h"

#include <algorithm>
#include <cmath>
#include <optional>

#include "battle/map/Map.h"
#include "battle/map/ObjectBase.h"
#include "battle/runtime/BattleDataManager.h"
#include "battle/runtime/LevelRules.h"
#include "battle/runtime/MapRuntime.h"
#include "engine/nodes/Actions.h"
#include "engine/nodes/BitmapText.h"
#include "engine/nodes/Label.h"
#include "engine/nodes/Layout.h"
#include "engine/nodes/Sprite.h"
#include "engine/nodes/Stage.h"
#include "services/Flourish.h"
#include "tables/Fighter.h"
#include "tables/MapConfig.h"
#include "tables/WordLanguage.h"

// One kind of goal on the screen.
class GoalWidget {
 public:
    explicit GoalWidget(const char* layout) : layout_(Layout::create(layout)) {}
    virtual ~GoalWidget() = default;
    GoalWidget(const GoalWidget&) = delete;
    GoalWidget& operator=(const GoalWidget&) = delete;

    const std::shared_ptr<Node>& root() const { return layout_.root(); }
    virtual void update(const MapRuntime& rt) = 0;

 protected:
    BitmapText& number(const std::string& control) const {
        constexpr double outline = 6;
        auto& found = layout_.get<BitmapText>(control);
        found.setSpacing(-outline);
        return found;
    }
    void setWord(const std::string& word, double width) const {
        auto& label = layout_.get<Label>("word");
        if (label.text() == word) return;
        label.setText(word);
        fitWidth(label, width);
    }

    const Layout layout_;
};

namespace {
constexpr double barWidth = 199, barFrom = 10;

// The last quarter of a bar is a warning.
void fill(Sprite& bar, double share) {
    bar.setScale({std::clamp(share, 0.0, 1.0) * barWidth / bar.size().width, bar.scale().y});
    const char* picture =
        share > 0.25 ? "ui/fight/threeMode/three/progress.png" : "ui/fight/threeMode/three/progressLow.png";
    if (bar.pictureName() != picture) bar.setPicture(picture);
}

// Lives against what each star asks for.
class Lives : public GoalWidget {
 public:
    Lives() : GoalWidget("GoalLives") {
        const MapConfigRow& config = BattleDataManager::getConfig();
        for (std::size_t star = 0; star < config.hpRating.size(); ++star)
            for (const char* sign : {"divison", "star"}) {
                auto& picture = layout_.get<Sprite>(sign + std::to_string(star + 1));
                const double x = barFrom + barWidth * config.hpRating[star] / config.maxHp;
                picture.setPosition({x, picture.position().y});
            }
    }

    void update(const MapRuntime& /*rt*/) override {
        constexpr double slide = 0.2;
        if (shown_ == BattleDataManager::getHp()) return;
        shown_ = BattleDataManager::getHp();
        const double share = 1.0 * *shown_ / BattleDataManager::getConfig().maxHp;
        fill(layout_.get<Sprite>("lv3Progress"), share);
        auto& heart = layout_.get<Sprite>("lv3HpImg");
        heart.stopActions();
        heart.run(moveTo(slide, {barFrom + barWidth * share, heart.position().y}));
    }

 private:
    std::optional<int> shown_;
};

// So many of so many.
class Count : public GoalWidget {
 public:
    Count(const char* layout, const LevelGoal& goal) : GoalWidget(layout), number_(number("count")) {
        constexpr double wordWidth = 124;
        setWord(WordLanguage(goal.word), wordWidth);
    }

    void update(const MapRuntime& rt) override {
        const LevelGoal goal = rt.rules().goal();
        root()->setVisible(goal.wanted > 0);
        const std::string text = std::to_string(goal.count) + "/" + std::to_string(goal.wanted);
        if (text == number_.text()) return;
        number_.setText(text);
        constexpr double width = 78, scale = 0.7;
        fitWidth(number_, width, scale);
        if (goal.count > shown_) {
            bump(number_, number_.scale().x);
            if (*goal.alarm)
                floatText(*root()->parent()->parent(), WordLanguage(goal.alarm), stage().centre(),
                          {255, 110, 90});
        }
        shown_ = goal.count;
    }

 private:
    BitmapText& number_;
    int shown_ = 0;
};

// How many heroes have stepped into a magic circle, and how long the others stay.
class Circles : public GoalWidget {
 public:
    Circles() : GoalWidget("GoalCircles") {}

    void update(const MapRuntime& rt) override {
        const LevelGoal goal = rt.rules().goal();
        root()->setVisible(goal.timeLeft > 0);
        fill(layout_.get<Sprite>("lv9Progress"), goal.timeLeft);
        setWord(
            WordLanguage(goal.word) + " " + std::to_string(goal.count) + "/" + std::to_string(goal.wanted),
            barWidth);
    }
};

// What the first hero is worth, and what he has gained.
class Hero : public GoalWidget {
 public:
    Hero() : GoalWidget("GoalHero") {}

    void update(const MapRuntime& rt) override {
        const auto& heroes = rt.map_.getHero();
        root()->setVisible(!heroes.empty());
        if (heroes.empty()) return;
        auto& name = layout_.get<Label>("name");
        name.setText(heroes.front()->fighter_->name);
        constexpr double nameWidth = 130;
        fitWidth(name, nameWidth);
        show("hp", *heroes.front(), &Attributes::maxHp);
        show("attack", *heroes.front(), &Attributes::attack);
    }

 private:
    void show(const std::string& what, const ObjectBase& hero, double Attributes::*value) const {
        constexpr double room = 150, scale = 0.75, air = 8;
        const int base = static_cast<int>(std::ceil(hero.originalPro_.*value));
        const int more = static_cast<int>(std::ceil(hero.attributes.*value)) - base;
        BitmapText &usual = number(what + "Text"), &gained = number(what + "More");
        const std::string gain = more > 0 ? "+" + std::to_string(more) : "";
        const bool isNew = gained.text() != gain;
        usual.setText(std::to_string(base));
        gained.setText(gain);
        const double fits = std::min(scale, room / (usual.size().width + gained.size().width + air));
        usual.setScale(fits);
        gained.setPosition(usual.position() + Vec2{usual.size().width * fits + air, 0});
        if (isNew) bump(gained, fits);
    }
};

// The fate of every treasure.
class Chests : public GoalWidget {
 public:
    Chests() : GoalWidget("GoalTreasures") {}

    // Whatever comes after the last place is written over it.
    void update(const MapRuntime& rt) override {
        const LevelGoal goal = rt.rules().goal();
        if (shown_ == goal.treasures) return;
        for (int place = 1; place <= goal.places; ++place) {
            const std::size_t known = goal.treasures.size();
            const std::size_t which = place == goal.places ? std::max<std::size_t>(known, place) : place;
            show(place, which <= known ? std::optional<bool>(goal.treasures[which - 1]) : std::nullopt);
        }
        const int last = std::min<int>(static_cast<int>(goal.treasures.size()), goal.places);
        if (last > 0 && !goal.treasures.back()) shake(layout_.get<Sprite>("blackBox" + std::to_string(last)));
        shown_ = goal.treasures;
    }

 private:
    void show(int place, std::optional<bool> isKept) const {
        const std::string picture = !isKept ? "black" : *isKept ? "success" : "failed";
        const std::string number = std::to_string(place);
        layout_.get<Sprite>("blackBox" + number)
            .setPicture("ui/fight/threeMode/fourteen/" + picture + ".png");
        layout_.get<Sprite>("selectImg" + number).setVisible(isKept.value_or(false));
    }
    static void shake(Node& box) {
        constexpr double time = 0.05, far = 4;
        box.run(repeat(
            3, sequence(moveBy(time, {far, 0}), moveBy(2 * time, {-2 * far, 0}), moveBy(time, {far, 0}))));
    }

    std::optional<std::vector<bool>> shown_;
};

std::unique_ptr<GoalWidget> makeWidget(const LevelGoal& goal) {
    using Board = LevelGoal::Board;
    switch (goal.board) {
        case Board::None:
            return nullptr;
        case Board::Lives:
            return std::make_unique<Lives>();
        case Board::Count:
            return std::make_unique<Count>("GoalCount", goal);
        case Board::Keys:
            return std::make_unique<Count>("GoalKeys", goal);
        case Board::Circles:
            return std::make_unique<Circles>();
        case Board::FirstHero:
            return std::make_unique<Hero>();
        case Board::Treasures:
            return std::make_unique<Chests>();
    }
    return nullptr;
}
}  // namespace

GoalPanel::GoalPanel() {
    name = "GoalPanel";
    setScale(battleScale());
}
GoalPanel::~GoalPanel() = default;

void GoalPanel::setRuntime(MapRuntime& runtime) {
    BattlePanel::setRuntime(runtime);
    if (widget_) widget_->root()->remove();
    widget_ = makeWidget(runtime.rules().goal());
    if (!widget_) return;
    add(widget_->root());
    // Small boards hang under the counters. Where the screen is too low for them and the hero buttons, they
    // hang farther right like the large ones, under the cards of new monsters.
    constexpr double roomForBoth = 712;
    constexpr Vec2 underCards{140, -26};
    const bool isSmall = widget_->root()->children().front()->position().x == 0;
    if (isSmall && stage().size().height / battleScale() < roomForBoth)
        widget_->root()->setPosition(underCards);
}

void GoalPanel::tick(double /*seconds*/) {
    if (widget_) widget_->update(*rt);
}

Rect GoalPanel::place() const {
    if (!widget_ || !widget_->root()->isVisible()) return {};
    return widget_->root()->children().front()->placeOnStage();
}
