#pragma once

#include "app/helpers/Debug.h"

/// Logs a mistake in the program or its data, with the place in the code that has noticed it.
inline void LogMistake(std::string_view detail = {}, std::source_location where = std::source_location::current()) {
  Log::Error("!!!--ERROR--!!! {0}:{1} {2}", where.file_name(), where.line(), detail);
}

namespace App::Utility {

/// A soft check: it logs a failure and lets the caller go on.
inline bool Assert(bool isValid, std::source_location where = std::source_location::current()) {
  if (!isValid && Debug::isDebugBuild) LogMistake({}, where);
  return isValid;
}

}  // namespace App::Utility
