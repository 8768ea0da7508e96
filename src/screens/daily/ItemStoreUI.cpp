#include "screens/daily/ItemStoreUI.h"

#include <array>

#include "engine/nodes/Actions.h"
#include "engine/nodes/Label.h"
#include "engine/nodes/MarkedText.h"
#include "engine/rigs/Rig.h"
#include "engine/widgets/Button.h"
#include "engine/widgets/Image.h"
#include "services/AudioMgr.h"
#include "services/EventNames.h"
#include "services/Flourish.h"
#include "services/GlobalData.h"
#include "services/Items.h"
#include "services/NotifyCenter.h"
#include "services/Settings.h"
#include "services/umengSdk.h"
#include "services/utils.h"
#include "services/viewMgr.h"
#include "tables/SkillProperties.h"
#include "tables/WordLanguage.h"

using std::string;

namespace {
constexpr std::array items = {1, 2, 3};

const SkillRow& rowOf(int item) { return RMBSkillProperties.all().at(Items::idOf(item)); }
string iconOf(int item, const string& look = "") {
    return "ui/Icons/rmbSkillIcon/" + Items::idOf(item) + look + ".png";
}

// Grows for a moment and comes back to the size that it had at rest.
void pulse(Node& node, double most, double seconds) {
    if (node.hasActions()) return;
    const Vec2 size = node.scale();
    node.run(sequence(scaleTo(seconds, size * most, ease::inOut), scaleTo(seconds, size, ease::inOut)));
}

// A price tag swings on its string.
void swing(Node& tag) {
    if (tag.hasActions()) return;
    tag.run(sequence(rotateBy(0.12, 7, ease::inOut), rotateBy(0.22, -12, ease::inOut),
                     rotateBy(0.2, 8, ease::inOut), rotateBy(0.16, -3, ease::inOut)));
}
}  // namespace

ItemStoreUI::ItemStoreUI(std::function<void()> closed, int itemIndex)
    : closed_(std::move(closed)),
      layout_(Layout::create("ItemStoreStudio")),
      ellis_(&layout_.get<Rig>("Ellis")) {
    add(layout_.root());
    const auto onTap = [this](const string& control, std::function<void()> action) {
        layout_.get<Button>(control).onClick([action = std::move(action)](Node&) {
            AudioMgr::playSound(AudioMgr::allUIEffect::Menu);
            action();
        });
    };
    for (const int item : items) {
        const string number = std::to_string(item);
        const int price = Items::priceOf(item);
        auto& label = layout_.get<Label>("itemPriceLab" + number);
        label.setText(price > 0 ? std::to_string(price) : "—");
        for (const string& control : {"itemBtn_" + number, label.parent()->name})
            onTap(control, [this, item] { onClickItemBtn(item); });
    }
    layout_.get<Label>("buyLab").setText(WordLanguage("buyItem"));
    onTap("buyBtn", [this] { onClickBuy(); });
    layout_.get<Button>("closeBtn").onClick([this](Node&) { close(); });

    updateData();
    onClickItemBtn(itemIndex > 0 ? itemIndex : 1);
    NotifyCenter::listen(
        EventNames::REFRUSH_WORLDHALL, [this](const Value&) { updateData(); }, *this);
    utils::appear(*this, layout_.get<Node>("panel"), "ItemStoreStudio");
}

void ItemStoreUI::updateData() {
    for (const int item : items)
        layout_.get<Label>("itemCountLab" + std::to_string(item))
            .setText(std::to_string(GlobalData::getSkillItemsCount(item)));
    layout_.get<Label>("allHasDiamond").setText(std::to_string(GlobalData::getDiamondCount()));
}

void ItemStoreUI::onClickItemBtn(int item) {
    const SkillRow& row = rowOf(item);
    layout_.get<Label>("skillNameLab").setText(row.name);
    layout_.get<Image>("right_itemIcon").setPicture(iconOf(item));
    for (const int other : items)
        layout_.get<Button>("itemBtn_" + std::to_string(other))
            .setFaces({iconOf(other, other == item ? "_off" : ""), iconOf(other), ""});

    Node& place = layout_.get<Label>("itemExplanLab");
    place.removeChildren();
    const TextStyle brown{
        .size = 24, .colour = {72, 49, 30}, .width = 246, .align = Align::Left, .font = GLOBAL_FONTNAME};
    Node& text = place.add(std::make_shared<MarkedText>(row.skillText, brown, Colour{156, 0, 0}));
    text.setAnchor({0.5, 1});
    text.setPosition({place.size().width / 2, place.size().height / 2 + 45});

    if (curItemIndex_ > 0) {  // not while the stall opens
        pulse(layout_.get<Node>("itemBtn_" + std::to_string(item)), 1.1, 0.1);
        swing(*layout_.get<Label>("itemPriceLab" + std::to_string(item)).parent());
    }
    curItemIndex_ = item;
}

void ItemStoreUI::onClickBuy() {
    const int item = curItemIndex_;
    if (!Items::buy(item)) return refuse(item);
    pulse(layout_.get<Node>("item_" + std::to_string(item)), 1.2, 0.2);
    ellis_->play("Skill_02", false, {}, [this] { ellis_->play("Idle", true); });
    NotifyCenter::notify(EventNames::REFRUSH_WORLDHALL);
    utils::createAniFont(WordLanguage("SucceeBuyItem"), *this, {.pos = Vec2{}});
}

// The price and what the player has: that is too little.
void ItemStoreUI::refuse(int item) {
    swing(*layout_.get<Label>("itemPriceLab" + std::to_string(item)).parent());
    pulse(layout_.get<Node>("allHasDiamond"), 1.4, 0.15);
    Node& button = layout_.get<Node>("buyBtn");
    ::refuse(button, WordLanguage("NoDiamonds"), {button.size().width / 2, button.size().height + 15});
}

void ItemStoreUI::close() {
    if (closed_) closed_();
    if (GlobalData::getNewThroughLv() == 3) {  // the guide to the stall has done its work
        GlobalData::setNewThroughLv(0);
        for (const auto state : {umengSdk::begun, umengSdk::succeeded})
            umengSdk::setLevelStart(umengSdk::newGuide::guide04, state);
    }
    AudioMgr::playSound(AudioMgr::allUIEffect::Menu);
    viewMgr::hide(viewMgr::def.ITEMSTORE_UI);
}
