/*
 * Opens a window of its own with a text and a button, and runs a small frame loop until a key, the
 * button or the end of the window's input answers it. The text is measured first, because the
 * window takes its size from it.
 */
#include "screens/start/MessageBox.h"

#include <chrono>
#include <thread>

#include "engine/drawing/Window.h"
#include "engine/nodes/Stage.h"
#include "engine/widgets/Button.h"
#include "engine/widgets/Panel.h"

void showMessageBox(const std::string& wholeText) {
    std::size_t end = 0;
    // Ends at the third line break: "a\nb\nc\nd" stops at 1, 3 and 5 and leaves "a\nb\nc". With
    // fewer breaks the end is npos and the whole text stays. The loop must stop there, since npos
    // + 1 would start again at 0.
    for (int line = 0; line < 3 && end != std::string::npos; ++line) end = wholeText.find('\n', end + 1);
    const std::string text = wholeText.substr(0, end);
    constexpr double margin = 40, buttonHeight = 74;
    const TextStyle style{.size = 24, .colour = {70, 45, 30}, .width = 480};
    const Size inner = arrangeText(text, style).size;
    const Size size{inner.width + 2 * margin, inner.height + buttonHeight + 2.5 * margin};
    Window window({"Fifteen Flags 十五旗", size});
    if (!window.isSeen()) return;

    bool isAnswered = false;
    const auto page = std::make_shared<Panel>();
    page->setBackground({226, 204, 160}, {250, 238, 208});
    page->setSize(size);
    page->setScale(stage().size().width / size.width);
    page->onKey([&](Key) { return isAnswered = true; });
    Label& words = page->add(std::make_shared<Label>(text, style));
    words.setAnchor({0.5, 1});
    words.setPosition({size.width / 2, size.height - margin});
    Button& button =
        page->add(std::make_shared<Button>(Button::Faces{"ui/common/btn2.png", "ui/common/btn2_on.png"}));
    button.setTitle("好", {.size = 28, .outline = 1});
    button.setAnchor({0.5, 0});
    button.setPosition({size.width / 2, margin});
    button.onClick([&](Node&) { isAnswered = true; });
    stage().show(page);
    while (!isAnswered && window.readInput()) {
        stage().step(window.frameTime());
        window.drawStage();
        std::this_thread::sleep_for(std::chrono::duration<double>(window.frameTime()));
    }
    // The handlers of the page refer to variables of this function, so the page must not stay on
    // the stage after the return.
    stage() = Stage();
}
