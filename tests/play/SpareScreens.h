#pragma once
// An empty scene in which a spare screen is opened and looked at.

#include <gtest/gtest.h>

#include "engine/nodes/Label.h"
#include "engine/nodes/Stage.h"
#include "play/PlayedBattle.h"

struct SpareScreens : testing::Test {
    Player player;

    void SetUp() override { stage().show(std::make_shared<Node>()); }
    template <class Page>
    Page& open(std::shared_ptr<Page> page, Vec2 at = {}) {
        Page& opened = stage().scene()->add(std::move(page));
        opened.setPosition(at);
        player.wait(0.3);
        player.picture(opened.name);
        return opened;
    }
    // Those of these controls that are seen.
    std::string seen(std::initializer_list<const char*> controls) const {
        std::string all;
        for (const char* control : controls)
            if (player.sees(control)) all += std::string(control) + " ";
        return all;
    }
    std::string text(const std::string& label) { return dynamic_cast<Label&>(player.waitFor(label)).text(); }
    static constexpr Vec2 centre{640, 360};
};
