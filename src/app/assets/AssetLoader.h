#pragma once

#include "engine/services/Resources.h"

class Bundle;

/// Loads an asset by its resource path. In patch mode, as on a phone, it comes from the downloaded bundles, one for
/// each folder; otherwise from the built-in resources. `LoadAsset<T>` returns a `Ptr` to an asset such as a `Texture`.
/// If `T` is `Object`, it returns a `Ref` to the root of a template; if `T` is a component class, a `Ref` to that
/// component on the root.
namespace AssetLoader {

template <class T>
using Loaded = std::conditional_t<std::is_base_of_v<Tracked, T>, Ref<T>, Ptr<T>>;

/// "Texture/Icon/" gives "texture_icon".
std::string GetBundleName(std::string_view bundlePath);
std::string GetAbsoluteBundlePath(std::string_view bundlePath);
std::string GetAssetName(std::string_view name);
std::string GetAssetPath(std::string_view bundlePath, std::string_view assetName);
/// Splits the path at its last slash, and puts the asset's name into lower case. A path that cannot be split is logged,
/// and both results are then empty.
bool GetBundlePathAndAssetName(std::string_view fullPath, std::string& bundlePath, std::string& assetName);

/// Accepts a bundle path or a bundle name. A static bundle survives `UnloadUnstaticBundle`; `bStatic` only counts when
/// the bundle is first loaded.
Ptr<Bundle> LoadAssetBundle(std::string_view bundleName, bool bStatic = false);
// An asset that is still in use outlives its bundle, except for a template, which a `Ref` doesn't keep alive. Both free
// the built-in assets that are not in use, too.
void UnloadUnstaticBundle();
void UnloadAll();

namespace Detail {

/// The store with the assets, and their paths in it. The store is null if their bundle is missing.
struct Found {
  AssetStore* store = nullptr;
  std::vector<std::string> paths;
};
Found FindAsset(std::string_view bundlePath, std::string_view assetName);
Found FindAll(std::string_view bundleName, bool bStatic);
Ref<Object> LoadRoot(AssetStore* store, const std::string& path);

template <class T>
Loaded<T> Load(AssetStore* store, const std::string& path) {
  if constexpr (std::is_same_v<T, Object>) {
    return LoadRoot(store, path);
  } else if constexpr (std::is_base_of_v<Component, T>) {
    Ref<Object> root = LoadRoot(store, path);
    return root ? root->Get<T>() : Ref<T>();
  } else {
    return store ? store->Load<T>(path) : nullptr;
  }
}

}  // namespace Detail

template <class T>
Loaded<T> LoadAsset(std::string_view bundlePath, std::string_view assetName) {
  auto [store, paths] = Detail::FindAsset(bundlePath, assetName);
  return Detail::Load<T>(store, paths.front());
}

template <class T>
Loaded<T> LoadAsset(std::string_view fullPath) {
  std::string bundlePath, assetName;
  return GetBundlePathAndAssetName(fullPath, bundlePath, assetName) ? LoadAsset<T>(bundlePath, assetName) : Loaded<T>();
}

/// Does the same as `LoadAsset`, but returns a copy.
template <class T, class... Path>
Loaded<T> LoadAssetWithInstantiate(const Path&... path) {
  Loaded<T> asset = LoadAsset<T>(path...);
  if constexpr (std::is_base_of_v<Tracked, T>) {
    return Instantiate(asset);
  } else {
    return asset ? MakePtr<T>(*asset) : asset;
  }
}

template <class T>
std::vector<Loaded<T>> LoadAllAssets(std::string_view bundleName, bool bStatic = false) {
  std::vector<Loaded<T>> assets;
  auto [store, paths] = Detail::FindAll(bundleName, bStatic);
  for (const auto& path : paths) {
    if (auto asset = Detail::Load<T>(store, path)) assets.push_back(asset);
  }
  return assets;
}

/// The paths of a bundle's assets of every type; each is decoded when it is first loaded.
inline std::vector<std::string> LoadAllAssets(std::string_view bundleName, bool bStatic = false) {
  return Detail::FindAll(bundleName, bStatic).paths;
}

}  // namespace AssetLoader
