// What heroes, soldiers, monsters and towers need: skills, shots, sounds, and a body that can do what they
// do.

#include <cmath>

#include "tables/BulletProperties.h"
#include "tables/HeroProperties.h"
#include "tables/MonsterProperties.h"
#include "tables/References.h"
#include "tables/SkillProperties.h"
#include "tables/SoldierProperties.h"
#include "tables/StaticObjectsProperties.h"
#include "tables/TowerObjectsProperties.h"
#include "tables/TowerProperties.h"

using std::string;

namespace {
// What walkers, standing soldiers and towers have in common. Skills are gathered from two places,
// the triggers and the attack modes, and then checked alike.
void fighter(const Fighter& row, References& to) {
    to("bullet", row.bulletType);
    to.sound(row.sound_attack);
    to.sound(row.sound_farAttack);
    for (const string& passive : row.passiveSkill) to("skill", passive);
    std::vector<string> skills;
    for (const SkillTrigger& trigger : row.AIskill) skills.push_back(trigger.skill);
    // "1" is not the id of a skill; every other attack mode is looked up as one.
    for (const string& attack : row.attackMode)
        if (attack != "1") skills.push_back(attack);
    for (const string& id : skills) {
        to("skill", id);
        const SkillRow* known = AutoSkillProperties.find(id);
        // The id has been asked for above; without its row there is no action whose animation
        // could be checked.
        if (!known) continue;
        const string& cast = known->roleAction;
        // These two actions need only the animation itself, the others also a "fire" in it. A
        // skill without an action needs neither.
        const bool strikes = cast != "Impact" && cast != "DeliverSkill_01";
        if (!cast.empty()) to.animation(row.mainID, cast, strikes ? "fire" : "");
    }
    // What comes out of a dying unit comes at the "fire" of its death.
    for (const SkillTrigger& trigger : row.AIskill) {
        const SkillRow* known = AutoSkillProperties.find(trigger.skill);
        if (trigger.kind == 1 && trigger.value == 0 && known && known->callUnit)
            to.animation(row.mainID, "Death", "fire");
    }
}

// Two that fight stand edge to edge, their middles at different heights. Whose reach is too short for that
// stands there and never strikes.
void reaches(const Fighter& own, const string& other, References& to) {
    const StaticObjectRow* mine = StaticObjectsProperties.find(own.mainID);
    const StaticObjectRow* theirs = StaticObjectsProperties.find(other);
    // Without both bodies there is nothing to measure. For walkers the missing body is asked for
    // separately.
    if (!mine || !theirs) return;
    // With a radius of 30, offsets in x of 5 and -5 and in y of 0 and 20, this is 30 + 10 + 25 =
    // 65. A fireRange of 65 is enough, 64 is a fault.
    const double needed = mine->radius + std::abs(mine->radiusOffsetX - theirs->radiusOffsetX) +
                          1.25 * std::abs(mine->radiusOffsetY - theirs->radiusOffsetY);
    if (own.fireRange < needed)
        to.fault("fireRange is too short for " + other + ": " + std::to_string(needed));
}
void canFight(const Fighter& friendly, const MonsterRow& enemy, References& to) {
    // Friends on layer 2 meet every enemy, those on layer 1 all but enemies on layer 2, and the
    // rest none.
    const bool meet = friendly.walkLayer == 2 || (friendly.walkLayer == 1 && enemy.walkLayer != 2);
    const bool flees = enemy.AImode == 1 || enemy.AImode == 5;
    if (!meet || flees) return;
    // Checked both ways, because the two have their own ranges and radii: one may reach while the
    // other does not.
    reaches(friendly, enemy.mainID, to);
    reaches(enemy, friendly.mainID, to);
}

// Heroes, soldiers and monsters stand on the map with a body.
void walker(const Fighter& row, References& to) {
    fighter(row, to);
    to("body", row.mainID);
    for (const char* name : {"Idle", "Move_Side", "Coma"}) to.animation(row.mainID, name);
    to.animation(row.mainID, "Death", "end");
}
}  // namespace

// False means that there is no such row, and then nothing is asked for. True says only that the
// row exists; whatever it lacks is left to `to`. The other functions here keep to the same rule.
bool needs::hero(const string& id, References& to) {
    const HeroRow* row = HeroProperties.find(id);
    if (!row) return false;
    walker(*row, to);
    to.animation(id, "Attack_01", "fire");
    // A fireVision of 80 stands for a hero without a far attack.
    if (row->fireVision != 80) to.animation(id, "Attack_Far", "fire");
    for (const char* name : {"Dance", "Relive"}) to.animation(id, name, "end");
    to.sound(row->sound_battle);
    to.sound(row->sound_advance);
    // The three entries are told apart by their position: the first is a manual skill, the other
    // two are ordinary ones. Changing their order changes what is looked up.
    to.family("manual skill", row->activeOrder[0], 5);
    to.family("skill", row->activeOrder[1], 4);
    to.family("skill", row->activeOrder[2], 3);
    // The level is appended to the id: for a hero 1001 the keys run from 10011 to 10015.
    for (int level = 1; level <= 5; ++level) to("growth", id + std::to_string(level));
    to("way to a hero", id);
    for (const char* ending : {".png", "hui.png"}) to.picture("ui/Icons/heroIcon/" + id + ending);
    to.picture("ui/Icons/bigIcon/" + id + ".png");
    to.picture("ui/hall/heroHome/heroName/" + id + "_CN.png");
    to.picture("ui/hall/heroHome/fivePoint/" + id + ".png");
    to.picture("ui/common/name_" + id + ".png");
    to.picture("ui/fight/heroControl/" + id + "_LvImg.png");
    return true;
}

