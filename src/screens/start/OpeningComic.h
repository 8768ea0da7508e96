#pragma once
// The story before the first start, told in pages of a few pictures. The pictures of a page come one after
// the other; a tap hurries the one that is coming, or turns the page once the last is there. Screens of
// another shape see what the pages are wrapped in.

#include "engine/nodes/Actions.h"
#include "engine/nodes/Sprite.h"
#include "tables/PainterProperties.h"

class OpeningComic : public Node {
 public:
    explicit OpeningComic(std::function<void()> atEnd);

    // Shows the present page, or reports the end when there is none.
    void doShowPainterOne();
    // A tap that no control took. Before the comic begins and after its end it changes nothing.
    void onTouch();

 private:
    using Row = PainterProperties::Row;
    void showNextPicture();
    void setImage();
    // For whoever does not know that the story waits for a tap.
    void inviteToGoOn();
    void come(Sprite& picture, ActionPtr animation);
    void doFadeAni(Sprite& picture, const Row& row);
    void doLeftToRightAni(Sprite& picture, const Row& row);
    void doScaleAni(Sprite& picture, const Row& row);
    void doLeftShowAni(Sprite& picture, const Row& row);

    std::function<void()> atEnd_;
    int group_ = 1, next_ = 1;       // pictures are counted through all groups
    std::shared_ptr<Speed> coming_;  // how the newest picture comes, while it does
};
