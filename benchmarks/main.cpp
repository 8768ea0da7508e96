// Prints the table of all benchmarks, and nothing else.

#include <benchmark/benchmark.h>

#include "engine/data/Log.h"

int main(int count, char** arguments) {
    keepQuiet();
    benchmark::Initialize(&count, arguments);
    benchmark::RunSpecifiedBenchmarks();
}
