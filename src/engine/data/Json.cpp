#include "engine/data/Json.h"

#include <cmath>
#include <nlohmann/json.hpp>

namespace {
using Json = nlohmann::ordered_json;

// Builds the value while the text is read. A key that stands twice stays twice: the first one counts, and
// strict readers can tell.
class Builder : public nlohmann::json_sax<Json> {
 public:
    Value whole;
    std::string error;

    bool null() override { return add({}); }
    bool boolean(bool flag) override { return add(flag); }
    bool number_integer(std::int64_t number) override { return add(static_cast<double>(number)); }
    bool number_unsigned(std::uint64_t number) override { return add(static_cast<double>(number)); }
    bool number_float(double number, const std::string&) override { return add(number); }
    bool string(std::string& text) override { return add(std::move(text)); }
    bool binary(Json::binary_t&) override { return false; }
    bool start_array(std::size_t) override { return open(Value::List()); }
    bool end_array() override { return close(); }
    bool start_object(std::size_t) override { return open(Value::Record()); }
    bool end_object() override { return close(); }
    bool key(std::string& text) override {
        keys_.push_back(std::move(text));
        return true;
    }
    bool parse_error(std::size_t, const std::string&, const Json::exception& problem) override {
        error = problem.what();
        return false;
    }

 private:
    bool open(Value inner) {
        constexpr std::size_t deepest = 50;
        if (open_.size() == deepest) return error = "nested too deeply", false;
        open_.push_back(std::move(inner));
        return true;
    }
    bool close() {
        Value done = std::move(open_.back());
        open_.pop_back();
        return add(std::move(done));
    }
    bool add(Value value) {
        if (open_.empty()) {
            whole = std::move(value);
        } else if (open_.back().isList()) {
            open_.back().append(std::move(value));
        } else {
            open_.back().editRecord().emplace_back(std::move(keys_.back()), std::move(value));
            keys_.pop_back();
        }
        return true;
    }
    std::vector<Value> open_;  // from the outermost list or record inwards
    std::vector<std::string> keys_;
};

Json toJson(const Value& value) {
    if (value.isFlag()) return value.flag();
    if (value.isNumber()) {
        const double number = value.number();
        constexpr double exact = 9007199254740992.0;
        if (number == std::floor(number) && std::abs(number) < exact)
            return static_cast<std::int64_t>(number);
        return number;
    }
    if (value.isText()) return value.text();
    if (value.isList()) {
        Json list = Json::array();
        for (const Value& item : value.list()) list.push_back(toJson(item));
        return list;
    }
    if (value.isRecord()) {
        Json::object_t record;
        record.reserve(value.size());
        for (const auto& [key, item] : value.record()) record.emplace_back(key, toJson(item));
        return record;
    }
    return nullptr;
}
}  // namespace

JsonResult readJson(std::string_view text) {
    constexpr std::size_t longest = 4'000'000;  // ten times the index of all pictures
    if (text.size() > longest) return {{}, "longer than any data of the game"};
    Builder builder;
    const bool read = Json::sax_parse(text, &builder, nlohmann::json::input_format_t::json, true, true);
    if (!read) return {{}, builder.error};
    return {std::move(builder.whole), ""};
}

std::string writeJson(const Value& value, int indent) {
    return toJson(value).dump(indent, ' ', false, Json::error_handler_t::replace);
}
