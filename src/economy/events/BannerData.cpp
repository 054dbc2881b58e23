#include "economy/events/BannerData.h"

#include "app/assets/AssetLoader.h"
#include "app/frame/GameSetting.h"
#include "engine/draw/Texture.h"

std::string BannerData::textureName() const {
  return bannername.empty() ? "" : Format("{0}_{1}", bannername, NameOf(GameSetting::Language));
}

Ptr<Texture> BannerData::GetTexture() const {
  return bannername.empty() ? nullptr : AssetLoader::LoadAsset<Texture>("Texture/Banner", textureName());
}
