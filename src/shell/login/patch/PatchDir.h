/*
 * Builds the paths in one place, so that the code which saves, compares and deletes a bundle
 * agrees on where it lies.
 */
#pragma once

#include "app/frame/Config.h"
#include "engine/services/Files.h"

/// The places of downloaded files.
namespace PatchDir {

inline std::string resourcesJsonPath() { return Files::Combine(Config::dataPath(), "resources.json"); }
inline std::string assetBundleDir() { return Config::assetBundleDir(); }
inline std::string BundlePath(std::string_view bundleName) { return Files::Combine(assetBundleDir(), bundleName); }

}  // namespace PatchDir
