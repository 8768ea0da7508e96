/*
 * Drives the game frame by frame: input is pushed into SDL's event queue, and the frames that
 * follow read it and move the stage on by a sixtieth of a second each. Controls are looked up by
 * name in the running scene, and their places on the stage are turned into pixels for the mouse.
 * With threads on, each frame of `wait` is also measured, and the longest is kept until somebody
 * asks for it.
 */
#include "support/Player.h"

#include <SDL.h>
#include <gtest/gtest.h>

#include <algorithm>
#include <chrono>
#include <ctime>
#include <filesystem>
#include <fstream>
#include <functional>
#include <map>

#include "engine/data/Environment.h"
#include "engine/data/Fresh.h"
#include "engine/nodes/Stage.h"

namespace {
constexpr double frameLength = 1.0 / 60;

// For how long each thread of the game was ready while a busy machine worked for others, in nanoseconds.
std::map<std::string, double> timeInQueue() {
    std::map<std::string, double> queued;
    for (const auto& thread : std::filesystem::directory_iterator("/proc/self/task")) {
        double worked = 0;
        // The second number is the time spent waiting for a processor; the first is read only to
        // get past it.
        std::ifstream(thread.path() / "schedstat") >> worked >> queued[thread.path().filename()];
    }
    return queued;
}

double workTime() {
    timespec now{};
    clock_gettime(CLOCK_THREAD_CPUTIME_ID, &now);
    return static_cast<double>(now.tv_sec) * 1e3 + static_cast<double>(now.tv_nsec) / 1e6;
}

// In milliseconds: what passes by the clock, so that waiting for a disk counts, but without the time that a
// busy machine takes for others. It is never less than the work of this thread.
double lengthOf(const std::function<void()>& frame) {
    using Clock = std::chrono::steady_clock;
    auto queued = timeInQueue();
    const double worked = workTime();
    const auto begun = Clock::now();
    frame();
    double passed = std::chrono::duration<double, std::milli>(Clock::now() - begun).count();
    // A thread born during the frame is not in the earlier map and starts at 0 there, so its whole
    // waiting time is taken off.
    for (const auto& [thread, time] : timeInQueue()) passed -= (time - queued[thread]) / 1e6;
    // Several threads can wait at the same time, so the sum taken off may exceed the frame itself.
    // With 20 ms passed, 14 ms queued and 9 ms of own work the result is 9, not 6.
    return std::max(passed, workTime() - worked);
}

// Goes through the children from last to first and asks them before the node itself, so a child
// wins over a parent of the same name. An invisible node hides all that is below it.
Node* topmost(Node& node, const std::string& name) {
    if (!node.isVisible()) return nullptr;
    const auto& children = node.children();
    for (std::size_t i = children.size(); i > 0; --i)
        if (Node* found = topmost(*children[i - 1], name)) return found;
    return node.name == name ? &node : nullptr;
}
}  // namespace

bool isWhole(const Node& node) {
    const Rect place = node.placeOnStage();
    const Size screen = stage().size();
    return place.x >= 0 && place.y >= 0 && place.x + place.width <= screen.width &&
           place.y + place.height <= screen.height;
}

void startAgain() {
    // Noted before startFresh and put back after it, so that the next program finds the saved
    // files.
    const auto folder = environment().writableDirectory;
    startFresh();
    environment().writableDirectory = folder;
    environment().threads = false;
}

Player::Player(Size screen) : screen_(screen) {
    game_ = std::make_unique<Game>(Game::Options{screen, false, false});
}

Player::~Player() = default;

void Player::wait(double seconds) {
    // The small allowance keeps rounding in the sum of sixtieths from adding a frame. A part of a
    // frame counts as a whole one: 0.02 s takes two, 0 s none.
    for (double passed = 0; passed < seconds - 1e-9; passed += frameLength) {
        const auto frame = [this] {
            if (isBlind)
                game_->window().readInput(), stage().step(frameLength);
            else
                game_->frame(frameLength);
        };
        if (environment().threads)
            longest_ = std::max(longest_, lengthOf(frame));
        else
            frame();
    }
}

void Player::skip(double seconds) {
    // Input is not read here: events pushed before stay in the queue until the next `wait`.
    for (double passed = 0; passed < seconds - 1e-9; passed += frameLength) stage().step(frameLength);
}

