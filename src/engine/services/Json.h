#pragma once

// Heavy: include it in source files only. A header that names `Json` includes JsonFwd.h.
#include <nlohmann/json.hpp>

#include "engine/services/JsonFwd.h"

/// Throws `GameError` with the place of the fault. A byte-order mark is skipped; very deep nesting is refused.
Json ParseJson(std::string_view text);
std::optional<Json> TryParseJson(std::string_view text);
/// Compact; never throws, whatever bytes the texts hold.
std::string WriteJson(const Json& value);

// A member of an object. One that is absent or null gives nothing; one of another type or out of range throws
// `GameError`, and so does an `object` that isn't one.
std::optional<std::string> JsonString(const Json& object, std::string_view key);
std::optional<int> JsonInt(const Json& object, std::string_view key);
std::optional<int64_t> JsonLong(const Json& object, std::string_view key);
std::optional<bool> JsonBool(const Json& object, std::string_view key);
const Json* JsonObject(const Json& object, std::string_view key);
const Json* JsonArray(const Json& object, std::string_view key);
