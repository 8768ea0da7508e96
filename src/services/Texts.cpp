#include "services/Texts.h"

#include <algorithm>

#include "engine/nodes/Label.h"
#include "services/Settings.h"

void writeText(Label& label, const std::string& text, std::optional<double> outline) {
    TextStyle style = label.style();
    style.font = GLOBAL_FONTNAME;
    style.outline = outline.value_or(style.outline);
    label.setStyle(style);
    label.setText(text);
}

// Lines end where one pauses, as long as that takes no more of them.
static std::string breakLines(const std::string& text, const TextStyle& style) {
    const std::vector<std::string> lines = arrangeText(text, style).lines;
    if (lines.size() <= 2 || text.find('\n') != text.npos) return inTwoLines(text, style);
    std::size_t end = 0;
    for (const std::string pause : {"，", "。", "：", ", ", ". ", ": "})
        if (const auto at = lines[0].rfind(pause); at != text.npos) end = std::max(end, at + pause.size());
    const bool fits = end > 0 && arrangeText(text.substr(end), style).lines.size() < lines.size();
    if (!fits) end = lines[0].size();
    const std::size_t shown = text[end - 1] == ' ' ? end - 1 : end;
    return text.substr(0, shown) + "\n" + breakLines(text.substr(end), style);
}

std::string atPauses(const std::string& text, const TextStyle& style) {
    std::string plain = text;
    std::erase(plain, '$');
    const std::string broken = breakLines(plain, style);
    std::string result;
    std::size_t at = 0;
    for (const char letter : text) {
        const bool isMark = letter == '$', breaks = !isMark && letter != '\n' && broken[at] == '\n';
        if (breaks) result += '\n', ++at;
        if (breaks && letter == ' ') continue;  // the break has taken its place
        result += letter;
        at += !isMark;
    }
    return result;
}

std::string bySentences(const std::string& text, const TextStyle& style) {
    std::string result;
    for (std::size_t at = 0, end = 0; at < text.size(); at = end) {
        end = text.size();
        for (const std::string stop : {"。", "！", "？", ". ", "! ", "? "})
            if (const auto found = text.find(stop, at); found != text.npos)
                end = std::min(end, found + stop.size());
        std::string sentence = text.substr(at, end - at);
        if (sentence.back() == ' ') sentence.pop_back();
        result += (at > 0 ? "\n" : "") + inTwoLines(sentence, style);
    }
    return result;
}
