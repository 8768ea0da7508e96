#include "engine/nodes/Layout.h"

#include "engine/data/Files.h"
#include "engine/data/Json.h"
#include "engine/data/Log.h"
#include "engine/data/Shapes.h"
#include "engine/drawing/Picture.h"
#include "engine/nodes/BitmapText.h"
#include "engine/nodes/Label.h"
#include "engine/nodes/Sprite.h"
#include "engine/rigs/Rig.h"
#include "engine/widgets/Bar.h"
#include "engine/widgets/Button.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Panel.h"
#include "engine/widgets/RadialBar.h"
#include "engine/widgets/ScrollView.h"

namespace {
Colour colour(const Value& list, Colour otherwise) {
    const auto part = [&](std::size_t i) {
        return static_cast<std::uint8_t>(std::clamp(list[i].integer(), 0, 255));
    };
    return list.isList() ? Colour{part(0), part(1), part(2)} : otherwise;
}

TextStyle textStyle(const Value& control) {
    TextStyle style;
    style.size = control["fontSize"].number(20);
    style.colour = colour(control["textColour"], white);
    style.outline = control["outline"].number();
    style.outlineColour = colour(control["outlineColour"], black);
    style.width = control["wrap"].number();
    const std::string& align = control["align"].text();
    style.align = align == "left" ? Align::Left : align == "right" ? Align::Right : Align::Centre;
    return style;
}

std::shared_ptr<Node> makeNode(const Value&) { return std::make_shared<Node>(); }

std::shared_ptr<Node> makeSprite(const Value& control) {
    auto sprite = std::make_shared<Sprite>();
    if (control.has("picture")) sprite->setPicture(control["picture"].text());
    sprite->setFlipped(control["flipX"].flag(), control["flipY"].flag());
    return sprite;
}

std::shared_ptr<Node> makeImage(const Value& control) {
    auto image = std::make_shared<Image>();
    if (control.has("size")) image->setFixedSize(sizeOf(control["size"]));
    if (control.has("picture")) image->setPicture(control["picture"].text(), rectOf(control["core"]));
    image->setFlipped(control["flipX"].flag(), control["flipY"].flag());
    return image;
}

std::shared_ptr<Node> makeButton(const Value& control) {
    auto button = std::make_shared<Button>();
    if (control.has("size")) button->setFixedSize(sizeOf(control["size"]));
    button->setFaces({control["picture"].text(), control["pressed"].text(), control["disabled"].text(),
                      rectOf(control["core"])});
    if (control.has("text")) button->setTitle(control["text"].text(), textStyle(control));
    button->setBright(control["bright"].flag(true));
    button->setFlipped(control["flipX"].flag(), control["flipY"].flag());
    button->setTouchable(control["touch"].flag(true));
    return button;
}

std::shared_ptr<Node> makeText(const Value& control) {
    return std::make_shared<Label>(control["text"].text(), textStyle(control));
}

std::shared_ptr<Node> makeBitmapText(const Value& control) {
    return std::make_shared<BitmapText>(control["font"].text(), control["text"].text());
}

std::shared_ptr<Node> makePanel(const Value& control) {
    auto panel = std::make_shared<Panel>();
    const Value &below = control["background"], &above = control["backgroundAbove"];
    if (below.isList())
        panel->setBackground(colour(below, black), colour(above, colour(below, black)),
                             control["backgroundOpacity"].number(255));
    panel->setClipping(control["clip"].flag());
    return panel;
}

std::shared_ptr<Node> makeScroll(const Value& control) {
    auto scroll = std::make_shared<ScrollView>();
    scroll->setSize(sizeOf(control["size"]));
    scroll->setContentSize(sizeOf(control["content"]));
    return scroll;
}

std::shared_ptr<Node> makeRig(const Value& control) {
    auto rig = std::make_shared<Rig>(control["rig"].text());
    const std::string plays = control.has("plays") ? control["plays"].text() : "Idle";
    rig->stand(plays, 0);
    rig->after(control["late"].number(), [rig = rig.get(), plays] { rig->play(plays, true); });
    return rig;
}

std::shared_ptr<Node> makeBar(const Value& control) {
    return std::make_shared<Bar>(control["picture"].text(), control["up"].flag() ? Bar::Up : Bar::Right);
}
std::shared_ptr<Node> makeRadialBar(const Value& control) {
    return std::make_shared<RadialBar>(control["picture"].text());
}

using Maker = std::shared_ptr<Node> (*)(const Value&);
const std::map<std::string, Maker>& makers() {
    static const std::map<std::string, Maker> all = {
        {"node", makeNode},     {"sprite", makeSprite},       {"image", makeImage},
        {"button", makeButton}, {"text", makeText},           {"bitmapText", makeBitmapText},
        {"panel", makePanel},   {"scroll", makeScroll},       {"rig", makeRig},
        {"bar", makeBar},       {"radialBar", makeRadialBar},
    };
    return all;
}

// What every kind of control has.
void place(Node& node, const Value& control) {
    node.name = control["name"].text();
    node.tag = control["tag"].integer();
    node.setPosition(pointOf(control["at"]));
    if (control.has("anchor")) node.setAnchor(pointOf(control["anchor"]));
    if (control.has("size")) node.setSize(sizeOf(control["size"]));
    const Value& scale = control["scale"];
    node.setScale(scale.isList() ? pointOf(scale) : Vec2{scale.number(1), scale.number(1)});
    node.setRotation(control["rotation"].number());
    node.setSkew(pointOf(control["skew"]));
    node.setOpacity(control["opacity"].number(255));
    node.setColour(colour(control["colour"], white));
    node.setVisible(!control["hidden"].flag());
    node.cascadesOpacity = control["cascadeOpacity"].flag(true);
    node.cascadesColour = control["cascadeColour"].flag(false);
    auto* widget = dynamic_cast<Widget*>(&node);
    if (widget && control["touch"].flag()) widget->setTouchable(true);
}

// Nothing, and a line in the log, for a control of no known kind.
std::shared_ptr<Node> makeControl(const std::string& layout, const Value& control) {
    const auto maker = makers().find(control["kind"].text());
    if (maker == makers().end()) {
        logFault("layout " + layout,
                 control["name"].text() + " is of no known kind: " + control["kind"].text());
        return nullptr;
    }
    const std::shared_ptr<Node> node = maker->second(control);
    place(*node, control);
    return node;
}

// A list of them; none when the layout cannot be read. Pictures that are missing are told in the layout's
// name.
Value readControls(const std::string& name) {
    const auto text = readResource("layouts/" + name + ".json");
    const JsonResult read = text ? readJson(*text) : JsonResult{{}, "no such file"};
    if (!read.error.empty()) logFault("layout " + name, read.error);
    for (const Value& control : read.value.list())
        for (const char* face : {"picture", "pressed", "disabled"})
            if (const std::string& wanted = control[face].text();
                !wanted.empty() && expectPicture(wanted, {40, 40}))
                logFault("layout " + name, "there is no picture " + wanted);
    return read.value;
}
}  // namespace

