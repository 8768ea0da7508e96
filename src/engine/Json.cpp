#include "engine/Json.h"

#include <cmath>
#include <nlohmann/json.hpp>

namespace {
using Json = nlohmann::ordered_json;

Value toValue(Json& json) {
    switch (json.type()) {
        case Json::value_t::boolean:
            return json.get<bool>();
        case Json::value_t::number_integer:
        case Json::value_t::number_unsigned:
        case Json::value_t::number_float:
            return json.get<double>();
        case Json::value_t::string:
            return std::move(json.get_ref<std::string&>());
        case Json::value_t::array: {
            Value::List list;
            list.reserve(json.size());
            for (Json& item : json) list.push_back(toValue(item));
            return list;
        }
        case Json::value_t::object: {
            Value::Record record;
            record.reserve(json.size());
            for (auto& [key, item] : json.items()) record.emplace_back(key, toValue(item));
            return record;
        }
        default:
            return {};
    }
}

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
        Json record = Json::object();
        for (const auto& [key, item] : value.record()) record[key] = toJson(item);
        return record;
    }
    return nullptr;
}
}  // namespace

JsonResult readJson(std::string_view text) {
    try {
        Json json = Json::parse(text, nullptr, true, true);
        return {toValue(json), ""};
    } catch (const Json::exception& problem) {
        return {{}, problem.what()};
    }
}

std::string writeJson(const Value& value, int indent) {
    return toJson(value).dump(indent, ' ', false, Json::error_handler_t::replace);
}