bool needs::soldier(const string& id, References& to) {
    const SoldierRow* row = SoldierProperties.find(id);
    if (!row) return false;
    // Not through `walker`, which would ask for walking and coma even of soldiers that stand
    // still.
    fighter(*row, to);
    to("body", id);
    to.animation(id, "Idle");
    to.animation(id, "Death", "end");
    // A soldier without speed needs no walk, coma or close attack. The monsters' check of reach
    // leaves it out as well.
    if (row->speed == 0) return true;
    for (const char* name : {"Move_Side", "Coma"}) to.animation(id, name);
    to.animation(id, "Attack_01", "fire");
    return true;
}

bool needs::monster(const string& id, References& to) {
    const MonsterRow* row = MonsterProperties.find(id);
    if (!row) return false;
    walker(*row, to);
    to.sound(row->sound_dead);
    // Modes 1 and 5 never strike, 2 and 3 shoot. Shooters are not among those that flee, so they
    // need the close attack as well as the far one.
    const bool flees = row->AImode == 1 || row->AImode == 5, shoots = row->AImode == 2 || row->AImode == 3;
    if (!flees) to.animation(id, "Attack_01", "fire");
    if (shoots) to.animation(id, "Attack_Far", "fire");
    if (row->restCD) to.animation(id, "Boss_Rest");
    if (row->walkLayer == 3)
        for (const char* name : {"Special_01", "Special_02"}) to.animation(id, name, "end");
    // Monsters whose id begins with 1006 have no card, so none is asked for.
    if (!id.starts_with("1006")) to("monster card", id);
    // Equal values are a fault too: a shooter has to see farther than it reaches.
    if (shoots && row->fireVision <= row->fireRange) to.fault("fireVision is not above fireRange");
    if (row->speed <= 0) to.fault("never leaves, so that the battle never ends");
    // Pairs are checked from the monster's side only; needs::hero and needs::soldier do not repeat
    // it. A changed range of a hero can therefore show up as a fault while a monster is checked.
    for (const auto& [heroId, hero] : HeroProperties.all()) canFight(hero, *row, to);
    for (const auto& [soldierId, soldier] : SoldierProperties.all())
        if (soldier.speed > 0) canFight(soldier, *row, to);
    return true;
}

// Encyclopedia and the card of a new monster.
bool needs::monsterCard(const string& id, References& to) {
    // Pictures alone make no card: the id must belong to a monster in the table.
    if (!MonsterProperties.find(id)) return false;
    to.picture("ui/Icons/monsterIcon/" + id + ".jpg");
    to.picture("ui/Icons/monsterIcon/big/" + id + ".jpg");
    return true;
}

bool needs::tower(const string& id, References& to) {
    const TowerRow* row = TowerProperties.find(id);
    if (!row) return false;
    fighter(*row, to);
    // Towers share the object whose sixth digit is 1: 160123 looks for 160121. Those that begin
    // with 1604 have one each.
    to("tower object", id.starts_with("1604") ? id : id.substr(0, 5) + "1");
    for (const string& talent : row->towerTalent) to("talent", talent);
    for (const SoldierPrice& price : row->soldiers) {
        to("soldier", price.soldier);
        to.picture("ui/fight/soldierTower/" + price.soldier + ".png");
    }
    // A tower with soldiers is done here: it needs no card or view of its own, nor a choice of
    // targets, which the last check would otherwise demand.
    if (!row->soldiers.empty()) return true;
    to("tower card", id);
    to.picture("tower/" + id + "_View.png");
    // Levels 2 and 3 have no picture of their own in this folder.
    if (row->level != 2 && row->level != 3) to.picture("ui/fight/tower/" + id + ".png");
    if (row->enemyType.empty() || row->atkPriority.empty()) to.fault("shoots at nobody");
    return true;
}

bool needs::towerCard(const string& id, References& to) {
    if (!TowerProperties.find(id)) return false;
    to.picture("ui/Icons/towerIcon/" + id + ".png");
    to.picture("ui/Icons/towerIcon/big/" + id + ".jpg");
    return true;
}

bool needs::towerObject(const string& id, References& to) {
    const TowerObjectRow* row = TowerObjectsProperties.find(id);
    if (!row) return false;
    const bool isMagicOrArrow = id.starts_with("1601") || id.starts_with("1603");
    // The ending decides: a png is a picture, a csb holds animations, and anything else is passed
    // over.
    for (const string& view : row->imageName.items) {
        if (view.ends_with("png")) to.picture(view);
        if (!view.ends_with("csb")) continue;
        // Has to come before the numbered animations, since these objects have a single "Idle" and
        // no attack.
        if (id.starts_with("1604")) {
            to("animation", view + " Idle");
            continue;
        }
        to("animation", view + " Idle_01");
        to("animation", view + " Attack_Far_01 fire");
        if (!isMagicOrArrow) continue;  // cannons have no back
        to("animation", view + " Idle_02");
        to("animation", view + " Attack_Far_02 fire");
    }
    return true;
}
