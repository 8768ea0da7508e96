#pragma once
// JSON text to data values and back.

#include <string>
#include <string_view>

#include "engine/data/Value.h"

struct JsonResult {
    Value value;
    std::string error;  // empty when the text was read; else what is wrong and where
};
JsonResult readJson(std::string_view text);

// Whole numbers are written without a fraction; keys keep their order. `indent` below 0 writes one line.
std::string writeJson(const Value& value, int indent = -1);