void Layout::preload(const std::string& name, std::function<void()> done) {
    std::vector<const Picture*> pictures;
    const Value controls = readControls(name);
    for (const Value& control : controls.list()) {
        for (const char* face : {"picture", "pressed"})
            if (control.has(face)) pictures.push_back(&picture(control[face].text()));
        if (const std::string figure = control["font"].text() + "/0";
            control.has("font") && hasPicture(figure))
            pictures.push_back(&picture(figure));
        if (control.has("rig"))
            for (const Picture* part : picturesOfRig(control["rig"].text())) pictures.push_back(part);
    }
    loadPictures(pictures, std::move(done));
}

Layout Layout::create(const std::string& name, const Provider& provider) {
    Layout layout;
    layout.name_ = name;
    layout.root_ = std::make_shared<Node>();
    std::map<std::string, Node*> parents;
    const Value controls = readControls(name);
    for (const Value& control : controls.list()) {
        const std::shared_ptr<Node> node = makeControl(name, control);
        if (!node) continue;
        if (auto* widget = dynamic_cast<Widget*>(node.get()); widget && provider && control.has("click"))
            if (auto click = provider(name, *node, control["click"].text()))
                widget->onClick(std::move(click));
        if (parents.empty()) {
            layout.root_ = node;
        } else {
            const auto parent = parents.find(control["in"].text());
            if (parent == parents.end() && control.has("in"))
                logFault("layout " + name, node->name + " hangs in nothing");
            (parent == parents.end() ? *layout.root_ : *parent->second).add(node, control["z"].integer());
        }
        auto* scroll = dynamic_cast<ScrollView*>(node.get());
        parents[node->name] = scroll ? &scroll->content() : node.get();
    }
    return layout;
}

Node* Layout::operator[](const std::string& control) const {
    const auto before = found_.find(control);
    if (before != found_.end())
        if (const auto node = before->second.lock()) return node.get();
    Node* node = root_->find(control);
    if (node) found_[control] = node->weak_from_this();
    return node;
}

Node& Layout::standIn(const std::string& control, std::shared_ptr<Node> unseen) const {
    logFault("layout " + name_, "there is no fitting control " + control);
    unseen->setVisible(false);
    found_[control] = unseen;
    return root_->add(std::move(unseen));
}
