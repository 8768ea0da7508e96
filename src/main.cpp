#include <chrono>
#include <cstdio>
#include <cstdlib>
#include <cstring>
#include <thread>

#include "Game.h"
#include "engine/data/Environment.h"
#include "engine/data/Log.h"
#include "screens/start/MessageBox.h"

namespace {
constexpr const char* usage =
    "Fifteen Flags 十五旗\n"
    "  --size WxH         size of the window (1280x720)\n"
    "  --fullscreen\n"
    "  --platform NAME    behave as on linux (usual), windows, mac, android or ios\n"
    "  --save FOLDER      where the game keeps the player's progress\n";

bool readPlatform(const char* name) {
    const std::pair<const char*, Platform> known[] = {{"linux", Platform::Linux},
                                                      {"windows", Platform::Windows},
                                                      {"mac", Platform::Mac},
                                                      {"android", Platform::Android},
                                                      {"ios", Platform::Ios}};
    for (const auto& [known_name, platform] : known)
        if (std::strcmp(name, known_name) == 0) return environment().platform = platform, true;
    return false;
}

bool readArguments(int count, char** arguments, Game::Options& options) {
    for (int i = 1; i < count; ++i) {
        const std::string_view argument = arguments[i];
        const char* value = i + 1 < count ? arguments[i + 1] : "";
        if (argument == "--fullscreen") {
            options.fullscreen = true;
            continue;
        }
        bool fine = false;
        if (argument == "--size")
            fine = std::sscanf(value, "%lfx%lf", &options.size.width, &options.size.height) == 2 &&
                   options.size.width >= 320 && options.size.height >= 240;
        else if (argument == "--platform")
            fine = readPlatform(value);
        else if (argument == "--save")
            fine = *value != 0, environment().writableDirectory = value;
        if (!fine) return false;
        ++i;
    }
    return true;
}

std::filesystem::path saveFolder() {
    if (const char* data = std::getenv("XDG_DATA_HOME"); data && *data)
        return std::filesystem::path(data) / "fifteen-flags";
    if (const char* home = std::getenv("HOME"); home && *home)
        return std::filesystem::path(home) / ".local/share/fifteen-flags";
    return environment().writableDirectory;
}

int play(const Game::Options& options) {
    Game game(options);
    using Clock = std::chrono::steady_clock;
    // A frame that took very long, such as one after the window was moved, must not make the game leap.
    constexpr double longest = 0.1;
    // Where nothing waits for the screen, or nobody looks, frames come no quicker than a screen would show
    // them.
    const std::chrono::duration<double> shortest(0.9 * game.window().frameTime());
    for (auto last = Clock::now();;) {
        std::this_thread::sleep_until(last + std::chrono::duration_cast<Clock::duration>(shortest));
        const auto now = Clock::now();
        const double passed = std::chrono::duration<double>(now - last).count();
        last = now;
        if (!game.frame(std::min(passed, longest))) return 0;
    }
}
}  // namespace

int main(int count, char** arguments) {
    environment().writableDirectory = saveFolder();
    environment().random.seed(static_cast<std::uint64_t>(environment().clock() * 1000));
    Game::Options options;
    if (!readArguments(count, arguments, options)) {
        std::fputs(usage, stderr);
        return 2;
    }
    try {
        return play(options);
    } catch (const BrokenInvariant& problem) {  // such as a data table that is not as it should be
        logError(problem.what());
        guarded([&] { showMessageBox(problem.what()); });
        return 1;
    }
}
