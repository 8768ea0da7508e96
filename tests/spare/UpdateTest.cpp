/*
 * Plays the update scene against a local package server and judges it by what it leaves behind:
 * the scene that opens, the words in its status, the requests the server got and the files in the
 * writable folder. The fixture lays out an installed version 1000, and its `run` steps the stage
 * until the update has succeeded or asks for a confirmation.
 */
#include <gtest/gtest.h>

#include <chrono>
#include <thread>

#include "engine/data/Environment.h"
#include "engine/data/Files.h"
#include "engine/data/Fresh.h"
#include "engine/nodes/Label.h"
#include "engine/nodes/Stage.h"
#include "services/Scenes.h"
#include "spare/PackageServer.h"
#include "spare/UpdateScene.h"

using std::string;

namespace {
struct Update : testing::Test {
    const std::filesystem::path home = environment().writableDirectory;
    PackageServer server{home};
    string opened;

    void SetUp() override {
        writeFile(home / "testRes/res/words.txt", "old");
        writeFile(home / "version.json", "1000");
        Scenes::introduce("EnterChooseUI", [this](const Value&) {
            opened = "EnterChooseUI";
            return std::make_shared<Node>();
        });
    }
    // What the player reads in the end.
    string run(const spare::UpdateSettings& settings, int latest = 1001) {
        // Held here as well as by the stage, so that its status can still be read after the next
        // scene has taken its place.
        const auto scene = std::make_shared<spare::UpdateScene>(1000, latest, settings);
        stage().show(scene);
        // An update that neither opens the next scene nor shows "confirm" is given up after 20
        // steps, 0.4 s of stage time.
        for (int i = 0; i < 20 && opened.empty() && !scene->find("confirm"); ++i) stage().step(0.02);
        return dynamic_cast<Label&>(*scene->find("status")).text();
    }
    string content(const char* file) const { return readFile(home / file).value_or("none"); }
};
}  // namespace

TEST_F(Update, FetchesOnePackageAfterTheOther) {
    server.addPackage(1001, {{"res/words.txt", "new"}, {"res/deep/er.txt", "first"}});
    server.addPackage(1002, {{"res/deep/er.txt", "second"}});
    writeFile(home / "testRes/res/kept.txt", "kept");
    // From here on kept.txt exists only in testRes.old, so finding it at the end proves that the
    // old folder was taken up again.
    rename(home / "testRes", home / "testRes.old");  // an earlier update ended just then
    run(server.settings(), 1002);
    EXPECT_EQ(opened, "EnterChooseUI");
    EXPECT_EQ(server.asked, "1001.zip.sum 1001.zip 1002.zip.sum 1002.zip ");
    EXPECT_EQ(content("testRes/res/words.txt") + content("testRes/res/deep/er.txt"), "newsecond");
    EXPECT_EQ(content("testRes/res/kept.txt"), "kept");
    EXPECT_EQ(content("version.json"), R"({"version":1002})");
}

