/*
 * Checks that views are made on demand, found again by their definition, and bound to the scene
 * they were shown in.
 */
#include "services/viewMgr.h"

#include <gtest/gtest.h>

#include "engine/data/Environment.h"
#include "engine/nodes/Stage.h"

using namespace viewMgr;

namespace {
void bringScene() { stage().show(std::make_shared<Node>()); }
}  // namespace

TEST(viewMgr, APopupIsOpenOnceAndOnlyInTheRunningScene) {
    bringScene();
    std::string told;
    EXPECT_FALSE(show(def.GETTIPS_UI, "110204")) << "nobody can make it yet";
    def.GETTIPS_UI.make = [&](const std::string& hero) { return told += hero, std::make_shared<Node>(); };

    Node* page = show(def.GETTIPS_UI, "110204");
    EXPECT_EQ(find(def.GETTIPS_UI), page);
    EXPECT_FALSE(show(def.GETTIPS_UI, "110205"));
    // A second make would have added 110205 here: a popup that is open is not built again.
    EXPECT_EQ(told, "110204");
    EXPECT_EQ(hide(def.GETTIPS_UI), page);
    EXPECT_FALSE(hide(def.GETTIPS_UI));

    EXPECT_TRUE(show(def.GETTIPS_UI, "110205"));
    bringScene();  // without closing it
    EXPECT_FALSE(find(def.GETTIPS_UI));
    EXPECT_TRUE(show(def.GETTIPS_UI, "110204"));
}

TEST(viewMgr, OnlyDesktopsHaveACursorAndEachSceneItsOwn) {
    def.MOUSE_UI.make = [] { return std::make_shared<Node>(); };
    environment().platform = Platform::Android;
    EXPECT_FALSE(show(def.MOUSE_UI));
    environment().platform = Platform::Windows;
    Node* first = show(def.MOUSE_UI);
    // This test brings no scene itself; showing the cursor leaves one of this name on the stage.
    EXPECT_EQ(stage().scene()->name, "uiRoot");
    // Unlike a popup, a cursor that was not hidden does not stand in the way of a new one.
    Node* second = show(def.MOUSE_UI);
    EXPECT_TRUE(first && second && first != second);
    EXPECT_EQ(find(def.MOUSE_UI), second);
}
