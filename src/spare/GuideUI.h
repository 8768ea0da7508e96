#pragma once
// A guide of pictures that its caller names: a frame, a title and a button.

#include "engine/widgets/Button.h"
#include "services/viewMgr.h"

namespace spare {
class GuideUI : public Node {
 public:
    // Type 1 has its button at the lower right, and what it does is up to `func`. Type 2 has a cross at the
    // upper right that closes the guide. Any other has no button.
    GuideUI(int type, const std::string& image, const std::string& titleImage, Button::Faces btnImage,
            viewMgr::Closed func = {});
};

extern viewMgr::Popup<int, std::string, std::string, Button::Faces, viewMgr::Closed> GUIDE_UI;
}  // namespace spare
