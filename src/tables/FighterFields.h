/*
 * Lists once the members that several kinds of table row have in common, so that each row type
 * need not repeat them. Both functions are templates over the row type because a member pointer
 * such as &Row::name has to fit the Fields<Row> it is added to. addWalkerFields() calls
 * addFighterFields() first, so a table of walkers calls just the one and then adds its own fields.
 */
#pragma once
// The fields of a Fighter, for the field lists of the four tables whose rows begin with one.

#include "tables/Fields.h"
#include "tables/Fighter.h"

template <class Row>
void addFighterFields(Fields<Row>& row) {
    row.may("name", &Row::name);
    row.may("maxHp", &Row::maxHp);
    row.may("attack", &Row::attack);
    row.may("armor", &Row::armor);
    row.may("reduceDamage", &Row::reduceDamage);
    row.may("addReduceDamage", &Row::addReduceDamage);
    row.may("critical", &Row::critical);
    row.may("criticalPower", &Row::criticalPower);
    row.may("suckHp", &Row::suckHp);
    row.may("fireRange", &Row::fireRange);
    row.may("bulletType", &Row::bulletType);
    row.may("trajectory", &Row::trajectory);
    row.may("enemyType", &Row::enemyType);
    row.may("fireOffsetX", &Row::fireOffsetX);
    row.may("fireOffsetY", &Row::fireOffsetY);
    row.may("fireOffsetX_L", &Row::fireOffsetX_L);
    row.may("fireOffsetY_L", &Row::fireOffsetY_L);
    row.may("sound_farAttack", &Row::sound_farAttack);
    row.may("AIskill", &Row::AIskill);
    row.may("passiveSkill", &Row::passiveSkill);
}

// Those that walk: heroes, soldiers and monsters.
template <class Row>
void addWalkerFields(Fields<Row>& row) {
    addFighterFields(row);
    row.need("dodge", &Row::dodge);
    // addFighterFields() has listed this key with may() already; for those that walk it is listed
    // again, with need().
    row.need("reduceDamage", &Row::reduceDamage);
    row.need("speed", &Row::speed);
    row.need("walkLayer", &Row::walkLayer);
    row.need("fireVision", &Row::fireVision);
    row.may("cooldown1", &Row::cooldown1);
    row.may("cooldown2", &Row::cooldown2);
    row.may("sound_attack", &Row::sound_attack);
    row.may("maxMP", &Row::maxMP);
    row.may("restoreMP", &Row::restoreMP);
}
