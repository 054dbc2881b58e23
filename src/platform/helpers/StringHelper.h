#pragma once

namespace Brackwood::Helper::StringHelper {

inline std::string Append(const std::vector<std::string>& param) { return Join(param, ""); }

}  // namespace Brackwood::Helper::StringHelper
