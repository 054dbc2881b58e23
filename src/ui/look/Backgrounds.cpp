#include "ui/look/Backgrounds.h"

#include "app/assets/AssetLoader.h"
#include "engine/draw/Texture.h"

namespace Manage::Utility {

Ptr<Texture> GetBGTextrue(BG_TYPE type) { return GetPopupBGTextrue(Format("BG_00{0}", ToInt(type))); }

Ptr<Texture> GetPopupBGTextrue(std::string_view name) {
  return AssetLoader::LoadAsset<Texture>(Format("Texture/Background/{0}", name));
}

}  // namespace Manage::Utility
