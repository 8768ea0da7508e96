/*
 * Checks a queue of functions that runs one a frame while it is on the stage, keeps its place when
 * taken off, and ends once it has run empty.
 */
#include "spare/Container.h"

#include <gtest/gtest.h>

#include "engine/nodes/Stage.h"

TEST(Container, DoesOneThingAFrameAndGoesOnWhereItWasTakenOff) {
    std::string done;
    const auto queue = std::make_shared<spare::Container>();
    for (const char* each : {"a", "b", "c"})
        queue->addFuncList([&, each] {
            done += each;
            // Added while b runs, so it goes behind c, which is already waiting.
            if (each == std::string("b")) queue->addFuncList([&] { done += "d"; });
        });
    stage().show(std::make_shared<Node>());
    const auto step = [&](int frames) {
        for (int i = 0; i < frames; ++i) stage().step(0.01);
        return done;
    };
    EXPECT_EQ(step(2), "") << "it is not on stage";
    stage().scene()->add(queue);
    EXPECT_EQ(step(1), "a");
    queue->remove();
    EXPECT_EQ(step(1), "a");
    stage().scene()->add(queue);
    EXPECT_EQ(step(2), "abc");
    // One frame is enough for d; the others find nothing left, and the queue is over.
    EXPECT_EQ(step(3), "abcd");
    queue->addFuncList([&] { done += "e"; });
    EXPECT_EQ(step(2), "abcd") << "too late for this time";
}
