#include "screens/books/AchieveUI.h"

#include <algorithm>

#include "engine/nodes/Actions.h"
#include "engine/nodes/BitmapText.h"
#include "engine/nodes/Label.h"
#include "engine/nodes/Sprite.h"
#include "engine/widgets/Button.h"
#include "engine/widgets/Image.h"
#include "services/Achievements.h"
#include "services/AudioMgr.h"
#include "services/EventNames.h"
#include "services/GlobalData.h"
#include "services/NotifyCenter.h"
#include "services/Settings.h"
#include "services/Texts.h"
#include "services/animation/EffectAniCache.h"
#include "services/umengSdk.h"
#include "services/utils.h"
#include "services/viewMgr.h"
#include "tables/EffectProperties.h"
#include "tables/WordLanguage.h"

using std::string;

namespace {
constexpr int reached = 1, claimed = 2;

string stampEffect() {
    return GlobalData::getLanguage() == Language::CN ? "eff_yiwancheng" : "eff_yilingqu_2";
}

std::vector<const AchievementRow*> inOrder() {
    const GlobalData::SavedTogether notOneByOne;  // asking for the first time leaves a mark
    std::vector<const AchievementRow*> rows;
    for (const auto& [id, row] : achievements().all()) rows.push_back(&row);
    std::ranges::stable_partition(
        rows, [](const auto* row) { return GlobalData::getAchieve(row->mainID) == reached; });
    return rows;
}

void pay(const AchievementRow& row) {
    claimAward(row);
    if (row.award.diamond > 0) umengSdk::bonus(row.award.diamond, umengSdk::bonusType::ach);
    NotifyCenter::notify(EventNames::REFRUSH_WORLDHALL);
}
}  // namespace

AchieveUI::AchieveUI() : allData_(inOrder()) {
    name = "AchieveUI";
    layout_ = Layout::create("AchieveStudio", [this](auto&, Node&, auto&) {
        return [this](Node& clicked) { onClick(clicked.name); };
    });
    add(layout_.root());
    utils::appear(*this, layout_.get<Node>("bgFrame"), "AchieveStudio", {"ui/Icons/heroIcon/110204.png"});
    layout_.get<Image>("title").setPicture(utils::getName("ui/achieve/title", "png"));
    for (std::size_t i = 0; i < slots_.size(); ++i) slots_[i] = makeSlot(std::to_string(i + 1));
    EffectAniCache::addEffectAniCache(stampEffect(), *EffectProperties.find(stampEffect()));

    const int count = static_cast<int>(allData_.size()), perPage = static_cast<int>(slots_.size());
    pageCount_ = (count + perPage - 1) / perPage;
    string numbers;
    for (int page = 1; page <= pageCount_; ++page) numbers += std::to_string(page);
    layout_.get<BitmapText>("pageNum_1").setText(numbers.empty() ? "0" : numbers);
    refrushData();
}

AchieveUI::Slot AchieveUI::makeSlot(const string& number) {
    Slot slot;
    slot.all = &layout_.get<Node>("slot_" + number);
    slot.amount = &layout_.get<Label>("awardText_" + number);
    slot.award = &layout_.get<Sprite>("diamond_Image_" + number);
    slot.claim = &layout_.get<Button>("getAward_" + number);
    slot.amountAt = slot.amount->position();
    slot.awardAt = slot.award->position();
    layout_.get<Sprite>("award_" + number).setPicture(utils::getName("ui/achieve/award", "png"));
    auto& stamp = layout_.get<Sprite>("already_" + number);
    stamp.setPicture(utils::getName("ui/achieve/already", "png"));
    slot.stamp = &stamp;
    const TextStyle style{.size = 30, .outline = 2, .font = GLOBAL_FONTNAME};
    slot.claim->add(std::make_shared<Label>(WordLanguage("get"), style))
        .setPosition(slot.claim->size().middle() + Vec2{0, 3});
    return slot;
}

// --- A page

