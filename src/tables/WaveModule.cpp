#include "tables/WaveModule.h"

#include "engine/data/Files.h"
#include "engine/data/Log.h"
#include "tables/Fields.h"
#include "tables/LevelModule.h"

namespace {
using Problems = std::vector<std::string>;

const Fields<WaveGroup> groupFields([](auto& group) {
    group.need("num", &WaveGroup::num);
    group.need("delayTime", &WaveGroup::delayTime);
    group.need("intervalTime", &WaveGroup::intervalTime);
    group.need("resourceId", &WaveGroup::resourceId);
    group.need("pathId", &WaveGroup::pathId);
    group.need("deadGold", &WaveGroup::deadGold);
});
const Fields<Wave> waveFields([](auto& wave) {
    wave.need("delayTime", &Wave::delayTime);
    wave.need("award", &Wave::award);
});
const Fields<WaveModule> moduleFields([](auto& module) {
    module.need("heroUpLevelLimit", &WaveModule::heroUpLevelLimit);
    module.need("heroAddExp", &WaveModule::heroAddExp);
    module.need("addMonsterHp", &WaveModule::addMonsterHp);
});

// Takes "round:1" to "round:total" and `total` itself out of a record, so that only plain fields stay.
std::vector<Value> takeNumbered(Value& record, const std::string& name, const std::string& where,
                                Problems& problems) {
    std::vector<Value> taken;
    const int total = record["total"].integer(-1);
    if (total < 0) problems.push_back(where + "total: missing");
    record.erase("total");
    if (total > static_cast<int>(record.size())) {
        problems.push_back(where + "total: " + std::to_string(total) + ", but there are fewer");
        return taken;
    }
    for (int number = 1; number <= total; ++number) {
        const std::string key = name + std::to_string(number);
        if (!record.has(key)) problems.push_back(where + key + ": missing");
        taken.push_back(record[key]);
        record.erase(key);
    }
    return taken;
}

void note(const Problems& found, const std::string& where, Problems& problems) {
    for (const std::string& problem : found) problems.push_back(where + problem);
}

Wave readWave(Value record, const std::string& where, Problems& problems) {
    Wave wave;
    const std::vector<Value> groups = takeNumbered(record, "sub_round:", where, problems);
    note(waveFields.read(record, &wave), where, problems);
    for (const Value& group : groups) {
        WaveGroup& added = wave.groups.emplace_back();
        note(groupFields.read(group, &added), where + "sub_round:" + std::to_string(wave.groups.size()) + " ",
             problems);
    }
    return wave;
}
}  // namespace

WaveModule readWaveModule(const Value& module, Problems& problems) {
    WaveModule read;
    Value objects = module["objects"];
    const std::vector<Value> waves = takeNumbered(objects, "round:", "", problems);
    note(moduleFields.read(objects, &read), "", problems);
    for (const Value& wave : waves)
        read.waves.push_back(
            readWave(wave, "round:" + std::to_string(read.waves.size() + 1) + " ", problems));
    return read;
}

WaveModule loadWaveModule(const std::string& name) {
    forgetFaults(name);
    const auto text = readResource(levelModuleFile(name));
    const LevelModuleResult module = text ? readLevelModule(*text) : LevelModuleResult{{}, "no such file"};
    Problems problems;
    WaveModule waves;
    if (module.error.empty())
        waves = readWaveModule(module.value, problems);
    else
        problems.push_back(module.error);
    if (problems.empty()) return waves;
    constexpr std::size_t most = 5;  // one line for each file, whatever is wrong with it
    std::string line = problems.front();
    for (std::size_t i = 1; i < std::min(problems.size(), most); ++i) line += "; " + problems[i];
    if (problems.size() > most) line += "; and " + std::to_string(problems.size() - most) + " more";
    logFault(name, line);
    return waves;
}