Node& Player::waitFor(const std::string& control, double atMost) {
    for (double passed = 0; passed < atMost && !sees(control); passed += frameLength) wait(frameLength);
    // Looked up once more, because the control may have appeared in the very last frame.
    Node* found = find(control);
    EXPECT_TRUE(found) << control << " did not appear within " << atMost << " s; see "
                       << picture("missing-" + control);
    // EXPECT_TRUE only notes the failure and goes on, but a reference needs a node, so the test
    // has to end here.
    if (!found) throw std::runtime_error("nothing to go on with");
    return *found;
}

Node* Player::find(const std::string& control) const {
    return stage().scene() ? topmost(*stage().scene(), control) : nullptr;
}

Vec2 Player::pixel(Vec2 onStage) const {
    const Size size = stage().size();
    // The stage counts y from the bottom, the window from the top. On a 1280x720 stage and a
    // 2560x1440 screen, (100, 20) becomes (200, 1400).
    return {onStage.x * screen_.width / size.width, (size.height - onStage.y) * screen_.height / size.height};
}

void Player::mouse(bool down, Vec2 at) const {
    SDL_Event event{};
    event.type = down ? SDL_MOUSEBUTTONDOWN : SDL_MOUSEBUTTONUP;
    event.button.button = SDL_BUTTON_LEFT;
    event.button.x = static_cast<int>(pixel(at).x);
    event.button.y = static_cast<int>(pixel(at).y);
    SDL_PushEvent(&event);
}

void Player::moveMouse(Vec2 to) const {
    SDL_Event event{};
    event.type = SDL_MOUSEMOTION;
    event.motion.x = static_cast<int>(pixel(to).x);
    event.motion.y = static_cast<int>(pixel(to).y);
    SDL_PushEvent(&event);
}

void Player::click(const std::string& control) {
    const Node& node = waitFor(control);
    // Waits out the veil for at most 240 frames, 4 s. The control's place is worked out only
    // afterwards, since it may have moved meanwhile.
    for (int frames = 0; frames < 240 && sees("veil"); ++frames) wait(frameLength);
    click(node.toStage().apply(node.size().middle()));
}

void Player::click(Vec2 point) {
    mouse(true, point);
    // Four frames, so that the game sees the button held down before it is released.
    wait(0.05 + frameLength);
    mouse(false, point);
    wait(frameLength);
}

void Player::drag(Vec2 from, Vec2 to, double seconds) {
    mouse(true, from);
    wait(frameLength);
    for (double passed = 0; passed < seconds; passed += frameLength) {
        // The last step may overshoot and is capped at the goal: a drag of 0.04 s goes to 0.42,
        // 0.83 and then 1 of the way, not 1.25.
        moveMouse(from + (to - from) * std::min(1.0, (passed + frameLength) / seconds));
        wait(frameLength);
    }
    mouse(false, to);
    wait(frameLength);
}

void Player::press(Key key) {
    SDL_Event event{};
    event.type = SDL_KEYDOWN;
    // A key without a row here leaves the code at 0, which SDL takes for an unknown key; a new Key
    // needs its pair.
    const std::pair<Key, SDL_Keycode> codes[] = {
        {Key::Escape, SDLK_ESCAPE}, {Key::Enter, SDLK_RETURN}, {Key::One, SDLK_1}, {Key::Two, SDLK_2},
        {Key::Three, SDLK_3},       {Key::F1, SDLK_F1},        {Key::F2, SDLK_F2}, {Key::F3, SDLK_F3}};
    for (const auto& [known, code] : codes)
        if (known == key) event.key.keysym.sym = code;
    SDL_PushEvent(&event);
    wait(frameLength);
}

std::string Player::picture(const std::string& name) {
    // There is no current test outside a running one, so pictures can be taken only within a test.
    const auto* test = testing::UnitTest::GetInstance()->current_test_info();
    const auto file = std::filesystem::path(PICTURES) /
                      (std::string(test->test_suite_name()) + "." + test->name()) / (name + ".png");
    game_->window().savePicture(file);
    return file.string();
}

double Player::longestFrame() { return std::exchange(longest_, 0); }
