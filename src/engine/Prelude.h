#pragma once

// What every source file may use without including it.

#include <algorithm>
#include <any>
#include <array>
#include <chrono>
#include <cmath>
#include <cstdint>
#include <cstring>
#include <deque>
#include <filesystem>
#include <functional>
#include <limits>
#include <map>
#include <memory>
#include <numeric>
#include <optional>
#include <set>
#include <span>
#include <string>
#include <string_view>
#include <unordered_map>
#include <unordered_set>
#include <utility>
#include <variant>
#include <vector>

#include "engine/base/Callback.h"
#include "engine/base/Containers.h"
#include "engine/base/Enum.h"
#include "engine/base/Error.h"
#include "engine/base/Format.h"
#include "engine/base/Log.h"
#include "engine/base/Math.h"
#include "engine/base/Ptr.h"
#include "engine/base/Ref.h"
#include "engine/base/Singleton.h"
#include "engine/base/Strings.h"
#include "engine/base/Text.h"
#include "engine/scene/Fields.h"
#include "engine/scene/Time.h"
