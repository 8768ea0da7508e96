#pragma once
// The fixed arrangement of a screen: a tree of named controls, read from res/layouts/NAME.json. Each call
// builds new controls. Screens place the root, find controls by name and tell what a click does.
//
// The file lists one control a line in drawing order; the first is the root, the others hang on it or on the
// control named in "in". docs/layouts.md lists the properties.

#include <functional>
#include <map>
#include <memory>
#include <string>

#include "engine/nodes/Node.h"

class Layout {
 public:
    // Asked once for each control that has a "click": the layout's name, the control, and what stands there.
    // Gives what a click on it does, or nothing.
    using Provider = std::function<std::function<void(Node&)>(const std::string&, Node&, const std::string&)>;

    // A layout that cannot be read is an error line and an empty root.
    static Layout create(const std::string& name, const Provider& provider = {});

    // Fetches in the background what such a screen shows, so that it can be opened without a pause. `done` is
    // called in one of the next frames.
    static void preload(
        const std::string& name, std::function<void()> done = [] {});

    const std::shared_ptr<Node>& root() const { return root_; }
    // Nothing when no control has this name. The nearest level wins; the root is not found by its own.
    Node* operator[](const std::string& control) const;
    // For controls that must be there. For a missing one, or one of another kind, an unseen one stands in,
    // and an error line names it.
    template <class Kind>
    Kind& get(const std::string& control) const {
        if (auto* found = dynamic_cast<Kind*>((*this)[control])) return *found;
        return static_cast<Kind&>(standIn(control, std::make_shared<Kind>()));
    }

 private:
    Node& standIn(const std::string& control, std::shared_ptr<Node> unseen) const;

    std::string name_;
    std::shared_ptr<Node> root_;
    mutable std::map<std::string, std::weak_ptr<Node>> found_;
};
