#pragma once
// Keeps the decorations of a map object with it: they stand where it stands and turn as it turns.

#include <map>
#include <memory>
#include <string>

#include "battle/behaviors/BehaviorBase.h"

class Decoration;

class DecorateBehavior : public BehaviorBase {
 public:
    static constexpr BehaviorKind kind = BehaviorKind::Decorate;
    explicit DecorateBehavior(ObjectBase& owner);
    ~DecorateBehavior() override;

    // Null before the object is first seen, and for a name that it does not list.
    Decoration* getDecoration(const std::string& name) const;

    void bind() override;
    void updateView() override;
    void fastUpdateView() override { updateView(); }
    void removeView() override;
    void setVisible(bool visible) override;
    void vardump(Value& state) const override;
    bool change(const std::string& key, const Value& value) override;

 private:
    using Decorations = std::map<std::string, std::unique_ptr<Decoration>>;
    // The second stay when the object is hidden, and are saved with the level.
    Decorations decorations_, decorationsMore_;
};
