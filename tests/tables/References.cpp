/*
 * Looks up one thing by sort and name and writes down the names it needs in turn. The functions
 * here do not follow those names themselves: a caller starts with beginnings(), looks up each
 * name's sort in sorts(), calls its follow function and goes on with whatever that added. A follow
 * function returns false when the thing is not there, and uses fault() for a thing that is there
 * but cannot work. Each sort passed to a References must therefore be a key of sorts(), or the
 * lookup with at() throws.
 */
#include "tables/References.h"

#include <algorithm>
#include <cmath>
#include <filesystem>
#include <regex>
#include <sstream>

#include "engine/data/Files.h"
#include "engine/data/Json.h"
#include "engine/data/Log.h"
#include "engine/drawing/Picture.h"
#include "engine/rigs/RigData.h"
#include "tables/AreaProperties.h"
#include "tables/BuffProperties.h"
#include "tables/BulletProperties.h"
#include "tables/EffectProperties.h"
#include "tables/GroupProperties.h"
#include "tables/HeroProperties.h"
#include "tables/Lists.h"
#include "tables/MapConfig.h"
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
// "hero/110202 Attack_01 fire": a rig, one of its animations, and what must happen in it.
bool animation(const string& name, References&) {
    // Words are split at blanks, so neither the rig nor the animation may have one in its name. If
    // the third word is left out, event stays empty and it is enough that the animation exists.
    std::istringstream words(name);
    string view, animation, event;
    words >> view >> animation >> event;
    // Table rows name their rig with this ending, but the resource and rigData want it without.
    if (view.ends_with(".csb")) view.resize(view.size() - 4);
    // Asked before rigData, so that a missing rig is an ordinary false here and is never loaded.
    if (!findResource("rigs/" + view + ".json")) return false;
    const auto rig = rigData(view);
    const int index = rig->animation(animation);
    // This must come before the cast below, which would turn a negative index into a huge one.
    if (index < 0) return false;
    const auto& events = rig->animations[static_cast<std::size_t>(index)].events;
    return event.empty() || std::ranges::find(events, event, &RigData::Event::name) != events.end();
}

bool has(const string& text, const char* part) { return text.find(part) != string::npos; }

// The function keeps a reference to the table, so the table must outlive it. Ids are collected at
// each call, not when the function is made.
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
    // For example, an id that begins with 12 is looked up as an area, one with 17 as a soldier,
    // and any other as a monster.
    const string sort = id.starts_with("12") ? "area" : id.starts_with("17") ? "soldier" : "monster";
    to(sort, id);
    // This adds nothing for a monster whose body is a plain picture, because References::animation
    // passes over those.
    if (sort == "monster") to.animation(id, "Born", "end");
}

void skill(const SkillRow& row, References& to) {
    if (!row.icon.empty()) to.picture("ui/Icons/heroSkillIcon/" + row.icon + ".png");
    to.sound(row.sound);
    to("bullet", row.bulletType);
    states(row.hitState, to);
    states(row.selfState, to);
    if (row.callUnit) summon(row.callUnit->id, to);
    // An unknown bullet is no fault here, since the name added above already reports it as
    // missing. The fault needs all of these at once: states to lay on a hit, no target, no manual
    // range, and a bullet of another type than DIFFUSE.
    const BulletRow* shot = BulletProperties.find(row.bulletType);
    if (shot && !row.hitState.empty() && !row.target && !row.manualRange &&
        shot->bulletType != BulletType::DIFFUSE)
        to.fault("lays states on nobody: without a target it needs a bullet that spreads");
    for (const string& buff : row.buffs) to("buff", buff);
    for (const string& area : row.area) to("area", area);
    to("buff", row.addBuffID);
}

bool talent(const string& id, References& to) {
    const TowerTalentRow* row = TowerTalentProperties.find(id);
    if (!row) return false;
    // Each level asks for the next one, so naming the first brings in the whole chain. An empty id
    // at its end adds nothing.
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
    // Taken as the id of an effect outright, unlike a bullet's hitImages, which goes through
    // image() and may be a picture.
    to("effect", row->hitImage);
    to.sound(row->sound);
    if (row->addState) to("buff", row->addState->buff);
    // Only an area with an attack value needs a time above 0; one without may have none.
    if (row->areaAttackValue && row->areaTime <= 0)
        to.fault("area " + id + " has no end over which its waves could be spread");
    return true;
}

