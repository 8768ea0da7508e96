// Everything that ships is whole: every table can be read, and whatever a row names is there, down to the
// last picture, sound and animation. What levels and screens reach must be; what rows need that nothing uses
// yet is printed as a work list:  build/test/test-tables --gtest_filter='Resources.*'

#include <gtest/gtest.h>

#include <cstdio>
#include <deque>
#include <set>

#include "engine/data/Log.h"
#include "tables/References.h"
#include "tables/Tables.h"

TEST(Resources, TablesAreAsTheyShouldBe) {
    for (const AnyTable& table : allTables) {
        try {
            table.load();
        } catch (const BrokenInvariant& problem) {
            ADD_FAILURE() << problem.what();
        }
    }
}

namespace {
using Name = References::Name;

class Walk {
 public:
    // What is missing or wrong, by sort and by the first who needs it.
    std::map<std::string, std::map<std::string, std::vector<std::string>>> faults;

    void from(const std::vector<Name>& names, const std::string& who) {
        for (const Name& name : names)
            if (seen_.insert(name).second) open_.push_back({name, who});
        while (!open_.empty()) {
            const auto [name, needer] = open_.front();
            open_.pop_front();
            visit(name, needer);
        }
    }

 private:
    void visit(const Name& name, const std::string& needer) {
        References needs;
        const std::string self = name.sort + " " + name.name;
        if (!sorts().at(name.sort).follow(name.name, needs)) faults[name.sort][needer].push_back(name.name);
        if (!needs.faults.empty()) faults["fault"][self] = needs.faults;
        for (const Name& next : needs.names)
            if (seen_.insert(next).second) open_.push_back({next, self});
    }

    std::set<Name> seen_;
    std::deque<std::pair<Name, std::string>> open_;
};

void print(const char* title, const std::string& sort,
           const std::map<std::string, std::vector<std::string>>& missing) {
    std::size_t count = 0;
    for (const auto& [needer, names] : missing) count += names.size();
    std::printf("%s: %zu x %s\n", title, count, sort.c_str());
    for (const auto& [needer, names] : missing) {
        std::printf("    %s:", needer.c_str());
        for (const std::string& name : names) std::printf("  %s", name.c_str());
        std::printf("\n");
    }
}
}  // namespace

TEST(Resources, WhateverIsNamedIsThere) {
    Walk walk;
    walk.from(beginnings().names, "players begin here");
    for (const auto& [sort, missing] : walk.faults) {
        ADD_FAILURE() << "missing or wrong, of sort " << sort;
        print("MISSING", sort, missing);
    }

    walk.faults.clear();
    for (const auto& [name, sort] : sorts()) {
        std::vector<Name> all;
        if (sort.all)
            for (const std::string& each : sort.all()) all.push_back({name, each});
        walk.from(all, "nobody yet");
    }
    for (const auto& [sort, missing] : walk.faults) print("For rows that nothing uses yet", sort, missing);
}