void AchieveUI::refrushData() {
    auto& current = layout_.get<BitmapText>("pageNum_2");
    const Size row = layout_.get<Node>("pageNum_1").size();
    current.setText(std::to_string(page_));
    current.setPosition({14.0 * page_ - row.width / 2 + 42 + 1.8 * (page_ - 1), row.height / 2});
    layout_.get<Node>("btn_Left").setVisible(page_ > 1);
    layout_.get<Node>("btn_Right").setVisible(page_ < pageCount_);
    std::size_t place = (static_cast<std::size_t>(page_) - 1) * slots_.size();
    for (std::size_t i = 0; i < slots_.size(); ++i, ++place) {
        slots_[i].row = place < allData_.size() ? allData_[place] : nullptr;
        fill(slots_[i], std::to_string(i + 1));
    }
}

void AchieveUI::fill(Slot& slot, const string& number) {
    // Another row stands here now; the one that was stamped shows its stamp when it comes back.
    if (const auto stamping = slot.stamping.lock()) stamping->remove();
    slot.all->setVisible(slot.row);
    if (!slot.row) return;
    layout_.get<Image>("img_" + number).setPicture("ui/Icons/achieveIcon/" + slot.row->mainID + ".png");
    writeText(layout_.get<Label>("info_" + number), slot.row->name);
    const int state = GlobalData::getAchieve(slot.row->mainID);
    slot.claim->setVisible(state == reached);
    slot.stamp->setVisible(state == claimed);
    layout_.get<Node>("award_" + number).setVisible(!slot.row->award.isEmpty());
    showAward(slot);
}

void AchieveUI::showAward(Slot& slot) {
    const Award& award = slot.row->award;
    const bool isHero = !award.hero.empty();
    slot.amount->setVisible(!award.isEmpty());
    slot.award->setVisible(!award.isEmpty());
    writeText(*slot.amount, isHero ? WordLanguage("hero") : std::to_string(award.diamond), 2);
    slot.amount->setPosition(slot.amountAt + Vec2{isHero ? 10.0 : 0, 0});
    slot.award->setPicture(isHero ? "ui/Icons/heroIcon/" + award.hero + ".png" : "ui/achieve/diamond.png");
    slot.award->setScale(isHero ? 0.3 : 1);
    slot.award->setPosition(slot.awardAt + (isHero ? Vec2{slot.amount->size().width / 2, 3} : Vec2()));
}

void AchieveUI::turnPage(int way) {
    constexpr double distance = 60, seconds = 0.15;
    AudioMgr::playSound(AudioMgr::allUIEffect::Function);
    page_ = std::clamp(page_ + way, 1, pageCount_);
    refrushData();
    Node& rows = layout_.get<Node>("rows");
    rows.stopActions();
    rows.setPosition({distance * way, 0});
    rows.setOpacity(0);
    rows.run(together(moveTo(seconds, {0, 0}, ease::out), fadeIn(seconds)));
}

// --- Clicks

void AchieveUI::claim(Slot& slot) {
    slot.claim->setVisible(false);
    if (!slot.row || GlobalData::getAchieve(slot.row->mainID) != reached) return;
    pay(*slot.row);
    const auto show = [stamp = slot.stamp] { stamp->setVisible(true); };
    const auto stamping = EffectAniCache::getEffectAniCache(stampEffect(), false, show).sprite;
    slot.stamping = stamping;
    slot.all->add(stamping).setPosition(slot.claim->position());
    stamping->setRotation(slot.stamp->rotation());
    after(0.15, [] { AudioMgr::playSound(AudioMgr::allUIEffect::Purchase); });
}

void AchieveUI::onClick(const string& control) {
    if (control == "btn_Left") return turnPage(-1);
    if (control == "btn_Right") return turnPage(1);
    if (control == "btn_close") {
        AudioMgr::playSound(AudioMgr::allUIEffect::Menu);
        viewMgr::hide(viewMgr::def.ACHIEVE_UI);
        return;
    }
    for (Slot& slot : slots_)
        if (slot.claim->name == control) claim(slot);
}
