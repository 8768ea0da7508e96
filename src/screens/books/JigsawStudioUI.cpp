#include "screens/books/JigsawStudioUI.h"

#include "engine/nodes/Actions.h"
#include "engine/nodes/Label.h"
#include "engine/nodes/Sprite.h"
#include "engine/widgets/Button.h"
#include "services/AudioMgr.h"
#include "services/GlobalData.h"
#include "services/Settings.h"
#include "services/utils.h"
#include "services/viewMgr.h"

using AudioMgr::playSound;
using std::string;

namespace {
constexpr int pieces = 6;
constexpr const char* skills[] = {"130131", "130231", "130241"};
}  // namespace

JigsawStudioUI::JigsawStudioUI(std::function<void()> closed) {
    name = "JigsawStudioUI";
    layout_ = Layout::create("JigsawStudio");
    add(layout_.root());
    utils::appear(*this, layout_.get<Node>("panel"), "JigsawStudio");
    setUpSkills(closed != nullptr);
    layPieces();
    layout_.get<Button>("closeBtn").onClick([closed = std::move(closed)](Node&) {
        playSound(AudioMgr::allUIEffect::Menu);
        viewMgr::hide(viewMgr::def.JIGSAW_UI);
        if (closed) closed();
    });
}

void JigsawStudioUI::setUpSkills(bool withHands) {
    for (int i = 1; i <= 3; ++i) {
        auto& button = layout_.get<Button>("skillBtn" + std::to_string(i));
        std::weak_ptr<Node> hand;
        if (withHands) {
            const auto pointing = std::make_shared<Sprite>("ui/hall/wordMap/handTips.png");
            pointing->setScale(0.8);
            button.add(pointing).setPosition({80, 80});
            pointing->run(forever(sequence(jumpBy(0.8, {}, 15, 2), delay(0.25))));
            hand = pointing;
        }
        button.onClick([=](Node&) {
            playSound(AudioMgr::allUIEffect::Menu);
            if (const auto pointing = hand.lock()) pointing->remove();
            viewMgr::show(viewMgr::def.TIPS_UI, skills[i - 1], "");
        });
    }
}

// They drop into the tray one after the other.
void JigsawStudioUI::layPieces() {
    double wait = 0.1;
    for (int lv = 1; lv <= pieces; ++lv) {
        Node& piece = layout_.get<Node>("pt" + std::to_string(lv));
        piece.setVisible(GlobalData::isWon(lv));
        if (!piece.isVisible()) continue;
        const double scale = piece.scale().x;
        piece.setScale(1.3 * scale);
        piece.setOpacity(0);
        piece.run(sequence(delay(wait), together(scaleTo(0.12, scale, ease::in), fadeIn(0.04)),
                           call([] { playSound(AudioMgr::allUIEffect::Choice); })));
        wait += 0.08;
    }
    if (GlobalData::isWon(pieces)) showClaimed();
}

void JigsawStudioUI::showClaimed() {
    const TextStyle style{.size = 48,
                          .colour = {255, 0, 0},
                          .outline = 2,
                          .outlineColour = {71, 40, 0},
                          .font = GLOBAL_FONTNAME};
    Node& word = layout_.get<Node>("heroIcon_12").add(std::make_shared<Label>("已领取", style));
    word.setAnchor({1, 0.5});
    word.setPosition({170, 40});
    word.setRotation(-8);
    GlobalData::setNewThroughLv(0);
}
