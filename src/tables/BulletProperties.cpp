/*
 * Reads the table of projectiles and strikes, with a check that the field list alone cannot make:
 * which fields a row needs depends on its bulletType. So the list demands bulletType only, and
 * rules looks in the data for the rest. changeBullet later alters single fields of a row by the
 * same list, without asking rules again.
 */
#include "tables/BulletProperties.h"

#include "engine/data/Log.h"
#include "tables/TableFile.h"

namespace {
const Fields<BulletRow> fields([](auto& row) {
    row.need("bulletType", &BulletRow::bulletType);
    row.may("delay", &BulletRow::delay);
    row.may("bulletImages", &BulletRow::bulletImages);
    row.may("hitImages", &BulletRow::hitImages);
    row.may("bombImages", &BulletRow::bombImages);
    row.may("bombSound", &BulletRow::bombSound);
    row.may("flyTime", &BulletRow::flyTime);
    row.may("flySpeed", &BulletRow::flySpeed);
    row.may("isRotateSelf", &BulletRow::isRotateSelf);
    row.may("trajectory", &BulletRow::trajectory);
    row.may("blastRadius", &BulletRow::blastRadius);
    row.may("blastNumber", &BulletRow::blastNumber);
    row.may("jumpNumber", &BulletRow::jumpNumber);
    row.may("jumpDistance", &BulletRow::jumpDistance);
    row.may("jumpReduce", &BulletRow::jumpReduce);
    row.may("returnTime", &BulletRow::returnTime);
    row.may("dartRadius", &BulletRow::dartRadius);
    row.may("diffuseRadius", &BulletRow::diffuseRadius);
    row.may("diffuseNumber", &BulletRow::diffuseNumber);
    row.may("dropHeight", &BulletRow::dropHeight);
    row.may("dropAngle", &BulletRow::dropAngle);
    row.may("dropSpeed", &BulletRow::dropSpeed);
    row.may("dropInterval", &BulletRow::dropInterval);
    row.may("dropWave", &BulletRow::dropWave);
    row.may("diffRadius", &BulletRow::diffRadius);
    row.may("dropRadius", &BulletRow::dropRadius);
    row.may("dropNumber", &BulletRow::dropNumber);
    row.may("moveTime", &BulletRow::moveTime);
    row.may("moveSpeed", &BulletRow::moveSpeed);
    row.may("laserRadius", &BulletRow::laserRadius);
});

std::vector<std::string> rules(const Value& row) {
    using Names = std::vector<const char*>;
    // The place in this list is the bulletType. Place 0 is a filler, since types start at 1, and
    // place 7, DIRECT, needs nothing more. A new type needs an entry here and a higher upper bound
    // below.
    static const std::vector<Names> neededBy = {
        {},
        {"flyTime", "bulletImages"},
        {"flyTime", "bulletImages", "blastRadius", "blastNumber"},
        {"bulletImages", "jumpNumber", "jumpDistance", "jumpReduce"},
        {"bulletImages", "flySpeed", "flyTime", "returnTime", "dartRadius"},
        {"bulletImages", "diffuseRadius", "diffuseNumber"},
        {"bulletImages", "bombImages", "dropHeight", "dropAngle", "dropSpeed", "dropInterval", "dropWave",
         "diffRadius", "dropRadius", "dropNumber"},
        {},
        {"bulletImages", "hitImages", "moveTime", "moveSpeed", "laserRadius"},
        {"bulletImages", "flySpeed"},
        {"bulletImages", "flySpeed", "trajectory", "jumpNumber", "jumpDistance", "jumpReduce"},
    };
    const int type = row["bulletType"].integer();
    // Keeps the index below inside the list: 11 would read past its end.
    if (type < BulletType::ARROW || type > BulletType::JUMP) return {"bulletType: from 1 to 10"};
    std::vector<std::string> problems;
    // Presence in the data counts, not the value: a DART with returnTime 0 passes, one without it
    // is reported together with its other gaps.
    for (const char* field : neededBy[type])
        if (!row.has(field)) problems.push_back(field + std::string(": missing for this bulletType"));
    return problems;
}
}  // namespace

constinit const Table<BulletRow> BulletProperties([] {
    return readTable("BulletProperties", fields, rules);
});

void changeBullet(BulletRow& bullet, const Value& changes) {
    // With [1, 12000] a blastRadius of 50 becomes 60; with [1, 15000] a blastNumber of 3 becomes
    // 4, since 4.5 is rounded down. A text or flag is simply replaced.
    for (const auto& [field, change] : changes.record())
        if (std::string problem = fields.change(&bullet, field, change); !problem.empty())
            broken("changeBullet() - " + field + ": " + problem);
}
