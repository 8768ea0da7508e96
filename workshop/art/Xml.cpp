/*
 * Reads XML into a tree of Elements by way of expat, and escapes text for writing it out again.
 * Expat calls onStart, onText and onEnd in document order, and they share one Reader whose list of
 * open elements works as a stack. Text becomes a child without a name. Errors in the XML are
 * thrown as a Fault with file and line.
 */
#include "Xml.h"

#include <expat.h>

#include <memory>

#include "Fault.h"

const std::string* Element::find(std::string_view attribute) const {
    for (const auto& [key, value] : attributes)
        if (key == attribute) return &value;
    return nullptr;
}

std::string Element::get(std::string_view attribute, std::string_view fallback) const {
    const std::string* found = find(attribute);
    return found ? *found : std::string(fallback);
}

namespace {
struct Reader {
    XML_Parser parser;
    // The open elements are kept apart and join their parent when they close, since a growing list of
    // siblings moves in memory.
    std::vector<Element> open;
};

void XMLCALL onStart(void* data, const char* name, const char** attributes) {
    Reader& reader = *static_cast<Reader*>(data);
    Element& element = reader.open.emplace_back();
    element.name = name;
    element.line = static_cast<int>(XML_GetCurrentLineNumber(reader.parser));
    for (; *attributes; attributes += 2) element.attributes.emplace_back(attributes[0], attributes[1]);
}

// After the pop, the last open element is the parent. For the root that is the nameless element
// which readXml put in first.
void XMLCALL onEnd(void* data, const char*) {
    std::vector<Element>& open = static_cast<Reader*>(data)->open;
    Element done = std::move(open.back());
    open.pop_back();
    open.back().children.push_back(std::move(done));
}

void XMLCALL onText(void* data, const char* text, int length) {
    std::vector<Element>& siblings = static_cast<Reader*>(data)->open.back().children;
    // Expat may hand over one stretch of text in several pieces, so a piece is added to the text
    // just before it, if there is one.
    if (siblings.empty() || !siblings.back().name.empty()) siblings.emplace_back();
    siblings.back().text.append(text, static_cast<std::size_t>(length));
}
}  // namespace

Element readXml(std::string_view text, const std::string& file) {
    // The pointer frees the parser on every way out, also when a Fault is thrown.
    const std::unique_ptr<XML_ParserStruct, decltype(&XML_ParserFree)> parser(XML_ParserCreate("UTF-8"),
                                                                              XML_ParserFree);
    Reader reader{parser.get(), {}};
    reader.open.emplace_back();
    XML_SetUserData(parser.get(), &reader);
    XML_SetElementHandler(parser.get(), onStart, onEnd);
    XML_SetCharacterDataHandler(parser.get(), onText);
    if (XML_Parse(parser.get(), text.data(), static_cast<int>(text.size()), 1) != XML_STATUS_OK)
        throw Fault(file, static_cast<int>(XML_GetCurrentLineNumber(parser.get())),
                    XML_ErrorString(XML_GetErrorCode(parser.get())));
    // A document that parses has exactly one root, and text outside it is not reported, so the
    // first child is the root.
    return std::move(reader.open.front().children.front());
}

// Single quotes are left alone, so an attribute's value must be written between double quotes.
std::string escaped(std::string_view text) {
    std::string result;
    for (const char c : text) {
        if (c == '&')
            result += "&amp;";
        else if (c == '<')
            result += "&lt;";
        else if (c == '"')
            result += "&quot;";
        else
            result += c;
    }
    return result;
}
