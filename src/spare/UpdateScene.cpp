/*
 * Fetches and unpacks packages one by one, then notes the new version and opens the next page. The
 * work runs in the background and shares its progress and result with the scene through shared
 * pointers. A finished package only sets a flag; the next tick sees it and starts the following
 * package or ends the update. Any other result stops the chain with a message.
 */
#include "spare/UpdateScene.h"

#include "engine/data/Background.h"
#include "engine/data/Environment.h"
#include "engine/data/Files.h"
#include "engine/data/Json.h"
#include "engine/drawing/Picture.h"
#include "engine/drawing/Window.h"
#include "engine/nodes/Label.h"
#include "engine/nodes/Stage.h"
#include "screens/start/LoadingBar.h"
#include "services/Scenes.h"
#include "services/Settings.h"
#include "services/Texts.h"
#include "spare/Layouts.h"

namespace spare {
// Despite its name, needUpdateCount is the last version and not a count: from 3 to 5, packages 4
// and 5 are fetched.
UpdateScene::UpdateScene(int version1, int version2, UpdateSettings settings)
    : settings_(std::move(settings)), updateIndex(version1 + 1), needUpdateCount(version2) {
    name = "UpdateScene";
    add(loadingHill()).setPosition(stage().centre());
    Node& page = add(std::make_shared<Node>());
    page.setPosition(stage().centre());
    page.setScale(GLOBAL_HALL_UI_SCALE2);
    const TextStyle style{.size = 22, .outline = 1, .font = GLOBAL_FONTNAME};
    status_ = &page.add(std::make_shared<Label>("正在检测更新", style));
    status_->name = "status";
    status_->setPosition({0, -190});
    bar_ = &page.add(std::make_shared<LoadingBar>());
    bar_->setPosition({0, -240});
    bar_->setVisible(false);
    showSystemCursor(true);
    onFrame([this](double) { tick(); });
    // Comes last, because what it sets going uses status_ and bar_.
    doDownloadAndUncompress();
}

UpdateScene::~UpdateScene() {
    // The work may outlive the scene; this mark keeps its callback from touching a scene that is
    // gone.
    if (progress_) progress_->stopped = true;
}

void UpdateScene::doDownloadAndUncompress() {
    progress_ = std::make_shared<UpdateProgress>();
    // Counts as a failure until the work has written its own answer.
    const auto result = std::make_shared<UpdateResult>(UpdateResult::NotUnpacked);
    // Holds copies of all it needs and reads nothing from the scene, which may be destroyed
    // meanwhile.
    const auto work = [=, settings = settings_, number = updateIndex, progress = progress_,
                       folder = environment().writableDirectory / "testRes"] {
        *result = updateContent(settings, number, folder, *progress);
    };
    inBackground(work, [this, result, progress = progress_] {
        if (!progress->stopped) onResult(*result);
    });
}

void UpdateScene::tick() {
    if (progress_) showProgress(progress_->percent);
    if (!oneFileUpdated) return;
    // Cleared first, so that one finished package moves the index on by one step only.
    oneFileUpdated = false;
    if (++updateIndex <= needUpdateCount) return doDownloadAndUncompress();
    // Written only after the last package: a failure at 5 of 4 and 5 leaves the file as it was,
    // although 4 is unpacked.
    writeFile(environment().writableDirectory / "version.json",
              writeJson(Value::Record{{"version", needUpdateCount}}));
    readPicturesAnew();
    Scenes::replace("EnterChooseUI");
}

void UpdateScene::showProgress(int percent) {
    if (percent < 0) return;  // it still asks
    bar_->setVisible(true);
    bar_->setPercent(percent);
    // At 100 the download is over but the work is not, so the text changes to unpacking.
    status_->setText(percent == 100 ? "正在解压，此过程不消耗流量"
                                    : "正在下载 " + std::to_string(percent) + "%");
}

void UpdateScene::onResult(UpdateResult result) {
    // Without this, tick would write the percentage over the messages below.
    progress_.reset();
    const std::string network = "网络连接失败", unpacking = "解压失败", later = "，请稍后再试...";
    switch (result) {
        case UpdateResult::Done:
            oneFileUpdated = true;
            break;
        case UpdateResult::NoNewVersion:
            status_->setText("没有新的版本");
            break;
        case UpdateResult::NoNetwork:
            status_->setText(network);
            showDialog(network + later);
            break;
        case UpdateResult::NotUnpacked:
            status_->setText(unpacking);
            showDialog(unpacking + later);
            break;
    }
}

void UpdateScene::showDialog(const std::string& text) {
    // A click on any control of the dialog closes the game.
    const Layout layout = openLayout("UpdateDialog", [](const std::string&) { closeGame(); });
    Node& dialog = add(layout.root());
    dialog.name = "UpdateDialog";
    dialog.setPosition(stage().centre());
    dialog.setScale(GLOBAL_HALL_UI_SCALE2);
    writeText(layout.get<Label>("text"), text);
}
}  // namespace spare
