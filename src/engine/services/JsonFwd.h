#pragma once

#include <nlohmann/json_fwd.hpp>

/// A JSON value. JSON objects keep the order of their members.
using Json = nlohmann::ordered_json;
