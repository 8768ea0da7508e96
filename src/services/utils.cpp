#include "services/utils.h"

#include <cmath>

#include "engine/data/Environment.h"
#include "engine/data/Fresh.h"
#include "engine/drawing/Picture.h"
#include "engine/nodes/Actions.h"
#include "engine/nodes/Label.h"
#include "engine/nodes/Layout.h"
#include "engine/nodes/Sprite.h"
#include "engine/widgets/Widget.h"
#include "services/GlobalData.h"
#include "services/Settings.h"
#include "services/math2d.h"
#include "services/viewMgr.h"
#include "tables/Codes.h"

namespace utils {
std::string getName(const std::string& path, const std::string& exName) {
    const std::string name = path + (GlobalData::getLanguage() == Language::EN ? "_EN" : "_CN");
    return exName.empty() ? name : name + "." + exName;
}

void playAction(Node& root, Node* panel) {
    if (panel) panel->setScale(1000);
    const bool small = GLOBAL_SHOW_WIN_TYPE && environment().isDesktop();
    root.run(scaleTo(0.1, small ? 0.8 : GLOBAL_HALL_UI_SCALE2));
}

void appear(Node& root, Node& panel, const std::string& layout, std::vector<std::string> more) {
    panel.setScale(1000);
    root.setOpacity(0);
    root.after(0, [&root, &panel, layout, more = std::move(more)] {
        const auto show = [&root, &panel, self = root.weak_from_this(), missing = std::make_shared<int>(2)] {
            if (--*missing > 0 || self.expired()) return;
            root.setOpacity(255);
            playAction(root, &panel);
        };
        Layout::preload(layout, show);
        loadPictures(more, show);
    });
}

// --- Floating notices

// The notice that waits for the next frame. It dies with its node.
static std::weak_ptr<Node> waiting;
static const Fresh fresh([] { waiting.reset(); });

void createAniFont(const std::string& str, Node& node, const AniFont& look) {
    if (const auto other = waiting.lock(); other && other->isRunning() && !other->isPaused()) return;
    const auto text =
        std::make_shared<Label>(str, TextStyle{.size = look.fontSize, .outline = 2, .font = look.fontName});
    waiting = text;
    text->name = "AniText";
    text->setVisible(false);
    text->setPosition(look.pos.value_or(Vec2{node.size().width / 2, node.size().height - 10}));
    text->setScale(look.scale);
    Node& frame = text->add(std::make_shared<Sprite>("ui/getTips/frame.png"), -1);
    frame.setPosition(text->size().middle());
    frame.setScale(Vec2{0.8, 0.2});

    const auto appear = [text = text.get()] {
        waiting.reset();
        text->setVisible(true);
    };
    node.add(text, 10).run(sequence(delay(0), call(appear), moveBy(look.flyTime, {0, 50}), removeSelf()));

    auto* widget = dynamic_cast<Widget*>(&node);
    if (look.notNeedTouch || !widget || !widget->isTouchable()) return;
    // The node's own work, since another notice may take the place of this one.
    const auto take = [widget](bool taps) { return call([=] { widget->setTouchable(taps); }); };
    widget->run(sequence(delay(0), take(false), delay(look.flyTime), take(true)));
}

// --- Reports and days

std::optional<std::string> getSDKLevelID(bool isUserDef) {
    const int level = GlobalData::getGameLv(), mode = GlobalData::getGameMode();
    const bool easy = mode == GAME_MODE_ONE && GlobalData::getHardMode() == DIFFICULTY_MODE_EASY;
    if (isUserDef && !(easy && level >= 3 && level <= 12)) return {};
    const char* way = easy                      ? "01"
                      : mode == GAME_MODE_ONE   ? "02"
                      : mode == GAME_MODE_TWO   ? "03"
                      : mode == GAME_MODE_THREE ? "04"
                                                : "";
    return "level_" + std::to_string(level) + way;
}

bool isExcDay(double lastTime) {
    const auto day = [](double time) { return std::floor(time / 86400); };
    return day(environment().clock()) > day(lastTime);
}

// --- Outlines

std::shared_ptr<Outline> drawCircle(double radius, Vec2 centre, Colour border) {
    constexpr int corners = 60;
    std::vector<Vec2> points;
    for (int i = 0; i < corners; ++i)
        points.push_back(math2d::pointAtCircle(centre, math2d::degrees2radians(360.0 * i / corners), radius));
    return std::make_shared<Outline>(std::move(points), Outline::Look{.line = border});
}

std::shared_ptr<Outline> drawRect(const Rect& rect, const Outline::Look& look) {
    const double right = rect.x + rect.width, top = rect.y + rect.height;
    const std::vector<Vec2> points = {{rect.x, rect.y}, {rect.x, top}, {right, top}, {right, rect.y}};
    return std::make_shared<Outline>(points, look);
}

std::shared_ptr<Outline> drawPolygon(const std::vector<Vec2>& points) {
    return std::make_shared<Outline>(points, Outline::Look{.closed = false});
}

// --- The cursor

void changeMouse(bool isNormal, const std::string& path, double scale) {
    Node* cursor = viewMgr::find(viewMgr::def.MOUSE_UI);
    auto* image = cursor ? cursor->find("mouseImage") : nullptr;
    if (!image) return;
    if (Node* old = image->find("changeImage")) old->remove();
    image->setOpacity(isNormal ? 255 : 0);
    if (isNormal) return;
    image->cascadesOpacity = false;
    Node& busy = image->add(std::make_shared<Sprite>(path));
    busy.name = "changeImage";
    busy.setPosition(image->size().middle());
    busy.setScale(scale);
    busy.run(forever(rotateBy(2, 360)));
}
}  // namespace utils
