/*
 * Prepares a battle behind a loading page and then changes to the battle scene. The first frame
 * collects the units of the level and turns everything to be fetched into a list of steps, each
 * later frame runs one step and moves the bar, and the frame after the last step loads the
 * pictures and leaves. Units have to be planned before effects, because they decide which effects
 * are worth fetching. The very first battle uses short fixed lists instead of the full ones.
 */
#include "screens/start/TransitionScene.h"

#include <algorithm>
#include <array>
#include <iterator>
#include <set>
#include <sstream>

#include "battleui/guides/GameTips.h"
#include "engine/data/Environment.h"
#include "engine/drawing/Picture.h"
#include "engine/nodes/Stage.h"
#include "engine/rigs/Rig.h"
#include "engine/rigs/RigData.h"
#include "engine/sound/Sound.h"
#include "screens/start/LoadingBar.h"
#include "services/AudioMgr.h"
#include "services/Campaign.h"
#include "services/GlobalData.h"
#include "services/Scenes.h"
#include "services/Settings.h"
#include "services/animation/EffectAniCache.h"
#include "services/animation/FrameAniCache.h"
#include "services/animation/SpineCache.h"
#include "services/viewMgr.h"
#include "tables/EffectProperties.h"
#include "tables/LevelModule.h"
#include "tables/MonsterProperties.h"
#include "tables/StaticObjectsProperties.h"
#include "tables/WaveModule.h"

using std::string;

namespace {
// What the very first battle can show and sound like.
constexpr const char* firstEffects =
    "eff_summon_aperture eff_cdup ui_tower_upgrade Add_gold Bleed Kroom_1 Kroom eff_160201_stone_2 Treat "
    "eff_110301_poison eff_110301_poisoning eff_110301_slow Miss_1 Miss eff_160301_magicwave "
    "eff_160304_magicwave_2 eff_170101_time eff_170201_glory eff_170201_glory_2 eff_170301_thunder eff_sunny "
    "eff_windy Lv_up Relive Finger";
constexpr const char* firstSounds =
    "Arataki Tower Enemies Function Shoot_2 Menu Purchase Animal Jettisonin Ground Weapons Magic Storm_2 "
    "Storm_1 Armageddon Sell Upgrade Revive Hemorrhage Victory";
// One from each sheet of what lies over every map.
constexpr const char* controls[] = {"ui/fight/infoPanel.png", "ui/fight/tower/fireRange.png",
                                    "ui/common/arrow.png"};
constexpr const char* firstTowers = "tower/160101 tower/160201 tower/160301";

// What any later one can.
constexpr const char* allSounds =
    "Altar Animal Arataki Armageddon Arrows Choice Defeat Delivery Destruction Dew Dragon Enemies Error "
    "Female Firesea Function Ground Hemorrhage Horn Human Jettisonin Kenkonitteki_1 Kenkonitteki_2 "
    "Levelup Magic MagicII Male Menu Meteorite_1 Meteorite_2 Monster Nets Onikiri Purchase Readiness "
    "Revive Rob Seed Sell Shine Shock Shoot Shoot_1 Shoot_2 Stick Storm_1 Storm_2 Sunelemental "
    "Thunderstrike_1 Thunderstrike_2 Tower Upgrade UpRoad Victory Water Weapons Wood";
constexpr const char* allTowers =
    "tower/160101 tower/160201 tower/160301 tower/160104 tower/160204 tower/160304 tower/160105 tower/160205 "
    "tower/160305 hero/170301 hero/170204 hero/170205 hero/170106";

// Splits at white space, so the lists above can be broken into lines anywhere between two names.
std::vector<string> words(const string& text) {
    std::istringstream in(text);
    return {std::istream_iterator<string>(in), {}};
}

bool has(const string& text, const char* part) { return text.find(part) != string::npos; }

// Sheets whose effects are seen in these levels only.
struct Place {
    const char* sheet;
    // Both ends count: effects of the desert sheet are wanted at levels 4, 5 and 6 and wait at 3
    // and 7.
    int first, last;
};
constexpr Place places[] = {
    {"desert", 4, 6}, {"snow", 7, 9}, {"lava", 10, 12}, {"mushrooms", 13, 13}, {"swamp", 13, 15}};
// Small ones for what few battles show.
constexpr std::array seldomSeen{"talents", "items", "finger", "boss"};

// What belongs to another land, or to a monster or hero who is not expected, comes when it is first seen.
bool canWait(const EffectRow& effect, const std::set<string>& expected) {
    // Cuts the six characters after "eff_": "eff_110301_poison" gives "110301". Names of ten
    // characters or fewer have nothing behind such a number and get no owner. Other words may be
    // cut out as well, so the result counts only if the monster table knows it.
    const string owner = effect.mainID.size() > 10 ? effect.mainID.substr(4, 6) : "";
    if (MonsterProperties.find(owner) && !expected.contains(owner)) return true;
    const string first = effect.mainID + "_1.png", sheet = hasPicture(first) ? sheetOf(first) : "";
    // A sheet named after a hero is decided here alone: it is fetched now if that hero is in the
    // line-up and waits otherwise.
    if (std::ranges::count(GlobalData::getHeroOrder(), sheet)) return !expected.contains(sheet);
    if (std::ranges::count(seldomSeen, sheet)) return true;
    const auto place = std::ranges::find(places, sheet, &Place::sheet);
    const int level = GlobalData::getGameLv();
    // An effect on a sheet that belongs to no land is wanted at every level, so it does not wait.
    return place != std::end(places) && (level < place->first || level > place->last);
}

std::vector<string> expectedEffects(const std::set<string>& units) {
    std::vector<string> effects;
    for (const auto& [name, row] : EffectProperties.all())
        if (!has(row.name, "effect/hall/") && !canWait(row, units)) effects.push_back(name);
    return effects;
}
}  // namespace

