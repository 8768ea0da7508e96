/*
 * Prints plain lines to stdout and errors to stderr, and counts the errors and remembers the
 * latest until a fresh start clears them. A broken invariant is thrown as an exception that
 * collects its call trace while it is being built; guarded() catches it at the edge of a callback
 * and sends it through report() to logError().
 */
#include "engine/data/Log.h"

#include <execinfo.h>

#include <cstdio>
#include <cstdlib>
#include <mutex>
#include <set>

#include "engine/data/Fresh.h"

namespace {
struct Errors {
    int count = 0;
    std::string last;
    std::set<std::string> faultyFiles;
} errors;
std::mutex writingError;  // pictures are read on several threads, and all may be broken
const Fresh fresh([] { errors = {}; });
bool isQuiet = false;

std::string callTrace() {
    void* calls[48];
    const int count = backtrace(calls, 48);
    char** names = backtrace_symbols(calls, count);
    std::string text;
    // Starts at 2 to leave out this function and the constructor that calls it. Null names leave
    // the trace empty.
    for (int i = 2; names && i < count; ++i) text.append("\n  ").append(names[i]);
    std::free(names);
    return text;
}
}  // namespace

void log(std::string_view line) {
    if (!isQuiet) std::printf("%.*s\n", static_cast<int>(line.size()), line.data());
}
void keepQuiet() { isQuiet = true; }

void logError(std::string_view line) {
    const std::lock_guard lock(writingError);
    ++errors.count;
    errors.last = line;
    // Buffered plain lines go out first, so that the error appears after them.
    std::fflush(stdout);
    std::fprintf(stderr, "Error: %.*s\n", static_cast<int>(line.size()), line.data());
}

void logFault(const std::string& file, const std::string& problem) {
    if (errors.faultyFiles.insert(file).second) logError(file + ": " + problem);
}

void forgetFaults(const std::string& file) { errors.faultyFiles.erase(file); }

int errorCount() { return errors.count; }
const std::string& lastError() { return errors.last; }

BrokenInvariant::BrokenInvariant(const std::string& message)
    : std::logic_error(message), trace_(SHOW_ERRORS ? callTrace() : "") {}

void broken(const std::string& message) { throw BrokenInvariant(message); }

// Between two lines, so that one finds it and its trace among all others.
static void report(const std::string& problem) {
    if (!SHOW_ERRORS) return;
    const std::string line(40, '-');
    log(line);
    logError(problem);
    log(line);
}

void guarded(const std::function<void()>& callback) {
    // BrokenInvariant is itself a std::exception, so its clause must come first or the trace would
    // be lost.
    try {
        callback();
    } catch (const BrokenInvariant& problem) {
        report(problem.what() + problem.trace());
    } catch (const std::exception& problem) {
        report(problem.what());
    }
}
