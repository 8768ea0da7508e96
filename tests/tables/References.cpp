#include "tables/References.h"

#include <cmath>
#include <filesystem>
#include <regex>

#include "engine/Files.h"
#include "engine/Json.h"
#include "engine/Log.h"
#include "engine/Picture.h"
#include "engine/Rig.h"
#include "tables/AreaProperties.h"
#include "tables/BuffProperties.h"
#include "tables/BulletProperties.h"
#include "tables/EffectProperties.h"
#include "tables/GroupProperties.h"
#include "tables/HeroProperties.h"
#include "tables/Lists.h"
#include "tables/MonsterProperties.h"
#include "tables/PainterProperties.h"
#include "tables/RangeObjectsProperties.h"
#include "tables/RewardProperties.h"
#include "tables/SkillProperties.h"
#include "tables/SoldierProperties.h"
#include "tables/StableGameProperties.h"
#include "tables/StaticObjectsProperties.h"
#include "tables/TowerObjectsProperties.h"
#include "tables/TowerProperties.h"
#include "tables/TowerTalentProperties.h"

using std::string;

namespace {
// "hero/110202 Attack_01": a rig and one of its animations.
bool hasNamedAnimation(const string& both, References&) {
    const std::size_t space = both.find(' ');
    return hasAnimation(both.substr(0, space), both.substr(space + 1));
}

bool has(const string& text, const char* part) { return text.find(part) != string::npos; }

template <class Row>
std::function<std::vector<string>()> idsOf(const Table<Row>& table) {
    return [&table] {
        std::vector<string> ids;
        for (const auto& [id, row] : table.all()) ids.push_back(id);
        return ids;
    };
}

void states(const std::vector<StateChance>& laid, References& to) {
    for (const StateChance& state : laid) to("buff", state.buff);
}

// What a skill brings onto the map tells by its id what it is.
void summon(const string& id, References& to) {
    const string sort = id.starts_with("12") ? "area" : id.starts_with("17") ? "soldier" : "monster";
    to(sort, id);
    if (sort == "monster") to.animation(id, "Born");
}

void skill(const SkillRow& row, References& to) {
    if (!row.icon.empty()) to.picture("ui/Icons/heroSkillIcon/" + row.icon + ".png");
    to.sound(row.sound);
    to("bullet", row.bulletType);
    states(row.hitState, to);
    states(row.selfState, to);
    if (row.callUnit) summon(row.callUnit->id, to);
    for (const string& buff : row.buffs) to("buff", buff);
    for (const string& area : row.area) to("area", area);
    to("buff", row.addBuffID);
}

// The levels of a hero's skill: ids that end in 1, 2, 3.
void family(const string& sort, const string& first, int levels, References& to) {
    for (int level = 1; level <= levels; ++level) to(sort, first.substr(0, 5) + std::to_string(level));
}

void fighter(const Fighter& row, References& to) {
    to("bullet", row.bulletType);
    to.sound(row.sound_attack);
    to.sound(row.sound_farAttack);
    for (const string& passive : row.passiveSkill) to("skill", passive);
    std::vector<string> cast;
    for (const SkillTrigger& trigger : row.AIskill) cast.push_back(trigger.skill);
    for (const string& attack : row.attackMode)
        if (attack != "1") cast.push_back(attack);
    for (const string& id : cast) {
        to("skill", id);
        const SkillRow* known = AutoSkillProperties.find(id);
        if (known && !known->roleAction.empty()) to.animation(row.mainID, known->roleAction);
    }
}

// Heroes, soldiers and monsters stand on the map with a body.
void walker(const Fighter& row, References& to) {
    fighter(row, to);
    to("body", row.mainID);
    for (const char* name : {"Idle", "Move_Side", "Coma", "Death"}) to.animation(row.mainID, name);
}

bool hero(const string& id, References& to) {
    const HeroRow* row = HeroProperties.find(id);
    if (!row) return false;
    walker(*row, to);
    for (const char* name : {"Attack_01", "Dance", "Relive"}) to.animation(id, name);
    if (row->fireVision != 80) to.animation(id, "Attack_Far");
    to.sound(row->sound_battle);
    to.sound(row->sound_advance);
    family("manual skill", row->activeOrder[0], 5, to);
    family("skill", row->activeOrder[1], 4, to);
    family("skill", row->activeOrder[2], 3, to);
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

bool soldier(const string& id, References& to) {
    const SoldierRow* row = SoldierProperties.find(id);
    if (!row) return false;
    fighter(*row, to);
    to("body", id);
    for (const char* name : {"Idle", "Death"}) to.animation(id, name);
    if (row->speed > 0)
        for (const char* name : {"Move_Side", "Coma", "Attack_01"}) to.animation(id, name);
    return true;
}

bool monster(const string& id, References& to) {
    const MonsterRow* row = MonsterProperties.find(id);
    if (!row) return false;
    walker(*row, to);
    to.sound(row->sound_dead);
    const bool flees = row->AImode == 1 || row->AImode == 5, shoots = row->AImode == 2 || row->AImode == 3;
    if (!flees) to.animation(id, "Attack_01");
    if (shoots) to.animation(id, "Attack_Far");
    if (row->restCD) to.animation(id, "Boss_Rest");
    if (row->walkLayer == 3)
        for (const char* name : {"Special_01", "Special_02"}) to.animation(id, name);
    if (!id.starts_with("1006")) to("monster card", id);
    if (shoots && row->fireVision <= row->fireRange) to.fault("fireVision is not above fireRange");
    return true;
}

// Encyclopedia and the card of a new monster.
bool monsterCard(const string& id, References& to) {
    if (!MonsterProperties.find(id)) return false;
    to.picture("ui/Icons/monsterIcon/" + id + ".jpg");
    to.picture("ui/Icons/monsterIcon/big/" + id + ".jpg");
    return true;
}

bool tower(const string& id, References& to) {
    const TowerRow* row = TowerProperties.find(id);
    if (!row) return false;
    fighter(*row, to);
    to("tower object", id.starts_with("1604") ? id : id.substr(0, 5) + "1");
    for (const string& talent : row->towerTalent) to("talent", talent);
    for (const SoldierPrice& price : row->soldiers) {
        to("soldier", price.soldier);
        to.picture("ui/fight/soldierTower/" + price.soldier + ".png");
    }
    if (!row->soldiers.empty()) return true;
    to("tower card", id);
    to.picture("tower/" + id + "_View.png");
    if (row->level != 2 && row->level != 3) to.picture("ui/fight/tower/" + id + ".png");
    if (row->enemyType.empty() || row->atkPriority.empty()) to.fault("shoots at nobody");
    return true;
}

bool towerCard(const string& id, References& to) {
    if (!TowerProperties.find(id)) return false;
    to.picture("ui/Icons/towerIcon/" + id + ".png");
    to.picture("ui/Icons/towerIcon/big/" + id + ".jpg");
    return true;
}

bool towerObject(const string& id, References& to) {
    const TowerObjectRow* row = TowerObjectsProperties.find(id);
    if (!row) return false;
    const bool isMagicOrArrow = id.starts_with("1601") || id.starts_with("1603");
    for (const string& view : row->imageName.items) {
        if (has(view, "png")) to.picture(view);
        if (!has(view, "csb")) continue;
        if (id.starts_with("1604")) {
            to("animation", view + " Idle");
            continue;
        }
        for (const char* name : {"Idle_01", "Attack_Far_01"}) to("animation", view + " " + name);
        if (isMagicOrArrow)
            for (const char* name : {"Idle_02", "Attack_Far_02"}) to("animation", view + " " + name);
    }
    return true;
}

bool talent(const string& id, References& to) {
    const TowerTalentRow* row = TowerTalentProperties.find(id);
    if (!row) return false;
    to("talent", row->nextLvID);
    to.picture("ui/fight/tower/" + row->clickIcon + ".png");
    states(row->hitState, to);
    states(row->selfState, to);
    for (const SkillTrigger& trigger : row->AIskill) to("skill", trigger.skill);
    to.image(row->changeBullets["bulletImages"].text());
    to.image(row->changeBullets["hitImages"].text());
    to.image(row->changeBullets["bombImages"].text());
    return true;
}

bool bullet(const string& id, References& to) {
    const BulletRow* row = BulletProperties.find(id);
    if (!row) return false;
    to.image(row->bulletImages);
    to.image(row->hitImages);
    to.image(row->bombImages);
    to.sound(row->bombSound);
    return true;
}

bool area(const string& id, References& to) {
    const AreaRow* row = AreaProperties.find(id);
    if (!row) return false;
    to("effect", row->effect);
    to.image(row->areaImage);
    to("effect", row->hitImage);
    to.sound(row->sound);
    if (row->addState) to("buff", row->addState->buff);
    return true;
}

// A bond's new fields for a skill, buff or area must fit it.
bool changeFits(const string& id, const Value& fields) {
    try {
        for (const auto* table : {&AutoSkillProperties, &ManualSkillProperties, &PassiveSkillProperties})
            if (auto row = table->get(id)) return replaceFields(*row, fields), true;
        if (auto row = BuffProperties.get(id)) return replaceFields(*row, fields), true;
        if (auto row = AreaProperties.get(id)) return replaceFields(*row, fields), true;
    } catch (const BrokenInvariant&) {
    }
    return false;
}

bool bond(const string& id, References& to) {
    const GroupRow* row = GroupProperties.find(id);
    if (!row) return false;
    for (const auto& [heroId, gift] : row->gifts) {
        to("hero", heroId);
        to.picture("ui/Icons/groupIcon/" + gift.icon + ".png");
        to.picture("ui/Icons/groupIcon/" + gift.icon + "off.png");
        for (const string& passive : gift.passiveSkill) to("skill", passive);
        for (const SkillTrigger& trigger : gift.AIskill) to("skill", trigger.skill);
        to("buff", gift.addBuffId);
        for (const auto& [changed, fields] : gift.changes) {
            to("bullet", fields["bulletType"].text());
            if (!changeFits(changed, fields)) to.fault("what it changes on " + changed + " does not fit");
        }
    }
    return true;
}

bool item(const string& id, References& to) {
    const SkillRow* row = RMBSkillProperties.find(id);
    if (!row) return false;
    to("bullet", row->bulletType);
    to("buff", row->addBuffID);
    for (const char* ending : {".png", "_gray.png", "_off.png", "-small.png"})
        to.picture("ui/Icons/rmbSkillIcon/" + id + ending);
    to.picture("ui/fight/gameGuide/rmbSkillTips/" + id + ".png");
    return true;
}

bool body(const string& id, References& to) {
    const StaticObjectRow* row = StaticObjectsProperties.find(id);
    if (!row) return false;
    if (has(row->imageName, "png")) to.picture(row->imageName);
    if (std::hypot(row->hitOffsetX, row->hitOffsetY) > row->radius) to.fault("arrows aim beside its body");
    return true;
}

bool rangeObject(const string& id, References& to) {
    const RangeObjectRow* row = RangeObjectsProperties.find(id);
    if (!row) return false;
    if (has(row->imageName, "png")) to.picture(row->imageName);
    if (has(row->imageName, "csb")) to("animation", row->imageName + " Idle");
    for (const string& skillId : row->skillId) to("skill", skillId);
    to("buff", row->addBuff);
    return true;
}

bool constants(const string&, References& to) {
    const StableGame& all = StableGameProperties();
    for (const string& id :
         {all.NEAR_ATTACK_BULLET, all.FOUR_LV_TOWER_BULLET_ID, all.FIVE_LV_TOWER_BULLET_ID,
          all.FOUR_LV_TURRET_BULLET_ID, all.FIVE_LV_TURRET_BULLET_ID, all.FIRE_ARROW_BULLET_ID,
          all.FIRE_TOTEM_BULLET_ID, all.FOUR_LV_MAGIC_SOUL_BULLET_ID})
        to("bullet", id);
    to("buff", all.LOVE_RIVAL_BUFF_ID);
    return true;
}

// Pictures, sounds and effects that a source file names in full.
bool source(const string& path, References& to) {
    const string text = readFile(path).value_or("");
    static const std::regex named(
        R"re("([^"%\\\n]+\.(?:png|jpg))"|playSound\("(\w+)"|EffectAniCache\("(\w+)")re");
    for (std::sregex_iterator found(text.begin(), text.end(), named), end; found != end; ++found) {
        if ((*found)[1].matched && !(*found)[1].str().starts_with(".")) to.picture((*found)[1]);
        to.sound((*found)[2]);
        to("effect", (*found)[3]);
    }
    return true;
}

bool layout(const string& path, References& to) {
    const Value controls = readJson(readFile(path).value_or("")).value;
    for (const Value& control : controls.list())
        for (const char* field : {"picture", "pressed", "disabled"}) to.picture(control[field].text());
    return controls.size() > 0;
}

// Files of this kind under a folder.
std::function<std::vector<string>()> filesIn(const string& folder, const char* ending) {
    return [=] {
        std::vector<string> found;
        if (std::filesystem::exists(folder))
            for (const auto& file : std::filesystem::recursive_directory_iterator(folder))
                if (file.path().string().ends_with(ending)) found.push_back(file.path());
        return found;
    };
}

template <class Row>
Sort skillsOf(const Table<Row>& table, void (*more)(const SkillRow&, References&) = nullptr) {
    const auto follow = [&table, more](const string& id, References& to) {
        const SkillRow* row = table.find(id);
        if (!row) return false;
        skill(*row, to);
        if (more) more(*row, to);
        return true;
    };
    return {follow, idsOf(table)};
}
}  // namespace

void References::sound(const string& name) {
    if (name != "soundName") (*this)("sound", name);  // stands for silence
}
void References::image(const string& name) { (*this)(has(name, "png") ? "picture" : "effect", name); }
void References::animation(const string& unit, const string& name) {
    const StaticObjectRow* row = StaticObjectsProperties.find(unit);
    if (row && !has(row->imageName, "png")) (*this)("animation", row->imageName + " " + name);
}

const std::map<string, Sort>& sorts() {
    static const std::map<string, Sort> all = {
        {"animation", {hasNamedAnimation, {}, true}},
        {"area", {area, idsOf(AreaProperties)}},
        {"body", {body, idsOf(StaticObjectsProperties)}},
        {"bond", {bond, idsOf(GroupProperties)}},
        {"buff",
         {[](auto& id, auto& to) {
              const BuffRow* row = BuffProperties.find(id);
              if (row) to.image(row->effect);
              return row != nullptr;
          },
          idsOf(BuffProperties)}},
        {"bullet", {bullet, idsOf(BulletProperties)}},
        {"constants", {constants, {}}},
        {"effect",
         {[](auto& id, auto& to) {
              const EffectRow* row = EffectProperties.find(id);
              for (int frame = 1; row && frame <= row->count; ++frame)
                  to.picture(id + "_" + std::to_string(frame) + ".png");
              return row != nullptr;
          },
          idsOf(EffectProperties)}},
        {"growth", {[](auto& id, auto&) { return HeroGrowth.find(id) != nullptr; }, {}}},
        {"hero", {hero, idsOf(HeroProperties)}},
        {"item", {item, idsOf(RMBSkillProperties)}},
        {"layout", {layout, filesIn(SOURCES "/../res/layouts", ".json")}},
        {"manual skill", skillsOf(ManualSkillProperties,
                                  [](const SkillRow& row, References& to) {
                                      to.picture("ui/fight/heroSkill/" + row.icon + "_flag.png");
                                  })},
        {"monster", {monster, idsOf(MonsterProperties)}},
        {"monster card", {monsterCard, {}}},
        {"picture", {[](auto& name, auto&) { return hasPicture(name); }, {}, true}},
        {"range object", {rangeObject, idsOf(RangeObjectsProperties)}},
        {"skill",
         {[](auto& id, auto& to) {
              const SkillRow* row = AutoSkillProperties.find(id);
              if (!row) row = PassiveSkillProperties.find(id);
              if (row) skill(*row, to);
              return row != nullptr;
          },
          idsOf(AutoSkillProperties)}},
        {"soldier", {soldier, idsOf(SoldierProperties)}},
        {"sound",
         {[](auto& name, auto&) { return findResource("sound/mp3/" + name + ".mp3").has_value(); },
          {},
          true}},
        {"source", {source, filesIn(SOURCES, ".cpp")}},
        {"talent", {talent, idsOf(TowerTalentProperties)}},
        {"tower", {tower, idsOf(TowerProperties)}},
        {"tower card", {towerCard, {}}},
        {"tower object", {towerObject, idsOf(TowerObjectsProperties)}},
        {"way to a hero", {[](auto& id, auto&) { return HeroGetWayProperties.find(id) != nullptr; }, {}}},
    };
    return all;
}

References beginnings() {
    References from;
    const auto every = [&](const char* sort) {
        for (const string& name : sorts().at(sort).all()) from(sort, name);
    };
    for (const char* sort : {"hero", "bond", "item", "layout", "source"}) every(sort);
    from("constants", "all");
    for (const string& id : MonsterOrder.getAll()) from("monster card", id);
    for (const string& id : TowerOrder.getAll()) from("tower card", id);
    for (const auto& [id, row] : AchievementsProperties.all())
        from.picture("ui/Icons/achieveIcon/" + id + ".png");
    for (const auto& [day, row] : DailyPackageProperties.all()) from.picture("ui/sign/" + row.path);
    for (int i = 1; const auto* picture = PainterProperties::get(i); ++i)
        from.picture("painter/CN/" + picture->Path.substr(8));
    return from;
}
