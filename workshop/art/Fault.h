#pragma once
// What an artist has to mend: one line that names the file, the line and the fault.

#include <stdexcept>
#include <string>

struct Fault : std::runtime_error {
    Fault(const std::string& file, int line, const std::string& what)
        : std::runtime_error(file + ":" + std::to_string(line) + ": " + what) {}
    using std::runtime_error::runtime_error;
};
