/*
 * Builds sprite names for play styles and loads shared pictures from folders under Texture. A
 * signature first needs its path from PlayerDefineSignatureTBL; the other pictures are loaded by
 * name.
 */
#include "cards/utility/ImageUtility.h"

#include "app/assets/AssetLoader.h"
#include "app/helpers/Debug.h"
#include "cards/PlayerBase.h"
#include "cards/tables/PlayerDefineSignatureTBL.h"
#include "engine/draw/Texture.h"

namespace Manage::Utility {
namespace {

Ptr<Texture> Load(std::string_view folder, std::string_view name) {
  return AssetLoader::LoadAsset<Texture>(Format("Texture/{0}/{1}", folder, name));
}

}  // namespace

std::string GetPlayStyleBGName(PlayStyle style, UnitEnum::Size cardSize) {
  // The style is the index, so the order must match PlayStyle: index 1 on a small card gives
  // "tend_red_s", index 0 on a larger one "tend".
  constexpr std::array<std::string_view, 5> kColors = {"", "_red", "_blue", "_green", "_yellow"};
  return Format("tend{0}{1}", AtOrEmpty(kColors, style), cardSize == UnitEnum::Size::Small ? "_s" : "");
}

std::string GetPlayStyleBGName(const Ptr<PlayerBase>& player, UnitEnum::Size cardSize) {
  // Without a player the name is empty, not the plain "tend" background.
  return player ? GetPlayStyleBGName(player->playStyle, cardSize) : "";
}

Ptr<Texture> GetPlayerSignatureImage(int playerNo) {
  std::string path = PlayerDefineSignatureTBL::GetPath(playerNo);
  // Loads only with a path; a person without one is logged and gets null.
  if (!path.empty()) return Load("Signature", path);
  Debug::LogErrorFormat("Signature is not Exist...!!! PlayerID - {0}", playerNo);
  return nullptr;
}

Ptr<Texture> GetTrophyIcon(std::string_view strTrophyName) { return Load("Trophy", strTrophyName); }
Ptr<Texture> GetEventDaily7DBGTexture() { return Load("Event", "DAILYEVENT_7D_BG"); }
Ptr<Texture> GetEventDailyBGTexture() { return Load("Event", "DAILYEVENT_BG"); }

}  // namespace Manage::Utility