TEST_F(Update, KeepsWhatWasThereWhenAnythingIsWrong) {
    const string network = "网络连接失败", unpacking = "解压失败";
    struct Case {
        const char* what;
        std::function<void(PackageServer&, spare::UpdateSettings&)> spoil;
        string says;
    };
    const Case cases[] = {
        {"no such package", [](auto& its, auto&) { its.files.clear(); }, network},
        {"not the package that was summed", [](auto& its, auto&) { its.files["1001.zip"].back() ^= 1; },
         network},
        {"a sum that somebody else has signed",
         [&](auto& its, auto&) {
             // The fixture's server has a signing key of its own: package and sum fit each other,
             // but the server under test has not signed them.
             server.addPackage(1001, {{"res/words.txt", "theirs"}});
             its.files = server.files;
         },
         network},
        {"an old package under a new name",
         [](auto& its, auto&) {
             // Both files are genuine and fit together; only the name is wrong, so comparing the
             // package with its sum can't reveal it.
             its.addPackage(1000, {{"res/words.txt", "older"}});
             its.files["1001.zip"] = its.files["1000.zip"];
             its.files["1001.zip.sum"] = its.files["1000.zip.sum"];
         },
         network},
        {"a sum without an end", [](auto& its, auto&) { its.endless = "1001.zip.sum"; }, network},
        {"a package without an end", [](auto& its, auto&) { its.endless = "1001.zip"; }, network},
        {"the connection ends in the middle", [](auto& its, auto&) { its.cut = "1001.zip"; }, network},
        {"a server that nobody vouches for", [](auto&, auto& settings) { settings.authority.clear(); },
         network},
        {"a channel that proves nothing",
         [](auto&, auto& settings) { settings.packages.replace(0, 5, "http"); }, network},
        {"no package at all", [](auto& its, auto&) { its.sign("1001.zip", "nonsense"); }, unpacking},
        {"a path that climbs out",
         [](auto& its, auto&) {
             // From testRes/res this leads two folders up, to an out.txt beside testRes.
             its.addPackage(1001, {{"res/words.txt", "new"}, {"res/../../out.txt", "!"}});
         },
         unpacking},
        {"a path of its own",
         [](auto& its, auto&) {
             // std::filesystem drops the left side when an absolute path is appended, so joining
             // it to a folder would not keep it inside.
             its.addPackage(1001, {{"/tmp/out.txt", "!"}});
         },
         unpacking},
        {"a folder where a file was",
         [](auto& its, auto&) {
             its.addPackage(1001, {{"res/words.txt/new.txt", "!"}});
         },
         unpacking},
        {"a full disk", [&](auto&, auto&) { create_symlink("/dev/full", home / "testRes.zip"); }, unpacking},
        {"a link",
         [](auto& its, auto&) {
             its.addPackage(1001, {{"res/link", "-> /tmp"}});
         },
         unpacking},
    };
    // SetUp has run once for the whole table, so each case relies on the one before having left
    // the folder as it was.
    for (const Case& each : cases) {
        SCOPED_TRACE(each.what);
        PackageServer own(home);
        own.addPackage(1001, {{"res/words.txt", "new"}});
        spare::UpdateSettings settings = own.settings();
        each.spoil(own, settings);
        EXPECT_EQ(run(settings), each.says);
        EXPECT_FALSE(own.tookAll);
        EXPECT_EQ(opened, "");
        EXPECT_EQ(content("testRes/res/words.txt") + content("version.json"), "old1000");
        EXPECT_EQ(content("out.txt") + content("testRes/out.txt"), "nonenone");
        // `exists` follows links and /dev/full is there, so after the full disk the link itself
        // must be gone.
        EXPECT_FALSE(exists(home / "testRes.new") || exists(home / "testRes.zip"));
    }
}

TEST_F(Update, StopsAtOnceWhenItsSceneIsLeft) {
    using namespace std::chrono;
    environment().threads = true;
    server.addPackage(1001, {{"res/words.txt", "new"}});
    server.held = "1001.zip";
    stage().show(std::make_shared<spare::UpdateScene>(1000, 1001, server.settings()));
    stage().step(0);
    const auto& status = dynamic_cast<Label&>(*stage().scene()->find("status"));
    for (int i = 0; i < 500 && !status.text().starts_with("正在下载"); ++i) {
        stage().step(0.02);
        std::this_thread::sleep_for(milliseconds(10));
    }
    EXPECT_TRUE(status.text().starts_with("正在下载"));
    // The time runs until startFresh returns and so covers the end of the download. A client that
    // sat out the server's five seconds would miss the limit of four.
    const auto left = steady_clock::now();
    stage() = Stage();
    startFresh();  // waits for whatever still runs
    EXPECT_LT(steady_clock::now() - left, seconds(4)) << "the server waits for five";
}

TEST_F(Update, AsksFirstWhetherThereIsAnythingNew) {
    // `run` passes 1001 as the latest version, but the file answers 1000 and that counts: no
    // package is asked for.
    server.files["version.json"] = R"({"version": 1000})";
    spare::UpdateSettings settings = server.settings();
    settings.version = settings.packages + "version.json";
    EXPECT_EQ(run(settings), "没有新的版本");
    EXPECT_EQ(server.asked, "version.json ");
}
