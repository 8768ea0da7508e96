#pragma once
// The names and formulas in braces that make one drawing serve a family: width="{w-6}",
// fill="url(#m-{colour})".

#include <string>
#include <string_view>
#include <utility>
#include <vector>

// Names that hold for an element and all inside it; inner ones hide outer ones.
struct Names {
    const Names* outer = nullptr;
    std::vector<std::pair<std::string, std::string>> own;

    const std::string* find(std::string_view name) const;
};

// + - * / %, comparisons (1 or 0), brackets, names, and sin cos (degrees) sqrt abs floor min max pow,
// mix(a,b,t), ramp(a,b,x): 0 before a, 1 after b, smooth between; rand(i): 0 to 1, always the same for an i.
double formula(std::string_view text, const Names& names);
// Replaces every {name} or {formula}.
std::string filled(std::string_view text, const Names& names);
std::string shortNumber(double value);
