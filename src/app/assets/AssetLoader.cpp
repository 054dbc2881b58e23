#include "app/assets/AssetLoader.h"

#include "app/assets/AssetLoaderObject.h"
#include "app/frame/Config.h"
#include "engine/layout/Template.h"
#include "engine/services/Files.h"

using Brackwood::AssetBundle::AssetLoaderObject;

namespace AssetLoader {
namespace {

std::string WithoutLastSlash(std::string_view path) {
  return std::string(path.substr(0, path.size() - path.ends_with('/')));
}

}  // namespace

std::string GetBundleName(std::string_view bundlePath) {
  return Replace(ToLower(WithoutLastSlash(bundlePath)), "/", "_");
}

std::string GetAbsoluteBundlePath(std::string_view bundlePath) {
  std::string name = GetBundleName(bundlePath);
  return Files::IsPlainName(name) ? Files::Combine(Config::assetBundleDir(), name) : "";
}

std::string GetAssetName(std::string_view name) { return std::string(name.substr(name.rfind('/') + 1)); }

std::string GetAssetPath(std::string_view bundlePath, std::string_view assetName) {
  return WithoutLastSlash(bundlePath) + (bundlePath.empty() ? "" : "/") + WithoutLastSlash(assetName);
}

bool GetBundlePathAndAssetName(std::string_view fullPath, std::string& bundlePath, std::string& assetName) {
  bundlePath = assetName = "";
  size_t slash = fullPath.rfind('/');
  if (fullPath.empty()) {
    Log::Warning("[Error] Bundle path is Empty!");
  } else if (slash == fullPath.npos) {
    Log::Warning("[Error] Bundle path is Error! : {0}", fullPath);
  } else if (fullPath.ends_with('/')) {
    Log::Warning("[Error] Bundle assetName is Empty!");
  } else {
    bundlePath = fullPath.substr(0, slash);
    assetName = ToLower(fullPath.substr(slash + 1));
  }
  return !assetName.empty();
}

Ptr<Bundle> LoadAssetBundle(std::string_view bundleName, bool bStatic) {
  std::string file = GetAbsoluteBundlePath(bundleName);
  return file.empty() ? nullptr : AssetLoaderObject::Inst().LoadAssetBundle(file, bStatic);
}

void UnloadUnstaticBundle() { AssetLoaderObject::Inst().UnloadAll(false); }
void UnloadAll() { AssetLoaderObject::Inst().UnloadAll(true); }

Detail::Found Detail::FindAsset(std::string_view bundlePath, std::string_view assetName) {
  if (!Config::isPatchMode) return {&Resources::BuiltIn(), {GetAssetPath(bundlePath, assetName)}};
  Ptr<Bundle> bundle = LoadAssetBundle(bundlePath);
  if (!bundle) return {nullptr, {GetAssetPath(bundlePath, assetName)}};
  return {bundle.get(), {bundle->PathOf(GetAssetName(assetName))}};
}

Detail::Found Detail::FindAll(std::string_view bundleName, bool bStatic) {
  AssetStore* store = Config::isPatchMode ? LoadAssetBundle(bundleName, bStatic).get() : &Resources::BuiltIn();
  if (!store) return {};
  std::set<std::string> paths;
  for (const auto& file : store->List(Config::isPatchMode ? "" : bundleName))
    paths.insert(Files::WithoutExtension(file));
  return {store, {paths.begin(), paths.end()}};
}

Ref<Object> Detail::LoadRoot(AssetStore* store, const std::string& path) {
  if (!Config::isPatchMode) return LoadTemplate(path);
  if (Ptr<Template> downloaded = store ? store->Load<Template>(path) : nullptr) return downloaded->root;
  // A screen without a layout file is in no bundle, but `LoadTemplate` gives it a default layout.
  return Registration::Find(Registration::Kind::Template, path) ? LoadTemplate(path) : nullptr;
}

}  // namespace AssetLoader
