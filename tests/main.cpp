// Every test starts fresh, and fails when the log got an error line that it did not ask for.

#include <SDL.h>
#include <gtest/gtest.h>
#include <unistd.h>

#include "engine/data/Environment.h"
#include "engine/data/Fresh.h"
#include "engine/data/Log.h"
#include "support/Expected.h"

int expectedErrors = 0;

namespace {
class FreshStart : public testing::EmptyTestEventListener {
    void OnTestStart(const testing::TestInfo&) override {
        startFresh();
        expectedErrors = 0;
        // Of this process alone: several checkouts may run the same test.
        folder_ = std::filesystem::temp_directory_path() / ("fifteen-flags-" + std::to_string(getpid()));
        std::filesystem::remove_all(folder_);
        environment().writableDirectory = folder_;
        environment().threads = false;
    }
    void OnTestEnd(const testing::TestInfo&) override {
        EXPECT_EQ(errorCount(), expectedErrors) << "last error line: " << lastError();
        std::filesystem::remove_all(folder_);
    }
    std::filesystem::path folder_;
};
}  // namespace

int main(int count, char** arguments) {
    SDL_SetHint(SDL_HINT_NO_SIGNAL_HANDLERS, "1");  // else a plain kill would only ask the game to close
    testing::InitGoogleTest(&count, arguments);
    testing::UnitTest::GetInstance()->listeners().Append(new FreshStart);
    return RUN_ALL_TESTS();
}
