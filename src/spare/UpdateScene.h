#pragma once
// Brings the game's content up to the latest version, package by package, and goes on to the title page.
// Tables are read once in a run, so this comes before loadTables(); it needs none itself.

#include <memory>

#include "engine/nodes/Node.h"
#include "spare/ContentUpdate.h"

class Label;
class LoadingBar;

namespace spare {
class UpdateScene : public Node {
 public:
    // From the version that is here to the latest.
    UpdateScene(int version1, int version2, UpdateSettings settings = {});
    ~UpdateScene() override;

 private:
    void tick();
    void doDownloadAndUncompress();
    void onResult(UpdateResult result);
    void showProgress(int percent);
    void showDialog(const std::string& text);

    const UpdateSettings settings_;
    int updateIndex;
    const int needUpdateCount;
    bool oneFileUpdated = false;
    Label* status_;
    LoadingBar* bar_;
    std::shared_ptr<UpdateProgress> progress_;  // of the package that is coming
};
}  // namespace spare
