/*
 * Shows the result page with up to three stars that pop up in turn, and can register itself as the
 * maker of that page. Each star's animation starts the next one, so the chain needs only its first
 * call.
 */
#include "spare/SuttleUI.h"

#include <algorithm>

#include "engine/nodes/Actions.h"
#include "engine/nodes/Label.h"
#include "engine/widgets/Image.h"
#include "services/AudioMgr.h"
#include "services/Texts.h"
#include "services/utils.h"
#include "spare/Layouts.h"
#include "tables/WordLanguage.h"

namespace spare {
// Clamped because the number picks nodes by name: 5 counts as 3, -1 as 0.
SuttleUI::SuttleUI(bool /*isSuccess*/, int stars, viewMgr::Closed func) : starNum(std::clamp(stars, 0, 3)) {
    name = "SuttleUI";
    AudioMgr::playSound(AudioMgr::allUIEffect::Function);
    result = openLayout("SuttleStudio", [this, func = std::move(func)](const std::string& control) {
        // Called before the page goes, since removal may destroy this callback and the function in
        // it.
        if (control == "btn_Replay" && func) func();
        remove();
    });
    add(result.root());
    utils::playAction(*this, result["bg"]);
    writeText(result.get<Label>("Replay"), WordLanguage("rePlay"), 2);
    writeText(result.get<Label>("Back"), WordLanguage("Back"), 2);
    // With one star, 2 and 3 turn grey; the middle one has a picture of its own.
    for (int i = starNum + 1; i <= 3; ++i)
        result.get<Image>("star_" + std::to_string(i))
            .setPicture(i == 2 ? "ui/fight/wingame/starGray.png" : "ui/fight/wingame/starRightGray.png");
    createStar(1);
}

void SuttleUI::createStar(int idx) {
    if (idx > starNum) return;
    Node& star = *result["star_" + std::to_string(idx)];
    // The next star starts after 0.2 + 0.1 = 0.3, while this one still settles from 0.8 to 1.
    star.run(sequence(scaleTo(0.2, 2), scaleTo(0.1, 0.8), call([this, idx] { createStar(idx + 1); }),
                      scaleTo(0.1, 1)));
}

void introduceSuttleUI() {
    viewMgr::def.SUTTLE_UI.make = [](bool isSuccess, int starNum, viewMgr::Closed func) {
        return std::make_shared<SuttleUI>(isSuccess, starNum, std::move(func));
    };
}
}  // namespace spare
