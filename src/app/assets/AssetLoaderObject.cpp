#include "app/assets/AssetLoaderObject.h"

#include "engine/scene/World.h"

namespace Brackwood::AssetBundle {

AssetLoaderObject& AssetLoaderObject::Inst() {
  static Ref<AssetLoaderObject> instance;
  if (!instance) {
    Ref<Object> holder = Object::Create("[AssetLoader]");
    holder->staysAcrossScenes = true;
    instance = holder->Add<AssetLoaderObject>();
  }
  return *instance;
}

Ptr<Bundle> AssetLoaderObject::LoadAssetBundle(const std::string& file, bool bStatic) {
  if (auto open = m_loadedBundle.find(file); open != m_loadedBundle.end()) return open->second.bundle;
  Ptr<Bundle> bundle = Bundle::Open(file, [file] { onDamaged(file); });
  if (bundle) m_loadedBundle[file] = {bundle, bStatic};
  return bundle;
}

void AssetLoaderObject::UnloadAll(bool forced) {
  std::erase_if(m_loadedBundle, [forced](const auto& entry) { return forced || !entry.second.isStatic; });
  // Until the end of this frame, the objects of the scene that is being left hold what they use.
  World::Inst().Post(Callback<>(this, &AssetLoaderObject::ReleaseUnused));
}

void AssetLoaderObject::ReleaseUnused() {
  for (auto& [file, open] : m_loadedBundle) open.bundle->ReleaseUnused();
  Resources::BuiltIn().ReleaseUnused();
}

}  // namespace Brackwood::AssetBundle
