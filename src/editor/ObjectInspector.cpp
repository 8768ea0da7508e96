#include "editor/ObjectInspector.h"

#include <algorithm>
#include <charconv>
#include <cmath>
#include <cstdio>
#include <optional>
#include <sstream>

#include "battle/behaviors/DestroyedBehavior.h"
#include "battle/map/Map.h"
#include "battle/map/MapConstants.h"
#include "battle/map/RangeObject.h"
#include "editor/EditorView.h"
#include "engine/nodes/Stage.h"
#include "engine/widgets/Button.h"
#include "engine/widgets/Panel.h"
#include "engine/widgets/TextEntry.h"
#include "tables/EditorConstants.h"

namespace {
using Form = ObjectInspector::Form;

// What can be changed of each kind of areas.
struct AreaField {
    int rangeType;
    const char *name, *key;
    Form form;
    const char* folder = "";
};
constexpr AreaField areaFields[] = {
    {SLOW_DOWN_RANGE, "作用对象", "roleToAffect", Form::Whole},
    {SLOW_DOWN_RANGE, "减速百分比", "slowPercent", Form::Whole},
    {SKILL_RANGE, "技能机关形象", "imageName", Form::Text, "npc/gear/"},
    {SKILL_RANGE, "调用技能ID", "skillId", Form::Texts},
    {SKILL_RANGE, "机关激活时间", "rangeClickCD", Form::Whole},
    {TASK_RANGE, "任务形象", "imageName", Form::Text, "npc/quest/"},
    {TASK_RANGE, "任务出现时间", "appearTime", Form::Whole},
    {TASK_RANGE, "任务耗时", "spendTime", Form::Whole},
    {TASK_RANGE, "金币奖励数量", "awardCount", Form::Whole},
    {TYPE_PACKAGE_RANGE, "作用对象", "roleToAffect", Form::Whole},
    {TYPE_PACKAGE_RANGE, "搬运速度", "moveSpeed", Form::Whole},
    {TYPE_PACKAGE_RANGE, "调用脚本", "callScripts", Form::Text},
    {TYPE_THROW_ENEMY_RANGE, "间隔时间", "intervalTime", Form::Whole},
    {TYPE_THROW_ENEMY_RANGE, "携带怪物Id", "monsterId", Form::Whole},
    {TYPE_THROW_ENEMY_RANGE, "怪物数量", "monsterNum", Form::Whole},
    {TYPE_THROW_ENEMY_RANGE, "调用脚本", "callScripts", Form::Text},
    {JUMP_RANGE, "跳跃时间", "delayTime", Form::Whole},
    {DAYE_RANGE, "打野类型", "dayeType", Form::Number},
    {DAYE_RANGE, "是否可点击", "canClick", Form::OnlyTrue},
    {DAYE_RANGE, "第几波需要判定", "checkWave", Form::Numbers},
    {DAYE_RANGE, "判定CD", "checkCD", Form::Number},
    {DAYE_RANGE, "概率", "random", Form::Number},
    {DAYE_RANGE, "奖励金币", "addGold", Form::Number},
    {DAYE_RANGE, "调用技能ID", "skillId", Form::Texts},
};

std::string written(const Value& value) {
    if (value.isFlag()) return value.flag() ? "true" : "false";
    if (value.isText()) return value.text();
    if (value.isNumber()) {
        char digits[32];
        return std::string(digits, std::to_chars(digits, digits + sizeof digits, value.number()).ptr);
    }
    std::string text;
    for (const Value& item : value.list()) text += (text.empty() ? "" : ",") + written(item);
    return text.empty() ? "-" : text;
}

std::string twoDigits(double number) {
    char text[32];
    std::snprintf(text, sizeof text, "%.2f", number);
    return text;
}

std::vector<std::string> pieces(const std::string& typed) {
    std::vector<std::string> found;
    std::istringstream rest(typed);
    for (std::string piece; std::getline(rest, piece, ',');)
        if (!piece.empty()) found.push_back(piece);
    return found;
}

std::optional<double> numberIn(std::string_view typed) {
    const auto isBlank = [](char c) { return c == ' ' || c == '\t'; };
    while (!typed.empty() && isBlank(typed.front())) typed.remove_prefix(1);
    while (!typed.empty() && isBlank(typed.back())) typed.remove_suffix(1);
    double number = 0;
    const auto read = std::from_chars(typed.data(), typed.data() + typed.size(), number);
    const bool isWhole = read.ec == std::errc() && read.ptr == typed.data() + typed.size();
    return isWhole && std::isfinite(number) ? std::optional(number) : std::nullopt;
}

Value numbersIn(const std::string& typed) {
    Value numbers = Value::List();
    for (const std::string& piece : pieces(typed)) {
        const auto number = numberIn(piece);
        if (!number) return {};
        numbers.append(std::round(*number));
    }
    return numbers;
}

// Nothing for what cannot be read so.
Value read(Form form, const std::string& typed) {
    const auto number = numberIn(typed);
    switch (form) {
        case Form::Flag: {
            std::string lower = typed;
            std::ranges::transform(lower, lower.begin(), [](unsigned char c) { return std::tolower(c); });
            return lower == "1" || lower == "true" || lower == "yes";
        }
        case Form::OnlyTrue:
            return typed == "true";
        case Form::Text:
            return typed;
        case Form::Whole:
            return number ? Value(std::round(*number)) : Value();
        case Form::Number:
            return number ? Value(*number) : Value();
        case Form::Texts: {
            const auto texts = pieces(typed);
            return Value::List(texts.begin(), texts.end());
        }
        case Form::Position:
            return numbersIn(typed).size() == 2 ? numbersIn(typed) : Value();
        case Form::Numbers:
            return numbersIn(typed);
        case Form::Fixed:
            break;
    }
    return {};
}

// Round the screen, as the clock goes.
constexpr Vec2 corners[] = {{0, 1}, {1, 1}, {1, 0}, {0, 0}};
constexpr int rightBottom = 2;
}  // namespace

