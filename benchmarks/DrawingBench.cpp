// Moving sprites in a tree and building their triangles, without the driver.

#include <benchmark/benchmark.h>

#include "engine/drawing/Canvas.h"
#include "engine/drawing/Picture.h"
#include "engine/nodes/Node.h"
#include "engine/nodes/Stage.h"
#include "engine/rigs/Rig.h"

namespace {
class Dot : public Node {
 public:
    explicit Dot(const Picture& picture) : picture_(picture) { setSize(picture.size), setAnchor({0.5, 0.5}); }

 private:
    void draw(Canvas& canvas) override { canvas.draw(picture_); }
    const Picture& picture_;
};
}  // namespace

static void TenThousandSprites(benchmark::State& state) {
    const Picture picture{{40, 40}, {{nullptr, 0, 0, 1, 1, {0, 0, 40, 40}}}};
    Node scene;
    std::vector<Dot*> dots;
    for (int group = 0; group < 100; ++group) {
        Node& parent = scene.add(std::make_shared<Node>());
        for (int i = 0; i < 100; ++i) dots.push_back(&parent.add(std::make_shared<Dot>(picture)));
    }
    Canvas canvas;
    double shift = 0;
    for (auto _ : state) {
        shift += 1;
        for (std::size_t i = 0; i < dots.size(); ++i) dots[i]->setPosition({shift, static_cast<double>(i)});
        canvas.begin({1280, 720});
        scene.visit(canvas, {}, {});
        benchmark::DoNotOptimize(canvas.vertexCount());
    }
}
BENCHMARK(TenThousandSprites)->Unit(benchmark::kMillisecond);

// A crowded battle: moving 200 rigs and building their triangles, without the driver.
static void TwoHundredRigs(benchmark::State& state) {
    const auto scene = std::make_shared<Node>();
    for (int i = 0; i < 200; ++i) {
        Rig& rig = scene->add(std::make_shared<Rig>("monster/100401"));
        rig.play("Move_Side", true);
    }
    stage().show(scene);
    Canvas canvas;
    for (auto _ : state) {
        stage().step(1 / 60.0);
        canvas.begin({1280, 720});
        scene->visit(canvas, {}, {});
        benchmark::DoNotOptimize(canvas.vertexCount());
    }
    state.counters["parts"] = static_cast<double>(canvas.vertexCount() / 4);
}
BENCHMARK(TwoHundredRigs)->Unit(benchmark::kMillisecond);
