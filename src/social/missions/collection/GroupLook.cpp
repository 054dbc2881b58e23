#include "social/missions/collection/GroupLook.h"

#include "app/text/TextUtility.h"
#include "engine/draw/Texture.h"
#include "league/TeamUtility.h"
#include "league/tables/TeamListTBL.h"

using namespace Manage::Utility;

GroupLook GroupLook::Of(int group) {
  constexpr int kSunriseLeague = 31;
  constexpr StringId kSunrise{900402}, kSunset{900403};
  if (const TeamListData* club = GetTeamListData(GetTeamIDFromTeamNO(group))) {
    return {.name = GetTeamName(group, UnitEnum::Language::Korean, UnitEnum::Length::Full),
            .logo = GetTeamEmblemTexture(club->teamLogo_Temp02),
            .color = GetTeamColor(group)};
  }
  if (group == kSunriseLeague)
    return {.name = GetString(kSunrise), .logo = GetTeamEmblemTexture("EL_256x256"), .color = {0.8f, 0, 0, 1}};
  return {.name = GetString(kSunset), .logo = GetTeamEmblemTexture("WL_256x256"), .color = {0, 0, 0.53333336f, 1}};
}