TransitionScene::TransitionScene(const Value& params)
    : mapId_(params["mapId"].text()), modeId_(params["modeId"].integer()) {
    name = "TransitionScene";
    const int lv = GlobalData::getGameLv();
    // Level 1 played again after a victory is no first entry and gets the full lists.
    isFirstEntry_ = lv == 1 && !GlobalData::isWon(1);
    add(loadingHill()).setPosition(stage().centre());
    Node& page = add(std::make_shared<Node>());
    page.setPosition(stage().centre());
    page.setScale(GLOBAL_HALL_UI_SCALE2);
    page.add(loadingTip()).setPosition({0, -170});
    progress_ = &page.add(std::make_shared<LoadingBar>());
    progress_->setPosition({0, -240});
    progress_->add(std::make_shared<Sprite>("loadingAni/loading_CN.png"), 20)
        .setPosition(progress_->size().middle());

    preloadMusic("music/beforeFight.mp3");
    // The land picks the music: level 4 gives (4 + 2) / 3 = 2 and so "music/map2.mp3".
    preloadMusic("music/map" + std::to_string(Campaign::landOf(lv)) + ".mp3");
    if (params["isEnterFight"].flag()) onFrame([this](double) { tick(); });
}

// What only the hall shows makes room for the battle.
void TransitionScene::onEnter() {
    limitPictures(145'000'000);
    viewMgr::show(viewMgr::def.MOUSE_UI);
}

// With n steps, tick 0 plans, ticks 1 to n run steps_[0] to steps_[n - 1], and tick n + 1 leaves.
// The count goes on after that, so later frames do nothing while the pictures load.
void TransitionScene::tick() {
    constexpr double atStart = 5;  // percent
    if (tickCount_ == 0) {
        planUnits();
        planEffectsAndSounds();
        progress_->setPercent(atStart);
    } else if (tickCount_ <= steps_.size()) {
        steps_[tickCount_ - 1]();
        // The added 5 and 6 give the bar a head start and keep it below 100 until the last tick:
        // 100 steps begin at 6/106 and end at 105/106. With 1000 steps the first shares are under
        // 5 percent, and the maximum below keeps the bar from falling back until step 46.
        const double share = static_cast<double>(tickCount_ + 5) / static_cast<double>(steps_.size() + 6);
        progress_->setPercent(std::max(atStart, 100 * share));
    } else if (tickCount_ == steps_.size() + 1) {
        // Set only when all steps have run, so a page left halfway does not count as done. The
        // first battle fetched just the short lists, so the next one must still plan its own.
        if (!isFirstEntry_) GlobalData::setHasAddEffectCashe();
        progress_->setPercent(100);
        loadMapAndGo();
    }
    ++tickCount_;
}

