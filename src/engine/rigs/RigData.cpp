#include "engine/rigs/RigData.h"

#include <algorithm>
#include <map>

#include "engine/data/Files.h"
#include "engine/data/Fresh.h"
#include "engine/data/Json.h"
#include "engine/data/Log.h"
#include "engine/data/Shapes.h"
#include "engine/drawing/Picture.h"

namespace {
std::map<std::string, std::shared_ptr<const RigData>, std::less<>> known;
const Fresh fresh([] { known.clear(); });

constexpr std::pair<const char*, float Stance::*> values[] = {
    {"rotation", &Stance::rotation}, {"x", &Stance::x},           {"y", &Stance::y},
    {"scaleX", &Stance::scaleX},     {"scaleY", &Stance::scaleY}, {"opacity", &Stance::opacity}};

RigData::Look look(const Value& entry) {
    if (!entry.has("picture")) return {};
    return {&picture(entry["picture"].text()), pointOf(entry["pivot"])};
}

template <class List>
int indexOf(const List& list, std::string_view name) {
    const auto found = std::ranges::find(
        list, name, [](auto& entry) -> auto& { return entry.name; });
    return found == list.end() ? -1 : static_cast<int>(found - list.begin());
}

void readParts(const Value& entries, RigData& data) {
    for (const Value& entry : entries.list()) {
        data.parts.push_back({entry["name"].text(), -1, pointOf(entry["joint"]), look(entry)});
        data.rest.push_back({static_cast<float>(entry["rotation"].number())});
    }
    std::vector<bool> hung(data.parts.size());
    for (std::size_t round = 0; round < data.parts.size(); ++round)
        for (std::size_t i = 0; i < data.parts.size(); ++i) {
            const int parent = data.parts[i].parent = data.part(entries[i]["parent"].text());
            if (hung[i] || (parent >= 0 && !hung[static_cast<std::size_t>(parent)])) continue;
            hung[i] = true;
            data.parentsFirst.push_back(static_cast<int>(i));
        }
}

RigData::Animation readAnimation(const std::string& name, const Value& entry, const RigData& data) {
    RigData::Animation made{name, entry["length"].number(), {}, {}, {}, {}};
    for (const Value& track : entry["tracks"].list())
        for (const auto& [key, value] : values) {
            const Value& given = track[key];
            if (given.isNothing()) continue;
            const std::size_t first = made.samples.size();
            if (given.isNumber()) made.samples.push_back(static_cast<float>(given.number()));
            for (const Value& sample : given.list())
                made.samples.push_back(static_cast<float>(sample.number()));
            made.lines.push_back(
                {data.part(track["part"].text()), value, first, made.samples.size() - first});
        }
    for (const Value& event : entry["events"].list())
        made.events.push_back({event["time"].number(), event["name"].text()});
    std::ranges::stable_sort(made.events, {}, &RigData::Event::time);
    for (const Value& change : entry["pictures"].list())
        made.changes.push_back({change["time"].number(), data.part(change["part"].text()), look(change)});
    std::erase_if(made.lines, [](auto& line) { return line.part < 0 || line.count == 0; });
    std::erase_if(made.changes, [](auto& change) { return change.part < 0; });
    return made;
}

std::shared_ptr<const RigData> read(const std::string& name) {
    auto data = std::make_shared<RigData>();
    const std::string file = "rigs/" + name + ".json";
    const auto text = readResource(file);
    if (!text) return log("no rig " + name), data;
    const JsonResult read = readJson(*text);
    if (!read.error.empty()) return logError(file + ": " + read.error), data;
    data->size = sizeOf(read.value["size"]);
    readParts(read.value["parts"], *data);
    for (const auto& [animation, entry] : read.value["animations"].record())
        if (entry["length"].number() > 0)
            data->animations.push_back(readAnimation(animation, entry, *data));
        else
            logError(file + ": " + animation + " has no length");
    return data;
}
}  // namespace

int RigData::part(std::string_view name) const { return indexOf(parts, name); }
int RigData::animation(std::string_view name) const { return indexOf(animations, name); }

std::shared_ptr<const RigData> rigData(std::string_view name) {
    const std::string_view bare = name.substr(0, name.find('.'));
    if (const auto found = known.find(bare); found != known.end()) return found->second;
    return known[std::string(bare)] = read(std::string(bare));
}
