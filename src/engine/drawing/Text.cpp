#include "engine/drawing/Text.h"

#include <SDL.h>
#include <SDL_ttf.h>

#include <cmath>
#include <map>
#include <utility>

#include "engine/data/Files.h"
#include "engine/data/Log.h"
#include "engine/drawing/Texture.h"
#include "engine/drawing/Window.h"

namespace {
constexpr double brushFontFrom = 24;
// Texts are laid out alike on every screen, with so many pixels a unit.
constexpr double layoutSharpness = 2;
// Texts with an outline stand on buttons and pictures, and are drawn stronger by so much all round.
constexpr double extraStrength = 0.5;

// Glyphs are drawn for the screen that shows them: at twice the size that they have on a small one, where
// much larger ones would lose strokes, and at less on a large one, whose pixels are fine.
double drawnSharpness() {
    int width = 1280, height = 720;
    if (renderer()) SDL_GetRendererOutputSize(renderer(), &width, &height);
    const double size = std::min(width / 1280.0, height / 720.0);
    return size + std::min(size, 1.0);
}

int pixels(double units, double sharpness) { return static_cast<int>(std::lround(units * sharpness)); }

// Outlined glyphs come from a font of their own: switching the outline of a font empties its glyph cache. A
// missing font is replaced by the usual one; without that, texts are not seen.
TTF_Font* font(const TextStyle& style, double sharpness, int outline = 0) {
    static auto& open =
        *new std::map<std::tuple<std::string, int, int>, TTF_Font*>;  // fonts stay open to the end
    std::string name = style.font;
    if (name.empty())
        name = style.size >= brushFontFrom ? "fonts/LXGWWenKai-Bold.ttf" : "fonts/wqy-microhei.ttc";
    // At 9 points a dot per inch is an eighth of a pixel, so that sizes need not be whole.
    constexpr int points = 9;
    const int dots = std::max(1, pixels(style.size, 8 * sharpness));
    TTF_Font*& found = open[{name, dots, outline}];
    if (found) return found;
    if (!TTF_WasInit()) TTF_Init();
    const auto file = findResource(name);
    const auto dpi = static_cast<unsigned>(dots);
    found = file ? TTF_OpenFontDPI(file->c_str(), points, dpi, dpi) : nullptr;
    if (!found) {
        logFault(name, "no such font");
        if (style.font.empty()) return nullptr;
        TextStyle usual = style;
        usual.font.clear();
        return found = font(usual, sharpness, outline);
    }
    TTF_SetFontHinting(found, TTF_HINTING_NONE);
    TTF_SetFontOutline(found, outline);
    return found;
}

// In pixels.
double widthOf(TTF_Font* font, const std::string& text) {
    int width = 0, height = 0;
    if (font && !text.empty()) TTF_SizeUTF8(font, text.c_str(), &width, &height);
    return static_cast<double>(width);
}

// The next character with all its bytes.
std::string_view take(std::string_view& text) {
    std::size_t length = 1;
    while (length < text.size() && (static_cast<unsigned char>(text[length]) & 0xC0) == 0x80) ++length;
    const std::string_view character = text.substr(0, length);
    text.remove_prefix(length);
    return character;
}

bool isOneOf(std::string_view character, std::string_view set) {
    return set.find(character) != std::string_view::npos;
}
bool isWide(std::string_view character) { return character.size() >= 3; }
bool mayStartLine(std::string_view character) {
    return !isOneOf(character, "，。！？、；：”’）》」』…—·,.!?;:)%");
}
bool mayEndLine(std::string_view character) { return !isOneOf(character, "“‘（《「『("); }

// Pieces that stay together: English words with their space, single Chinese characters with their marks.
std::vector<std::string> breakable(std::string_view text) {
    std::vector<std::string> pieces;
    std::string_view before;
    while (!text.empty()) {
        const std::string_view character = take(text);
        const bool afterSpace = before == " ";
        const bool joins =
            !pieces.empty() && (!mayStartLine(character) || !mayEndLine(before) || character == " " ||
                                (!afterSpace && !isWide(character) && !isWide(before)));
        if (joins)
            pieces.back() += character;
        else
            pieces.emplace_back(character);
        before = character;
    }
    return pieces;
}

void breakLine(std::string_view text, const TextStyle& style, std::vector<std::string>& lines) {
    TTF_Font* measure = font(style, layoutSharpness);
    std::string line;
    for (const std::string& piece : breakable(text)) {
        std::string longer = line + piece;
        std::string seen = longer.substr(0, longer.find_last_not_of(' ') + 1);
        if (!line.empty() && widthOf(measure, seen) > style.width * layoutSharpness) {
            lines.push_back(line);
            longer = piece;
        }
        line = std::move(longer);
    }
    lines.push_back(line);
}

// What a text needs around its letters.
double margin(const TextStyle& style) { return style.outline > 0 ? style.outline + extraStrength : 0; }
double lineHeight(const TextStyle& style) { return std::ceil(style.size * 1.25); }

void blit(TTF_Font* font, const std::string& text, Colour colour, SDL_Surface* onto, int x, int y,
          double opacity = 1) {
    const auto alpha = static_cast<std::uint8_t>(255 * opacity);
    SDL_Surface* drawn = TTF_RenderUTF8_Blended(font, text.c_str(), {colour.r, colour.g, colour.b, alpha});
    if (!drawn) return;
    SDL_Rect to{x, y, drawn->w, drawn->h};
    SDL_BlitSurface(drawn, nullptr, onto, &to);
    SDL_FreeSurface(drawn);
}
}  // namespace

