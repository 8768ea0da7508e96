/*
 * Reads the small forms that are written as plain lists. The order of the arguments to readParts()
 * is the order of the parts in the data, so swapping two of them changes the file format.
 */
#include "tables/Forms.h"

#include "tables/Fields.h"

std::string readForm(const Value& value, Power& place) {
    return readParts(value, place.x, place.source, place.y);
}
std::string readForm(const Value& value, StateChance& place) {
    return readParts(value, place.chance, place.buff);
}
std::string readForm(const Value& value, SkillTrigger& place) {
    return readParts(value, place.kind, place.value, place.skill);
}
std::string readForm(const Value& value, Words& place) { return readParts(value, place.CN, place.EN); }
