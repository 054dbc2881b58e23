/*
 * Loads a popup background by name through `AssetLoader`, from a path under "Texture/Background/".
 */
#include "app/utility/ImageUtility.h"

#include "engine/draw/Texture.h"
#include "net/login/AssetLoader.h"

namespace Manage::Utility {

Ptr<Texture> GetPopupBGTextrue(std::string_view name) {
  return AssetLoader::LoadAsset<Texture>(Format("Texture/Background/{0}", name));
}

}  // namespace Manage::Utility
