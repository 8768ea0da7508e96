#pragma once
// What the game tells its developers: plain lines on the console, and the one way in which a broken invariant
// leaves the call that noticed it.

#include <functional>
#include <stdexcept>
#include <string>
#include <string_view>

void log(std::string_view line);
// From now on nothing but errors: for tools whose own table is read.
void keepQuiet();
// For what should not happen: a missing picture, a broken file. In tests an error line that nobody expected
// fails the test.
void logError(std::string_view line);
// The same for a fault in a file. The first one speaks for the file: what follows from it is no news.
void logFault(const std::string& file, const std::string& problem);
// It is read anew.
void forgetFaults(const std::string& file);
// How many error lines there were since the last fresh start, and the last of them.
int errorCount();
const std::string& lastError();

// Thrown by broken(); remembers the calls that led there.
class BrokenInvariant : public std::logic_error {
 public:
    explicit BrokenInvariant(const std::string& message);
    const std::string& trace() const { return trace_; }

 private:
    std::string trace_;
};

// Stops what is being done: "Map:newObject() - invalid classId x".
[[noreturn]] void broken(const std::string& message);

// Runs a callback of the game. What escapes it ends there: the frame, touch or timer that called goes on.
// Development builds report it as an error with its trace; a release build is silent.
void guarded(const std::function<void()>& callback);
