#pragma once
// What the game tells its developers: plain lines on the console, and the one way in which a broken invariant
// leaves the call that noticed it.

#include <functional>
#include <stdexcept>
#include <string>
#include <string_view>

void log(std::string_view line);
// From now on log() is silent: for command-line tools, whose output is their result.
void keepQuiet();
// For what should not happen: a missing picture, a broken file. In tests an error line that nobody expected
// fails the test. Any thread may call it.
void logError(std::string_view line);
// The same for a fault in a file, but only for the first: the others mostly follow from it.
void logFault(const std::string& file, const std::string& problem);
// Before the file is read anew: then its first fault is told again.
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
