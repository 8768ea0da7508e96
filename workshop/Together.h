#pragma once
// Work that can be done side by side, on as many threads as builds may use here.

#include <algorithm>
#include <atomic>
#include <cstdlib>
#include <functional>
#include <future>
#include <thread>
#include <vector>

// Calls work(0) to work(count - 1). What any of them throws is thrown at the end.
inline void together(std::size_t count, const std::function<void(std::size_t)>& work) {
    const char* wish = std::getenv("CMAKE_BUILD_PARALLEL_LEVEL");
    const std::size_t threads = wish ? std::strtoul(wish, nullptr, 10) : std::thread::hardware_concurrency();
    std::atomic<std::size_t> next = 0;
    std::vector<std::future<void>> team;
    for (std::size_t i = 0; i < std::min(std::max<std::size_t>(threads, 1), count); ++i)
        team.push_back(std::async(std::launch::async, [&] {
            for (std::size_t mine = next++; mine < count; mine = next++) work(mine);
        }));
    for (std::future<void>& member : team) member.get();
}
