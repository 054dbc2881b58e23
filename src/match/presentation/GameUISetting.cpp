#include "match/presentation/GameUISetting.h"

#include "app/assets/AssetLoader.h"
#include "engine/draw/Texture.h"

Ptr<Texture> GameUISetting::GetEmoticonTexture(std::string_view name) {
  return name.empty() ? nullptr : AssetLoader::LoadAsset<Texture>(Format("Texture/Emoticon/{0}", name));
}