// A bond's new fields for a skill, buff or area must fit it.
bool changeFits(const string& id, const Value& fields) {
    try {
        // The first table that knows the id decides: skills, then buffs, then areas. What
        // replaceFields returns is dropped by the comma, because all that matters is whether it
        // throws BrokenInvariant. A field that does not fit and an id found in no table both end
        // in false, so bond reports them with the same fault.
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
            // A change can swap in a bullet that no skill row names, so it has to be asked for
            // here.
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
    // Four pictures for each item: the plain icon and three variants that differ only in the
    // ending after the id.
    for (const char* ending : {".png", "_gray.png", "_off.png", "-small.png"})
        to.picture("ui/Icons/rmbSkillIcon/" + id + ending);
    to.picture("ui/fight/gameGuide/rmbSkillTips/" + id + ".png");
    return true;
}

bool body(const string& id, References& to) {
    const StaticObjectRow* row = StaticObjectsProperties.find(id);
    if (!row) return false;
    // A rig is not asked for here. It comes in through References::animation when a unit needs one
    // of its animations.
    if (has(row->imageName, "png")) to.picture(row->imageName);
    // The aim point may lie on the edge but not beyond it: an offset of 3 and 4 is 5 away and
    // needs a radius of at least 5.
    if (std::hypot(row->hitOffsetX, row->hitOffsetY) > row->radius) to.fault("arrows aim beside its body");
    return true;
}

bool rangeObject(const string& id, References& to) {
    const RangeObjectRow* row = RangeObjectsProperties.find(id);
    if (!row) return false;
    if (has(row->imageName, "png")) to.picture(row->imageName);
    // The name goes on with its ".csb", which animation() cuts off.
    if (has(row->imageName, "csb")) to("animation", row->imageName + " Idle");
    for (const string& skillId : row->skillId) to("skill", skillId);
    to("buff", row->addBuff);
    return true;
}

// The name is ignored, as there is just one set of constants.
bool constants(const string&, References& to) {
    const StableGame& all = StableGameProperties();
    for (const string& id :
         {all.NEAR_ATTACK_BULLET, all.FOUR_LV_TOWER_BULLET_ID, all.FIVE_LV_TOWER_BULLET_ID,
          all.FOUR_LV_TURRET_BULLET_ID, all.FIVE_LV_TURRET_BULLET_ID, all.FIRE_ARROW_BULLET_ID,
          all.FIRE_TOTEM_BULLET_ID, all.FOUR_LV_MAGIC_SOUL_BULLET_ID})
        to("bullet", id);
    to("buff", all.LOVE_RIVAL_BUFF_ID);
    // Compares the bullet a tower shoots with the constant for its level. A tower that is not in
    // the table is passed over here, since its absence is a matter for the sort "tower".
    const auto shoots = [&](const char* towerId, const string& bulletId) {
        const TowerRow* row = TowerProperties.find(towerId);
        if (row && row->bulletType != bulletId)
            to.fault(string("the talents of tower ") + towerId + " never work: its shots are not " +
                     bulletId);
    };
    shoots("160104", all.FOUR_LV_TOWER_BULLET_ID);
    shoots("160105", all.FIVE_LV_TOWER_BULLET_ID);
    shoots("160204", all.FOUR_LV_TURRET_BULLET_ID);
    shoots("160205", all.FIVE_LV_TURRET_BULLET_ID);
    return true;
}

// Pictures, sounds and effects that a source file names in full.
bool source(const string& path, References& to) {
    const string text = readFile(path).value_or("");
    // Each match fills one of three groups: a picture, a sound or an effect. The other two stay
    // empty, and empty names add nothing, so the loop can hand on all three. Strings with a
    // percent sign or a backslash do not match as pictures, because their text is not yet the
    // final name. The expression is static, so it is built once for all source files.
    static const std::regex named(
        R"re("([^"%\\\n]+\.(?:png|jpg))"|playSound\("(\w+)"|EffectAniCache\("(\w+)")re");
    for (std::sregex_iterator found(text.begin(), text.end(), named), end; found != end; ++found) {
        std::istringstream names((*found)[1]);  // one without a folder is the end of a name put together
        // One string can hold several names with blanks between them: "a/b.png c/d.png" asks for
        // two pictures. A name that starts with a slash is passed over like one without a folder,
        // being also the tail of a longer name.
        for (string name; names >> name;)
            if (name.find('/') != string::npos && name[0] != '/') to.picture(name);
        to.sound((*found)[2]);
        to("effect", (*found)[3]);
    }
    return true;
}

bool layout(const string& path, References& to) {
    const Value controls = readJson(readFile(path).value_or("")).value;
    for (const Value& control : controls.list())
        for (const char* field : {"picture", "pressed", "disabled"}) to.picture(control[field].text());
    // A file that cannot be read, or holds no controls, counts as missing.
    return controls.size() > 0;
}

// Files of this kind under a folder. Spare screens do without pictures.
std::function<std::vector<string>()> filesIn(const string& folder, const char* ending) {
    // Captured by value, because the function is kept in sorts() and runs long after the arguments
    // are gone.
    return [=] {
        std::vector<string> found;
        // The iterator throws on a folder that does not exist; this way the list is just empty.
        if (std::filesystem::exists(folder))
            for (const auto& file : std::filesystem::recursive_directory_iterator(folder))
                if (file.path().string().ends_with(ending) && file.path().parent_path().filename() != "spare")
                    found.push_back(file.path().lexically_normal());
        return found;
    };
}

// Makes the whole entry for a table of skills: the needs common to all skills come from skill(),
// and the optional function adds what only this table has. Both the table and that function must
// outlive the entry.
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
// Puts together the "rig animation event" text that animation() takes apart again. A unit without
// a body row, or with a picture for a body, adds nothing.
void References::animation(const string& unit, const string& name, const string& event) {
    const StaticObjectRow* row = StaticObjectsProperties.find(unit);
    if (row && !has(row->imageName, "png"))
        (*this)("animation", row->imageName + " " + name + (event.empty() ? "" : " " + event));
}
// Keeps five characters and puts the level behind them, so ids must have six: "160201" with 2
// levels gives 160201 and 160202. Only the first five characters of the given id count.
void References::family(const string& sort, const string& first, int levels) {
    for (int level = 1; level <= levels; ++level) (*this)(sort, first.substr(0, 5) + std::to_string(level));
}

const std::map<string, Sort>& sorts() {
    // Built at the first call and shared from then on. An empty second member means that the sort
    // cannot list its things, so they are looked at only when something names them.
    static const std::map<string, Sort> all = {
        {"animation", {animation, {}}},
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
              // Only the first and the last frame are checked: a count of 12 asks for _1.png and
              // _12.png. Without a row the loop adds nothing. A count of 1 names the same picture
              // twice, which does no harm, as the walk visits a name once.
              for (int frame : {1, row ? row->count : 0})
                  if (row) to.picture(id + "_" + std::to_string(frame) + ".png");
              return row != nullptr;
          },
          idsOf(EffectProperties)}},
        {"growth", {[](auto& id, auto&) { return HeroGrowth.find(id) != nullptr; }, {}}},
        {"hero", {needs::hero, idsOf(HeroProperties)}},
        {"item", {item, idsOf(RMBSkillProperties)}},
        {"level", {needs::level, idsOf(MapConfig)}},
        {"layout", {layout, filesIn(SOURCES "/../res/layouts", ".json")}},
        {"manual skill", skillsOf(ManualSkillProperties,
                                  [](const SkillRow& row, References& to) {
                                      to.picture("ui/fight/heroSkill/" + row.icon + "_flag.png");
                                  })},
        {"monster", {needs::monster, idsOf(MonsterProperties)}},
        {"monster card", {needs::monsterCard, [] { return MonsterOrder.getAll(); }}},
        {"picture", {[](auto& name, auto&) { return hasPicture(name); }, {}}},
        {"range object", {rangeObject, idsOf(RangeObjectsProperties)}},
        {"skill",
         {[](auto& id, auto& to) {
              // Both tables share this sort, and the auto skill wins if an id stands in both.
              const SkillRow* row = AutoSkillProperties.find(id);
              if (!row) row = PassiveSkillProperties.find(id);
              if (row) skill(*row, to);
              return row != nullptr;
          },
          idsOf(AutoSkillProperties)}},
        {"soldier", {needs::soldier, idsOf(SoldierProperties)}},
        {"sound",
         {[](auto& name, auto&) { return findResource("sound/mp3/" + name + ".mp3").has_value(); }, {}}},
        {"source", {source, filesIn(SOURCES, ".cpp")}},
        {"talent", {talent, idsOf(TowerTalentProperties)}},
        {"tower", {needs::tower, idsOf(TowerProperties)}},
        {"tower card", {needs::towerCard, {}}},
        {"tower object", {needs::towerObject, idsOf(TowerObjectsProperties)}},
        {"map", {needs::map, {}}},
        {"waves", {needs::waves, {}}},
        {"way to a hero", {[](auto& id, auto&) { return HeroGetWayProperties.find(id) != nullptr; }, {}}},
    };
    return all;
}

References beginnings() {
    References from;
    // Works only for sorts that can list their things; calling an empty list function would throw.
    const auto every = [&](const char* sort) {
        for (const string& name : sorts().at(sort).all()) from(sort, name);
    };
    for (const char* sort : {"hero", "bond", "item", "layout", "level", "source"}) every(sort);
    // The name must not be empty, or it would be dropped and the constants never looked at.
    from("constants", "all");
    for (const string& id : TowerOrder.getAll()) from("tower card", id);
    for (const auto& [id, row] : AchievementsProperties.all())
        from.picture("ui/Icons/achieveIcon/" + id + ".png");
    for (const auto& [day, row] : DailyPackageProperties.all()) from.picture("ui/sign/" + row.path);
    // Pictures are numbered from 1, and the first number without one ends the loop, so nothing
    // after a gap would be checked.
    for (int i = 1; const auto* picture = PainterProperties::get(i); ++i)
        from.picture("painter/CN/" + picture->Path.substr(8));
    return from;
}
