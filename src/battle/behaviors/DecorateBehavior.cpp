#include "battle/behaviors/DecorateBehavior.h"

#include "battle/map/Decoration.h"
#include "battle/map/ObjectBase.h"
#include "engine/nodes/Sprite.h"
#include "tables/PropProperties.h"
#include "tables/StaticObjectsProperties.h"

DecorateBehavior::DecorateBehavior(ObjectBase& owner) : BehaviorBase(owner) {}
DecorateBehavior::~DecorateBehavior() = default;

void DecorateBehavior::bind() {
    const StaticObjectRow* look = StaticObjectsProperties.find(object.defineId_);
    const auto take = [&](const char* key, std::vector<std::string> StaticObjectRow::*usual,
                          Decorations& place) {
        for (const Value& name : object.state_[key].list()) place[name.text()];
        if (look && !object.state_.has(key))
            for (const std::string& name : look->*usual) place[name];
    };
    take("decorations", &StaticObjectRow::decorations, decorations_);
    take("decorationsMore", &StaticObjectRow::decorationsMore, decorationsMore_);
}

Decoration* DecorateBehavior::getDecoration(const std::string& name) const {
    const auto found = decorations_.find(name);
    return found == decorations_.end() ? nullptr : found->second.get();
}

void DecorateBehavior::updateView() {
    if (!object.isViewCreated()) return;
    for (Decorations* all : {&decorations_, &decorationsMore_})
        for (auto& [name, decoration] : *all) {
            if (!decoration) {
                decoration = std::make_unique<Decoration>(name, object.state_["staticIndex"].integer());
                decoration->createView(*object.layers().batch);
            }
            Sprite* view = decoration->getView();
            if (!view) continue;  // played to its end
            view->setZOrder(object.depth() + decoration->row.zorder);
            view->setPosition(object.position() + Vec2{decoration->offsetX_, decoration->offsetY_});
            view->setMirrored(object.isFlipSprite());
        }
}

void DecorateBehavior::removeView() {
    for (Decorations* all : {&decorations_, &decorationsMore_})
        for (auto& [name, decoration] : *all) decoration.reset();
}

void DecorateBehavior::setVisible(bool visible) {
    for (auto& [name, decoration] : decorations_)
        if (decoration && decoration->getView())
            decoration->getView()->setVisible(visible && decoration->isVisible());
}

void DecorateBehavior::vardump(Value& state) const {
    Value::List names;
    for (const auto& [name, decoration] : decorationsMore_) names.emplace_back(name);
    state.set("decorationsMore", std::move(names));
}

bool DecorateBehavior::change(const std::string& key, const Value& value) {
    if (key != "decorationsMore") return false;
    decorationsMore_.clear();
    for (const Value& name : value.list()) decorationsMore_[name.text()];
    return true;
}
