#pragma once

#include "engine/services/Bundle.h"

namespace Brackwood::AssetBundle {

/// An open bundle. A static one stays open when the others are closed.
struct AssetBundleObject {
  Ptr<Bundle> bundle;
  bool isStatic = false;
};

/// Keeps the open bundles across scenes; they close when it is destroyed.
class AssetLoaderObject : public Component {
 public:
  static AssetLoaderObject& Inst();

  /// Called with the file of a bundle that cannot be read.
  static inline Callback<const std::string&> onDamaged;

  Ptr<Bundle> LoadAssetBundle(const std::string& file, bool bStatic);
  /// Closes the bundles, static ones only if `forced`, and frees all other assets that are not in use.
  void UnloadAll(bool forced);

 protected:
  void OnDestroy() override { UnloadAll(true); }

 private:
  void ReleaseUnused();

  std::map<std::string, AssetBundleObject> m_loadedBundle;
};

}  // namespace Brackwood::AssetBundle
