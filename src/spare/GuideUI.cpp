/*
 * Puts a frame and a title on the page of "GuideStudio", and a button for types 1 and 2.
 */
#include "spare/GuideUI.h"

#include "engine/widgets/Image.h"
#include "spare/Layouts.h"

namespace spare {
viewMgr::Popup<int, std::string, std::string, Button::Faces, viewMgr::Closed> GUIDE_UI{
    {.name = "guideui", .showType = viewMgr::showType::DEFAULT},
    [](int type, const std::string& image, const std::string& title, Button::Faces button,
       viewMgr::Closed func) {
        return std::make_shared<GuideUI>(type, image, title, std::move(button), std::move(func));
    }};

GuideUI::GuideUI(int type, const std::string& image, const std::string& titleImage, Button::Faces btnImage,
                 viewMgr::Closed func) {
    name = "GuideUI";
    Node& page = add(openLayout("GuideStudio").root());
    const Size frame = page.add(std::make_shared<Image>(image)).size();
    Node& title = page.add(std::make_shared<Image>(titleImage));
    // Measured from the middle: a frame 600 high and a title 100 high give 250, which puts their
    // upper edges together.
    title.setPosition({0, (frame.height - title.size().height) / 2});
    if (type != 1 && type != 2) return;
    Button& button = page.add(std::make_shared<Button>(std::move(btnImage)));
    button.name = "close";
    const double up = (frame.height - button.size().height) / 2;
    button.setPosition({frame.width / 2 + 50, type == 1 ? -up : up});
    // Takes the place of what the caller gave, which is not called for type 2.
    if (type == 2) func = [this] { remove(); };
    // An empty function is not attached, as calling it would throw.
    if (func) button.onClick([func = std::move(func)](Node&) { func(); });
}
}  // namespace spare