// Monsters of all waves, the line-up, and the towers.
void TransitionScene::planUnits() {
    // The cache is emptied before the steps of this battle are planned, as they fill it again in
    // later frames.
    SpineCache::removeAllSpineCache();
    for (const Wave& wave : loadWaveModule(levelModuleName(mapId_, modeId_, "Monster")).waves)
        for (const WaveGroup& group : wave.groups) units_.insert(group.resourceId);
    for (const string& hero : GlobalData::getHeroInFight()) units_.insert(hero);
    for (const string& id : units_) {
        const StaticObjectRow* body = StaticObjectsProperties.find(id);
        // Units without a table row, or whose look is a png, have no rig to fetch.
        if (!body || has(body->imageName, "png")) continue;
        // The step runs frames later, when the loop's variables are gone, so it keeps copies of
        // the id and the look.
        steps_.push_back([id, look = body->imageName] {
            preloadRig(look);
            // The look decides the cache: "pvr" means frame animations, added once per id, and a
            // look with neither "pvr" nor "csb" goes to the spine cache. A "csb" look needs no
            // more than the rig.
            if (has(look, "pvr") && !FrameAniCache::getAllFrameAniCache().contains(id))
                FrameAniCache::addFrameAniCache(id);
            if (!has(look, "pvr") && !has(look, "csb")) SpineCache::addSpineCache(id, rigData(look));
        });
    }
    for (const string& rig : words(isFirstEntry_ ? firstTowers : allTowers))
        steps_.push_back([rig] { preloadRig(rig); });
}

// Once a run; the first battle does not count.
void TransitionScene::planEffectsAndSounds() {
    // Filled even when the steps below are skipped, because loadMapAndGo takes the effects' first
    // pictures from it.
    effects_ = isFirstEntry_ ? words(firstEffects) : expectedEffects(units_);
    if (GlobalData::getHasAddEffectCashe()) return;
    for (const string& name : effects_)
        if (const EffectRow* row = EffectProperties.find(name))
            steps_.push_back([name, row] { EffectAniCache::addEffectAniCache(name, *row); });
    for (const string& name : words(isFirstEntry_ ? firstSounds : allSounds))
        steps_.push_back([name] { AudioMgr::preloadSound(name); });
}

void TransitionScene::loadMapAndGo() {
    const string ground = "mapBg/Map" + mapId_ + "Bg.jpg";
    std::vector<string> pictures(std::begin(controls), std::end(controls));
    // Map "A0001" looks for "mapBg/MapA0001Bg.jpg"; a map without such a picture goes on without
    // it.
    if (hasPicture(ground)) pictures.push_back(ground);
    for (const string& picture : GameTips::firstPictures()) pictures.push_back(picture);
    // The hall has taken their room since the last battle.
    for (const string& effect : effects_)
        if (const string first = effect + "_1.png"; hasPicture(first)) pictures.push_back(first);
    // The callback holds the scene weakly, so waiting for pictures does not keep it alive. If the
    // scene is gone or no longer running by then, nothing is replaced, and a late end of loading
    // cannot push away another screen.
    loadPictures(pictures, [self = weak_from_this()] {
        const auto scene = std::static_pointer_cast<TransitionScene>(self.lock());
        if (!scene || !scene->isRunning()) return;
        Scenes::replace("EditorScene", Value::Record{{"mapId", scene->mapId_}, {"modeId", scene->modeId_}});
    });
}
