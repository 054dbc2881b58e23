#pragma once

#include "engine/services/Resources.h"

/// Logs that something is missing, but only once for each name.
void WarnMissing(std::string_view kind, std::string_view name);

/// Loads the asset at a path; an empty path gives none and logs nothing.
template <class T>
Ptr<T> LoadOrWarn(std::string_view kind, std::string_view path) {
  if (path.empty()) return {};
  Ptr<T> asset = Resources::Load<T>(path);
  if (!asset) WarnMissing(kind, path);
  return asset;
}
