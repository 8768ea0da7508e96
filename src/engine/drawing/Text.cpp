#include "engine/drawing/Text.h"

#include <SDL_ttf.h>

#include <cmath>
#include <map>
#include <utility>

#include "engine/data/Files.h"
#include "engine/data/Log.h"
#include "engine/drawing/Texture.h"

namespace {
// Glyphs are drawn at twice their size, like all pictures.
constexpr int sharpness = 2;
constexpr double brushFontFrom = 24;
// Texts with an outline stand on buttons and pictures, and are drawn stronger by so many pixels all round.
constexpr int extraStrength = 1;

// Outlined glyphs come from a font of their own: switching the outline of a font empties its glyph cache. A
// missing font is replaced by the usual one; without that, texts are not seen.
TTF_Font* font(const TextStyle& style, int outline) {
    static auto& open =
        *new std::map<std::tuple<std::string, int, int>, TTF_Font*>;  // fonts stay open to the end
    std::string name = style.font;
    if (name.empty())
        name = style.size >= brushFontFrom ? "fonts/LXGWWenKai-Bold.ttf" : "fonts/wqy-microhei.ttc";
    const int size = std::max(1, static_cast<int>(std::lround(style.size * sharpness)));
    TTF_Font*& found = open[{name, size, outline}];
    if (found) return found;
    if (!TTF_WasInit()) TTF_Init();
    const auto file = findResource(name);
    found = file ? TTF_OpenFont(file->c_str(), size) : nullptr;
    if (!found) {
        logFault(name, "no such font");
        if (style.font.empty()) return nullptr;
        TextStyle usual = style;
        usual.font.clear();
        return found = font(usual, outline);
    }
    TTF_SetFontHinting(found, TTF_HINTING_NONE);
    TTF_SetFontOutline(found, outline);
    return found;
}

double widthOf(TTF_Font* font, const std::string& text) {
    int width = 0, height = 0;
    if (font && !text.empty()) TTF_SizeUTF8(font, text.c_str(), &width, &height);
    return static_cast<double>(width) / sharpness;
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
    TTF_Font* measure = font(style, 0);
    std::string line;
    for (const std::string& piece : breakable(text)) {
        std::string longer = line + piece;
        std::string seen = longer.substr(0, longer.find_last_not_of(' ') + 1);
        if (!line.empty() && widthOf(measure, seen) > style.width) {
            lines.push_back(line);
            longer = piece;
        }
        line = std::move(longer);
    }
    lines.push_back(line);
}

// What a text needs around its letters, in pixels.
int margin(const TextStyle& style) {
    const int outline = static_cast<int>(std::lround(style.outline * sharpness));
    return outline > 0 ? outline + extraStrength : 0;
}
double lineHeight(const TextStyle& style) { return std::ceil(style.size * 1.25); }

void blit(TTF_Font* font, const std::string& text, Colour colour, SDL_Surface* onto, int x, int y) {
    SDL_Surface* drawn = TTF_RenderUTF8_Blended(font, text.c_str(), {colour.r, colour.g, colour.b, 255});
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
        block.size.width = std::max(block.size.width, widthOf(font(style, 0), line));
    const double around = 2.0 * margin(style) / sharpness;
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
    const int width = static_cast<int>(std::ceil(block.size.width * sharpness));
    const int height = static_cast<int>(std::ceil(block.size.height * sharpness));
    TTF_Font* fill = font(style, 0);
    if (!fill || width <= 0 || height <= 0) return nullptr;
    const int around = margin(style);
    SDL_Surface* whole = SDL_CreateRGBSurfaceWithFormat(0, width, height, 32, SDL_PIXELFORMAT_RGBA32);
    const Colour ground = style.outline > 0 ? style.outlineColour : style.colour;
    SDL_FillRect(whole, nullptr, SDL_MapRGBA(whole->format, ground.r, ground.g, ground.b, 0));
    const int high = static_cast<int>(lineHeight(style) * sharpness);
    int y = around + (high - TTF_FontHeight(fill)) / 2;
    for (const std::string& line : block.lines) {
        const int free = width - 2 * around - static_cast<int>(widthOf(fill, line) * sharpness);
        const int x = around + (style.align == Align::Left    ? 0
                                : style.align == Align::Right ? free
                                                              : free / 2);
        if (around > 0) {
            blit(font(style, around), line, style.outlineColour, whole, x - around, y - around);
            blit(font(style, extraStrength), line, style.colour, whole, x - extraStrength, y - extraStrength);
        }
        blit(fill, line, style.colour, whole, x, y);
        y += high;
    }
    return std::make_shared<Texture>(whole);
}
