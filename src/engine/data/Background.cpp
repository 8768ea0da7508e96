#include "engine/data/Background.h"

#include <chrono>
#include <future>
#include <list>

#include "engine/data/Environment.h"
#include "engine/data/Fresh.h"
#include "engine/data/Log.h"

namespace {
struct Job {
    std::future<void> work;
    std::function<void()> done;
};
std::list<Job> jobs;
const Fresh fresh([] { jobs.clear(); });
}  // namespace

void inBackground(std::function<void()> work, std::function<void()> done) {
    const auto how = environment().threads ? std::launch::async : std::launch::deferred;
    jobs.push_back({std::async(how, [work = std::move(work)] { guarded(work); }), std::move(done)});
}

void finishBackground() {
    using Clock = std::chrono::steady_clock;
    constexpr auto enoughForAFrame = std::chrono::milliseconds(8);
    const auto begun = Clock::now();
    std::list<Job> ready;
    for (auto job = jobs.begin(); job != jobs.end();) {
        const auto next = std::next(job);
        if (job->work.wait_for(std::chrono::seconds(0)) != std::future_status::timeout)
            ready.splice(ready.end(), jobs, job);
        job = next;
    }
    while (!ready.empty()) {
        Job job = std::move(ready.front());
        ready.pop_front();
        job.work.get();
        guarded(job.done);
        if (environment().threads && Clock::now() - begun > enoughForAFrame) break;
    }
    jobs.splice(jobs.begin(), ready);
}