ObjectInspector::ObjectInspector(Map& map)
    : map_(map), panel_(&add(std::make_shared<Panel>())), corner_(rightBottom) {
    name = "ObjectInspector";
    panel_->setBackground({29, 39, 51}, 225);
    panel_->setTouchable(true);
    panel_->setVisible(false);
}

void ObjectInspector::setObject(ObjectBase* object) {
    const bool isOther = object != object_;
    object_ = object;
    if (!object_) return removeObject();
    fill();
    if (isOther) panel_->setVisible(true);
}

void ObjectInspector::removeObject() {
    object_ = nullptr;
    panel_->setVisible(false);
    panel_->removeChildren();
}

// --- What is shown

std::vector<ObjectInspector::Row> ObjectInspector::rowsOf(const ObjectBase& object) {
    const Value saved = object.vardump();
    std::vector<Row> rows = {
        {"Id", object.id_}, {"defineId", written(object.defineId_)}, {"radius", twoDigits(object.radius_)}};
    const auto offer = [&](const char* key, Form form) {
        if (saved.has(key)) rows.push_back({key, written(saved[key]), form, key});
    };
    offer("flipSprite", Form::Flag);
    offer("collisionEnabled", Form::Flag);
    for (const char* key : {"npcId", "towerId", "buildingId"}) offer(key, Form::Text);
    if (object.has(BehaviorKind::Fire)) rows.push_back({"fireRange", written(object.attributes.fireRange)});
    offer("decorationsMore", Form::Texts);
    rows.push_back({"x, y", twoDigits(object.x_) + ", " + twoDigits(object.y_), Form::Position, "position"});
    offer("campId", Form::Whole);
    if (const auto* life = object.get<DestroyedBehavior>())
        rows.push_back({"maxHp", written(life->getMaxHp())});
    offer("bindingPathId", Form::Fixed);
    offer("bindingPointIndex", Form::Fixed);
    return rows;
}

std::vector<ObjectInspector::Row> ObjectInspector::rowsOfArea(const ObjectBase& object) {
    const Value saved = object.vardump();
    const int rangeType = saved["rangeType"].integer();
    std::vector<Row> rows = {{"Id", object.id_},
                             {"AnimID", object.defineId_},
                             {"radius", twoDigits(object.radius_)},
                             {"x", twoDigits(object.x_)},
                             {"y", twoDigits(object.y_)},
                             {"bindPath", written(saved["pathIds"])},
                             {"rangeType", written(rangeType)}};
    for (const AreaField& field : areaFields)
        if (field.rangeType == rangeType)
            rows.push_back({field.name, written(saved[field.key]), field.form, field.key, field.folder});
    rows.push_back({"flipSprite", written(object.isFlipSprite())});
    rows.push_back({"campId", written(saved["campId"])});
    return rows;
}