TextBlock arrangeText(std::string_view text, const TextStyle& style) {
    TextBlock block;
    for (std::size_t from = 0; from <= text.size();) {
        const std::size_t end = std::min(text.find('\n', from), text.size());
        const std::string_view line = text.substr(from, end - from);
        if (style.width > 0)
            breakLine(line, style, block.lines);
        else
            block.lines.emplace_back(line);
        from = end + 1;
    }
    for (const std::string& line : block.lines)
        block.size.width =
            std::max(block.size.width, widthOf(font(style, layoutSharpness), line) / layoutSharpness);
    const double around = 2 * margin(style);
    block.size.width = std::max(block.size.width, style.width) + around;
    block.size.height = lineHeight(style) * static_cast<double>(block.lines.size()) + around;
    return block;
}

std::string inTwoLines(std::string_view text, TextStyle style) {
    if (arrangeText(text, style).lines.size() != 2 || text.find('\n') != text.npos) return std::string(text);
    const double most = std::exchange(style.width, 0);
    const auto widthOfPart = [&](std::string_view part) { return arrangeText(part, style).size.width; };
    constexpr std::string_view pauses[] = {"，", "。", "！", "？", "：", ", ", ". ", "! ", "? ", ": "};
    std::size_t best = 0;
    double bestWidth = most;
    const auto breakAt = [&](std::string_view mark) {
        for (std::size_t at = text.find(mark); at != text.npos; at = text.find(mark, at + 1)) {
            const std::size_t end = at + mark.size();
            const double width = std::max(widthOfPart(text.substr(0, end)), widthOfPart(text.substr(end)));
            if (width <= bestWidth) best = end, bestWidth = width;
        }
    };
    std::ranges::for_each(pauses, breakAt);
    for (const std::string_view weaker : {"、", " "})
        if (best == 0 || best == text.size()) breakAt(weaker);
    if (best == 0 || best == text.size()) return std::string(text);
    const std::size_t end = text[best - 1] == ' ' ? best - 1 : best;
    return std::string(text.substr(0, end)) + "\n" + std::string(text.substr(best));
}

std::shared_ptr<Texture> drawText(const TextBlock& block, const TextStyle& style) {
    const double sharpness = drawnSharpness();
    const int width = static_cast<int>(std::ceil(block.size.width * sharpness));
    const int height = static_cast<int>(std::ceil(block.size.height * sharpness));
    TTF_Font* fill = font(style, sharpness);
    if (!fill || width <= 0 || height <= 0) return nullptr;
    const int around = pixels(margin(style), sharpness);
    // What is less than a pixel is drawn as a paler one.
    const double strength = style.outline > 0 ? extraStrength * sharpness : 0;
    const int stronger = static_cast<int>(std::ceil(strength));
    // The smaller the screen, the paler are thin strokes: they are drawn again.
    const double again = std::clamp(layoutSharpness - sharpness, 0.0, 1.0);
    SDL_Surface* whole = SDL_CreateRGBSurfaceWithFormat(0, width, height, 32, SDL_PIXELFORMAT_RGBA32);
    const Colour ground = style.outline > 0 ? style.outlineColour : style.colour;
    SDL_FillRect(whole, nullptr, SDL_MapRGBA(whole->format, ground.r, ground.g, ground.b, 0));
    const double high = lineHeight(style) * sharpness;
    double top = around + (high - TTF_FontHeight(fill)) / 2;
    for (const std::string& line : block.lines) {
        const int free = width - 2 * around - static_cast<int>(widthOf(fill, line));
        const int x = around + (style.align == Align::Left    ? 0
                                : style.align == Align::Right ? free
                                                              : free / 2);
        const int y = static_cast<int>(top);
        if (stronger > 0) {
            blit(font(style, sharpness, around), line, style.outlineColour, whole, x - around, y - around);
            blit(font(style, sharpness, stronger), line, style.colour, whole, x - stronger, y - stronger,
                 strength / stronger);
        }
        blit(fill, line, style.colour, whole, x, y);
        if (again > 0) blit(fill, line, style.colour, whole, x, y, again);
        top += high;
    }
    return std::make_shared<Texture>(whole);
}
