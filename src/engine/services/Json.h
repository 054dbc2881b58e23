#pragma once

// Heavy: include it in source files only. A header that names `Json` includes JsonFwd.h.
#include <nlohmann/json.hpp>

#include "engine/services/JsonFwd.h"

/// Throws `GameError` with the place of the fault. A byte-order mark is skipped; very deep nesting is refused.
Json ParseJson(std::string_view text);
std::optional<Json> TryParseJson(std::string_view text);
/// Compact; never throws, whatever bytes the texts hold.
std::string WriteJson(const Json& value);

// These read a member of `object`. They give nothing if it is absent or null. They throw `GameError` if it has another
// type or is out of range, or if `object` isn't an object.
std::optional<std::string> JsonString(const Json& object, std::string_view key);
std::optional<int> JsonInt(const Json& object, std::string_view key);
std::optional<int64_t> JsonLong(const Json& object, std::string_view key);
std::optional<bool> JsonBool(const Json& object, std::string_view key);
const Json* JsonObject(const Json& object, std::string_view key);
const Json* JsonArray(const Json& object, std::string_view key);
