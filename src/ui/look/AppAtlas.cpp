#include "ui/look/AppAtlas.h"

#include "app/assets/AssetLoader.h"
#include "engine/draw/Atlas.h"
#include "engine/ui/Sprite.h"

namespace AppAtlas::Utility {
namespace {

Ptr<Atlas> Load(std::string_view bundlePath, std::string_view name) {
  return AssetLoader::LoadAsset<Atlas>(bundlePath, name);
}

bool NeedsSheet(const Ref<Sprite>& sprite) { return sprite && (!sprite->atlas || !sprite->atlas->texture()); }

Ref<Sprite> SetBanner(const Ref<Sprite>& sprite, Ptr<Atlas> (*sheet)(), std::string_view name, bool refreshPixel) {
  if (!sprite) return sprite;
  if (NeedsSheet(sprite)) sprite->atlas = sheet();
  sprite->spriteName = name;
  if (refreshPixel) sprite->MakePixelPerfect();
  return sprite;
}

bool SetEmblem(const Ref<Sprite>& sprite, std::string_view sheet, std::string_view name, std::string_view suffix = {}) {
  if (!sprite) return false;
  if (!name.empty() && NeedsSheet(sprite)) sprite->atlas = GetUIAtlas(sheet);
  sprite->spriteName = std::string(name).append(suffix);
  return true;
}

}  // namespace

Ptr<Atlas> GetUIAtlas(std::string_view atlasName) { return Load("UIAtlas", atlasName); }
Ptr<Atlas> GetMainBannerAtlas() { return Load("UIBanner", "A_MAINBANNER"); }
Ptr<Atlas> GetEventBannerAtlas() { return Load("UIBanner", "A_EVENTBANNER"); }
Ptr<Atlas> GetSpacialBannerAtlas() { return Load("UIBanner", "A_SPACIAL_SHOP"); }
Ptr<Atlas> GetTeamSymbolAtlas() { return GetUIAtlas("A_TeamSymbol"); }
Ptr<Atlas> GetTeamSymbolAtlas_64() { return GetUIAtlas("A_TeamSymbol_64"); }
Ptr<Atlas> GetCardCommonAtlas() { return Load("UIPlayerCard", "CardCommon/A_CardCommon"); }
Ptr<Atlas> GetSeasonEmblemAtlas() { return GetUIAtlas("A_SeasonEmblem"); }

Ref<Sprite> SetMainBanner(const Ref<Sprite>& sprite, std::string_view name, bool refreshPixel) {
  return SetBanner(sprite, GetMainBannerAtlas, name, refreshPixel);
}

Ref<Sprite> SetEventBanner(const Ref<Sprite>& sprite, std::string_view name, bool refreshPixel) {
  return SetBanner(sprite, GetEventBannerAtlas, name, refreshPixel);
}

Ref<Sprite> SetSpacialBanner(const Ref<Sprite>& sprite, std::string_view name, bool refreshPixel) {
  return SetBanner(sprite, GetSpacialBannerAtlas, name, refreshPixel);
}

Ref<Sprite> GetTeamSymbolAtlas(const Ref<Sprite>& sprite) {
  if (NeedsSheet(sprite)) sprite->atlas = GetTeamSymbolAtlas();
  return sprite;
}

Ref<Sprite> GetTeamSymbolAtlas_64(const Ref<Sprite>& sprite) {
  if (NeedsSheet(sprite)) sprite->atlas = GetTeamSymbolAtlas_64();
  return sprite;
}

bool SetGradeEmblemAtlas(const Ref<Sprite>& sprite, std::string_view iconName, IconSize size) {
  return SetEmblem(sprite, "GredeEmblem", iconName, size == IconSize::IconSize_128 ? "_128" : "");
}

bool SetEventEmblemAtlas(const Ref<Sprite>& sprite, std::string_view iconName) {
  return SetEmblem(sprite, "EventEmblem", iconName);
}

bool SetMissionPackageEmblemAtlas(const Ref<Sprite>& sprite, std::string_view iconName) {
  return SetEmblem(sprite, "A_MissionPackage", iconName);
}

bool SetSpecialOfferAtlas(const Ref<Sprite>& sprite, std::string_view imageName) {
  return SetEmblem(sprite, "A_SpecialProduct", imageName);
}

}  // namespace AppAtlas::Utility
