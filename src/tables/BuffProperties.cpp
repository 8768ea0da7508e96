/*
 * Reads the buff table into typed rows. The field list gives the form of each field and says
 * whether it must be there; the structs with several parts have their readForm here, chosen by the
 * type of the member. Forms such as impact are read by place in a list, addData and weakness by
 * name. The same list later changes single fields of a buff through replaceFields.
 */
#include "tables/BuffProperties.h"

#include "tables/TableFile.h"

static std::string readForm(const Value& value, PowerChance& place) {
    return readParts(value, place.chance, place.power.x, place.power.source, place.power.y);
}
static std::string readForm(const Value& value, BeatingPower& place) {
    return readParts(value, place.power.x, place.power.source, place.power.y, place.beats);
}
// [3, 15000, source, 20, 2] means up to 3 victims, 1.5 times the source plus 20, and attack type
// 2. All five entries must be there.
static std::string readForm(const Value& value, Impact& place) {
    return readParts(value, place.victims, place.power.x, place.power.source, place.power.y,
                     place.attackType);
}
static std::string readForm(const Value& value, Weakness& place) {
    static const Fields<Weakness> parts([](auto& row) {
        row.need("to", &Weakness::to);
        row.need("more", &Weakness::more);
    });
    return parts.readInner(value, place);
}
static std::string readForm(const Value& value, BuffFlags& place) {
    static const Fields<BuffFlags> flags([](auto& row) {
        row.may("coma", &BuffFlags::coma);
        row.may("forbidFly", &BuffFlags::forbidFly);
        row.may("disappear", &BuffFlags::disappear);
        row.may("isHide", &BuffFlags::isHide);
        row.may("forbidStealth", &BuffFlags::forbidStealth);
    });
    return flags.readInner(value, place);
}

namespace {
const Fields<BuffRow> fields([](auto& row) {
    row.need("occupied", &BuffRow::occupied);
    row.may("level", &BuffRow::level);
    row.need("retainTime", &BuffRow::retainTime);
    row.need("buffType", &BuffRow::buffType);
    row.may("buffData", &BuffRow::buffData);
    row.may("addData", &BuffRow::addData);
    row.may("stateAttack", &BuffRow::stateAttack);
    row.may("attackType", &BuffRow::attackType);
    row.may("absorbShield", &BuffRow::absorbShield);
    row.may("reboundAttack", &BuffRow::reboundAttack);
    row.may("impact", &BuffRow::impact);
    row.may("weakness", &BuffRow::weakness);
    row.may("effect", &BuffRow::effect);
});
}  // namespace

constinit const Table<BuffRow> BuffProperties([] { return readTable("BuffProperties", fields); });

// Flags that a new addData leaves out keep what the buff had, while buffData and stateAttack are
// built anew.
void replaceFields(BuffRow& buff, const Value& changes) { fields.replace(buff, changes); }
