#pragma once

class Atlas;
class Sprite;

GAME_ENUM(IconSize, int, None, IconSize_64, IconSize_128)

/// The sprite sheets of the downloaded bundles. A sprite that has a sheet already keeps it.
namespace AppAtlas::Utility {

Ptr<Atlas> GetUIAtlas(std::string_view atlasName);
Ptr<Atlas> GetMainBannerAtlas();
Ptr<Atlas> GetEventBannerAtlas();
Ptr<Atlas> GetSpacialBannerAtlas();
Ptr<Atlas> GetTeamSymbolAtlas();
Ptr<Atlas> GetTeamSymbolAtlas_64();
Ptr<Atlas> GetCardCommonAtlas();
Ptr<Atlas> GetSeasonEmblemAtlas();

// `refreshPixel` gives the sprite the size of its picture.
Ref<Sprite> SetMainBanner(const Ref<Sprite>& sprite, std::string_view name, bool refreshPixel = false);
Ref<Sprite> SetEventBanner(const Ref<Sprite>& sprite, std::string_view name, bool refreshPixel = false);
Ref<Sprite> SetSpacialBanner(const Ref<Sprite>& sprite, std::string_view name, bool refreshPixel = false);

// These only set the sheet, and leave the picture's name to the caller.
Ref<Sprite> GetTeamSymbolAtlas(const Ref<Sprite>& sprite);
Ref<Sprite> GetTeamSymbolAtlas_64(const Ref<Sprite>& sprite);

// False only without a sprite.
bool SetGradeEmblemAtlas(const Ref<Sprite>& sprite, std::string_view iconName, IconSize size = IconSize::None);
bool SetEventEmblemAtlas(const Ref<Sprite>& sprite, std::string_view iconName);
bool SetMissionPackageEmblemAtlas(const Ref<Sprite>& sprite, std::string_view iconName);
bool SetSpecialOfferAtlas(const Ref<Sprite>& sprite, std::string_view imageName);

}  // namespace AppAtlas::Utility
