/*
 * Shows one item of a kind on the map for a limited time, with a bar and a word above it. show()
 * draws an item by chance and sets its clock, tick() moves clock and bar and reports the end, and
 * hide() clears everything away. The end is only reported: the caller decides what it means and
 * calls hide() itself. The items belong to the map and may be removed there at any time, so the
 * pointer kept here is checked against that mark before use.
 */
#include "battle/runtime/levels/PassingItem.h"

#include <cmath>

#include "battle/map/JungleItem.h"
#include "battle/map/LifeLine.h"
#include "battle/map/Map.h"
#include "battle/map/ObjectEffect.h"
#include "engine/data/Environment.h"
#include "engine/nodes/Actions.h"
#include "engine/nodes/Label.h"
#include "tables/WordLanguage.h"

namespace {
std::shared_ptr<Label> wordAt(Vec2 place, const char* key) {
    auto label = std::make_shared<Label>(WordLanguage(key), mapWordStyle());
    label->setPosition(place);
    return label;
}
}  // namespace

std::vector<JungleItem*> itemsOf(const Map& map, int dayeType) {
    std::vector<JungleItem*> found;
    // The cast is not checked: whatever is put into dayeItems_ has to be a JungleItem.
    for (ObjectBase* object : map.dayeItems_)
        if (auto* item = static_cast<JungleItem*>(object); item->area.dayeType == dayeType)
            found.push_back(item);
    return found;
}

bool isOn(const JungleItem& item, const ObjectBase& unit) {
    const Vec2 away = unit.centre() - item.centre();
    // Each axis by itself, edge excluded. With a radius of 40, a unit 39 off on both axes is on
    // the item, though it is about 55 away.
    return std::abs(away.x) < item.radius_ && std::abs(away.y) < item.radius_;
}

PassingItem::PassingItem(Map& map, int dayeType, const char* word, double barHeight)
    : map_(map), dayeType_(dayeType), word_(word), barHeight_(barHeight) {}
PassingItem::~PassingItem() { hide(); }

// Call it only while none is shown, as it does not hide a former item. Without a layer the item
// still appears and its time still runs, just without bar and word.
void PassingItem::show(double seconds) {
    const auto all = itemsOf(map_, dayeType_);
    if (all.empty()) return;
    item_ = all[environment().random.between(0, static_cast<int>(all.size()) - 1)];
    lasts_ = seconds;
    age_ = 0;
    item_->setVisible(true);
    Node* layer = map_.getBatchLayer();
    if (!layer) return;
    bar_ = std::make_unique<LifeLine>(*layer, "ui/fight/lifeLine/timeLineOut.png",
                                      "ui/fight/lifeLine/timeLine.png");
    bar_->setPosition(item_->position() + Vec2{-bar_->getWidth() / 2, barHeight_});
    caption_ = wordAt(item_->position() + Vec2{0, barHeight_ + 20}, word_);
    layer->add(caption_, HP_BAR_ZORDER);
}

// The map editor may have taken it away.
JungleItem* PassingItem::shown() const { return item_ && !item_->_hasBeRemoved ? item_ : nullptr; }

bool PassingItem::tick(double dt) {
    // If the map has lost the item, its bar and word must go too. That is no end of its time,
    // hence false.
    if (!shown()) return hide(), false;
    age_ += dt;
    // The share that is left: after 5 of 20 s it is 0.75. The last tick can overshoot, so it is
    // held at 0.
    if (bar_) bar_->setShare(std::max(0.0, 1 - age_ / lasts_));
    return age_ > lasts_;
}

void PassingItem::hide() {
    if (item_ && !item_->_hasBeRemoved) item_->setVisible(false);
    item_ = nullptr;
    bar_.reset();
    if (caption_) caption_->remove();
    caption_.reset();
}

// Needs the item for its place, so call it before hide(); afterwards it does nothing.
void PassingItem::say(const std::string& word) const {
    Node* layer = map_.getBatchLayer();
    if (!item_ || !layer) return;
    Node& floating =
        layer->add(wordAt(item_->position() + Vec2{0, barHeight_ + 20}, word.c_str()), HP_BAR_ZORDER);
    // Both run at the same time: the rise takes 1.7 s, as long as the wait of 0.2 and the fade of
    // 1.5 together, after which the word removes itself.
    floating.run(moveBy(1.7, {0, 30}));
    floating.run(sequence(delay(0.2), fadeOut(1.5), removeSelf()));
}
