#include "engine/services/Json.h"

namespace {

// Copying and writing a value are recursive, so deep nesting would overflow the stack.
constexpr int kMaxDepth = 64;

const Json* Member(const Json& object, std::string_view key, bool (Json::*hasType)() const, const char* typeName) {
  if (!object.is_object()) throw GameError(Format("JSON: expected an object with \"{0}\"", key));
  auto found = object.find(std::string(key));
  if (found == object.end() || found->is_null()) return nullptr;
  if (!(*found.*hasType)()) throw GameError(Format("JSON: \"{0}\" is not {1}", key, typeName));
  return &*found;
}

template <class T>
std::optional<T> ValueOf(const Json* member) {
  return member ? std::optional(member->get<T>()) : std::nullopt;
}

template <class T>
std::optional<T> Integer(const Json& object, std::string_view key) {
  const Json* member = Member(object, key, &Json::is_number_integer, "a whole number");
  if (member && !(member->is_number_unsigned() ? std::in_range<T>(member->get<uint64_t>())
                                               : std::in_range<T>(member->get<int64_t>()))) {
    throw GameError(Format("JSON: \"{0}\" is out of range", key));
  }
  return ValueOf<T>(member);
}

}  // namespace

Json ParseJson(std::string_view text) {
  try {
    return Json::parse(text, [](int depth, Json::parse_event_t, Json&) {
      if (depth > kMaxDepth) throw GameError("JSON: nested too deeply");
      return true;
    });
  } catch (const Json::parse_error& error) {
    // The library's message quotes the text, which may hold a secret.
    throw GameError(Format("JSON: malformed at byte {0}", error.byte));
  } catch (const Json::exception&) {
    throw GameError("JSON: a number is out of range");
  }
}

std::optional<Json> TryParseJson(std::string_view text) {
  try {
    return std::optional<Json>(std::in_place, ParseJson(text));
  } catch (const GameError&) {
    return std::nullopt;
  }
}

std::string WriteJson(const Json& value) { return value.dump(-1, ' ', false, Json::error_handler_t::replace); }

std::optional<std::string> JsonString(const Json& object, std::string_view key) {
  return ValueOf<std::string>(Member(object, key, &Json::is_string, "a text"));
}
std::optional<int> JsonInt(const Json& object, std::string_view key) { return Integer<int>(object, key); }
std::optional<int64_t> JsonLong(const Json& object, std::string_view key) { return Integer<int64_t>(object, key); }
std::optional<bool> JsonBool(const Json& object, std::string_view key) {
  return ValueOf<bool>(Member(object, key, &Json::is_boolean, "true or false"));
}
const Json* JsonObject(const Json& object, std::string_view key) {
  return Member(object, key, &Json::is_object, "an object");
}
const Json* JsonArray(const Json& object, std::string_view key) {
  return Member(object, key, &Json::is_array, "a list");
}
