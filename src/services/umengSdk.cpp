#include "services/umengSdk.h"

#include "engine/data/Log.h"
#include "services/AppActivity.h"

namespace umengSdk {
static void report(const std::string& method, const Value::List& arguments = {},
                   const std::string& about = "") {
    if (!isOn) return;
    if (const auto passedOn = AppActivity::call(method, arguments))
        log(std::string(33, '>') + about + (*passedOn ? "true" : "false"));
}

void setLogin(const std::string& str) { report("setLogin", {str}); }
void setLogin_1() { report("setLogin_1"); }
void setLogout() { report("setLogout"); }
void setErrAccount(bool on) { report("setErrAccount", {on}); }
void setLevelStart(const std::string& levelId, LevelState state) {
    report("setLevelState", {levelId, static_cast<int>(state)});
}
void buy(const std::string& goodsId, int count, int price) {
    report("buy", {goodsId, count, std::to_string(price)});
}
void bonus(int coin, bonusType trigger) {
    report("bonus", {std::to_string(coin), static_cast<int>(trigger)});
}
void customEvent_1(const std::string& id, const std::string& key, const std::string& value) {
    report("customEvent_1", {id, key, value});
}
void customEvent_2(const std::string& id, const std::string& key_1, const std::string& value_1,
                   const std::string& key_2, const std::string& value_2) {
    report("customEvent_2", {id, key_1, value_1, key_2, value_2}, id + " ");
}
void playerGarde(int level) { report("playerLevel", {level}); }
}  // namespace umengSdk
