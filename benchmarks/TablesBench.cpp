// Fights read table rows all the time: finding one and copying the largest must cost next to nothing.

#include <benchmark/benchmark.h>

#include "tables/AreaProperties.h"
#include "tables/SkillProperties.h"

static void findSkill(benchmark::State& state) {
    for (auto _ : state) benchmark::DoNotOptimize(AutoSkillProperties.find("130241"));
}
BENCHMARK(findSkill);

static void copySkill(benchmark::State& state) {
    for (auto _ : state) benchmark::DoNotOptimize(AutoSkillProperties.get("130241"));
}
BENCHMARK(copySkill);

static void copyArea(benchmark::State& state) {
    for (auto _ : state) benchmark::DoNotOptimize(AreaProperties.get("120101"));
}
BENCHMARK(copyArea);
