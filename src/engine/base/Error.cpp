#include "engine/base/EmptyError.h"

void ThrowEmpty(const char* kind) { throw EmptyError(std::string("an empty ") + kind + " was used"); }

void ThrowOutOfRange(long long index, size_t size, std::source_location where) {
  throw GameError(Format("index {0} is outside a list of {1}", index, size), where);
}

void ReportError(std::string_view step, const std::exception& error) {
  if (auto* own = dynamic_cast<const GameError*>(&error)) {
    Log::Error("{0}: {1} ({2}:{3})", step, error.what(), own->where.file_name(), own->where.line());
  } else {
    Log::Error("{0}: {1}", step, error.what());
  }
}
