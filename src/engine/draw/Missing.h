#pragma once

#include "engine/services/Resources.h"

/// One line in the log for each name, however often it is asked for.
void WarnMissing(std::string_view kind, std::string_view name);

/// Loads the asset at a path; an empty path gives none and logs nothing.
template <class T>
Ptr<T> LoadOrWarn(std::string_view kind, std::string_view path) {
  if (path.empty()) return {};
  Ptr<T> asset = Resources::Load<T>(path);
  if (!asset) WarnMissing(kind, path);
  return asset;
}