void ObjectInspector::fill() {
    const auto& look = EditorConstants();
    panel_->removeChildren();
    const std::vector<Row> rows =
        object_->classId_ == "rangeobject" ? rowsOfArea(*object_) : rowsOf(*object_);
    const double pitch = look.PANEL_LABEL_FONT_SIZE + 6, top = look.PANEL_BUTTON_SIZE + 12;
    const double height = top + static_cast<double>(rows.size()) * pitch + 10;
    double width = look.INSPECTOR_WIDTH, y = height - top - pitch / 2;
    for (const Row& row : rows) addRow(row, y, width), y -= pitch;
    panel_->setSize({width, height});
    addCornerButtons();
    place();
}

// Names end where values begin.
void ObjectInspector::addRow(const Row& row, double y, double& width) {
    const auto& look = EditorConstants();
    const TextStyle style{.size = look.PANEL_LABEL_FONT_SIZE, .font = look.PANEL_LABEL_FONT};
    const double middle = 44 + look.PROPERTY_PREFIX_LEN * look.PANEL_LABEL_FONT_SIZE / 3;
    const auto write = [&](const std::string& text, double end) {
        Label& label = panel_->add(std::make_shared<Label>(text, style));
        label.setAnchor({end, 0.5});
        label.setPosition({middle, y});
        return label.size().width;
    };
    write(row.name, 1);
    width = std::max(width, middle + write(" = " + row.value, 0) + 10);
    if (row.form == Form::Fixed) return;
    Button& edit = panel_->add(std::make_shared<Button>(Button::Faces{.normal = "editor/edit.png"}));
    edit.name = "edit " + row.key;
    edit.setPosition({16, y});
    edit.onClick([this, row](Node&) { ask(row); });
}

void ObjectInspector::addCornerButtons() {
    const auto& look = EditorConstants();
    const double inset = look.PANEL_BUTTON_SIZE / 2 + look.PANEL_BUTTON_OFFSET;
    const auto addButton = [&](const char* picture, double x) {
        Button& button = panel_->add(std::make_shared<Button>(Button::Faces{.normal = picture}));
        button.setPosition({x, panel_->size().height - inset});
        return &button;
    };
    Button& close = *addButton("editor/closePanel.png", inset);
    close.name = "closePanel";
    close.onClick([this](Node&) { panel_->setVisible(false); });
    Button& move = *addButton("editor/movePanel.png", panel_->size().width - inset);
    move.name = "movePanel";
    move.onClick([this](Node&) {
        corner_ = (corner_ + 1) % static_cast<int>(std::size(corners));
        place();
    });
}

void ObjectInspector::place() {
    const auto& look = EditorConstants();
    const Size screen = stage().size(), size = panel_->size();
    const double edge = look.PANEL_OFFSET, low = edge + look.MAP_TOOLBAR_HEIGHT;
    const Vec2 corner = corners[corner_];
    panel_->setPosition({edge + corner.x * (screen.width - size.width - 2 * edge),
                         low + corner.y * (screen.height - size.height - low - edge)});
}

// --- Changing

void ObjectInspector::ask(const Row& row) {
    Panel& cover = add(std::make_shared<Panel>());
    cover.setSize(stage().size());
    cover.setBackground(black, 120);
    cover.onClick([&cover](Node&) { cover.remove(); });
    TextEntry& entry = cover.add(std::make_shared<TextEntry>(Size{400, 44}, row.name));
    entry.setPosition(stage().centre());
    entry.onDone([this, &cover, row](const std::string& typed) {
        cover.remove();
        if (!typed.empty() && object_) change(row, typed);
    });
}

// What cannot be read leaves the old value.
void ObjectInspector::change(const Row& row, const std::string& typed) {
    const Value value = read(row.form, row.folder + typed);
    if (!value.isNothing())
        map_.change(*object_, [&] {
            if (row.form == Form::Position)
                object_->setPosition(value[0].number(), value[1].number());
            else
                object_->change(row.key, value);
        });
    map_.setAllObjectsZOrder();
    fill();
    dispatchEvent(object_->classId_ == "rangeobject" ? "UPDATE_RANGE" : "UPDATE_OBJECT", object_);
}
