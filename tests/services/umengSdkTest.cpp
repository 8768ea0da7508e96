/*
 * Records the calls that reach the bridge and compares method, signature and arguments, in order.
 */
#include "services/umengSdk.h"

#include <gtest/gtest.h>

#include "engine/data/Environment.h"
#include "engine/data/Json.h"
#include "services/AppActivity.h"

TEST(umengSdk, CallsTheAndroidApplicationAndNothingElsewhere) {
    std::string calls;
    AppActivity::setBridge(
        [&](const std::string& method, const std::string& signature, const Value::List& arguments) {
            calls += method + signature + writeJson(arguments) + "\n";
            return true;
        });
    // Called before the platform is Android, so it must leave no trace: setLogin_1 appears only
    // once below.
    umengSdk::setLogin_1();
    environment().platform = Platform::Android;
    umengSdk::setLogin_1();
    umengSdk::setErrAccount(true);
    umengSdk::setLevelStart("level_502", umengSdk::failed);
    umengSdk::buy("hero_110203", 1, 300);
    umengSdk::bonus(20, umengSdk::bonusType::ach);
    // Java finds a method by name and signature together, so 300 and 20 have to go as strings
    // where the signature says String.
    EXPECT_EQ(calls,
              "setLogin_1()V[]\n"
              "setErrAccount(Z)V[true]\n"
              "setLevelState(Ljava/lang/String;I)V[\"level_502\",3]\n"
              "buy(Ljava/lang/String;ILjava/lang/String;)V[\"hero_110203\",1,\"300\"]\n"
              "bonus(Ljava/lang/String;I)V[\"20\",1]\n");
}
