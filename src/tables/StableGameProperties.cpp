/*
 * Fills one record with the game's constants and hands the same record to every caller. Each
 * constant is tied to its key by hand: the compiler checks the member but not the text beside it,
 * so a key with the wrong member of the same type still builds. All keys are required, so a new
 * constant needs a member in the header, a line here and an entry in the data.
 */
#include "tables/StableGameProperties.h"

#include "tables/TableFile.h"

// Reads one pair by position: [60000, 200] gives a time of 60000 ms and 200 gold.
static std::string readForm(const Value& value, TaskBonus& place) {
    return readParts(value, place.time, place.gold);
}

namespace {
const Fields<StableGame> fields([](auto& row) {
    row.need("NEAR_ATTACK_BULLET", &StableGame::NEAR_ATTACK_BULLET);
    row.need("FOUR_LV_TOWER_BULLET_ID", &StableGame::FOUR_LV_TOWER_BULLET_ID);
    row.need("FIVE_LV_TOWER_BULLET_ID", &StableGame::FIVE_LV_TOWER_BULLET_ID);
    row.need("SOUL_ATTACK_CLEAR_CD", &StableGame::SOUL_ATTACK_CLEAR_CD);
    row.need("FOUR_LV_TURRET_BULLET_ID", &StableGame::FOUR_LV_TURRET_BULLET_ID);
    row.need("FIVE_LV_TURRET_BULLET_ID", &StableGame::FIVE_LV_TURRET_BULLET_ID);
    row.need("FIRE_ARROW_BULLET_ID", &StableGame::FIRE_ARROW_BULLET_ID);
    row.need("FIRE_TOTEM_BULLET_ID", &StableGame::FIRE_TOTEM_BULLET_ID);
    row.need("FOUR_LV_MAGIC_SOUL_BULLET_ID", &StableGame::FOUR_LV_MAGIC_SOUL_BULLET_ID);
    // A rate per second, unlike the times in ms around it: at 2 souls a second, a need of 10 souls
    // takes 5 s to fill.
    row.need("FOUR_LV_MAGIC_TIME_RESTORE", &StableGame::FOUR_LV_MAGIC_TIME_RESTORE);
    row.need("FOUR_LV_MAGIC_NEED_SOULS", &StableGame::FOUR_LV_MAGIC_NEED_SOULS);
    row.need("FOUR_LV_MAGIC_FIRE_INTERVAL", &StableGame::FOUR_LV_MAGIC_FIRE_INTERVAL);
    row.need("FOUR_LV_MAGIC_ADD_ATTACK", &StableGame::FOUR_LV_MAGIC_ADD_ATTACK);
    row.need("FOUR_LV_MAGIC_ADD_PERCENT_ATT", &StableGame::FOUR_LV_MAGIC_ADD_PERCENT_ATT);
    row.need("FOUR_LV_MAGIC_CLEAR_TIME", &StableGame::FOUR_LV_MAGIC_CLEAR_TIME);
    row.need("FIVE_LV_TOWER_POISON_BUFF_OCCP", &StableGame::FIVE_LV_TOWER_POISON_BUFF_OCCP);
    row.need("TIE_SHAN_ADD_CRI", &StableGame::TIE_SHAN_ADD_CRI);
    row.need("TOWER_CD_SKILL_FIRST_CD", &StableGame::TOWER_CD_SKILL_FIRST_CD);
    // The member is a std::array, so its three entries are fixed when the game is built; a fourth
    // summon would need a change in the header as well as in the data.
    row.need("TOWER_SOLDIER_NUMS", &StableGame::TOWER_SOLDIER_NUMS);
    row.need("MONSTER_DIE_ADD_PLUNDER_POWER", &StableGame::MONSTER_DIE_ADD_PLUNDER_POWER);
    row.need("QI_AUREOLE_SCALE_HERO", &StableGame::QI_AUREOLE_SCALE_HERO);
    row.need("QI_AUREOLE_SCALE_TOWER", &StableGame::QI_AUREOLE_SCALE_TOWER);
    row.need("AI_AUREOLE_SCALE_HERO", &StableGame::AI_AUREOLE_SCALE_HERO);
    row.need("AI_AUREOLE_SCALE_TOWER", &StableGame::AI_AUREOLE_SCALE_TOWER);
    row.need("RESTORE_HP_TIME", &StableGame::RESTORE_HP_TIME);
    row.need("IDLE_RESTORE_HP_TIME", &StableGame::IDLE_RESTORE_HP_TIME);
    // This and the next count in seconds, while the two beats above count in ms. With a value of
    // 5, a hero's third death has two earlier ones behind it and waits 10 s more.
    row.need("HERO_DEAD_ADD_TIME", &StableGame::HERO_DEAD_ADD_TIME);
    row.need("HERO_DEAD_MAX_TIME", &StableGame::HERO_DEAD_MAX_TIME);
    // A vector, so the data alone decides how many prices there are. Code that picks one by the
    // number of revivals has to mind the end of the list.
    row.need("HERO_RELIVE_NEED_DIAMOND", &StableGame::HERO_RELIVE_NEED_DIAMOND);
    row.need("HERO_RESET_COST_DIAMOND", &StableGame::HERO_RESET_COST_DIAMOND);
    // The spelling of the key is part of the data format, here and in the other odd names: whoever
    // corrects it must change the data file in the same step.
    row.need("WATER_ELENTAL_ATT_COUNT", &StableGame::WATER_ELENTAL_ATT_COUNT);
    row.need("KAI_ER_MANUL_SKILL_COST_GOLD", &StableGame::KAI_ER_MANUL_SKILL_COST_GOLD);
    // Three pairs, each read by readForm above. They start at star 3, so the entry is the star
    // less 3: star 3 takes entry 0 and star 5 takes entry 2.
    row.need("PENG_MO_WANG_QUEST", &StableGame::PENG_MO_WANG_QUEST);
    row.need("LOVE_RIVAL_CD", &StableGame::LOVE_RIVAL_CD);
    row.need("LOVE_RIVAL_BUFF_ID", &StableGame::LOVE_RIVAL_BUFF_ID);
    row.need("GROUP_21_RANDOM", &StableGame::GROUP_21_RANDOM);
    row.need("YAN_MO_ADD_HP_RANDOM", &StableGame::YAN_MO_ADD_HP_RANDOM);
    row.need("YAN_MO_RELEASE_RANDOM", &StableGame::YAN_MO_RELEASE_RANDOM);
    row.need("YAN_MO_TOWER_CLICK_COUNT", &StableGame::YAN_MO_TOWER_CLICK_COUNT);
    row.need("BING_LONG_FLY_SPEED", &StableGame::BING_LONG_FLY_SPEED);
    row.need("BING_LONG_TOWER_CLICK_COUNT", &StableGame::BING_LONG_TOWER_CLICK_COUNT);
    row.need("WEATHER_TOWER_CLICK_COUNT", &StableGame::WEATHER_TOWER_CLICK_COUNT);
    row.need("DA_E_MO_CLICK_RETURN_RANDOM", &StableGame::DA_E_MO_CLICK_RETURN_RANDOM);
    row.need("XUE_QIU_SEVEN_SPEED", &StableGame::XUE_QIU_SEVEN_SPEED);
    row.need("XUE_QIU_NINE_SPEED", &StableGame::XUE_QIU_NINE_SPEED);
    row.need("XUE_QIU_CLICK_COUNT", &StableGame::XUE_QIU_CLICK_COUNT);
    row.need("CHANGE_WEATHER_AUTO_TIME", &StableGame::CHANGE_WEATHER_AUTO_TIME);
    row.need("MACHINE_RETAIN_TIME", &StableGame::MACHINE_RETAIN_TIME);
    row.need("MACHINE_CHANGE_TIME", &StableGame::MACHINE_CHANGE_TIME);
    row.need("MACHINE_COOLDOWN_TIME", &StableGame::MACHINE_COOLDOWN_TIME);
    row.need("WINDY_EFF_SHOW_TIME", &StableGame::WINDY_EFF_SHOW_TIME);
    row.need("CHANGE_WEATHER_BTN_INTERVAL", &StableGame::CHANGE_WEATHER_BTN_INTERVAL);
    row.need("RETURN_ORIGINAL_WEATHER_TIME", &StableGame::RETURN_ORIGINAL_WEATHER_TIME);
    row.need("FLY_BTN_SPEED", &StableGame::FLY_BTN_SPEED);
    row.need("WUSHA_ELVES_COUNT", &StableGame::WUSHA_ELVES_COUNT);
    row.need("ROUND_CHECK_CD", &StableGame::ROUND_CHECK_CD);
    row.need("FA_ZHEN_RETAIN_TIME", &StableGame::FA_ZHEN_RETAIN_TIME);
    row.need("Essence_CHECK_CD", &StableGame::Essence_CHECK_CD);
    row.need("Essence_RETAIN_TIME", &StableGame::Essence_RETAIN_TIME);
    row.need("Essence_NEED_COUNT", &StableGame::Essence_NEED_COUNT);
    row.need("ADD_HP_PERCENT", &StableGame::ADD_HP_PERCENT);
    row.need("ADD_ATTACK_PERCENT", &StableGame::ADD_ATTACK_PERCENT);
    row.need("MAX_HP_PERCENT", &StableGame::MAX_HP_PERCENT);
    row.need("MAX_ATTACK_PERCENT", &StableGame::MAX_ATTACK_PERCENT);
    row.need("KILL_MONSTER_COUNT", &StableGame::KILL_MONSTER_COUNT);
    row.need("TREASURE_CHECK_CD", &StableGame::TREASURE_CHECK_CD);
    row.need("TREASURE_RETAIN_TIME", &StableGame::TREASURE_RETAIN_TIME);
    row.need("TREASURE_NEED_COUNT", &StableGame::TREASURE_NEED_COUNT);
    row.need("RMB_GUIDE_BEFORE_TIME", &StableGame::RMB_GUIDE_BEFORE_TIME);
    row.need("FIRST_GUIDE_WORD", &StableGame::FIRST_GUIDE_WORD);
    // Starts at level 2, so level 2 has entry 0 and level 6 has entry 4.
    row.need("PINGTU_GUIDE_WORD", &StableGame::PINGTU_GUIDE_WORD);
    row.need("PROP_GUIDE_WORD", &StableGame::PROP_GUIDE_WORD);
    row.need("DAILY_GUIDE_WORD", &StableGame::DAILY_GUIDE_WORD);
});
}  // namespace

// The first call reads the record; later calls return the same object, which lives until the
// program ends, so references to it may be kept. C++ lets only one thread do the first reading
// while others wait. fields is not constinit, so its being ready is not guaranteed to a call from
// another file's global initialiser.
const StableGame& StableGameProperties() {
    static const StableGame constants = readRecord("StableGameProperties", fields);
    return constants;
}
