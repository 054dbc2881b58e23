#pragma once

#include <nlohmann/json_fwd.hpp>

/// Its objects keep the order of their members.
using Json = nlohmann::ordered_json;
